import { Clock } from './Clock';
import { Later } from './Later';
import { Timers } from './Timers';
import { Tweens } from './Tweens';
import { UpdateList } from './UpdateList';

export const timers = new Timers();
export const tweens = new Tweens();
/** Scripts that want to be called every step. */
export const updates = new UpdateList();
/** Skeletons, timelines, particles: what plays by itself. */
export const animations = new UpdateList();
export const later = new Later();
/** Lists that have to put their cells right before the next drawing. Their cells may hold lists again. */
export const layouts = new Later();

export const clock = new Clock([timers, tweens, updates, animations, later, layouts, layouts, layouts]);

/** Ends every timer, tween and put-off call of an owner. */
export function forget(owner: object): void {
  timers.clearAll(owner);
  tweens.clearAll(owner);
  later.clearAll(owner);
  layouts.clearAll(owner);
}
