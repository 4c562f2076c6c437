import type { Later } from './Later';

/**
 * Runs long work in parts: the first at once, the others one in each frame. The work yields the size of each piece that
 * it has done, and a part ends when they reach `size`. A time limit instead would make tests depend on the machine.
 */
export function inParts(work: Iterator<number, void>, size: number, frames: Later): void {
  const run = (): void => {
    for (let left = size; left > 0; ) {
      const next = work.next();
      if (next.done) return;
      left -= next.value;
    }
    frames.call(work, run);
  };
  run();
}
