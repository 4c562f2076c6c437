import { ProtoDef } from '#enums/ProtoDef';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { keep, type Player } from '../Player';

export interface Skin {
  id: number;
  /** Its row in the table. */
  guiseId: number;
  /** Who wears it, 0 for nobody. */
  heroId: number;
  isNew: boolean;
}

export const makeSkin = (player: Player, guiseId: number): Skin => ({
  id: player.game.state.nextId(),
  guiseId,
  heroId: 0,
  isNew: true,
});

/** The sample player starts with one of each. */
export const skinsOf = keep('skins', player =>
  player.isBeginner ? [] : [...tables.HeroSkinCfg.keys()].map(id => makeSkin(player, Number(id))),
);

/** The skin in which everybody sees the hero: 0 without one, and while its owner hides it. */
export const shownSkinOf = ({ guiseShow, guiseTemId }: Hero): number => (guiseShow ? guiseTemId : 0);

/** Frees the skins of heroes that are gone. */
export function releaseSkins(player: Player, gone: readonly { id: number }[]): void {
  const guiseData = skinsOf(player).filter(({ heroId }) => gone.some(({ id }) => id === heroId));
  for (const skin of guiseData) skin.heroId = 0;
  if (guiseData.length) player.push(ProtoDef.onUpdateGuiseResp_1313051, { guiseData });
}
