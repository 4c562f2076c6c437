import { timers } from '../time';

/** A host that has not given the graphics back within this time never will. */
const RESTORE_TIMEOUT_MS = 5000;

/** Graphics that the host takes away come back by themselves, with all they held. Where not, the game starts anew. */
export function outliveLoss(canvas: EventTarget, startAnew: () => void): void {
  canvas.addEventListener('webglcontextlost', () => timers.loop(RESTORE_TIMEOUT_MS, canvas, startAnew));
  canvas.addEventListener('webglcontextrestored', () => timers.clear(canvas, startAnew));
}
