/** What the guild's art, screens and tables agree on. */

/** The flags' pictures are `flag_1.png` and so on. */
export const GUILD_FLAG_COUNT = 12;

/** Higher stages enlarge the map. Its plots are measured from the top of a stage of `stageHeight`. */
export const GUILD_MAP = { width: 750, height: 1700, stageHeight: 1334 };

export interface GuildPlot {
  /** The middle of the building's foot. */
  x: number;
  y: number;
  /** The size of its picture, which reaches `PLOT_FOOT` below the foot. */
  width: number;
  height: number;
}

export const PLOT_FOOT = 30;

/** By `GuildIconType`. */
export const GUILD_PLOTS: Record<number, GuildPlot> = {
  1: { x: 622, y: 962, width: 200, height: 230 },
  2: { x: 400, y: 1066, width: 230, height: 200 },
  3: { x: 286, y: 466, width: 340, height: 280 },
  4: { x: 118, y: 690, width: 200, height: 230 },
  5: { x: 112, y: 1108, width: 200, height: 210 },
  6: { x: 180, y: 906, width: 210, height: 216 },
  7: { x: 610, y: 536, width: 220, height: 230 },
  8: { x: 500, y: 770, width: 250, height: 210 },
};
