import { type Colour, dark, light } from '../../draw/colour';
import { type Add, adder, SMOOTH } from '../mesh/adder';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { both, curved, type Point, parseRows, stack, type Transform, transformed, tube } from '../mesh/piece';
import { legs, plain, type Quadruped, SPINE, toned } from './body';
import { brow, glare, horns } from './fierce';

export interface BoarLook {
  coat: Colour;
  /** The thorns of its mane. */
  mane: Colour;
  eyes: Colour;
}

export const BOAR: Quadruped = { leg: 0.46, track: 0.34, thick: 1.75, coat: '', hoof: '#3d2c3c', sock: '' };

const TUSK = '#fff0d0';

/** A huge boar with a mane of thorns. */
export function boar({ coat, mane, eyes }: BoarLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(coat, 0.3);
  const hide = toned(coat);
  legs(mesh, { ...BOAR, coat, sock: deep });
  const trunk = '0 .66 -.76, 0 .74 -.66, 0 .78 -.36, 0 .88 .02, 0 .9 .26, 0 .84 .44, 0 .8 .52';
  const girth = '.1 .1, .34 .32, .45 .4, .54 .56, .5 .5, .34 .34, .1 .1';
  mesh.add(tube(curved(trunk), curved(girth), 14), SPINE, hide, SMOOTH);
  const tail = tube('0 .8 -.74, 0 .92 -.86, .08 .84 -.94, .02 .72 -.96', '.05, .04, .04, .06', 5);
  add(tail, 'Cape_1', plain([coat, deep]));

  const rings = '-.3 .2 .2 .1, -.14 .33 .3 .04, .08 .36 .32, .24 .27 .24 -.02, .32 .1';
  const skull = transformed(stack(rings, 16, 2.2), { at: [0, 0.86, 0.5] });
  mesh.add(skull, 'Head', hide, SMOOTH);
  brow(add, deep, 0.33, [1, 0.73]);
  glare(mesh, skull, eyes, 0.18, 0.9);
  horns(add, '.1 .64 .86, .3 .62 .92, .4 .76 .96, .36 .98 .92', '.07, .075, .055, 0', TUSK);
  horns(add, '.2 .62 .72, .4 .6 .7, .5 .7 .72, .5 .84 .72', '.05, .05, .035, 0', TUSK);
  snout(add, coat);
  thorns(add, mane);
  return mesh;
}

function snout(add: Add, coat: Colour): void {
  const muzzle = tube('0 .78 .66, 0 .7 .88, 0 .69 1', '.2 .17, .15 .13, .15 .13', 12);
  add(muzzle, 'Head', toned(light(coat, 0.35)), {}, SMOOTH);
  const disc = stack('-.02 .16 .14, .02 .16 .14, .045 .12 .1', 12);
  add(disc, 'Head', plain('#e79a8e'), { at: [0, 0.69, 1], turn: [90, 0, 0] });
  const nostril = stack('0 .03 .04, .02 0', 6);
  const ear = stack('-.02 .07 .03, .08 .12 .04, .24 0', 6);
  both(s => {
    add(nostril, 'Head', plain(dark(coat, 0.3)), { at: [0.06 * s, 0.69, 1.045], turn: [90, 0, 0] });
    add(ear, 'Head', plain([coat, light(coat, 0.3)]), { at: [0.3 * s, 1.1, 0.44], turn: [0, 0, -44 * s] });
  });
}

/** Thorns along the spine: height, place along z, and size. */
const MANE = parseRows('1.3 .38 .9, 1.42 .24 1.15, 1.47 .06 1.3, 1.4 -.14 1.2, 1.26 -.34 1.05, 1.1 -.52 .85');

/** Three rows of thorns, which lean outwards. */
function thorns(add: Add, colour: Colour): void {
  const spike = stack('-.12 .09, .06 .07, .34 0 0 -.06', 5);
  for (const s of [-1, 0, 1]) {
    for (const [y, z, size] of MANE) {
      const at: Point = [0.17 * s * size, s ? y - 0.05 : y, z];
      const place: Transform = { at, turn: [-22, 0, -34 * s], size: s ? size * 0.85 : size };
      add(spike, z > -0.15 ? 'Chest' : 'Hips', { colour, to: light(colour, 0.5) }, place, { crease: 16 });
    }
  }
}
