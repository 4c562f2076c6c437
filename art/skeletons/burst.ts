import type { SkeletonFile } from '#formats/skeleton';
import { rng } from '../draw/random';
import { type Motion, type Piece, skeleton } from './skeleton';

const FEATHERS = 10;
const STREAKS = 14;
const COLOURS = ['#ffd24a', '#ffffff', '#ff9a5a'];

/** A prize appears: a flash, a ring, streaks of light, and gold feathers that sail down. */
export function burst(): SkeletonFile {
  const random = rng(11);
  const pieces: Record<string, Piece> = {
    add_flash: { picture: 'glow', colour: '#fff0c0', alpha: 0 },
    add_ring: { picture: 'ring', colour: '#ffd24a', alpha: 0 },
  };
  const moves: Motion['moves'] = {
    add_flash: {
      scale: [
        [0, 0.6],
        [120, 4.4, 'quad.out'],
        [520, 3],
      ],
      alpha: [
        [0, 0],
        [60, 1],
        [520, 0],
      ],
    },
    add_ring: {
      scale: [
        [0, 0.3],
        [460, 4.2, 'cubic.out'],
      ],
      alpha: [
        [0, 0],
        [50, 1],
        [180, 0.8],
        [460, 0],
      ],
    },
  };
  for (let i = 0; i < STREAKS; i++) {
    const turn = (i * 360) / STREAKS + random() * 14;
    const way = ((turn - 90) * Math.PI) / 180;
    const far = 170 + random() * 90;
    const end = 380 + random() * 160;
    pieces[`add_streak${i}`] = { picture: 'streak', colour: COLOURS[i % COLOURS.length], turn, alpha: 0 };
    moves[`add_streak${i}`] = {
      x: [
        [0, Math.cos(way) * 30],
        [end, Math.cos(way) * far, 'cubic.out'],
      ],
      y: [
        [0, Math.sin(way) * 30],
        [end, Math.sin(way) * far, 'cubic.out'],
      ],
      scaleY: [
        [0, 0.3],
        [140, 1.5],
        [end, 0.2],
      ],
      alpha: [
        [0, 0],
        [40, 1],
        [end - 140, 0.9],
        [end, 0],
      ],
    };
  }
  for (let i = 0; i < FEATHERS; i++) {
    const side = i % 2 ? 1 : -1;
    const x = side * (60 + random() * 200);
    const top = -60 - random() * 130;
    const sway = side * 26;
    pieces[`feather${i}`] = { picture: 'feather', alpha: 0, scale: 0.5 + random() * 0.35 };
    moves[`feather${i}`] = {
      x: [
        [60, 0],
        [480, x, 'cubic.out'],
        [900, x + sway, 'sine.inOut'],
        [1400, x - sway, 'sine.inOut'],
      ],
      y: [
        [60, 0],
        [480, top, 'cubic.out'],
        [1400, top + 240, 'sine.in'],
      ],
      turn: [
        [60, 0],
        [480, side * 70],
        [900, side * 20, 'sine.inOut'],
        [1400, side * 110, 'sine.inOut'],
      ],
      alpha: [
        [60, 0],
        [110, 1],
        [1050, 1],
        [1400, 0],
      ],
    };
  }
  return skeleton(pieces, { '1': { length: 1400, moves } });
}
