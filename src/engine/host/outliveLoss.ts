import { timers } from '../time';

/** A browser that has not given the graphics back within this time never will. */
const PATIENCE = 5000;

/** Graphics that the browser takes away come back by themselves, with all they held. Where not, the page starts anew. */
export function outliveLoss(canvas: HTMLCanvasElement): void {
  canvas.addEventListener('webglcontextlost', () => timers.loop(PATIENCE, canvas, startAnew));
  canvas.addEventListener('webglcontextrestored', () => timers.clear(canvas, startAnew));
}

function startAnew(): void {
  if (!document.hidden) location.reload();
}
