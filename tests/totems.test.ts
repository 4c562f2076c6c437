import { expect, test } from 'vitest';
import { TotemData } from '#app/data/TotemData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { guideOf } from '../server/game/features/guide';
import { totemsOf } from '../server/game/features/totem';
import { gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const MEANS = [gold(5_000_000), prop(Item.TotemBlood, 1000), prop(Item.TotemHeart, 100)];
const means = () => MEANS.map(goods => game.owned(goods));

async function openAt(activeLv: number): Promise<void> {
  totemsOf(game.me())[0].activeLv = activeLv;
  for (const goods of MEANS) await game.setGoods(goods);
  R.notifyView(EEvent.TotemMain, { totemId: 0 });
  await game.see('TotemMainView');
  await game.pass(1500);
}

test('a double tap raises one level, and a rollback returns all that was paid', async () => {
  await openAt(1);
  expect(game.sees('btn_rebirth')).toBe(false);
  await game.doubleTap('升级');
  await game.see('Lv.2');
  await game.tap('被动天赋');
  await game.tap('升级', 'TotemSkillPassiveView');
  await game.pass(500);
  expect(totemsOf(game.me())[0]).toEqual({ id: 1, activeLv: 2, passives: [{ order: 1, level: 2 }] });
  expect(means().every((left, i) => left < MEANS[i].num)).toBe(true);
  await game.tap('重置');
  await game.tap('确定');
  await game.until(() => TotemData.getTotemDataById(1)?.activeLv === 1);
  expect(means()).toEqual(MEANS.map(({ num }) => num));
});

test('a new stage is paid in its own window, and opens a talent', async () => {
  await openAt(29);
  await game.tap('升阶');
  await game.see('TotemSkillTuPoView');
  expect(game.sent(ProtoDef.onUpTotemReq)).toEqual([]);
  await game.tap('升阶', 'TotemSkillTuPoView');
  await game.miss('TotemSkillTuPoView');
  await game.tap('被动天赋');
  await game.pass(300);
  await game.tap(game.findAll('TotemTalent')[2]);
  await game.see('图腾3阶解锁');
  expect(TotemData.getTotemDataById(1)?.passives.map(({ order }) => order)).toEqual([1, 2]);
});

test('the talent that the player has chosen is the one that rises, also after a reconnect', async () => {
  totemsOf(game.me())[0].passives = [1, 2].map(order => ({ order, level: order }));
  await openAt(30);
  await game.tap('被动天赋');
  await game.tap(game.findAll('TotemTalent')[1]);
  await game.reconnect();
  await game.tap('升级', 'TotemSkillPassiveView');
  expect(game.sent(ProtoDef.onUpTotemPassiveReq)).toEqual([{ id: 1, order: 2 }]);
});

test('a late answer about the active talent leaves the passive one that was chosen meanwhile; a rollback does not', async () => {
  totemsOf(game.me())[0].passives = [2, 1].map((level, i) => ({ order: i + 1, level }));
  await openAt(30);
  game.delay(ProtoDef.onUpTotemReq, 3000);
  await game.tap('升级');
  await game.tap('被动天赋');
  await game.tap(game.findAll('TotemTalent')[0]);
  await game.until(() => TotemData.getTotemDataById(1)?.activeLv === 31);
  await game.tap('升级', 'TotemSkillPassiveView');
  expect(game.sent(ProtoDef.onUpTotemPassiveReq)).toEqual([{ id: 1, order: 1 }]);
  await game.tap(game.findAll('TotemTalent')[1]);
  await game.loseAnswer(ProtoDef.onTotemRebirthReq, async () => {
    await game.tap('重置');
    await game.tap('确定');
  });
  expect(game.sees('升级', 'TotemSkillPassiveView')).toBe(true);
});

test('a late rollback of one totem leaves the talent that was chosen for another', async () => {
  Object.assign(totemsOf(game.me())[1], {
    activeLv: 20,
    passives: [2, 1].map((level, i) => ({ order: i + 1, level })),
  });
  await openAt(30);
  game.delay(ProtoDef.onTotemRebirthReq, 3000);
  await game.tap('重置');
  await game.tap('确定');
  await game.tap('被动天赋');
  await game.tap(game.findAll('TotemMainListItem')[1]);
  await game.tap(game.findAll('TotemTalent')[0]);
  await game.closeRewards();
  await game.tap('升级', 'TotemSkillPassiveView');
  expect(game.sent(ProtoDef.onUpTotemPassiveReq)).toEqual([{ id: 2, order: 1 }]);
});

test('a short price sends nothing', async () => {
  await openAt(5);
  await game.setGoods(prop(Item.TotemBlood, 0));
  await game.tap('升级');
  await game.pass(500);
  expect(game.sent(ProtoDef.onUpTotemReq)).toEqual([]);
});

test("the tabs stay marked when a second page, opened from a totem's card, has closed", async () => {
  const countMarks = () => game.findAll('ARedPoint', 'list_tab').length;
  await openAt(1);
  await openAt(1);
  expect(countMarks()).toBe(2);
  ViewMgr.history();
  await game.pass(1500);
  expect(countMarks()).toBe(2);
});

test('the highest level and a sleeping totem have no button', async () => {
  await game.setLevel(25);
  totemsOf(game.me()).length = 1;
  await openAt(100);
  expect([game.sees('已达最高等级'), game.sees('btn_up')]).toEqual([true, false]);
  await game.tap(game.findAll('TotemMainListItem')[2]);
  await game.see('角色达到45级后苏醒');
  expect(game.sees('btn_up')).toBe(false);
});

test.each([
  [100, 1],
  [0, 0],
])('with %i pieces the guide raises the totem %i times', async (pieces, times) => {
  await game.setGoods(prop(Item.TotemBlood, pieces));
  await game.resetGuide(GuideId.Totem);
  await game.followGuide(GuideId.Totem);
  expect(game.sent(ProtoDef.onUpTotemReq)).toHaveLength(times);
  expect(guideOf(game.me()).largeGuide).toContain(GuideId.Totem);
});
