import type { Paint } from '../mesh/MeshBuilder';
import { type Point, plate, scaled, stack, tube } from '../mesh/piece';
import type { FieldBuilder } from './FieldBuilder';

const FAR = -8.4;
const WALL: Paint = { colour: ['#a59aa6', '#b4a9b0', '#bfb3b6'] };
const NIB = '0 -.5, .2 0, .15 .34, -.15 .34, -.2 0';
const MOUNTAINS = [
  [-9, -24, 7, 5],
  [9, -25, 8, 6],
  [0, -30, 12, 7],
  [17, -27, 8, 8],
  [-18, -27, 8, 8],
];

/** Two towers with pen-nib banners and an arch, at the end of the path. */
export function gate(field: FieldBuilder): void {
  const y = field.height(0, FAR);
  const place = (x: number, up: number, z = 0): { at: Point } => ({ at: [x, y + up, FAR + z] });
  for (const x of [1.7, -1.7]) {
    field.add(stack('-.4 .7, .2 .62, 2.1 .54, 2.15 .72, 2.5 .68', 8, 3), WALL, place(x, 0), { crease: 25 });
    field.add(stack('0 .82, 1.25 0', 8), { colour: '#8a62b4' }, place(x, 2.48), { crease: 25 });
  }
  const lean: { turn: Point } = { turn: [4, 0, 0] };
  const banner = plate('-.3 .6, .3 .6, .3 -.5, 0 -.75, -.3 -.5', 0.02, 0.1);
  const slit = plate('0 .09, .05 .04, .012 -.02, .012 -.3, -.012 -.3, -.012 -.02, -.05 .04', 0.012, 0);
  const window = plate('-.1 -.14, .1 -.14, .1 .08, 0 .2, -.1 .08', 0.02, 0.15);
  for (const x of [1.7, -1.7]) {
    const flat = { crease: 25, ink: 0 };
    field.add(banner, { colour: ['#6a3fb0', '#f0bd55'] }, { ...place(x, 1.15, 0.62), ...lean }, { crease: 25 });
    const nib = plate(scaled(NIB, 0.8), 0.015, 0.2);
    field.add(nib, { colour: ['#fbe9a0', '#d9a552'], glow: 0.3 }, { ...place(x, 1.22, 0.65), ...lean }, flat);
    field.add(slit, { colour: '#4a2a70' }, { ...place(x, 1.22, 0.67), ...lean }, flat);
    field.add(window, { colour: ['#ffdf90', '#4a3a58'], glow: 0.8 }, place(x, 2.32, 0.72), flat);
  }
  const arch = tube('-1.5 1.5 0, -.9 2.05 0, 0 2.3 0, .9 2.05 0, 1.5 1.5 0', '.26 .36', 5, [0, 0, 1], 3);
  field.add(arch, WALL, place(0, 0), { crease: 25 });
}

export function mountains(field: FieldBuilder): void {
  for (const [x, z, width, height] of MOUNTAINS) {
    const rings = [
      [-2, width],
      [height * 0.5, width * 0.62],
      [height * 0.85, width * 0.25],
      [height, width * 0.06],
    ].map(([y, r]) => [y, r * field.random(0.9, 1.1)]);
    const colour = ['#7f8fa0', '#8c8fb4', '#a79fc8'];
    field.add(stack(rings, 9, 2, field.random()), { colour }, { at: [x, 0, z] }, { crease: 20, ink: 0 });
  }
}
