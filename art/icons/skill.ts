import { type Colour, light, mix } from '../draw/colour';
import { CAMPS } from '../draw/palette';
import { path, radialXY, type Svg } from '../draw/svg';
import type { Hero } from '../heroes/roster';
import { cutCorners } from '../kit/outline';
import { glyphIcon } from './glyphIcon';

/** Skill glyphs by job: warrior, guard, ranger, mage, support. */
const SKILLS: readonly (readonly string[])[] = [
  [],
  [
    'sword-brandish',
    'sword-slice',
    'sword-clash',
    'battle-axe',
    'fire-axe',
    'sword-spin',
    'spinning-sword',
    'claw-slashes',
  ],
  [
    'shield-bash',
    'bolt-shield',
    'stone-wall',
    'shield-reflect',
    'spiked-shield',
    'mailed-fist',
    'winged-shield',
    'fist',
  ],
  [
    'flaming-arrow',
    'split-arrows',
    'charged-arrow',
    'arrow-cluster',
    'striking-arrows',
    'bow-arrow',
    'barbed-arrow',
    'arrow-wings',
  ],
  [
    'fire-spell-cast',
    'ice-spell-cast',
    'bolt-spell-cast',
    'lightning-storm',
    'magic-swirl',
    'comet-spark',
    'frozen-orb',
    'crystal-shine',
  ],
  ['healing', 'aura', 'music-spell', 'shining-heart', 'sunbeams', 'heart-plus', 'angel-wings', 'star-swirl'],
];

/** Background of a skill's icon: night, with a pool of light. That of an active one is brighter. */
export const skillGround = (colour: Colour, isActive = false): Svg =>
  path(cutCorners(-50, -49, 100, 98, 12), {
    fill: radialXY(
      0,
      -4,
      68,
      isActive
        ? [light(colour, 0.1), [0.45, mix(colour, '#20284c', 0.25)], mix(colour, '#141a36', 0.72)]
        : [mix(colour, '#222b52', 0.2), mix(colour, '#161d3e', 0.6), mix(colour, '#10152f', 0.85)],
    ),
  });

/** Skill icon, in the camp's colour. The first skill is the active one. */
export function skillSign({ job, camp }: Hero, hero: number, skill: number): Svg {
  const signs = SKILLS[job];
  const glyph = signs[(hero * 3 + skill) % signs.length];
  return skillGround(CAMPS[camp].colour, !skill) + glyphIcon(glyph, skill ? 'paper' : 'gold', { size: 78 });
}
