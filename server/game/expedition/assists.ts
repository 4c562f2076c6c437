import type { HelpHeroEntityInfo } from '#formats/messages/expedition';
import type { Hero } from '#formats/messages/heroes';
import { heroesOf } from '../features/heroes';
import { shownSkinOf } from '../features/ownSkins';
import { friendsOf } from '../friends';
import type { Player } from '../Player';
import { powerOfHero } from '../power';
import { opponentsOf } from '../ranking';
import { roleOf } from '../role';
import { runOf } from './run';

const LENDING_STRANGERS = 4;

export const strongestOf = (player: Player): Hero | undefined =>
  heroesOf(player)
    .map(hero => ({ hero, power: powerOfHero(player, hero) }))
    .sort((a, b) => b.power - a.power)[0]?.hero;

/** A computer player always lends their strongest hero. */
function lentBy(lender: Player): Hero[] {
  const lent = lender.isComputer ? [strongestOf(lender)?.id] : runOf(lender).lent;
  return heroesOf(lender).filter(({ id }) => lent.includes(id));
}

/** What friends and some players of similar power lend. A chosen hero's lender stays in the list. */
export function offersFor(player: Player): HelpHeroEntityInfo[] {
  const chosen = runOf(player).assists.flatMap(({ rid }) => player.game.find(rid) ?? []);
  const lenders = new Set([...chosen, ...friendsOf(player), ...opponentsOf(player, LENDING_STRANGERS)]);
  return [...lenders].flatMap(lender =>
    lentBy(lender).map(hero => ({
      rid: lender.rid,
      nick: roleOf(lender).nick,
      heroId: hero.id,
      cardId: hero.cardId,
      level: hero.level,
      guiseTemId: shownSkinOf(hero),
      power: powerOfHero(lender, hero),
    })),
  );
}
