import { timers } from '../time';
import { stage } from './stage';

/** After this time a lost context is not expected back. A hidden game gets none. */
const RESTORE_TIMEOUT_MS = 5000;

/** Handles WebGL context loss: resources restore themselves, and the game restarts if the context does not return. */
export function handleContextLoss(canvas: EventTarget, startAnew: () => void): void {
  const giveUp = () => stage.isHidden || startAnew();
  const wait = () => timers.loop(RESTORE_TIMEOUT_MS, canvas, giveUp);
  canvas.addEventListener('webglcontextlost', wait);
  canvas.addEventListener('webglcontextrestored', () => timers.clear(canvas, giveUp));
  stage.on('shown', canvas, () => timers.has(canvas, giveUp) && wait());
}
