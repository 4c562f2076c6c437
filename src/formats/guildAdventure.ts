/** Where the five bosses of a chapter stand: x, and the height above the lower edge. Screen and backdrop share it. */
export const BOSS_SPOTS = [
  { x: 190, bottom: 345 },
  { x: 540, bottom: 470 },
  { x: 200, bottom: 690 },
  { x: 535, bottom: 800 },
  { x: 320, bottom: 955 },
] as const;
