import { packedAddress } from '#formats/atlas';
import type { SkeletonFile } from '#formats/skeleton';
import { FINE } from '../atlases/guide';
import { GUIDE, type GuidePiece } from '../heroes/guide';
import { type Key, type Motion, type Piece, skeleton } from './skeleton';

type Place = readonly [x: number, y: number];

const picture = (name: string) => packedAddress('guide', `${name}.png`) as `pack/${string}`;

// --- The figure ------------------------------------------------------------------------------

/** Positions of the bones, in the coordinates of the drawing. */
const CHEST: Place = [100, 190];
const NECK = GUIDE.head.joint;
const SHOULDER = GUIDE.arm.joint;

/** Offset between two points of the drawing. x is negated, because the sprites are mirrored. */
const between = ([fromX, fromY]: Place, [x, y]: Place): [number, number] => [fromX - x, y - fromY];

function limb(name: GuidePiece, on: string, hangs: Place): Piece {
  const { box, joint } = GUIDE[name];
  const [x, y, width, height] = box;
  const anchor: [number, number] = [(x + width - joint[0]) / width, (joint[1] - y) / height];
  return { picture: picture(`mz_${name}`), on, at: between(hangs, joint), anchor, scale: 1 / FINE };
}

const IDLE_MS = 4800;
const sway = (low: number, high: number): Key[] => [
  [0, low],
  [IDLE_MS / 2, high, 'sine.inOut'],
  [IDLE_MS, low, 'sine.inOut'],
];
/** Two breaths in one idle loop. The head sways once in that time. */
const breath = (low: number, high: number): Key[] =>
  [0, 1, 2, 3, 4].map(i => [(i * IDLE_MS) / 4, i % 2 ? high : low, 'sine.inOut']);
/** The lids come and go at once: half-clear ones would show the eyes behind them. */
const blink = (...moments: number[]): Key[] => [
  [0, 0],
  ...moments.flatMap((at): Key[] => [
    [at, 0],
    [at + 1, 1],
    [at + 130, 1],
    [at + 131, 0],
  ]),
];

/** The character of the beginner's guide, with her feet at 0,0. */
const guideFigure = (): SkeletonFile =>
  skeleton(
    {
      // What the finger points at stands in the middle: she leaves that free.
      ground: { scale: 0.85, at: [-16, 0] },
      chest: { on: 'ground', at: between([100, 342], CHEST) },
      neck: { on: 'chest', at: between(CHEST, NECK) },
      hair: limb('hair', 'neck', NECK),
      body: limb('body', 'ground', [100, 342]),
      head: limb('head', 'neck', NECK),
      lids: { ...limb('lids', 'neck', NECK), alpha: 0 },
      shoulder: { on: 'chest', at: between(CHEST, SHOULDER) },
      arm: limb('arm', 'shoulder', SHOULDER),
      add_spark: { picture: 'spark', on: 'shoulder', at: [58, -98], colour: '#ffe9a8', scale: 0.5, alpha: 0 },
    },
    {
      idle1: {
        length: IDLE_MS,
        moves: {
          body: { scaleY: breath(1 / FINE, 1.012 / FINE) },
          chest: { y: breath(-152, -154) },
          neck: { turn: sway(-1.4, 2) },
          hair: { turn: sway(1.6, -1.6) },
          shoulder: { turn: sway(-2, 3.5) },
          lids: { alpha: blink(1500, 3900, 4130) },
          add_spark: {
            alpha: [
              [2500, 0],
              [2800, 1],
              [3500, 0],
            ],
            scale: [
              [2500, 0.1],
              [2900, 0.62, 'back.out'],
              [3500, 0.1],
            ],
            turn: [
              [2500, 0],
              [3500, 90],
            ],
          },
        },
      },
    },
  );

// --- The finger ------------------------------------------------------------------------------

/** Anchored at the fingertip, so that the origin is the point to tap. */
const HAND: Piece = { picture: picture('hand'), anchor: [52 / 116, 10 / 160], turn: -28, scale: 0.9 };
const AWAY = 16;

const TAP_MS = 900;
/** The ring that spreads from the touched point. */
const ripple: Motion['moves'][string] = {
  scale: [
    [0, 0.2],
    [380, 0.2],
    [860, 1.05, 'quad.out'],
  ],
  alpha: [
    [0, 0],
    [380, 0],
    [400, 1],
    [860, 0],
  ],
};

/** Pointing hand: clip "1" taps, clip "2" is for moving it to the next target. */
const touch = (): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#ffd98a', alpha: 0.7, scale: 0.7 },
      add_ring: { picture: 'ring', colour: '#fff0c0', alpha: 0 },
      hand: HAND,
    },
    {
      '1': {
        length: TAP_MS,
        moves: {
          add_ring: ripple,
          add_glow: {
            alpha: [
              [0, 0.5],
              [400, 1, 'quad.in'],
              [TAP_MS, 0.5],
            ],
          },
          hand: {
            x: [
              [0, AWAY * 0.6],
              [380, 0, 'quad.in'],
              [470, 0],
              [TAP_MS, AWAY * 0.6, 'quad.out'],
            ],
            y: [
              [0, AWAY],
              [380, 0, 'quad.in'],
              [470, 0],
              [TAP_MS, AWAY, 'quad.out'],
            ],
          },
        },
      },
      '2': { length: 300, moves: { hand: { x: [[0, AWAY * 0.6]], y: [[0, AWAY]] }, add_glow: { alpha: [[0, 0.25]] } } },
    },
  );

const REACH = -190;
const SWIPE_MS = 1700;

/** Pointing hand that shows a swipe to the left. */
const swipe = (): SkeletonFile => {
  const way: Key[] = [
    [0, 0],
    [400, 0],
    [1200, REACH, 'cubic.inOut'],
    [SWIPE_MS, REACH],
  ];
  const shown: Key[] = [
    [0, 0],
    [200, 1],
    [1300, 1],
    [1500, 0],
  ];
  return skeleton(
    {
      add_ring: { picture: 'ring', colour: '#fff0c0', alpha: 0 },
      add_glow: { picture: 'glow', colour: '#ffd98a', alpha: 0, scale: 0.8 },
      hand: { ...HAND, alpha: 0 },
    },
    {
      t1: {
        length: SWIPE_MS,
        moves: {
          hand: {
            x: way,
            alpha: shown,
            y: [
              [0, AWAY],
              [300, 0, 'quad.in'],
              [1250, 0],
              [1450, AWAY],
            ],
          },
          add_glow: { x: way, alpha: shown },
          add_ring: ripple,
        },
      },
    },
  );
};

// --- The shopkeeper --------------------------------------------------------------------------

/** The character who gives something away. The game places it 80 above the lower edge of the screen. */
const shopkeeper = (): SkeletonFile =>
  skeleton(
    { body: { picture: picture('shopkeeper'), anchor: [0.5, 1] } },
    {
      '1': {
        length: 4000,
        moves: { body: { y: '0 84, 1000 90 sine.inOut, 2000 84 sine.inOut, 3000 90 sine.inOut, 4000 84 sine.inOut' } },
      },
    },
  );

export default {
  'GuideMZ/GuideMZ': guideFigure,
  'DianJi/DianJi': touch,
  'huaGuide/huaGuide': swipe,
  'ShanDian/ShanDian': shopkeeper,
};
