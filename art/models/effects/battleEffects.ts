import type { ParticleLayer, ParticleSystem } from '#formats/show';
import { type Colour, dark, light, mix } from '../../draw/colour';
import { fading, opening, pulse, shards, WHITE } from './parts';

/** One arc of a sword slash. `ahead` scales its progress, `strength` is its opacity. */
const crescent = (size: number, ahead: number, strength: number, turn: number): ParticleLayer => ({
  shape: 'slash',
  face: 'blade',
  size: 1.15 * size,
  turn: [turn, 0],
  form: [
    [0, 0.1 * ahead],
    [0.69, 1.75 * ahead],
  ],
  alpha: [
    [0.55, strength],
    [0.78, strength / 2],
    [1, 0],
  ],
});

export type EffectMaker = (colour: Colour) => ParticleSystem;

/**
 * Battle effects in a given colour. Most have a white core, a mark on the floor and flying particles. Those marked
 * "Feet" are placed on the ground, the others at chest height.
 */
export const BATTLE_EFFECTS = {
  /** Slash of a blade. */
  slash: colour => ({
    duration: 0.4,
    layers: [
      ...[crescent(1, 1, 1, -25), crescent(0.84, 0.85, 0.6, -25), crescent(1.12, 1.15, 0.35, -25)].map(layer => ({
        ...layer,
        colour,
      })),
      { shape: 'spark', colour, size: opening(0.4, 0.9), time: [0, 0.7], alpha: fading(0.9), turn: [20, 0] },
      shards(9, colour, 1.2, [5, 130]),
    ],
  }),

  /** Impact of an attack. */
  hit: colour => ({
    duration: 0.35,
    layers: [
      { shape: 'glow', colour, size: opening(0.9, 1.9), alpha: fading(1) },
      { shape: 'glow', colour: WHITE, time: [0, 0.35], size: 1.2, alpha: fading(1, 0.4) },
      { shape: 'spark', colour: WHITE, size: opening(0.9, 1.7), alpha: fading(1, 0.35), turn: [15, 30] },
      { shape: 'ring', colour, size: opening(0.3, 1.5), form: 0.3, alpha: fading(1) },
      shards(12, colour, 1.6),
      {
        shape: 'spark',
        count: 9,
        colour,
        fly: [0.6, 1.6],
        rise: [0.4, 1.8],
        fall: 1.6,
        size: 0.17,
        alpha: fading(1, 0.4),
      },
    ],
  }),

  /** Projectile that flies along +z, with a trail behind it. */
  bolt: colour => ({
    duration: 0.5,
    lifetime: 0.28,
    loop: true,
    layers: [
      {
        shape: 'glow',
        count: 14,
        colour,
        stream: true,
        drift: [0, 0, -1.7],
        box: [0.08, 0.08, 0],
        size: fading(0.34),
        alpha: fading(0.75),
      },
      { shape: 'shard', colour, at: [0, 0, -0.45], turn: 'out', size: 0.16, long: 4, alpha: 0.9 },
      { shape: 'glow', colour, size: 0.62, alpha: 0.9 },
      { shape: 'spark', colour: WHITE, size: 0.55, turn: [0, 260], alpha: 0.9 },
      { shape: 'glow', colour: WHITE, size: 0.24 },
      {
        shape: 'spark',
        count: 8,
        colour,
        stream: true,
        drift: [0, -0.2, -1.9],
        box: [0.6, 0.6, 0.2],
        size: 0.12,
        alpha: fading(1),
      },
    ],
  }),

  /** Feet: explosion with fire and smoke over a ring. */
  burst: colour => ({
    duration: 0.6,
    layers: [
      {
        shape: 'ring',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        size: opening(0.4, 2.1),
        form: [
          [0, 0],
          [1, 1],
        ],
        alpha: fading(0.9),
      },
      { shape: 'glow', face: 'floor', at: [0, 0.06, 0], colour, size: 2.2, alpha: fading(0.7) },
      {
        shape: 'puff',
        count: 9,
        colour: [colour, mix(dark(colour, 0.65), '#33204d', 0.4)],
        at: [0, 0.9, 0],
        radius: [0, 0.15],
        fly: [0.1, 0.9],
        rise: [0.2, 0.9],
        turn: [0, 40],
        size: opening(0.14, 0.4),
        alpha: [
          [0, 0],
          [0.1, 1],
          [0.4, 1],
          [1, 0],
        ],
      },
      { shape: 'glow', at: [0, 0.9, 0], colour, size: opening(0.8, 1.8), alpha: fading(1) },
      { shape: 'glow', at: [0, 0.9, 0], colour: WHITE, size: 0.75, time: [0, 0.4], alpha: fading(1) },
      { ...shards(12, colour, 1), at: [0, 0.9, 0] },
      {
        shape: 'spark',
        count: 14,
        colour,
        at: [0, 0.9, 0],
        fly: [1, 2.2],
        rise: [1.4, 3],
        fall: 2.8,
        size: 0.13,
        alpha: fading(1),
      },
    ],
  }),

  /** Feet: leaves and crosses rise in a column of light. */
  heal: colour => ({
    duration: 0.75,
    lifetime: 0.5,
    layers: [
      {
        shape: 'rune',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        size: 0.85,
        form: [
          [0, 0],
          [1, 3],
        ],
        alpha: pulse(0.15, 0.7, 0.8),
      },
      { shape: 'glow', face: 'floor', at: [0, 0.06, 0], colour, size: 1.2, alpha: pulse(0.15, 0.7, 0.6) },
      { shape: 'beam', face: 'upright', at: [0, 1.1, 0], colour, size: 0.75, long: 1.47, alpha: pulse(0.15, 0.7, 0.5) },
      ...(['feather', 'feather', 'plus'] as const).map(
        (shape, i): ParticleLayer => ({
          shape,
          count: 5 + (i % 2),
          colour,
          stream: true,
          show: pulse(0.15, 0.7),
          at: [0, 0.15, 0],
          radius: [0.3, 0.72],
          arc: [i * 30, i * 30 + 360],
          swirl: 100,
          rise: 1.9,
          turn: shape === 'plus' ? [0, 0] : [-40, 80],
          size: shape === 'plus' ? 0.11 : 0.12,
          alpha: pulse(0.3, 0.7),
        }),
      ),
    ],
  }),

  /** Feet: rotating rune, looped until the game removes it. */
  aura: colour => ({
    duration: 2,
    lifetime: 1,
    loop: true,
    layers: [
      {
        shape: 'rune',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        size: 0.95,
        form: [
          [0, 0],
          [1, 2],
        ],
        alpha: 0.9,
      },
      { shape: 'glow', face: 'floor', at: [0, 0.06, 0], colour, size: 1.25, alpha: 0.45 },
      {
        shape: 'ring',
        face: 'floor',
        count: 3,
        colour,
        stream: true,
        at: [0, 0.06, 0],
        rise: 1.3,
        size: [
          [0, 0.75],
          [1, 0.63],
        ],
        form: 0.1,
        alpha: pulse(0.1, 0.3, 0.6),
      },
      {
        shape: 'shard',
        count: 10,
        colour,
        stream: true,
        radius: 0.72,
        swirl: 60,
        rise: 1.5,
        size: 0.035,
        long: 5,
        alpha: fading(1),
      },
    ],
  }),

  /** Feet: pillar of light in which a fighter appears, or survives a lethal hit. */
  entrance: colour => ({
    duration: 1.2,
    layers: [
      ...[
        [1.05, 0.55],
        [0.55, 0.8],
        [0.22, 1],
      ].map(
        ([size, alpha]): ParticleLayer => ({
          shape: 'beam',
          face: 'upright',
          at: [0, 3.4, 0],
          colour,
          size,
          long: 3.4 / size,
          alpha: pulse(0.12, 0.55, alpha),
        }),
      ),
      {
        shape: 'ring',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        size: opening(0.3, 1.8),
        form: [
          [0, 0],
          [1, 0.6],
        ],
        alpha: fading(0.9),
      },
      {
        shape: 'rune',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        size: 1.05,
        form: [
          [0, 0],
          [1, 2],
        ],
        alpha: pulse(0.12, 0.55),
      },
      { shape: 'glow', face: 'floor', at: [0, 0.06, 0], colour: WHITE, size: 1.7, alpha: pulse(0.12, 0.55, 0.7) },
      {
        shape: 'feather',
        count: 14,
        colour,
        at: [0, 2.2, 0],
        box: [0, 1.8, 0],
        radius: [0.35, 1.15],
        swirl: 115,
        rise: -1.6,
        turn: [-50, 140],
        size: 0.15,
        alpha: pulse(0.12, 0.55),
      },
    ],
  }),

  /** One unit long, from the node along its z axis: the game stretches it from one fighter to another. */
  ray: colour => ({
    duration: 0.5,
    lifetime: 0.25,
    layers: [
      {
        shape: 'ray',
        face: 'ray',
        at: [0, 0, 0.5],
        colour,
        size: [
          [0, 0.05],
          [0.2, 0.3],
          [1, 0.12],
        ],
        alpha: pulse(0.1, 0.6),
      },
      { shape: 'ray', face: 'ray', at: [0, 0, 0.5], colour: light(colour, 0.6), size: 0.08, alpha: pulse(0.1, 0.7) },
    ],
  }),

  /** Feet: the field darkens around a fighter who gathers light for a skill. */
  cast: colour => ({
    duration: 1.1,
    darkness: pulse(0.12, 0.72, 0.72),
    layers: [
      {
        shape: 'rune',
        face: 'floor',
        at: [0, 0.07, 0],
        colour,
        size: opening(0.5, 1.5),
        form: [
          [0, 0],
          [1, 3],
        ],
        alpha: pulse(0.1, 0.5),
      },
      { shape: 'glow', at: [0, 0.8, 0], colour, time: [0, 0.5], size: opening(0.6, 2), alpha: pulse(0.5, 0.85, 0.8) },
      {
        shape: 'shard',
        count: 18,
        colour,
        at: [0, 0.8, 0],
        time: [0, 0.42],
        plane: 'screen',
        radius: [1.8, 2.8],
        fly: -2,
        turn: 'out',
        size: 0.07,
        long: [5, 9],
        alpha: pulse(0.4, 0.8),
      },
      {
        shape: 'flame',
        count: 9,
        colour,
        at: [0, 0.55, 0],
        radius: 0.8,
        time: [0.05, 0.62],
        face: 'upright',
        size: 0.34,
        long: [1.6, 2.6],
        form: [
          [0, 0],
          [1, 1.4],
        ],
        alpha: pulse(0.25, 0.7, 0.9),
      },
    ],
  }),

  /** Feet: shards that fall from above and burst on the ground, for attacks on a whole side. */
  rain: colour => ({
    duration: 0.9,
    layers: [
      {
        shape: 'shard',
        count: 3,
        colour,
        at: [0, 3.2, 0],
        radius: [0, 0.35],
        rise: -3,
        time: [0, 0.45],
        size: 0.12,
        long: 6,
        alpha: pulse(0.1, 0.9),
      },
      { shape: 'glow', at: [0, 0.3, 0], colour, time: [0.38, 1], size: opening(0.4, 1.2), alpha: fading(1) },
      {
        shape: 'ring',
        face: 'floor',
        at: [0, 0.06, 0],
        colour,
        time: [0.4, 1],
        size: opening(0.2, 1.2),
        form: 0.4,
        alpha: fading(0.9),
      },
      { ...shards(7, colour, 0.7, [20, 160]), at: [0, 0.2, 0], time: [0.4, 1] },
    ],
  }),
} satisfies Record<string, EffectMaker>;
