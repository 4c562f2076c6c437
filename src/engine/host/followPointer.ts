import { pressTime } from '../input/subjects';
import { speaker } from '../sound/speaker';
import { stage, touch } from './stage';

/** The events that browsers accept as a user gesture for starting audio. */
const PRESSES = ['pointerup', 'touchend', 'click', 'keydown'];

/** Events that seem to be older come from a browser that gives them a clock of their own. */
const MOST_DELAY_MS = 10_000;

/** Feeds the mouse to the stage, or the latest finger, unless an earlier one drags or holds something. */
export function followPointer(canvas: HTMLCanvasElement): void {
  let finger = -1;
  /** The finger before may go on resting. It must not close the keyboard when it lifts (see `PageKeyboard`). */
  const follow = (pointerId: number) => {
    if (canvas.hasPointerCapture(finger)) canvas.releasePointerCapture(finger);
    finger = pointerId;
  };
  const listen = (event: string, handle: (x: number, y: number, event: PointerEvent) => void) =>
    canvas.addEventListener(event, each => {
      const pointer = each as PointerEvent;
      const { isPrimary, pointerId, pointerType } = pointer;
      // A finger is primary if no other one rests on the screen.
      if (event === 'pointerdown' && (isPrimary || !touch.isBusy)) follow(pointerId);
      if (pointerId !== finger && pointerType !== 'mouse') return;
      handle(pointer.offsetX / stage.clientScale, pointer.offsetY / stage.clientScale, pointer);
    });
  listen('pointerdown', (x, y, { button, pointerId, timeStamp }) => {
    if (button !== 0) return;
    // Keeps receiving the press's events outside the window.
    canvas.setPointerCapture(pointerId);
    const delay = pressTime() - timeStamp;
    touch.down(x, y, delay > 0 && delay < MOST_DELAY_MS ? timeStamp : undefined);
  });
  listen('pointermove', (x, y) => touch.move(x, y));
  // Of several buttons of a mouse, the last one that is released sends it.
  listen('pointerup', (x, y) => touch.up(x, y));
  listen('pointercancel', () => touch.leave());
  // A lifted finger also fires `pointerleave`, but its press has already ended.
  listen('pointerleave', (_x, _y, { pointerType }) => pointerType === 'mouse' && touch.leave());

  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.addEventListener(
    'wheel',
    event => touch.wheel(event.deltaX / stage.clientScale, event.deltaY / stage.clientScale),
    { passive: true },
  );
  for (const press of PRESSES) addEventListener(press, () => speaker.open(), { capture: true, passive: true });
}
