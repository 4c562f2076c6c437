import type { ParticleLayer } from '#formats/show';
import { type Colour, dark, light } from '../../draw/colour';
import type { Point } from '../mesh/piece';
import { fading, GROUND, opening, pulse, shards, WHITE } from './parts';

/** Seconds from a spectacle's start to the hit, and to its end. */
const HIT = 0.25;
const END = 1.15;

/** The colours of a hero's skill. */
export interface Tones {
  main: Colour;
  /** Of what flies off: sparks, petals, foam. */
  other: Colour;
}

/** Where most of a spectacle happens: above the middle of a side. */
const ABOVE: Point = [0, 1.5, 0];

/** A layer that lives from one second to another. */
const during = (from: number, to: number, layer: ParticleLayer): ParticleLayer => ({
  ...layer,
  time: [from / END, to / END],
});
/** The sign, dissolving in its last moments. */
const lasting = (size: number, colour: Colour): ParticleLayer => ({
  shape: 'sign',
  at: ABOVE,
  colour,
  size: [
    [0, size * 1.25],
    [0.12, size * 0.94],
    [0.25, size],
    [1, size * 1.08],
  ],
  form: [
    [0.5, 0],
    [1, 1.1],
  ],
  alpha: fading(1, 0.6),
});

/** What every great blow leaves: a flash, a wave over the ground, cracks and sparks. */
const shock = ({ main, other }: Tones, size = 1): ParticleLayer[] => [
  during(HIT, HIT + 0.22, {
    shape: 'glow',
    at: ABOVE,
    colour: WHITE,
    size: opening(1.2 * size, 2.2 * size),
    alpha: fading(0.8),
  }),
  during(HIT, END, {
    shape: 'crack',
    face: 'floor',
    at: GROUND,
    colour: light(main, 0.3),
    size: 2.5 * size,
    form: opening(0.1, 1.2),
    alpha: fading(1, 0.4),
  }),
  during(HIT, 0.8, {
    shape: 'ring',
    face: 'floor',
    at: GROUND,
    colour: main,
    size: opening(0.6, 4.2 * size),
    form: opening(0, 1),
    alpha: fading(1),
  }),
  during(HIT, 0.8, { ...shards(16, other, 3 * size), at: ABOVE, size: 0.12 }),
  during(HIT, END, {
    shape: 'spark',
    count: 22,
    colour: other,
    at: [0, 0.6, 0],
    fly: [1, 3.2],
    rise: [3, 6.5],
    fall: 6,
    size: 0.2,
    alpha: fading(1, 0.4),
  }),
];

/** Falls from the sky and strikes the ground. */
export const falls = (tones: Tones): ParticleLayer[] => [
  during(0, HIT, {
    shape: 'sign',
    at: [0, 7, 0],
    drift: [0, -5.5, 0],
    colour: tones.main,
    size: 2,
    alpha: opening(0, 1),
  }),
  during(0, HIT + 0.1, {
    shape: 'beam',
    face: 'upright',
    at: [0, 4.5, 0],
    colour: tones.main,
    size: 1.1,
    long: 4.2,
    alpha: pulse(0.4, 0.7, 0.9),
  }),
  during(HIT, END, lasting(2, tones.main)),
  ...shock(tones, 1.1),
];

/** Bursts from the ground, with stones. */
export const rises = (tones: Tones): ParticleLayer[] => [
  during(0, HIT, { shape: 'rune', face: 'floor', at: GROUND, colour: tones.main, size: opening(0.5, 2.4), alpha: 1 }),
  during(HIT - 0.1, HIT + 0.1, {
    shape: 'sign',
    at: [0, -0.6, 0],
    drift: [0, 2.1, 0],
    colour: tones.main,
    size: opening(0.7, 2.4),
    alpha: opening(0.3, 1),
  }),
  during(HIT + 0.1, END, lasting(2.1, tones.main)),
  during(HIT, END, {
    shape: 'puff',
    count: 14,
    colour: [light(tones.other, 0.2), dark(tones.other, 0.5)],
    at: [0, 0.2, 0],
    radius: [0.3, 1.2],
    fly: [0.8, 2.2],
    rise: [3, 6],
    fall: 6,
    size: [
      [0, 0.3],
      [1, 0.14],
    ],
    alpha: fading(1, 0.6),
  }),
  ...shock(tones),
];

/** Springs at the enemies and tears them with three claws. */
export const pounces = (tones: Tones): ParticleLayer[] => [
  during(0, HIT, {
    shape: 'sign',
    at: [0, 2.2, 0],
    drift: [0, -0.7, 0],
    colour: tones.main,
    size: opening(0.8, 2.5),
    alpha: opening(0, 1),
  }),
  during(HIT, END - 0.2, { ...lasting(2.3, tones.main), size: opening(2.3, 2.9) }),
  ...[-0.9, 0, 0.9].map((side, i) =>
    during(HIT + i * 0.05, HIT + 0.5, {
      shape: 'shard',
      at: [side * 0.5, 1.5, side * 0.87],
      colour: WHITE,
      turn: [-38, 0],
      size: opening(0.08, 0.34),
      long: [8, 8],
      alpha: fading(1, 0.3),
    }),
  ),
  ...shock(tones, 0.9),
];

