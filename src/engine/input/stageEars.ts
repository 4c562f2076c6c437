import type { Script } from '../tree/Script';

/** Enabled scripts that may want to hear the pointer wherever it is on the stage. */
export const stageEars = new Set<Script<unknown>>();

export const hasStageEars = ({ onStageDown, onStageMove, onStageUp }: Script<unknown>): boolean =>
  Boolean(onStageDown ?? onStageMove ?? onStageUp);
