import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ChargeData } from '#app/data/ChargeData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { L } from '#core/config/L';
import { itemOfSetting } from '#core/config/setting';
import { ports } from '#core/ports';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { RELIC_PRIVILEGE, TrialSetting } from '#enums/trials';

const TEXT_FIGHTS_LEFT = 2201011;
const TEXT_PURCHASES_LEFT = 2201012;
const TEXT_CONFIRM_PRICE = 2201036;
const TEXT_PRIVILEGE = 2201077;
const TEXT_GO = 2201078;

export const fightsLeftText = (): string => L.getLanFM(TEXT_FIGHTS_LEFT, SuperTaskData.sqLeftTimes);

/** Offers one fight of the relic challenge, or the privilege that allows more purchases. */
export function offerFight(): void {
  const cost = itemOfSetting(TrialSetting.RelicFightPrice);
  const { sqBuyNum } = SuperTaskData;
  if (!cost) return;
  if (sqBuyNum > 0) {
    const content = `${L.getLanFM(TEXT_CONFIRM_PRICE, cost.num)}<br>${L.getLanFM(TEXT_PURCHASES_LEFT, sqBuyNum)}`;
    askToConfirm(content, buyFight, { cost });
  } else if (ChargeData.getPrivilegeBuyNum(RELIC_PRIVILEGE)) MsgTips.tipsError('购买次数已达上限');
  else
    askToConfirm(TEXT_PRIVILEGE, () => ports.activities.openFunction(EFuncType.PrivilegeMall), {
      confirmText: L.getLan(TEXT_GO),
    });
}

function buyFight(): void {
  const cost = itemOfSetting(TrialSetting.RelicFightPrice);
  if (cost && MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) SuperTaskModel.shengqiTaskBuy(1);
}
