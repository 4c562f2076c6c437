import { packedAddress } from '#formats/atlas';
import type { SkeletonFile } from '#formats/skeleton';
import { FRIEND } from '../battle/outcome';
import { burst, feathers } from './burst';
import { type Motion, type Piece, skeleton } from './skeleton';

const part = (name: string) => packedAddress('battle', `${name}.png`) as `${string}/${string}`;
const friend = (name: string) => `res/assets/aimages/battle/${name}.png` as const;

const LOOP_MS = 2600;
/** Anchors of the wings, as fractions of the picture: they rotate about their root, near its edge. */
const [WIN_ROOT, LOSE_ROOT]: [number, number][] = [
  [20 / 300, 0.5],
  [20 / 300, 40 / 300],
];

const FEET: [number, number] = [0.5, FRIEND.feet / FRIEND.height];

/** Two letters that are stamped on the ribbon, from `at` ms on. */
function words(metal: 'gold' | 'steel', [first, second]: string, at: number) {
  const pieces: Record<string, Piece> = {
    first: { picture: `${metal}_${first}`, at: [-62, 52], alpha: 0 },
    second: { picture: `${metal}_${second}`, at: [62, 52], alpha: 0 },
  };
  const stamp = (start: number): Motion['moves'][string] => ({
    scale: `${start} 2.4, ${start + 150} 1.02 quad.in, ${start + 240} 1.12 back.out`,
    alpha: `${start} 0, ${start + 60} 1`,
  });
  return { pieces, moves: { first: stamp(at), second: stamp(at + 110) } };
}
/** Keyframes of the same letters in the looping clip. */
const written: Motion['moves'] = {
  first: { alpha: '0 1', scale: '0 1.12, 1300 1.16 sine.inOut, 2600 1.12 sine.inOut' },
  second: { alpha: '0 1', scale: '0 1.12, 1300 1.16 sine.inOut, 2600 1.12 sine.inOut' },
};

/** Two hops from where the friends stand, in the looping clip. */
const hop = (start: number): string =>
  `${start} 36, ${start + 200} 14 quad.out, ${start + 400} 36 quad.in, ${start + 600} 24 quad.out, ${start + 800} 36 quad.in`;

/** Emblem of a won battle: two friends cheer beside a winged shield, behind a ribbon with the word. Clip "2" loops. */
function victory(): SkeletonFile {
  const light = burst(160, 1.5);
  const thrown = feathers(420);
  const won = words('gold', '胜利', 420);
  const open = (from: number, to: number) => `60 ${from}, 420 ${to} back.out`;
  return skeleton(
    {
      ...light.pieces,
      left: { picture: part('win_wing'), at: [-58, -40], anchor: WIN_ROOT },
      right: { picture: part('win_wing'), at: [58, -40], anchor: WIN_ROOT },
      friend1: { picture: friend('win_friend1'), at: [-134, 36], anchor: FEET },
      friend2: { picture: friend('win_friend2'), at: [134, 36], anchor: FEET },
      shield: { picture: part('win_shield'), at: [0, -78] },
      ribbon: { picture: part('win_ribbon'), at: [0, 50] },
      ...won.pieces,
      ...thrown.pieces,
    },
    {
      '1': {
        length: 1900,
        moves: {
          ...light.moves,
          ...thrown.moves,
          ...won.moves,
          shield: { scale: '0 2.2, 170 .94 quad.in, 260 1 back.out', alpha: '0 0, 80 1' },
          friend1: { scale: '260 0, 480 1 back.out' },
          friend2: { scale: '340 0, 560 1 back.out' },
          left: { turn: open(-50, 0), scaleX: '60 -.2, 420 -1 back.out', scaleY: open(0.2, 1), alpha: '60 0, 120 1' },
          right: { turn: open(50, 0), scaleX: '60 .2, 420 1 back.out', scaleY: open(0.2, 1), alpha: '60 0, 120 1' },
          ribbon: { scaleX: '240 0, 430 1 back.out', scaleY: '240 .6, 430 1 quad.out' },
        },
      },
      '2': {
        length: LOOP_MS,
        moves: {
          ...written,
          left: { scaleX: '0 -1', turn: '0 0, 1300 3 sine.inOut, 2600 0 sine.inOut' },
          right: { turn: '0 0, 1300 -3 sine.inOut, 2600 0 sine.inOut' },
          shield: { y: '0 -78, 1300 -82 sine.inOut, 2600 -78 sine.inOut' },
          friend1: { y: hop(300) },
          friend2: { y: hop(1500) },
        },
      },
    },
  );
}

/** Emblem of a lost battle: the friends rest on the ribbon, against the split shield with its hanging wings. */
function defeat(): SkeletonFile {
  const lost = words('steel', '失败', 480);
  const sink = (side: number) => ({
    turn: `0 ${side * -46}, 200 ${side * -50} quad.out, 640 0 bounce.out`,
    alpha: '0 0, 90 1',
  });
  const falls = (x: number, start: number): Motion['moves'][string] => ({
    x: `${start} ${x}, ${start + 500} ${x + 40} sine.inOut, ${start + 1000} ${x - 10} sine.inOut`,
    y: `${start} -90, ${start + 1000} 200 sine.in`,
    turn: `${start} 0, ${start + 500} 90, ${start + 1000} 20`,
    alpha: `${start} 0, ${start + 80} 1, ${start + 800} 1, ${start + 1000} 0`,
  });
  const drops = (start: number): Motion['moves'][string] => ({
    y: `${start} -70, ${start + 260} 4 bounce.out`,
    alpha: `${start} 0, ${start + 80} 1`,
  });
  return skeleton(
    {
      left: { picture: part('lose_wing'), at: [-62, -84], anchor: LOSE_ROOT },
      right: { picture: part('lose_wing'), at: [62, -84], anchor: LOSE_ROOT },
      half1: { picture: part('lose_left'), at: [-9, -66], turn: -5 },
      half2: { picture: part('lose_right'), at: [9, -66], turn: 6 },
      ribbon: { picture: part('lose_ribbon'), at: [0, 50] },
      friend1: { picture: friend('lose_friend1'), at: [-150, 4], anchor: FEET },
      friend2: { picture: friend('lose_friend2'), at: [150, 4], anchor: FEET },
      ...lost.pieces,
      feather1: { picture: part('lose_feather'), alpha: 0 },
      feather2: { picture: part('lose_feather'), alpha: 0 },
    },
    {
      '1': {
        length: 1700,
        moves: {
          ...lost.moves,
          half1: { turn: '0 0, 230 0, 420 -5 back.out', x: '230 0, 420 -9 back.out', scale: '0 1.7, 200 1 quad.in' },
          half2: { turn: '0 0, 230 0, 420 6 back.out', x: '230 0, 420 9 back.out', scale: '0 1.7, 200 1 quad.in' },
          friend1: drops(420),
          friend2: drops(520),
          left: { ...sink(-1), scaleX: '0 -1' },
          right: sink(1),
          ribbon: { y: '260 -40, 470 50 bounce.out', alpha: '260 0, 330 1' },
          feather1: falls(-150, 500),
          feather2: falls(120, 680),
        },
      },
      '2': { length: LOOP_MS, moves: { ...written, left: { scaleX: '0 -1' } } },
    },
  );
}

export default { 'ShengLi/ShengLi': victory, 'ShiBai/ShiBai': defeat };
