/**
 * A chapter is a climb with ten halts, one for each stage. Its landscape is drawn around them, and the campaign's
 * screen puts its stages there.
 */
export const CHAPTER = { width: 750, height: 1060 };

/** A stage stands on the middle of its foot. */
export const STAGE = { width: 100, height: 110 };

type Corners = readonly (readonly [x: number, y: number])[];

/** The upper left corners of the stages, from the foot of the climb to its top. */
const CLIMB: Corners = [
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

/** By a chapter's place on its map. So far all of them are climbed by the same way. */
export const CLIMBS: readonly Corners[] = Array.from({ length: 10 }, () => CLIMB);
