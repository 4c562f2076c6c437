import type { SkeletonFile } from '#formats/skeleton';
import { type Motion, type Piece, skeleton } from './skeleton';

const SPARKS = 6;
const COLOURS = ['#ffe27a', '#ffd0f4', '#bff2ff'];

/** Feedback for a tap anywhere on the screen: a growing ring with sparks. */
function click(): SkeletonFile {
  const pieces: Record<string, Piece> = {
    add_glow: { picture: 'glow', colour: '#ffd98a', alpha: 0 },
    add_ring: { picture: 'ring', colour: '#fff0c0', alpha: 0 },
  };
  const moves: Motion['moves'] = {
    add_glow: { scale: '0 .3, 90 .9 quad.out, 260 .5', alpha: '0 0, 40 .9, 260 0' },
    add_ring: { scale: '0 .15, 320 .85 cubic.out', alpha: '0 0, 40 1, 140 .9, 320 0' },
  };
  for (let i = 0; i < SPARKS; i++) {
    const angle = ((i + 0.5) * 2 * Math.PI) / SPARKS;
    const x = Math.cos(angle);
    const y = Math.sin(angle);
    const far = i % 2 ? 62 : 48;
    pieces[`add_spark${i}`] = { picture: 'spark', colour: COLOURS[i % COLOURS.length], alpha: 0 };
    moves[`add_spark${i}`] = {
      x: `30 ${x * 14}, 400 ${x * far} cubic.out`,
      y: `30 ${y * 14}, 400 ${y * far} cubic.out`,
      scale: '30 .2, 120 .62, 400 .1 quad.in',
      turn: `0 0, 400 ${i % 2 ? 90 : -90}`,
      alpha: '0 0, 40 1, 250 1, 400 0',
    };
  }
  return skeleton(pieces, { '1': { length: 400, moves } });
}

export default { 'com/SceneClick': click };
