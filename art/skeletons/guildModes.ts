import type { SkeletonFile } from '#formats/skeleton';
import { skeleton } from './skeleton';

/** An adventure chest that can be claimed, with its foot at 0,0. */
const chest = (): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#ffe38a', at: [0, -42], scale: 1.2 },
      chest: { picture: 'pack/guild/risk/guild_risk_box_2.png', anchor: [0.5, 0.9], at: [0, -5] },
    },
    {
      loop: {
        length: 1600,
        moves: {
          add_glow: { alpha: '0 0.4, 800 1 sine.inOut, 1600 0.4 sine.inOut' },
          chest: { turn: '0 0, 90 -7, 270 7, 450 -4, 560 0' },
        },
      },
    },
  );

/** Crossed swords on a boss that can be fought. */
const fightMark = (): SkeletonFile =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#ff7a4a', at: [5, -30], scale: 1.1 },
      swords: { picture: 'pack/guild/risk/swords.png', at: [5, -30] },
    },
    { '1': { length: 1000, moves: { swords: { scale: '0 1, 500 1.2 sine.inOut, 1000 1 sine.inOut' } } } },
  );

export default { 'GuildBaoXiang/GuildBaoXiang': chest, 'GuildFight/GuildFight': fightMark };
