import { ActCountData } from '#app/data/ActCountData';
import { L } from '#core/config/L';
import { EExpedRowType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst, overallOf } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_OVERALL = 6208003;
/** The difficulties' names follow it. */
const TEXT_GOAL = 6208004;

/** Rewards for stages of the expedition. */
export class ExpeditionView extends GoalPage<Cfg<'ExpedActCfg'>> {
  protected readonly updateEvent = EEvent.Activity_Expedition;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#ffffff', '#1e1c1a', 104);
  }

  protected describe(): Goals {
    const rows = this.configList;
    const goals = rows
      .filter(({ type }) => type !== EExpedRowType.Overall)
      .map(({ diffi, cpNum, CusNum, reward }) => ({
        text: L.getLanFM(TEXT_GOAL, L.getLan(TEXT_GOAL + diffi), highlighted(cpNum), highlighted(CusNum)),
        done: ActCountData.getExpedValue(diffi, cpNum),
        need: CusNum,
        rewards: reward,
      }));
    const overall = rows.findLast(({ type }) => type === EExpedRowType.Overall);
    return { goals: openFirst(goals), overall: overall && overallOf(goals, L.getLan(TEXT_OVERALL), overall.reward) };
  }
}
