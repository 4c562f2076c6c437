import type { Svg } from '../draw/svg';
import type { Hero } from '../heroes/roster';
import { type Material, relic } from './relic';

/** What heroes of each job can do: warrior, guard, ranger, mage, support. */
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
const LIGHT_OF_CAMP: readonly Material[] = ['steel', 'ember', 'sea', 'leaf', 'gold', 'violet', 'steel'];
const OTHER: readonly Material[] = ['gold', 'rose', 'paper'];

/** A hero's skill: the first burns in the light of their camp, the others differ from neighbour to neighbour. */
export function skillSign({ job, camp }: Hero, hero: number, skill: number): Svg {
  const signs = SKILLS[job];
  const glyph = signs[(hero * 3 + skill) % signs.length];
  return relic(glyph, skill % 2 ? OTHER[(hero + skill) % OTHER.length] : LIGHT_OF_CAMP[camp], { size: 84 });
}
