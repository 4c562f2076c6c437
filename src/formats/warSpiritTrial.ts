/** Where the stages of a trial chapter stand, for the screen and its backdrop: x, and the height above the lower edge. */
export const RISK_STAGE_SPOTS = [
  [96, 500],
  [262, 512],
  [428, 508],
  [594, 500],
  [570, 662],
  [375, 674],
  [190, 664],
  [104, 832],
  [280, 842],
  [530, 828],
] as const;
