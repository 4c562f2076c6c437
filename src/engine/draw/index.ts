import type { Drawing } from './Drawing';
import { emptyDrawing } from './empty';

let current: Drawing = emptyDrawing;

/** The active renderer: headless until a screen is opened. */
export const drawing = (): Drawing => current;

/** Set once, before the first node is made. */
export function setDrawing(form: Drawing): void {
  current = form;
}
