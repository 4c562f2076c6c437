import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { starOf } from '../startingHeroes';
import { findHero, heroesOf, pushPower } from './heroes';

/** A hero in a bond. A borrowed one stays as it was when it was placed. */
type Member = ReturnType<typeof memberOf>;

const MOST_OFFERS = 12;

const slots = (): number => tables.GlobalCfg.get(Setting.LentHeroes)!.intValue!;
const kindOf = ({ cardId }: { cardId: number }): number => tables.HeroCfg.get(cardId)?.heroId ?? 0;
const typesOf = (hero: Hero) =>
  [...tables.HeroFetterTypeCfg.values()].filter(row => row.fetterHero.includes(kindOf(hero)));
const memberOf = (owner: Player, { id, cardId, level }: Hero) => ({
  rid: owner.rid,
  nick: roleOf(owner).nick,
  heroId: id,
  cardId,
  lv: level,
  nicks: [] as string[],
});

const placedOf = keep('bonds', (): Record<number, Member[]> => ({}));
const lendingOf = keep('lentHeroes', () => ({ ids: [] as number[] }));

/** Computer players lend all their heroes that belong to a bond. */
function lentBy(player: Player): Hero[] {
  if (player.isComputer) return heroesOf(player).filter(hero => typesOf(hero).length);
  return lendingOf(player).ids.flatMap(id => heroesOf(player).find(hero => hero.id === id) ?? []);
}

const uses = (player: Player, id: number): boolean =>
  Object.values(placedOf(player))
    .flat()
    .some(({ heroId }) => heroId === id);

function activeSteps(player: Player, type: number) {
  const members = placedOf(player)[type] ?? [];
  return [...tables.HeroFetterCfg.values()].filter(
    row => row.type === type && members.filter(({ cardId }) => starOf(cardId) >= row.star).length >= row.num,
  );
}

const recordsOf = (player: Player) => ({
  fetters: Object.entries(placedOf(player)).map(([type, helpHero]) => ({
    type: Number(type),
    helpHero,
    activityFetters: activeSteps(player, Number(type)).map(({ id }) => id),
  })),
});

const othersOf = (player: Player): Player[] =>
  player.game.everybody(player.record.serverId).filter(other => other !== player);

const lentList = (player: Player) => ({
  helpHero: lentBy(player).map(hero => ({
    ...memberOf(player, hero),
    nicks: othersOf(player).flatMap(other => (uses(other, hero.id) ? roleOf(other).nick : [])),
  })),
});

const pushLent = (player: Player): void => player.push(ProtoDef.onGetHelpHeroReq_1321000, lentList(player));

/** The kinds that are missing in bonds which the player has begun, stand in none of them, and can be borrowed. */
function wantedKinds(player: Player): number[] {
  const begun = Object.entries(placedOf(player)).filter(([, members]) => members.length);
  const placed = begun.flatMap(([, members]) => members.map(kindOf));
  const missing = begun
    .flatMap(([type]) => tables.HeroFetterTypeCfg.get(Number(type))!.fetterHero)
    .filter(kind => !placed.includes(kind));
  if (!missing.length) return [];
  const lent = new Set(othersOf(player).flatMap(lentBy).map(kindOf));
  return [...new Set(missing)].filter(kind => lent.has(kind));
}

const pushWanted = (player: Player): void =>
  player.push(ProtoDef.onFettersRedResp_1321050, { heroId: wantedKinds(player) });

/** Answers with the list of lent heroes, in place of a reply of its own. */
function lend(player: Player, ids: number[]): null {
  checkOpen(player, EFuncType.HeroFetter);
  if (ids.length > slots()) refuse(Refusal.Full);
  const heroes = ids.map(id => findHero(player, id));
  if (heroes.some(hero => !typesOf(hero).length) || new Set(heroes.map(kindOf)).size < ids.length)
    refuse(Refusal.BadRequest);
  lendingOf(player).ids = ids;
  pushLent(player);
  for (const other of othersOf(player)) if (other.connection) pushWanted(other);
  return null;
}

