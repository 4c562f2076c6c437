import { type Colour, dark, light, mix } from '../draw/colour';
import { CAMPS } from '../draw/palette';
import type { Rows } from './mesh/piece';

/**
 * Colour palette and emblem of a camp, for its heroes' outfits, weapons and effects. `main`, `deep` and `pale` are
 * tones of the cloth, `trim` colours edges, `glow` gems and lights.
 */
export interface CampStyle {
  main: Colour;
  deep: Colour;
  pale: Colour;
  metal: Colour;
  trim: Colour;
  glow: Colour;
  /** Outline of the emblem, about 1 unit high. */
  emblem: Rows;
}

export const GOLD = '#f0bd55';

const rays = (count: number, long: number, short: number): Rows =>
  Array.from({ length: count * 2 }, (_, i) => {
    const angle = (i * Math.PI) / count;
    const r = i % 2 ? short : long;
    return [Math.sin(angle) * r, Math.cos(angle) * r];
  });

const FLAME = '.04 .56, .14 .26, .3 .02, .24 -.32, 0 -.48, -.24 -.32, -.3 -.04, -.12 .12';
const DROP = '0 .56, .2 .1, .28 -.16, .18 -.4, 0 -.48, -.18 -.4, -.28 -.16, -.2 .1';
const LEAF = '0 .54, .24 .26, .3 -.04, .16 -.32, .03 -.38, 0 -.56, -.03 -.38, -.16 -.32, -.3 -.04, -.24 .26';
const MOON = '.14 .5, -.14 .42, -.34 .2, -.4 -.06, -.3 -.32, -.06 -.48, .24 -.46, .02 -.26, -.08 .02, -.02 .3';
const FEATHER = '.3 .54, .3 .26, .16 0, .04 -.16, -.18 -.52, -.26 -.46, -.12 -.2, -.18 .06, -.06 .34';

/** Derives the cloth's tones and the metal from the cloth's main colour. */
export const shadesOf = (main: Colour): Pick<CampStyle, 'main' | 'deep' | 'pale' | 'metal'> => ({
  main,
  deep: dark(main, 0.62),
  pale: light(main, 0.8),
  metal: mix('#cdd6e8', main, 0.1),
});

const campStyle = (camp: number, glow: Colour, emblem: Rows, trim: Colour = GOLD): CampStyle => ({
  ...shadesOf(CAMPS[camp].colour),
  glow,
  emblem,
  trim,
});

/** Index: camp number - 1. */
export const CAMP_STYLES: readonly CampStyle[] = [
  campStyle(1, '#ff8c3a', FLAME),
  campStyle(2, '#5ae4ff', DROP),
  campStyle(3, '#b4f45e', LEAF),
  campStyle(4, '#ffe98a', rays(7, 0.5, 0.3), '#ffdc82'),
  campStyle(5, '#e08aff', MOON),
  campStyle(6, '#9ff2ff', FEATHER),
];
