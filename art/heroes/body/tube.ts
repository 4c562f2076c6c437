import { oneDecimal } from '../../draw/random';

export interface Place {
  x: number;
  y: number;
}
/** A place on the middle of a tube, and the tube's radius there. */
export interface Knot extends Place {
  r: number;
}
/** A point on the middle line. */
export interface Sample extends Knot {
  /** Unit vector along the tube. */
  along: Place;
}

const mixed = (a: Knot, b: Knot, share: number): Knot => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
  r: a.r + (b.r - a.r) * share,
});
/** Degrees between a direction and upwards. */
export const degreesOf = ({ x, y }: Place): number => (Math.atan2(x, -y) * 180) / Math.PI;
export const pathThrough = (places: readonly Place[]): string =>
  places.map(({ x, y }, i) => `${i ? 'L' : 'M'}${oneDecimal(x)} ${oneDecimal(y)}`).join('');

/** Points of a curve between two knots that are joined at a third. */
const STEPS = 7;
const CAP = 8;

/** What limbs, trunks, tails and sleeves are made of: a bent line with a breadth. */
export class Tube {
  readonly #samples: Sample[];

  /** `stiff` = how close to its knots the tube bends: 0 is a bow, 1 has corners. */
  constructor(knots: readonly Knot[], stiff = 0.45) {
    const points: Knot[] = [knots[0]];
    for (let i = 1; i < knots.length - 1; i++) {
      const own = knots[i];
      const reach = (1 - stiff) * 0.5;
      const before = mixed(own, knots[i - 1], i === 1 ? reach * 1.5 : reach);
      const after = mixed(own, knots[i + 1], i === knots.length - 2 ? reach * 1.5 : reach);
      for (let k = 0; k <= STEPS; k++) {
        const t = k / STEPS;
        points.push(mixed(mixed(before, own, t), mixed(own, after, t), t));
      }
    }
    points.push(knots[knots.length - 1]);
    this.#samples = points.map((point, i) => {
      const [from, to] = [points[Math.max(0, i - 1)], points[Math.min(points.length - 1, i + 1)]];
      const length = Math.hypot(to.x - from.x, to.y - from.y) || 1;
      return { ...point, along: { x: (to.x - from.x) / length, y: (to.y - from.y) / length } };
    });
  }

  /** The knot at a share of the length. */
  at(share: number): Sample {
    const lengths = [0];
    for (const [i, to] of this.#samples.entries())
      if (i) lengths.push(lengths[i - 1] + Math.hypot(to.x - this.#samples[i - 1].x, to.y - this.#samples[i - 1].y));
    const goal = share * lengths[lengths.length - 1];
    const next = Math.max(
      1,
      lengths.findIndex(length => length >= goal - 1e-6),
    );
    const [a, b] = [this.#samples[next - 1], this.#samples[next]];
    return { ...mixed(a, b, (goal - lengths[next - 1]) / (lengths[next] - lengths[next - 1] || 1)), along: b.along };
  }

  /** A piece of the tube, `wider` by some units. */
  part(from: number, to: number, wider = 0, flare = wider): Tube {
    const count = 8;
    return new Tube(
      Array.from({ length: count + 1 }, (_, i) => {
        const { x, y, r } = this.at(from + ((to - from) * i) / count);
        return { x, y, r: r + wider + ((flare - wider) * i) / count };
      }),
      0,
    );
  }

  /** The outline. Its ends are round, or cut straight. */
  outline(roundStart = true, roundEnd = true): string {
    const side = (sign: 1 | -1) => (one: Sample) => ({
      x: one.x - one.along.y * one.r * sign,
      y: one.y + one.along.x * one.r * sign,
    });
    const [first, last] = [this.#samples[0], this.#samples[this.#samples.length - 1]];
    const cap = ({ x, y, r, along }: Sample, back: 1 | -1): Place[] =>
      Array.from({ length: CAP - 1 }, (_, i) => {
        const angle = ((i + 1) / CAP) * Math.PI;
        const [aside, ahead] = [Math.cos(angle) * r * back, Math.sin(angle) * r * back];
        return { x: x - along.y * aside + along.x * ahead, y: y + along.x * aside + along.y * ahead };
      });
    const points = [
      ...this.#samples.map(side(1)),
      ...(roundEnd ? cap(last, 1) : []),
      ...this.#samples.map(side(-1)).reverse(),
      ...(roundStart ? cap(first, -1) : []),
    ];
    return `${pathThrough(points)}Z`;
  }

  /** A line along the tube. `aside` = -1 to 1, from one edge to the other. */
  streak(aside: number, from: number, to: number): string {
    const points = Array.from({ length: 7 }, (_, i) => {
      const { x, y, r, along } = this.at(from + ((to - from) * i) / 6);
      return { x: x + along.y * r * aside, y: y - along.x * r * aside };
    });
    return pathThrough(points);
  }

  /** A line across the tube, bent as the rim of a cuff. */
  across(share: number, bend = 0.35, wider = 0): string {
    const { x, y, r, along } = this.at(share);
    const half = r + wider;
    const end = (sign: number): string =>
      `${oneDecimal(x - along.y * half * sign)} ${oneDecimal(y + along.x * half * sign)}`;
    const middle = `${oneDecimal(x + along.x * half * bend * 2)} ${oneDecimal(y + along.y * half * bend * 2)}`;
    return `M${end(1)}Q${middle} ${end(-1)}`;
  }
}
