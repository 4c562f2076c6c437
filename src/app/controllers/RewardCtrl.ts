import { RewardShowData } from '#app/data/RewardShowData';
import type { RewardRecord } from '#app/data/reward/record';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import type { RareShowData } from '#app/view/reward/CallRareHeroShow';
import type { ComposeReward } from '#app/view/reward/ComposeReward';
import type { DrawResultData } from '#app/view/reward/draws/DrawResult';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType, PopEnum } from '#enums/view';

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
    ViewMgr.popView(this.getView(SkinEnum.CallRareHeroShow, data, PopEnum.FullTips), new Handler(this, onOpened));
  }
}

/** Idle earnings have a panel of their own. */
const isCommon = ({ type }: RewardRecord): boolean => type !== RewardType.THRESHOLD;

PopUpMgr.registerPrize(PanelType.Reward, () => {
  const next = RewardShowData.allRewData.find(isCommon);
  if (!next) return false;
  RewardShowData.setRewData(next);
  if (RewardShowData.allRewData.some(isCommon)) PopUpMgr.addPopPanel(PanelType.Reward);
  return true;
});

PopUpMgr.registerPrize(PanelType.StarHeroShow, () => {
  const [first] = RewardShowData.starHeros;
  if (!first) return false;
  if (first.num > 1) first.num--;
  else RewardShowData.starHeros.shift();
  R.notifyView(EEvent.RewCallRareHero, { cardId: first.id });
  return true;
});
