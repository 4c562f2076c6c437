import { speaker } from '../sound/speaker';
import { Pace } from './Pace';
import { stage } from './stage';

/** Milliseconds between updates of a hidden game. */
const WAKE = 1000;

/**
 * Runs the frame loop, and keeps the clock going without drawing while hidden. The host calls the returned function
 * whenever it hides or shows the game.
 */
export function keepTime(isHidden: () => boolean): () => void {
  const pace = new Pace(performance.now());
  const draw = (now: number) => {
    // Requested first, so that an exception in the game does not stop the loop.
    requestAnimationFrame(draw);
    pace.draw(now);
    stage.render();
  };
  requestAnimationFrame(draw);

  const sleep = () => pace.sleep(performance.now());
  setInterval(() => isHidden() && sleep(), WAKE);
  return () => {
    sleep();
    speaker.resting = isHidden();
    stage.emit(isHidden() ? 'hidden' : 'shown');
  };
}
