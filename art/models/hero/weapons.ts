import type { Weapon } from '../../heroes/weapons';
import type { CampStyle } from '../campStyles';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import {
  mirrored,
  type Piece,
  type Point,
  plate,
  scaled,
  stack,
  type Transform,
  transformed,
  tube,
} from '../mesh/piece';

/** How a weapon is held. Each hold has its own animation clips. */
export type Hold = 'one' | 'two' | 'pole' | 'dual' | 'bow' | 'shield';
export const HOLD: Record<Weapon, Hold> = {
  sword: 'one',
  shield: 'shield',
  bow: 'bow',
  staff: 'pole',
  lantern: 'pole',
  hammer: 'two',
  greatsword: 'two',
  daggers: 'dual',
  scythe: 'two',
  quill: 'pole',
  lyre: 'pole',
};

export type Hands = Record<'L' | 'R', Point>;

interface WeaponBuilder {
  campStyle: CampStyle;
  steel: Paint;
  gold: Paint;
  wood: Paint;
  light: Paint;
  /** Adds a piece to the weapon in the right hand, or in the left. */
  add: (piece: Piece, paint: Paint, place?: Transform, ink?: number, side?: 'L' | 'R') => void;
  shaft: (from: number, to: number, width?: number) => void;
  band: (y: number) => void;
}

/**
 * Weapons are modelled upright: the tip points up, the edge forwards, and the fist is at the origin. This turns the
 * flat side of a plate accordingly.
 */
const EDGE: Transform = { turn: [0, -90, 0] };

const WEAPONS: Record<Weapon, (builder: WeaponBuilder) => void> = {
  sword({ add, steel, gold, campStyle }) {
    add(plate(mirrored('0 .96, .072 .8, .08 .45, .084 .12'), 0.026, 0.5), steel, EDGE);
    add(plate(mirrored('0 .15, .07 .12, .16 .15, .15 .09, .05 .06'), 0.035, 0.3), gold, EDGE);
    add(stack('-.12 .03, -.08 .03, -.07 .02, .08 .02', 6), {
      colour: [campStyle.trim, campStyle.trim, campStyle.deep],
    });
  },
  greatsword({ add, steel, gold, light, campStyle }) {
    add(plate(mirrored('0 1.36, .14 1.14, .115 .75, .155 .62, .115 .5, .14 .26'), 0.036, 0.45), steel, EDGE);
    add(plate(mirrored('0 .34, .12 .27, .27 .35, .24 .19, .06 .15'), 0.045, 0.3), gold, EDGE);
    add(plate('0 .98, .022 .7, 0 .42, -.022 .7', 0.038, 0.4), light, EDGE);
    const handle = stack('-.32 .02, -.28 .045, -.23 .02, -.22 .024, .18 .024', 6);
    add(handle, { colour: [campStyle.trim, campStyle.trim, campStyle.deep] });
  },
  hammer({ add, shaft, band, light, campStyle }) {
    shaft(-0.34, 0.8);
    band(-0.34);
    band(0.5);
    const head = stack('-.26 .13 .15, -.2 .16 .18, -.12 .12 .14, .12 .12 .14, .2 .16 .18, .26 .13 .15', 6, 3);
    const { trim, metal } = campStyle;
    add(head, { colour: [trim, trim, metal, trim, trim], shine: 0.8 }, { at: [0, 0.8, 0], turn: [90, 0, 0] });
    add(stack('-.15 .05, .15 .05', 6), light, { at: [0, 0.8, 0], turn: [0, 0, 90] });
  },
  /** The right hand's mace. `shield` adds the shield itself. */
  shield({ add, shaft, band, gold, campStyle }) {
    shaft(-0.14, 0.4);
    band(0.12);
    const { trim, metal } = campStyle;
    const head = stack('.34 .04, .4 .11, .5 .13, .6 .09, .68 0', 6);
    add(head, { colour: [trim, metal, metal, trim], shine: 0.8 });
    const fin = plate(mirrored('0 .64, .19 .5, 0 .36'), 0.018, 0.3);
    for (let i = 0; i < 3; i++) add(fin, gold, { turn: [0, i * 60, 0] });
  },
  scythe({ add, shaft, band, steel, light }) {
    shaft(-0.66, 0.86);
    band(0.5);
    band(-0.64);
    const blade = '-.08 .82, .02 .98, .3 1, .56 .86, .74 .6, .5 .76, .26 .82, .05 .78';
    add(plate(blade, 0.028, 0.25), steel, EDGE);
    add(stack('.78 0, .87 .065, .96 0', 6), light);
  },
  daggers({ add, steel, gold, campStyle }) {
    for (const side of ['L', 'R'] as const) {
      add(plate('0 .48, .075 .3, .05 .09, -.035 .09, -.03 .3', 0.02, 0.45), steel, EDGE, 1, side);
      add(plate(mirrored('0 .12, .09 .1, .05 .05'), 0.03, 0.3), gold, EDGE, 1, side);
      add(stack('-.13 .035, -.08 .02, .07 .02', 5), { colour: campStyle.deep }, {}, 1, side);
    }
  },
  bow({ add, gold, campStyle }) {
    for (const half of [1, -1]) {
      const limb = [
        [0, 0, 0],
        [0, 0.2 * half, 0.07],
        [0, 0.46 * half, 0],
        [0, 0.62 * half, -0.14],
        [0, 0.7 * half, -0.1],
      ];
      const piece = tube(limb, '.03 .035, .032 .045, .026 .034, .02 .026, 0', 5);
      add(piece, { colour: '#8a5530', to: campStyle.trim }, {}, 1, 'L');
    }
    add(stack('-.61 .005, .61 .005', 3), { colour: '#f6f0e0', glow: 0.5 }, { at: [0, 0, -0.14] }, 0, 'L');
    const grip = plate(mirrored('0 .13, .05 0, 0 -.13'), 0.04, 0.3);
    add(grip, gold, { at: [0, 0, 0.05], turn: [0, -90, 0] }, 1, 'L');
  },
  staff({ add, shaft, band, gold, light }) {
    shaft(-0.56, 0.66, 0.026);
    band(0.3);
    band(-0.54);
    const claw = tube('0 .6 0, .13 .7 0, .14 .88 0, .05 1.02 0', '.035, .035, .028, 0', 4);
    for (let i = 0; i < 3; i++) add(claw, gold, { turn: [0, i * 120 + 30, 0] });
    add(stack('.66 0, .82 .085, 1.04 0', 6), light);
  },
  /** A feather as tall as its writer. */
  quill({ add, gold, campStyle }) {
    add(tube('0 -.62 0, 0 -.5 0, 0 .2 0', '0, .03, .024', 5), { colour: '#fff6e0' });
    add(stack('-.66 0, -.54 .032, -.42 .036, -.4 .024', 5), gold);
    const vane =
      '0 .06, .08 .2, .16 .36, .12 .41, .2 .57, .15 .62, .21 .8, .18 1, .2 1.16, .3 1.34, .06 1.24, -.07 1.06,' +
      '-.14 .84, -.09 .78, -.15 .6, -.1 .54, -.13 .36, -.05 .18';
    add(plate(vane, 0.022, 0.14), { colour: [campStyle.pale, campStyle.main] }, EDGE);
    add(tube('0 .1 0, 0 .8 .04, 0 1.2 .16', '.014 .032, .012 .03, 0', 4), { colour: campStyle.trim });
  },
  lantern({ add, shaft, band, gold, campStyle }) {
    shaft(-0.56, 0.8);
    band(-0.54);
    add(tube('0 .76 0, 0 .98 .04, 0 1 .2, 0 .88 .28', '.026, .026, .022, .01', 5), gold);
    const { trim, glow } = campStyle;
    const lamp = stack('.5 .05, .52 .1, .56 .09, .74 .075, .77 .12, .88 0', 6);
    add(lamp, { colour: [trim, trim, glow, trim, trim], glow: 0.45 }, { at: [0, 0, 0.28] });
  },
  lyre({ add, gold, light, campStyle }) {
    const frame = '0 -.12, .14 -.06, .2 .12, .15 .3, .26 .54, .17 .56, .09 .32, .12 .12, 0 .05';
    add(plate(mirrored(frame), 0.05, 0.1), { colour: [campStyle.trim, campStyle.main], shine: 0.6 }, EDGE);
    add(stack('-.2 .025, .2 .025', 5), gold, { at: [0, 0.46, 0], turn: [90, 0, 0] });
    const string = stack('.04 .008, .46 .008', 3);
    for (const z of [-0.06, 0, 0.06]) add(string, { colour: '#fff6dc', glow: 0.7 }, { at: [0, 0, z] }, 0);
    add(stack('-.07 0, 0 .055, .07 0', 5), light, { at: [0, -0.02, 0] });
  },
};

