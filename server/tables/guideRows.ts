import { GuideId, GuideModelShow, GuideStartType, GuideStepBeginId, GuideType } from '#enums/guide';
import { stageId } from '#formats/stage';
import type { Seed, Seeds } from './seeds';

/** A step whose `id` counts from its guide's first step. */
export type Step = Seed<'GuideStepCfg'> & { finishes?: boolean };

/** The guide figure stands on one side and speaks. */
export const talk = (offset: number, storyLan: string, showModel = GuideModelShow.Left): Step => ({
  id: offset,
  showModel,
  showStory: 1,
  storyLan,
  shade: 1,
});

/** The finger points at the step's target. The words stand in a bubble beside the guide figure, who must not hide it. */
export const point = (offset: number, bubbleLan?: string, showModel = GuideModelShow.Left): Step => ({
  id: offset,
  showFinger: 1,
  effect: 1,
  shade: 1,
  ...(bubbleLan && { showModel, showBubble: 1, bubbleLan }),
});

/** The first step of a guide to a new function in the city, for a player who is on another page. */
export const toCity = point(0, '城里有新鲜事，去看看！', GuideModelShow.Right);

/** Does not darken the screen: for steps over a battle, a victory or a prize. */
export const bright = (step: Step): Step => ({ ...step, shade: 0 });

/**
 * The guide counts as finished once this step begins; by default that is its last one. Mark the first step after a
 * payment, or the action itself where nothing is left to do after it, such as a claim. Then a player who reloads there is
 * not asked for it again.
 */
export const finishing = (step: Step): Step => ({ ...step, finishes: true });

/** Says nothing and goes on by itself, in place of a second talk in a row, or of a way out while more is to do. */
export const pass = (offset: number): Step => ({ id: offset, shade: 0, jumpTime: 1 });

/** Start condition: this campaign stage is won. */
export const afterStage = (chapter: number, level: number) => ({
  startType: GuideStartType.GuanKa,
  start: stageId(chapter, level),
});

/** Shows nothing, and leaves all input to the window that the step opens. */
export const silent = (offset: number): Step => ({ id: offset });

/** No player reaches this level, so the guide never expires. */
const NO_END_LEVEL = 999;

/**
 * The rows of one guide, for the default export of its feature's table file. Unless `row` says otherwise the guide is
 * forced and starts at level 1. Of guides that are due, the one with the lowest `sort` runs first.
 *
 * Add a guide only with the last screen that it leads to.
 */
export const guideRows = (
  name: keyof typeof GuideId,
  row: Seed<'GuideCfg'> & { sort: number },
  steps: readonly Step[],
): Seeds => ({
  GuideCfg: [
    {
      id: GuideId[name],
      guideType: GuideType.Force,
      startType: GuideStartType.Level,
      start: 1,
      end: NO_END_LEVEL,
      show: 1,
      ...row,
    },
  ],
  GuideStepCfg: steps.map(({ finishes, ...step }, i) => ({
    ...step,
    // An optional guide lets touches through, so the player must see what they hit.
    shade: row.guideType === GuideType.UnForce ? 0 : step.shade,
    id: GuideStepBeginId[name] + Number(step.id),
    guideId: GuideId[name],
    guideNum: finishes ? steps.length : i + 1,
  })),
});
