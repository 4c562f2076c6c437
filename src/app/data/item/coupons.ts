import { GuildData } from '#app/data/GuildData';
import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { ports } from '#core/ports';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import type { GProp } from '#formats/messages/props';
import { GroupGiftData } from '../GroupGiftData';

/** A held coupon, as it is shown and handed to the offer that it leads to. `id` repeats its `propId`. */
export type Coupon = GProp & { id: number };

/** What a coupon discounts: a function or an activity kind, and a row of its table. */
interface Target {
  func: number;
  id: number;
}

interface SellingRow {
  disItemId?: readonly number[];
  disShopId?: readonly number[];
  busActId?: number;
}

const FIRST_ACTIVITY_KIND = 6000;

export const isCoupon = ({ propId }: GProp): boolean => C.PropCfg[propId]?.type === PropType.Coupon;

export const targetOf = ({ propId }: GProp): Target | undefined => C.PropCfg[propId]?.value[0];

/** The table of the goods that a function or an activity kind sells. */
export function sellingTableOf(func: number): Record<number, SellingRow | undefined> | undefined {
  const table =
    func >= FIRST_ACTIVITY_KIND ? ActivityDefinition.getTableByType(func) : ConfigUtils.getTableByFunc(func);
  return (table ?? undefined) as Record<number, SellingRow | undefined> | undefined;
}

/** Whether a coupon's target sells now. */
export function checkCouponFuncOpen(func: number, propId: number): boolean {
  if (func < FIRST_ACTIVITY_KIND) return FuncUtils.FuncOpen(func);
  return rowsOf(sellingTableOf(func) ?? {}).some(
    ({ disItemId, busActId = 0 }) => disItemId?.includes(propId) && ports.activities.isOpen(busActId),
  );
}

/** Whether the player could use a coupon, its expiry aside. */
export function isUsable(coupon: GProp): boolean {
  const func = targetOf(coupon)?.func;
  if (!func || !checkCouponFuncOpen(func, coupon.propId)) return false;
  if (func === EFuncType.GroupGift) return !GroupGiftData.isGroupGift;
  return func !== EFuncType.GuildTreasure || GuildData.hasGuild();
}

const isLive = ({ overDueTime }: GProp): boolean => overDueTime > TimeUtils.getServerTime();

/** Of two coupons for one target: live ones first, then the one for the dearer goods, then the one that ends first. */
export function sortCouponByCV(a: GProp, b: GProp): number {
  if (!isLive(a) || !isLive(b)) return Number(isLive(b)) - Number(isLive(a));
  const target = targetOf(a);
  if (!target || !targetOf(b)) return 0;
  const { disItemId = [], disShopId = [] } = sellingTableOf(target.func)?.[target.id] ?? {};
  const [priceA, priceB] = [a, b].map(({ propId }) => C.RechargeShopCfg[disShopId[disItemId.indexOf(propId)]]?.rmb);
  return (priceA && priceB && priceB - priceA) || a.overDueTime - b.overDueTime;
}

/** The best coupon for each target, those of the target with the earliest expiry first. */
export function bestCoupons(held: readonly GProp[]): GProp[] {
  const groups = new Map<number, GProp[]>();
  for (const coupon of held.filter(one => isLive(one) && isUsable(one))) {
    const { func } = targetOf(coupon)!;
    groups.set(func, [...(groups.get(func) ?? []), coupon]);
  }
  const expiryOf = (group: GProp[]) => Math.min(...group.map(({ overDueTime }) => overDueTime));
  return [...groups.values()].sort((a, b) => expiryOf(a) - expiryOf(b)).map(group => group.sort(sortCouponByCV)[0]);
}
