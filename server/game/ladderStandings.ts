import { FormationType } from '#enums/formation';
import type { ArenaFightRecordInfo, ArenaOpponentInfo } from '#formats/messages/ladder';
import { formationOf } from './features/formation';
import { findHero } from './features/heroes';
import { briefOf, type Ranked, rankPlayers } from './others';
import { keep, type Player } from './Player';
import { powerOfHero } from './power';

const LOWEST_POINTS = 1000;
const OPPONENTS = 4;
/** Opponents are drawn from this many players who are nearest in points. */
const NEIGHBOURS = 10;

export const standingOf = keep('ladder', () => ({
  /** 0 until the player takes part in the season. */
  point: 0,
  bestRank: 0,
  opponents: [] as number[],
  /** Oldest first. */
  records: [] as ArenaFightRecordInfo[],
  hasUnreadRecord: false,
}));

export const defencePowerOf = (player: Player): number =>
  formationOf(player, FormationType.ARENA_DEF)
    .heroIds.filter(Boolean)
    .reduce((sum, id) => sum + powerOfHero(player, findHero(player, id)), 0);

/** Enters a player into the season, with points by the power of the defence. False without a defence. */
export function join(player: Player): boolean {
  const standing = standingOf(player);
  if (standing.point) return true;
  const power = defencePowerOf(player);
  if (power) standing.point = LOWEST_POINTS + Math.round(Math.sqrt(power));
  return power > 0;
}

/** The ladder of a player's server. Computer players always take part. */
export function ladderOf({ game, record }: Player): Ranked[] {
  for (const computer of game.computers) join(computer);
  return rankPlayers(game.everybody(record.serverId), player => standingOf(player).point);
}

/** 0 for a player who does not take part. */
export const rankIn = (ladder: readonly Ranked[], player: Player): number =>
  ladder.find(entry => entry.player === player)?.rank ?? 0;

export function rowOf(ladder: readonly Ranked[], player: Player): ArenaOpponentInfo {
  const { rid, nick, head, headFrame, level } = briefOf(player);
  const { point } = standingOf(player);
  return {
    id: rid,
    name: nick,
    head,
    headFrame,
    level,
    point,
    rank: rankIn(ladder, player),
    power: defencePowerOf(player),
  };
}

/** Some of the player's neighbours in points, by chance. */
export function drawOpponents(player: Player): Player[] {
  const distance = ({ score }: Ranked) => Math.abs(score - standingOf(player).point);
  const near = ladderOf(player)
    .filter(entry => entry.player !== player)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, NEIGHBOURS);
  while (near.length > OPPONENTS) near.splice(Math.floor(Math.random() * near.length), 1);
  return near.map(entry => entry.player);
}
