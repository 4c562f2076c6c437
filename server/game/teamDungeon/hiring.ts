import { FormationType } from '#enums/formation';
import { HEROES_PER_MEMBER, TeamSetting } from '#enums/teamDungeon';
import type { Hero } from '#formats/messages/heroes';
import type { HeroBrief } from '#formats/messages/teamDungeon';
import type { GItem } from '#formats/records';
import { diamonds } from '../../tables/give';
import { formationOf } from '../features/formation';
import { findHero } from '../features/heroes';
import { shownSkinOf } from '../features/ownSkins';
import { friendsOf } from '../friends';
import type { Player } from '../Player';
import { powerOfHero } from '../power';
import { opponentsOf } from '../ranking';
import { setting } from '../setting';
import { freeHiresOf } from './progress';
import { hasMember, type Team } from './teams';

const STRANGERS_FOR_HIRE = 6;

export const heroBriefOf = (owner: Player, hero: Hero): HeroBrief => ({
  heroCode: hero.id,
  cardId: hero.cardId,
  level: hero.level,
  power: powerOfHero(owner, hero),
  skin: shownSkinOf(hero),
});

export const defendersOf = (player: Player): Hero[] =>
  formationOf(player, FormationType.ARENA_DEF).heroIds.flatMap(id => (id ? findHero(player, id) : []));

/** The hire list's line-up. A client names a hero by its index, so an empty slot keeps its place, with card 0. */
export const hireLineUpOf = (player: Player): HeroBrief[] =>
  formationOf(player, FormationType.ARENA_DEF).heroIds.map(id =>
    id ? heroBriefOf(player, findHero(player, id)) : { heroCode: 0, cardId: 0, level: 0, power: 0 },
  );

/** The leader's friends, and some players of similar power. */
export const hirersFor = (leader: Player, team: Team): Player[] =>
  [...new Set([...friendsOf(leader), ...opponentsOf(leader, STRANGERS_FOR_HIRE)])].filter(
    player => !hasMember(team, player.rid) && defendersOf(player).length >= HEROES_PER_MEMBER,
  );

/** What so many hired members cost the leader when the team wins. */
export function wagesOf(leader: Player, hired: number): GItem[] {
  const paid = hired - freeHiresOf(leader);
  return paid > 0 ? [diamonds(paid * setting(TeamSetting.HirePrice))] : [];
}
