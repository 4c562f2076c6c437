import { ActHeroData } from '#app/data/ActHeroData';
import { ActHeroModel } from '#app/model/ActHeroModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EStarUpGoal } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { BLANK, type Claim, claimStateOf } from '../tiers/ClaimItem';
import { ClaimPage, readyFirst } from '../tiers/ClaimPage';

export interface HeroUpActView extends Pick<Nodes<'activity/heroUp/HeroUpActView'>, 'img_rule'> {}

/** Rewards for raising the stars of heroes. */
export class HeroUpActView extends ClaimPage<Cfg<'StarUpRewardCfg'>> {
  protected readonly updateEvent = EEvent.HeroUpActUpdate;

  protected override onCreate(): void {
    this.clearServerFlag();
    this.bgcomp.showDesc = false;
    this.img_rule.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.HeroUpAct));
  }

  protected describe(): Claim[] {
    const { activityId } = this;
    const { maxStar = 0, count = 0 } = ActHeroData.getHeroUpActData(activityId) ?? {};
    const claims = this.configList.map(({ id, type, value, languageId, reward }) => {
      const state = claimStateOf(ActHeroData.getHeroUpActTaskStatus(activityId, id));
      const done = type === EStarUpGoal.HighestStar ? maxStar : count;
      return {
        text: L.getLanFM(languageId, value),
        progress: `${state === 'unreached' ? done : value}/${value}`,
        rewards: reward,
        state,
        claim: () => ActHeroModel.getHeroUpActReward(activityId, id),
      };
    });
    return [...readyFirst(claims), BLANK];
  }
}
