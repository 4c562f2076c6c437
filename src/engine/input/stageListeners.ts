import type { Script } from '../tree/Script';

/** Enabled scripts that may listen to pointer events on the whole stage. */
export const stageListeners = new Set<Script<unknown>>();

export const hasStageEars = ({ onStageDown, onStageMove, onStageUp }: Script<unknown>): boolean =>
  Boolean(onStageDown ?? onStageMove ?? onStageUp);
