import { MathUtils } from 'three';
import { type Colour, dark, light } from '../../draw/colour';
import type { HairStyle } from '../../heroes/hair';
import type { MeshBuilder, Skinning } from '../mesh/MeshBuilder';
import { onSide, parseRows, type Rows, stack, transformed, tube, vec3 } from '../mesh/piece';
import { drape } from './drape';
import { HEAD_Y } from './head';
import { type ColumnEnds, type ShellOptions, shell } from './shell';

const between = (from: number, to: number, share: number): number =>
  from + (to - from) * Math.min(1, Math.max(0, share));

/** Lower ends of the hair at the brow, at the sides and at the back, relative to the centre of the head. */
const framing =
  (brow: number, side: number, back: number): ColumnEnds =>
  angle => {
    if (angle < 55) return between(brow, brow - 0.04, angle / 55);
    return angle < 90 ? between(brow - 0.04, side, (angle - 55) / 30) : between(side, back, (angle - 90) / 30);
  };

/** Skinning of long hair: it swings below the ears, and less in front of the face. */
const LOOSE: Skinning = ({ y, z }) => {
  const share = between(0, 0.9, (HEAD_Y - 0.12 - y) / 0.4) * (z < 0.1 ? 1 : 0.3);
  return [
    ['Head', 1 - share],
    ['Hair', share],
  ];
};
const HALF_LOOSE: Skinning = () => [
  ['Head', 0.5],
  ['Hair', 0.5],
];

interface HairBuilder {
  mesh: MeshBuilder;
  colour: Colour;
  trim: Colour;
  /** Adds one lock along a path relative to the centre of the head. */
  lock: (path: Rows, radii: Rows, sides?: number, bone?: Skinning, colour?: Colour) => void;
}

/** Tufts that stand out from the skull, swept up and back: [degrees around, degrees up]. */
function tufts({ lock }: HairBuilder, list: Rows, reach: number, width: number): void {
  for (const [around, up] of parseRows(list)) {
    const a = around * MathUtils.DEG2RAD;
    const b = up * MathUtils.DEG2RAD;
    const out = vec3(Math.sin(a) * Math.cos(b), Math.sin(b), Math.cos(a) * Math.cos(b));
    const at = (far: number, lift: number, back: number) => [out.x * far, out.y * far + lift, out.z * far - back];
    const path = [at(0.24, 0, 0), at(0.43, 0.02, 0.01), at(reach, up > 20 ? 0.09 : -0.14, 0.08)];
    lock(path, `${width} ${width * 0.8}, ${width * 0.7} ${width * 0.55}, 0`);
  }
}

/** Hair that lies close at the nape. */
const TIED: ShellOptions = { locks: 0.05, flare: -0.5 };

/** Long hair down the back, in strands of two tones. The rows are those of `drape`. */
function fall({ mesh, colour }: HairBuilder, rows: string): void {
  const strands = drape(rows, 1, { columns: 7, teeth: 0.1, cut: -0.16 });
  const paint = { colour: [colour, light(colour, 0.14), colour, colour, dark(colour, 0.15)], shine: 0.12 };
  mesh.add(strands, LOOSE, paint, { crease: 20 });
}

