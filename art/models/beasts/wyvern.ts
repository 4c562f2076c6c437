import { type Colour, dark, light } from '../../draw/colour';
import { MeshBuilder, type Skinning } from '../mesh/MeshBuilder';
import { onSide, type Point, plate, type Rows, stack, transformed, tube } from '../mesh/piece';
import { adder, both, plain } from './body';
import { glare, horns } from './fierce';

export interface WyvernLook {
  scales: Colour;
  belly: Colour;
  /** The skin of its wings, and the spikes along its back. */
  wing: Colour;
  eyes: Colour;
}

/** Bones of a dragon on two legs. Its wings are bound to the arm bones. */
export const WYVERN: Record<string, Point> = {
  Hips: [0, 0.5, -0.06],
  Chest: [0, 0.78, 0],
  Head: [0, 1.2, 0.16],
  Eyes: [0, 1.55, 0.6],
  Hair: [0, 1.7, 0.2],
  Cape_1: [0, 0.46, -0.42],
  Cape_2: [0, 0.3, -0.76],
  Arm_L: [0.36, 1.16, -0.1],
  Fore_L: [0.56, 0.88, -0.16],
  Hand_L_point: [0.54, 0.6, -0.18],
  Leg_L: [0.24, 0.46, 0],
  Shin_L: [0.27, 0.26, 0.06],
  Foot_L: [0.27, 0.08, 0.02],
  Head_point: [0, 2.1, 0.3],
};

const between =
  (low: string, high: string, from: number, to: number): Skinning =>
  ({ y }) => {
    const share = Math.min(1, Math.max(0, (y - from) / (to - from)));
    return [
      [low, 1 - share],
      [high, share],
    ];
  };

/** Spikes along neck, back and tail: bone, height, place along z, size, and how far each leans back. */
const SPIKES: [bone: string, y: number, z: number, size: number, lean: number][] = [
  ['Head', 1.62, 0.1, 0.9, 40],
  ['Head', 1.4, -0.06, 1.05, 60],
  ['Chest', 1.18, -0.28, 1.25, 66],
  ['Chest', 0.94, -0.42, 1.25, 74],
  ['Hips', 0.7, -0.48, 1.1, 62],
  ['Cape_1', 0.52, -0.64, 0.9, 46],
  ['Cape_2', 0.4, -0.9, 0.75, 40],
];

