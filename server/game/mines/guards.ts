import { FORMATION_SIZE, FormationType } from '#enums/formation';
import { MineSetting, NO_TOTEM_OWNER } from '#enums/MineEnums';
import type { MsgMineDefenseRanks } from '#formats/messages/mine';
import { type Formation, savedFormation, saveFormation } from '../features/formation';
import { heroesOf } from '../features/heroes';
import { totemsOf } from '../features/totem';
import { type Camp, seatOf, teamOf } from '../fight';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { attributesOf, powerOfHero } from '../power';
import { setting } from '../setting';

interface Guard {
  rid: number;
  heroId: number;
  slot: number;
  /** What an attack has left of the hero; absent while it is unhurt. */
  health?: { hp: number; maxHp: number };
}

/** The heroes and the totem that attack a mine, and guard it afterwards. */
export interface Squad {
  guards: Guard[];
  totemRid: number;
  totemId: number;
}

export const squadFrom = ({ rid }: Player, { heroIds, totemId }: Formation): Squad => ({
  guards: heroIds.flatMap((heroId, slot) => (heroId ? [{ rid, heroId, slot }] : [])),
  totemRid: totemId ? rid : NO_TOTEM_OWNER,
  totemId,
});

export const findTotem = (player: Player, totemId: number) =>
  totemsOf(player).find(({ id, activeLv }) => id === totemId && activeLv > 0);

/** Heroes who are no longer owned are left out. */
function presentOf(game: Game, { guards }: Squad) {
  return guards.flatMap(guard => {
    const owner = game.find(guard.rid)!;
    const hero = heroesOf(owner).find(({ id }) => id === guard.heroId);
    return hero ? [{ ...guard, owner, hero }] : [];
  });
}

export const powerOfSquad = (game: Game, squad: Squad): number =>
  presentOf(game, squad).reduce((sum, { owner, hero }) => sum + powerOfHero(owner, hero), 0);

export function campOfSquad(members: readonly Player[], squad: Squad): Camp {
  const { game } = members[0];
  const seats = presentOf(game, squad).map(({ owner, hero, slot, health }) => ({
    ...seatOf(owner, hero, slot),
    ...health,
  }));
  const totemOwner = game.find(squad.totemRid);
  return { ...teamOf(members, seats), totem: totemOwner && findTotem(totemOwner, squad.totemId) };
}

export const defenceOf = (game: Game, squad: Squad): MsgMineDefenseRanks => ({
  totemId: squad.totemId,
  msgMineDefenseHero: presentOf(game, squad).map(({ owner, hero, slot, health }) => ({
    pos: slot,
    hero: { ...hero, power: powerOfHero(owner, hero), hp: health ? Math.ceil((100 * health.hp) / health.maxHp) : 100 },
    p: Object.entries(attributesOf(owner, hero)).map(([k, v = 0]) => ({ k: Number(k), v: Math.floor(v) })),
  })),
});

/** The player's own heroes, each once, and an activated totem or none. */
export function isOwnFormation(player: Player, { heroIds, totemId }: Formation): boolean {
  const placed = heroIds.filter(Boolean);
  const own = new Set(heroesOf(player).map(({ id }) => id));
  const areOwn = placed.every(id => own.has(id)) && new Set(placed).size === placed.length;
  return areOwn && heroIds.length <= FORMATION_SIZE && (!totemId || findTotem(player, totemId) !== undefined);
}

/**
 * The heroes and the totem that a player offers to a team. Heroes who are gone stay in it: the leader may not know yet,
 * and attacks without them.
 */
export const offerOf = (player: Player): Formation =>
  savedFormation(player, FormationType.MINE_WAR_SAVE) ?? { heroIds: [], totemId: 0 };
export const saveOffer = (player: Player, offer: Formation): boolean =>
  saveFormation(player, FormationType.MINE_WAR_SAVE, offer);

export const isFullOffer = (player: Player, offer: Formation = offerOf(player)): boolean =>
  isOwnFormation(player, offer) && offer.heroIds.filter(Boolean).length === setting(MineSetting.T_SelectHeroLimit);

export const powerOfOffer = (player: Player): number => powerOfSquad(player.game, squadFrom(player, offerOf(player)));
