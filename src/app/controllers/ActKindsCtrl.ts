import type { PackChoice } from '#app/view/activity/gifts/optionalPacks';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ActRankView6230]: { activityId: number };
    [EEvent.ActRankRewardView6230]: { activityId: number };
    [EEvent.ActSelect6254]: PackChoice;
  }
}

/** Opens the pop-ups of the activities with tiers and gift packs, and the online rewards. */
export class ActKindsCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.ActRankView6230]: this.opens(SkinEnum.ActRankView6230, PopEnum.Tips),
    [EEvent.ActRankRewardView6230]: this.opens(SkinEnum.ActRankRewardView6230, PopEnum.Tips),
    [EEvent.ActSelect6254]: this.opens(SkinEnum.ActSelect6254, PopEnum.Tips),
    [EEvent.OnlineRewardsOpen]: this.opens(SkinEnum.OnlineRewardView, PopEnum.Tips),
  };
}
