import type { SkeletonFile } from '#formats/skeleton';
import { type Motion, type Piece, skeleton } from './skeleton';

const RAYS = 18;
/** Wide and narrow rays alternate, so the picture repeats after a turn by two rays. */
const LOOP_DEGREES = (2 * 360) / RAYS;
const LOOP_MS = 5000;
const GOLD = '#ffd27a';
/** x, y and scale. */
const STARS = [
  [-305, -130, 0.5],
  [-143, -236, 0.36],
  [185, -224, 0.32],
  [293, -168, 0.42],
  [-255, 200, 0.36],
  [265, 220, 0.46],
];

/** Rotating golden rays and twinkling stars behind the victory emblem. */
function victoryRays(): SkeletonFile {
  const pieces: Record<string, Piece> = {
    add_glow: { picture: 'glow', colour: GOLD, scale: 5, alpha: 0.45 },
    wheel: {},
  };
  const moves: Motion['moves'] = { wheel: { turn: `0 0, ${LOOP_MS} ${LOOP_DEGREES}` } };
  for (let i = 0; i < RAYS; i++) {
    pieces[`add_ray${i}`] = { picture: 'sunRay', on: 'wheel', anchor: [0.5, 1], turn: (i * 360) / RAYS, colour: GOLD };
    moves[`add_ray${i}`] = { scaleX: i % 2 ? '0 1.5' : '0 2.1', scaleY: '0 1.9' };
  }
  for (const [i, [x, y, scale]] of STARS.entries()) {
    pieces[`add_star${i}`] = { picture: 'spark', at: [x, y], colour: '#fff6d0' };
    const sizes = i % 2 ? [scale, scale / 2] : [scale / 2, scale];
    const keys = [0, 1, 2, 3, 4].map(step => `${(step * LOOP_MS) / 4} ${sizes[step % 2] * 1.4} sine.inOut`);
    moves[`add_star${i}`] = { scale: keys.join(',') };
  }
  return skeleton(pieces, { '1': { length: LOOP_MS, moves } });
}

export default { 'ShengLiBGguang/ShengLiBGguang': victoryRays };
