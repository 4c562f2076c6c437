import { dark, light } from '../draw/colour';
import { glyph } from '../draw/glyph';
import { line } from '../draw/ink';
import { QUALITY } from '../draw/palette';
import { at, group, linearXY, path, type Svg } from '../draw/svg';

/** The stone of each kind of inscription: three to seven corners. */
function stone(type: number, r: number): string {
  const corners = type + 2;
  const points = Array.from({ length: corners }, (_, i) => {
    const angle = ((i - 0.25 * corners) / corners) * 2 * Math.PI;
    return `${(Math.cos(angle) * r).toFixed(1)} ${(Math.sin(angle) * r).toFixed(1)}`;
  });
  return `M${points.join('L')}Z`;
}

/** A polished stone; the sign on it is a picture of its own. */
export function inscription(quality: number, type: number): Svg {
  const colour = QUALITY[quality];
  const size = type === 1 ? 44 : 39;
  return (
    path(stone(type, size), { fill: dark(colour, 0.8), ...line(6, dark(colour, 0.8)) }) +
    path(stone(type, size), { fill: linearXY(-30, -34, 30, 34, ['#fff1b8', '#b07c3a', '#7d4f22', '#d9a552']) }) +
    path(stone(type, size - 5), { fill: dark(colour, 0.7) }) +
    path(stone(type, size - 7), { fill: linearXY(-26, -30, 26, 32, [light(colour, 0.6), colour, dark(colour, 0.5)]) }) +
    path('M-20 -16C-10 -27 10 -27 20 -16C8 -21 -8 -21 -20 -16Z', { fill: '#fff', opacity: 0.35 })
  );
}

/** Attack, life, defence, speed and skill, five signs each. */
const SIGNS: readonly (readonly string[])[] = [
  ['crossed-swords', 'sword-clash', 'flaming-arrow', 'claw-slashes', 'lightning-arc'],
  ['hearts', 'healing', 'heart-plus', 'shining-heart', 'sprout'],
  ['checked-shield', 'bordered-shield', 'stone-wall', 'armor-upgrade', 'turtle-shell'],
  ['wingfoot', 'sprint', 'feather', 'wind-slap', 'fast-arrow'],
  ['aura', 'star-swirl', 'spell-book', 'magic-swirl', 'crystal-shine'],
];
export const inscriptionSign = (type: number, sign: number): Svg => {
  const d = glyph(SIGNS[type - 1][sign - 1]);
  const shadow = path(d, { fill: '#141034', opacity: 0.6, transform: 'translate(10 26)' });
  return at(0, 0, group(shadow + path(d, { fill: '#fffdf2' }), { transform: 'translate(-256 -256)' }), 38 / 512);
};
