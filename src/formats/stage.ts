/**
 * Stages of the campaign are numbered by chapter and level: 10305 is the fifth of the third chapter. Chapters are
 * counted through the whole campaign, ten of them make a map.
 */
export const FIRST_STAGE = 10_101;
/** Stages in a chapter. The last one is its boss. */
export const LEVELS = 10;
export const CHAPTERS = 10;

export const stageId = (chapter: number, level: number): number => 10_000 + chapter * 100 + level;
export const levelOf = (stage: number): number => stage % 100;
export const chapterOf = (stage: number): number => Math.floor(stage / 100) % 100;
/** "3-5". */
export const stageName = (stage: number): string => `${chapterOf(stage)}-${levelOf(stage)}`;

/** "2-4/3-5", or "0/3-5" before the first win. */
export const stageProgress = (reached: number, target: number): string =>
  `${reached ? stageName(reached) : 0}/${stageName(target)}`;

/** How many stages there are up to this one; 0 for no stage. */
export const stagesUpTo = (stage: number): number => (stage ? (chapterOf(stage) - 1) * LEVELS + levelOf(stage) : 0);

/** The place of a chapter on its map, from 1. */
export const placeOf = (chapter: number): number => ((chapter - 1) % CHAPTERS) + 1;
export const isLord = (stage: number): boolean => levelOf(stage) === LEVELS;
/** The last stage of a map. */
export const isMapEnd = (stage: number): boolean => isLord(stage) && placeOf(chapterOf(stage)) === CHAPTERS;

export const stageAfter = (stage: number): number => (isLord(stage) ? stageId(chapterOf(stage) + 1, 1) : stage + 1);
/** The previous stage. The first has none. */
export const stageBefore = (stage: number): number => {
  if (stage === FIRST_STAGE) return stage;
  return levelOf(stage) === 1 ? stageId(chapterOf(stage) - 1, LEVELS) : stage - 1;
};
