import { vi } from 'vitest';
import { clock } from '#engine';
import { poses } from '#engine/time/index';
import { settle } from './network';

/** Every test file starts on a Wednesday at 10:00 local time, far from any daily or weekly reset. */
const START = new Date(2027, 0, 6, 10);
/** The server gets a turn after each slice of game time. */
const SLICE_MS = 100;
const WAIT_LIMIT_MS = 10_000;

/** Skeletons take their poses for a drawing. In these tests that is once for each `pass`, not for each slice. */
const takePoses = poses.step.bind(poses);

/** From now on the date and the server's one-second tick move only with the game's clock. */
export function freezeTime(): void {
  vi.useFakeTimers({ now: START, toFake: ['Date', 'setInterval', 'clearInterval'] });
  poses.step = () => {};
}

/** Moves the clocks of client and server on, with no turn for either to answer. */
export function skip(ms: number): void {
  vi.advanceTimersByTime(ms);
  clock.tick(ms);
}

/** Lets game time pass, on the client and on the server. */
export async function pass(ms: number): Promise<void> {
  await settle();
  for (let left = ms; left > 0; left -= SLICE_MS) {
    const slice = Math.min(left, SLICE_MS);
    skip(slice);
    await settle();
  }
  takePoses();
}

/** Lets game time pass until `find` returns something, and returns that. After `limitMs` it fails with `describe()`. */
export async function until<T>(
  find: () => T,
  limitMs = WAIT_LIMIT_MS,
  describe = () => `still false: ${find}`,
): Promise<NonNullable<T>> {
  await settle();
  for (let passed = 0; ; passed += SLICE_MS) {
    const found = find();
    if (found) return found;
    if (passed >= limitMs) throw new Error(`After ${limitMs / 1000} s of game time, ${describe()}`);
    await pass(SLICE_MS);
  }
}
