/**
 * The city's plots. The landscape is drawn around them, buildings are drawn to fit them, and the city's scene
 * puts the buildings there.
 */
export interface Plot {
  /** The middle of the building's foot, in the layer that carries it. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Its picture moves. */
  isAlive?: boolean;
  /** One of the layers behind the near terraces: 1 on the hills, 3 before them. */
  layer?: 1 | 3;
}

/** By function. */
export const PLOTS: Readonly<Record<number, Plot>> = {
  1030: { x: 236, y: 212, width: 190, height: 200, isAlive: true, layer: 1 },
  1160: { x: 784, y: 160, width: 210, height: 160, isAlive: true, layer: 1 },
  1100: { x: 428, y: 160, width: 440, height: 330, isAlive: true, layer: 3 },

  1170: { x: 218, y: 806, width: 250, height: 290, isAlive: true },
  1110: { x: 760, y: 896, width: 250, height: 150 },
  1080: { x: 1180, y: 896, width: 180, height: 320, isAlive: true },
  1090: { x: 1548, y: 908, width: 284, height: 150 },
  1070: { x: 1976, y: 828, width: 204, height: 180, isAlive: true },
  1190: { x: 2316, y: 856, width: 296, height: 250 },

  1150: { x: 290, y: 1080, width: 260, height: 165 },
  1050: { x: 772, y: 1078, width: 230, height: 160 },
  1040: { x: 1150, y: 1080, width: 280, height: 155, isAlive: true },
  1060: { x: 1600, y: 1074, width: 270, height: 165, isAlive: true },
  1140: { x: 2196, y: 1084, width: 250, height: 190, isAlive: true },

  1010: { x: 238, y: 1256, width: 216, height: 180 },
  1020: { x: 800, y: 1262, width: 280, height: 160, isAlive: true },
  1130: { x: 1343, y: 1258, width: 190, height: 170, isAlive: true },
  1120: { x: 1960, y: 1262, width: 220, height: 200 },
};
