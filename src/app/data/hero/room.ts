import { askToConfirm } from '#app/components/pop/askToConfirm';
import { objectLength } from '#app/utils/records';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import { HeroData } from '../HeroData';

const TEXT_BAG_FULL = 4000101;
const TEXT_USED_SLOTS = 4000104;
const TEXT_EXPAND = 4000102;
const TEXT_RAISE_VIP = 4000103;

// Room for heroes is bought step by step. Each row of the table holds for a range of steps, by their number.

/** The row of the next purchase, or of any other; nothing where no more can be bought. */
export function addBagExCfg(purchase = -1): Cfg<'BagExCfg'> | undefined {
  const number = purchase > 0 ? purchase : HeroData.buyCount + 1;
  return rowsOf(C.BagExCfg).find(({ min, max }) => min <= number && number <= max);
}

export const getMaxBuyNum = (): number => Math.max(0, ...rowsOf(C.BagExCfg).map(({ max }) => max));

/** How much room can still be bought. */
export function maxBagExNum(): number {
  const left = ({ min, max, num }: Cfg<'BagExCfg'>) => Math.max(0, max - Math.max(HeroData.buyCount, min - 1)) * num;
  return rowsOf(C.BagExCfg).reduce((sum, row) => sum + left(row), 0);
}

/** Whether this many more heroes would exceed the capacity. With tips, offers ways to make room. */
export function checkHeroBagCapacity(count: number, showTips = true): boolean {
  const owned = objectLength(HeroData.heroData);
  const isOver = owned + count > HeroData.bagNum;
  if (isOver && showTips) {
    askToConfirm(TEXT_BAG_FULL, () => R.notifyView(EEvent.Bag_AddBagEx), {
      content2: L.getLanFM(TEXT_USED_SLOTS, owned, HeroData.bagNum),
      confirmText: L.getLan(TEXT_EXPAND),
      cancelText: L.getLan(TEXT_RAISE_VIP),
      cancelHandler: () => R.notifyView(EEvent.VipView),
    });
  }
  return isOver;
}
