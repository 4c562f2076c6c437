import { askToConfirm } from '#app/components/pop/askToConfirm';
import { purchaseText } from '#app/components/pop/purchase';
import { RewardShowData } from '#app/data/RewardShowData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { DungeonModel } from '#app/model/DungeonModel';
import { AUtils } from '#app/utils/AUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp } from '#engine';
import { TipsType } from '#enums/common';
import type { EAwardTitileType } from '#enums/RewardType';
import type { RetainHero, TempleGoods } from '#formats/messages/temple';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

/** The names of the level kinds follow this id. */
const TEXT_BEFORE_KINDS = 1170003;

/** The name of a level's kind, or "" for a level that does not exist. */
export function levelKindOf(level: number): string {
  const row = C.TempleCfg[level];
  return row ? L.getLan(TEXT_BEFORE_KINDS + row.type) : '';
}

/** Shows and drops a reward that was held for the temple. False when there is none. */
export function showHeldReward(
  slot: 'dungeonPokerData' | 'dungeonPasslvData' | 'dungeonAutoSweep',
  title?: EAwardTitileType,
): boolean {
  const held = RewardShowData[slot];
  RewardShowData[slot] = null;
  if (held) RewardShowData.showDefaultReward(held, title);
  return held !== null;
}

/** Asks before buying, or shows where to get what is short. `onSent` runs after the request. */
export function confirmPurchase({ goodsId, goodsCode }: TempleGoods, onSent?: () => void): void {
  const row = C.TempleShopCfg[goodsId];
  if (!row) {
    sayError('haveCost == null');
    return;
  }
  const { cost, content } = row;
  if (!MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
  askToConfirm(purchaseText(content, cost, 1), () => {
    DungeonModel.ReqDungeonBuyTempleShop(goodsCode);
    onSent?.();
  });
}

type PriceNodes = Pick<Nodes<'dungeon/DungeonShopItem'>, 'img_cost' | 'lbl_cost'>;

export function showPrice({ img_cost, lbl_cost }: PriceNodes, cost: GItem): void {
  img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
  lbl_cost.text = AUtils.numberFormat(cost.num);
  lbl_cost.color = MoneyMgr.checkMoneyJSON(cost) ? '#ffffff' : '#f43d29';
}

type BarNodes = Pick<Nodes<'dungeon/DungeonHeroItem'>, 'box_bars' | 'img_hp' | 'img_energy'>;

const shareOf = (percent: number): number => clamp(0, 1, percent / 100);

/** A unit's life and energy; no bars without a unit. */
export function showStrength({ box_bars, img_hp, img_energy }: BarNodes, unit?: RetainHero): void {
  box_bars.visible = unit !== undefined;
  img_hp.scaleX = shareOf(unit?.curHp ?? 0);
  img_energy.scaleX = shareOf(unit?.curEnergy ?? 0);
}
