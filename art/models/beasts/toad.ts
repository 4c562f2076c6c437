import { MathUtils } from 'three';
import { type Colour, dark, light, mix } from '../../draw/colour';
import { type Add, adder, SMOOTH } from '../mesh/adder';
import { strokeOn } from '../mesh/decal';
import { MeshBuilder, type Paint } from '../mesh/MeshBuilder';
import { both, onSide, type Point, parseRows, stack, type Transform, transformed } from '../mesh/piece';
import { legs, plain, type Quadruped, toned } from './body';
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

/** How much of a place, by its height and by how far it faces forwards, has the colour of the belly. */
const bellyShare = (height: number, z: number): number =>
  MathUtils.smoothstep(z, -0.1, 0.35) * (1 - MathUtils.smoothstep(height, 0.66, 0.8));

/** A toad as large as a hut, with mushrooms on its back. */
export function toad({ skin, belly, cap, eyes }: ToadLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const pale = light(skin, 0.15);
  legs(mesh, { ...TOAD, coat: skin, sock: dark(skin, 0.25), hoof: pale });
  toes(add, pale);
  const hide: Paint = {
    colour: skin,
    flow: ({ y: height }, { y, z }) => mix(y > 0 ? mix(skin, pale, y) : skin, belly, bellyShare(height, z)),
  };
  const rings = '.12 .42 .42, .24 .62 .62 -.04, .5 .7 .68 -.08, .8 .6 .6 -.12, 1.04 .42 .42 -.16, 1.16 .18 .2 -.18';
  mesh.add(stack(rings, 18, 2.1), 'Chest', hide, SMOOTH);

  const head = '-.3 .34 .26 -.04, -.16 .52 .42, .02 .56 .46, .16 .46 .36 -.04, .26 .2 .18 -.08';
  const skull = transformed(stack(head, 18, 2.2), { at: [0, 0.86, 0.42] });
  mesh.add(skull, 'Head', hide, SMOOTH);
  crack(mesh, skull, MOUTH, 'Head', plain(dark(skin, 0.75)));
  horns(add, '.2 .76 .84, .21 .86 .9, .19 .97 .92', '.05, .045, 0', '#fff0d0');
  horns(add, '.16 1.08 .5, .14 1.22 .52, .1 1.36 .6', '.06, .045, 0', light(skin, 0.3));
  bulgingEyes(mesh, add, skin, eyes);
  growths(add, skin, cap);
  return mesh;
}

const MOUTH = '-.46 .86 .01, -.34 .79 .024, -.18 .765 .026, 0 .76 .028, .18 .765 .026, .34 .79 .024, .46 .86 .01';
/** Of the left eye: x, y and half the width. */
const PUPIL = '.34 1.2 .03, .34 1.13 .05, .34 1.06 .05, .34 1.02 .03';

function bulgingEyes(mesh: MeshBuilder, add: Add, skin: Colour, colour: Colour): void {
  const lid = stack('-.02 .21, .08 .185, .15 .07', 12);
  both(s => {
    const ball = transformed(stack('-.18 .06, -.1 .15, .03 .18, .13 .12, .18 0', 12), { at: [0.33 * s, 1.14, 0.5] });
    mesh.add(ball, 'Head', plain([skin, colour, colour, skin]), SMOOTH);
    const pupil = strokeOn(ball, onSide(PUPIL, s), 0.012);
    mesh.add(pupil, 'Eyes', { colour: '#2a1636', glow: 0.9 }, { decal: true });
    const place: Transform = { at: [0.33 * s, 1.2, 0.5], turn: [14, 0, 16 * s] };
    add(lid, 'Head', toned(dark(skin, 0.25)), place, SMOOTH);
  });
}

/** Of the left front foot: x, z, and degrees outwards. */
const TOES = parseRows('.62 .34 14, .52 .42 -8, .42 .36 -30');

function toes(add: Add, colour: Colour): void {
  const toe = stack('0 .05 .12 .06, .06 .04 .08 .03', 6);
  both((s, name) => {
    for (const [x, z, turn] of TOES)
      add(toe, `Hand_${name}_point`, plain(colour), { at: [x * s, 0, z], turn: [0, turn * s, 0] });
  });
}

/** Warts and mushrooms. */
function growths(add: Add, skin: Colour, cap: Colour): void {
  const wart = stack('-.05 .1, .03 .08, .06 0', 6);
  for (const at of WARTS) add(wart, 'Chest', plain([light(skin, 0.2), light(skin, 0.35)]), { at });
  const stem = stack('-.1 .07, .16 .05', 6);
  const hat = stack('.12 .05, .12 .19, .2 .17, .3 .08, .33 0', 12);
  for (const [at, turn, size] of MUSHROOMS) {
    add(stem, 'Chest', plain('#f4e6cc'), { at, turn, size });
    add(hat, 'Chest', plain([light(cap, 0.6), cap, cap, light(cap, 0.2)]), { at, turn, size }, SMOOTH);
  }
}
