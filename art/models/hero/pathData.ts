import { CubicBezierCurve, QuadraticBezierCurve, Vector2 } from 'three';

const NUMBERS: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, Q: 4, C: 6, Z: 0 };

/** The lines of a drawing's path data, as points. Each curve is cut into `steps`. Commands are absolute. */
export function linesOf(path: string, steps = 4): number[][][] {
  const lines: number[][][] = [];
  for (const [, command, values] of path.matchAll(/([A-Z])([^A-Z]*)/g)) {
    const numbers = (values.match(/-?[\d.]+/g) ?? []).map(Number);
    const size = NUMBERS[command];
    if (size === undefined) throw new Error(`Command ${command} of "${path}" is unknown.`);
    for (let i = 0; i < numbers.length; i += size) {
      if (command === 'M' && i === 0) lines.push([]);
      const line = lines[lines.length - 1];
      const [x, y] = line[line.length - 1] ?? [];
      const next = numbers.slice(i, i + size);
      if (command === 'H') line.push([next[0], y]);
      else if (command === 'V') line.push([x, next[0]]);
      else if (size === 2) line.push(next);
      else line.push(...curve([x, y, ...next], steps));
    }
  }
  return lines;
}

function curve(values: number[], steps: number): number[][] {
  const [a, b, c, d] = Array.from({ length: values.length / 2 }, (_, i) => new Vector2().fromArray(values, i * 2));
  const bent = d ? new CubicBezierCurve(a, b, c, d) : new QuadraticBezierCurve(a, b, c);
  return bent
    .getPoints(steps)
    .slice(1)
    .map(({ x, y }) => [x, y]);
}
