import { speaker } from '../sound/speaker';
import { stage, touch } from './stage';

/** What browsers take for a press that may open sound. */
const PRESSES = ['pointerup', 'touchend', 'click', 'keydown'];

/** Feeds the first finger, or the mouse, to the stage. */
export function followPointer(canvas: HTMLCanvasElement): void {
  const hear = (event: string, handle: (x: number, y: number, event: PointerEvent) => void) =>
    canvas.addEventListener(event, each => {
      const pointer = each as PointerEvent;
      if (pointer.isPrimary) handle(pointer.offsetX / stage.clientScale, pointer.offsetY / stage.clientScale, pointer);
    });
  hear('pointerdown', (x, y, { button, pointerId }) => {
    if (button !== 0) return;
    // A press belongs to the game to its end, also beyond the edge of the window.
    canvas.setPointerCapture(pointerId);
    touch.down(x, y);
  });
  hear('pointermove', (x, y) => touch.move(x, y));
  hear('pointerup', (x, y, { button }) => button === 0 && touch.up(x, y));
  hear('pointercancel', () => touch.leave());
  // A finger that was lifted "leaves" too, but its press has ended.
  hear('pointerleave', (_x, _y, { pointerType }) => pointerType === 'mouse' && touch.leave());

  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.addEventListener(
    'wheel',
    event => touch.wheel(event.deltaX / stage.clientScale, event.deltaY / stage.clientScale),
    { passive: true },
  );
  for (const press of PRESSES) addEventListener(press, () => speaker.open(), { capture: true, passive: true });
}
