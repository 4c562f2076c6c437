import { Color } from 'three';
import { CAMP_STYLES } from '../campStyles';
import { type Point, parseRows, plate, type Rows, scaled, stack, tube, vec3 } from '../mesh/piece';
import type { BushColours } from './biomes';
import type { FieldBuilder } from './FieldBuilder';

/** Scales the widths of rings by random factors, for irregular shapes. */
const rough = (field: FieldBuilder, rings: Rows, least: number, most: number): number[][] =>
  parseRows(rings).map(ring => ring.map((value, i) => (i ? value * field.random(least, most) : value)));

export function rock(field: FieldBuilder, x: number, z: number, size: number): void {
  const colour = field.pick(field.biome.stones);
  const rings = rough(field, '-.2 .5 .45, .15 .55 .5, .42 .34 .36, .55 .12', 0.85, 1.15);
  const body = stack(rings, 6, 2.4, field.random());
  const turn: Point = [field.random(-8, 8), field.random(0, 360), field.random(-8, 8)];
  field.add(body, { colour }, { at: [x, field.height(x, z), z], turn, size }, { crease: 20 });
}

/** A standing stone with the glowing emblem of a camp. */
export function menhir(field: FieldBuilder, camp: number, [x, z, height, lean]: number[]): void {
  const y = field.height(x, z);
  const h = height;
  const body = stack(
    `-.3 .42 .3, .1 .44 .3, ${h * 0.6} .38 .26, ${h * 0.92} .28 .2 0 .03, ${h} .12 .1 0 .05`,
    7,
    3,
    0.5,
  );
  const colour = ['#8d9470', '#a9a09c', '#b5aca6', '#c3bab0'];
  field.add(body, { colour }, { at: [x, y, z], turn: [0, -x * 7, lean] }, { crease: 25 });
  const { emblem, glow } = CAMP_STYLES[camp];
  const place = { at: [x, y + h * 0.6, z + 0.27] as Point, turn: [-5, -x * 7, lean] as Point };
  field.add(plate(scaled(emblem, 0.5), 0.03, 0.25), { colour: [glow, '#ffffff'], glow: 0.85 }, place, {
    crease: 50,
    ink: 0,
  });
  field.mesh.lamps.push({ at: vec3(x, y + h * 0.5, z + 0.7), colour: new Color(glow).multiplyScalar(1.6), reach: 1.3 });
}

export function bush(
  field: FieldBuilder,
  x: number,
  z: number,
  size: number,
  [below, above, blossom]: BushColours,
): void {
  for (let i = 0; i < 3; i++) {
    const at: Point = [x + (i - 1) * 0.42 * size, field.height(x, z), z + field.random(-0.2, 0.2) * size];
    const big = size * (i === 1 ? 1.1 : 0.8);
    const body = stack('-.1 .34, .14 .42, .36 .3, .48 .06', 8, 2, field.random());
    field.add(body, { colour: [below, above, above] }, { at, size: big }, { crease: 50, ink: 1.3 });
    for (let flower = 0; flower < 9; flower++) {
      const angle = flower * 2.4 + i;
      const r = 0.12 + 0.28 * (flower / 9);
      const side = Math.cos(angle) * r;
      const front = Math.sin(angle) * r;
      const spot: Point = [at[0] + side * big, at[1] + (0.44 - r * r * 1.7) * big, at[2] + front * big];
      const colour = flower % 3 ? blossom : '#f6d0f4';
      const turn: Point = [front * 130, 0, -side * 130];
      field.add(stack('-.02 .03, .05 .075, .12 0', 5), { colour }, { at: spot, turn, size: big }, { ink: 0 });
    }
  }
}

export function pine(field: FieldBuilder, x: number, z: number, size: number): void {
  const y = field.height(x, z);
  const [underside, ...shades] = field.biome.needles;
  field.add(stack('-.2 .16, 1 .1', 6), { colour: '#6b4a3c' }, { at: [x, y, z], size });
  for (let i = 0; i < 4; i++) {
    const cone = stack(`0 .2, .02 ${0.95 - i * 0.2}, .8 0`, 8, 2, i * 0.4);
    const colour = [underside, field.pick(shades)];
    field.add(cone, { colour }, { at: [x, y + (0.6 + i * 0.55) * size, z], size }, { crease: 25 });
  }
}

/** Position of a post's lantern, which hangs on the side of the circle. */
export const lampPosition = (x: number, z: number): Point => [x - Math.sign(x) * 0.34, 1.5, z];

export function lamp(field: FieldBuilder, x: number, z: number): void {
  const y = field.height(x, z);
  const side = -Math.sign(x);
  const post = parseRows('0 -.1 0, 0 1.5 0, .1 1.75 0, .34 1.78 0').map(([a, b, c]) => [a * side, b, c]);
  field.add(tube(post, '.06, .045, .04, .03', 5), { colour: '#4a3a4c' }, { at: [x, y, z] });
  const [lampX] = lampPosition(x, z);
  const lantern = stack('-.22 .06, -.18 .11, .06 .14, .1 .18, .24 .02', 6);
  const colour = ['#4a3a4c', '#ffd680', '#4a3a4c', '#5c485c'];
  field.add(lantern, { colour, glow: 0.75 }, { at: [lampX, y + 1.5, z] });
  field.mesh.lamps.push({ at: vec3(lampX, y + 1.45, z), colour: new Color(3, 1.5, 0.3), reach: 2.6 });
}
