import type { Battlefield } from '#formats/battlefields';
import type { Colour } from '../../draw/colour';
import type { Point } from '../mesh/piece';

/** Colours of a bush: lower leaves, upper leaves and flowers. */
export type BushColours = [below: Colour, above: Colour, blossom: Colour];

/** Lamps whose glow is drawn by particles. */
export interface LampGlow {
  places: Point[];
  colour: Colour;
}

/** Colours that every battlefield needs: the fog and the circle of flagstones. */
export interface FieldTheme {
  fog: Colour;
  stones: readonly Colour[];
  /** Face and edge colour of every second flagstone in the second ring. */
  inlay: [Colour, Colour];
  /** Default: the lamp posts. */
  lamps?: LampGlow;
  landmark?: string;
}

/** Palette and scenery of one landscape. The colours match the chapter's picture in `campaign/chapterPalettes.ts`. */
export interface Biome extends FieldTheme {
  /** Gradient for the patches of colour on the ground. */
  grass: readonly Colour[];
  path: Colour;
  /** Ground between the flagstones. */
  lawn: Colour;
  blades: readonly Colour[];
  bloomingBlades: readonly Colour[];
  blooms: [main: BushColours, other: BushColours];
  /** Colours of trees: the underside, then the shades to choose from for the upper side. */
  needles: [Colour, ...Colour[]];
  /** Props around the stone circle. */
  ring: 'menhirs' | 'haystacks' | 'trees' | 'reeds';
  /** Large scenery behind the stone circle. */
  landmark: 'gate' | 'windmill' | 'trilithons' | 'tents' | 'lake';
}

export const BIOMES: Record<Battlefield, Biome> = {
  moor: {
    fog: '#ffded1',
    grass: ['#4f7d45', '#6b9a4c', '#8aae55', '#9aa868', '#94859a'],
    path: '#bfa27c',
    lawn: '#55704a',
    stones: ['#bcb8c4', '#aeaab8', '#cac6cc', '#a39fb2', '#c4bcb8'],
    inlay: ['#8f86a8', '#d8c48c'],
    blades: ['#b4d86c', '#9cc85c', '#cfe486'],
    bloomingBlades: ['#d89af4', '#c08ae6', '#f0b8f4'],
    blooms: [
      ['#4a7a4c', '#6a9c52', '#d88af0'],
      ['#4a7e4a', '#74ab52', '#fff0a0'],
    ],
    needles: ['#2f5a50', '#3f7a5c', '#4a8560'],
    ring: 'menhirs',
    landmark: 'gate',
  },
  farm: {
    fog: '#fff2cc',
    grass: ['#86a640', '#aebd4c', '#d8c65a', '#e8c860', '#dcae4c'],
    path: '#d8b884',
    lawn: '#8a9440',
    stones: ['#dcc49c', '#d0b68c', '#e4d0ac', '#c8ac84', '#d8bc94'],
    inlay: ['#c07a54', '#f0dca0'],
    blades: ['#ffe890', '#f4d468', '#fff0b0'],
    bloomingBlades: ['#f8c850', '#ffdc70', '#f0b040'],
    blooms: [
      ['#5f9e44', '#96b844', '#f0605a'],
      ['#5f9e44', '#78b048', '#ffffff'],
    ],
    needles: ['#4a8044', '#6aa64c', '#84b450'],
    ring: 'haystacks',
    landmark: 'windmill',
  },
  henge: {
    fog: '#8fa6d0',
    grass: ['#2c4c5c', '#3a6468', '#4c7c74', '#587c88', '#5c6494'],
    path: '#7c80a4',
    lawn: '#2c4454',
    stones: ['#7c86ac', '#707aa0', '#8892b8', '#687098', '#8088a8'],
    inlay: ['#44508c', '#8ffff0'],
    blades: ['#7cc4b4', '#64aca8', '#98dcc8'],
    bloomingBlades: ['#8ffff0', '#9a9af8', '#b8e8ff'],
    blooms: [
      ['#2f5a64', '#4a7a82', '#8ffff0'],
      ['#34506c', '#507894', '#a8a8ff'],
    ],
    needles: ['#203c54', '#30586c', '#3c6878'],
    ring: 'menhirs',
    landmark: 'trilithons',
  },
  forest: {
    fog: '#ffc48c',
    grass: ['#6c5c34', '#94783c', '#bc8840', '#c8703c', '#a84c38'],
    path: '#c49868',
    lawn: '#6c5434',
    stones: ['#bc9c8c', '#ac8c80', '#c8ac98', '#a0807c', '#b89884'],
    inlay: ['#9c4c40', '#f0b868'],
    blades: ['#e8b458', '#d8984c', '#f4cc78'],
    bloomingBlades: ['#f07848', '#e05840', '#ff9c58'],
    blooms: [
      ['#a0402c', '#d8702e', '#ffd24a'],
      ['#8c6c2c', '#e09a3a', '#e4502f'],
    ],
    needles: ['#7c3028', '#d8702e', '#c04a2c', '#e09a3a'],
    ring: 'trees',
    landmark: 'tents',
  },
  lake: {
    fog: '#d8f6f8',
    grass: ['#58a484', '#7cbc88', '#a8d09c', '#d8dcb0', '#e4dcb4'],
    path: '#e4dcb4',
    lawn: '#68a48c',
    stones: ['#ccdce4', '#bcd0dc', '#dce8ec', '#b0c4d4', '#d0dcdc'],
    inlay: ['#5a9cd0', '#f4f8f0'],
    blades: ['#a8e8a8', '#88d49c', '#ccf4b8'],
    bloomingBlades: ['#8cc0ff', '#b0d8ff', '#ffffff'],
    blooms: [
      ['#3f8a7a', '#5aa88a', '#8cc0ff'],
      ['#4a9a76', '#8abf6a', '#ffffff'],
    ],
    needles: ['#2f6c68', '#3f8a7a', '#54a088'],
    ring: 'reeds',
    landmark: 'lake',
  },
};