/** Adds a weapon to the hands. Its gems glow more strongly from quality 4 on. */
export function weapon(mesh: MeshBuilder, kind: Weapon, campStyle: CampStyle, quality: number, hands: Hands): void {
  const add: WeaponBuilder['add'] = (piece, paint, place = {}, ink = 1, side = 'R') => {
    const inHand = transformed(transformed(piece, place), { at: hands[side], turn: [90, 0, 0] });
    mesh.add(inHand, `Hand_${side}_point`, paint, { crease: 25, ink, shaded: false });
  };
  const wood: Paint = { colour: '#6b432c' };
  const gold: Paint = { colour: campStyle.trim, shine: 0.7 };
  WEAPONS[kind]({
    campStyle,
    add,
    gold,
    wood,
    steel: { colour: ['#f6f8ff', campStyle.metal], shine: 0.85, glow: 0.35 },
    light: { colour: campStyle.glow, to: '#ffffff', glow: quality > 3 ? 0.85 : 0.55 },
    shaft: (from, to, width = 0.024) => add(stack(`${from} ${width}, ${to} ${width}`, 5), wood),
    band: y => add(stack(`${y - 0.028} .036, ${y + 0.028} .036`, 5), gold, {}, 0),
  });
}

/** Adds a shield with the camp's emblem to the left arm. */
export function shield(mesh: MeshBuilder, { main, trim, pale, emblem }: CampStyle, at: Point, big: boolean): void {
  const size = big ? 1.25 : 0.85;
  const place: Transform = { at: [at[0] + 0.11, at[1], at[2] + 0.02], turn: [0, 90, 0] };
  const add = (piece: Piece, paint: Paint) =>
    mesh.add(transformed(piece, place), 'Hand_L_point', paint, { crease: 25, shaded: false });
  const board = scaled(mirrored('0 .36, .14 .31, .27 .33, .28 .02, .18 -.24, 0 -.4'), size);
  add(plate(board, 0.03, 0.16), { colour: [main, trim], shine: 0.6 });
  const badge = scaled(emblem, 0.42 * size).map(([x, y]) => [x, y + 0.02 * size]);
  add(plate(badge, 0.046, 0.35), { colour: [pale, trim], shine: 0.7 });
}
