import type { Svg } from '../draw/svg';
import { glyphIcon, type Material, type Materials } from './glyphIcon';

/** Main material of gear by quality. Differs from the colour of the quality's frame, to stand out. */
const METAL: readonly Material[] = ['steel', 'wood', 'steel', 'bone', 'steel', 'gold', 'steel', 'gold'];
const TRIM: readonly Material[] = ['wood', 'steel', 'gold', 'violet', 'ruby', 'sea', 'violet', 'rose'];

interface Part {
  /** A finer shape for each step of quality, from 1 to 7. */
  glyphs: readonly string[];
  upright?: boolean;
  /** Boundary of the two materials, from 0 to 1 as in `Materials`. */
  meet: number;
}
/** Weapon, armour, shoes, ornament: the numbers of the tables. */
export const GEAR_PARTS: readonly Part[] = [
  {
    glyphs: [
      'pointy-sword',
      'broadsword',
      'two-handed-sword',
      'shard-sword',
      'winged-sword',
      'rune-sword',
      'energy-sword',
    ],
    meet: 0.66,
  },
  {
    glyphs: [
      'leather-armor',
      'armor-vest',
      'chest-armor',
      'breastplate',
      'layered-armor',
      'spiked-armor',
      'heart-armor',
    ],
    upright: true,
    meet: 0.5,
  },
  {
    glyphs: ['walking-boot', 'leather-boot', 'boots', 'metal-boot', 'steeltoe-boots', 'fur-boot', 'wingfoot'],
    meet: 0.55,
  },
  {
    glyphs: [
      'tribal-pendant',
      'ring',
      'necklace',
      'gem-pendant',
      'emerald-necklace',
      'gem-necklace',
      'intricate-necklace',
    ],
    upright: true,
    meet: 0.5,
  },
];

export function gearPiece(part: number, quality: number): Svg {
  const { glyphs, upright, meet } = GEAR_PARTS[part - 1];
  const matter: Materials = [METAL[quality], TRIM[quality], meet];
  return glyphIcon(glyphs[quality - 1], matter, { size: 86, upright });
}

/** Glyphs of the class suits by job: weapon, armour, shoes, ornament. Each job has a colour of its own. */
const CLASS_SUITS: readonly [Material, ...glyphs: string[]][] = [
  ['ruby', 'energy-sword', 'heart-armor', 'wingfoot', 'intricate-necklace'],
  ['steel', 'flanged-mace', 'layered-armor', 'metal-boot', 'power-ring'],
  ['leaf', 'pocket-bow', 'leather-armor', 'tabi-boot', 'feather-necklace'],
  ['violet', 'crystal-wand', 'robe', 'fur-boot', 'gem-pendant'],
  ['sea', 'lantern-flame', 'kimono', 'sandal', 'pearl-necklace'],
];
export const CLASSES = CLASS_SUITS.length;

export function classPiece(part: number, job: number): Svg {
  const [colour, ...glyphs] = CLASS_SUITS[job - 1];
  const { upright, meet } = GEAR_PARTS[part - 1];
  return glyphIcon(glyphs[part - 1], [colour, 'gold', meet], { size: 86, upright });
}
