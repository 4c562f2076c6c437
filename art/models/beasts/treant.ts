import { type Colour, dark, light } from '../../draw/colour';
import type { Add } from '../mesh/adder';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { both, onSide, type Point, stack, transformed, tube } from '../mesh/piece';
import { plain } from './body';
import { brow, crack, fiery, glare } from './fierce';
import { claws, giant } from './giant';

export interface TreantLook {
  bark: Colour;
  leaf: Colour;
  /** The light in its hollows. */
  glow: Colour;
}

const MOUTH = '-.16 1.25 .01, -.08 1.22 .03, .02 1.25 .034, .1 1.21 .028, .17 1.25 .01';
const HOLLOW = '0 1.04 .01, .05 .95 .05, .02 .84 .055, -.03 .74 .01';

/** An old tree that walks, with a crown of leaves and hollows that glow. */
export function treant({ bark, leaf, glow }: TreantLook): MeshBuilder {
  const deep = dark(bark, 0.3);
  const pale = light(bark, 0.2);
  const wood: Paint = {
    colour: ({ x, z }, { y }) => (y > 0.5 ? pale : Math.sin(Math.atan2(x, z) * 7) > 0.1 ? bark : deep),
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
  claws(add, plain(bark), 0.055);
  crack(mesh, trunk, HOLLOW, 'Chest', fiery(glow));

  const rings = '-.34 .22 .16 .04, -.16 .28 .24 .02, .06 .3 .26, .24 .26 .22, .32 .16 .14';
  const skull = transformed(stack(rings, 9, 2.2), { at: [0, 1.44, 0.24] });
  mesh.add(skull, 'Head', wood, { crease: 16 });
  brow(add, deep, 0.31, [1.575, 0.43], 12);
  add(tube('0 1.46 .46, 0 1.4 .62, 0 1.36 .66', '.07, .05, 0', 5), 'Head', plain(bark));
  glare(mesh, skull, glow, 0.145, 1.45, 0.95);
  crack(mesh, skull, MOUTH, 'Head', fiery(glow));
  leaves(add, leaf);
  branches(add, { colour: deep, to: pale });
  return mesh;
}

type Clump = [bone: string, at: Point, size: number];

const CROWN: Clump[] = [
  ['Head', [0, 1.74, -0.02], 1.2],
  ['Head', [0.34, 1.64, -0.04], 1],
  ['Head', [-0.35, 1.66, -0.08], 1.05],
  ['Chest', [0.14, 1.6, -0.28], 1.05],
  ['Chest', [-0.2, 1.5, -0.36], 1],
  ['Chest', [0.62, 1.3, -0.02], 0.8],
  ['Chest', [-0.62, 1.3, -0.02], 0.8],
  ['Fore_L', [0.9, 0.72, -0.06], 0.66],
  ['Fore_R', [-0.9, 0.72, -0.06], 0.66],
];

function leaves(add: Add, leaf: Colour): void {
  const clump = stack('-.16 .16, -.08 .27 .25, .06 .25 .24, .17 .12', 7);
  const colours = plain([dark(leaf, 0.25), leaf, light(leaf, 0.22)]);
  for (const [i, [bone, at, size]] of CROWN.entries())
    add(clump, bone, colours, { at, size, turn: [0, i * 50, ((i * 9) % 32) - 16] }, { crease: 16 });
}

/** Antlers, and a broken bough on each shoulder. */
function branches(add: Add, wood: Paint): void {
  both(s => {
    const antler = tube(
      onSide('.22 1.66 .16, .46 1.84 .16, .58 2.04 .22, .54 2.24 .28', s),
      '.07, .055, .035, 0',
      5,
      [0, 0, 1],
    );
    const twig = tube(onSide('.47 1.84 .16, .7 1.92 .12, .84 2.06 .16', s), '.055, .035, 0', 5, [0, 0, 1]);
    const bough = tube(onSide('.5 1.2 -.1, .68 1.44 -.18, .72 1.62 -.12', s), '.14, .08, 0', 5, [0, 0, 1]);
    add(antler, 'Head', wood);
    add(twig, 'Head', wood);
    add(bough, 'Chest', wood, {}, { crease: 16 });
  });
}
