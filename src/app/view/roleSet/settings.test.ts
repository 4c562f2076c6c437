import '#generated/views';
import { afterEach, expect, test, vi } from 'vitest';
import type { ATabView } from '#app/components/base/ATabView';
import { RoleSetCtrl } from '#app/controllers/RoleSetCtrl';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { L } from '#core/config/L';
import type { Message } from '#core/net/message';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, stage } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { tap } from '../../../../tests/stage';
import type { RoleCodeView } from './RoleCodeView';
import type { RoleFuncView } from './RoleFuncView';
import type { RoleSetView } from './RoleSetView';

const sent: Message[] = [];
vi.spyOn(ServiceBuilder, 'sendMessage').mockImplementation(message => {
  sent.push(message);
  return true;
});
vi.spyOn(console, 'error').mockImplementation(() => {});
RoleSetCtrl.register();
Object.assign(RoleData, { rid: 5, level: 60, head: 10_001 });
afterEach(() => ViewMgr.close(true));

function open<Page>(index: number): Page {
  R.notifyView(EEvent.RoleBaseView, { index });
  clock.tick(600);
  return (ViewMgr.view as ATabView).view as Page;
}

test('each sound switch works alone and is stored', () => {
  const view = open<RoleFuncView>(1);
  const now = () => [SoundUtils.musicSwitch, SoundUtils.soundSwitch, view.on_music.visible, view.on_sound.visible];
  tap(view.btn_music);
  expect([now(), RoleSetData.closeMusic]).toEqual([[false, true, false, true], true]);
  tap(view.btn_sound);
  tap(view.btn_music);
  expect(now()).toEqual([true, false, true, false]);
  SoundUtils.soundSwitch = true;
  SoundUtils.init();
  expect(SoundUtils.soundSwitch).toBe(false);
});

test('effects that a memory warning has silenced return with one tap', () => {
  SoundUtils.soundSwitch = true;
  stage.emit('crowded');
  const view = open<RoleFuncView>(1);
  const now = () => [SoundUtils.soundSwitch, view.on_sound.visible];
  expect(now()).toEqual([false, false]);
  tap(view.btn_sound);
  expect(now()).toEqual([true, true]);
});

test('a check box blocks invitations from other players', () => {
  RoleSetData.canAt = false;
  const { check_at } = open<RoleFuncView>(1);
  for (let i = 0; i < 2; i++) tap(check_at);
  expect(sent.splice(0).map(({ type }) => type)).toEqual([1, 0]);
});

test('only a non-empty gift code is sent, unchanged', () => {
  const view = open<RoleCodeView>(2);
  tap(view.btn_use);
  view.txt_code.text = ' Ab1';
  tap(view.btn_use);
  expect(sent.splice(0).map(({ content }) => content)).toEqual([' Ab1']);
});

test("a guild's name is shown as plain text", () => {
  RoleData.factionName = '<color=ff0000>红</color>';
  const guild = () => open<RoleSetView>(0).lbl_guild.text;
  expect(guild()).toContain('*color=ff0000*红*/color*');
  RoleData.factionName = '  ';
  ViewMgr.close(true);
  expect(guild()).toBe(`${L.getLan(1880002)}<color=#91523c>暂无</color>`);
});
