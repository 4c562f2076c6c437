import { SignData } from '#app/data/SignData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Skeleton } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { SignState } from '#enums/tasks';
import type { SignInInfo } from '#formats/messages/loginRewards';
import type { Nodes } from '#generated/nodes';

export interface SignItemView extends Nodes<'sign/SignItemView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SignMain2]: SignInInfo;
  }
}

const TEXT_RECHARGE_FIRST = 1850005;
const TEXT_TO_RECHARGE = 1850006;

/** Today's free reward is claimed, and a recharge would unlock the paid one. */
const awaitsRecharge = ({ day, type, payType }: SignInInfo): boolean =>
  GameConst.isPay() && type === SignState.Claimed && payType === SignState.Locked && day === SignData.canSignDay;

/** A day of the sign-in. The next day counts down to midnight. */
export class SignItemView extends ItemBox<SignInInfo> {
  private light: Skeleton | undefined;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const info = this.item;
    const { day, type, payType } = info;
    const reward = SignData.getDayReward(day);
    const isClaimed = type === SignState.Claimed;
    const isClaimable = type === SignState.Claimable;
    const isAgain = isClaimed && (awaitsRecharge(info) || (GameConst.isPay() && payType === SignState.Claimable));
    const isDone = isClaimed && !isAgain;

    this.lbl_day.text = day;
    this.icon.visible = reward !== undefined;
    if (reward) this.icon.setItemJSON(reward);
    this.icon.clickType = isAgain || isClaimable ? EItemCilckType.None : EItemCilckType.Click;
    this.box_again.visible = isAgain;
    this.img_red.visible = isAgain && payType === SignState.Claimable;
    this.box_claimed.visible = isDone;
    this.soundClose = isDone || isClaimable;
    this.showLight(isClaimable);
    this.showCountdown(day === SignData.canSignDay + 1);
  }

  private showLight(isShown: boolean): void {
    this.img_today.visible = this.box_light.visible = isShown;
    if (isShown) this.light ??= this.box_light.addChild(new Skeleton(PathMgr.getDragonbone('QianDao'))).play('2', true);
  }

  private showCountdown(isShown: boolean): void {
    this.box_time.visible = isShown;
    if (isShown) this.lbl_time.start(TimeUtils.getZeroClock(), { format: TimeUtils.format });
    else this.lbl_time.stop();
  }

  private onTap(): void {
    const info = this.item;
    if (awaitsRecharge(info))
      R.notifyView(EEvent.Tips, {
        state: 'oneBtn',
        content: L.getLan(TEXT_RECHARGE_FIRST),
        confirmText: L.getLan(TEXT_TO_RECHARGE),
        confirmHandler: () => FuncUtils.jumpByFunId(EFuncType.Charge),
      });
    else if (info.type === SignState.Claimable || info.payType === SignState.Claimable)
      R.notifyView(EEvent.SignMain2, info);
  }
}
