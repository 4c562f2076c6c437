/** Where the seven mines stand on the map, by `gps`: the middle of each one's foot, on a stage of 750 by 1334. */
export const MINE_FEET = [
  [375, 416],
  [132, 566],
  [616, 566],
  [375, 736],
  [132, 906],
  [616, 906],
  [375, 1070],
] as const;
