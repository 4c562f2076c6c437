import { beforeEach, expect, test, vi } from 'vitest';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { ItemModel } from '#app/model/ItemModel';
import { C } from '#core/config/C';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { stage } from '../../../../tests/stage';
import { CouponIcon } from './CouponIcon';
import { IconButton } from './IconButton';
import { ItemCost } from './ItemCost';
import { ItemTimeLimit } from './ItemTimeLimit';

const NOW = 1_700_000_000;
const PROP = 11021;
const propData = ItemData.propData as Record<number, object>;
const removeItem = vi.spyOn(ItemModel, 'removeItem').mockImplementation(() => {});
const changed = vi.fn();
R.router.registerObserver('ItemModel.ItemChange', new Observer(changed, R));

beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000 });
  TimeUtils.sync(NOW * 1000);
  vi.clearAllMocks();
});
/** Advances game time and the device clock together. */
function pass(seconds: number): void {
  for (let i = 0; i < seconds; i++) {
    vi.advanceTimersByTime(1000);
    clock.tick(1000);
  }
}

test.each([
  [99, 100, '#f42b2b', '100'],
  [100, 100, '#FBEB9F', '100'],
  [100, 150000, '#f42b2b', '15万'],
])('with %d gold, a price of %d is coloured %s', (owned, num, color, text) => {
  RoleData.propDict[RoleAttrEnum.Gold] = owned;
  const cost = new ItemCost();
  cost.setItemJSON({ attr: RoleAttrEnum.Gold, id: 0, num });
  stage.addChild(cost);
  expect(cost.m_pNum).toMatchObject({ color, text });
  expect(cost.width).toBe(cost.m_pNum.x + cost.m_pNum.width + cost.m_pIcon.x);
});

test('costs and the prices on buttons follow what the player owns', () => {
  const cost = stage.addChild(new ItemCost());
  const button = stage.addChild(new IconButton());
  const coloursWith = (owned: number, tell: () => void) => {
    RoleData.propDict[RoleAttrEnum.Gold] = owned;
    tell();
    return [cost.m_pNum.color, button.lbl_num.color];
  };
  const show = () => {
    for (const each of [cost, button]) each.setItemJSON({ attr: RoleAttrEnum.Gold, id: 0, num: 100 });
  };
  const short = coloursWith(99, show);
  const enough = coloursWith(100, () => R.notifyView(EEvent.onPropertyUpdate, {}));
  expect([short, enough]).toEqual([
    ['#f42b2b', '#ff523b'],
    ['#FBEB9F', '#fffdf5'],
  ]);
  expect(coloursWith(99, () => R.notifyView(ItemModel.ItemChange, undefined))).toEqual(short);
});

test.each([
  [59 * 60 + 5, '59:05'],
  [5 * 3600 + 3 * 60, '05:03'],
  [86401, '2天'],
])('a coupon with %d seconds left shows %s, also after an expired one', (left, text) => {
  propData[PROP] = [{ overDueTime: NOW - 5 }, { overDueTime: NOW + left, propCode: 7 }];
  const coupon = stage.addChild(new CouponIcon());
  coupon.setCoupon(PROP);
  expect([coupon.leftTime.text, coupon.visible]).toEqual([text, true]);
});

test('a coupon hides at its end, and shows again with the next one', () => {
  propData[PROP] = { overDueTime: NOW + 2, propCode: 7 };
  const coupon = stage.addChild(new CouponIcon());
  coupon.setCoupon(PROP);
  pass(3);
  expect([coupon.visible, changed.mock.calls.length]).toEqual([false, 1]);
  propData[PROP] = { overDueTime: NOW + 100, propCode: 8 };
  coupon.setCoupon(PROP);
  expect([coupon.visible, coupon.leftTime.text]).toEqual([true, '01:37']);
});

test('an expired prop is removed once, and its countdown may close the window', () => {
  C.PropCfg[PROP]!.autoDestory = 1;
  const line = stage.addChild(new ItemTimeLimit(NOW + 2, 7, PROP));
  expect(line.lbl_time.text).toMatch(/00:02.*自动消失$/);
  line.timerCb = left => void (left || line.destroy());
  pass(4);
  expect([removeItem.mock.calls, changed.mock.calls.length, line.destroyed]).toEqual([[[[7]]], 0, true]);
});
