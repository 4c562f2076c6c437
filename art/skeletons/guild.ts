import { GUILD_PLOTS, PLOT_FOOT } from '#formats/guildMap';
import type { SkeletonFile } from '#formats/skeleton';
import { skeleton, swing } from './skeleton';

// The origin of each skeleton is the middle of its building's plot.

const picture = (name: string) => `pack/guild/map/${name}.png` as const;
const footOf = (type: number): number => GUILD_PLOTS[type].height / 2 - PLOT_FOOT;

/** Firelight in the hall's door and windows. */
function hall(): SkeletonFile {
  const fire = (x: number, y: number, scale: number) => ({
    picture: 'glow' as const,
    colour: '#ffb04a',
    at: [x, footOf(3) + y] as [number, number],
    scale,
  });
  return skeleton(
    { add_door: fire(0, -32, 1.1), add_left: fire(-78, -44, 0.55), add_right: fire(80, -44, 0.55) },
    {
      '1': {
        length: 2600,
        moves: {
          add_door: { alpha: swing(0.2, 0.6, 2600) },
          add_left: { alpha: swing(0.55, 0.2, 2600) },
          add_right: { alpha: swing(0.25, 0.55, 2600) },
        },
      },
    },
  );
}

function runeCrystal(): SkeletonFile {
  const y = footOf(4) - 114;
  return skeleton(
    {
      circle: { picture: picture('guildIcon_4') },
      add_glow: { picture: 'glow', colour: '#49c6f4', at: [0, y], scale: 1.7 },
      hover: { at: [0, y] },
      crystal: { picture: picture('crystal'), on: 'hover' },
    },
    {
      '1': { length: 3600, moves: { crystal: { y: swing(3, -9, 3600) }, add_glow: { alpha: swing(0.35, 0.8, 3600) } } },
    },
  );
}

/** The game enlarges it by 1.44, so its root bone is scaled down by the same factor. */
const riftGate = (): SkeletonFile =>
  skeleton(
    {
      root: { scale: 1 / 1.44 },
      gate: { picture: picture('guildIcon_7'), on: 'root' },
      whirl: { picture: picture('whirl'), on: 'root', at: [0, footOf(7) - 84] },
      add_glow: { picture: 'glow', colour: '#e7a8ff', on: 'root', at: [0, footOf(7) - 84] },
    },
    {
      '1': { length: 4000, moves: { whirl: { turn: '0 0, 4000 360' }, add_glow: { alpha: swing(0.15, 0.55, 4000) } } },
    },
  );

export default {
  'GuildBuilding/GuildBuilding_3': hall,
  'GuildBuilding/GuildBuilding_4': runeCrystal,
  'GuildBuilding/GuildBuilding_7': riftGate,
};
