export const AEase = {
  /** Runs a little past its end and comes back; the common back ease goes farther. */
  backOut(t: number, b: number, c: number, d: number, overshoot = 1): number {
    const u = t / d - 1;
    return c * (u * u * ((overshoot + 1) * u + overshoot) + 1) + b;
  },
};
