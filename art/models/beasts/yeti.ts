import { type Colour, dark, light } from '../../draw/colour';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { onSide, type Point, parseRows, stack, transformed, tube } from '../mesh/piece';
import { both, plain } from './body';
import { crack, glare, horns } from './fierce';
import { giant } from './giant';

export interface YetiLook {
  fur: Colour;
  /** Face, hands and feet. */
  skin: Colour;
  horn: Colour;
  glow: Colour;
}

/** Tips of shaggy fur around the shoulders, the hips and the forearms: place on the left side, and size. */
const SHAGS: [bone: string, at: string, size: number][] = [
  ['Chest', '.2 1.14 .36, .42 1.14 .26, .62 1.16 .1, .62 1.14 -.16, .4 1.1 -.34, .14 1.1 -.38', 1.25],
  ['Chest', '.1 .92 .38, .32 .92 .3, .44 .9 .02, .32 .88 -.28, .1 .88 -.34', 1.05],
  ['Hips', '.12 .62 .3, .32 .62 .18, .36 .62 -.1, .16 .62 -.26', 0.95],
  ['Fore_L', '.72 .64 .12, .96 .64 .08, .98 .62 -.1, .76 .62 -.14', 0.95],
];

/** A shaggy ape from the snows, with the horns of a ram. */
export function yeti({ fur, skin, horn, glow }: YetiLook): MeshBuilder {
  const shade = dark(fur, 0.22);
  const coat: Paint = { colour: (_at, { y }) => (y > 0.4 ? light(fur, 0.35) : y < -0.2 ? shade : fur) };
  const { mesh, add } = giant({
    hide: coat,
    limbs: [fur, light(fur, 0.15)],
    fist: plain([skin, skin, light(skin, 0.15)]),
    foot: plain([skin, fur]),
    crease: 24,
    fore: 1.2,
  });
  const rings = '-.3 .16 .14 .08, -.18 .27 .22 .04, .02 .31 .25, .18 .27 .24 -.03, .3 .12 .12 -.06';
  const skull = transformed(stack(rings, 12, 2.2), { at: [0, 1.46, 0.26] });
  const face = (at: { x: number; y: number }, normal: { z: number }) =>
    normal.z > 0.35 && at.y < 1.62 && Math.abs(at.x) < 0.24 ? skin : fur;
  mesh.add(skull, 'Head', { colour: face }, { crease: 24 });
  add(stack('-.04 .24 .07, .02 .28 .1, .08 .2 .07', 7, 2.6), 'Head', plain(fur), {
    at: [0, 1.6, 0.43],
    turn: [12, 0, 0],
  });
  const muzzle = transformed(stack('-.1 .12 .08, -.02 .17 .13, .08 .1 .08', 8), { at: [0, 1.3, 0.47] });
  mesh.add(muzzle, 'Head', plain(light(skin, 0.12)), { crease: 30 });
  crack(mesh, muzzle, '-.12 1.29 .006, -.05 1.275 .014, .05 1.275 .014, .12 1.29 .006', 'Head', plain(dark(skin, 0.7)));
  glare(mesh, skull, glow, 0.13, 1.47, 0.95);
  const ram = '.22 1.6 .2, .42 1.72 .1, .56 1.62 -.04, .56 1.42 -.04, .5 1.32 .14, .58 1.3 .3';
  horns(add, ram, '.12, .125, .11, .085, .055, 0', horn);
  both((s, name) => {
    add(tube(onSide('.09 1.26 .58, .1 1.34 .62, .09 1.42 .62', s), '.034, .028, 0', 5), 'Head', plain('#fff6de'));
    for (const [bone, spots, size] of SHAGS) {
      for (const [x, y, z] of parseRows(spots)) {
        const out = (Math.atan2(x * s, z) * 180) / Math.PI;
        const lock = stack('.1 .1 .05, -.02 .12 .06 .02, -.24 0 0 .05', 5);
        const colours = [light(fur, 0.1), light(fur, 0.4)];
        const at: Point = [bone === 'Fore_L' ? (x - 0.02) * s : x * s, y, z];
        add(
          lock,
          bone.replace('_L', `_${name}`),
          plain(colours),
          { at, turn: [0, out, 0], size },
          { crease: 20, ink: 0.7 },
        );
      }
    }
  });
  for (const [y, z, size] of [
    [1.72, 0.16, 1],
    [1.62, -0.02, 1.2],
    [1.42, -0.2, 1.3],
  ]) {
    const tuft = stack('-.08 .12 .1, .06 .09 .08, .24 0 0 -.06', 5);
    add(
      tuft,
      'Head',
      plain([fur, light(fur, 0.4)]),
      { at: [0, y, z], turn: [-30 - (1.7 - y) * 120, 0, 0], size },
      { crease: 20 },
    );
  }
  return mesh;
}
