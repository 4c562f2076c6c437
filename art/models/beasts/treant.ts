import { type Colour, dark, light, mix } from '../../draw/colour';
import { type Add, adder, SMOOTH } from '../mesh/adder';
import { decalOn, oval } from '../mesh/decal';
import { MeshBuilder, type Paint } from '../mesh/MeshBuilder';
import { both, curved, onSide, type Piece, type Point, type Rows, stack, transformed, tube } from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { toned } from './body';
import { clump, leafy } from './clump';
import { crack, fiery, glare } from './fierce';
import { claws } from './giant';

export interface TreantLook {
  bark: Colour;
  leaf: Colour;
  /** The light in its hollows. */
  glow: Colour;
}

const MOUTH = '-.15 1.24 .012, -.08 1.215 .03, 0 1.225 .036, .08 1.215 .03, .15 1.24 .012';

/** Ridges around a trunk. */
const RIDGES = 6;
const SIDES = RIDGES * 3;
const DEPTH = 0.09;

const ridgeAt = (x: number, z: number): number => Math.cos(Math.atan2(x, z) * RIDGES);

/** A trunk with ridges of bark along it. */
function trunkOf(rings: Rows): Piece {
  const piece = stack(rings, SIDES, 2, 0);
  for (const point of piece.points) {
    const size = 1 + DEPTH * ridgeAt(point.x, point.z);
    point.set(point.x * size, point.y, point.z * size);
  }
  return piece;
}

/** An old tree that walks, with a crown and a beard of leaves, and hollows that glow. */
export function treant({ bark, leaf, glow }: TreantLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(bark, 0.6);
  const pale = light(bark, 0.3);
  const grooved = (middle: number): Paint => ({
    colour: bark,
    flow: ({ x, z }) => mix(deep, pale, 0.55 + 0.45 * ridgeAt(x, z - middle)),
  });
  const wood = toned(bark, bark, 1.2);

  const trunk = trunkOf(
    '.4 .3 .27, .48 .27 .25, .66 .3 .27 .01, .9 .44 .35 .03, 1.1 .54 .39 .02, 1.24 .46 .34 -.01, 1.36 .24 .2 -.02',
  );
  mesh.add(trunk, blend('Hips', 'Chest', 0.55, 0.8), grooved(0), SMOOTH);
  mesh.add(decalOn(trunk, oval(0, 0.86, 0.07, 0.13), 0.012), 'Chest', { colour: deep }, { decal: true });
  mesh.add(decalOn(trunk, oval(0, 0.85, 0.045, 0.1), 0.02), 'Chest', fiery(glow), { decal: true });
  limbs(add, wood);
  head(mesh, add, grooved(0.24), wood, glow);
  for (const [x, y, size] of BEARD)
    add(
      stack('-.3 0, -.16 .07, -.02 .11 .09, .08 .07', 7),
      'Head',
      leafy(leaf),
      { at: [x, y, 0.47 - Math.abs(x) * 0.5], turn: [-12, 0, x * 60], size },
      SMOOTH,
    );
  for (const [i, [bone, at, size]] of LEAVES.entries())
    add(clump(), bone, leafy(i % 3 ? leaf : light(leaf, 0.12)), { at, size, turn: [0, i * 50, 0] }, SMOOTH);
  branches(add, wood);
  return mesh;
}

/** Locks of the beard: x, y and size. */
const BEARD = [
  [0, 1.13, 1],
  [0.13, 1.16, 0.8],
  [-0.13, 1.16, 0.8],
];

/** Where the roots point that are its toes, in degrees outwards. */
const ROOTS = [-60, -10, 40, 150];

/** Arms with twigs for fingers, and legs with roots for toes. */
function limbs(add: Add, wood: Paint): void {
  const root = tube('0 .15 .08, 0 .06 .2, 0 .015 .34', '.09, .07, 0', 5);
  const palm = stack('-.13 .13 .15 .02, -.04 .17 .18 .01, .1 .14 .15', 9);
  claws(add, wood, 0.055);
  both((s, name) => {
    const arm = onSide('.46 1.18 -.02, .64 1.1 -.03, .77 .84 -.06, .83 .62 0, .84 .42 .07, .84 .3 .1', s);
    const bent = tube(arm, '.15, .17, .12, .15, .16, .12', 9, [0, 0, 1]);
    add(bent, blend(`Fore_${name}`, `Arm_${name}`, 0.71, 0.85), wood, {}, SMOOTH);
    add(palm, `Hand_${name}_point`, wood, { at: [0.83 * s, 0.32, 0.09] }, SMOOTH);
    const leg = tube(onSide('.2 .58 0, .26 .4 .03, .29 .24 .02, .3 .06 .01', s), '.19, .18, .15, .19', 9, [0, 0, 1]);
    add(leg, blend(`Shin_${name}`, `Leg_${name}`, 0.23, 0.37), wood, {}, SMOOTH);
    for (const out of ROOTS) add(root, `Foot_${name}`, wood, { at: [0.3 * s, 0, 0.02], turn: [0, out * s, 0] }, SMOOTH);
  });
}

function head(mesh: MeshBuilder, add: Add, bark: Paint, wood: Paint, glow: Colour): void {
  const rings = '-.34 .2 .16 .05, -.2 .28 .24 .03, .04 .31 .27, .2 .28 .24, .32 .17 .15';
  const skull = transformed(stack(rings, SIDES, 2.1), { at: [0, 1.44, 0.24] });
  mesh.add(skull, 'Head', bark, SMOOTH);
  glare(mesh, skull, glow, 0.13, 1.44, 1.05);
  crack(mesh, skull, MOUTH, 'Head', fiery(glow));
  const nose = '0 1.5 .44, 0 1.44 .55, 0 1.35 .62, 0 1.31 .6';
  add(tube(curved(nose), curved('.05, .06, .065, .03'), 7), 'Head', wood, {}, SMOOTH);
  both(s => {
    const brow = onSide('.02 1.53 .52, .14 1.58 .51, .27 1.63 .42, .38 1.72 .3', s);
    add(tube(curved(brow), curved('.045, .07, .055, 0'), 7), 'Head', wood, {}, SMOOTH);
  });
}

const LEAVES: [bone: string, at: Point, size: number][] = [
  ['Head', [0, 1.74, 0.1], 1.25],
  ['Head', [0.3, 1.66, 0.04], 1],
  ['Head', [-0.3, 1.67, 0.02], 1.05],
  ['Head', [0.02, 1.62, -0.12], 1.3],
  ['Chest', [0.56, 1.3, -0.06], 1],
  ['Chest', [-0.56, 1.3, -0.06], 1.1],
  ['Chest', [0, 1.32, -0.32], 1.1],
  ['Fore_L', [0.88, 0.7, -0.08], 0.6],
  ['Fore_R', [-0.88, 0.7, -0.08], 0.6],
];

/** Antlers. */
function branches(add: Add, wood: Paint): void {
  both(s => {
    const antler = onSide('.2 1.7 .12, .42 1.86 .14, .56 2.04 .2, .54 2.24 .26', s);
    const twig = onSide('.45 1.88 .15, .68 1.94 .12, .82 2.08 .16', s);
    add(tube(curved(antler), curved('.07, .06, .04, 0'), 6, [0, 0, 1]), 'Head', wood, {}, SMOOTH);
    add(tube(twig, '.05, .035, 0', 5, [0, 0, 1]), 'Head', wood, {}, SMOOTH);
  });
}
