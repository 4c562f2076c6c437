import { type Colour, dark, light } from '../../draw/colour';
import { type Add, SMOOTH } from '../mesh/adder';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import {
  both,
  mirrored,
  notched,
  onSide,
  type Point,
  plate,
  stack,
  type Transform,
  transformed,
  tube,
} from '../mesh/piece';
import { plain, toned } from './body';
import { brow, crack, fiery, glare, horns } from './fierce';
import { claws, giant } from './giant';

export interface DemonLook {
  skin: Colour;
  /** Plates of armour, hooves and the bones of the wings. */
  iron: Colour;
  fire: Colour;
  horn: Colour;
}

const GOLD = { colour: ['#c98a2c', '#f4c25a'], shine: 0.6 };
const JAWS = '-.15 1.36 .014, -.08 1.33 .024, 0 1.345 .026, .08 1.33 .024, .15 1.36 .014';

/** The king of demons: winged, with four horns, a burning mane and plates of dark iron. */
export function demon(look: DemonLook): MeshBuilder {
  const { skin, iron, fire, horn } = look;
  const { mesh, add, trunk } = giant({
    hide: toned(skin, light(skin, 0.2)),
    fist: plain([iron, iron, light(iron, 0.2)]),
    foot: plain([iron, light(iron, 0.15)]),
    fore: 1.05,
  });
  claws(add, plain(horn), 0.035);
  crack(mesh, trunk, '0 1.1 .01, 0 .98 .02, 0 .8 .012', 'Chest', fiery(fire));
  for (const s of [1, -1])
    crack(mesh, trunk, onSide('.02 1.02 .012, .16 1.06 .02, .3 1 .008', s), 'Chest', fiery(fire));
  face(mesh, add, look);
  armour(add, look);
  mane(add, fire);
  wings(add, look);
  add(tube('0 .5 -.2, 0 .3 -.46, .08 .2 -.72, .2 .26 -.94', '.1, .08, .05, .03', 6), 'Hips', plain(skin));
  const tip = plate(mirrored('0 .16, .1 0, 0 -.05'), 0.03);
  add(tip, 'Hips', plain(iron), { at: [0.22, 0.28, -0.98], turn: [-70, 0, 0] });
  return mesh;
}

function face(mesh: MeshBuilder, add: Add, { skin, iron, fire, horn }: DemonLook): void {
  const rings = '-.3 .1 .1 .1, -.2 .2 .19 .05, 0 .28 .25, .16 .25 .22 -.02, .27 .1 .1 -.04';
  const skull = transformed(stack(rings, 14, 2.2), { at: [0, 1.5, 0.28] });
  mesh.add(skull, 'Head', toned(skin), SMOOTH);
  brow(add, dark(skin, 0.35), 0.28, [1.625, 0.42], 8);
  glare(mesh, skull, fire, 0.125, 1.49, 0.95);
  crack(mesh, skull, JAWS, 'Head', fiery(fire));
  horns(add, '.16 1.66 .26, .34 1.78 .2, .5 1.76 .12, .62 1.9 .1, .56 2.14 .2', '.1, .105, .09, .065, 0', horn);
  horns(add, '.08 1.72 .36, .13 1.86 .4, .11 1.98 .48', '.055, .045, 0', horn);
  const beard = stack('-.26 0, -.1 .05, .04 .09 .05', 6);
  add(beard, 'Head', { colour: fire, to: iron, glow: 0.5 }, { at: [0, 1.2, 0.46], turn: [-12, 0, 0] }, { crease: 20 });
}

/** A skirt of plates with a seal, and shoulder plates with a thorn each. */
function armour(add: Add, { iron, fire }: DemonLook): void {
  const seal = plate(mirrored('0 .13, .12 .02, .07 -.12, 0 -.18'), 0.05, 0.35);
  add(seal, 'Hips', GOLD, { at: [0, 0.6, 0.32] }, { crease: 20 });
  add(stack('-.06 0, 0 .06, .06 0', 6), 'Hips', fiery(fire), { at: [0, 0.59, 0.38] });
  const skirt = notched(stack('.32 .44 .37, .38 .42 .36, .55 .36 .3, .64 .36 .3, .7 .34 .28', 14, 2.3, 0), 1, 28, 0.07);
  add(skirt, 'Hips', { colour: [GOLD.colour[1], iron, iron, GOLD.colour[0]], shine: 0.4 });
  const steel = plain([iron, light(iron, 0.12), light(iron, 0.25)]);
  const guard = stack('-.16 .31 .29, .02 .28 .27, .13 .17 .16, .17 0', 10);
  const thorn = stack('-.02 .09, .1 .06, .3 0', 5);
  both(s => {
    add(guard, 'Chest', steel, { at: [0.6 * s, 1.21, -0.02], turn: [0, 0, -24 * s] }, { crease: 40 });
    add(thorn, 'Chest', GOLD, { at: [0.66 * s, 1.3, -0.02], turn: [0, 0, -34 * s] });
  });
}

/** Places of the flames on the left, from the head down the back. */
const FLAMES: Point[] = [
  [0.14, 1.6, 0.06],
  [0.2, 1.42, -0.1],
  [0.12, 1.3, -0.3],
  [0.1, 1.06, -0.36],
];

function mane(add: Add, fire: Colour): void {
  const flame = stack('-.08 .1, .08 .09, .24 .05 .05 -.05, .4 0 0 -.13', 5);
  both(s => {
    for (const [i, [x, y, z]] of FLAMES.entries()) {
      const place: Transform = { at: [x * s, y, z], turn: [-28 - i * 16, 0, -14 * s], size: 0.95 };
      add(flame, i ? 'Chest' : 'Head', { colour: fire, to: '#fff0a8', glow: 0.7 }, place, { crease: 20 });
    }
  });
}

/** Wings of a bat, raised and half spread: bones with a skin between them. */
function wings(add: Add, { skin, iron, horn }: DemonLook): void {
  const web = '0 0, .26 .34, .62 .5, .98 .34, 1.02 -.1, .86 .02, .74 -.3, .58 -.08, .42 -.42, .3 -.12, .06 -.3';
  const bones = tube('0 0 0, .26 .35 0, .62 .52 0, 1 .36 0, 1.04 -.12 0', '.06, .05, .045, .03, 0', 5, [0, 0, 1]);
  const thorn = transformed(stack('-.02 .04, .14 0', 5), { at: [0.62, 0.52, 0], turn: [0, 0, -34] });
  both(s => {
    const place: Transform = { at: [0.16 * s, 1.18, -0.42], turn: [-6, s > 0 ? -14 : 194, 44], size: 0.87 };
    add(plate(web, 0.018, 0.12), 'Chest', plain([dark(skin, 0.35), iron]), place, { crease: 20 });
    add(bones, 'Chest', plain(iron), place);
    add(thorn, 'Chest', plain(horn), place);
  });
}
