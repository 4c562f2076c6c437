import { Color } from 'three';
import { type Point, plate, type Rows, read, sized, stack, tube, v } from '../clay/piece';
import { LIVERIES } from '../livery';
import type { Bloom } from './biomes';
import type { Land } from './Land';

/** Scales the widths of rings by random factors, for irregular shapes. */
const rough = (land: Land, rings: Rows, least: number, most: number): number[][] =>
  read(rings).map(ring => ring.map((value, i) => (i ? value * land.random(least, most) : value)));

export function rock(land: Land, x: number, z: number, size: number): void {
  const colour = land.one(land.biome.stones);
  const rings = rough(land, '-.2 .5 .45, .15 .55 .5, .42 .34 .36, .55 .12', 0.85, 1.15);
  const body = stack(rings, 6, 2.4, land.random());
  const turn: Point = [land.random(-8, 8), land.random(0, 360), land.random(-8, 8)];
  land.add(body, { colour }, { at: [x, land.height(x, z), z], turn, size }, { crease: 20 });
}

/** A standing stone with the glowing sign of a camp. */
export function menhir(land: Land, camp: number, [x, z, height, lean]: number[]): void {
  const y = land.height(x, z);
  const h = height;
  const body = stack(
    `-.3 .42 .3, .1 .44 .3, ${h * 0.6} .38 .26, ${h * 0.92} .28 .2 0 .03, ${h} .12 .1 0 .05`,
    7,
    3,
    0.5,
  );
  const colour = ['#8d9470', '#a9a09c', '#b5aca6', '#c3bab0'];
  land.add(body, { colour }, { at: [x, y, z], turn: [0, -x * 7, lean] }, { crease: 25 });
  const { sign, glow } = LIVERIES[camp];
  const place = { at: [x, y + h * 0.6, z + 0.27] as Point, turn: [-5, -x * 7, lean] as Point };
  land.add(plate(sized(sign, 0.5), 0.03, 0.25), { colour: [glow, '#ffffff'], glow: 0.85 }, place, {
    crease: 50,
    ink: 0,
  });
  land.clay.lamps.push({ at: v(x, y + h * 0.5, z + 0.7), colour: new Color(glow).multiplyScalar(1.6), reach: 1.3 });
}

export function bush(land: Land, x: number, z: number, size: number, [below, above, blossom]: Bloom): void {
  for (let i = 0; i < 3; i++) {
    const at: Point = [x + (i - 1) * 0.42 * size, land.height(x, z), z + land.random(-0.2, 0.2) * size];
    const big = size * (i === 1 ? 1.1 : 0.8);
    const body = stack('-.1 .34, .14 .42, .36 .3, .48 .06', 8, 2, land.random());
    land.add(body, { colour: [below, above, above] }, { at, size: big }, { crease: 50, ink: 1.3 });
    for (let flower = 0; flower < 9; flower++) {
      const angle = flower * 2.4 + i;
      const r = 0.12 + 0.28 * (flower / 9);
      const side = Math.cos(angle) * r;
      const front = Math.sin(angle) * r;
      const spot: Point = [at[0] + side * big, at[1] + (0.44 - r * r * 1.7) * big, at[2] + front * big];
      const colour = flower % 3 ? blossom : '#f6d0f4';
      const turn: Point = [front * 130, 0, -side * 130];
      land.add(stack('-.02 .03, .05 .075, .12 0', 5), { colour }, { at: spot, turn, size: big }, { ink: 0 });
    }
  }
}

export function pine(land: Land, x: number, z: number, size: number): void {
  const y = land.height(x, z);
  const [underside, ...shades] = land.biome.needles;
  land.add(stack('-.2 .16, 1 .1', 6), { colour: '#6b4a3c' }, { at: [x, y, z], size });
  for (let i = 0; i < 4; i++) {
    const cone = stack(`0 .2, .02 ${0.95 - i * 0.2}, .8 0`, 8, 2, i * 0.4);
    const colour = [underside, land.one(shades)];
    land.add(cone, { colour }, { at: [x, y + (0.6 + i * 0.55) * size, z], size }, { crease: 25 });
  }
}

/** Position of a post's lantern, which hangs on the side of the circle. */
export const lampAt = (x: number, z: number): Point => [x - Math.sign(x) * 0.34, 1.5, z];

export function lamp(land: Land, x: number, z: number): void {
  const y = land.height(x, z);
  const side = -Math.sign(x);
  const post = read('0 -.1 0, 0 1.5 0, .1 1.75 0, .34 1.78 0').map(([a, b, c]) => [a * side, b, c]);
  land.add(tube(post, '.06, .045, .04, .03', 5), { colour: '#4a3a4c' }, { at: [x, y, z] });
  const [lampX] = lampAt(x, z);
  const lantern = stack('-.22 .06, -.18 .11, .06 .14, .1 .18, .24 .02', 6);
  const colour = ['#4a3a4c', '#ffd680', '#4a3a4c', '#5c485c'];
  land.add(lantern, { colour, glow: 0.75 }, { at: [lampX, y + 1.5, z] });
  land.clay.lamps.push({ at: v(lampX, y + 1.45, z), colour: new Color(3, 1.5, 0.3), reach: 2.6 });
}
