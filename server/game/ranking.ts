import { powerOf } from './features/heroes';
import type { Player } from './Player';

export interface Ranked {
  player: Player;
  /** From 1. */
  rank: number;
  score: number;
}

/** The highest score first; of equal scores, the lower role id. Players with a score of 0 are not ranked. */
export function rankPlayers(players: readonly Player[], scoreOf: (player: Player) => number): Ranked[] {
  return players
    .map(player => ({ player, score: scoreOf(player) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || a.player.rid - b.player.rid)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));
}

const LISTED_PLAYERS = 100;

/** The best players of the viewer's server. */
export const topPlayers = ({ game, record }: Player, scoreOf: (player: Player) => number): Ranked[] =>
  rankPlayers(game.everybody(record.serverId), scoreOf).slice(0, LISTED_PLAYERS);

/** The other players of the same server, those nearest in power first. */
export function nearestTo(player: Player): Ranked[] {
  const own = powerOf(player);
  return rankPlayers(player.game.everybody(player.record.serverId), powerOf)
    .filter(entry => entry.player !== player)
    .sort((a, b) => Math.abs(a.score - own) - Math.abs(b.score - own));
}

/** The players of the same server whose power is nearest to the player's, the strongest first. */
export const opponentsOf = (player: Player, count: number): Player[] =>
  nearestTo(player)
    .slice(0, count)
    .sort((a, b) => a.rank - b.rank)
    .map(entry => entry.player);
