import { MathUtils } from 'three';
import { type Colour, dark, light, mix } from '../../draw/colour';
import { INK } from '../../draw/ink';
import { HELM, type HeadgearName, HOOD, VISOR_EYES } from '../../heroes/headgear';
import type { CampStyle } from '../campStyles';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import {
  both,
  connectRows,
  curved,
  onSide,
  openRows,
  type Piece,
  plate,
  type Rows,
  stack,
  type Transform,
  transformed,
  tube,
  vec3,
} from '../mesh/piece';
import { FacePaint } from './FacePaint';
import { edgeOf } from './hairline';
import { type HeadAdd, headAdder } from './headAdder';
import { HEAD_Y } from './proportions';
import { shell } from './shell';

/** Headgear that hides hair and ears. */
export const COVERS: readonly HeadgearName[] = ['hood', 'owl', 'helm', 'plume', 'visor'];

const WHITE = '#ffffff';
const STEEL = '#c6d0e6';
const VISOR = '#1a1226';
const HORN = '#f0e2c0';

interface GearBuilder {
  mesh: MeshBuilder;
  campStyle: CampStyle;
  /** The gear's own colour. */
  colour: Colour;
  deep: Colour;
  gold: Paint;
  gem: Paint;
  add: HeadAdd;
}

/** A band around the head. `y` is its lower edge, `tips` the number of its points, and `rise` their height. */
function circle(y: number, height: number, r: number, tips: number, rise: number): Piece {
  const section = [
    [-1, 0],
    [1, 0],
    [1, 1],
    [-1, 1],
  ];
  const rows = section.map(([side, top]) =>
    Array.from({ length: tips * 2 }, (_, i) => {
      const angle = (i / tips) * Math.PI;
      const out = r + side * 0.018;
      return vec3(Math.sin(angle) * out, y + top * (height + (i % 2 ? 0 : rise)), Math.cos(angle) * out * 0.95 - 0.02);
    }),
  );
  return connectRows(rows, true);
}

/** A narrow band around the hair, with ink along its edges. `y` is its lower edge. */
function hoop({ mesh }: GearBuilder, y: number, height: number, colour: Colour): void {
  const levels = [y - 0.016, y, y + height, y + height + 0.016];
  const rows = levels.map((level, i) =>
    Array.from({ length: 20 }, (_, k) => {
      const angle = (k / -10) * Math.PI;
      const out = i % 3 ? 0.449 : 0.443;
      return vec3(Math.sin(angle) * out, HEAD_Y + level, Math.cos(angle) * out * 0.97 - 0.02);
    }),
  );
  const ink = dark(colour, 0.75);
  mesh.add(openRows(rows), 'Head', { colour: [ink, colour, ink], shine: 0.3 }, { decal: true });
}

const stone = ({ add, gem }: GearBuilder, y: number, z: number, h = 0.065): void =>
  add(plate(`0 ${h}, ${h * 0.7} 0, 0 ${-h}, ${-h * 0.7} 0`, 0.03, 0.5), gem, { at: [0, y, z] }, { crease: 20, ink: 0 });

function helm({ mesh, campStyle, add, gold }: GearBuilder, steel: Colour): void {
  const columns = edgeOf(HELM, { side: -0.3, back: -0.3 });
  shell(mesh, steel, columns, { puff: 0.085, flare: -0.12, shine: 0.55, trim: campStyle.trim });
  const ridge = '0 .16 .45, 0 .34 .36, 0 .475 .06, 0 .43 -.2, 0 .2 -.44';
  add(tube(curved(ridge), '.05 .03', 4), gold);
}

/** Adds a ribbon that hangs from a knot at the back of the head. */
const ribbon = ({ add, colour }: GearBuilder, path: Rows, radii: string): void =>
  add(tube(path, radii, 4, [0, 1, 0]), { colour });

