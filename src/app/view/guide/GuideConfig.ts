import { GuideData } from '#app/data/GuideData';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import type { Draft, GuideStep } from './GuideStep';
import { features } from './scripts/features';
import { firstRun } from './scripts/firstRun';
import type { Scripts } from './scripts/scripts';
import { vipTasks } from './scripts/vipTasks';
import { viewNames } from './viewNames';

const SCRIPTS: Scripts = { ...firstRun, ...vipTasks, ...features };

/** The steps of every guide, built once, and the names of the views that they lead through. */
export const GuideConfig = {
  ...viewNames,

  stepDatas: null as Map<GuideId, GuideStep[]> | null,

  initConf(): void {
    if (GuideConfig.stepDatas) return;
    GuideConfig.stepDatas = new Map();
    for (const [name, script] of Object.entries(SCRIPTS)) {
      for (const draft of script ?? []) GuideConfig.setStep(name as keyof typeof GuideId, draft);
    }
  },

  /** Appends a step to its guide. */
  setStep(name: keyof typeof GuideId, draft: Draft): void {
    const id = GuideId[name];
    const steps = GuideConfig.stepDatas?.get(id) ?? [];
    GuideConfig.stepDatas?.set(id, steps);
    const prevStep = steps.at(-1) ?? null;
    const stepId = draft.offset === undefined ? -1 : GuideStepBeginId[name] + draft.offset;
    const step = { ...draft, id, stepId, stepIndex: steps.length, prevStep, nextStep: null, isJump: false };
    if (prevStep) prevStep.nextStep = step;
    steps.push(step);
  },

  getStepsByGuideId: (id: GuideId): GuideStep[] | null => GuideConfig.stepDatas?.get(id) ?? null,
};

GuideData.isHasGuideCfg = id => GuideConfig.getStepsByGuideId(id) !== null;
