import { speaker } from '../sound/speaker';
import { poses } from '../time';
import { FrameTimer } from './FrameTimer';
import { stage } from './stage';

/** Between updates of a hidden game. */
const WAKE_MS = 1000;

/**
 * Runs the frame loop, and keeps the clock going without drawing while hidden. The host calls the returned function
 * whenever it hides or shows the game.
 */
export function runFrameLoop(isHidden: () => boolean): () => void {
  const timer = new FrameTimer(performance.now());
  const draw = (now: number) => {
    // Requested first, so that an exception in the game does not stop the loop.
    requestAnimationFrame(draw);
    timer.draw(now);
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
