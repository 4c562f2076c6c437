/**
 * The geometry of a chapter's map: a climb with ten stages. The landscape art and the campaign's screen both use it.
 */
export const CHAPTER = {
  width: 750,
  height: 1060,
  /** More ground below it, so that the lowest stages can scroll clear of the field's edge. */
  foot: 110,
};

/** A stage's size. It is anchored at its bottom centre. */
export const STAGE = { width: 100, height: 110 };

type Places = readonly (readonly [x: number, y: number])[];

/** The upper left corners of the stages, from the foot of the climb to its top. */
const CLIMB: Places = [
  [342, 815],
  [204, 855],
  [72, 823],
  [175, 671],
  [303, 611],
  [422, 583],
  [215, 434.5],
  [375, 434.5],
  [495, 353],
  [422, 233],
];

/** By a chapter's index on its map. All chapters use the same path. */
export const CLIMBS: readonly Places[] = Array.from({ length: 10 }, () => CLIMB);

/** The stepping stones from each stage to the next. Gaps are covered by stairs. */
export const STONES: readonly Places[] = [
  [
    [371, 938],
    [350, 950],
    [330, 958],
    [308, 963],
    [286, 965],
  ],
  [
    [222, 965],
    [203, 964],
    [184, 960],
    [165, 953],
    [148, 945],
  ],
  [
    [136, 922],
    [150, 911],
    [177, 826],
    [189, 810],
    [202, 796],
  ],
  [
    [245, 767],
    [264, 753],
    [285, 741],
    [306, 733],
    [326, 727],
  ],
  [
    [378, 719],
    [398, 715],
    [420, 708],
    [441, 701],
  ],
  [
    [450, 686],
    [430, 681],
    [365, 576],
    [344, 574],
    [322, 571],
    [302, 563],
    [286, 555],
  ],
  [
    [300, 541],
    [321, 539],
    [342, 537],
    [363, 537],
    [384, 539],
  ],
  [
    [452, 541],
    [474, 537],
    [507, 483],
    [521, 474],
  ],
  [
    [531, 456],
    [518, 448],
    [505, 350],
    [492, 346],
  ],
];

/**
 * The map of ten chapters, each an isle in the sky. It is shown a little larger than these measures, for the zoom when
 * it opens.
 */
export const WORLD = {
  width: 1104,
  zoom: 1.2,
  /** An isle's size and anchor: the middle of the meadow's far edge. */
  isle: { width: 250, height: 310, x: 125, y: 184 },
};

/** The isles' positions, relative to the middle of the screen. */
export const ISLES: Places = [
  [125, 296],
  [125, -37],
  [317, -203],
  [317, 130],
  [508, 296],
  [508, -37],
  [508, -365],
  [700, -203],
  [700, 130],
  [908, -37],
];

/** The stages of a chapter as dots across its isle, measured from its place. */
export const DOTS: Places = Array.from({ length: 10 }, (_, i) => [
  Math.round(i * 18.4 - 82.8),
  Math.round(38 + Math.sin(i * 0.75) * 6),
]);
