import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { BAD_LUCK_MAIL } from '../../tables/summon';
import type { Feature } from '../feature';
import { chance } from '../fight/chance';
import { checkOpen } from '../functions';
import type { Game } from '../Game';
import { sendMail } from '../mail';
import { type Player, share } from '../Player';
import { briefOf } from '../playerBrief';
import { type Ranked, rankPlayers } from '../ranking';
import { startOfWeek } from '../time/calendar';

interface Streak {
  now: number;
  longest: number;
}

const RANKS = 50;

/** It stays until `tick` has paid its rewards, so it is no weekly store. */
const weekOf = share('badLuckWeek', game => ({
  start: startOfWeek(game.now),
  streaks: {} as Record<number, Streak | undefined>,
}));

/** Call it for each high draw. */
export function countBadLuck(player: Player, isLucky: boolean): void {
  const { streaks } = weekOf(player.game);
  const { now = 0, longest = 0 } = streaks[player.rid] ?? {};
  streaks[player.rid] = isLucky ? { now: 0, longest } : { now: now + 1, longest: Math.max(longest, now + 1) };
}

function scoreOf(player: Player): number {
  const { start, streaks } = weekOf(player.game);
  if (!player.isComputer) return streaks[player.rid]?.longest ?? 0;
  // About a third of the computer players summon in a week.
  return Math.max(0, Math.round(chance(start + player.rid)() * 180) - 120);
}

const rankingOf = (game: Game, serverId: number): Ranked[] =>
  rankPlayers(game.everybody(serverId), scoreOf).slice(0, RANKS);

function payRewards(game: Game): void {
  for (const player of game.everybody()) {
    if (player.isComputer || !scoreOf(player)) continue;
    const rank = rankingOf(game, player.record.serverId).find(entry => entry.player === player)?.rank ?? 0;
    const band = [...tables.BadluckrewardCfg.values()].find(row => row.minRank <= rank && rank <= row.maxRank);
    if (band) sendMail(player, { tid: BAD_LUCK_MAIL, params: [rank], awards: band.content });
  }
}

export default {
  answers: {
    [ProtoDef.SummonHeroBadLuckRankResp]: player => {
      checkOpen(player, EFuncType.UnfortunateRank);
      const ranks = rankingOf(player.game, player.record.serverId).map(({ player: other, rank, score }) => {
        const { rid, nick, head, headFrame, level } = briefOf(other);
        return { rid, rank, head, headFrame, level, name: nick, value: score };
      });
      return { ranks, value: scoreOf(player) };
    },
  },

  tick(game, now) {
    const week = weekOf(game);
    if (week.start === startOfWeek(now)) return;
    payRewards(game);
    Object.assign(week, { start: startOfWeek(now), streaks: {} });
    game.state.changed();
  },
} satisfies Feature;
