import type { Colour } from '../draw/colour';
import type { Svg } from '../draw/svg';
import { glyphIcon, type Material } from './glyphIcon';
import { skillGround } from './skill';

/** By totem, from 1: its colour, and the glyphs of its active talent and of its attack. */
const TOTEMS: readonly [colour: Colour, active: string, attack: string][] = [
  ['#2fa88a', 'droplet-splash', 'stag-head'],
  ['#4a5ab8', 'arrow-cluster', 'porcupine'],
  ['#8a4ad0', 'ink-swirl', 'barn-owl'],
];

/** For each totem: the icon of its active talent, then those of its four passive ones. */
export const totemTalents = (): Svg[][] =>
  TOTEMS.map(([colour, active, attack]) => {
    const signs: [string, Material][] = [
      [active, 'gold'],
      ['paw-heart', 'rose'],
      ['wolf-howl', 'ember'],
      ['tribal-shield', 'steel'],
      [attack, 'bone'],
    ];
    return signs.map(([glyph, material], i) => skillGround(colour, !i) + glyphIcon(glyph, material, { size: 78 }));
  });
