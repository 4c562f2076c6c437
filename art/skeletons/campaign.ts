import type { SkeletonFile } from '#formats/skeleton';
import { burst } from './burst';
import { type Key, type Motion, type Piece, type Shown, skeleton } from './skeleton';

const packed = (name: string): Shown => `pack/a__hangUp/${name}.png`;

const REST = 42;
const CLASH_MS = 640;

/** Two crossed swords that strike each other, from `start` ms on. */
function duel(size: number, start: number) {
  const swing = (side: 1 | -1): Key[] => [
    [start, side * REST],
    [start + 240, side * (REST + 15), 'sine.out'],
    [start + 340, side * (REST - 8), 'quad.in'],
    [start + CLASH_MS, side * REST, 'back.out'],
  ];
  const sword = (side: 1 | -1): Piece => ({
    picture: packed('blade'),
    at: [side * -22 * size, 24 * size],
    turn: side * REST,
    scale: size,
    anchor: [0.5, 0.787],
  });
  const pieces: Record<string, Piece> = {
    left: sword(1),
    right: sword(-1),
    add_clash: { picture: 'spark', at: [0, -4 * size], colour: '#fff0c0', alpha: 0 },
  };
  const moves: Motion['moves'] = {
    left: { turn: swing(1) },
    right: { turn: swing(-1) },
    add_clash: {
      alpha: `${start + 320} 0, ${start + 350} 1, ${start + 560} 0`,
      scale: `${start + 320} ${0.4 * size}, ${start + 470} ${1.6 * size} quad.out`,
    },
  };
  return { pieces, moves };
}

/** Crossed swords above a fighting character: clip "0" is still, clip "1" loops. */
function headSwords(): SkeletonFile {
  const { pieces, moves } = duel(0.52, 900);
  return skeleton(pieces, { '0': { length: 100, moves: {} }, '1': { length: 1900, moves } });
}

/**
 * The fight button. Clips: "1" press, "2" and "4" raise, "3" a short fight in place of the button. The game assigns the
 * button's current picture to the slot "cd".
 */
function warButton(): SkeletonFile {
  const { pieces, moves } = duel(0.8, 260);
  const shows = (from: number, to: number) => `0 0, ${from} 1, ${to} 1, ${to + 200} 0`;
  const raise: Motion = {
    length: 320,
    moves: {
      cd: { alpha: '0 0, 90 1', scale: '0 .6, 320 1 back.out' },
      add_light: { alpha: '0 0, 120 .7, 320 0', scale: '0 2, 320 4.4 quad.out' },
    },
  };
  const hidden = { left: { alpha: '0 0' }, right: { alpha: '0 0' }, add_clash: { alpha: '0 0' } };
  const again = duel(0.8, 260 + CLASH_MS + 180).moves;
  const fight = Object.fromEntries(
    ['left', 'right'].map(side => [
      side,
      { turn: [...(moves[side].turn as Key[]), ...(again[side].turn as Key[])], alpha: shows(160, 1700) },
    ]),
  );
  return skeleton(
    { add_light: { picture: 'glow', colour: '#ffd98a', alpha: 0 }, cd: { picture: packed('keyPlain') }, ...pieces },
    {
      '1': { length: 180, moves: { ...hidden, cd: { alpha: '0 1, 80 1, 180 0', scale: '0 1, 60 .93, 180 .7' } } },
      '2': { ...raise, moves: { ...raise.moves, ...hidden } },
      '3': {
        length: 1900,
        moves: {
          ...fight,
          cd: { alpha: '0 0' },
          add_clash: { ...moves.add_clash },
          add_light: { alpha: '0 0, 300 .5, 1600 .5, 1900 0', scale: '0 3' },
        },
      },
      '4': { ...raise, moves: { ...raise.moves, ...hidden } },
    },
  );
}

/** The chest of idle earnings. Clip "4" is the empty chest, "1" to "3" are filled more and more. */
function chest(): SkeletonFile {
  const breathe: Key[] = [
    [0, 1],
    [700, 1.025, 'sine.inOut'],
    [1400, 1, 'sine.inOut'],
  ];
  const clip = (filling: number): Motion => ({
    length: 1400,
    moves: {
      chest: { picture: `0 ${packed(`chest${filling}`)}`, ...(filling > 0 && { scaleY: breathe }) },
      add_light: {
        alpha:
          filling < 2
            ? '0 0'
            : `0 ${filling * 0.18}, 700 ${filling * 0.28} sine.inOut, 1400 ${filling * 0.18} sine.inOut`,
      },
      ...Object.fromEntries(
        SPARKS.map((_, i) => [
          `add_spark${i}`,
          { alpha: filling < 3 ? '0 0' : twinkle(i * 300), scale: '0 .5', turn: '0 0, 1400 90' },
        ]),
      ),
    },
  });
  return skeleton(
    {
      add_light: { picture: 'glow', at: [0, -80], colour: '#ffd35a', scale: 2.6, alpha: 0 },
      chest: { picture: packed('chest0'), anchor: [0.5, 0.95] },
      ...Object.fromEntries(
        SPARKS.map((at, i) => [`add_spark${i}`, { picture: 'spark', at, colour: '#fff4c0', alpha: 0 } as Piece]),
      ),
    },
    { '1': clip(1), '2': clip(2), '3': clip(3), '4': clip(0) },
  );
}

const SPARKS: [x: number, y: number][] = [
  [-34, -112],
  [30, -96],
  [4, -124],
  [60, -40],
];
const twinkle = (from: number): string => `0 0, ${from} 0, ${from + 160} 1, ${from + 420} 0`;

/** Coins: clip "0" bursts out of a monster, clip "1" lands in the chest. */
function coins(): SkeletonFile {
  const out = burst(0, 0.5);
  return skeleton(
    { ...out.pieces, add_drop: { picture: 'spark', colour: '#ffe27a', alpha: 0 } },
    {
      '0': { length: 540, moves: { ...out.moves, add_drop: { alpha: '0 0' } } },
      '1': {
        length: 300,
        moves: { add_drop: { alpha: '0 1, 300 0', scale: '0 .6, 200 1.8 quad.out', turn: '0 0, 300 45' } },
      },
    },
  );
}

/** The paper figure that hops along the path of the map. */
const walker = (): SkeletonFile =>
  skeleton(
    { walker: { picture: packed('walker'), anchor: [0.5, 0.97] } },
    {
      '0': {
        length: 480,
        moves: {
          walker: {
            y: '0 0, 120 -10 quad.out, 240 0 quad.in, 360 -10 quad.out, 480 0 quad.in',
            turn: '0 -6, 240 6 sine.inOut, 480 -6 sine.inOut',
          },
        },
      },
    },
  );

/** Unlocks a chapter: its lock shakes and bursts. */
function unlock(): SkeletonFile {
  const { pieces, moves } = burst(300, 0.9);
  return skeleton(
    { ...pieces, lock: { picture: 'pack/a__com_ui/com_lock.png', scale: 1.6 } },
    {
      '0': {
        length: 860,
        moves: {
          ...moves,
          lock: {
            turn: '0 0, 60 -12, 120 12, 180 -12, 240 12, 300 0',
            scale: '300 1.6, 420 2.6 quad.out',
            alpha: '300 1, 420 0',
          },
        },
      },
    },
  );
}

export default {
  'BtnChange/BtnChange': warButton,
  'HangUpBox/HangUpBox': chest,
  'JinBi/JinBi': coins,
  'WalkMan/WalkMan': walker,
  'HeadSword/HeadSword': headSwords,
  'JieSuoDiTu/JieSuoDiTu': unlock,
};