const GEAR: Record<HeadgearName, (builder: GearBuilder) => void> = {
  helm: builder => helm(builder, builder.colour),
  plume(builder) {
    const { add, colour } = builder;
    helm(builder, STEEL);
    const crest =
      '.12 .36, .08 .55, -.03 .69, -.21 .77, -.42 .75, -.59 .63, -.69 .45, -.73 .24, -.7 0, -.57 .2, -.41 .3, -.16 .35';
    const feather = plate(crest, 0.13, 0.3);
    add(feather, { colour: [light(colour, 0.1), dark(colour, 0.1)] }, { turn: [0, -112, 0] }, { crease: 180 });
  },
  /** Closed helmet: only two glowing eyes are visible. */
  visor({ mesh, campStyle, add, gold }) {
    const { metal, deep } = campStyle;
    const bowl =
      '-.39 .2 .18, -.35 .31 .29, -.24 .375 .35, -.05 .405 .385, .12 .405 .385, .27 .33 .31, .37 .2 .19, .43 .03';
    const helmet = transformed(stack(bowl, 18, 2.1, 0), { at: [0, HEAD_Y, 0] });
    mesh.add(helmet, 'Head', { colour: metal, shine: 0.55 }, { crease: 180 });
    const paint = new FacePaint(mesh, helmet);
    paint.strokePath(['M56 96L97 99L140 96', VISOR, 17], { lift: 0.014 });
    paint.strokePath(['M97 100V146', VISOR, 14], { lift: 0.014 });
    paint.strokePath(['M50 84C80 90 118 90 146 84', campStyle.trim, 7], { lift: 0.022 });
    paint.fillPath([VISOR_EYES, light(campStyle.glow, 0.2)], { lift: 0.03, glow: 0.95 });
    add(tube(curved('0 .12 .39, 0 .32 .31, 0 .45 .04, 0 .38 -.2, 0 .16 -.4'), '.055 .035', 4), gold);
    both(s => {
      const horn = onSide('.36 .14 0, .6 .18 0, .76 .38 .02, .7 .62 .06', s);
      add(tube(curved(horn), curved('.12, .1, .065, 0'), 7, [0, 0, 1]), { colour: HORN, to: deep });
    });
  },
  hood({ mesh, campStyle, add, colour }) {
    shell(mesh, colour, edgeOf(HOOD, { side: -0.42, back: -0.42, around: true }), {
      high: 4,
      puff: 0.1,
      flare: -0.3,
      trim: campStyle.trim,
    });
    add(tube('0 .2 -.04, 0 .33 -.24, 0 .33 -.42, 0 .16 -.6', '.3, .23, .15, 0', 8), { colour });
  },
  /** Hood with an owl's face above the brow, worn by the clerks of the moor. */
  owl({ mesh, campStyle, add, colour, gold }) {
    shell(mesh, colour, edgeOf(HOOD, { side: -0.4, back: -0.34, tips: 0.05, around: true }), {
      high: 4,
      puff: 0.1,
      flare: -0.2,
      trim: campStyle.trim,
    });
    add(tube('0 .27 .42, 0 .19 .51, 0 .1 .5', '.07 .05, .045, 0', 6), gold);
    both(s => {
      const eye: Transform = { at: [0.17 * s, 0.32, 0.37], turn: [58, 0, -20 * s] };
      const rings: [string, Colour][] = [
        ['-.02 .125, .03 .115', '#fff6d8'],
        ['0 .075, .04 .07', '#f2a52c'],
        ['0 .04, .047 .036', INK],
      ];
      for (const [size, tone] of rings) add(stack(size, 10), { colour: tone, glow: 0.5 }, eye, { crease: 40 });
      const ear = plate('-.1 -.04, .1 -.04, .07 .34, -.01 .2', 0.06, 0.3);
      add(ear, { colour }, { at: [0.26 * s, 0.34, 0.04], turn: [0, s > 0 ? 0 : 180, -22 * s] });
    });
  },
  wizard(builder) {
    const { campStyle, add, colour, deep, gem } = builder;
    const tilt: Transform = { turn: [-9, 0, 4] };
    const brim = stack('.14 .4 .38, .1 .64 .58, .14 .66 .6, .2 .42 .4', 18);
    add(brim, { colour: [deep, deep, colour] }, { ...tilt, at: [0, 0.02, -0.04] });
    const cone = '0 .16 -.04, 0 .24 -.05, 0 .42 -.08, .03 .6 -.15, .12 .74 -.27, .25 .72 -.37';
    const widths = '.43, .42, .31, .2, .1, 0';
    add(tube(cone, widths, 12), { colour: [campStyle.trim, light(colour, 0.1)] }, tilt);
    add(stack('-.06 .02, 0 .065, .06 .02', 8), gem, { at: [0, 0.24, 0.4] });
  },
  crown(builder) {
    builder.add(circle(0.16, 0.08, 0.42, 8, 0.2), builder.gold, {}, { crease: 30 });
    for (const angle of [-45, 0, 45]) {
      const [x, z] = [Math.sin(angle * MathUtils.DEG2RAD), Math.cos(angle * MathUtils.DEG2RAD)];
      const jewel = stack('-.035 .02, 0 .04, .035 .02', 7);
      builder.add(jewel, { colour: builder.colour, shine: 0.5, glow: 0.3 }, { at: [x * 0.43, 0.215, z * 0.41 - 0.02] });
    }
  },
  circlet(builder) {
    hoop(builder, 0.13, 0.035, builder.campStyle.trim);
    stone(builder, 0.145, 0.42, 0.085);
  },
  band(builder) {
    hoop(builder, 0.1, 0.075, builder.colour);
    builder.add(stack('-.05 .03, 0 .06, .05 .03', 8), builder.gold, { at: [0, 0.14, 0.42], size: [1, 1, 0.5] });
    both(s => ribbon(builder, onSide('.02 .14 -.42, .1 .1 -.56, .2 -.1 -.62', s), '.03 .06, .02 .07, .01 .05'));
  },
  /** Only the ribbon: the mask is drawn on the face. */
  mask: builder =>
    both(s => ribbon(builder, onSide('.01 -.04 -.42, .1 -.1 -.52, .17 -.28 -.54', s), '.02 .05, .02 .06, .01 .05')),
  halo({ add }) {
    const ring = circle(0, 0.05, 0.3, 10, 0);
    add(ring, { colour: '#ffe27a', glow: 0.85 }, { at: [0, 0.5, -0.05], turn: [30, 0, 0] }, { crease: 40 });
  },
  horns({ add, colour, deep }) {
    both(s => {
      const horn = onSide('.24 .26 .04, .44 .36 .04, .54 .56 0, .46 .78 -.02', s);
      add(tube(curved(horn), curved('.1, .09, .06, 0'), 7, [0, 0, 1]), { colour: mix(HORN, colour, 0.18), to: deep });
    });
  },
  antlers({ campStyle, add, colour }) {
    const horn: Paint = { colour: '#9a6a44', to: '#f4e2b8' };
    const leaf = plate('0 .12, .07 0, 0 -.1, -.07 0', 0.02, 0.4);
    both(s => {
      const beam = onSide('.16 .32 -.02, .32 .5 -.04, .43 .68 0, .38 .86 .04', s);
      add(tube(beam, '.05, .042, .032, 0', 5, [0, 0, 1]), horn);
      const twig = onSide('.3 .48 -.02, .5 .54 .06, .59 .68 .1', s);
      add(tube(twig, '.035, .028, 0', 4, [0, 0, 1]), horn);
      add(leaf, { colour: [colour, campStyle.glow] }, { at: [0.2 * s, 0.3, 0.14], turn: [-30, 0, -50 * s] });
    });
  },
  laurel({ campStyle, add }) {
    // With a rib along its middle.
    const leaf = stack('-.11 0, -.03 .062 .024, .05 .056 .022, .13 0', 4, 2, 0);
    for (let i = 0; i < 11; i++) {
      const angle = (i - 5) * 0.5;
      const colour = i % 2 ? campStyle.trim : '#6cb547';
      const at: [number, number, number] = [Math.sin(angle) * 0.42, 0.19, Math.cos(angle) * 0.4 - 0.02];
      add(
        leaf,
        { colour: light(colour, 0.1), to: dark(colour, 0.3) },
        { at, turn: [0, angle * 57, i % 2 ? 50 : 72] },
        { ink: 0 },
      );
    }
  },
};

export function gear(mesh: MeshBuilder, kind: HeadgearName, campStyle: CampStyle, colour: Colour): void {
  GEAR[kind]({
    mesh,
    campStyle,
    colour,
    deep: dark(colour, 0.6),
    gold: { colour: campStyle.trim, shine: 0.7 },
    gem: { colour: campStyle.glow, to: WHITE, glow: 0.8 },
    add: headAdder(mesh),
  });
}
