import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import type { GItem } from '#formats/records';
import { type Goal, type GoalItem, isReached } from './GoalItem';
import { TierPage } from './TierPage';

export interface Goals {
  goals: Goal[];
  /** The row above the list. */
  overall?: Goal;
  /** The header's line about rounds. */
  round?: string;
}

const GAP_BELOW_OVERALL = 5;

/** The goals that are not reached come first; otherwise the order stays. */
export const openFirst = (goals: readonly Goal[]): Goal[] =>
  goals.toSorted((a, b) => Number(isReached(a)) - Number(isReached(b)));

/** An overall row that counts the reached ones of `goals`. */
export const overallOf = (
  goals: readonly Goal[],
  ribbon: string,
  rewards: readonly GItem[],
  need = goals.length,
): Goal => ({
  ribbon,
  rewards,
  need,
  done: goals.filter(isReached).length,
});

/** Base of the pages that only show progress: the server pays by itself. */
export abstract class GoalPage<Row extends KindRow> extends TierPage<Row> {
  declare readonly m_AllTask: GoalItem;

  /** Null while the kind's state has not come. */
  protected abstract describe(): Goals | null;

  protected updateView(): void {
    const described = this.describe();
    if (!described) return;
    const { goals, overall, round = '' } = described;
    this.bgcomp.setRound(round);
    this.m_AllTask.visible = overall !== undefined;
    if (overall) this.m_AllTask.setAllTask(overall);
    this.updateCompPos();
    this.list.update(goals);
  }

  protected override updateCompPos(): void {
    const { list, m_AllTask } = this;
    m_AllTask.y = this.belowHeader;
    // Set once: a list that is higher for a moment scrolls back.
    list.top = m_AllTask.y + (m_AllTask.visible ? m_AllTask.height + GAP_BELOW_OVERALL : 0);
  }
}
