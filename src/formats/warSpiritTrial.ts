/** Where the stages of a trial chapter stand, for the screen and its backdrop: x, and the height above the lower edge. */
export const RISK_STAGE_SPOTS = [
  [96, 506],
  [262, 520],
  [428, 506],
  [594, 530],
  [560, 712],
  [375, 700],
  [190, 712],
  [130, 890],
  [340, 880],
  [580, 896],
] as const;
