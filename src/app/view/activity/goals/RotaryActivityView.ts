import { ActCountData } from '#app/data/ActCountData';
import { L } from '#core/config/L';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_GOAL = 6009003;
const TEXT_TURN = 6009010;

/** Rewards for wishes, turn by turn. */
export class RotaryActivityView extends GoalPage<Cfg<'RotaryActCfg'>> {
  protected readonly updateEvent = EEvent.Activity_Rotary;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#ffffff', '#1e1c1a', 104);
  }

  protected describe(): Goals | null {
    const state = ActCountData.getRotaryData();
    if (!state) return null;
    const { turn, vowNum: done } = state;
    const rows = this.configList.toSorted((a, b) => a.order - b.order);
    const goals = rows
      .filter(row => row.turn === turn)
      .map(({ vowNum, reward }) => ({
        text: L.getLanFM(TEXT_GOAL, highlighted(vowNum)),
        done,
        need: vowNum,
        progress: `${done}/${vowNum}`,
        rewards: reward,
      }));
    return { goals: openFirst(goals), round: `${L.getLan(TEXT_TURN)}${turn}/${this.getMaxTurn()}` };
  }

  private getMaxTurn(): number {
    return new Set(this.configList.map(({ turn }) => turn)).size;
  }
}
