import { type Colour, dark, light } from '../../draw/colour';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { onSide, type Point, stack, transformed, tube } from '../mesh/piece';
import { both, plain } from './body';
import { crack, fiery, glare } from './fierce';
import { giant } from './giant';

export interface TreantLook {
  bark: Colour;
  leaf: Colour;
  /** The light in its hollows. */
  glow: Colour;
}

const CLUMPS: [at: Point, size: number][] = [
  [[0, 1.74, -0.02], 1.2],
  [[0.34, 1.64, -0.04], 1],
  [[-0.35, 1.66, -0.08], 1.05],
  [[0.14, 1.6, -0.28], 1.05],
  [[-0.2, 1.5, -0.36], 1],
];

/** An old tree that walks, with a crown of leaves and hollows that glow. */
export function treant({ bark, leaf, glow }: TreantLook): MeshBuilder {
  const deep = dark(bark, 0.3);
  const pale = light(bark, 0.2);
  const wood: Paint = {
    colour: ({ x, z }: { x: number; z: number }, { y }: { y: number }) =>
      y > 0.5 ? pale : Math.sin(Math.atan2(x, z) * 7) > 0.1 ? bark : deep,
  };
  const { mesh, add, trunk } = giant({
    hide: wood,
    limbs: [deep, bark],
    fist: plain([deep, bark, pale]),
    foot: plain([deep, bark]),
    crease: 16,
    sides: 6,
    fore: 1.15,
  });
  const rings = '-.34 .22 .16 .04, -.16 .28 .24 .02, .06 .3 .26, .24 .26 .22, .32 .16 .14';
  const skull = transformed(stack(rings, 9, 2.2), { at: [0, 1.44, 0.24] });
  mesh.add(skull, 'Head', wood, { crease: 16 });
  add(stack('-.03 .28 .07, .02 .31 .09, .07 .2 .06', 6, 2.6), 'Head', plain(deep), {
    at: [0, 1.575, 0.43],
    turn: [12, 0, 0],
  });
  add(tube('0 1.46 .46, 0 1.4 .62, 0 1.36 .66', '.07, .05, 0', 5), 'Head', plain(bark));
  glare(mesh, skull, glow, 0.145, 1.45, 0.95);
  crack(mesh, skull, '-.16 1.25 .01, -.08 1.22 .03, .02 1.25 .034, .1 1.21 .028, .17 1.25 .01', 'Head', fiery(glow));
  crack(mesh, trunk, '0 1.04 .01, .05 .95 .05, .02 .84 .055, -.03 .74 .01', 'Chest', fiery(glow));
  for (const [i, [at, size]] of CLUMPS.entries()) {
    const clump = stack('-.16 .16, -.08 .27 .25, .06 .25 .24, .17 .12', 7);
    const colours = [dark(leaf, 0.25), leaf, light(leaf, 0.22)];
    add(clump, i < 3 ? 'Head' : 'Chest', plain(colours), { at, size, turn: [0, i * 50, i * 9 - 16] }, { crease: 16 });
  }
  both((s, name) => {
    for (const path of [
      '.22 1.66 .16, .46 1.84 .16, .58 2.04 .22, .54 2.24 .28',
      '.47 1.84 .16, .7 1.92 .12, .84 2.06 .16',
    ])
      add(tube(onSide(path, s), '.07, .055, .035, 0', 5, [0, 0, 1]), 'Head', { colour: deep, to: pale });
    const bough = tube(onSide('.5 1.2 -.1, .68 1.44 -.18, .72 1.62 -.12', s), '.14, .08, 0', 5, [0, 0, 1]);
    add(bough, 'Chest', plain([bark, pale]), {}, { crease: 16 });
    add(
      stack('-.12 .14, 0 .22 .2, .13 .1', 7),
      'Chest',
      plain([dark(leaf, 0.15), leaf, light(leaf, 0.22)]),
      { at: [0.62 * s, 1.3, -0.02] },
      { crease: 16 },
    );
    add(
      stack('-.1 .12, 0 .18, .1 .08', 6),
      `Fore_${name}`,
      plain([leaf, light(leaf, 0.2)]),
      { at: [0.9 * s, 0.72, -0.06] },
      { crease: 16 },
    );
    // Fingers like roots.
    for (const x of [-0.11, 0, 0.11]) {
      const finger = tube(`${x} -.08 .12, ${x * 1.5} -.2 .18, ${x * 1.3} -.3 .12`, '.055, .045, 0', 5);
      add(finger, `Hand_${name}_point`, plain(bark), { at: [0.83 * s, 0.34, 0.09] });
    }
  });
  return mesh;
}
