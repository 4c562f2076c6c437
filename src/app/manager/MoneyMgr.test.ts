import { expect, test, vi } from 'vitest';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import { MoneyMgr } from './MoneyMgr';

const SOLD = 2;
C.PropCfg[SOLD] = { buyPrice: { attr: RoleAttrEnum.Diamond, id: 0, num: 5 } } as Cfg<'PropCfg'>;
vi.spyOn(ItemData, 'getPropNum').mockReturnValue(99);
RoleData.propDict[RoleAttrEnum.Gold] = 100;

const { Prop, Gold } = RoleAttrEnum;
test.each([
  ['nothing while the player can pay', { attr: Prop, id: 1, num: 99 }, TipsType.TIPS, []],
  ['nothing unasked', { attr: Prop, id: 1, num: 100 }, TipsType.NONE, []],
  ['the sources', { attr: Prop, id: 1, num: 100 }, TipsType.TIPS, [EEvent.ResItemTips, { attr: Prop, id: 1 }]],
  ['the seller', { attr: Prop, id: SOLD, num: 100 }, TipsType.TIPS, [EEvent.ItemBuyTips, { itemId: SOLD }]],
  ['the sources of gold', { attr: Gold, id: 0, num: 101 }, TipsType.TIPS, [EEvent.ResItemTips, { attr: Gold, id: 0 }]],
])('a shortage opens %s', (_, cost, tips, opened) => {
  const notify = vi.spyOn(R, 'notifyView').mockImplementation(() => {});
  expect(MoneyMgr.checkJsonList([cost, cost], tips)).toBe(cost.num <= 99);
  expect(notify.mock.calls).toEqual(opened.length ? [opened] : []);
  notify.mockRestore();
});
