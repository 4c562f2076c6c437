import { type Colour, dark, light } from '../../draw/colour';
import { line } from '../../draw/ink';
import { at, clipped, linear, path, type Svg } from '../../draw/svg';
import { type Knot, type Place, pathThrough } from './tube';

/** Width of the outlines of all parts. */
const EDGE = 2.5;

/** Path data in two tones, lit from the upper left. Its outline lies around it, so that sharp bends stay clean. */
export function lit(d: string, colour: Colour, depth = 3.4): Svg {
  const fill = linear([light(colour, 0.34), [0.5, colour], dark(colour, 0.12)], 62);
  return (
    path(d, line(EDGE * 2, dark(colour, 0.8))) +
    path(d, { fill: dark(colour, 0.4) }) +
    clipped(at(-depth, -depth * 0.8, path(d, { fill })), d)
  );
}

/** The outline around circles. */
export function hull(circles: readonly Knot[]): string {
  const points = circles.flatMap(({ x, y, r }) =>
    Array.from({ length: 20 }, (_, i): Place => {
      const angle = (i / 20) * Math.PI * 2;
      return { x: x + Math.cos(angle) * r, y: y + Math.sin(angle) * r };
    }),
  );
  points.sort((a, b) => a.x - b.x || a.y - b.y);
  const half = (from: readonly Place[]): Place[] => {
    const chain: Place[] = [];
    for (const next of from) {
      while (chain.length > 1 && turns(chain[chain.length - 2], chain[chain.length - 1], next) <= 0) chain.pop();
      chain.push(next);
    }
    return chain.slice(0, -1);
  };
  // In the direction of a tube's outline, so that both can be one path.
  return `${pathThrough([...half(points), ...half(points.reverse())].reverse())}Z`;
}

const turns = (a: Place, b: Place, c: Place): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
