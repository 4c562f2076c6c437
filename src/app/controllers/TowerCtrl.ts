import { FuncUtils } from '#app/utils/FuncUtils';
import type { TowerAchView } from '#app/view/tower/TowerAchView';
import type { TowerEternityInfoView } from '#app/view/tower/TowerEternityInfoView';
import type { TowerInfoView } from '#app/view/tower/TowerInfoView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { TowerType } from '#enums/tower';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TowerInfo]: ViewData<TowerInfoView>;
    [EEvent.TowerEternityInfo]: ViewData<TowerEternityInfoView>;
    [EEvent.TowerAchView]: ViewData<TowerAchView>;
    /** These three take a floor. */
    [EEvent.TowerVideoView]: number;
    [EEvent.TowerRewardView]: number;
    [EEvent.TowerFriendView]: number;
  }
}

export class TowerCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.TowerMain]: body => this.openTowers(body),
    [EEvent.TowerInfiniteView]: this.opens(SkinEnum.TowerMainView, PopEnum.FullNoTop),
    [EEvent.TowerEternityView]: this.opens(SkinEnum.TowerEternityView, PopEnum.FullNoTop),
    [EEvent.TowerInfo]: this.offersFight(SkinEnum.TowerInfoView, ProtoDef.TowerBattle),
    [EEvent.TowerVideoView]: this.opens(SkinEnum.TowerVideoView, PopEnum.Tips),
    [EEvent.TowerRewardView]: this.opens(SkinEnum.TowerReward, PopEnum.Tips),
    [EEvent.TowerAchView]: this.opens(SkinEnum.TowerAchView, PopEnum.Tips),
    [EEvent.TowerEternityAchView]: () =>
      this.popView(SkinEnum.TowerAchView, { type: TowerType.Eternity }, PopEnum.Tips),
    [EEvent.TowerFriendView]: this.opens(SkinEnum.TowerFriendView, PopEnum.Tips),
    [EEvent.TowerStarFilter]: this.opens(SkinEnum.TowerStarFilter, PopEnum.Tips),
    [EEvent.TowerEternityInfo]: this.offersFight(SkinEnum.TowerEternityInfoView, ProtoDef.TowerEternityFight),
  };

  private openTowers(body: unknown): void {
    if (FuncUtils.FuncOpen(EFuncType.EternityTower)) this.popView(SkinEnum.TowerSelectView, body, PopEnum.Full);
    else this.popView(SkinEnum.TowerMainView, body, PopEnum.FullNoTop);
  }
}
