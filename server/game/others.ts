import type { RoleBase } from '#formats/messages/shared';
import { formationOf } from './features/formation';
import { heroesOf, powerOf } from './features/heroes';
import type { Player } from './Player';
import { roleOf } from './role';

// How players appear to each other: in rankings, in lists of opponents, friends and members, and on their cards.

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

/** A player in short, under the field names that most messages use. */
export function briefOf(player: Player) {
  const { nick, level, vipLevel, showHead, showFrame } = roleOf(player);
  const { rid, serverId } = player.record;
  return { rid, nick, level, vipLevel, serverId, head: showHead, headFrame: showFrame, power: powerOf(player) };
}

/** A player as the record `RoleBase`. */
export function roleBaseOf(player: Player): RoleBase {
  const { nick, level, showHead, showFrame } = roleOf(player);
  return { rid: player.rid, name: nick, head: showHead, level, showModelId: 0, headFrame: showFrame };
}

const LISTED_PLAYERS = 100;

/** The best players of the viewer's server. */
export const topPlayers = ({ game, record }: Player, scoreOf: (player: Player) => number): Ranked[] =>
  rankPlayers(game.everybody(record.serverId), scoreOf).slice(0, LISTED_PLAYERS);

/** One of a player's formations as others see it. `pos` counts from 0. */
export function lineUpOf(player: Player, formationType: number) {
  const { heroIds, totemId } = formationOf(player, formationType);
  const entities = heroIds.flatMap((heroId, pos) => {
    const hero = heroesOf(player).find(({ id }) => id === heroId);
    return hero ? [{ pos, heroId, cardId: hero.cardId, level: hero.level, guiseTemId: hero.guiseTemId }] : [];
  });
  return { entities, totemId };
}

/** The players of the same server whose power is nearest to the player's, the strongest first. */
export function opponentsOf(player: Player, count: number): Player[] {
  const own = powerOf(player);
  return rankPlayers(player.game.everybody(player.record.serverId), powerOf)
    .filter(entry => entry.player !== player)
    .sort((a, b) => Math.abs(a.score - own) - Math.abs(b.score - own))
    .slice(0, count)
    .sort((a, b) => a.rank - b.rank)
    .map(entry => entry.player);
}
