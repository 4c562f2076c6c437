import { speaker } from '../sound/speaker';
import { Pace } from './Pace';
import { stage } from './stage';

/** How often a hidden game is woken, in milliseconds. */
const WAKE = 1000;

/**
 * Steps and draws the game with the screen, and goes on without drawing while it is hidden. The host calls what
 * this answers whenever it hides or shows the game.
 */
export function keepTime(isHidden: () => boolean): () => void {
  const pace = new Pace(performance.now());
  const draw = (now: number) => {
    // Asked for first: a fault in the game must not stop its time.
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
