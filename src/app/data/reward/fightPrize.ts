import { BattleData } from '../BattleData';
import { RewardShowData } from '../RewardShowData';
import type { RewardRecord } from './record';

// A prize arrives before its report, and several reports may wait. So each battle takes its prize when it arrives.

/** A replay has no prize, and that of a series belongs to its last battle. */
export function attachPrize(battle: BattleData): void {
  if (battle.isRecord || !battle.isLastBattle || battle.isFinish) return;
  battle.prize = RewardShowData.fightRewData;
  RewardShowData.fightRewData = null;
}

/** The prize of the battle that is shown, or one that came after its report. */
export const currentPrize = (): RewardRecord | null => BattleData.doingBattle?.prize ?? RewardShowData.fightRewData;

/** Returns the current prize, and clears it. */
export function takePrize(): RewardRecord | null {
  const prize = currentPrize();
  const battle = BattleData.doingBattle;
  if (battle?.prize) battle.prize = null;
  else RewardShowData.fightRewData = null;
  return prize;
}
