import type { SkeletonFile } from '#formats/skeleton';
import type { Colour } from '../draw/colour';
import { type Key, type Motion, type Piece, skeleton, swing } from './skeleton';
import type { SpriteName } from './sprites';

const DEGREES_PER_SECOND = 8;
/** Long and short rays alternate, so the picture repeats after a turn by two of the twelve rays. */
const LOOP_DEGREES = 60;
const LOOP_MS = (LOOP_DEGREES / DEGREES_PER_SECOND) * 1000;

/** Pulsing outline of a frame. In clip "2", two sparks run around it as well. */
function edgeLight(edge: SpriteName, width: number, height: number, colour: Colour): SkeletonFile {
  const pieces: Record<string, Piece> = { add_edge: { picture: edge, colour } };
  const length = 2400;
  const calm: Motion = { length: 1200, moves: { add_edge: { alpha: swing(0.45, 1, 1200) } } };
  const moves: Motion['moves'] = { add_edge: { alpha: swing(0.5, 0.9, length) } };
  for (let i = 0; i < 2; i++) {
    pieces[`add_spark${i}`] = { picture: 'spark', colour, alpha: 0 };
    pieces[`add_halo${i}`] = { picture: 'glow', colour, on: `add_spark${i}`, scale: 0.5, alpha: 0 };
    moves[`add_spark${i}`] = {
      ...lap(width, height, length, i / 2),
      alpha: '0 1',
      turn: [
        [0, 0],
        [length, 360],
      ],
    };
    moves[`add_halo${i}`] = { alpha: '0 0.8' };
  }
  return skeleton(pieces, { '1': calm, '2': { length, moves } });
}

/** Keyframes of one lap around a rectangle at constant speed. `from` is the start, 0 to 1 of the lap. */
function lap(width: number, height: number, length: number, from: number): { x: Key[]; y: Key[] } {
  const corners = [0, 1, 2, 3].map(i => [(i < 2 ? width : -width) / 2, (i % 3 ? height : -height) / 2]);
  const whole = 2 * (width + height);
  const reached = [0, height, height + width, whole - width].map(way => way / whole);
  const place = (share: number): number[] => {
    const i = reached.findLastIndex(way => way <= share);
    const next = corners[(i + 1) % 4];
    const k = (share - reached[i]) / ((reached[i + 1] ?? 1) - reached[i]);
    return corners[i].map((value, axis) => value + (next[axis] - value) * k);
  };
  const stops = [0, ...reached.map(way => (way - from + 1) % 1), 1];
  const times = [...new Set(stops)].sort((a, b) => a - b);
  const keys = (axis: number): Key[] => times.map(t => [t * length, +place((t + from) % 1)[axis].toFixed(1)]);
  return { x: keys(0), y: keys(1) };
}

/** Rotating rays behind a prize. Clip "2" is brighter, for more valuable ones. */
const rays = (colour: Colour, scale = 1): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour, scale: scale * 2.6 },
      add_rays: { picture: 'rays', colour, scale, alpha: 0.75 },
      add_counter: { picture: 'rays', colour: '#ffffff', scale: scale * 0.72, alpha: 0 },
    },
    {
      '1': {
        length: LOOP_MS,
        moves: {
          add_rays: {
            turn: [
              [0, 0],
              [LOOP_MS, LOOP_DEGREES],
            ],
          },
          add_glow: { alpha: swing(0.7, 0.9, LOOP_MS) },
        },
      },
      '2': {
        length: LOOP_MS,
        moves: {
          add_rays: {
            turn: [
              [0, 0],
              [LOOP_MS, LOOP_DEGREES],
            ],
            alpha: '0 0.9',
          },
          add_counter: {
            turn: [
              [0, LOOP_DEGREES],
              [LOOP_MS, 0],
            ],
            alpha: swing(0.3, 0.55, LOOP_MS),
          },
        },
      },
    },
  );

export default {
  'BianYuanGuang_A/BianYuanGuang_A': () => edgeLight('itemEdge', 104, 104, '#ffd24a'),
  'hero/hero_item': () => edgeLight('itemEdge', 104, 104, '#62e0dc'),
  'hero/hero_card': () => edgeLight('cardEdge', 134, 178, '#62e0dc'),
  'QianDao/QianDao': () => edgeLight('itemEdge', 104, 104, '#fff2b0'),
  'LightEff/LightEff': () => rays('#ffb52e', 1.05),
  'LightEff/LightEff2': () => rays('#8a5cf0', 0.8),
  // The operator console's model screen plays it.
  'com/cctest': () => rays('#62e0dc'),
};
