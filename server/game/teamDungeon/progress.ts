import { tables } from '../../tables';
import { TEAM_DUNGEON } from '../../tables/rules';
import { powerOfCopy } from '../../tables/teamDungeon';
import { powerOf } from '../features/heroes';
import { keep, type Player } from '../Player';
import { keepDaily } from '../time/periodic';

const SAMPLE_CLEARED = 19;

function firstProgress(player: Player): number {
  if (!player.isComputer) return player.isBeginner ? 0 : SAMPLE_CLEARED;
  const power = powerOf(player);
  return [...tables.TeamCfg.values()].findLast(({ id }) => powerOfCopy(id) <= power)?.id ?? 0;
}

/** `claimed` holds ids of `TeamAchCfg`. */
export const progressOf = keep('teamDungeon', player => ({ cleared: firstProgress(player), claimed: [] as number[] }));
export const todayOf = keepDaily('teamDungeonToday', () => ({ rewarded: 0, bought: 0, hires: 0 }));

export const clearedCopyOf = (player: Player): number => progressOf(player).cleared;

export const nextCopyOf = (player: Player): number => Math.min(clearedCopyOf(player) + 1, tables.TeamCfg.size);

export const canEnter = (player: Player, copyId: number): boolean =>
  tables.TeamCfg.has(copyId) && copyId <= clearedCopyOf(player) + 1;

export const freeHiresOf = (player: Player): number => Math.max(0, TEAM_DUNGEON.freeHires - todayOf(player).hires);

/** The player's own figures, under the field names of the messages. */
export function countsOf(player: Player) {
  const { cleared, claimed } = progressOf(player);
  const { rewarded, bought } = todayOf(player);
  return {
    maxCopyId: cleared,
    achieve: claimed,
    leftAwardTimes: TEAM_DUNGEON.rewards + bought - rewarded,
    leftBuyTimes: TEAM_DUNGEON.purchases - bought,
  };
}
