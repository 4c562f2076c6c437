import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shade, shape, softGradient, stroke } from '../draw/ink';
import { at, circle, path, type Svg } from '../draw/svg';
import { glyphIcon, type Material } from '../icons/glyphIcon';
import { bronze } from '../kit/outline';
import { rays } from '../scenery/sky';

export const FLAG = { width: 120, height: 140 };

const GOLD = '#f0bd55';

/** The lower edges of the cloth: a point, a swallowtail, a round shield. */
const HEMS = ['V36L0 64L-44 36', 'V64L0 42L-44 64', 'V22C44 48 20 60 0 65C-20 60 -44 48 -44 22'];

/** By flag id, from 1. */
const DESIGNS: readonly [cloth: Colour, glyph: string, material: Material][] = [
  ['#7d47d6', 'feather', 'gold'],
  ['#2f6fc8', 'wolf-head', 'steel'],
  ['#c8343a', 'lion', 'gold'],
  ['#27336e', 'polar-star', 'gold'],
  ['#1f8f96', 'moon', 'bone'],
  ['#3f9a48', 'eagle-emblem', 'bone'],
  ['#e07a24', 'meat', 'paper'],
  ['#e0649a', 'sprout', 'leaf'],
  ['#3a3348', 'dragon-head', 'ember'],
  ['#e8c24a', 'crossed-swords', 'night'],
  ['#4fb4e2', 'anchor', 'bone'],
  ['#8a2450', 'crown', 'gold'],
];

/** A cloth on its rod, centred. */
export function guildFlag(id: number): Svg {
  const [cloth, glyph, material] = DESIGNS[id - 1];
  const outline = `M-44 -56H44${HEMS[(id - 1) % HEMS.length]}Z`;
  return [
    shape(outline, cloth, 3.4),
    at(0, 1, path(outline, { fill: 'none', ...line(3, light(GOLD, 0.2)) }), 0.85),
    shade('M24 -56H44V22L24 30Z', 0.12),
    stroke('M-43 -49H43', dark(cloth, 0.5), 6, 0.5),
    at(0, -4, glyphIcon(glyph, material, { size: 60 })),
    band('M-52 -59H52', GOLD, 7),
    gem(-52, -59, 6, GOLD),
    gem(52, -59, 6, GOLD),
  ].join('');
}

/** The medallion behind a large flag, centred. */
export const flagFrame = (): Svg =>
  circle(0, 0, 81, { fill: bronze(), ...line(3) }) +
  circle(0, 0, 73, { fill: softGradient('#2c3f78'), ...line(2) }) +
  rays(0, 0, 72, '#ffe9a6', 12, 0.25);
