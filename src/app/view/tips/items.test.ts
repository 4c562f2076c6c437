import { addBagExCfg } from '#app/data/hero/room';
import '#generated/views';
import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BagCtrl } from '#app/controllers/BagCtrl';
import { ItemTipsCtrl } from '#app/controllers/ItemTipsCtrl';
import { HeroData } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { HeroModel } from '#app/model/HeroModel';
import { ItemModel } from '#app/model/ItemModel';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, middleOf } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource, PropType as T } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { rows } from '../../../../tests/rows';
import { tap, touch } from '../../../../tests/stage';
import type { CallNumView } from './CallNumView';
import type { ItemTips } from './ItemTips';
import type { ItemUseView } from './ItemUseView';
import type { SelectGiftView } from './SelectGiftView';
import type { SimpleBuyTips } from './SimpleBuyTips';

vi.spyOn(console, 'error').mockImplementation(() => {});
ItemTipsCtrl.register();
BagCtrl.register();

const NOW = 1_000_000;
const CODE = 77;
const GIFT = 1;
const PIECE = 2;
const HERO = 3;
const GOOD = 4;
const CHOICE = 5;
const item = (id: number) => ({ attr: Kind.Prop, id, num: 1, weight: 1 });
const five = Number(Object.values(C.HeroCfg).find(card => card!.star === 5)!.cardId);
rows(
  'PropCfg',
  { id: GIFT, type: T.CommonGift, value: [{ giftId: 1 }] },
  { id: PIECE, type: T.ShenqiPiece, value: [{ churingaId: 1 }] },
  { id: HERO, type: T.HeroPiece, value: [{ cardId: five }] },
  { id: GOOD, type: T.Normal, onSale: [{ attr: Kind.Gold, id: 0, num: 5 }] },
  { id: CHOICE, type: T.SelectGift, value: [{ giftId: 2, value: 2 }] },
);
rows('GiftCfg', { id: 2, item: [item(1), { ...item(2), weight: 0 }, item(3), item(4)] });
rows('ChuringaCfg', { churId: 1, quality: 5 });
rows('GlobalCfg', { id: 401001, jsonValue: [{ quality: 5, num: 20 }] });

const use = vi.spyOn(ItemModel, 'use').mockImplementation(() => {});
beforeEach(() => {
  ViewMgr.close(true);
  ItemData.clear();
  HeroData.clear();
  use.mockClear();
  TimeUtils.sync(NOW * 1000);
});

/** Opens a window, and gives it time to come. */
function open<View>(name: EEvent, body: object): View {
  R.notifyView(name, body);
  clock.tick(400);
  return ViewMgr.view as View;
}

// --- What a prop offers ----------------------------------------------------------------------

test.each<[string, id: number, num: number, more: object, buttons: string, after: unknown]>([
  ['a gift', GIFT, 1, {}, '使用', [GIFT, CODE, 1]],
  ['several gifts', GIFT, 3, {}, '使用', 'ItemUseView'],
  ['a gift whose time is over', GIFT, 1, { overDueTime: NOW }, '', null],
  ['too few pieces', PIECE, 19, {}, '预览', null],
  ['pieces for one', PIECE, 39, {}, '预览 合成', [PIECE, CODE, 20]],
  ['pieces for two', PIECE, 40, {}, '预览 合成', 'CallNumView'],
  ['pieces that are only mentioned', PIECE, 40, { clkSource: PClkSource.Common }, '预览', null],
  ['what can be sold', GOOD, 9, {}, '出售', null],
])('%s', (_, id, num, { clkSource = PClkSource.Bag, ...more }: { clkSource?: PClkSource }, buttons, after) => {
  const data = { attr: Kind.Prop, id, num, propCode: CODE, ...more };
  const tips = open<ItemTips>(EEvent.ItemInfo, { data, clkSource });
  const shown = [tips.btn_1, tips.btn_2].filter(({ visible }) => visible);
  expect(shown.map(({ text }) => text).join(' ')).toBe(buttons);
  if (!after) return;
  tap(tips.btn_2);
  clock.tick(400);
  expect(use.mock.calls[0] ?? ViewMgr.view?.$viewName).toEqual(after);
});

