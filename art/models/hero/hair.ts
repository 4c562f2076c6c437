import { MathUtils } from 'three';
import { type Colour, dark, light } from '../../draw/colour';
import { HAIR, type HairStyle } from '../../heroes/hair';
import { reaches } from '../mesh/decal';
import type { MeshBuilder, Skinning } from '../mesh/MeshBuilder';
import { onSide, parseRows, type Rows, stack, type Transform, transformed, tube, vec3 } from '../mesh/piece';
import { FacePaint, onHead } from './FacePaint';
import { edgeOf } from './hairline';
import { linesOf } from './pathData';
import { HEAD_Y } from './proportions';
import { type ShellOptions, shell } from './shell';

/** Skinning of long hair: it swings below the ears, and less in front of the face. */
const LOOSE: Skinning = ({ y, z }) => {
  const share = 0.9 * MathUtils.clamp((HEAD_Y - 0.12 - y) / 0.4, 0, 1) * (z < 0.1 ? 1 : 0.3);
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
  style: HairStyle;
  /** Nothing stands out above: a crown or hat lies on it. */
  flat: boolean;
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

/** The hair on the skull, with the fringe of the card. */
function cap(
  { mesh, colour, style }: HairBuilder,
  side: number,
  back: number,
  cut: ShellOptions & { tips?: number } = {},
) {
  const { tips = 0.05, ...more } = cut;
  const { front, strands } = HAIR[style];
  const hair = shell(mesh, colour, edgeOf(front, { side, back, tips }), { strands: true, bone: LOOSE, ...more });
  const paint = new FacePaint(mesh, hair);
  for (const line of linesOf(strands)) {
    const seen = line.map(onHead).filter(([x, y]) => reaches(hair, x, y));
    if (seen.length > 4) paint.stroke(seen, dark(colour, 0.45), 1.9, { lift: 0.017, glow: 0 });
  }
}

/** The lock that stands out beside the crown, and half its breadth. */
const FLICK = '.06 .34 .1, -.1 .35 .13, -.24 .355 .14, -.35 .375 .135, -.43 .41 .12, -.48 .465 .1';
const FLICK_WIDTH = '.04, .08 .07, .085 .075, .068 .06, .04 .035, 0';

/** A lock of a mane: distances from the middle of the head, and heights. */
const MANE = '.24 0, .36 -.16, .43 -.33, .5 -.46, .62 -.55';

const STYLES: Record<HairStyle, (builder: HairBuilder) => void> = {
  short(builder) {
    cap(builder, -0.1, -0.24, { flare: -0.3 });
    const { lock, flat } = builder;
    if (flat) return;
    lock(FLICK, FLICK_WIDTH);
    lock('-.26 .28 .04, -.2 .36 .06, -.12 .43 .07, -.03 .49 .07, .07 .52 .06', '.1, .1 .1, .075, .045, 0');
  },
  swept(builder) {
    cap(builder, -0.2, -0.52, { flare: 0, tips: 0.14, low: 1 });
    const { lock } = builder;
    lock(FLICK, FLICK_WIDTH, 7);
    const side = '.28 .18 .09, .345 .05 .08, .37 -.12 .05, .375 -.3 .03, .39 -.44 .04, .43 -.56 .06';
    lock(side, '.06 .08, .088 .12, .1 .13, .095 .11, .06 .07, 0', 7);
  },
  long(builder) {
    cap(builder, -0.42, -0.86, { flare: 0.05, tips: 0.2, low: 2 });
  },
  waves(builder) {
    cap(builder, -0.5, -0.88, { flare: 0.25, tips: 0.22, low: 3 });
  },
  ponytail(builder) {
    cap(builder, -0.2, -0.14, TIED);
    const { lock, trim } = builder;
    const tail =
      '.1 .2 -.26, .23 .32 -.34, .38 .345 -.4, .52 .26 -.41, .6 .08 -.41, .61 -.14 -.4, .57 -.36 -.4, .55 -.56 -.42, .6 -.74 -.45';
    lock(tail, '.06, .08, .11 .1, .14 .12, .16 .12, .16 .12, .135 .1, .085 .07, 0', 6, HALF_LOOSE);
    lock('.16 .28 -.31, .25 .35 -.36', '.1, .1', 7, 'Head', trim);
  },
  bun(builder) {
    cap(builder, -0.2, -0.12, TIED);
    const { lock, trim } = builder;
    lock('.1 .02 -.3, .15 .04 -.42, .22 .06 -.58, .25 .07 -.66', '.14, .21, .19, .04', 9);
    lock('.13 .03 -.38, .15 .035 -.42', '.18, .18', 9, 'Head', trim);
  },
  braid(builder) {
    cap(builder, -0.2, -0.16);
    const { mesh, colour, trim } = builder;
    // Its locks lean to both sides in turn.
    const lock = stack('-.13 0, -.06 .088 .08, .03 .1 .09, .11 .03', 6);
    for (let i = 0; i < 6; i++) {
      const isTied = i === 5;
      const lean = i % 2 ? 1 : -1;
      const place: Transform = {
        at: [0.31 + i * 0.016 + (isTied ? 0 : lean * 0.018), HEAD_Y - 0.15 - i * 0.1, 0.05 + i * 0.028],
        turn: [0, 0, isTied ? 0 : lean * 38],
        size: isTied ? 0.6 : 0.95 - i * 0.06,
      };
      const own = isTied ? trim : colour;
      mesh.add(transformed(lock, place), HALF_LOOSE, { colour: dark(own, 0.15), to: light(own, 0.2) }, { crease: 180 });
    }
  },
  bob(builder) {
    cap(builder, -0.34, -0.34, { puff: 0.075, flare: 0.2 });
  },
  spiky(builder) {
    cap(builder, -0.12, -0.22, { strands: false });
    tufts(builder, '96 -4, -96 -4, 92 24, -92 24, 84 50, -84 50, 40 74, -60 80, 26 44, -22 46', 0.66, 0.15);
    tufts(builder, '140 10, -140 10, 180 -6, 135 44, -135 44, 180 36', 0.62, 0.17);
  },
  mane(builder) {
    cap(builder, -0.36, -0.3, { puff: 0.075, flare: 0.15 });
    for (const degrees of [104, -104, 142, -142, 180]) {
      const angle = degrees * MathUtils.DEG2RAD;
      const at = ([far, y]: number[]) => [Math.sin(angle) * far, y, Math.cos(angle) * far - 0.04];
      builder.lock(parseRows(MANE).map(at), '.2 .14, .21 .15, .15 .11, .08 .06, 0', 5, LOOSE);
    }
  },
  twins(builder) {
    cap(builder, -0.2, -0.2);
    const tail = '.3 .16 -.1, .46 .21 -.14, .6 .1 -.14, .665 -.13 -.13, .65 -.37 -.1, .58 -.57 -.07, .44 -.73 -.04';
    for (const side of [1, -1]) {
      builder.lock(onSide(tail, side), '.05, .1, .14 .13, .15 .14, .125 .11, .08 .07, 0', 6, HALF_LOOSE);
      builder.lock(onSide('.36 .18 -.11, .43 .2 -.125', side), '.09, .09', 6, 'Head', builder.trim);
    }
  },
  crest({ lock }) {
    for (let i = 0; i < 5; i++) {
      const angle = (i * 32 - 14) * MathUtils.DEG2RAD;
      const [y, z] = [Math.cos(angle), -Math.sin(angle)];
      const lean = i % 2 ? 0.09 : -0.09;
      const path = [
        [0, y * 0.28, z * 0.28],
        [lean * 0.3, y * 0.46, z * 0.42 - 0.02],
        [lean * 0.4, y * 0.62, z * 0.54 - 0.07],
        [lean, y * 0.76 + 0.03, z * 0.64 - 0.19],
      ];
      lock(path, '.1 .15, .12 .14, .08 .09, 0');
    }
  },
};

/** Hair that lies close at the nape. */
const TIED: ShellOptions = { flare: -0.5 };

export const hair = (mesh: MeshBuilder, look: Omit<HairBuilder, 'mesh' | 'lock'>): void =>
  STYLES[look.style]({ ...look, mesh, lock: lockAdder(mesh, look.colour) });

const lockAdder =
  (mesh: MeshBuilder, colour: Colour): HairBuilder['lock'] =>
  (path, radii, sides = 6, bone = 'Head', own = colour) => {
    const places = parseRows(path).map(([x, y, z]) => [x, y + HEAD_Y, z]);
    const widths = parseRows(radii).map(([a, b = a]) => [a, b]);
    while (widths.length < places.length) widths.push(widths[widths.length - 1]);
    const piece = tube(places, widths, sides, [1, 0.01, 0.02]);
    mesh.add(piece, bone, { colour: light(own, 0.12), to: dark(own, 0.25) }, { crease: 180 });
  };
