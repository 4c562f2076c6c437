import type { RoleBase } from '#formats/messages/shared';
import { formationOf } from './features/formation';
import { heroesOf, powerOf } from './features/heroes';
import { shownSkinOf } from './features/ownSkins';
import { homeServerOf } from './guild';
import type { Player } from './Player';
import { roleOf } from './role';

// How players appear to each other: in lists of opponents, friends and members, and on their cards.

/** A player in short, under the field names that most messages use. */
export function briefOf(player: Player) {
  const { nick, level, vipLevel, showHead, showFrame } = roleOf(player);
  return {
    rid: player.rid,
    nick,
    level,
    vipLevel,
    serverId: homeServerOf(player),
    head: showHead,
    headFrame: showFrame,
    /** Most callers do without, and it takes a pass over all heroes. */
    get power() {
      return powerOf(player);
    },
  };
}

/** A player as the record `RoleBase`. */
export function roleBaseOf(player: Player): RoleBase {
  const { nick, level, showHead, showFrame } = roleOf(player);
  return { rid: player.rid, name: nick, head: showHead, level, showModelId: 0, headFrame: showFrame };
}

/** One of a player's formations as others see it. `pos` counts from 0. */
export function lineUpOf(player: Player, formationType: number) {
  const { heroIds, totemId } = formationOf(player, formationType);
  const entities = heroIds.flatMap((heroId, pos) => {
    const hero = heroesOf(player).find(({ id }) => id === heroId);
    return hero ? [{ pos, heroId, cardId: hero.cardId, level: hero.level, guiseTemId: shownSkinOf(hero) }] : [];
  });
  return { entities, totemId };
}
