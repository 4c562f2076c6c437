import { speaker } from '../sound/speaker';
import { Pace } from './Pace';
import { stage } from './stage';

/** How often a hidden page is woken, in milliseconds. */
const WAKE = 1000;

/** Steps and draws the game with the screen, goes on without drawing while the page is hidden, and tells the stage. */
export function keepTime(): void {
  const pace = new Pace(performance.now());
  const draw = (now: number) => {
    // Asked for first: a fault in the game must not stop its time.
    requestAnimationFrame(draw);
    pace.draw(now);
    stage.render();
  };
  requestAnimationFrame(draw);

  const sleep = () => pace.sleep(performance.now());
  setInterval(() => document.hidden && sleep(), WAKE);
  document.addEventListener('visibilitychange', () => {
    sleep();
    speaker.resting = document.hidden;
    stage.emit(document.hidden ? 'hidden' : 'shown');
  });
  addEventListener('focus', () => stage.emit('focus'));
  addEventListener('blur', () => stage.emit('blur'));
}
