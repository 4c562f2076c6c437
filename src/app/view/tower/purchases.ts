import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { TowerData } from '#app/data/TowerData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { TowerModel } from '#app/model/TowerModel';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { itemOfSetting } from '#core/config/setting';
import { RequestGuard } from '#core/net/RequestGuard';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { TowerSetting } from '#enums/tower';

const TEXT_BUY_ENERGY = 1080018;
const TEXT_CONFIRM_PRICE = 2201036;

/** Offers the endless tower's missing energy. */
export function offerEnergy(): void {
  const price = itemOfSetting(TowerSetting.EnergyPrice);
  // The player may have just bought some.
  if (!price || RequestGuard.isWaiting(ProtoDef.TowerBuyEnergy)) return;
  R.notifyView(EEvent.SimpleBuyTips, {
    title: L.getLan(TEXT_BUY_ENERGY),
    price: price.num,
    needAttr: price.attr,
    maxNum: TowerData.maxEnergy - TowerData.energy,
    buyStep: 1,
    isShowNumInput: true,
    confirmHandler: TowerModel.buyEnergy,
  });
}

const attemptCost = () =>
  rowsOf(C.TowSeniorAddTimesCfg).find(({ times }) => times === TowerData.eternityBuyTimes + 1)?.cost[0];

/** Offers one attempt at the eternity tower, or shows the text when none is left to buy. */
export function offerAttempt(soldOutText: number): void {
  const cost = attemptCost();
  if (TowerData.eternityBuyTimes >= TowerData.eternityMaxBuyNum) MsgTips.tipsError2Tag(soldOutText);
  else if (cost) askToConfirm(L.getLanFM(TEXT_CONFIRM_PRICE, cost.num), buyAttempt);
}

function buyAttempt(): void {
  const cost = attemptCost();
  if (cost && MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) TowerModel.buyTowerEternity();
}
