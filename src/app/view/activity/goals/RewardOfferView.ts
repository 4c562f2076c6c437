import { ActCountData } from '#app/data/ActCountData';
import { EActRowType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst, overallOf } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

/** Rewards for finished bounties of each star. */
export class RewardOfferView extends GoalPage<Cfg<'BusActOfferCfg'>> {
  protected readonly updateEvent = EEvent.RewardOfferView;

  protected describe(): Goals {
    const rows = ActCountData.getRewardOfferData().flatMap(({ id, times }) => {
      const row = this.activityConfig?.[id];
      return row ? [{ ...row, times }] : [];
    });
    const goals = rows
      .filter(({ type }) => type === EActRowType.Single)
      .map(({ need: [star, count], times, reward }) => ({
        text: `完成${highlighted(star)}星悬赏任务${highlighted(count)}次`,
        done: times,
        need: count,
        rewards: reward,
      }));
    const overall = rows.findLast(({ type }) => type === EActRowType.Overall);
    return { goals: openFirst(goals), overall: overall && overallOf(goals, '完成所有任务', overall.reward) };
  }
}
