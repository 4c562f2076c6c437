import { type Colour, dark, light } from '../../draw/colour';
import { type Add, adder, SMOOTH } from '../mesh/adder';
import { MeshBuilder, type Skinning } from '../mesh/MeshBuilder';
import { both, onSide, type Piece, type Point, stack, type Transform, transformed } from '../mesh/piece';
import { block, type Cut, hewn } from './block';
import { clump, leafy } from './clump';
import { crack, fiery, glare, horns } from './fierce';

export interface ColossusLook {
  rock: Colour;
  /** The fire in its eyes, its mouth and between its stones. */
  fire: Colour;
  horn: Colour;
  /** What grows on its shoulders. */
  growth?: 'moss' | 'crystals';
}

/** A stone of the left half: bone, half its size, place, turn and cut. */
type Stone = [bone: string, half: Point, at: Point, turn?: Point, cut?: Cut];

const LIMBS: Stone[] = [
  ['Arm_L', [0.25, 0.17, 0.26], [0.63, 1.2, -0.02], [0, 0, -16], { top: 0.8, twist: 10, bevel: 0.07 }],
  ['Arm_L', [0.13, 0.17, 0.14], [0.7, 0.93, -0.02], [0, 0, 12]],
  ['Fore_L', [0.165, 0.19, 0.17], [0.81, 0.64, 0], [4, 0, 6], { top: 1.2, twist: -8, bevel: 0.06 }],
  ['Hand_L_point', [0.17, 0.13, 0.16], [0.83, 0.36, 0.07], [0, 0, 0], { top: 1.12 }],
  ['Leg_L', [0.17, 0.14, 0.19], [0.26, 0.44, 0.01], [0, 0, 6], { top: 1.1 }],
  ['Shin_L', [0.18, 0.11, 0.19], [0.3, 0.23, 0.02], [0, 10, 0], { top: 0.86, twist: 8 }],
  ['Foot_L', [0.2, 0.075, 0.25], [0.31, 0.075, 0.06], [0, 8, 0], { top: 0.86, bevel: 0.045 }],
];

/** Paths of x, y and half the width. The branch is that of the left half. */
const FISSURE = '0 1.26 .012, .05 1.17 .026, -.03 1.09 .03, .04 .99 .028, 0 .9 .014';
const BRANCH = '.02 1.08 .016, .14 1.13 .02, .21 1.07 .016, .31 1.1 .005';
const MOUTH =
  '-.18 1.32 .01, -.12 1.285 .024, -.06 1.325 .026, 0 1.285 .028, .06 1.325 .026, .12 1.285 .024, .18 1.32 .01';

type AddStone = (bone: Skinning, half: Point, place: Transform, cut?: Cut, colour?: Colour) => Piece;

/** A horned giant of hewn stones, held together by the fire inside. */
export function colossus({ rock, fire, horn, growth }: ColossusLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(rock, 0.22);
  const stone: AddStone = (bone, half, place, cut = {}, colour = rock) => {
    const piece = transformed(block(half, cut), place);
    mesh.add(piece, bone, hewn(colour), { crease: 12 });
    return piece;
  };
  add(
    stack('.56 .24, .68 .31 .27, .86 .32 .28, .95 .26 .22', 8),
    'Chest',
    { colour: fire, to: light(fire, 0.5), glow: 0.9 },
    {},
    { ink: 0 },
  );
  stone('Hips', [0.3, 0.12, 0.24], { at: [0, 0.54, 0] }, { top: 1.1, bevel: 0.06 }, deep);
  stone('Chest', [0.33, 0.08, 0.27], { at: [0, 0.755, 0.01], turn: [0, 4, 0] }, { top: 1.08, twist: -6 });
  const chest = stone('Chest', [0.43, 0.21, 0.33], { at: [0, 1.1, 0.01] }, { top: 1.2, bevel: 0.08 });
  both((s, name) => {
    for (const [bone, half, [x, y, z], [a, b, c] = [0, 0, 0], cut] of LIMBS)
      stone(
        bone.replace('_L', `_${name}`),
        half,
        { at: [x * s, y, z], turn: [a, b * s, c * s] },
        { ...cut, twist: (cut?.twist ?? 0) * s },
      );
    for (const x of [-0.11, 0, 0.11])
      stone(
        `Hand_${name}_point`,
        [0.05, 0.09, 0.055],
        { at: [(0.83 + x) * s, 0.33, 0.25], turn: [14, 0, 0] },
        { bevel: 0.02 },
      );
  });
  crack(mesh, chest, FISSURE, 'Chest', fiery(fire));
  both(s => crack(mesh, chest, onSide(BRANCH, s), 'Chest', fiery(fire)));
  head(mesh, add, stone, { rock, fire, horn });
  if (growth) grow(add, growth, fire);
  return mesh;
}

function head(mesh: MeshBuilder, add: Add, stone: AddStone, { rock, fire, horn }: ColossusLook): void {
  const skull = stone('Head', [0.3, 0.23, 0.24], { at: [0, 1.52, 0.26] }, { top: 0.94, bevel: 0.05 });
  const jaw = stone('Head', [0.24, 0.1, 0.22], { at: [0, 1.29, 0.35] }, { top: 1.12, bevel: 0.04 }, dark(rock, 0.22));
  stone('Head', [0.045, 0.08, 0.05], { at: [0, 1.47, 0.52], turn: [-10, 0, 0] }, { top: 0.6, bevel: 0.02 });
  both(s =>
    stone('Head', [0.17, 0.045, 0.08], { at: [0.15 * s, 1.645, 0.47], turn: [12, -8 * s, 12 * s] }, { bevel: 0.025 }),
  );
  glare(mesh, skull, fire, 0.125, 1.5, 1.05);
  crack(mesh, jaw, MOUTH, 'Head', fiery(fire));
  const curve = '.22 1.58 .24, .42 1.57 .24, .58 1.67 .26, .64 1.85 .3, .57 2.06 .34';
  horns(add, curve, '.115, .13, .115, .08, 0', horn);
}

type Spot = [at: Point, turn: Point, size: number];

const GROWTH: Spot[] = [
  [[0.62, 1.38, -0.06], [-6, 0, -16], 1.1],
  [[-0.6, 1.38, -0.02], [-4, 40, 14], 1.25],
  [[0.16, 1.36, -0.2], [-20, 10, 0], 1.2],
  [[-0.2, 1.32, -0.3], [-40, 0, 14], 1],
];

function grow(add: Add, growth: 'moss' | 'crystals', fire: Colour): void {
  for (const [at, turn, size] of GROWTH) {
    if (growth === 'moss') add(clump(), 'Chest', leafy('#86b34a'), { at, turn, size }, SMOOTH);
    else {
      const crystal = stack('-.1 .06, .22 .085, .36 0', 5);
      const shine = { colour: dark(fire, 0.25), to: light(fire, 0.6), glow: 0.55 };
      add(crystal, 'Chest', shine, { at, turn, size }, { crease: 10 });
    }
  }
}
