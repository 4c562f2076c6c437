import { type Colour, dark, light, mix } from '../../draw/colour';
import { type Add, adder } from '../mesh/adder';
import { decalOn, oval } from '../mesh/decal';
import { MeshBuilder, type Paint } from '../mesh/MeshBuilder';
import { both, curved, onSide, type Piece, type Point, type Rows, stack, transformed, tube } from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { clump, leafy } from './clump';
import { crack, fiery, glare } from './fierce';

export interface TreantLook {
  bark: Colour;
  leaf: Colour;
  /** The light in its hollows. */
  glow: Colour;
}

const MOUTH = '-.15 1.24 .012, -.08 1.215 .03, 0 1.225 .036, .08 1.215 .03, .15 1.24 .012';

/** Ridges around a trunk. */
const RIDGES = 7;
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
  const wood: Paint = { colour: bark, flow: (_at, { y }) => (y > 0 ? mix(bark, pale, y) : mix(bark, deep, -y)) };
  const smooth = { crease: 180 };

  const trunk = trunkOf(
    '.4 .3 .27, .48 .27 .25, .66 .3 .27 .01, .9 .44 .35 .03, 1.1 .54 .39 .02, 1.24 .46 .34 -.01, 1.36 .24 .2 -.02',
  );
  mesh.add(trunk, blend('Hips', 'Chest', 0.55, 0.8), grooved(0), smooth);
  mesh.add(decalOn(trunk, oval(0, 0.86, 0.07, 0.13), 0.012), 'Chest', { colour: deep }, { decal: true });
  mesh.add(decalOn(trunk, oval(0, 0.85, 0.045, 0.1), 0.02), 'Chest', fiery(glow), { decal: true });
  limbs(mesh, add, wood);
  head(mesh, add, grooved(0.24), wood, glow);
  for (const [x, y, size] of BEARD)
    add(
      stack('-.3 0, -.16 .07, -.02 .11 .09, .08 .07', 7),
      'Head',
      leafy(leaf),
      { at: [x, y, 0.47 - Math.abs(x) * 0.5], turn: [-12, 0, x * 60], size },
      smooth,
    );
  for (const [i, [bone, at, size]] of LEAVES.entries())
    add(clump(), bone, leafy(i % 3 ? leaf : light(leaf, 0.12)), { at, size, turn: [0, i * 50, 0] }, smooth);
  branches(add, wood);
  return mesh;
}

/** Locks of the beard: x, y and size. */
const BEARD = [
  [0, 1.13, 1],
  [0.13, 1.16, 0.8],
  [-0.13, 1.16, 0.8],
];

/** Arms with twigs for fingers, and legs with roots for toes. */
function limbs(mesh: MeshBuilder, add: Add, wood: Paint): void {
  const smooth = { crease: 180 };
  both((s, name) => {
    const arm = curved(onSide('.46 1.18 -.02, .64 1.1 -.03, .77 .84 -.06, .83 .62 0, .84 .42 .07, .84 .3 .1', s));
    const thick = curved('.15, .17, .12, .15, .16, .12');
    mesh.add(tube(arm, thick, 8, [0, 0, 1]), blend(`Fore_${name}`, `Arm_${name}`, 0.71, 0.85), wood, smooth);
    for (const [x, z, out] of [
      [-0.09, 0.12, -0.02],
      [0, 0.16, 0],
      [0.09, 0.12, 0.02],
      [0.03, -0.02, 0.04],
    ]) {
      const finger = curved([
        [x * 0.6, 0.02, z * 0.6],
        [x + out, -0.1, z + 0.06],
        [x + out * 2, -0.22, z + 0.02],
      ]);
      add(
        tube(finger, curved('.055, .045, 0'), 5),
        `Hand_${name}_point`,
        wood,
        { at: [0.84 * s, 0.32, 0.09], size: [s, 1, 1] },
        smooth,
      );
    }
    const leg = tube(onSide('.2 .58 0, .26 .4 .03, .29 .24 .02, .3 .06 .01', s), '.19, .18, .15, .19', 9, [0, 0, 1]);
    mesh.add(leg, blend(`Shin_${name}`, `Leg_${name}`, 0.23, 0.37), wood, smooth);
    for (const angle of [-60, -10, 40, 150]) {
      const way = (angle * Math.PI) / 180;
      const [x, z] = [Math.sin(way), Math.cos(way)];
      const root = curved([
        [x * 0.08, 0.15, z * 0.08],
        [x * 0.2, 0.06, z * 0.2],
        [x * 0.34, 0.015, z * 0.34],
      ]);
      add(
        tube(root, curved('.09, .07, 0'), 5),
        `Foot_${name}`,
        wood,
        { at: [0.3 * s, 0, 0.02], size: [s, 1, 1] },
        smooth,
      );
    }
  });
}

function head(mesh: MeshBuilder, add: Add, bark: Paint, wood: Paint, glow: Colour): void {
  const rings = '-.34 .2 .16 .05, -.2 .28 .24 .03, .04 .31 .27, .2 .28 .24, .32 .17 .15';
  const skull = transformed(stack(rings, SIDES, 2.1), { at: [0, 1.44, 0.24] });
  mesh.add(skull, 'Head', bark, { crease: 180 });
  glare(mesh, skull, glow, 0.13, 1.44, 1.05);
  crack(mesh, skull, MOUTH, 'Head', fiery(glow));
  const nose = '0 1.5 .44, 0 1.44 .55, 0 1.35 .62, 0 1.31 .6';
  add(tube(curved(nose), curved('.05, .06, .065, .03'), 7), 'Head', wood, {}, { crease: 180 });
  both(s => {
    const brow = onSide('.02 1.53 .52, .14 1.58 .51, .27 1.63 .42, .38 1.72 .3', s);
    add(tube(curved(brow), curved('.045, .07, .055, 0'), 7), 'Head', wood, {}, { crease: 180 });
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
    add(tube(curved(antler), curved('.07, .06, .04, 0'), 6, [0, 0, 1]), 'Head', wood, {}, { crease: 180 });
    add(tube(twig, '.05, .035, 0', 5, [0, 0, 1]), 'Head', wood, {}, { crease: 180 });
  });
}
