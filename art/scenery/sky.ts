/** Distant scenery: sky, light, clouds, mountains, mist. */
import { type Colour, dark, light, mix } from '../draw/colour';
import { stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, clip, group, linearXY, path, radialXY, rect, type Stop, type Svg, times } from '../draw/svg';

export type Point = readonly [x: number, y: number];
/** Straight lines from point to point, after an M. */
export const through = (points: readonly Point[]): string =>
  points.map(([x, y]) => `${oneDecimal(x)} ${oneDecimal(y)}`).join('L');

export const sky = (w: number, h: number, stops: readonly Stop[]): Svg =>
  rect(0, 0, w, h, 0, { fill: linearXY(0, 0, 0, h, stops) });

export const glow = (x: number, y: number, r: number, colour: Colour, opacity = 0.9): Svg =>
  circle(x, y, r, {
    fill: radialXY(x, y, r, [
      [0, colour, opacity],
      [0.35, colour, opacity * 0.45],
      [1, colour, 0],
    ]),
  });

export const mist = (w: number, y: number, h: number, colour: Colour, opacity = 0.7): Svg =>
  rect(0, y, w, h, 0, {
    fill: linearXY(0, y, 0, y + h, [
      [0, colour, 0],
      [0.6, colour, opacity],
      [1, colour, 0],
    ]),
  });

/** Light rays from one point. */
export function rays(x: number, y: number, r: number, colour: Colour, count = 9, opacity = 0.16, seed = 3): Svg {
  const random = rng(seed);
  const fill = radialXY(x, y, r, [
    [0, colour, opacity * 2],
    [1, colour, 0],
  ]);
  return times(count, i => {
    const angle = (2 * Math.PI * (i + random() * 0.6)) / count;
    const half = 0.05 + random() * 0.07;
    const tip = (a: number): string => `${oneDecimal(x + Math.cos(a) * r)} ${oneDecimal(y + Math.sin(a) * r)}`;
    return path(`M${x} ${y}L${tip(angle - half)}L${tip(angle + half)}Z`, { fill });
  });
}

export interface CloudStyle {
  colour?: Colour;
  under?: Colour;
  opacity?: number;
}
/** Cumulus cloud, `w` wide, with its flat base at y = 0. */
export function cloud(w: number, seed = 1, style: CloudStyle = {}): Svg {
  const { colour = '#ffffff', under = '#c3b4de', opacity } = style;
  const random = rng(seed);
  const puffs = Array.from({ length: 7 }, (_, i) => {
    const place = (i + 0.5) / 7;
    const rise = Math.sin(place * Math.PI);
    const r = w * (0.05 + 0.1 * rise + random() * 0.035);
    return { x: place * w, y: -r * 0.7 - rise * w * 0.05, r };
  });
  const top = Math.min(...puffs.map(({ y, r }) => y - r));
  const heap = (size: number, dx: number, dy: number): Svg =>
    puffs.map(({ x, y, r }) => circle(oneDecimal(x + r * dx), oneDecimal(y + r * dy), oneDecimal(r * size))).join('');
  const foot = Array.from({ length: 5 }, (_, i) =>
    circle(oneDecimal(w * (0.12 + i * 0.19)), oneDecimal(-w * 0.045), oneDecimal(w * 0.06)),
  ).join('');
  const lit: Stop[] = [
    [0, colour],
    [0.6, colour],
    [1, mix(colour, under, 0.6)],
  ];
  const flat = clip(rect(oneDecimal(-w * 0.1), oneDecimal(top - 9), oneDecimal(w * 1.2), oneDecimal(9 - top), 0));
  return group(
    [
      group(heap(1, 0, 0) + foot, { fill: linearXY(0, top, 0, 0, [mix(colour, under, 0.55), under]) }),
      group(heap(0.86, -0.1, -0.13), { fill: linearXY(0, top, 0, 0, lit) }),
    ],
    { opacity, clipPath: flat },
  );
}

/** A line of hills across the picture, filled down to `bottom`. */
export function ridge(
  w: number,
  y: number,
  height: number,
  seed: number,
  fill: string,
  bottom: number,
  step = 60,
): Svg {
  const random = rng(seed);
  const points: Point[] = [];
  for (let x = -step; x <= w + step; x += step * (0.7 + random() * 0.6)) points.push([x, y - random() * height]);
  // The random steps may end before the right edge.
  const [lastX, lastY] = points.at(-1)!;
  if (lastX < w) points.push([w, lastY]);
  let d = `M${oneDecimal(points[0][0])} ${oneDecimal(points[0][1])}`;
  for (let i = 1; i < points.length; i++) {
    const from = points[i - 1];
    const to = points[i];
    const middle = oneDecimal((from[0] + to[0]) / 2);
    d += `C${middle} ${oneDecimal(from[1])} ${middle} ${oneDecimal(to[1])} ${oneDecimal(to[0])} ${oneDecimal(to[1])}`;
  }
  return path(`${d}V${bottom}H${-step}Z`, { fill });
}

/** A mountain with a lit side, a dark side and snow. Its foot starts at 0,0. */
export function peak(w: number, h: number, colour: Colour, seed = 1, snow: Colour = '#fff6f0'): Svg {
  const top = w * (0.44 + rng(seed)() * 0.1);
  const left: Point[] = [
    [0, 0],
    [w * 0.16, -h * 0.28],
    [w * 0.25, -h * 0.4],
    [w * 0.36, -h * 0.72],
    [top, -h],
  ];
  const right: Point[] = [
    [top, -h],
    [top + w * 0.09, -h * 0.74],
    [w * 0.72, -h * 0.45],
    [w * 0.82, -h * 0.32],
    [w, 0],
  ];
  const spine: Point[] = [
    [top + w * 0.02, -h * 0.76],
    [top - w * 0.05, -h * 0.52],
    [top + w * 0.05, -h * 0.3],
    [top - w * 0.04, 0],
  ];
  const cap: Point[] = [
    [w * 0.33, -h * 0.66],
    [w * 0.36, -h * 0.72],
    [top, -h],
    [top + w * 0.09, -h * 0.74],
    [top + w * 0.05, -h * 0.7],
    [top + w * 0.02, -h * 0.78],
    [top - w * 0.03, -h * 0.66],
    [top - w * 0.07, -h * 0.74],
  ];
  return (
    path(`M${through([...left, ...spine])}Z`, {
      fill: linearXY(0, -h, 0, 0, [light(colour, 0.5), light(colour, 0.12)]),
    }) +
    path(`M${through([...right, ...spine.toReversed()])}Z`, {
      fill: linearXY(0, -h, 0, 0, [dark(colour, 0.16), colour]),
    }) +
    path(`M${through(cap)}Z`, { fill: snow, opacity: 0.9 })
  );
}

export const birds = (flock: readonly (readonly [x: number, y: number, scale: number])[], colour = '#3a3a6a'): Svg =>
  flock
    .map(([x, y, scale]) => at(x, y, stroke('M-12 -5C-7 -9 -2 -5 0 0C3 -6 8 -10 13 -7', colour, 2.8), scale))
    .join('');
