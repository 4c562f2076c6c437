/** Portraits of hero skins, and the special portraits that players win for a limited time. */
import { type Colour, dark, light } from '../draw/colour';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, group, radialXY, rect, type Svg } from '../draw/svg';
import { star } from '../kit/point';
import { bust } from './bust';
import type { Look } from './look';
import { campGround } from './portrait';
import { ROSTER } from './roster';

/** `hero` is the position in the roster, from 1. `look` holds only what differs from the normal look. */
export interface Skin {
  hero: number;
  look: Look;
}

/** The position, from 1, is the number in the picture's name. */
export const SKINS: readonly Skin[] = [
  {
    hero: 1,
    look: {
      outfit: 'robe',
      colour: '#2c3a6e',
      headgear: 'halo',
      back: ['wings'],
      trim: '#9fd8ff',
      hairColour: '#7a8fd8',
      iris: '#6fd0ff',
    },
  },
  {
    hero: 2,
    look: {
      outfit: 'gown',
      colour: '#e06a8c',
      headgear: 'laurel',
      hairColour: '#ffd0a0',
      iris: '#d0507a',
      back: ['petals'],
    },
  },
  {
    hero: 3,
    look: {
      outfit: 'fur',
      colour: '#8fb6d8',
      hairColour: '#e9eef8',
      headgear: 'band',
      headgearColour: '#4a78b0',
      iris: '#4a90d0',
    },
  },
  {
    hero: 9,
    look: {
      skin: '#8f6ad0',
      outfit: 'robe',
      colour: '#3b2a70',
      headgear: 'wizard',
      headgearColour: '#4a3590',
      back: ['tail', 'cape'],
      iris: '#ffd24a',
    },
  },
  { hero: 13, look: { hairColour: '#3f6a4a', colour: '#c2562a', outfit: 'leather', iris: '#f0a030' } },
  {
    hero: 24,
    look: {
      outfit: 'gown',
      colour: '#3c2a60',
      hairColour: '#5a4a8a',
      skin: '#e8d2e8',
      iris: '#e060c0',
      mood: 'fierce',
    },
  },
  {
    hero: 1,
    look: {
      outfit: 'leather',
      colour: '#2f7a5a',
      headgear: 'hood',
      hairColour: '#f0e2b0',
      iris: '#5fc070',
      back: ['scarf', 'quiver'],
    },
  },
];

const SIZE = 104;

const glow = (colour: Colour): Svg =>
  rect(0, 0, SIZE, SIZE, 0, {
    fill: radialXY(44, 34, 92, [light(colour, 0.55), colour, dark(colour, 0.45), dark(colour, 0.7)]),
  });

/** Scatters small shapes over the upper part of a portrait's background. */
function scatter(seed: number, count: number, draw: (size: number, turn: number) => Svg): Svg {
  const random = rng(seed);
  return Array.from({ length: count }, () =>
    at(
      oneDecimal(random() * SIZE),
      oneDecimal(random() * 78),
      draw(oneDecimal(0.5 + random() * 0.8), oneDecimal(random() * 360)),
    ),
  ).join('');
}

const lampion = (size: number): Svg =>
  circle(0, 0, 13 * size, { fill: '#ffd77a', opacity: 0.25 }) +
  rect(-5 * size, -6 * size, 10 * size, 12 * size, 4 * size, { fill: '#ffb53a', stroke: '#a03a1c', strokeWidth: 1.4 });
const snow = (size: number): Svg => circle(0, 0, 2.6 * size, { fill: '#ffffff', opacity: 0.85 });
const spark = (size: number): Svg => star('gold', 0.26 * size);
const petal = (size: number, turn: number): Svg =>
  at(0, 0, rect(-2.4, -5, 4.8, 10, 2.4, { fill: '#ffd0e4', opacity: 0.85 }), size, turn);
const bubble = (size: number): Svg =>
  circle(0, 0, 4.4 * size, { fill: '#bff6ff', opacity: 0.25, stroke: '#e6fdff', strokeWidth: 1.2 });

export interface SpecialHead {
  ground: Svg;
  look: Look;
}

/** The position, from 1, is the number in the picture's name. */
export const SPECIAL_HEADS: readonly SpecialHead[] = [
  {
    ground: glow('#7a2a3c') + scatter(3, 9, lampion),
    look: {
      race: 'fox',
      skin: '#f2a24a',
      outfit: 'robe',
      colour: '#b8303a',
      headgear: 'band',
      headgearColour: '#ffd24a',
      iris: '#ffce40',
      weapon: 'lantern',
    },
  },
  {
    ground: glow('#3c7ab8') + scatter(5, 26, snow),
    look: {
      hair: 'long',
      hairColour: '#f0f6ff',
      outfit: 'fur',
      colour: '#6aa6dc',
      headgear: 'crown',
      headgearColour: '#a8e0ff',
      trim: '#e4f6ff',
      skin: '#eedfe6',
      iris: '#4ab0f0',
    },
  },
  {
    ground: glow('#c25a92') + scatter(8, 16, petal),
    look: {
      hair: 'twins',
      hairColour: '#f28ab0',
      outfit: 'gown',
      colour: '#7fc06a',
      headgear: 'laurel',
      back: ['petals'],
      ears: 'elf',
      mood: 'smile',
      iris: '#5fc070',
    },
  },
  {
    ground: glow('#1f6f78') + scatter(4, 14, bubble),
    look: {
      race: 'bone',
      skin: '#e6f4e4',
      outfit: 'leather',
      colour: '#24506a',
      headgear: 'plume',
      headgearColour: '#2a4a66',
      back: ['anchor'],
      iris: '#6ff0d0',
      weapon: 'sword',
    },
  },
  {
    ground: glow('#3a2c80') + scatter(12, 18, spark),
    look: {
      hair: 'bob',
      hairColour: '#8f7bf0',
      outfit: 'robe',
      colour: '#27205e',
      headgear: 'wizard',
      headgearColour: '#3c2f92',
      iris: '#ffd86a',
      weapon: 'staff',
      trim: '#ffe08a',
    },
  },
];

const face = (ground: Svg, look: Look): Svg => ground + at(-8, 2, bust(look), 0.58);

/** Portrait of 104 x 104 units, without its frame. */
export function skinFace({ hero, look }: Skin): Svg {
  const { camp, look: own } = ROSTER[hero - 1];
  return face(campGround(SIZE, SIZE, camp), { ...own, ...look });
}
export const specialFace = ({ ground, look }: SpecialHead): Svg => face(group(ground), look);
