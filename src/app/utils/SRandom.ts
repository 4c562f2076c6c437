/** A seeded random generator: the same seed gives the same numbers. */
export class SRandom {
  constructor(public randSeed = 1000) {}

  /** From 0 up to, but never, 1. */
  next(): number {
    this.randSeed = (this.randSeed * 9301 + 49297) % 233280;
    return this.randSeed / 233280;
  }

  /** From 1 to n. */
  random(n: number): number {
    return Math.ceil(this.next() * n);
  }

  range(from: number, to: number): number {
    return this.random(to - from) + from;
  }
}
