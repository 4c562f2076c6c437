import { type Colour, dark, mix } from '../../draw/colour';
import type { HeadgearName } from '../../heroes/headgear';
import type { CampStyle } from '../campStyles';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import {
  connectRows,
  onSide,
  type Piece,
  plate,
  type Rows,
  stack,
  type Transform,
  transformed,
  tube,
  vec3,
} from '../mesh/piece';
import type { VisibleHair } from './hair';
import { HEAD_Y } from './head';
import { shell } from './shell';

/** Hair that stays visible below each headgear. Those not listed hide none. */
export const VISIBLE_HAIR: Partial<Record<HeadgearName, VisibleHair>> = {
  hood: 'fringe',
  owl: 'fringe',
  helm: 'under',
  plume: 'under',
  wizard: 'under',
  visor: 'none',
};

const WHITE = '#ffffff';
const HORN = '#f0e2c0';

interface GearBuilder {
  mesh: MeshBuilder;
  campStyle: CampStyle;
  /** The gear's own colour. */
  colour: Colour;
  deep: Colour;
  gold: Paint;
  gem: Paint;
  /** Adds a piece at a position relative to the centre of the head. */
  add: (piece: Piece, paint: Paint, place?: Transform, finish?: { crease?: number; ink?: number }) => void;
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

const stone = ({ add, gem }: GearBuilder, y: number, z: number, h = 0.065): void =>
  add(plate(`0 ${h}, ${h * 0.7} 0, 0 ${-h}, ${-h * 0.7} 0`, 0.03, 0.5), gem, { at: [0, y, z] }, { crease: 20, ink: 0 });

const both = (make: (side: number) => void): void => {
  make(1);
  make(-1);
};

function helm({ mesh, campStyle, add, gold }: GearBuilder, steel: Colour): void {
  const bands = [steel, steel, steel, steel, campStyle.trim];
  const ends = (angle: number) =>
    angle < 30 ? 0.14 : angle < 50 ? 0.04 : angle < 70 ? -0.28 : angle < 110 ? -0.2 : -0.27;
  shell(mesh, steel, ends, { locks: 0, puff: 0.08, flare: 0.05, shine: 0.8, bands });
  const ridge = '0 .12 .43, 0 .32 .34, 0 .45 .06, 0 .41 -.2, 0 .2 -.4';
  add(tube(ridge, '.04 .03, .05 .04, .055 .045, .045 .04, .03', 4), gold);
}

/** Adds a ribbon that hangs from a knot at the back of the head. */
const ribbon = ({ add, colour }: GearBuilder, path: Rows, radii: string): void =>
  add(tube(path, radii, 4, [0, 1, 0]), { colour });

const GEAR: Record<HeadgearName, (builder: GearBuilder) => void> = {
  helm: builder => helm(builder, builder.colour),
  plume(builder) {
    const { campStyle, add, colour, deep } = builder;
    helm(builder, campStyle.metal);
    const crest = '0 .4 .16, 0 .56 .16, 0 .68 -.06, 0 .6 -.4, 0 .26 -.62, .03 -.14 -.66, .1 -.5 -.62';
    add(tube(crest, '.04 .05, .1 .11, .12, .12, .13, .11, 0', 6), { colour: [colour, colour, colour, colour, deep] });
  },
  /** Closed helmet: only two glowing eyes are visible. */
  visor({ campStyle, add, gem }) {
    const { trim, metal, deep } = campStyle;
    const bowl = '-.4 .3 .28, -.34 .36 .34, -.2 .395 .375, .1 .425 .4, .15 .425 .4, .32 .3 .28, .42 .06';
    add(stack(bowl, 12, 2.2), { colour: [trim, metal, metal, trim, metal, metal], shine: 0.8 });
    const slit =
      '-.25 .02, -.05 -.01, -.035 -.24, .035 -.24, .05 -.01, .25 .02, .25 -.1, .08 -.13, .05 -.3, -.05 -.3,' +
      '-.08 -.13, -.25 -.1';
    add(plate(slit, 0.012, 0.03), { colour: '#1a1226', glow: 0.9 }, { at: [0, 0, 0.402], turn: [3, 0, 0] }, { ink: 0 });
    both(s => {
      const eye = plate('-.05 0, .045 .03, .05 -.02, -.04 -.035', 0.01, 0.1);
      add(eye, gem, { at: [0.13 * s, -0.05, 0.415], turn: [0, s > 0 ? 0 : 180, 0] }, { ink: 0 });
      const horn = onSide('.38 .12 0, .62 .14 0, .76 .34 .02, .7 .54 .08', s);
      add(tube(horn, '.11, .095, .06, 0', 6, [0, 0, 1]), { colour: HORN, to: deep });
    });
  },
  hood({ mesh, campStyle, add, colour }) {
    const ends = (angle: number) => (angle < 45 ? 0.2 : angle < 62 ? -0.1 : angle < 80 ? -0.34 : -0.4);
    const bands = [colour, colour, colour, colour, campStyle.trim];
    shell(mesh, colour, ends, { locks: 0, puff: 0.1, flare: -0.3, shine: 0, columns: 16, bands });
    const peak = '0 .2 -.02, 0 .42 -.2, .02 .42 -.46, .06 .18 -.7, .1 -.12 -.72';
    add(tube(peak, '.32, .26, .18, .09, 0', 8), { colour }, {}, { crease: 50 });
  },
  /** Hood with an owl's face above the brow, worn by the clerks of the moor. */
  owl({ mesh, campStyle, add, colour, deep, gold, gem }) {
    const ends = (angle: number) => (angle < 45 ? 0.14 : angle < 62 ? -0.1 : angle < 80 ? -0.34 : -0.3);
    const bands = [colour, colour, deep, colour, campStyle.pale];
    shell(mesh, colour, ends, { locks: 0.05, puff: 0.09, flare: -0.2, shine: 0, bands });
    add(tube('0 .26 .36, 0 .16 .56, 0 0 .56', '.1 .08, .06 .05, 0', 5), gold);
    both(s => {
      const turn: [number, number, number] = [62, 0, -16 * s];
      add(stack('-.02 .115, .03 .09', 8), { colour: campStyle.pale }, { at: [0.17 * s, 0.24, 0.36], turn });
      add(stack('0 .05, .05 .04', 6), gem, { at: [0.17 * s, 0.245, 0.37], turn });
      const ear = plate('-.08 0, .07 0, .05 .32, -.02 .2', 0.04, 0.3);
      const place: Transform = { at: [0.26 * s, 0.28, 0.02], turn: [0, s > 0 ? 0 : 180, -22 * s] };
      add(ear, { colour: [colour, campStyle.pale] }, place);
    });
  },
  wizard(builder) {
    const { campStyle, add, colour, deep, gem } = builder;
    const tilt: Transform = { turn: [-9, 0, 4] };
    const brim = stack('.14 .4 .38, .1 .6 .55, .14 .62 .57, .2 .42 .4', 14);
    add(brim, { colour: [deep, campStyle.trim, colour] }, { ...tilt, at: [0, 0.02, -0.04] });
    const cone = '0 .16 -.04, 0 .26 -.05, 0 .42 -.08, .03 .6 -.15, .12 .72 -.27, .25 .7 -.37';
    add(tube(cone, '.42, .41, .29, .17, .09, 0', 10), { colour: [campStyle.trim, colour] }, tilt);
    stone(builder, 0.2, 0.44, 0.06);
    add(stack('-.06 0, 0 .055, .06 0', 5), gem, { at: [0.27, 0.66, -0.43] });
  },
  crown(builder) {
    builder.add(circle(0.2, 0.07, 0.4, 7, 0.14), builder.gold);
    stone(builder, 0.26, 0.39);
  },
  circlet(builder) {
    builder.add(circle(0.12, 0.035, 0.405, 9, 0), builder.gold);
    stone(builder, 0.13, 0.395, 0.085);
  },
  band(builder) {
    builder.add(circle(0.1, 0.075, 0.412, 9, 0), { colour: builder.colour });
    both(s => ribbon(builder, onSide('.02 .14 -.42, .1 .1 -.56, .2 -.1 -.62', s), '.03 .06, .02 .07, .01 .05'));
  },
  /** Only the ribbon: `head` colours the mask on the face. */
  mask: builder => ribbon(builder, '.02 -.06 -.4, .12 -.1 -.52, .2 -.28 -.56', '.03 .05, .02 .06, .01 .05'),
  halo({ add }) {
    const ring = circle(0, 0.05, 0.3, 10, 0);
    add(ring, { colour: '#ffe27a', glow: 0.85 }, { at: [0, 0.5, -0.05], turn: [14, 0, 0] }, { crease: 40 });
  },
  horns({ add, colour, deep }) {
    both(s => {
      const horn = onSide('.24 .24 .04, .42 .36 .04, .5 .54 0, .4 .72 -.02', s);
      add(tube(horn, '.09, .08, .05, 0', 6, [0, 0, 1]), { colour: mix(HORN, colour, 0.18), to: deep });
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
    const leaf = plate('0 .11, .055 0, 0 -.09, -.055 0', 0.022, 0.4);
    for (let i = 0; i < 11; i++) {
      const angle = (i - 5) * 0.5;
      const colour = i % 2 ? [campStyle.trim, '#f0bd55'] : ['#6cb547', '#4a8f38'];
      const at: [number, number, number] = [Math.sin(angle) * 0.4, 0.19, Math.cos(angle) * 0.38 - 0.02];
      add(leaf, { colour }, { at, turn: [0, angle * 57, i % 2 ? 50 : 72] }, { ink: 0.7 });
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
    add: (piece, paint, place = {}, { crease = 30, ink = 1 } = {}) => {
      const [x, y, z] = place.at ?? [0, 0, 0];
      mesh.add(transformed(piece, { ...place, at: [x, y + HEAD_Y, z] }), 'Head', paint, { crease, ink });
    },
  });
}
