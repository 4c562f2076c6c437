import { speaker } from '../sound/speaker';
import { clock, poses } from '../time';
import { FrameTimer } from './FrameTimer';
import { stage, touch } from './stage';

/** Between updates of a hidden game. */
const WAKE_MS = 1000;

/**
 * Runs the frame loop, and keeps the clock going without drawing while hidden. The host calls the returned function
 * whenever it hides or shows the game.
 */
export function runFrameLoop(isHidden: () => boolean): () => void {
  const timer = new FrameTimer(performance.now());
  /** What the canvas shows. A fast display asks for more frames than the game has steps; a finger drags in all of them. */
  let shown = -1;
  // The canvas is empty then.
  stage.on('resize', timer, () => {
    shown = -1;
  });
  const draw = (now: number) => {
    // Requested first, so that an exception in the game does not stop the loop.
    requestAnimationFrame(draw);
    timer.draw(now);
    const changes = clock.steps + touch.moves;
    if (changes === shown) return;
    shown = changes;
    stage.render();
  };
  requestAnimationFrame(draw);

  const sleep = () => timer.sleep(performance.now());
  setInterval(() => {
    if (!isHidden()) return;
    sleep();
    // Long work leaves room for frames that nobody sees now.
    poses.finish();
  }, WAKE_MS);
  return () => {
    sleep();
    speaker.resting = stage.isHidden = isHidden();
    stage.emit(stage.isHidden ? 'hidden' : 'shown');
  };
}
