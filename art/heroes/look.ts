import { type Colour, light } from '../draw/colour';
import type { BackName } from './backs';
import type { Build } from './builds';
import type { Ears } from './ears';
import type { Mood } from './expression';
import type { HairStyle } from './hair';
import type { HeadgearName } from './headgear';
import type { Outfit } from './outfits';
import type { Weapon } from './weapons';

export type FaceMark = 'glow' | 'tusks' | 'beard' | 'marks' | 'scar' | 'patch' | 'stubble' | 'moustache';
/** Appearance of a hero. `withDefaults` adds the defaults. Heroes should differ in silhouette first, in colour second. */
export interface Look {
  race?: 'human' | 'fox' | 'bone' | 'stone';
  face?: 'soft' | 'round' | 'long' | 'firm' | 'wide';
  age?: 'young' | 'grown' | 'old';
  mood?: Mood;
  skin?: Colour;
  iris?: Colour;
  ears?: Ears;
  hair?: HairStyle;
  hairColour?: Colour;
  headgear?: HeadgearName;
  headgearColour?: Colour;
  outfit?: Outfit;
  weapon?: Weapon;
  trim?: Colour;
  build?: Build;
  /** What the hero wears or carries on the back. */
  back?: readonly BackName[];
  marks?: readonly FaceMark[];
  /** Main colour of the clothes. The roster sets the camp's colour by default. */
  colour?: Colour;
  /** Colour of the rim light along the right edge. */
  rim?: Colour;
}

type Optional = 'hair' | 'headgear' | 'headgearColour' | 'weapon';
export type FullLook = Required<Omit<Look, Optional>> & Pick<Look, Optional>;

export function withDefaults(look: Look): FullLook {
  const colour = look.colour ?? '#2f7fe0';
  return {
    race: 'human',
    face: 'soft',
    age: 'grown',
    mood: 'calm',
    skin: '#ffd6b0',
    iris: '#3c8fe0',
    ears: 'round',
    hairColour: '#5a3324',
    outfit: 'plate',
    trim: '#f0bd55',
    build: 'even',
    back: ['cape'],
    marks: [],
    rim: light(colour, 0.55),
    ...look,
    colour,
  };
}
