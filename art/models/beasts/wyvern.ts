import { type Colour, dark, light } from '../../draw/colour';
import { type Add, adder, SMOOTH } from '../mesh/adder';
import { MeshBuilder } from '../mesh/MeshBuilder';
import {
  both,
  onSide,
  type Point,
  parseRows,
  plate,
  type Rows,
  stack,
  type Transform,
  transformed,
  tube,
} from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { plain, toned } from './body';
import { brow, glare, horns } from './fierce';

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

const HORN = '#e8d4b0';

/** A dragon of the marshes, with wings for arms. */
export function wyvern(look: WyvernLook): MeshBuilder {
  const { scales, belly, wing } = look;
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const _deep = dark(scales, 0.3);
  const hide = toned(scales, belly);
  const rings = '.26 .2 .2 -.06, .4 .36 .34 -.06, .62 .42 .38 -.04, .88 .4 .36 -.02, 1.12 .33 .3, 1.28 .2 .2 .04';
  mesh.add(stack(rings, 16, 2.1), blend('Hips', 'Chest', 0.5, 0.8), hide, SMOOTH);
  const neck = tube('0 1.08 .02, 0 1.28 .1, 0 1.46 .2, 0 1.56 .34', '.26 .24, .21, .18, .17', 12);
  mesh.add(neck, blend('Chest', 'Head', 1.12, 1.34), hide, SMOOTH);
  head(mesh, add, look);
  legs(mesh, add, scales);
  wings(add, look);

  const spike = stack('-.1 .04 .1, .04 .03 .08, .24 0', 5);
  for (const [bone, y, z, size, lean] of SPIKES) {
    const place: Transform = { at: [0, y, z], turn: [-lean, 0, 0], size };
    add(spike, bone, { colour: wing, to: light(wing, 0.5) }, place, { crease: 16 });
  }
  add(tube('0 .5 -.3, 0 .42 -.56, 0 .3 -.8', '.24, .16, .11', 10), 'Cape_1', toned(scales), {}, SMOOTH);
  add(tube('0 .3 -.74, -.1 .26 -.94, -.34 .34 -1.04', '.11, .07, .04', 7), 'Cape_2', plain(scales), {}, SMOOTH);
  const fin = plate('0 .22, .14 .02, .05 -.06, 0 0, -.05 -.06, -.14 .02', 0.025);
  add(fin, 'Cape_2', plain(wing), { at: [-0.36, 0.36, -1.05], turn: [-70, 0, 60], size: 1.2 });
  return mesh;
}

/** Of the left side: x and z. */
const FANGS = parseRows('.07 .92, .11 .76');

function head(mesh: MeshBuilder, add: Add, { scales, belly, eyes }: WyvernLook): void {
  const rings = '-.2 .14 .16 .04, -.1 .23 .24 .02, .04 .26 .27, .15 .2 .21 -.02, .22 .08';
  const skull = transformed(stack(rings, 14, 2.2), { at: [0, 1.58, 0.42] });
  mesh.add(skull, 'Head', toned(scales), SMOOTH);
  const snout = tube('0 1.55 .56, 0 1.53 .82, 0 1.52 1', '.2 .12, .15 .085, .1 .06', 10);
  const jaw = tube('0 1.44 .52, 0 1.4 .78, 0 1.42 .94', '.16 .07, .12 .05, .07 .03', 10);
  add(snout, 'Head', toned(scales), {}, SMOOTH);
  add(jaw, 'Head', plain(belly), {}, SMOOTH);
  brow(add, dark(scales, 0.3), 0.22, [1.685, 0.58], 18);
  glare(mesh, skull, eyes, 0.135, 1.6, 0.75);
  horns(add, '.12 1.72 .36, .22 1.84 .2, .28 1.9 -.02, .26 2.02 -.2', '.075, .07, .05, 0', HORN);
  horns(add, '.2 1.52 .36, .34 1.5 .24, .42 1.56 .08', '.05, .045, 0', HORN);
  both(s => {
    for (const [x, z] of FANGS) add(stack('-.1 0, 0 .028', 4), 'Head', plain('#fff6de'), { at: [x * s, 1.48, z] });
    const nostril = stack('-.02 .03, .03 .02, .05 0', 5);
    add(nostril, 'Head', plain(dark(scales, 0.3)), { at: [0.05 * s, 1.57, 0.95] });
  });
}

function legs(mesh: MeshBuilder, add: Add, scales: Colour): void {
  const deep = dark(scales, 0.3);
  const toe = stack('0 .05 .13 .08, .07 .04 .08 .05', 6);
  both((s, name) => {
    const leg = tube(onSide('.2 .56 -.04, .26 .36 .04, .27 .2 .04, .27 .06 .02', s), '.2, .19, .1, .09', 10, [0, 0, 1]);
    mesh.add(leg, blend(`Shin_${name}`, `Leg_${name}`, 0.2, 0.34), toned(scales), SMOOTH);
    for (const x of [-0.09, 0, 0.09])
      add(toe, `Foot_${name}`, plain(deep), { at: [0.27 * s + x, 0, 0.04], turn: [0, x * 260, 0] });
  });
}

/** The skin between the fingers, and that behind the forearm, from the side: backwards and up. */
const WEB = '-.1 .1, .06 .12, .5 -.02, .62 -.3, .42 -.28, .34 -.5, .16 -.4, .02 -.6, -.1 -.3';
const INNER_WEB = '-.05 .2, .5 .24, .56 -.06, .4 -.14, .05 -.14';

/** Arms with long fingers, which point down at rest. */
function wings(add: Add, { scales, wing }: WyvernLook): void {
  const skin = plain([wing, dark(scales, 0.3)]);
  both((s, name) => {
    const hand = `Hand_${name}_point`;
    const arm = tube(onSide('.3 1.16 -.1, .44 1.1 -.12, .56 .88 -.16', s), '.13, .1, .07', 6, [0, 0, 1]);
    add(arm, `Arm_${name}`, toned(scales), {}, SMOOTH);
    add(tube(onSide('.57 .9 -.16, .55 .6 -.18', s), '.07, .055', 6, [0, 0, 1]), `Fore_${name}`, plain(scales));
    add(tube(onSide('.56 .62 -.12, .6 .62 .02, .6 .54 .08', s), '.05, .035, 0', 5), hand, plain(HORN));
    const web = (outline: Rows, bone: string, at: Point, size: number) =>
      add(plate(onSide(outline, s), 0.016, 0.14), bone, skin, { at, turn: [0, 90 * s, 0], size }, { crease: 20 });
    web(WEB, hand, [0.55 * s, 0.62, -0.18], 1.6);
    web(INNER_WEB, `Fore_${name}`, [0.54 * s, 0.78, -0.18], 1.2);
  });
}
