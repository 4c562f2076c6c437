import { AdvData } from '#app/data/AdvData';
import { AdvModel } from '#app/model/AdvModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { CodeResult } from '#client/native/NativeHelper';
import { AdType, SDKUtils } from '#client/native/SDKUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { RewardBadge } from './RewardBadge';

const TEXT_FREE = 1861011;

/** The reward for watching a video, in the mini-game host. */
export class OnlineAdvRewIcon extends RewardBadge {
  protected readonly readyText = L.getLan(TEXT_FREE);

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  private get canReceive(): boolean {
    return AdvData.checkOnlineAdvShow() && AdvData.onlineData!.cdTime <= TimeUtils.getServerTime();
  }

  updateInfo(isCity: boolean): void {
    const { onlineData } = AdvData;
    this.visible = isCity && PlatformCheck.isWx() && FuncUtils.FuncOpen(EFuncType.Adv) && AdvData.checkOnlineAdvShow();
    if (this.visible) this.showReward(onlineData!.rew[0], onlineData!.cdTime);
  }

  private onTap(): void {
    if (this.canReceive) SDKUtils.openVideoAd(AdType.Home, this.onVideoEnd, this);
  }

  private onVideoEnd({ code }: CodeResult): void {
    if (Number(code) === 1 && !this.destroyed) AdvModel.getOnlineAdvRew();
  }
}
