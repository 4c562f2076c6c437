/**
 * Where the five bosses of a chapter stand: x, and the height above the lower edge. Screen and backdrop share it. On the
 * lowest stage the last one's head is just below the title.
 */
export const BOSS_SPOTS = [
  { x: 190, bottom: 345 },
  { x: 540, bottom: 470 },
  { x: 200, bottom: 690 },
  { x: 570, bottom: 790 },
  { x: 360, bottom: 884 },
] as const;
