import { drawEyes } from '../hero/eyes';
import { FacePaint } from '../hero/FacePaint';
import { adder } from '../mesh/adder';
import type { Paint } from '../mesh/MeshBuilder';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { both, onSide, type Point, parseRows, plate, type Rows, stack, transformed, tube } from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { EYES, legs, plain, type Quadruped, SPINE } from './body';

const MOSS = ['#7fa64a', '#56803c'];
const HEATHER = ['#b884dc', '#8458b0'];

export const HART: Quadruped = {
  leg: 0.62,
  track: 0.19,
  thick: 1,
  coat: '#b0703f',
  hoof: '#5f3626',
  sock: '#f6e2b8',
};

/** A stag with lights on its antlers, a collar and a saddle of moss and heather. */
export function hart(): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const { coat, hoof: dark, sock: pale } = HART;
  legs(mesh, HART);

  const trunk = '0 .84 -.74, 0 .9 -.6, 0 .84 -.2, 0 .88 .16, 0 .96 .4, 0 .98 .5';
  const hide = (at: { z: number }, normal: { y: number }) =>
    normal.y < -0.5 ? pale : normal.y > 0.75 && at.z < 0.1 ? '#9a5c34' : coat;
  mesh.add(tube(trunk, '.08, .25, .26 .25, .29 .31, .22 .25, .08', 10), SPINE, { colour: hide });
  mesh.add(
    tube('0 .86 .3, 0 1.1 .46, 0 1.32 .54', '.2 .22, .15 .17, .13', 8),
    blend('Chest', 'Head', 0.95, 1.15),
    plain(coat),
  );

  const rings = '-.25 .13 .14 .03, -.14 .26 .23, .08 .31 .27 -.01, .2 .26 .23 -.02, .29 .08';
  const skull = transformed(stack(rings, 12, 2.2, 0), { at: [0, 1.44, 0.56] });
  mesh.add(skull, 'Head', plain(coat), { crease: 60 });
  const snout = tube('0 1.4 .7, 0 1.33 .9, 0 1.3 .99, 0 1.3 1.02', '.14 .13, .115 .1, .085 .07, .03', 8);
  add(snout, 'Head', plain([pale, pale, dark]));
  drawEyes(new FacePaint(mesh, skull), { ...EYES, iris: '#ff8fe0', x: 0.18, y: 1.47, size: 0.9, shut: 1.45 });

  both(s => {
    const ear = onSide('.24 1.56 .5, .44 1.6 .48, .62 1.52 .46', s);
    add(tube(ear, '.05 .03, .11 .03, 0', 5, [0, 1, 0]), 'Head', { colour: coat, to: pale });
    const twig = (path: Rows, r: number) => antler(add, onSide(path, s), r);
    twig('.12 1.68 .52, .3 1.88 .44, .5 2.06 .42, .56 2.36 .5', 0.06);
    twig('.26 1.84 .46, .26 2 .56, .22 2.12 .62, .24 2.26 .64', 0.042);
    twig('.46 2 .42, .62 2.04 .4, .74 2.12 .42, .8 2.24 .46', 0.038);
  });

  const leaf = plate('-.12 .06, .12 .06, .1 -.14, 0 -.26, -.1 -.14', 0.03, 0.25);
  for (let i = 0; i < 8; i++) {
    const angle = (i * Math.PI) / 4;
    const at: Point = [Math.sin(angle) * 0.2, 1.04 - Math.cos(angle) * 0.07, 0.42 + Math.cos(angle) * 0.2];
    add(leaf, 'Chest', plain(i % 2 ? MOSS : HEATHER), { at, turn: [-24, i * 45, 0] }, { crease: 30, ink: 0.6 });
  }
  const tuft = stack('-.05 .1, .04 .13, .14 .05, .17 0', 6);
  for (let i = 0; i < 5; i++) {
    const top = i === 2;
    const at: Point = [i % 2 ? 0.1 : -0.08, top ? 1.08 : 1.04, -0.58 + i * 0.13];
    const size = top ? 1.2 : 1;
    add(tuft, 'Hips', plain(i % 2 ? MOSS[0] : HEATHER[0]), { at, size }, { crease: 30, ink: 0.6 });
  }
  add(tube('0 .92 -.7, 0 .98 -.84, 0 .86 -.94', '.07, .09, 0', 6), 'Cape_1', plain(pale));
  return mesh;
}

/** One branch, with a light at its end. */
function antler(add: ReturnType<typeof adder>, path: Rows, r: number): void {
  const light: Paint = { colour: '#ff8fe0', to: '#ffffff', glow: 0.85 };
  const horn: Paint = { colour: '#8a6242', to: '#fbe9c0' };
  add(tube(path, `${r}, ${r * 0.85}, ${r * 0.6}, ${r * 0.35}`, 5, [0, 0, 1]), 'Head', horn);
  const [x, y, z] = parseRows(path).at(-1)!;
  add(stack('-.06 0, 0 .045, .1 0', 5), 'Head', light, { at: [x, y + 0.03, z] });
}
