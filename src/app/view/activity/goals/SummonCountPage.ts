import { L } from '#core/config/L';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_ROUND = 6007010;

/** Base of the pages that reward a number of summons, round by round. */
export abstract class SummonCountPage extends GoalPage<Cfg<'BusActSummonCfg'>> {
  protected abstract readonly summonName: string;
  /** Stands between the progress and the need. */
  protected abstract readonly separator: string;
  protected abstract get reply(): Reply<ProtoDef.HighDrawReq> | null;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('', '', 104);
  }

  protected describe(): Goals | null {
    if (!this.reply) return null;
    const { drawTimes: done, idList } = this.reply;
    const rows = idList.flatMap(id => this.activityConfig?.[id] ?? []);
    const goals = rows.map(({ summonNum: need, reward }) => ({
      text: `${this.summonName}${highlighted(need)}次`,
      done,
      need,
      progress: `${Math.min(done, need)}${this.separator}${need}`,
      rewards: reward,
    }));
    return {
      goals: openFirst(goals),
      round: `${L.getLan(TEXT_ROUND)}${rows.at(-1)?.round ?? 0} / ${this.getMaxRound()}`,
    };
  }

  private getMaxRound(): number {
    return Math.max(0, ...this.configList.map(({ round }) => round));
  }
}
