/**
 * The geometry of the city, shared by its art, its scene and its view. It is wider than the stage: layers of landscape
 * tiles, with buildings on them.
 */
export enum CLayerType {
  Behind = 0,
  Mid = 1,
  Front = 2,
  /** Between the hills and the near terraces; it has buildings and no tiles. */
  MidTop = 3,
}

/** `row` is the number of tiles across, `col` the number down. */
export interface CityLayer {
  row: number;
  col: number;
  type: CLayerType;
}

export const CityConf = {
  width: 2560,
  height: 1536,
  /** The overscroll distance. The city extends this far beyond its left edge. */
  elasticDistance: 100,
  front: { row: 5, col: 2, type: CLayerType.Front },
  mid: { row: 2, col: 1, type: CLayerType.Mid },
  behind: { row: 2, col: 2, type: CLayerType.Behind },
} as const;

/** Tiles are counted row by row. */
export const tileAddress = (type: CLayerType, n: number): string =>
  `res/assets/a__scene/main/city_${type}_${n}.${type === CLayerType.Behind ? 'jpg' : 'png'}`;

export const cityTiles = (): string[] =>
  [CityConf.front, CityConf.mid, CityConf.behind].flatMap(({ row, col, type }) =>
    Array.from({ length: row * col }, (_, n) => tileAddress(type, n)),
  );

/** Where a building stands. The landscape is drawn around these plots, and the buildings to fit them. */
export interface Plot {
  /** The middle of the building's foot, in the layer that carries it. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Whether it is animated. */
  isAlive?: boolean;
  /** Lowers or raises the name plate, to keep it clear of the main screen's buttons. */
  plateDrop?: number;
  /** One of the layers behind the near terraces. */
  layer?: CLayerType.Mid | CLayerType.MidTop;
}

const plots = {
  1030: { x: 240, y: 182, width: 190, height: 200, isAlive: true, layer: CLayerType.Mid },
  1160: { x: 772, y: 116, width: 210, height: 160, isAlive: true, plateDrop: 50, layer: CLayerType.Mid },
  1100: { x: 428, y: 160, width: 440, height: 330, isAlive: true, layer: CLayerType.MidTop },

  1170: { x: 288, y: 806, width: 250, height: 290, isAlive: true },
  1110: { x: 760, y: 896, width: 266, height: 150 },
  1080: { x: 1180, y: 896, width: 180, height: 320, isAlive: true },
  1090: { x: 1548, y: 908, width: 304, height: 150 },
  1070: { x: 1976, y: 828, width: 204, height: 180, isAlive: true },
  1190: { x: 2278, y: 856, width: 296, height: 268 },

  1150: { x: 350, y: 1080, width: 260, height: 165 },
  1050: { x: 772, y: 1078, width: 230, height: 160 },
  1040: { x: 1150, y: 1080, width: 288, height: 155, isAlive: true },
  1060: { x: 1600, y: 1074, width: 292, height: 165, isAlive: true, plateDrop: -30 },
  1140: { x: 2196, y: 1084, width: 250, height: 190, isAlive: true },

  1010: { x: 286, y: 1256, width: 216, height: 180 },
  1020: { x: 800, y: 1262, width: 280, height: 160, isAlive: true },
  1130: { x: 1343, y: 1258, width: 190, height: 170, isAlive: true },
  1120: { x: 1960, y: 1262, width: 232, height: 200 },
} satisfies Record<number, Plot>;

/** The functions that have a building. */
export type BuildingFunction = keyof typeof plots;
/** Those whose building is animated. */
export type LivingFunction = {
  [F in BuildingFunction]: (typeof plots)[F] extends { isAlive: true } ? F : never;
}[BuildingFunction];

/** By function. */
export const PLOTS: Readonly<Record<number, Plot>> = plots;

/** Where the city stands at first: the fountain's square is in the middle of the screen. */
export const CITY_START = 868;
const SCREEN_WIDTH = 750;

/** The files of the buildings that the player sees first. */
export const firstBuildings = (): string[] =>
  Object.entries(PLOTS).flatMap(([func, { x, width, isAlive, layer }]) => {
    const fromMiddle = Math.abs(x - CityConf.elasticDistance - CITY_START - SCREEN_WIDTH / 2);
    if (layer === undefined && fromMiddle > (SCREEN_WIDTH + width) / 2) return [];
    const name = `build_${func}`;
    return isAlive ? `res/assets/a__dragonbone/builds/${name}.sk` : `res/assets/a__scene/buildings/${name}.png`;
  });
