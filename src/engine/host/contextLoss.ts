import { timers } from '../time';

/** After this time a lost context is not expected back. */
const RESTORE_TIMEOUT_MS = 5000;

/** Handles WebGL context loss: resources restore themselves, and the game restarts if the context does not return. */
export function handleContextLoss(canvas: EventTarget, startAnew: () => void): void {
  canvas.addEventListener('webglcontextlost', () => timers.loop(RESTORE_TIMEOUT_MS, canvas, startAnew));
  canvas.addEventListener('webglcontextrestored', () => timers.clear(canvas, startAnew));
}
