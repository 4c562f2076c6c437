import { Color, MathUtils } from 'three';
import type { Colour } from '../../draw/colour';
import { emptyPiece, plate, stack, vec3 } from '../mesh/piece';
import type { FieldTheme } from './biomes';
import type { FieldBuilder } from './FieldBuilder';

const COLUMNS = 30;
const ROWS = 44;
/** Length of the stone circle relative to its width. */
export const CIRCLE_LENGTH = 1.16;

const hexOf = (colour: Color): Colour => `#${colour.getHexString()}`;

/** Colour of a gradient at a position from 0 to 1. */
function gradientAt(colours: readonly Colour[], share: number): Color {
  const at = share * (colours.length - 1);
  const i = Math.min(colours.length - 2, Math.floor(at));
  return new Color(colours[i]).lerp(new Color(colours[i + 1]), at - i);
}

/** Adds the ground's mesh, with a path that leads from the back to the circle. */
export function terrain(field: FieldBuilder): void {
  const ground = emptyPiece();
  for (let row = 0; row <= ROWS; row++) {
    for (let column = 0; column <= COLUMNS; column++) {
      const far = 11 - (row / ROWS) ** 1.25 * 42;
      const side = (column / COLUMNS - 0.5) * (13 + Math.max(0, -far) * 1.1);
      const x = side + (column % COLUMNS ? field.random(-0.14, 0.14) : 0);
      const z = far + (row % ROWS ? field.random(-0.14, 0.14) : 0);
      ground.points.push(vec3(x, field.height(x, z), z));
      ground.gradient.push(0);
    }
  }
  for (let row = 0; row < ROWS; row++) {
    for (let column = 0; column < COLUMNS; column++) {
      const a = row * (COLUMNS + 1) + column;
      const b = a + COLUMNS + 1;
      ground.triangles.push([a, a + 1, b], [a + 1, b + 1, b]);
      ground.bands.push(0, 0);
    }
  }
  const fromPath = (x: number, z: number) => (z > 0 ? 9 : Math.abs(x - Math.sin(z * 0.45) * 0.5) - 0.75);
  const colour = ({ x, z }: { x: number; z: number }): Colour => {
    const patch = field.noise(x * 0.7 + 4, z * 0.6) * 0.5 + 0.5 + field.random(-0.07, 0.07);
    const grass = gradientAt(field.biome.grass, MathUtils.clamp(patch, 0, 1));
    const trodden = 0.7 - fromPath(x, z) * 1.6 + field.random(-0.1, 0.1);
    if (field.distance(x, z) < 3.7) return field.biome.lawn;
    return hexOf(grass.lerp(new Color(field.biome.path), MathUtils.clamp(trodden, 0, 1)));
  };
  field.mesh.add(ground, '', { colour }, { crease: 35, ink: 0, open: true });
}

/** Inner radius, outer radius and number of stones. */
const RINGS = [
  [0.78, 1.5, 9],
  [1.56, 2.4, 14],
  [2.46, 3.28, 19],
  [3.34, 4.1, 23],
];

/** Four rings of flagstones around a star. */
export function stoneCircle(field: FieldBuilder<FieldTheme>): void {
  for (const [ring, [inner, outer, count]] of RINGS.entries()) {
    for (let i = 0; i < count; i++) {
      // Gaps in the outer ring, where stones have sunk into the grass.
      if (ring === 3 && field.random() < 0.16) continue;
      const gap = 0.035 / inner;
      const step = (Math.PI * 2) / count;
      const from = i * step + ring * 0.3;
      const radii = [inner + field.random(0, 0.03), outer - field.random(0, 0.05)];
      const colour = ring === 1 && i % 2 ? field.biome.inlay : field.pick(field.biome.stones);
      slab(field, radii, [from + gap, from + step - gap], colour, field.random(0.02, 0.05));
    }
  }
  field.add(
    stack('-.04 .72, .03 .7', 16),
    { colour: '#7f7898' },
    { size: [1, 1, CIRCLE_LENGTH] },
    { crease: 30, ink: 0 },
  );
  const star = Array.from({ length: 16 }, (_, i) => {
    const angle = (i * Math.PI) / 8;
    const r = i % 2 ? 0.2 : i % 4 ? 0.42 : 0.62;
    return [Math.sin(angle) * r, Math.cos(angle) * r * CIRCLE_LENGTH];
  });
  const gold = { colour: ['#ffe9b0', '#d9b56a'] };
  field.add(plate(star, 0.02, 0.3), gold, { turn: [-90, 0, 0], at: [0, 0.04, 0] }, { crease: 20, ink: 0 });
}

function slab(
  field: FieldBuilder<FieldTheme>,
  [inner, outer]: number[],
  [from, to]: number[],
  colour: Colour | Colour[],
  height: number,
) {
  const at = (r: number, angle: number) => [Math.sin(angle) * r, -Math.cos(angle) * r * CIRCLE_LENGTH];
  const line = [at(inner, from), at(inner, to), at(outer, to), at(outer, (from + to) / 2), at(outer, from)];
  const place = {
    turn: [-90, 0, 0] as [number, number, number],
    at: [0, height - 0.04, 0] as [number, number, number],
  };
  field.add(plate(line, 0.04, 0.06), { colour }, place, { crease: 30, ink: 0 });
}
