import { FORMATION_SIZE } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Hero } from '#formats/messages/heroes';
import { Refusal } from '../../tables/errors';
import type { Feature, Store } from '../feature';
import { oneByOne } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { powerOfCard, powerOfHero } from '../power';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { starOf, startingHeroes } from '../startingHeroes';
import { releaseWarSpirits } from '../warSpirits/pieces';
import { albumOf, collect } from './album';
import { headsOf, winHeads } from './heads';
import { roomOf } from './heroRoom';
import { releaseSkins } from './ownSkins';

const ownOf = keep('heroes', player => {
  const list = startingHeroes(player).map(({ cardId, level, equipId }) => ({
    ...make(player, cardId, level),
    equipId,
  }));
  for (const { cardId } of list) albumOf(player)[cardId] ??= false;
  return { list };
});
export const heroesOf = (player: Player): Hero[] => ownOf(player).list;

export const findHero = (player: Player, id: number): Hero =>
  heroesOf(player).find(hero => hero.id === id) ?? refuse(Refusal.NoHero);

const make = (player: Player, cardId: number, level = 1): Hero => ({
  id: player.game.state.nextId(),
  cardId,
  level,
  lock: false,
  crisId: 0,
  equipId: [],
  churingaId: 0,
  crisAttrId: 0,
  skillIds: [],
  power: powerOfCard(cardId, level),
  hp: 0,
  guiseId: 0,
  guiseTemId: 0,
  guiseShow: false,
  epigraphId: [],
  equipSpirits: [],
  warSpirits: [],
});

function refreshPowers(player: Player): void {
  for (const hero of heroesOf(player)) hero.power = powerOfHero(player, hero);
}

/** The power of the strongest heroes, as many as a formation holds. It brings `power` of every hero record up to date. */
export function powerOf(player: Player): number {
  refreshPowers(player);
  const powers = heroesOf(player).map(({ power }) => power);
  const best = powers.sort((a, b) => b - a).slice(0, FORMATION_SIZE);
  return best.reduce((sum, power) => sum + power, 0);
}

/** Call it after a hero or a source of attributes has changed. */
export function pushPower(player: Player): void {
  for (const listener of player.game.powerListeners) listener(player);
  const role = roleOf(player);
  const power = powerOf(player);
  if (power === role.power) return;
  role.power = power;
  player.push(ProtoDef.TotalPowerResp, { power, arenaPower: power });
}

export function pushHeroes(player: Player, hero: readonly Hero[]): void {
  refreshPowers(player);
  player.push(ProtoDef.onUpdateHero, { hero });
  pushPower(player);
}

export function addHeroes(player: Player, gained: readonly Hero[]): void {
  const known = headsOf(player);
  heroesOf(player).push(...gained);
  refreshPowers(player);
  player.push(ProtoDef.onGetHero, { hero: gained });
  collect(
    player,
    gained.map(({ cardId }) => cardId),
  );
  winHeads(player, known);
  pushPower(player);
}

/** Takes heroes away for good, with whatever they wear: the caller pays out their `materialRefund`. */
export function removeHeroes(player: Player, gone: readonly Hero[]): void {
  const own = ownOf(player);
  own.list = own.list.filter(hero => !gone.includes(hero));
  releaseSkins(player, gone);
  releaseWarSpirits(player, gone);
  player.push(ProtoDef.onCostHero, { hero: gone });
  pushPower(player);
}

const spare = (player: Player, cardId: number): Hero[] =>
  heroesOf(player)
    .filter(hero => hero.cardId === cardId && !hero.lock)
    .sort((a, b) => a.level - b.level);

const store: Store = {
  count: (player, cardId) => spare(player, cardId).length,
  add(player, goods, type) {
    addHeroes(
      player,
      oneByOne(goods).map(id => make(player, id)),
    );
    // A rollback only returns heroes that were counted before.
    if (type === RewardType.Back_Hero) return;
    for (const { id, num } of goods)
      recordAction(player, PlayerAction.GainHero, { amount: num, detail: starOf(id), id });
  },
  take: (player, goods) =>
    removeHeroes(
      player,
      goods.flatMap(({ id, num }) => spare(player, id).slice(0, num)),
    ),
};

export const heroes: Feature = {
  stores: { [RoleAttrEnum.Hero]: store },
  enter: player => player.pushPages(ProtoDef.onLoadHero, 'hero', { hero: heroesOf(player), ...roomOf(player) }),
};

export default heroes;
