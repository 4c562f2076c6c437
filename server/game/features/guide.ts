import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import type { Feature } from '../feature';
import { keep, type Player } from '../Player';

/** Finished guides and finished steps. */
interface Progress {
  largeGuide: number[];
  smallGuide: number[];
}

const range = (from: number, to: number, by = 1) =>
  Array.from({ length: Math.floor((to - from) / by) + 1 }, (_, i) => from + i * by);

/** The ids of all guides. */
const GUIDE_IDS = [...range(1, 25), 101, ...range(105, 160, 5)];

export const guideOf = keep(
  'guide',
  (player): Progress => ({ largeGuide: player.isBeginner ? [] : GUIDE_IDS, smallGuide: [] }),
);

const add = (list: number[], id: number): number[] => (list.includes(id) ? list : [...list, id]);

/** A step counts as finished once it begins, and a guide with its last step, so that none repeats. */
function finishStep(player: Player, id: number): void {
  const step = tables.GuideStepCfg.get(id);
  if (!step) return;
  const progress = guideOf(player);
  progress.smallGuide = add(progress.smallGuide, id);
  const steps = [...tables.GuideStepCfg.values()].filter(({ guideId }) => guideId === step.guideId);
  if (step.guideNum >= steps.length) finishGuide(player, step.guideId);
}

export function finishGuide(player: Player, id: number): void {
  const progress = guideOf(player);
  progress.largeGuide = add(progress.largeGuide, id);
}

const guide: Feature = {
  answers: {
    [ProtoDef.onGuideStep]: guideOf,
    [ProtoDef.GuideUploadStep]: (player, { smallGuide }) => {
      finishStep(player, smallGuide);
      return {};
    },
    [ProtoDef.SkipLargeGuide]: (player, { largeGuide }) => {
      if (GUIDE_IDS.includes(largeGuide)) finishGuide(player, largeGuide);
      return {};
    },
  },
};

export default guide;
