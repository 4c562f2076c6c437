import type { SkeletonFile } from '#formats/skeleton';
import { type Key, type Motion, skeleton } from './skeleton';

/** Scale at which the ink blot covers the largest stage, in spite of its ragged edge. */
const COVER_SCALE = 6;
/** Time to write one line, which is one loop. */
const LINE_MS = 1000;

/** Keyframes of the quill: small strokes along the line, then back to its start. */
const strokes = (from: number, to: number, up: number): Key[] => {
  const keys = Array.from({ length: 9 }, (_, i): Key => [i * 90, from + ((to - from) * i) / 8 - (i % 2 ? up : 0)]);
  return [...keys, [LINE_MS, from, 'quad.inOut']];
};

const WRITING: Motion['moves'] = {
  ink: { scale: [[0, COVER_SCALE]] },
  seal: {
    turn: [
      [0, 0],
      [LINE_MS, 30],
    ],
  },
  add_glow: {
    alpha: [
      [0, 0.4],
      [LINE_MS / 2, 0.7, 'sine.inOut'],
      [LINE_MS, 0.4, 'sine.inOut'],
    ],
  },
  quill: { x: strokes(-46, 12, 0), y: strokes(40, 40, 8), turn: strokes(2, 2, 7) },
};

/** Loading screen. Clips: "1" covers the screen with ink, "2" loops while loading, "3" uncovers it. */
const inkCurtain = (): SkeletonFile =>
  skeleton(
    {
      ink: { picture: 'ink' },
      sign: {},
      seal: { picture: 'seal', on: 'sign' },
      add_glow: { picture: 'glow', on: 'sign', colour: '#f0b12c', alpha: 0.4, scale: 1.7 },
      quill: { picture: 'quill', on: 'sign', at: [-46, 40], scale: 0.88, anchor: [0.23, 0.9] },
    },
    {
      '1': {
        length: 600,
        moves: {
          ink: {
            scale: [
              [0, 0],
              [420, COVER_SCALE, 'quad.in'],
            ],
            turn: '0 -40, 600 0 quad.out',
          },
          sign: {
            scale: '0 0, 300 0, 600 1 back.out',
          },
        },
      },
      '2': { length: LINE_MS, moves: WRITING },
      '3': {
        length: 500,
        moves: {
          sign: {
            scale: '0 1, 160 0 back.in',
          },
          ink: {
            scale: [
              [100, COVER_SCALE],
              [500, 0, 'quad.out'],
            ],
            turn: '100 0, 500 40',
          },
        },
      },
    },
  );

export default { 'ZaiRu/ZaiRu': inkCurtain };