const STYLES: Record<HairStyle, (builder: HairBuilder) => void> = {
  short({ mesh, colour, lock }) {
    shell(mesh, colour, framing(0.13, -0.1, -0.24), { flare: -0.3 });
    lock('-.16 .33 .1, 0 .415 .15, .17 .38 .17, .26 .28 .2', '.04 .05, .09 .07, .07 .06, 0');
    lock('.05 .36 -.06, .1 .45 -.16, .08 .45 -.3', '.07 .06, .06 .05, 0');
  },
  swept({ mesh, colour, lock }) {
    const sides = framing(0.1, -0.16, -0.2);
    const ends: ColumnEnds = (angle, side) => (angle < 60 ? 0.14 - side * angle * 0.0022 : sides(angle, side));
    shell(mesh, colour, ends, { locks: 0.06, flare: -0.2 });
    lock('-.26 .06 -.28, -.3 -.2 -.4, -.22 -.44 -.38', '.12 .08, .11 .06, 0', 5, HALF_LOOSE);
    lock('-.08 .1 -.36, -.04 -.22 -.48, .08 -.62 -.44', '.14 .08, .13 .07, 0', 5, HALF_LOOSE);
    lock('.16 .1 -.34, .26 -.18 -.46, .36 -.46 -.4', '.13 .08, .12 .07, 0', 5, HALF_LOOSE);
    lock('-.2 .26 .2, -.06 .4 .22, .16 .4 .24, .34 .22 .24, .42 .02 .18', '.04, .1 .08, .13 .09, .09 .06, 0', 6);
    lock('-.16 .32 .02, 0 .43 .02, .22 .39 0, .4 .2 -.06, .47 -.02 -.12', '.05, .13 .09, .14 .1, .1 .07, 0', 6);
    lock('-.02 .37 -.14, .16 .37 -.22, .32 .2 -.28, .36 -.04 -.32', '.06, .13 .09, .1 .07, 0', 6);
  },
  long(builder) {
    shell(builder.mesh, builder.colour, framing(0.1, -0.34, -0.24), TIED);
    fall(builder, '1.3 .34 .34 .2, 1.02 .28 .37 .14, .78 .3 .4 .12, .5 .26 .44 .08, .3 .12 .46 .02');
  },
  waves(builder) {
    const { mesh, colour, trim, lock } = builder;
    shell(mesh, colour, framing(0.1, -0.3, -0.24), TIED);
    fall(builder, '1.2 .3 .36 .2, 1 .14 .38 .04, .84 .25 .42 .1, .64 .19 .42 .06, .46 .27 .48 .1, .24 .1 .5 .02');
    for (const side of [1, -1]) {
      const curl = '.34 -.1 .12, .42 -.34 .14, .36 -.54 .2, .46 -.7 .22';
      lock(onSide(curl, side), '.05, .08 .06, .07 .05, 0', 5, HALF_LOOSE);
      lock(
        onSide('.02 -.3 -.46, .2 -.16 -.48, .32 -.32 -.46, .16 -.42 -.46', side),
        '.03, .05 .09, .04 .07, 0',
        5,
        'Head',
        trim,
      );
    }
  },
  ponytail({ mesh, colour, trim, lock }) {
    shell(mesh, colour, framing(0.1, -0.28, -0.14), TIED);
    lock(
      '0 .2 -.3, 0 .34 -.46, 0 .28 -.62, .02 -.04 -.68, 0 -.4 -.6, .05 -.74 -.66',
      '.06, .08, .12, .17 .12, .15 .1, 0',
      6,
      HALF_LOOSE,
    );
    lock('0 .24 -.36, 0 .36 -.5', '.11, .1', 6, 'Head', trim);
  },
  bun({ mesh, colour, trim, lock }) {
    shell(mesh, colour, framing(0.1, -0.22, -0.12), TIED);
    lock('0 .02 -.3, 0 .04 -.42, 0 .05 -.58, 0 .06 -.64', '.14, .21, .17, .06', 7);
    for (const side of [1, -1]) {
      lock(onSide('.32 -.06 .14, .39 -.28 .13, .33 -.46 .18, .38 -.6 .18', side), '.04, .055, .045, 0', 5);
      lock(onSide('0 .04 -.5, .24 .2 -.52, .36 .28 -.52', side), '.02, .02, .045', 5, 'Head', trim);
    }
  },
  braid({ mesh, colour, trim }) {
    shell(mesh, colour, framing(0.11, -0.2, -0.16), { locks: 0.05 });
    const bead = stack('-.1 .03, -.03 .1, .05 .085, .09 .03', 6);
    for (let i = 0; i < 5; i++) {
      const at: [number, number, number] = [0.05 + i * 0.025, HEAD_Y - 0.08 - i * 0.14, -0.4 + i * 0.012];
      const paint = { colour: i === 4 ? trim : colour, shine: 0.12 };
      mesh.add(transformed(bead, { at, size: 1.1 - i * 0.1 }), 'Hair', paint, { crease: 38 });
    }
  },
  bob({ mesh, colour }) {
    shell(mesh, colour, framing(0.1, -0.3, -0.34), { locks: 0.05, puff: 0.055, flare: 0.16 });
  },
  spiky(builder) {
    shell(builder.mesh, builder.colour, framing(0.14, -0.12, -0.22), { locks: 0.1 });
    tufts(builder, '15 66, -50 52, 75 46, -112 42, 135 44, 180 40, 108 8, -108 8, 160 2, -160 2', 0.6, 0.17);
  },
  mane(builder) {
    shell(builder.mesh, builder.colour, framing(0.13, -0.34, -0.3), { locks: 0.12, puff: 0.06, flare: 0.1 });
    tufts(builder, '40 60, -40 60, 100 34, -100 34', 0.54, 0.15);
    tufts(builder, '108 -22, -108 -22, 142 -30, -142 -30, 180 -34', 0.72, 0.2);
  },
  twins({ mesh, colour, lock }) {
    shell(mesh, colour, framing(0.1, -0.14, -0.2), { locks: 0.06 });
    const tail = '.3 .16 -.1, .5 .2 -.14, .6 -.06 -.14, .56 -.42 -.1, .46 -.62 -.06';
    for (const side of [1, -1]) lock(onSide(tail, side), '.05, .1, .13 .12, .09, 0', 6, HALF_LOOSE);
  },
  crest({ mesh, colour, lock }) {
    shell(mesh, colour, framing(0.12, -0.16, -0.14), { locks: 0.05 });
    for (let i = 0; i < 5; i++) {
      const angle = (i * 32 - 20) * MathUtils.DEG2RAD;
      const y = Math.cos(angle);
      const z = -Math.sin(angle);
      const path = [
        [0, y * 0.3, z * 0.3],
        [0, y * 0.5, z * 0.46 - 0.04],
        [0, y * 0.6 + 0.02, z * 0.58 - 0.16],
      ];
      lock(path, '.07 .14, .055 .1, 0');
    }
  },
};