// --- How many --------------------------------------------------------------------------------

test('a held selector button repeats up to the limit and stops there silently, and its release counts no more', () => {
  const toast = vi.spyOn(MsgTips, 'tipsError2Tag');
  const view = open<ItemUseView>(EEvent.ItemUseView, { attr: Kind.Prop, id: GIFT, num: 12, propCode: CODE });
  const { com_selector: selector } = view;
  expect(selector.value).toBe(12);
  selector.value = 4;
  const key = selector.btn_plus;
  const { x, y } = middleOf(key);
  touch.down(x, y);
  clock.tick(500);
  clock.tick(100);
  clock.tick(100);
  touch.up(x, y);
  expect(selector.value).toBe(6);
  for (let i = 0; i < 9; i++) tap(key);
  expect([selector.value, toast.mock.calls]).toEqual([12, []]);
  tap(view.btn_sure);
  expect(use).toHaveBeenCalledWith(GIFT, CODE, 12);
});

test('a slow tap on a selector button counts once', () => {
  const { com_selector: selector } = open<ItemUseView>(EEvent.ItemUseView, { attr: Kind.Prop, id: GIFT, num: 12 });
  const { x, y } = middleOf(selector.btn_reduce);
  touch.down(x, y);
  clock.tick(550);
  touch.up(x, y);
  expect(selector.value).toBe(11);
});

test('the number of summoned heroes is limited by the free slots; a typed one beyond them changes nothing', () => {
  HeroData.setRoom({ num: 3, buyCount: 0 });
  const itemData = { attr: Kind.Prop, id: HERO, num: 500, propCode: CODE };
  const view = open<CallNumView>(EEvent.ItemCall, { itemData, num: 10, sNum: 50 });
  tap(view.com_selector.btn_plus);
  expect(view.com_selector.value).toBe(3);
  tap(view.com_selector.btn_reduce);
  tap(view.com_selector.box_num);
  tap(view.com_numIn.num_4);
  expect(view.com_selector.value).toBe(2);
  tap(view.com_numIn.num_sure);
  tap(view.btn_sure);
  expect(use).toHaveBeenCalledWith(HERO, CODE, 100);
});

test('hero slots are sold in packs of rising price', () => {
  const buy = vi.spyOn(HeroModel, 'onPackageCapacityBuyReq').mockImplementation(() => {});
  RoleData.propDict[Kind.Diamond] = 1e6;
  R.notifyView(EEvent.Bag_AddBagEx);
  clock.tick(400);
  const view = ViewMgr.view as SimpleBuyTips;
  const costs = [Number(view.lbl_cost.text)];
  tap(view.com_selector.btn_plus);
  costs.push(Number(view.lbl_cost.text));
  expect(costs[1]).toBe(costs[0] + addBagExCfg(2)!.price);
  tap(view.btn_sure);
  expect(buy).toHaveBeenCalledWith(2);
});

test('a number without a price row is refused with a toast', () => {
  const toast = vi.spyOn(MsgTips, 'tipsError2Tag').mockImplementation(() => {});
  const confirmHandler = vi.fn();
  const goods = { title: '', price: 1, needAttr: Kind.Gold, maxNum: 5, buyStep: 1, priceHandler: () => -1 };
  tap(open<SimpleBuyTips>(EEvent.SimpleBuyTips, { ...goods, confirmHandler }).btn_sure);
  expect([toast.mock.calls, confirmHandler.mock.calls]).toEqual([[[4000108]], []]);
});

test('a choice gift accepts the given number of choices, by position', () => {
  const view = open<SelectGiftView>(EEvent.SelectGiftView, { attr: Kind.Prop, id: CHOICE, num: 1, propCode: CODE });
  const choose = (place: number) => R.notifyView(EEvent.SelectGiftSelect, place);
  choose(0);
  tap(view.btn_sure);
  expect([use.mock.calls.length, view.list.array.length]).toEqual([0, 3]);
  for (const place of [0, 2, 1, 0]) choose(place);
  tap(view.btn_sure);
  expect(use).toHaveBeenCalledWith(CHOICE, CODE, 1, [2, 1]);
});
