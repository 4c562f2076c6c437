import { packedAddress } from '#formats/atlas';
import type { Colour } from '../../draw/colour';
import type { Key, Motion, Piece, Shown } from '../skeleton';

/** Length of the looping animations in the city, in ms. */
export const LOOP = 6000;

/** Animated part of a building: its pieces, and their keyframes for one loop. */
export interface Part {
  pieces: Record<string, Piece>;
  moves: Motion['moves'];
}

export const join = (...parts: readonly Part[]): Part => ({
  pieces: Object.assign({}, ...parts.map(part => part.pieces)),
  moves: Object.assign({}, ...parts.map(part => part.moves)),
});

/** Address of a sprite in the city's atlas. */
export const own = (name: string): Shown => packedAddress('a__scene', `${name}.png`) as Shown;

/** Keyframes that go from one value to another and back, `times` times in `length` ms. */
export const sway = (from: number, to: number, times = 1, length = LOOP): Key[] => [
  [0, from],
  ...Array.from(
    { length: times * 2 },
    (_, i): Key => [((i + 1) * length) / (times * 2), i % 2 ? from : to, 'sine.inOut'],
  ),
];

type Point = readonly [share: number, value: number];
/** Values over one cycle. `share` is the part of the cycle, 0 to 1. Or the same as text: "0 .3, 1 1.5". */
export type Course = string | readonly Point[];
const pointsOf = (course: Course): readonly Point[] =>
  typeof course === 'string'
    ? course.split(',').map(point => point.trim().split(' ').map(Number) as [number, number])
    : course;

/** Keyframes of a repeating cycle that starts at the share `from`, so that copies can run out of phase. */
export function course(way: Course, from = 0, length = LOOP): Key[] {
  const points = pointsOf(way);
  const at = (share: number): number => {
    const next = points.findIndex(([place]) => place >= share);
    if (next <= 0) return points[0][1];
    const [[a, start], [b, end]] = [points[next - 1], points[next]];
    return start + ((end - start) * (share - a)) / (b - a);
  };
  // End and start of the cycle fall on the same time. One ms between them makes the value jump, not ease.
  const keys = points.map(
    ([share, value]): Key => [share === 1 ? (1 - from) * length - 1 : ((share - from + 1) % 1) * length, value],
  );
  const first = at(from);
  return [[0, first] as Key, ...keys.filter(([ms]) => ms > 0), [length, first] as Key].sort((a, b) => a[0] - b[0]);
}

/** Keyframes of `times` cycles in one loop. */
export const rounds = (times: number, way: Course): Key[] =>
  Array.from({ length: times }, (_, i) =>
    course(way, 0, LOOP / times)
      .slice(0, -1)
      .map(([ms, value]): Key => [ms + (i * LOOP) / times, value]),
  ).flat();

type Place = [x: number, y: number];

export const flag = (name: string, at: Place, colour: Colour, scale = 1): Part => ({
  pieces: { [name]: { picture: own('flag'), at, colour, scale, anchor: [0.03, 0.42] } },
  moves: { [name]: { scaleX: sway(scale, scale * 0.84, 5), turn: sway(-3, 5, 4) } },
});

/** A glow with pulsing opacity. */
export const shine = (name: string, at: Place, colour: Colour, scale: number, low = 0.35, times = 3): Part => ({
  pieces: { [`add_${name}`]: { picture: 'glow', at, colour, scale, alpha: low } },
  moves: { [`add_${name}`]: { alpha: sway(low, 0.95, times) } },
});

/** Copies of a sprite that rise by `high` units, grow and fade out, evenly out of phase. */
export function rising(
  name: string,
  picture: Shown,
  count: number,
  [x, y]: Place,
  high: number,
  style: Partial<Piece> = {},
): Part {
  const part: Part = { pieces: {}, moves: {} };
  const { scale = 1, alpha = 0.75 } = style;
  for (let i = 0; i < count; i++) {
    const from = i / count;
    const drift = ((i % 3) - 1) * 9;
    part.pieces[`${name}${i}`] = { picture, at: [x, y], ...style, alpha: 0 };
    part.moves[`${name}${i}`] = {
      x: course(`0 ${x}, 1 ${x + drift}`, from),
      y: course(`0 ${y}, 1 ${y - high}`, from),
      scale: course(`0 ${scale * 0.4}, 1 ${scale * 1.25}`, from),
      alpha: course(`0 0, 0.2 ${alpha}, 0.6 ${alpha * 0.6}, 1 0`, from),
    };
  }
  return part;
}

/** A bird or bat that flaps its wings along a path. */
export function flight(
  name: string,
  kind: 'bird' | 'bat',
  path: Partial<Record<'x' | 'y' | 'alpha', Course>>,
  from = 0,
  scale = 1,
): Part {
  const beats = Array.from({ length: 30 }, (_, i): Key => [(i * LOOP) / 30, own(`${kind}${(i % 2) + 1}`)]);
  const moves = Object.fromEntries(Object.entries(path).map(([what, way]) => [what, course(way, from)]));
  return {
    pieces: { [name]: { picture: own(`${kind}1`), scale } },
    moves: { [name]: { picture: beats, ...moves } },
  };
}