/** A dragon of the marshes, with wings for arms. */
export function wyvern({ scales, belly, wing, eyes }: WyvernLook): MeshBuilder {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const deep = dark(scales, 0.3);
  const hide = (_at: unknown, { y, z }: { y: number; z: number }) =>
    z > 0.62 ? belly : y > 0.5 ? light(scales, 0.2) : z < -0.5 ? deep : scales;
  const rings = '.26 .2 .2 -.06, .4 .36 .34 -.06, .62 .42 .38 -.04, .88 .4 .36 -.02, 1.12 .33 .3, 1.28 .2 .2 .04';
  mesh.add(stack(rings, 12, 2.2), between('Hips', 'Chest', 0.5, 0.8), { colour: hide }, { crease: 22 });
  const neck = tube('0 1.08 .02, 0 1.28 .1, 0 1.46 .2, 0 1.56 .34', '.26 .24, .21, .18, .17', 9);
  mesh.add(neck, between('Chest', 'Head', 1.12, 1.34), { colour: hide }, { crease: 22 });

  const head = '-.2 .14 .16 .04, -.1 .23 .24 .02, .04 .26 .27, .15 .2 .21 -.02, .22 .08';
  const skull = transformed(stack(head, 10, 2.3), { at: [0, 1.58, 0.42] });
  mesh.add(skull, 'Head', { colour: (_at, { y }) => (y > 0.5 ? light(scales, 0.2) : scales) }, { crease: 22 });
  add(
    tube('0 1.55 .56, 0 1.53 .82, 0 1.52 1', '.2 .12, .15 .085, .1 .06', 8),
    'Head',
    plain(scales),
    {},
    { crease: 22 },
  );
  add(
    tube('0 1.44 .52, 0 1.4 .78, 0 1.42 .94', '.16 .07, .12 .05, .07 .03', 8),
    'Head',
    plain(belly),
    {},
    { crease: 22 },
  );
  add(stack('-.03 .2 .06, .02 .22 .09, .07 .14 .06', 6, 2.6), 'Head', plain(deep), {
    at: [0, 1.685, 0.58],
    turn: [18, 0, 0],
  });
  glare(mesh, skull, eyes, 0.135, 1.6, 0.75);
  horns(add, '.12 1.72 .36, .22 1.84 .2, .28 1.9 -.02, .26 2.02 -.2', '.075, .07, .05, 0', '#e8d4b0');
  horns(add, '.2 1.52 .36, .34 1.5 .24, .42 1.56 .08', '.05, .045, 0', '#e8d4b0');
  both((s, name) => {
    for (const [x, z] of [
      [0.07, 0.92],
      [0.11, 0.76],
    ])
      add(stack('-.1 0, 0 .028', 4), 'Head', plain('#fff6de'), { at: [x * s, 1.48, z] });
    add(stack('-.02 .03, .03 .02, .05 0', 5), 'Head', plain(deep), { at: [0.05 * s, 1.57, 0.95] });
    const leg = tube(onSide('.2 .56 -.04, .26 .36 .04, .27 .2 .04, .27 .06 .02', s), '.2, .19, .1, .09', 7, [0, 0, 1]);
    mesh.add(leg, between(`Shin_${name}`, `Leg_${name}`, 0.2, 0.34), plain([scales, scales, deep]), { crease: 22 });
    for (const x of [-0.09, 0, 0.09]) {
      const toe = stack('0 .05 .13 .08, .07 .04 .08 .05', 6);
      add(toe, `Foot_${name}`, plain(deep), { at: [0.27 * s + x, 0, 0.04], turn: [0, x * 260, 0] });
    }
    spread(s, name);
  });
  for (const [bone, y, z, size, lean] of SPIKES) {
    const spike = stack('-.1 .04 .1, .04 .03 .08, .24 0', 5);
    add(
      spike,
      bone,
      { colour: wing, to: light(wing, 0.5) },
      { at: [0, y, z], turn: [-lean, 0, 0], size },
      { crease: 16 },
    );
  }
  add(tube('0 .5 -.3, 0 .42 -.56, 0 .3 -.8', '.24, .16, .11', 8), 'Cape_1', plain([scales, deep]), {}, { crease: 22 });
  add(tube('0 .3 -.74, 0 .26 -1, 0 .34 -1.22', '.11, .07, .04', 7), 'Cape_2', plain(scales), {}, { crease: 22 });
  const fin = plate('0 .22, .14 .02, .05 -.06, 0 0, -.05 -.06, -.14 .02', 0.025);
  add(fin, 'Cape_2', plain(wing), { at: [0, 0.36, -1.24], turn: [-70, 0, 0], size: 1.2 });
  return mesh;

  /** The arm with its long fingers, which point down at rest, and the skin between them. */
  function spread(s: 1 | -1, name: 'L' | 'R'): void {
    const arm = tube(onSide('.3 1.16 -.1, .44 1.1 -.12, .56 .88 -.16', s), '.13, .1, .07', 6, [0, 0, 1]);
    add(arm, `Arm_${name}`, plain(scales), {}, { crease: 22 });
    add(tube(onSide('.57 .9 -.16, .55 .6 -.18', s), '.07, .055', 6, [0, 0, 1]), `Fore_${name}`, plain(scales));
    const skin = (line: Rows, bone: string, at: Point, size: number) =>
      add(plate(line, 0.016, 0.14), bone, plain([wing, deep]), { at, turn: [0, 90 * s, 0], size }, { crease: 20 });
    const mirror = (rows: [number, number][]) => rows.map(([x, y]) => [x * s, y]);
    const web = mirror([
      [-0.1, 0.1],
      [0.06, 0.12],
      [0.5, -0.02],
      [0.62, -0.3],
      [0.42, -0.28],
      [0.34, -0.5],
      [0.16, -0.4],
      [0.02, -0.6],
      [-0.1, -0.3],
    ]);
    skin(web, `Hand_${name}_point`, [0.55 * s, 0.62, -0.18], 1.6);
    const inner = mirror([
      [-0.05, 0.2],
      [0.5, 0.24],
      [0.56, -0.06],
      [0.4, -0.14],
      [0.05, -0.14],
    ]);
    skin(inner, `Fore_${name}`, [0.54 * s, 0.78, -0.18], 1.2);
    const claw = tube(onSide('.56 .62 -.12, .6 .62 .02, .6 .54 .08', s), '.05, .035, 0', 5);
    add(claw, `Hand_${name}_point`, plain('#e8d4b0'));
  }
}
