/**
 * Where the seven mines stand on the map, by `gps`: the middle of each one's foot, on a stage of 750 by 1334. From the first
 * one's holder to the last one's name they fit between the bars of the lowest stage.
 */
export const MINE_FEET = [
  [375, 416],
  [132, 566],
  [616, 566],
  [375, 730],
  [132, 890],
  [616, 890],
  [375, 1044],
] as const;
