import type { SkeletonFile } from '#formats/skeleton';
import { rng } from '../../draw/random';
import { type Motion, type Piece, skeleton } from '../skeleton';
import { course, LOOP, own, sway } from './parts';

/** A fish that leaps out of the pond, once in a loop. */
export const fish = (): SkeletonFile =>
  skeleton(
    {
      ring0: { picture: own('ripple'), at: [-34, 52], alpha: 0 },
      ring1: { picture: own('ripple'), at: [42, 54], alpha: 0 },
      fish: { picture: own('fish'), at: [-34, 52], alpha: 0 },
    },
    {
      leap: {
        length: LOOP,
        moves: {
          fish: {
            x: '900 -34, 1700 42',
            y: '900 52, 1300 -4 quad.out, 1700 54 quad.in',
            turn: '900 128, 1300 180, 1700 232',
            scaleY: '0 -1',
            alpha: '899 0, 900 1, 1700 1, 1701 0',
          },
          ring0: wave(900),
          ring1: wave(1700),
        },
      },
    },
  );

const wave = (from: number): Motion['moves'][string] => ({
  scale: `${from} 0.2, ${from + 1300} 1.2 quad.out`,
  alpha: `${from - 1} 0, ${from} 0.9, ${from + 1300} 0`,
});

/** Mist over the marsh. */
export const mist = (): SkeletonFile =>
  skeleton(
    {
      low: { picture: own('wisp'), at: [0, 34] },
      high: { picture: own('wisp'), at: [30, 12], scale: 0.8 },
    },
    {
      drift: {
        length: 2 * LOOP,
        moves: {
          low: { x: sway(-40, 40, 1, 2 * LOOP), alpha: sway(0.85, 0.5, 2, 2 * LOOP) },
          high: { x: sway(60, -30, 1, 2 * LOOP), alpha: sway(0.35, 0.7, 1, 2 * LOOP) },
        },
      },
    },
  );

const LEAVES = 5;
const FALL_MS = 2 * LOOP;
const COLOURS = ['#f0a03a', '#d9603a', '#e8c24a', '#b9853a', '#f0b85a'];

/** Leaves that drift down over the whole screen: clip "right" to the right, clip "left" to the left. */
export function leaves(): SkeletonFile {
  const pieces: Record<string, Piece> = {};
  const sail = (side: 1 | -1): Motion => {
    const random = rng(side + 5);
    const moves: Motion['moves'] = {};
    for (let i = 0; i < LEAVES; i++) {
      const from = i / LEAVES;
      const x = side * (random() * 260 - 60);
      const y = random() * 160 - 60;
      const steps = [0, 0.2, 0.4, 0.6, 0.8, 1];
      moves[`leaf${i}`] = {
        x: course(
          steps.map((t, k) => [t, x + side * (t * 420 + (k % 2 ? 46 : -10))] as const),
          from,
          FALL_MS,
        ),
        y: course(`0 ${y}, 1 ${y + 900}`, from, FALL_MS),
        turn: course(
          steps.map((t, k) => [t, side * (t * 260 + (k % 2 ? 60 : 0))] as const),
          from,
          FALL_MS,
        ),
        alpha: course('0 0, 0.08 1, 0.85 1, 1 0', from, FALL_MS),
      };
    }
    return { length: FALL_MS, moves };
  };
  for (let i = 0; i < LEAVES; i++) {
    pieces[`leaf${i}`] = { picture: own('leaf'), colour: COLOURS[i], scale: 0.8 + (i % 3) * 0.2, alpha: 0 };
  }
  return skeleton(pieces, { right: sail(1), left: sail(-1) });
}

/** Marks a building whose activity is open. */
export const openSign = (): SkeletonFile =>
  skeleton(
    {
      add_rays: { picture: 'smallRays', colour: '#ffd27a', scale: 0.9 },
      add_glow: { picture: 'glow', colour: '#ff9a4a', scale: 1.1 },
      add_spark: { picture: 'spark', colour: '#fff0c0' },
    },
    {
      open: {
        length: LOOP,
        moves: {
          add_rays: {
            turn: `0 0, ${LOOP} 60`,
          },
          add_glow: { alpha: sway(0.5, 0.9, 3) },
          add_spark: { scale: sway(0.6, 1.1, 3), turn: sway(0, 45, 2) },
        },
      },
    },
  );
