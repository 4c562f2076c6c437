export const LANES = 5;
const WEIGHT_LOSS = 0.1;

/** Chooses the lanes of bullet notices at random, with a bias against those used last. */
export class Lanes {
  /** The weight of each lane. They add up to 1. */
  readonly rate: number[] = Array(LANES).fill(1 / LANES);

  /** The lane, from 0, for a random number from 0 to 1. */
  choose(random: number): number {
    const { rate } = this;
    let lane = 0;
    for (let sum = rate[0]; lane < LANES - 1 && random >= sum; sum += rate[lane]) lane++;
    const loss = Math.min(WEIGHT_LOSS, rate[lane]);
    for (const i of rate.keys()) rate[i] += i === lane ? -loss : loss / (LANES - 1);
    return lane;
  }
}
