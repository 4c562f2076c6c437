// What the start screen knows of its picture.

/** Lower stages cut off both ends, higher ones enlarge the picture. */
export const START = { width: 750, height: 1700 };

/** Where the travellers in front stand. The screen shows each again over the picture, to animate it. */
export const FEET = [
  { x: 606, y: 1075 },
  { x: 194, y: 1081 },
  { x: 396, y: 1077 },
];

/** The picture of a single traveller, and the place of its feet. */
export const TRAVELLER = { width: 540, height: 460, x: 270, y: 440 };

/** From the picture's middle to the notice button, above the heads. */
export const NOTICE_Y = -290;
