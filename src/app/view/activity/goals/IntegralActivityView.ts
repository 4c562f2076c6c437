import { ActCountData } from '#app/data/ActCountData';
import { L } from '#core/config/L';
import { EIntegralType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst, overallOf } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

/** Rewards for points from the arenas and the mines. */
export class IntegralActivityView extends GoalPage<Cfg<'BraManIntelCfg'>> {
  protected readonly updateEvent = EEvent.Activity_IntegralInfo;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#fbeb9f', '#101524', 112);
  }

  protected describe(): Goals {
    const rows = this.configList.toSorted((a, b) => a.order - b.order);
    const goals = rows
      .filter(({ type }) => type !== EIntegralType.CompleteAll)
      .map(({ type, oreQuality, langId, integ, reward }) => {
        const done = ActCountData.getIntegralValue(type, oreQuality);
        return {
          ribbon: L.getLanFM(langId, ''),
          text: L.getLanFM(langId, highlighted(integ)),
          done,
          need: integ,
          progress: `${done} / ${integ}`,
          rewards: reward,
        };
      });
    const overall = rows.findLast(({ type }) => type === EIntegralType.CompleteAll);
    return {
      goals: openFirst(goals),
      overall: overall && overallOf(goals, L.getLan(overall.langId), overall.reward, overall.integ),
    };
  }
}
