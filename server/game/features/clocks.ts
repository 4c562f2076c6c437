import { isDeepStrictEqual } from 'node:util';
import { ProtoDef } from '#enums/ProtoDef';
import { BOSS_RHYTHM } from '../../tables/worldBoss';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { HOUR, startOfDay } from '../time/calendar';

/** A repeating opening period, in seconds. It divides the day, and the first begins at midnight. */
interface Rhythm {
  every: number;
  open: number;
}

// Short cycles, so that nobody waits long on the local server.
export const TEMPLE: Rhythm = { every: 12 * HOUR, open: 9 * HOUR };
export const WORLD_BOSS: Rhythm = BOSS_RHYTHM;

/** The next opening time, and the end of the current period or, while closed, of the next one. */
export function timesOf({ every, open }: Rhythm, now: number): { isOpen: boolean; opens: number; closes: number } {
  const midnight = startOfDay(now);
  const began = now - ((now - midnight) % every);
  const isOpen = now < began + open;
  return { isOpen, opens: began + every, closes: began + open + (isOpen ? 0 : every) };
}

function pushState(player: Player): void {
  const { now } = player.game;
  const temple = timesOf(TEMPLE, now);
  player.push(ProtoDef.BloodTempleTimeResp, {
    openEndTime: temple.isOpen ? temple.closes : 0,
    closeEndTime: temple.isOpen ? 0 : temple.opens,
  });
  const boss = timesOf(WORLD_BOSS, now);
  player.push(ProtoDef.onWorldBossTimeResp_1201007, { nextOpenTime: boss.opens, closeTime: boss.closes });
}

const clocks: Feature = {
  enter: pushState,
  tick(game, now, before) {
    const isChanged = [TEMPLE, WORLD_BOSS].some(one => !isDeepStrictEqual(timesOf(one, now), timesOf(one, before)));
    if (isChanged) for (const player of game.everybody()) pushState(player);
  },
};

export default clocks;
