import { type Colour, light, mix } from '../draw/colour';
import { CAMPS } from '../draw/palette';
import { path, radialXY, type Svg } from '../draw/svg';
import type { Hero } from '../heroes/roster';
import { cutCorners } from '../kit/outline';
import { glyphIcon, type Material } from './glyphIcon';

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
const LIT: readonly Material[] = ['gold', 'paper'];
const GROUNDS: readonly Colour[] = ['#9a58ee', '#e98a22', '#2f9e8f', '#d84a3a', '#3a7be0'];

/** Background of a skill's icon, lit from above. */
export const skillGround = (colour: Colour): Svg =>
  path(cutCorners(-50, -49, 100, 98, 12), {
    fill: radialXY(0, -10, 70, [
      light(colour, 0.35),
      [0.5, mix(colour, '#20284c', 0.12)],
      mix(colour, '#141a36', 0.55),
    ]),
  }) + path('M-38 -47H36L-48 37V-37Z', { fill: '#fff', opacity: 0.1 });

/** Skill icon. The first has the camp's colour, the others differ from one skill to the next. */
export function skillSign({ job, camp }: Hero, hero: number, skill: number): Svg {
  const signs = SKILLS[job];
  const glyph = signs[(hero * 3 + skill) % signs.length];
  const colour = skill ? GROUNDS[(hero + skill) % GROUNDS.length] : CAMPS[camp].colour;
  return skillGround(colour) + glyphIcon(glyph, LIT[skill % LIT.length], { size: 78 });
}
