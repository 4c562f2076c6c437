import { afterEach, expect, test, vi } from 'vitest';
import { RedPointData } from '#app/data/RedPointData';
import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import { ClientEnum, GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { EShareRewradType, EShareState } from '#enums/ShareEnums';
import { shareCodeOf } from '../server/game/features/invitations';
import { roleOf } from '../server/game/role';
import { refusals } from '../server/tables/eventRefusals';
import { diamonds } from '../server/tables/give';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

const HOST = GameConst.client;

game.useGame();
afterEach(() => {
  Object.assign(GameConst, { ivtExt: '', ivtNick: '', ivtSid: 0, client: HOST });
  vi.restoreAllMocks();
});

async function openWindow(): Promise<void> {
  await game.tap('更多');
  await game.tap('邀请');
}

async function claimFirst(): Promise<number> {
  const before = game.owned(diamonds(0));
  await game.doubleTap('领取');
  await game.pass(1500);
  return game.owned(diamonds(0)) - before;
}

test("one account's link binds another, and both claim their reward once", async () => {
  const shared = vi.spyOn(SDKUtils, 'sendShareMsg');
  await game.enterAs('host');
  const { nick } = roleOf(game.me());
  game.delay(ProtoDef.ShareDataReq, 3000);
  await openWindow();
  await game.tap('分享');
  await game.tap('邀请名单');
  expect([game.sees('还没有邀请到好友'), game.sees('已邀请0名好友')]).toEqual([false, false]);
  await game.see('还没有邀请到好友');
  await game.tap('邀请奖励');
  await game.see(shareCodeOf(game.me()));
  expect(game.sees('领取')).toBe(false);
  await game.tap('分享');
  await expect.poll(() => shared).toHaveBeenCalled();
  const link = new URLSearchParams((shared.mock.calls[0][0] as { query: string }).query);

  await game.enterAs('guest');
  await game.setLevel(12);
  GameConst.ivtExt = link.get('E')!;
  await game.enterAs('guest');
  await game.until(() => roleOf(game.me()).inviteCode !== '');
  R.notifyView(EEvent.Share_MainOpen, { funType: EFuncType.BeInvateShareRew });
  await game.see(nick, 'ShareInvateListItem');
  expect(await claimFirst()).toBe(100);

  GameConst.ivtExt = '';
  await game.enterAs('host');
  expect(RedPointData.check(EFuncType.InvateShare)).toBe(1);
  await openWindow();
  await game.see('已邀请1名好友');
  expect(await claimFirst()).toBe(100);
  expect(ShareData.getInvateActData(1, EShareRewradType.Invate)?.state).toBe(EShareState.Received);
});

test('a typed code is sent without its blanks, and then the box is locked', async () => {
  await game.setLevel(12);
  const code = shareCodeOf(game.server.game.computers[0]);
  R.notifyView(EEvent.Share_MainOpen, { funType: EFuncType.BeInvateShareRew });
  await game.typeInto('input_code', [...code.toLowerCase()].join(' '));
  await game.tap('绑定');
  await game.see('我的邀请人');
  expect([game.sees('btn_bind'), game.sees('已绑定')]).toEqual([false, true]);
});

test('whoever has an inviter is not asked for a code, also where the server does not tell which one was used', async () => {
  await game.setLevel(12);
  game.server.game.faults.inject('ShareDataReq', { reply: { inviteRoleData: { rid: 1001, name: '引路人' } } });
  R.notifyView(EEvent.Share_MainOpen, { funType: EFuncType.BeInvateShareRew });
  await game.see('我的邀请人');
  expect([game.sees('btn_bind'), game.sees('已绑定')]).toEqual([false, true]);
});

test("the link's code can be confirmed in a popup, which shows the inviter's name as it is", async () => {
  await game.setLevel(12);
  const code = shareCodeOf(game.server.game.computers[0]);
  Object.assign(GameConst, { ivtExt: ShareData.encodeShareCode(code), ivtNick: '<br>', ivtSid: 3 });
  R.notifyView(EEvent.Share_MainOpen, { funType: EFuncType.BeInvateShareRew });
  await game.tap('使用邀请链接');
  await game.see('ShareInputView');
  expect(game.textOf('lbl_inviter', 'ShareInputView')).not.toContain('<br>');
  await game.doubleTap('确定');
  await game.see('我的邀请人');
  expect([game.topView(), game.sent(ProtoDef.BinDingInviteReq)]).toEqual(['ShareMainView', [{ inviteCode: code }]]);
});

test.each([
  ['binds the inviter', true],
  ['still names the role when nobody has that code', false],
])('the naming screen of a player who came by a link %s', async (_, isValid) => {
  await game.setLevel(1);
  const role = roleOf(game.me());
  const code = isValid ? shareCodeOf(game.server.game.computers[0]) : 'NOBODY';
  role.isNamed = false;
  GameConst.ivtExt = encodeURIComponent(ShareData.encodeShareCode(code));
  R.notifyView(EEvent.NameRole);
  await game.see('box_inv');
  await game.tap('sureBtn');
  await game.miss('NameRoleView');
  expect([role.isNamed, role.inviteCode]).toEqual([true, isValid ? code : '']);
});

test('on the mini-game host a share that took long enough brings its reward, once', async () => {
  const shared = vi.spyOn(SDKUtils, 'sendShareMsg').mockImplementation(() => {});
  async function shareFor(ms: number): Promise<void> {
    shared.mockClear();
    await game.tap('分享');
    await expect.poll(() => shared).toHaveBeenCalled();
    await game.pass(ms);
    (shared.mock.calls[0][1] as (result: { code: number }) => void)({ code: 1 });
    await game.pass(500);
  }
  GameConst.client = ClientEnum.Wx;
  await openWindow();
  await game.see('分享给好友');
  await shareFor(500);
  expect([game.sees('领取'), ShareData.checkInvateRewRed()]).toEqual([false, true]);
  await shareFor(3000);
  const row = game.findAll('ShareInvateRewardItem').find(each => game.sees('分享给好友', each))!;
  expect(game.textOf('lbl_progress', row)).toBe('0 / 1');
  expect(await claimFirst()).toBe(50);
  await game.closeRewards();
  await shareFor(3000);
  expect([game.sees('领取'), ShareData.checkInvateRewRed()]).toEqual([false, false]);
});

test('a share counts also if the connection has ended while the host had the screen', async () => {
  const shared = vi.spyOn(SDKUtils, 'sendShareMsg').mockImplementation(() => {});
  GameConst.client = ClientEnum.Wx;
  await openWindow();
  await game.tap('分享');
  await expect.poll(() => shared).toHaveBeenCalled();
  await game.pass(3000);
  game.server.game.drop();
  (shared.mock.calls[0][1] as (result: { code: number }) => void)({ code: 1 });
  await game.see('领取');
  game.takeErrors(CONNECTION_ENDED);
});

test.each(['%E5%A4', 'null', '[1]', '{"code":7}', 'code'])('the damaged link value %s binds nobody', ivtExt => {
  GameConst.ivtExt = ivtExt;
  expect([ShareData.getShareCodeByLink(), ShareModel.autoBindShareCode()]).toEqual(['', false]);
});

test('the server binds once, below the cap, and never in a circle', async () => {
  const amy = await game.joinAs('amy');
  const bob = await game.joinAs('bob');
  const bind = (guest: typeof amy, inviteCode: string) => guest.client.ask(ProtoDef.BinDingInviteReq, { inviteCode });
  const { codes } = refusals;
  roleOf(amy.player).level = 30;
  expect(await bind(amy, shareCodeOf(bob.player))).toEqual({ error: codes.OverBindLevel });
  roleOf(amy.player).level = roleOf(bob.player).level = 29;
  expect(await bind(amy, 'nobody!')).toEqual({ error: codes.NoSuchCode });
  expect(await bind(amy, shareCodeOf(amy.player))).toEqual({ error: codes.OwnCode });
  expect(await bind(amy, shareCodeOf(bob.player))).toMatchObject({ inviteName: roleOf(bob.player).nick });
  expect(await bind(amy, shareCodeOf(game.me()))).toEqual({ error: codes.Bound });
  expect(await bind(bob, shareCodeOf(amy.player))).toEqual({ error: codes.OwnCode });
  expect(await bob.client.ask(ProtoDef.RecInviteAchRewReq, { achievedId: 2 })).toEqual({ error: codes.NothingToClaim });
  expect(await bob.client.ask(ProtoDef.RecShareRewReq, {})).toEqual({ error: codes.NothingToClaim });
});

test('another game is opened by the host, and the list stays', async () => {
  const call = vi.spyOn(SDKUtils, 'CallPlatformFun');
  R.notifyView(EEvent.OpenMoreGameView);
  await game.tap('矮人挖宝');
  expect(call).toHaveBeenCalledWith('jumpToMiniProgram', { appId: 'dwarf-dig', ext: '?channel=quillmoor' });
  expect(game.sees('MoreGameView')).toBe(true);
});
