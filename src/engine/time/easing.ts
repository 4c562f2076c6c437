/** Elapsed time, start value, total change, duration: returns the current value. */
export type Ease = (t: number, b: number, c: number, d: number) => number;
type Curve = (x: number) => number;

/** Derives the in, out and in-out forms from an ease-in curve. */
const family = (curve: Curve) => ({
  in: ((t, b, c, d) => b + c * curve(t / d)) as Ease,
  out: ((t, b, c, d) => b + c * (1 - curve(1 - t / d))) as Ease,
  inOut: ((t, b, c, d) => {
    const x = (2 * t) / d;
    return b + c * (x < 1 ? curve(x) / 2 : 1 - curve(2 - x) / 2);
  }) as Ease,
});

const power = (n: number) => family(x => x ** n);

const bounceOut: Curve = x => {
  if (x < 1 / 2.75) return 7.5625 * x * x;
  if (x < 2 / 2.75) return 7.5625 * (x - 1.5 / 2.75) ** 2 + 0.75;
  if (x < 2.5 / 2.75) return 7.5625 * (x - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (x - 2.625 / 2.75) ** 2 + 0.984375;
};

export const easing = {
  linear: ((t, b, c, d) => b + (c * t) / d) as Ease,
  quad: power(2),
  cubic: power(3),
  quart: power(4),
  quint: power(5),
  strong: power(5),
  sine: family(x => 1 - Math.cos((x * Math.PI) / 2)),
  expo: family(x => (x === 0 ? 0 : 2 ** (10 * (x - 1)))),
  circ: family(x => 1 - Math.sqrt(Math.max(0, 1 - x * x))),
  back: family(x => x * x * (2.70158 * x - 1.70158)),
  elastic: family(x => (x === 0 || x === 1 ? x : -(2 ** (10 * (x - 1))) * Math.sin(((x - 1.075) * 2 * Math.PI) / 0.3))),
  bounce: family(x => 1 - bounceOut(1 - x)),
};
