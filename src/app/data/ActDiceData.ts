import { fresh } from '#core/utils/fresh';
import { DEFAULT_DICE } from '#enums/activityGames';
import type { FishRiskTask } from '#formats/messages/activityGames';
import { canPayTurn, hasDoneTask } from './activityRows';
import { RewardShowData } from './RewardShowData';
import type { RewardRecord } from './reward/record';

/** The dice board's tasks, and the reward that waits for the walker. */
export class ActDiceData {
  /** By activity id. */
  static IData_mission_6222: Record<number, FishRiskTask[] | undefined> = {};
  /** Whether a board exists that walks to the cell of a throw. */
  static hasBoard = false;
  private static heldReward: RewardRecord | null = null;

  static readonly clear = fresh(ActDiceData);

  static checkMission6222Red(activityId: number): boolean {
    return canPayTurn(activityId, DEFAULT_DICE) || hasDoneTask(ActDiceData.IData_mission_6222[activityId]);
  }

  /** A throw's reward arrives in the slot of battle rewards, where the next battle would take it. */
  static holdReward(): void {
    ActDiceData.heldReward = RewardShowData.fightRewData;
    RewardShowData.fightRewData = null;
  }

  static showReward(): void {
    const reward = ActDiceData.heldReward;
    ActDiceData.heldReward = null;
    if (reward) RewardShowData.showDefaultReward(reward);
  }
}
