import type { Player } from '../Player';
import type { Ranked } from '../ranking';

const LOWEST_POINTS = 1000;
/** Between equals a fight moves half of this. */
const MOST_POINTS = 40;
/** Opponents are drawn from this many players who are nearest in points. */
const NEIGHBOURS = 10;
/** The last of this many is always offered, as the easy choice. */
const WIDER_NEIGHBOURS = 20;

/** The points with which a defence of this power enters a season. */
export const startingPoints = (power: number): number => LOWEST_POINTS + Math.round(Math.sqrt(power));

/** Moves points from the loser to the winner, the more the less the win was expected. Returns how many. */
export function movePoints(winner: { point: number }, loser: { point: number }): number {
  const stake = Math.max(1, Math.round(MOST_POINTS / (1 + 10 ** ((winner.point - loser.point) / 400))));
  // A player with 0 points would drop out of the ranking.
  const moved = Math.min(stake, loser.point - 1);
  winner.point += moved;
  loser.point -= moved;
  return moved;
}

/** 0 for a player who does not take part. */
export const rankIn = (ranking: readonly Ranked[], player: Player): number =>
  ranking.find(entry => entry.player === player)?.rank ?? 0;

/** Some of the player's neighbours in points, by chance, and one easy choice. */
export function drawOpponents(ranking: readonly Ranked[], player: Player, count: number): Player[] {
  const own = ranking.find(entry => entry.player === player)?.score ?? 0;
  const nearest = ranking
    .filter(entry => entry.player !== player)
    .sort((a, b) => Math.abs(a.score - own) - Math.abs(b.score - own))
    .slice(0, WIDER_NEIGHBOURS);
  const easiest = ranking.findLast(entry => nearest.includes(entry));
  const others = nearest.slice(0, NEIGHBOURS).filter(entry => entry !== easiest);
  while (others.length >= count) others.splice(Math.floor(Math.random() * others.length), 1);
  return nearest.filter(entry => entry === easiest || others.includes(entry)).map(entry => entry.player);
}