/** Swings round in a wide arc, with its own after-images, and stays above the enemies. */
export const sweeps = (tones: Tones): ParticleLayer[] => [
  ...[0, 0.05, 0.1].map((late, i) =>
    during(late, HIT + 0.12 + late, {
      shape: 'sign',
      at: ABOVE,
      colour: tones.main,
      turn: [110, -190],
      size: 1.9,
      alpha: pulse(0.2, 0.8, 1 - i * 0.4),
    }),
  ),
  ...[2.3, 1.9].map((size, i) =>
    during(0.08, 0.75, {
      shape: 'slash',
      at: ABOVE,
      colour: i ? tones.other : tones.main,
      size,
      turn: [-25 + i * 160, 0],
      form: [
        [0, 0.1],
        [0.6, 1.8],
      ],
      alpha: fading(1, 0.5),
    }),
  ),
  during(HIT + 0.1, END, lasting(2.1, tones.main)),
  ...shock(tones, 0.9),
];

/** Many small ones rain on the whole side. */
export const rains = (tones: Tones): ParticleLayer[] => [
  during(0, 0.5, { ...lasting(1.7, tones.main), at: [0, 3.6, 0], alpha: pulse(0.2, 0.6) }),
  {
    shape: 'sign',
    count: 16,
    stream: true,
    show: pulse(0.08, 0.7),
    at: [0, 5.5, 0],
    box: [4.4, 1, 4.4],
    rise: -5.4,
    colour: [light(tones.main, 0.4), tones.main],
    size: 0.62,
    // The glyphs point down to the right.
    turn: [-45, 0],
    alpha: pulse(0.1, 0.95),
  },
  {
    shape: 'ring',
    face: 'floor',
    count: 12,
    stream: true,
    show: pulse(0.25, 0.8),
    at: GROUND,
    box: [4.4, 0, 4.4],
    colour: tones.other,
    size: opening(0.1, 0.9),
    form: 0.4,
    alpha: fading(1),
  },
  ...shock(tones, 0.8),
];

/** Several circle the enemies, close in and burst. */
export const circles = (tones: Tones): ParticleLayer[] => [
  during(0, HIT + 0.1, {
    shape: 'sign',
    count: 6,
    at: ABOVE,
    radius: 3,
    fly: -1.5,
    swirl: 260,
    colour: tones.main,
    size: 0.75,
    alpha: pulse(0.2, 0.9),
  }),
  during(0, HIT + 0.1, {
    shape: 'rune',
    face: 'floor',
    at: GROUND,
    colour: tones.other,
    size: opening(3.4, 1),
    alpha: pulse(0.3, 0.8),
  }),
  during(HIT, END, lasting(1.9, tones.main)),
  ...shock(tones),
];

/** Cuts flash across the side from all directions; then their mark burns. */
export const cuts = (tones: Tones): ParticleLayer[] => [
  ...[-62, 18, 74, -20, 48].map((turn, i) =>
    during(i * 0.06, i * 0.06 + 0.42, {
      shape: 'shard',
      at: [Math.sin(i * 2) * 0.5, 1.5 + Math.cos(i * 3) * 0.5, 0],
      colour: i % 2 ? WHITE : tones.main,
      turn: [turn, 0],
      size: opening(0.04, 0.26),
      long: [14, 14],
      alpha: fading(1, 0.4),
    }),
  ),
  during(HIT + 0.08, END, lasting(1.9, tones.main)),
  ...shock(tones, 0.9),
];

/** Opens above one's own side and lets light and gifts rain down. */
export const blooms = (tones: Tones): ParticleLayer[] => [
  during(0, END, {
    shape: 'sign',
    at: [0, 3.3, 0],
    colour: tones.main,
    size: opening(0.5, 1.9),
    alpha: pulse(0.12, 0.75),
  }),
  during(0, END, {
    shape: 'glow',
    at: [0, 3.3, 0],
    colour: tones.other,
    size: opening(1, 2.8),
    alpha: pulse(0.15, 0.6, 0.35),
  }),
  during(0.1, END, {
    shape: 'beam',
    count: 5,
    face: 'upright',
    at: [0, 2, 0],
    radius: [0.8, 2.2],
    colour: tones.main,
    size: 0.55,
    long: 4.5,
    alpha: pulse(0.2, 0.6, 0.6),
  }),
  during(HIT, END, {
    shape: 'ring',
    face: 'floor',
    at: GROUND,
    colour: tones.main,
    size: opening(0.4, 3.6),
    form: 0.6,
    alpha: fading(1),
  }),
  during(0.1, END, {
    shape: 'sign',
    count: 12,
    at: [0, 3.2, 0],
    box: [3.4, 0.8, 3.4],
    rise: -2.8,
    swirl: 60,
    colour: [light(tones.other, 0.3), tones.other],
    size: 0.3,
    turn: [-30, 60],
    alpha: pulse(0.2, 0.7),
  }),
];

/** The clock of all spectacles. Pieces that rain down live shorter. */
export const SPECTACLE = { duration: END, lifetime: 0.36 };
