import { type Colour, dark, light } from '../../draw/colour';
import { type Add, SMOOTH } from '../mesh/adder';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { both, notched, type Piece, parseRows, type Rows, stack, transformed } from '../mesh/piece';
import { plain, toned } from './body';
import { brow, crack, glare, horns } from './fierce';
import { giant } from './giant';

export interface YetiLook {
  fur: Colour;
  /** Face, hands and feet. */
  skin: Colour;
  horn: Colour;
  glow: Colour;
}

/** A shaggy ape from the snows, with the horns of a ram. */
export function yeti(look: YetiLook): MeshBuilder {
  const { fur, skin } = look;
  const { mesh, add } = giant({
    hide: toned(fur),
    fist: plain([skin, skin, light(skin, 0.15)]),
    foot: plain([skin, fur]),
    fore: 1.2,
  });
  face(mesh, add, look);
  coat(add, fur);
  return mesh;
}

const LIPS = '-.12 1.29 .006, -.05 1.275 .014, .05 1.275 .014, .12 1.29 .006';

function face(mesh: MeshBuilder, add: Add, { fur, skin, horn, glow }: YetiLook): void {
  const rings = '-.3 .16 .14 .08, -.18 .27 .22 .04, .02 .31 .25, .18 .27 .24 -.03, .3 .12 .12 -.06';
  const skull = transformed(stack(rings, 16, 2.2), { at: [0, 1.46, 0.26] });
  const isBare = (x: number, y: number, z: number) => z > 0.35 && y < 1.62 && Math.abs(x) < 0.24;
  mesh.add(skull, 'Head', { colour: ({ x, y }, { z }) => (isBare(x, y, z) ? skin : fur) }, SMOOTH);
  brow(add, fur, 0.29, [1.6, 0.43], 12);
  const muzzle = transformed(stack('-.1 .12 .08, -.02 .17 .13, .08 .1 .08', 12), { at: [0, 1.3, 0.47] });
  mesh.add(muzzle, 'Head', toned(light(skin, 0.12)), SMOOTH);
  crack(mesh, muzzle, LIPS, 'Head', plain(dark(skin, 0.7)));
  glare(mesh, skull, glow, 0.13, 1.47, 0.95);
  horns(add, '.09 1.26 .58, .1 1.34 .62, .09 1.42 .62', '.034, .028, 0', '#fff0d0');
  const ram = '.22 1.6 .2, .42 1.72 .1, .56 1.62 -.04, .56 1.42 -.04, .5 1.32 .14, .58 1.3 .3';
  horns(add, ram, '.12, .125, .11, .085, .055, 0', horn);
}

/** Skirts of fur around the body, from the lowest: bone, and rings from the hem up. */
const SKIRTS: [bone: string, rings: Rows][] = [
  ['Hips', '.42 .47 .4, .6 .45 .38 .02, .72 .37 .3 .02'],
  ['Chest', '.66 .54 .47 .02, .86 .54 .43 .04, 1 .5 .36 .04'],
  ['Chest', '.9 .66 .53 .03, 1.1 .66 .48 .03, 1.28 .54 .43 -.01, 1.42 .24 .2 -.02'],
];
const CUFF = '-.14 .25, .02 .24, .14 .17';
const TUFTS = 9;
/** Tufts from the crown down the neck: height, place along z, size, and how far each leans back. */
const MANE = parseRows('1.7 .14 1.1 52, 1.6 -.02 1.3 66, 1.43 -.14 1.6 84');

/** A piece of fur whose hem ends in tufts. */
const skirt = (rings: Rows, tufts: number): Piece => notched(stack(rings, tufts * 2, 2.1, 0), 1, tufts * 2, 0.11, 0.1);

function coat(add: Add, fur: Colour): void {
  const shaggy = toned(light(fur, 0.2), fur, 1.3);
  for (const [bone, rings] of SKIRTS) add(skirt(rings, TUFTS), bone, shaggy, {}, SMOOTH);
  both((s, name) => add(skirt(CUFF, 6), `Fore_${name}`, shaggy, { at: [0.83 * s, 0.56, 0.04] }, SMOOTH));
  const tuft = stack('-.08 .13 .1, .06 .1 .08, .24 0 0 -.06', 6);
  for (const [y, z, size, lean] of MANE)
    add(tuft, 'Head', { colour: fur, to: light(fur, 0.4) }, { at: [0, y, z], turn: [-lean, 0, 0], size }, SMOOTH);
}
