import type { Skeleton } from '#engine';

/**
 * Runs a function the next time that a skeleton passes a label. Listen only for the labels of the clip that plays:
 * a skeleton whose file is missing reports every label that has a listener when its stand-in clip ends.
 */
export function onceAt(skeleton: Skeleton, label: string, run: () => void): void {
  const listener = () => {
    skeleton.off(`label ${label}`, skeleton, listener);
    run();
  };
  skeleton.onLabel(label, skeleton, listener);
}
