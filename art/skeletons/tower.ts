import type { SkeletonFile } from '#formats/skeleton';
import { skeleton, swing } from './skeleton';

// The origin of fog, lamps and door lights is the middle of a floor.

const fog = (): SkeletonFile =>
  skeleton(
    { fog: { picture: 'pack/tower/fog.png', scale: 3 } },
    { '1': { length: 9000, moves: { fog: { x: swing(-45, 45, 9000) } } } },
  );

/** The lamps in the two niches. */
const lamps = (): SkeletonFile =>
  skeleton(
    {
      add_left: { picture: 'glow', colour: '#ff9a4a', at: [-181, 12], scale: 1.1 },
      add_right: { picture: 'glow', colour: '#ff9a4a', at: [185, 12], scale: 1.1 },
    },
    {
      '1': {
        length: 2400,
        moves: { add_left: { alpha: swing(0.5, 0.8, 2400) }, add_right: { alpha: swing(0.8, 0.5, 2400) } },
      },
    },
  );

const doorLight = (picture: string, colour: string): SkeletonFile =>
  skeleton(
    {
      doorway: { picture: `pack/tower/${picture}.png`, at: [0, -20] },
      add_glow: { picture: 'glow', colour, at: [0, 20], scale: 3 },
    },
    { '1': { length: 2000, moves: { add_glow: { alpha: swing(0.15, 0.45, 2000) } } } },
  );

const chest = (): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#ffe38a', scale: 0.8 },
      chest: { picture: 'pack/tower/chest.png', scale: 0.66 },
    },
    {
      '1': {
        length: 2000,
        moves: { add_glow: { alpha: swing(0.4, 0.9, 2000) }, chest: { turn: '0 0, 90 -7, 270 7, 450 -4, 560 0' } },
      },
    },
  );

export default {
  'tower/Wu': fog,
  'tower/WuJinZhiTa': lamps,
  'tower/MenGuang': () => doorLight('light', '#ffd873'),
  'tower/MenGuang2': () => doorLight('light2', '#8fe4ff'),
  'tower/TowerBox': chest,
};
