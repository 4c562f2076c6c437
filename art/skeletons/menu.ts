import type { SkeletonFile } from '#formats/skeleton';
import { type Key, skeleton } from './skeleton';

const HIGH = -32;
const REST = 42;

/** Crossed swords of the campaign button. They strike each other once in a loop. */
function crossedSwords(): SkeletonFile {
  const swing = (side: 1 | -1): Key[] => [
    [0, side * REST],
    [1900, side * REST],
    [2200, side * (REST + 13), 'sine.out'],
    [2320, side * (REST - 7), 'quad.in'],
    [2600, side * REST, 'back.out'],
    [3000, side * REST],
  ];
  const anchor: [number, number] = [0.5, 0.787];
  return skeleton(
    {
      left: { picture: 'sword', at: [-24, HIGH + 27], turn: REST, scale: 1.06, anchor },
      right: { picture: 'sword', at: [24, HIGH + 27], turn: -REST, scale: 1.06, anchor },
      add_glow: { picture: 'glow', at: [0, HIGH], colour: '#ffd98a', alpha: 0 },
      add_spark: { picture: 'spark', at: [0, HIGH], colour: '#fff0c0', alpha: 0 },
    },
    {
      '1': {
        length: 3000,
        moves: {
          left: { turn: swing(1) },
          right: { turn: swing(-1) },
          add_glow: {
            alpha: '2290 0, 2330 0.9, 2600 0',
          },
          add_spark: {
            alpha: '2290 0, 2330 1, 2700 0',
            scale: '2290 0.4, 2450 1.3 quad.out, 2700 0.8',
            turn: '2290 0, 2700 60',
          },
        },
      },
    },
  );
}

/** Highlight around a round button: a pulsing ring, and two sparks that circle it. */
function buttonLight(size = 1): SkeletonFile {
  const radius = 70 * size;
  const length = 2400;
  return skeleton(
    {
      add_ring: { picture: 'ring', colour: '#ffd98a', scale: 1.2 * size, alpha: 0.6 },
      orbit: {},
      add_spark0: { picture: 'spark', on: 'orbit', at: [radius, 0], colour: '#fff0c0', scale: 0.9 },
      add_spark1: { picture: 'spark', on: 'orbit', at: [-radius, 0], colour: '#fff0c0', scale: 0.9 },
    },
    {
      '1': {
        length,
        moves: {
          add_ring: {
            alpha: [
              [0, 0.5],
              [length / 2, 1, 'sine.inOut'],
              [length, 0.5, 'sine.inOut'],
            ],
          },
          orbit: {
            turn: [
              [0, 0],
              [length, 360],
            ],
          },
        },
      },
    },
  );
}

/** Highlights the speed button when battles can be sped up. */
function speedHint(): SkeletonFile {
  const { clips, ...file } = buttonLight(0.6);
  return { ...file, clips: clips.map(clip => ({ ...clip, name: 'newAnimation' })) };
}

export default {
  'menu/iconZhanYi': crossedSwords,
  'saoguang/saoguang': () => buttonLight(0.5),
  'XuanZhong1/XuanZhong1': buttonLight,
  // Behind the icon of the selected tab of the activity window.
  'XuanZhong2/XuanZhong2': buttonLight,
  // Behind and in front of an online reward that is ready.
  'ZaiXianJiangLi/ZaiXianJiangLi': () => buttonLight(0.62),
  'ZaiXianJiangLiA/ZaiXianJiangLiA': () => buttonLight(0.48),
  'JiaSu/JiaSu': speedHint,
};