/** Hair that stays visible below a headgear: nothing, a fringe, or all but the top. */
export type VisibleHair = 'none' | 'fringe' | 'under';

export function hair(mesh: MeshBuilder, style: HairStyle, colour: Colour, trim: Colour, covered?: VisibleHair): void {
  if (covered === 'none') return;
  if (covered === 'fringe') {
    shell(mesh, colour, angle => (angle < 40 ? 0.06 : angle < 62 ? -0.12 : 0.1), { locks: 0.08, puff: 0.03 });
  } else if (covered === 'under') {
    shell(mesh, colour, framing(0.09, -0.34, -0.4), { puff: 0.03, flare: 0.2 });
  } else STYLES[style]({ mesh, colour, trim, lock: lockAdder(mesh, colour) });
}

const lockAdder =
  (mesh: MeshBuilder, colour: Colour): HairBuilder['lock'] =>
  (path, radii, sides = 5, bone = 'Head', own = colour) => {
    const lifted = parseRows(path).map(([x, y, z]) => [x, y + HEAD_Y, z]);
    mesh.add(tube(lifted, radii, sides, [1, 0.01, 0.02]), bone, { colour: own, shine: 0.12 }, { crease: 38 });
  };

export function moustache(mesh: MeshBuilder, colour: Colour): void {
  for (const side of [1, -1]) {
    const path = onSide('.01 -.2 .34, .1 -.21 .35, .24 -.28 .29', side).map(([x, y, z]) => [x, y + HEAD_Y, z]);
    mesh.add(tube(path, '.035, .06 .04, 0', 4, [1, 0, 0.01]), 'Head', { colour, shine: 0.1 }, { crease: 40 });
  }
}

export function beard(mesh: MeshBuilder, colour: Colour): void {
  moustache(mesh, colour);
  const lock = (path: Rows, radii: Rows) => {
    const lifted = parseRows(path).map(([x, y, z]) => [x, y + HEAD_Y, z]);
    mesh.add(tube(lifted, radii, 4, [1, 0, 0.01]), 'Head', { colour, shine: 0.1 }, { crease: 40 });
  };
  for (const side of [1, -1]) {
    for (const [x, y, z, length] of parseRows('.1 -.3 .22 .3, .2 -.22 .19 .24, .3 -.1 .1 .2')) {
      const path = [
        [x, y + 0.05, z],
        [x * 1.05, y - length * 0.4, z + 0.06],
        [x * 0.6, y - length, z + 0.02],
      ];
      lock(onSide(path, side), '.045 .03, .09 .06, 0');
    }
  }
  lock('0 -.28 .24, 0 -.44 .3, 0 -.68 .22', '.08 .05, .1 .07, 0');
}
