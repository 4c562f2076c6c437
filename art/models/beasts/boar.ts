import { type Colour, dark, light } from '../../draw/colour';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { type Point, stack, transformed, tube } from '../mesh/piece';
import { adder, both, legs, plain, type Quadruped, SPINE } from './body';
import { glare, horns } from './fierce';

export interface BoarLook {
  coat: Colour;
  /** The thorns of its mane. */
  mane: Colour;
  eyes: Colour;
}

export const BOAR: Quadruped = { leg: 0.46, track: 0.34, thick: 1.75, coat: '', hoof: '#3d2c3c', sock: '' };

/** Thorns along the spine: height, place along z, and size. */
const MANE = [
  [1.3, 0.52, 0.9],
  [1.42, 0.34, 1.15],
  [1.47, 0.12, 1.3],
  [1.4, -0.12, 1.2],
  [1.26, -0.36, 1.05],
  [1.1, -0.58, 0.85],
];

/** A huge boar with a mane of thorns. */
export function boar({ coat, mane, eyes }: BoarLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(coat, 0.3);
  const snout = light(coat, 0.35);
  legs(mesh, { ...BOAR, coat, sock: deep });

  const hide = (_at: unknown, { y }: { y: number }) => (y > 0.5 ? light(coat, 0.12) : y < -0.4 ? deep : coat);
  const trunk = '0 .66 -.92, 0 .74 -.8, 0 .78 -.42, 0 .88 .02, 0 .9 .34, 0 .84 .6, 0 .8 .7';
  mesh.add(
    tube(trunk, '.1, .34 .32, .45 .4, .54 .56, .5 .5, .34 .34, .1', 11),
    SPINE,
    { colour: hide },
    { crease: 24 },
  );
  const rings = '-.3 .2 .2 .1, -.14 .33 .3 .04, .08 .36 .32, .24 .27 .24 -.02, .32 .1';
  const skull = transformed(stack(rings, 12, 2.3), { at: [0, 0.86, 0.72] });
  mesh.add(skull, 'Head', { colour: hide }, { crease: 24 });
  add(tube('0 .78 .9, 0 .7 1.16, 0 .69 1.3', '.2 .17, .15 .13, .15 .13', 9), 'Head', plain(snout), {}, { crease: 30 });
  add(stack('-.02 .16 .14, .02 .16 .14, .045 .12 .1', 9), 'Head', plain('#e79a8e'), {
    at: [0, 0.69, 1.3],
    turn: [90, 0, 0],
  });
  add(stack('-.04 .3 .08, .03 .33 .11, .09 .2 .07', 7, 2.6), 'Head', plain(deep), {
    at: [0, 1.0, 0.95],
    turn: [14, 0, 0],
  });
  glare(mesh, skull, eyes, 0.18, 0.9, 1);
  horns(add, '.1 .64 1.14, .3 .62 1.2, .4 .76 1.24, .36 .98 1.2', '.07, .075, .055, 0', '#fff0d0');
  horns(add, '.2 .62 .98, .4 .6 .96, .5 .7 .98, .5 .84 .98', '.05, .05, .035, 0', '#fff0d0');
  both(s => {
    const ear = stack('-.02 .07 .03, .08 .12 .04, .24 0', 6);
    add(
      ear,
      'Head',
      plain([coat, light(coat, 0.3)]),
      { at: [0.3 * s, 1.1, 0.66], turn: [0, 0, -44 * s] },
      { crease: 20 },
    );
    add(stack('0 .03 .04, .02 0', 6), 'Head', plain(deep), { at: [0.06 * s, 0.69, 1.345], turn: [90, 0, 0] });
    for (const [y, z, size] of MANE) thorn([0.17 * s * size, y - 0.05, z - 0.04], -34 * s, size * 0.85);
  });
  for (const [y, z, size] of MANE) thorn([0, y, z], 0, size);
  add(
    tube('0 .8 -.88, 0 .92 -1.02, .08 .84 -1.1, .02 .72 -1.12', '.05, .04, .04, .06', 5),
    'Cape_1',
    plain([coat, mane]),
  );
  return mesh;

  function thorn(at: Point, lean: number, size: number): void {
    const spike = stack('-.12 .09, .06 .07, .34 0 0 -.06', 5);
    const bone = at[2] > -0.15 ? 'Chest' : 'Hips';
    add(spike, bone, { colour: mane, to: light(mane, 0.5) }, { at, turn: [-22, 0, lean], size }, { crease: 16 });
  }
}
