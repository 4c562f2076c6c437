import type { ParticleSystem } from '#formats/show';
import { pulse } from './parts';

const GOLD = '#ffc84a';

/** Level-up effect, at the hero's feet: a beam of light and sparks rise from a ring on the floor. */
export const levelUp = (): ParticleSystem => ({
  duration: 0.9,
  lifetime: 0.6,
  layers: [
    {
      shape: 'ring',
      face: 'floor',
      at: [0, 0.06, 0],
      colour: GOLD,
      size: [
        [0, 0.3],
        [0.4, 1.1],
        [1, 1.4],
      ],
      form: [
        [0, 0],
        [1, 0.8],
      ],
      alpha: [
        [0, 0.9],
        [1, 0],
      ],
    },
    {
      shape: 'beam',
      face: 'upright',
      at: [0, 1.3, 0],
      colour: GOLD,
      size: [
        [0, 0.2],
        [0.3, 0.85],
        [1, 0.6],
      ],
      long: 1.9,
      alpha: [
        [0, 0],
        [0.2, 0.75],
        [1, 0],
      ],
    },
    ...(['shard', 'spark'] as const).map(shape => ({
      shape,
      count: 14,
      colour: shape === 'spark' ? '#ffffff' : GOLD,
      stream: true,
      show: pulse(0.15, 0.7),
      at: [0, 0.1, 0] as [number, number, number],
      radius: [0.35, 0.8] as [number, number],
      swirl: 70,
      rise: 3,
      size: shape === 'spark' ? 0.12 : 0.045,
      long: shape === 'spark' ? 1 : 6,
      alpha: [
        [0, 0],
        [0.2, 1],
        [1, 0],
      ] as [number, number][],
    })),
  ],
});
