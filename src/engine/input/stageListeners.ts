import type { Script } from '../tree/Script';

/** Enabled scripts that may listen to pointer events on the whole stage. */
export const stageListeners = new Set<Script<unknown>>();

export const listensToStageEvents = ({ onStageDown, onStageMove, onStageUp }: Script<unknown>): boolean =>
  Boolean(onStageDown ?? onStageMove ?? onStageUp);
