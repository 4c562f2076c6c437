import { type Colour, dark, light } from '../../draw/colour';
import { decalOn } from '../hero/decal';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { type Point, stack, transformed } from '../mesh/piece';
import { adder, both, legs, plain, type Quadruped } from './body';
import { crack, horns } from './fierce';

export interface ToadLook {
  skin: Colour;
  belly: Colour;
  /** The mushrooms on its back. */
  cap: Colour;
  eyes: Colour;
}

export const TOAD: Quadruped = { leg: 0.3, track: 0.5, thick: 1.7, coat: '', hoof: '', sock: '' };

const MUSHROOMS: [at: Point, turn: Point, size: number][] = [
  [[0.08, 1.24, -0.26], [-24, 0, -6], 1.35],
  [[-0.3, 1.1, -0.3], [-26, 0, 24], 1],
  [[0.4, 1.02, -0.36], [-30, 0, -30], 0.9],
  [[-0.08, 0.98, -0.66], [-56, 0, 6], 0.95],
];
const WARTS: Point[] = [
  [0.5, 0.86, 0.16],
  [-0.52, 0.8, 0.06],
  [0.6, 0.62, -0.2],
  [-0.6, 0.6, -0.3],
  [0.3, 1.1, 0.1],
  [-0.34, 1.08, 0.08],
];

/** A toad as large as a hut, with mushrooms on its back. */
export function toad({ skin, belly, cap, eyes }: ToadLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(skin, 0.25);
  legs(mesh, { ...TOAD, coat: skin, sock: deep, hoof: light(skin, 0.1) });

  const hide = (at: { y: number; z: number }, { y, z }: { y: number; z: number }) =>
    (z > 0.25 && at.y < 0.62) || y < -0.5 ? belly : y > 0.55 ? light(skin, 0.15) : skin;
  const rings = '.12 .42 .42, .24 .62 .62 -.04, .5 .7 .68 -.08, .8 .6 .6 -.12, 1.04 .42 .42 -.16, 1.16 .18 .2 -.18';
  mesh.add(stack(rings, 13, 2.2), 'Chest', { colour: hide }, { crease: 26 });
  const head = '-.3 .34 .26 -.04, -.16 .52 .42, .02 .56 .46, .16 .46 .36 -.04, .26 .2 .18 -.08';
  const skull = transformed(stack(head, 14, 2.3), { at: [0, 0.86, 0.42] });
  const face = (at: { y: number }, { y }: { y: number }) => (at.y < 0.78 ? belly : y > 0.5 ? light(skin, 0.15) : skin);
  mesh.add(skull, 'Head', { colour: face }, { crease: 26 });
  const mouth = '-.46 .86 .01, -.34 .79 .024, -.18 .765 .026, 0 .76 .028, .18 .765 .026, .34 .79 .024, .46 .86 .01';
  crack(mesh, skull, mouth, 'Head', plain(dark(skin, 0.75)));
  horns(add, '.2 .76 .84, .21 .86 .9, .19 .97 .92', '.05, .045, 0', '#fff0d0');
  horns(add, '.16 1.08 .5, .14 1.22 .52, .1 1.36 .6', '.06, .045, 0', light(skin, 0.3));
  both(s => {
    const ball = transformed(stack('-.18 .06, -.1 .15, .03 .18, .13 .12, .18 0', 9), { at: [0.33 * s, 1.14, 0.5] });
    mesh.add(ball, 'Head', plain([skin, eyes, eyes, skin]), { crease: 40 });
    const lid = stack('-.02 .19 .19, .08 .17 .17, .15 .06', 9);
    add(lid, 'Head', plain(deep), { at: [0.33 * s, 1.19, 0.5], turn: [20, 0, 20 * s] }, { crease: 26 });
    const slit = [
      [-0.03, 0.04],
      [0.03, 0.04],
      [0.03, -0.09],
      [-0.03, -0.09],
    ].map(([a, b]) => [0.34 * s + a, 1.14 + b]);
    mesh.add(decalOn(ball, slit, 0.012), 'Eyes', { colour: '#2a1636', glow: 0.9 }, { decal: true });
    for (const [x, z, turn] of [
      [0.62, 0.34, 14],
      [0.52, 0.42, -8],
      [0.42, 0.36, -30],
    ]) {
      const toe = stack('0 .05 .12 .06, .06 .04 .08 .03', 6);
      add(toe, `Hand_${s > 0 ? 'L' : 'R'}_point`, plain(light(skin, 0.1)), {
        at: [x * s, 0, z],
        turn: [0, turn * s, 0],
      });
    }
  });
  for (const at of WARTS)
    add(stack('-.05 .1, .03 .08, .06 0', 6), 'Chest', plain([light(skin, 0.2), light(skin, 0.35)]), { at });
  for (const [at, turn, size] of MUSHROOMS) {
    add(stack('-.1 .07, .16 .05', 6), 'Chest', plain('#f4e6cc'), { at, turn, size });
    const hat = stack('.12 .05, .12 .19, .2 .17, .3 .08, .33 0', 9);
    add(hat, 'Chest', { colour: [light(cap, 0.6), cap, cap, light(cap, 0.2)] }, { at, turn, size }, { crease: 26 });
  }
  return mesh;
}
