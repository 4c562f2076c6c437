import type { Drawing } from './Drawing';
import { emptyDrawing } from './empty';

let current: Drawing = emptyDrawing;

/** The form in which the game is drawn: none until a screen is opened. */
export const drawing = (): Drawing => current;

/** Set once, before the first node is made. */
export function drawWith(form: Drawing): void {
  current = form;
}
