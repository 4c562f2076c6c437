import type { RareShowData } from '#app/view/reward/CallRareHeroShow';
import type { ComposeReward } from '#app/view/reward/ComposeReward';
import type { DrawResultData } from '#app/view/reward/draws/DrawResult';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RewCompose]: ViewData<ComposeReward>;
    [EEvent.RewCallHero]: DrawResultData;
    [EEvent.RewComReward]: DrawResultData;
    [EEvent.RewCallRareHero]: RareShowData;
  }
}

/** Opens the reward windows, one after the other. */
export class RewardCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.RewCompose]: this.opens(SkinEnum.ComposeReward, PopEnum.Tips),
    [EEvent.RewCallHero]: this.opens(SkinEnum.CallHeroReward, PopEnum.FullTips),
    [EEvent.RewComReward]: this.opens(SkinEnum.SummonReward, PopEnum.FullTips),
    [EEvent.RewCallRareHero]: data => this.showRare(data),
  };

  /** Whoever waits for the show's end goes on when its screen fails to load. */
  private showRare(data: RareShowData): void {
    const onOpened = (view: unknown) => {
      if (view) return;
      data.model?.recoverToPool();
      R.notifyView(EEvent.RewCallRareHeroClose);
    };
    ViewMgr.popView(this.getView(SkinEnum.CallRareHeroShow, data, PopEnum.FullTips), ATools.handler(this, onOpened));
  }
}
