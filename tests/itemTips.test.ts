import { expect, test, vi } from 'vitest';
import { ItemData } from '#app/data/ItemData';
import { heldOf } from '#app/data/item/props';
import { TaskFinishData } from '#app/data/TaskFinishData';
import { VipData } from '#app/data/VipData';
import { EquipModel } from '#app/model/EquipModel';
import type { ItemTipsData } from '#app/view/tips/ItemTips';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Label } from '#engine';
import type { Scene3D } from '#engine/three';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource, PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { EAwardTitileType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { addVipExp } from '../server/game/features/vip';
import { CHOICE, SUPPLIES, TREASURE } from '../server/tables/chests';
import { diamonds, prop } from '../server/tables/give';
import { FRAME_ITEMS, HEAD_ITEMS } from '../server/tables/heads';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

async function openTips(id: number, clkSource: PClkSource, param?: ItemTipsData['param']): Promise<void> {
  R.notifyView(EEvent.ItemInfo, { data: { ...prop(id), propCode: 77 }, clkSource, param });
  await game.see('ItemTips');
  await game.pass(500);
}
const coupon = () => rowsOf(C.PropCfg).find(({ type }) => type === PropType.Coupon)!.id;

test.each([
  ['a prize shows its odds', Item.Spirit, PClkSource.Fountain, { showWt: '2.5%' }, '获得概率：2.5%'],
  ['a gift without expiry can be claimed', Item.Spirit, PClkSource.GetProp, { overTime: 0 }, '领取'],
  ['an old gift has expired', Item.Spirit, PClkSource.GetProp, { overTime: 1 }, '已过期'],
  ['a month card leads to its sale', Item.GoldCard, PClkSource.XuanShang, undefined, '前往激活'],
])('%s', async (_, id, source, param, text) => {
  await openTips(id, source, param);
  expect(game.texts()).toContain(text);
});

test('the way to diamonds leads to their sale, also before the month cards are bought', async () => {
  await openTips(Item.Diamond, PClkSource.Bag);
  await game.tap('充值', 'ItemTips');
  await game.see('￥6');
});

test('the card of goods on sale tells how many the player owns', async () => {
  const { goodId: id, good } = rowsOf(C.WarSpiritExchangeCfg).find(row => row.good.attr === RoleAttrEnum.Prop)!;
  await game.setGoods(prop(good.id, 7));
  R.notifyView(EEvent.ItemInfo, { data: good, clkSource: PClkSource.WarSpirit, param: { id } });
  await game.see('拥有：7');
});

test("a refused claim can be tried again, and the player's own gift has no button", async () => {
  await openTips(coupon(), PClkSource.GetProp, { overTime: 0, sendRid: 1001 });
  for (let i = 0; i < 2; i++) {
    await game.doubleTap('领取');
    await game.pass(500);
  }
  expect(game.sent(ProtoDef.onGetSendProp)).toEqual([{ propCode: 77 }, { propCode: 77 }]);
  await game.closeViews();
  await openTips(coupon(), PClkSource.GetProp, { overTime: 0, sendRid: game.me().rid });
  expect(game.sees('btn_1')).toBe(false);
});

test.each([
  ['a frame', FRAME_ITEMS.signIn, '本真之像'],
  ['a limited head', HEAD_ITEMS.signIn, '可激活'],
  ['a rename card', Item.RenameCard, '更改名字'],
])('%s is used on its own page', async (_, id, text) => {
  await game.setGoods(prop(id, 1));
  await openTips(id, PClkSource.Bag);
  await game.tap('前往使用');
  await game.see(text);
});

test.each([
  [EEvent.ItemBuyTips, { itemId: Item.HighTicket }, ['#00a600', '#00a600', '#ff0000']],
  // It tells whether one unit can be paid.
  [
    EEvent.ComBuyTips,
    { item: prop(Item.HighTicket), cost: diamonds(0), rate: 250, maxNum: 5 },
    ['#ffffff', '#ffffff', '#ffffff'],
  ],
] as const)('%s colours 600 diamonds for one, two and three units at 250', async (window, body, colours) => {
  await game.setGoods(diamonds(600));
  R.notifyView(window, body as never);
  const shown: string[] = [];
  while (shown.length < 3) {
    shown.push((await game.see<Label>('lbl_owned')).color);
    await game.tap('btn_plus');
  }
  expect(shown).toEqual(colours);
});

test('while one chest is being opened on a slow line, another one can be', async () => {
  await game.setGoods(prop(SUPPLIES, 1), prop(TREASURE, 1));
  game.delay(ProtoDef.onUseProp, 3000);
  for (const id of [SUPPLIES, TREASURE]) {
    const [{ num, propCode }] = heldOf(ItemData.propData, id);
    R.notifyView(EEvent.ItemInfo, { data: { ...prop(id, num), propCode }, clkSource: PClkSource.Bag });
    await game.pass(500);
    await game.tap('使用');
  }
  await game.pass(5000);
  expect(game.sent(ProtoDef.onUseProp).map(({ configId }) => configId)).toEqual([SUPPLIES, TREASURE]);
  expect([game.owned(prop(SUPPLIES)), game.owned(prop(TREASURE))]).toEqual([0, 0]);
});

test('on a slow line each piece of gear is sold, but none twice', () => {
  const [one, other] = ItemData.getEquipByColor();
  EquipModel.sell(one.equipId, 1);
  for (const num of [1, 2]) EquipModel.sell(other.equipId, num);
  const sold = game.sent(ProtoDef.onEquipSell).map(({ equip }) => equip.equipId);
  expect(sold).toEqual([one.equipId, other.equipId]);
});

test('the mark of the bag goes out with the last goods that it stood for, also before the bag was opened', async () => {
  const isMarked = () => game.sees('redPoint', 'm_pBag');
  expect(isMarked()).toBe(true);
  await game.setGoods(...rowsOf(C.PropCfg).map(({ id }) => prop(id, 0)));
  expect(isMarked()).toBe(false);
});

test('a tap that just misses the keypad leaves its window open', async () => {
  R.notifyView(EEvent.ItemUseView, prop(CHOICE, 12));
  await game.tap('box_num');
  const keypad = await game.see('com_numIn');
  const below = keypad.toStage(keypad.width / 2, keypad.height + 6);
  const topAfterTap = async () => {
    game.tapAt(below);
    await game.pass(500);
    return game.topView();
  };
  expect(await topAfterTap()).toBe('ItemUseView');
  await game.tap('num_sure');
  expect(await topAfterTap()).toBe(undefined);
});

test('the gift choice refuses a step of ten beyond its bounds', async () => {
  R.notifyView(EEvent.SelectGiftView, prop(CHOICE, 12));
  for (const key of ['btn_sub10', 'btn_add10', 'btn_add10', 'btn_plus', 'btn_plus']) await game.tap(key);
  expect(game.textOf('lbl_num', 'com_selector')).toBe('12');
  expect(game.toasts).toEqual(['最少使用一个', '超过上限', '超过上限']);
});

test.each([
  [59, 2],
  [19, undefined],
])('with %i diamonds at 20 each the common picker hands over %s', async (owned, count) => {
  const confirmHandler = vi.fn();
  await game.setGoods(diamonds(owned));
  R.notifyView(EEvent.ComBuyTips, { item: prop(Item.Spirit), cost: diamonds(0), rate: 20, confirmHandler });
  for (const key of ['btn_plus', 'btn_plus', 'btn_sure']) await game.tap(key);
  expect([confirmHandler.mock.calls[0]?.[0], game.sees('ComBuyTips')]).toEqual([count, !count]);
});

test('a new VIP level is announced by a banner, and the next banner waits for its end', async () => {
  addVipExp(game.me(), 1000);
  await game.see('VIP等级达到6级', 'TaskFinishTips');
  R.notifyView(EEvent.TaskFinishTips, { id: 7, func: EFuncType.Vip, state: 1 });
  await game.pass(2000);
  expect(game.sees('VIP等级达到7级')).toBe(false);
  await game.see('VIP等级达到7级');
  await game.miss('TaskFinishTips');
});

test.each(['EternityTower', 'jobTask', 'GuildRisk', 'Daily'] as const)(
  'the 3D figures of the screen %s stay when an item has led from it to another one of its kind',
  async func => {
    const figures = () =>
      game.findAll('Scene3D', ViewMgr.view!).flatMap(scene => (scene as Scene3D).root.children.slice(1)).length;
    await game.openFunction(EFuncType[func]);
    await game.pass(1000);
    const count = figures();
    await game.openFunction(EFuncType[func]);
    await game.pass(1000);
    ViewMgr.history();
    await game.pass(500);
    expect([count > 0, ViewMgr.openViews.length, figures()]).toEqual([true, 1, count]);
  },
);

test('a merged banner lists finished tasks first and the others with their progress, and needs a finished one', () => {
  const [open, done] = VipData.vipTasks.map(({ taskId }) => ({ id: taskId, func: EFuncType.VipTask, state: 0 }));
  const merged = TaskFinishData.parseCollect([open, { ...done, state: 1 }]);
  expect(merged?.desc).toMatch(/^<span color='#008409'>【冒险之路】.+<br>【冒险之路】.+#e7011d'>\(.+\/.+\)<\/span>$/);
  expect(TaskFinishData.parseCollect([open, done])).toBeNull();
});

test("a gift's contents open as a window of their own", async () => {
  const { id } = rowsOf(C.GiftCfg).find(({ item }) => item?.some(({ weight }) => weight > 0))!;
  R.notifyView(EEvent.HeroGiftPreview, id);
  await game.see('GiftPreviewItem');
  expect(game.topView()).toBe('GiftPreviewTips');
});

test.each([
  ['between the items closes a reward', 72, 0, undefined],
  ['on the name of an item closes a reward', 0, 80, undefined],
  ['on an item shows its tip', 0, 0, 'ItemTips'],
])('a tap %s', async (_, dx, dy, view) => {
  R.notifyView(EEvent.AwardTips, {
    titleType: EAwardTitileType.GetAward,
    itemList: [prop(Item.Spirit), prop(Item.Spirit)],
  });
  await game.see('ItemIcon', 'AwardTips');
  await game.pass(1000);
  const { x, y } = game.middleOf(game.findAll('ItemIcon', 'AwardTips')[0]);
  game.tapAt({ x: x + dx, y: y + dy });
  await game.pass(500);
  expect(game.topView()).toBe(view);
});
