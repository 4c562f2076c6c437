import { drawEyes } from '../hero/eyes';
import { FacePaint } from '../hero/FacePaint';
import { adder } from '../mesh/adder';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { both, parseRows, plate, stack, type Transform, transformed, tube } from '../mesh/piece';
import { EYES, legs, plain, type Quadruped, SPINE } from './body';

const GLOW = '#66f0cc';
const PALE = '#f0e4ee';

export const QUILLBACK: Quadruped = {
  leg: 0.36,
  track: 0.3,
  thick: 1.3,
  coat: '#75649a',
  hoof: '#352b52',
  sock: '#352b52',
};

/** A low beast in a coat of writing quills, whose inked nibs glow. */
export function quillback(): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const { coat, hoof: dark } = QUILLBACK;
  legs(mesh, QUILLBACK);

  const trunk = '0 .5 -.86, 0 .56 -.74, 0 .62 -.4, 0 .62 0, 0 .58 .36, 0 .56 .5';
  const hide = (_at: unknown, normal: { y: number }) => (normal.y < -0.35 ? PALE : coat);
  mesh.add(tube(trunk, '.1, .34 .3, .46 .42, .45 .4, .32 .3, .12', 10), SPINE, { colour: hide });
  const rings = '-.27 .14 .14 .04, -.17 .3 .26, .06 .35 .29, .2 .28 .24 -.02, .29 .08';
  const skull = transformed(stack(rings, 12, 2.2, 0), { at: [0, 0.74, 0.62] });
  const face = (at: { y: number }, normal: { z: number }) => (normal.z > 0.45 && at.y < 0.95 ? PALE : coat);
  mesh.add(skull, 'Head', { colour: face }, { crease: 60 });
  add(tube('0 .69 .8, 0 .65 1.02, 0 .67 1.13', '.14 .12, .09 .075, .03', 7), 'Head', plain(PALE));
  add(stack('-.05 .02, 0 .06 .05, .05 .03', 6), 'Head', { colour: dark, shine: 0.5 }, { at: [0, 0.69, 1.13] });
  drawEyes(new FacePaint(mesh, skull), { ...EYES, iris: GLOW, x: 0.19, y: 0.775, shut: 0.74 });
  both(s => {
    const ear = stack('-.02 .06 .03, .06 .11 .04, .15 .07 .02', 6);
    add(ear, 'Head', plain([coat, PALE]), { at: [0.27 * s, 0.95, 0.54], turn: [0, 0, -28 * s] });
  });
  for (let row = 0; row < 5; row++) quills(add, row);
  add(tube('0 .5 -.82, 0 .5 -.98, 0 .56 -1.1', '.09, .07, 0', 5), 'Cape_1', { colour: coat, to: dark });
  return mesh;
}

const QUILL = parseRows('0 0, .05 .16, .12 .3, .11 .5, .05 .66, 0 .74, -.05 .66, -.11 .5, -.12 .3, -.05 .16');
/** Outline with fewer points, for the quills at the sides. */
const SIMPLE = QUILL.filter((_, i) => i % 5 !== 1 && i % 5 !== 4);

/** Adds one row of quills across the back. They are larger towards the tail. */
function quills(add: ReturnType<typeof adder>, row: number): void {
  const count = 5 - (row % 2);
  const z = 0.3 - row * 0.25;
  const far = 0.36 + (row === 0 || row === 4 ? -0.05 : 0.02);
  const bone = z > -0.15 ? 'Chest' : 'Hips';
  for (let i = 0; i < count; i++) {
    const angle = (i - (count - 1) / 2) * 34;
    const way = (angle * Math.PI) / 180;
    const place: Transform = {
      at: [Math.sin(way) * far * 1.05, 0.62 + Math.cos(way) * far, z],
      turn: [-38 - row * 9, 0, -angle],
      size: 0.75 + row * 0.1 - Math.abs(angle) * 0.003,
    };
    const inked = (i + row) % 2 > 0;
    const colour = inked ? ['#fffaf0', '#f0bd55'] : ['#f0e6ff', '#6a58b8'];
    add(plate(Math.abs(angle) < 20 ? QUILL : SIMPLE, 0.035, 0.3), bone, { colour }, place, { crease: 30 });
    if (!inked) continue;
    const nib = stack('.64 .025, .74 .05, .88 0', 4);
    add(nib, bone, { colour: GLOW, to: '#ffffff', glow: 0.85 }, place, { crease: 20, ink: 0 });
  }
}
