import { ChargeData } from '#app/data/ChargeData';
import { FundData } from '#app/data/FundData';
import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { decideFirstChargePopUp } from '#app/manager/popup/firstCharge';
import type { FirstChargeView } from '#app/view/firstCharge/FirstChargeView';
import type { FundPreview } from '#app/view/fund/FundPreview';
import type { SevenLoginRewardTips } from '#app/view/sevenLogin/SevenLoginRewardTips';
import { GameConst } from '#client/GameConst';
import { Ctrl } from '#core/Ctrl';
import { alog } from '#core/common/log';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { ActivityCtrl } from './ActivityCtrl';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ChargeView]: Jump;
    [EEvent.GroupGiftView]: Jump;
    [EEvent.FundViewOpen]: Jump;
    [EEvent.RewardPreviewOpen]: ViewData<SevenLoginRewardTips>;
    [EEvent.FundPreviewOpen]: ViewData<FundPreview>;
    [EEvent.FirstChargeView]: ViewData<FirstChargeView> | undefined;
  }
}

/** The body of a jump. Its parameter may be a coupon. */
type Jump = { cusParams?: unknown } | undefined;

/** Opens the diamond tiers, the first charge and the funds. */
export class ChargeCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.ChargeView]: jump => {
      if (FunctionOpen.checkFuncIsOpen(EFuncType.Charge))
        ActivityCtrl.openFuncViewByFunType(EFuncType.Charge, jump?.cusParams);
    },
    [EEvent.GroupGiftView]: jump => {
      if (GameConst.isPay()) ActivityCtrl.openFuncViewByFunType(EFuncType.GroupGift, jump?.cusParams);
    },
    [EEvent.FirstChargeView]: data => this.openFirstCharge(data),
    [EEvent.FirstChargeInfo]: decideFirstChargePopUp,
    [EEvent.FundViewOpen]: jump => this.openFunds(jump),
    [EEvent.FundPreviewOpen]: this.opens(SkinEnum.FundPreview, PopEnum.Tips),
    [EEvent.RewardPreviewOpen]: this.opens(SkinEnum.SevenLoginRewardTips, PopEnum.Tips),
  };

  private openFirstCharge(data: unknown): void {
    if (!ChargeData.isFirstCharge || !FunctionOpen.checkFuncIsOpen(EFuncType.FirstCharge)) return;
    this.popView(SkinEnum.FirstChargeView, data, PopEnum.Tips);
    R.notifyView(EEvent.HideFirstAd);
  }

  private openFunds(jump: Jump): void {
    if (!FunctionOpen.checkFuncIsOpen(EFuncType.Fund, true)) return;
    if (FundData.getOpenTabCfgs().length) this.popView(SkinEnum.FundView, jump, PopEnum.Tips);
    else alog('当前没有可购买的基金');
  }
}
