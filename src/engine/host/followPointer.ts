import { pressTime } from '../input/subjects';
import { PAUSE_MS } from '../input/TapRule';
import { speaker } from '../sound/speaker';
import { timers } from '../time';
import { stage, touch } from './stage';

/** The events that browsers accept as a user gesture for starting audio. */
const PRESSES = ['pointerup', 'touchend', 'click', 'keydown'];

/** Events that seem to be older come from a browser that gives them a clock of their own. */
const MOST_DELAY_MS = 10_000;

/** When the finger did it: a busy game hears of it late. */
function timeOf({ timeStamp }: PointerEvent): number {
  const now = pressTime();
  return timeStamp < now && timeStamp > now - MOST_DELAY_MS ? timeStamp : now;
}

/**
 * Feeds the mouse to the stage, or the latest finger, unless an earlier one drags or holds something.
 *
 * Of two quick thumbs, one often presses before the other has lifted. It then waits for that, so that both tap.
 */
export function followPointer(canvas: HTMLCanvasElement): void {
  let finger = -1;
  /** What other fingers have done since. */
  const waiting: (() => void)[] = [];
  const goOn = () => {
    for (const hear of waiting.splice(0)) hear();
  };
  /** The finger before may go on resting. It must not close the keyboard when it lifts (see `PageKeyboard`). */
  const follow = (pointerId: number) => {
    if (pointerId !== finger && canvas.hasPointerCapture(finger)) canvas.releasePointerCapture(finger);
    finger = pointerId;
  };
  const listen = (event: string, handle: (x: number, y: number, event: PointerEvent) => void) =>
    canvas.addEventListener(event, each => {
      const pointer = each as PointerEvent;
      const { isPrimary, pointerId, pointerType, offsetX, offsetY } = pointer;
      // Keeps receiving the press's events outside the window.
      if (event === 'pointerdown') canvas.setPointerCapture(pointerId);
      const hear = () => {
        // A finger is primary if no other one rested on the screen when it came.
        if (event === 'pointerdown' && (isPrimary || !touch.isBusy)) follow(pointerId);
        if (pointerId !== finger && pointerType !== 'mouse') return;
        handle(offsetX / stage.clientScale, offsetY / stage.clientScale, pointer);
      };
      if (isPrimary || pointerId === finger) hear();
      else {
        waiting.push(hear);
        timers.once(PAUSE_MS, waiting, goOn);
      }
      if (!touch.mayTapAt(timeOf(pointer))) goOn();
    });
  listen('pointerdown', (x, y, pointer) => {
    if (pointer.button === 0) touch.down(x, y, timeOf(pointer));
  });
  listen('pointermove', (x, y) => touch.move(x, y));
  // Of several buttons of a mouse, the last one that is released sends it.
  listen('pointerup', (x, y) => touch.up(x, y));
  listen('pointercancel', () => touch.leave());
  // The mouse hovers no longer over the canvas, or was released while another window was in front.
  for (const event of ['pointerleave', 'lostpointercapture'])
    listen(event, (_x, _y, { pointerType }) => pointerType === 'mouse' && touch.leave());

  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.addEventListener('wheel', event => {
    // The browser zooms the page.
    if (event.ctrlKey) return;
    // On a trackpad, a swipe sideways also leads back to the page before the game. But it has to move a zoomed page.
    if (event.deltaX && window.visualViewport?.scale === 1) event.preventDefault();
    touch.wheel(event.deltaX / stage.clientScale, event.deltaY / stage.clientScale);
  });
  for (const press of PRESSES) addEventListener(press, () => speaker.open(), { capture: true, passive: true });
}
