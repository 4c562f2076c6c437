import { speaker } from '../sound/speaker';
import { stage, touch } from './stage';

/** The events that browsers accept as a user gesture for starting audio. */
const PRESSES = ['pointerup', 'touchend', 'click', 'keydown'];

/** Feeds the mouse to the stage, or the latest finger, unless an earlier one drags or holds something. */
export function followPointer(canvas: HTMLCanvasElement): void {
  let finger: number;
  const counts = ({ type, isPrimary, pointerId, pointerType }: PointerEvent): boolean => {
    // A finger is primary if no other one rests on the screen.
    if (type === 'pointerdown' && (isPrimary || !touch.isBusy)) finger = pointerId;
    return pointerId === finger || pointerType === 'mouse';
  };
  const listen = (event: string, handle: (x: number, y: number, event: PointerEvent) => void) =>
    canvas.addEventListener(event, each => {
      const pointer = each as PointerEvent;
      if (counts(pointer)) handle(pointer.offsetX / stage.clientScale, pointer.offsetY / stage.clientScale, pointer);
    });
  listen('pointerdown', (x, y, { button, pointerId, timeStamp }) => {
    if (button !== 0) return;
    // Keeps receiving the press's events outside the window.
    canvas.setPointerCapture(pointerId);
    touch.down(x, y, timeStamp);
  });
  listen('pointermove', (x, y) => touch.move(x, y));
  listen('pointerup', (x, y, { button }) => button === 0 && touch.up(x, y));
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
