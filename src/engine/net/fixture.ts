import { vi } from 'vitest';
import { clock } from '../time';

const SLICE_MS = 100;

/** Lets game time pass, and the device's time with it. */
export function pass(ms: number): void {
  for (let left = ms; left > 0; left -= SLICE_MS) {
    const slice = Math.min(left, SLICE_MS);
    vi.setSystemTime(Date.now() + slice);
    clock.tick(slice);
  }
}
