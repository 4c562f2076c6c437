import { RewardShowData } from '#app/data/RewardShowData';
import type { RewardRecord } from '#app/data/reward/record';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import type { ComposeReward } from '#app/view/reward/ComposeReward';
import { Ctrl, type Routes } from '#core/Ctrl';
import type { ViewData } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { SkinEnum } from '#enums/SkinEnum';
import { PanelType, PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RewCompose]: ViewData<ComposeReward>;
  }
}

/** Opens what shows rewards, and lets those that wait follow each other. */
export class RewardCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.RewCompose]: this.opens(SkinEnum.ComposeReward, PopEnum.Tips),
  };
}

/** Idle earnings have a panel of their own. */
const isCommon = ({ type }: RewardRecord): boolean => type !== RewardType.THRESHOLD;

PopUpMgr.register(PanelType.Reward, () => {
  const next = RewardShowData.allRewData.find(isCommon);
  if (!next) return false;
  RewardShowData.setRewData(next);
  if (RewardShowData.allRewData.some(isCommon)) PopUpMgr.addPopPanel(PanelType.Reward);
  return true;
});

PopUpMgr.register(PanelType.StarHeroShow, () => {
  const [first] = RewardShowData.starHeros;
  if (!first || !R.router.m_pObserverMap.has(EEvent.RewCallRareHero)) return false;
  if (first.num > 1) first.num--;
  else RewardShowData.starHeros.shift();
  R.notifyView(EEvent.RewCallRareHero, { cardId: first.id });
  return true;
});
