/** A build from a warm cache is done before the first line. */
const INTERVAL_MS = 2000;

/** Returns a listener that prints how far the drawing has come, at most once in each interval. */
export function showProgress(): (done: number, all: number) => void {
  let last = performance.now();
  return (done, all) => {
    if (performance.now() - last < INTERVAL_MS) return;
    last = performance.now();
    console.log(`drawing pictures, models and sounds: ${done} of ${all}`);
  };
}
