import { ALL_SLOTS } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give } from '../../tables/give';
import type { Feature } from '../feature';
import { countOf, receive, take } from '../goods';
import type { Player } from '../Player';
import { powerOfHero } from '../power';
import { refuse } from '../refuse';
import { starOf } from '../startingHeroes';
import { findHero, pushHeroes } from './heroes';

/** The kinds of gear that go from the bag into a hero's slots. */
export type WornKind = Kind.Equip | Kind.Shenqi | Kind.Ming;

interface Gear {
  /** Every id of the kind. */
  ids(): number[];
  /** A hero wears one piece for each slot. Undefined for an unknown id. */
  slotOf(id: number): number | undefined;
  fits?(id: number, hero: Hero): boolean;
  get(hero: Hero): number[];
  set(hero: Hero, ids: number[]): void;
}

const GEAR: Record<WornKind, Gear> = {
  [Kind.Equip]: {
    ids: () => [...tables.EquipCfg.keys()].map(Number),
    slotOf: id => tables.EquipCfg.get(id)?.equipPart,
    get: hero => hero.equipId,
    set: (hero, equipId) => Object.assign(hero, { equipId }),
  },
  [Kind.Shenqi]: {
    ids: () => [...tables.ChuringaCfg.keys()].map(Number),
    slotOf: id => (tables.ChuringaCfg.has(id) ? 1 : undefined),
    get: ({ churingaId }) => (churingaId ? [churingaId] : []),
    set: (hero, [churingaId = 0]) => Object.assign(hero, { churingaId }),
  },
  [Kind.Ming]: {
    ids: () => [...tables.MingCfg.keys()].map(Number),
    slotOf: id => tables.MingCfg.get(id)?.type,
    fits: (id, hero) => tables.MingCfg.get(id)!.heroLv <= starOf(hero.cardId),
    get: hero => hero.epigraphId,
    set: (hero, epigraphId) => Object.assign(hero, { epigraphId }),
  },
};

/** Swaps pieces of the bag with those in a hero's slots. Pushes the bag, not the hero. */
function exchange(player: Player, hero: Hero, kind: WornKind, ids: readonly number[]): void {
  const { slotOf, get } = GEAR[kind];
  const replaced = get(hero).filter(worn => ids.some(id => slotOf(id) === slotOf(worn)));
  take(
    player,
    ids.map(id => give(kind, 1, id)),
  );
  takeOff(player, hero, kind, replaced);
  GEAR[kind].set(hero, [...get(hero), ...ids]);
}

export function wear(player: Player, hero: Hero, kind: WornKind, id: number): void {
  const { slotOf, fits } = GEAR[kind];
  if (!slotOf(id)) refuse(Refusal.BadRequest);
  if (fits && !fits(id, hero)) refuse(Refusal.NotReached);
  if (!countOf(player, kind, id)) refuse(Refusal.NoItem);
  exchange(player, hero, kind, [id]);
}

/** Fills each slot with the piece of the bag that gives the hero the most power, unless the worn one gives as much. */
export function wearBest(player: Player, hero: Hero, kind: WornKind): void {
  const { ids, slotOf, fits, get, set } = GEAR[kind];
  const powerWith = (id: number): number => {
    const wearer = { ...hero };
    set(wearer, [id]);
    return powerOfHero(player, wearer);
  };
  const best = new Map(get(hero).map(id => [slotOf(id), id]));
  for (const id of ids().filter(id => countOf(player, kind, id) > 0 && (fits?.(id, hero) ?? true))) {
    const rival = best.get(slotOf(id));
    if (!rival || powerWith(id) > powerWith(rival)) best.set(slotOf(id), id);
  }
  exchange(
    player,
    hero,
    kind,
    [...best.values()].filter(id => !get(hero).includes(id)),
  );
}

/** Without `ids` it empties every slot of the kind. */
export function takeOff(player: Player, hero: Hero, kind: WornKind, ids = GEAR[kind].get(hero)): void {
  const worn = GEAR[kind].get(hero);
  if (ids.some(id => !worn.includes(id))) refuse(Refusal.BadRequest);
  GEAR[kind].set(
    hero,
    worn.filter(id => !ids.includes(id)),
  );
  receive(
    player,
    ids.map(id => give(kind, 1, id)),
  );
}

/** The kinds that a request's `attr` means. */
function kindsOf(attr: number): WornKind[] {
  if (attr === ALL_SLOTS) return [Kind.Equip, Kind.Shenqi];
  return attr === Kind.Equip || attr === Kind.Shenqi ? [attr] : refuse(Refusal.BadRequest);
}

export default {
  answers: {
    [ProtoDef.onHeroWear]: (player, { heroid, attr, id }) => {
      const hero = findHero(player, heroid);
      if (tables.HeroCfg.get(hero.cardId)?.isPup) refuse(Refusal.BadRequest);
      for (const kind of kindsOf(attr)) {
        if (attr === ALL_SLOTS) wearBest(player, hero, kind);
        else wear(player, hero, kind, id);
      }
      pushHeroes(player, [hero]);
      return { heroid };
    },
    [ProtoDef.onHeroTakeOff]: (player, { heroid, attr, id }) => {
      const hero = findHero(player, heroid);
      for (const kind of kindsOf(attr)) takeOff(player, hero, kind, attr === ALL_SLOTS ? undefined : [id]);
      pushHeroes(player, [hero]);
      return { heroid };
    },
    [ProtoDef.onTakeOffAllReq_1241030]: (player, { heroid, attr }) => {
      const heroes = heroid.map(id => findHero(player, id));
      for (const kind of kindsOf(attr)) for (const hero of heroes) takeOff(player, hero, kind);
      pushHeroes(player, heroes);
      return { heroid };
    },
  },
} satisfies Feature;
