import { type Colour, dark, light } from '../../draw/colour';
import type { Add } from '../mesh/adder';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { both, onSide, type Point, type Rows, stack, transformed } from '../mesh/piece';
import { plain } from './body';
import { brow, crack, fiery, glare, horns } from './fierce';
import { giant } from './giant';

export interface ColossusLook {
  rock: Colour;
  /** The fire in its eyes, its mouth and its cracks. */
  fire: Colour;
  horn: Colour;
  /** What grows on its shoulders. */
  growth?: 'moss' | 'crystals';
}

/** Paths of x, y and half the width. The cracks are those of the left half of the chest. */
const MOUTH = '-.22 1.34 .012, -.15 1.28 .03, -.075 1.33 .03, 0 1.27 .034, .075 1.33 .03, .15 1.28 .03, .22 1.34 .012';
const CRACKS: Rows[] = [
  '.06 1.14 .012, .13 1.06 .02, .07 .98 .022, .17 .89 .024, .12 .81 .018, .18 .72 .006',
  '.09 1 .016, .2 1.01 .014, .27 .95 .006',
  '.36 1.2 .008, .33 1.11 .018, .41 1.04 .018, .37 .96 .006',
];

/** A horned giant of rock, with fire inside. */
export function colossus({ rock, fire, horn, growth }: ColossusLook): MeshBuilder {
  const pale = light(rock, 0.18);
  const deep = dark(rock, 0.25);
  const stone = {
    colour: (_at: unknown, { x, y }: { x: number; y: number }) => (y > 0.45 ? pale : x * 0.6 + y < -0.3 ? deep : rock),
  };
  const { mesh, add, trunk } = giant({
    hide: stone,
    limbs: [deep, rock],
    fist: stone,
    foot: plain(deep),
    crease: 12,
    sides: 6,
    fore: 1.25,
  });
  const rings = '-.32 .17 .13 .07, -.2 .28 .22 .04, .02 .32 .27, .18 .28 .24, .3 .14 .12 -.02';
  const skull = transformed(stack(rings, 8, 2.4), { at: [0, 1.47, 0.3] });
  mesh.add(skull, 'Head', stone, { crease: 12 });
  brow(add, deep, 0.33, [1.615, 0.48], 16);
  glare(mesh, skull, fire, 0.14, 1.475, 1.05);
  crack(mesh, skull, MOUTH, 'Head', fiery(fire));
  const curve = '.2 1.56 .26, .4 1.55 .26, .56 1.65 .28, .62 1.83 .32, .55 2.05 .36';
  horns(add, curve, '.11, .115, .095, .06, 0', horn);
  both(s => {
    for (const line of CRACKS) crack(mesh, trunk, onSide(line, s), 'Chest', fiery(fire));
    for (const [[x, y, z], [a, b, c], size] of SHARDS) {
      const shard = stack('-.1 .17, .1 .15, .26 .09, .42 0 0 -.02 .03', 5);
      add(shard, 'Chest', stone, { at: [x * s, y, z], turn: [a, b, c * s], size }, { crease: 12 });
    }
  });
  if (growth) grow(add, growth, fire);
  return mesh;
}

type Spot = [at: Point, turn: Point, size: number];

/** Shards of rock on the left shoulder. */
const SHARDS: Spot[] = [
  [[0.5, 1.2, -0.06], [-8, 0, -14], 1.15],
  [[0.7, 1.12, 0.02], [4, 30, -36], 0.95],
  [[0.42, 1.16, -0.26], [-34, 0, -6], 0.9],
];
const GROWTH: Spot[] = [
  [[0.6, 1.3, -0.12], [-10, 0, -20], 1.1],
  [[-0.52, 1.34, -0.1], [-8, 40, 16], 1.25],
  [[0.12, 1.3, -0.3], [-40, 10, 0], 1.3],
  [[-0.3, 1.22, -0.34], [-50, 0, 14], 1],
];

function grow(add: Add, growth: 'moss' | 'crystals', fire: Colour): void {
  for (const [at, turn, size] of GROWTH) {
    if (growth === 'moss') {
      const tuft = stack('-.08 .2, .03 .22, .12 .13, .17 0', 7);
      add(tuft, 'Chest', plain(['#6f9c3c', '#86b34a', '#a9cf62']), { at, turn, size }, { crease: 30 });
    } else {
      const crystal = stack('-.1 .06, .22 .085, .36 0', 5);
      const shine = { colour: dark(fire, 0.25), to: light(fire, 0.6), glow: 0.55 };
      add(crystal, 'Chest', shine, { at, turn, size }, { crease: 10 });
    }
  }
}