/** The player's own members follow their heroes: they rise with them, and leave with them. */
function followHeroes(player: Player): void {
  const placed = placedOf(player);
  const before = JSON.stringify(placed);
  for (const [type, members] of Object.entries(placed))
    placed[Number(type)] = members.flatMap(member => {
      if (member.rid !== player.rid) return member;
      const hero = heroesOf(player).find(({ id }) => id === member.heroId);
      return hero && kindOf(hero) === kindOf(member)
        ? { ...member, cardId: hero.cardId, nick: roleOf(player).nick }
        : [];
    });
  if (JSON.stringify(placed) !== before) player.push(ProtoDef.onGetFettersReq_1321020, recordsOf(player));

  const lending = lendingOf(player);
  const left = lending.ids.filter(id => heroesOf(player).some(hero => hero.id === id && typesOf(hero).length));
  if (left.length === lending.ids.length) return;
  lending.ids = left;
  pushLent(player);
}

export default {
  answers: {
    [ProtoDef.onGetHelpHeroReq_1321000]: lentList,
    /** One hero joins those that are lent; several take their place. */
    [ProtoDef.onFitHelpHeroReq_1321001]: (player, { heroId = [] }) => {
      const kinds = heroId.map(id => kindOf(findHero(player, id)));
      const kept = heroId.length > 1 ? [] : lentBy(player).filter(hero => !kinds.includes(kindOf(hero)));
      return lend(player, [...kept.map(({ id }) => id), ...heroId]);
    },
    [ProtoDef.onRemoveHelpHeroReq_1321002]: (player, { oldHeroId, newHeroId }) => {
      const { ids } = lendingOf(player);
      if (!ids.includes(oldHeroId)) refuse(Refusal.BadRequest);
      return lend(
        player,
        ids.map(id => (id === oldHeroId ? newHeroId : id)),
      );
    },
    [ProtoDef.onGetUseHelpHeroReq_1321021]: (player, { heroId }) => {
      const offers = othersOf(player).flatMap(other =>
        lentBy(other).flatMap(hero => (kindOf(hero) === heroId ? memberOf(other, hero) : [])),
      );
      return { helpHero: offers.sort((a, b) => starOf(b.cardId) - starOf(a.cardId)).slice(0, MOST_OFFERS) };
    },
    [ProtoDef.onFettersDataReq_1321022]: (player, { heroId, fid, type }) => {
      checkOpen(player, EFuncType.HeroFetter);
      if (!lentBy(player).length) refuse(Refusal.NotReached);
      const owner =
        fid === player.rid ? player : (othersOf(player).find(({ rid }) => rid === fid) ?? refuse(Refusal.Gone));
      const hero =
        (owner === player ? heroesOf(player) : lentBy(owner)).find(({ id }) => id === heroId) ?? refuse(Refusal.NoHero);
      if (uses(player, heroId) || !typesOf(hero).some(row => row.type === type)) refuse(Refusal.BadRequest);
      const placed = placedOf(player);
      const before = placed[type] ?? [];
      placed[type] = [...before.filter(member => kindOf(member) !== kindOf(hero)), memberOf(owner, hero)];
      // Their lists name the borrowers.
      const owners = new Set([owner.rid, ...before.map(({ rid }) => rid)]);
      for (const other of othersOf(player)) if (owners.has(other.rid)) pushLent(other);
      pushPower(player);
      pushWanted(player);
      return recordsOf(player);
    },
  },
  attributeSources: [
    (hero, player) =>
      isOpen(player, EFuncType.HeroFetter)
        ? typesOf(hero).flatMap(({ type }) => activeSteps(player, type).flatMap(({ attr }) => attr))
        : [],
  ],
  beforePower: followHeroes,
  enter(player, isReconnect) {
    player.push(ProtoDef.onGetFettersReq_1321020, recordsOf(player));
    // Once it has the list, the client asks no more.
    if (isReconnect) pushLent(player);
    pushWanted(player);
  },
} satisfies Feature;
