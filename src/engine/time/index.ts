import { Clock } from './Clock';
import { inParts } from './inParts';
import { Later } from './Later';
import { Timers } from './Timers';
import { Tweens } from './Tweens';
import { UpdateList } from './UpdateList';

export const timers = new Timers();
/**
 * Time limits for answers from outside. While the clock catches up after a sleep, nothing can arrive, so a limit that is
 * set meanwhile counts from the end of the catch-up.
 */
export const timeouts = new Timers();
export const tweens = new Tweens();
/** Scripts that want to be called every step. */
export const updates = new UpdateList();
/** Skeletons, timelines and particles. */
export const animations = new UpdateList();
export const later = new Later();
/** Lists that must update their cells before the next frame. Cells may contain lists. */
export const layouts = new Later();
/** Once for each drawing, however many steps it catches up: poses of skeletons and 3D models, and parts of long work. */
export const poses = new Later();

export const clock = new Clock(
  [timers, tweens, updates, animations, later, layouts, layouts, layouts],
  poses,
  timeouts,
);

/** `inParts`, over the game's own frames. */
export const spread = (work: Iterator<number, void>, size: number): void => inParts(work, size, poses);

/** Cancels every timer, tween and deferred call of an owner. */
export function cancelAll(owner: object): void {
  timers.clearAll(owner);
  timeouts.clearAll(owner);
  tweens.clearAll(owner);
  later.clearAll(owner);
  layouts.clearAll(owner);
  poses.clearAll(owner);
}
