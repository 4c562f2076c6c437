import type { BattleAction } from './BattleAction';
import { RoundBuilder } from './RoundBuilder';
import type { RoundRecord } from './records';

/** A round as it is played: groups of steps, handed out one after another. */
export class BattleRound {
  readonly round: number;
  private groups: BattleAction[][];
  private cursor = 0;

  constructor(record: RoundRecord) {
    this.round = record.index;
    this.groups = new RoundBuilder(record).groups;
  }

  /** Hands out the next group; nothing when the round is over. */
  doingAction(): readonly BattleAction[] | null {
    return this.isFinish ? null : this.groups[this.cursor++];
  }

  get isFinish(): boolean {
    return this.cursor >= this.groups.length;
  }

  reset(): void {
    this.cursor = 0;
  }

  clear(): void {
    for (const step of this.groups.flat()) step.recover();
    this.groups = [];
  }
}
