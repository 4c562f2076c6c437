import { type StarCondition, starConditions } from '#app/components/extend/BattleStarItem';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AUtils } from '#app/utils/AUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { itemOfSetting, setting } from '#core/config/setting';
import { TipsType } from '#enums/common';
import { RISK_CHAPTER_STAGES, WarSpiritSetting } from '#enums/warSpirits';
import type { GItem } from '#formats/records';

const TEXT_PRICE = 2201036;
const TEXT_BUYS_LEFT = 2201012;
export const TEXT_NO_BUYS = 90911052;
const TEXT_CHAPTER = 90911028;

export const fightsLeft = (): number => HeroWarSpiritData.riskData?.surplusBattleNum ?? 0;
export const clearedStage = (): number => HeroWarSpiritData.riskData?.level ?? 0;

const buysLeft = (): number => setting(WarSpiritSetting.FightsToBuy) - (HeroWarSpiritData.riskData?.buyNum ?? 0);

export const chapterTitle = (chapter: number): string => L.getLanFM(TEXT_CHAPTER, AUtils.getCapInt(chapter));
export const numberInChapter = (stage: number): number => stage % RISK_CHAPTER_STAGES || RISK_CHAPTER_STAGES;

export function rewardsOf(stage: number): GItem[] {
  const { firstReward = [], reward = [] } = C.WarSpiritTryCfg[stage] ?? {};
  return stage > clearedStage() ? firstReward : reward;
}

export const starConditionsOf = (stage: number): StarCondition[] =>
  starConditions(C.WarSpiritTryCfg[stage]?.allStarCon ?? [], HeroWarSpiritData.getRiskLvStars(stage));

/** Offers one more fight, or shows `soldOutText` when none is left to buy. */
export function offerFight(soldOutText: string): void {
  const price = itemOfSetting(WarSpiritSetting.FightPrice);
  if (!price || !HeroWarSpiritData.riskData) return;
  if (buysLeft() <= 0) {
    MsgTips.tipsError(soldOutText);
    return;
  }
  askToConfirm(
    `${L.getLanFM(TEXT_PRICE, price.num)}<br>${L.getLanFM(TEXT_BUYS_LEFT, buysLeft())}`,
    () => MoneyMgr.checkMoneyJSON(price, TipsType.TIPS) && WarSpiritModel.WarSpiritRiskBuy(),
    { itemList: [price] },
  );
}
