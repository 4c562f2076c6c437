import { type Colour, dark, light } from '../../draw/colour';
import type { Add } from '../mesh/adder';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { both, parseRows, type Rows, stack, type Transform, transformed } from '../mesh/piece';
import { plain } from './body';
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
    hide: { colour: (_at, { y }) => (y > 0.4 ? light(fur, 0.35) : y < -0.2 ? dark(fur, 0.22) : fur) },
    limbs: [fur, light(fur, 0.15)],
    fist: plain([skin, skin, light(skin, 0.15)]),
    foot: plain([skin, fur]),
    crease: 75,
    fore: 1.2,
  });
  face(mesh, add, look);
  coat(add, fur);
  return mesh;
}

const LIPS = '-.12 1.29 .006, -.05 1.275 .014, .05 1.275 .014, .12 1.29 .006';

function face(mesh: MeshBuilder, add: Add, { fur, skin, horn, glow }: YetiLook): void {
  const rings = '-.3 .16 .14 .08, -.18 .27 .22 .04, .02 .31 .25, .18 .27 .24 -.03, .3 .12 .12 -.06';
  const skull = transformed(stack(rings, 12, 2.2), { at: [0, 1.46, 0.26] });
  const isBare = (x: number, y: number, z: number) => z > 0.35 && y < 1.62 && Math.abs(x) < 0.24;
  mesh.add(skull, 'Head', { colour: ({ x, y }, { z }) => (isBare(x, y, z) ? skin : fur) }, { crease: 75 });
  brow(add, fur, 0.29, [1.6, 0.43], 12);
  const muzzle = transformed(stack('-.1 .12 .08, -.02 .17 .13, .08 .1 .08', 8), { at: [0, 1.3, 0.47] });
  mesh.add(muzzle, 'Head', plain(light(skin, 0.12)), { crease: 75 });
  crack(mesh, muzzle, LIPS, 'Head', plain(dark(skin, 0.7)));
  glare(mesh, skull, glow, 0.13, 1.47, 0.95);
  horns(add, '.09 1.26 .58, .1 1.34 .62, .09 1.42 .62', '.034, .028, 0', '#fff0d0');
  const ram = '.22 1.6 .2, .42 1.72 .1, .56 1.62 -.04, .56 1.42 -.04, .5 1.32 .14, .58 1.3 .3';
  horns(add, ram, '.12, .125, .11, .085, .055, 0', horn);
}

/** Locks of fur that hang from the left half of the body: bone, places and size. */
const LOCKS: [bone: string, places: Rows, size: number][] = [
  ['Chest', '.2 1.14 .36, .42 1.14 .26, .62 1.16 .1, .62 1.14 -.16, .4 1.1 -.34, .14 1.1 -.38', 1.25],
  ['Chest', '.1 .92 .38, .32 .92 .3, .44 .9 .02, .32 .88 -.28, .1 .88 -.34', 1.05],
  ['Hips', '.12 .62 .3, .32 .62 .18, .36 .62 -.1, .16 .62 -.26', 0.95],
  ['Fore_L', '.7 .64 .12, .94 .64 .08, .96 .62 -.1, .74 .62 -.14', 0.95],
];
/** Tufts from the crown down the neck: height, place along z, size, and how far each leans back. */
const TUFTS = parseRows('1.72 .16 1 28, 1.62 -.02 1.2 40, 1.42 -.2 1.3 64');

function coat(add: Add, fur: Colour): void {
  const tips = plain([light(fur, 0.1), light(fur, 0.4)]);
  const lock = stack('.1 .1 .05, -.02 .12 .06 .02, -.24 0 0 .05', 5);
  both((s, name) => {
    for (const [bone, places, size] of LOCKS) {
      for (const [x, y, z] of parseRows(places)) {
        const out = (Math.atan2(x * s, z) * 180) / Math.PI;
        const place: Transform = { at: [x * s, y, z], turn: [0, out, 0], size };
        add(lock, bone.replace('_L', `_${name}`), tips, place, { crease: 20, ink: 0.7 });
      }
    }
  });
  const tuft = stack('-.08 .12 .1, .06 .09 .08, .24 0 0 -.06', 5);
  for (const [y, z, size, lean] of TUFTS)
    add(tuft, 'Head', tips, { at: [0, y, z], turn: [-lean, 0, 0], size }, { crease: 20 });
}
