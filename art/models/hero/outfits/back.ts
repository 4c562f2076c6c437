import { dark } from '../../../draw/colour';
import { GOLD } from '../../campStyles';
import type { Skinning } from '../../mesh/MeshBuilder';
import { connectRows, onSide, plate, stack, tube, vec3 } from '../../mesh/piece';
import type { OutfitBuilder } from './OutfitBuilder';

/** What a hero wears on the back. Players see their own side from behind, so no back should be bare. */
export type Back = 'cape' | 'scarf' | 'wings' | 'none';

/** Skinning of capes: the neck follows the chest, the rest hangs on the two cape bones. */
const DRAPE: Skinning = ({ y }) => {
  const low = Math.min(1, Math.max(0, (0.74 - y) / 0.12));
  const top = Math.min(1, Math.max(0, (y - 0.82) / 0.1));
  return [
    ['Chest', top],
    ['Cape_1', (1 - low) * (1 - top)],
    ['Cape_2', low],
  ];
};

const COLUMNS = 5;
/** From neck to hem: height, half width, distance behind the back, and how far the sides curl forward. */
const CAPE = [
  [0.93, 0.15, 0.1, 0.02],
  [0.84, 0.22, 0.13, 0.1],
  [0.6, 0.27, 0.25, 0.1],
  [0.27, 0.345, 0.38, 0.1],
  [0.2, 0.36, 0.405, 0.1],
];

function cape(builder: OutfitBuilder): void {
  const { wearer, breadth } = builder;
  const { main, deep, trim } = wearer.campStyle;
  const rows = CAPE.map(([y, width, far, curl], row) => {
    const line = (thick: number) =>
      Array.from({ length: COLUMNS }, (_, i) => {
        const side = (i / (COLUMNS - 1)) * 2 - 1;
        const tooth = row === CAPE.length - 1 && i % 2 ? 0.05 : 0;
        return vec3(side * width * breadth, y + tooth, -far - thick + curl * side * side + (i % 2 ? 0.018 : 0));
      });
    return [...line(0.012), ...line(-0.012).reverse()];
  });
  const colour = (_at: unknown, normal: { z: number }, band: number) =>
    normal.z > 0.2 ? deep : band === 3 ? trim : main;
  builder.add(connectRows(rows), DRAPE, { colour }, {}, { crease: 35 });
  if (wearer.quality > 1) builder.emblem({ at: [0, 0.44, -0.332], turn: [21.5, 180, 0] }, DRAPE, 0.3);
}

function scarf(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  const knot = stack('-.05 .13, -.03 .165, .03 .155, .05 .11', 9);
  builder.add(knot, 'Chest', { colour: dark(main, 0.25) }, { at: [0, 0.94, 0.01], turn: [8, 0, 0] });
  builder.both(s => {
    const tail = onSide('.05 .92 -.14, .09 .8 -.26, .13 .58 -.32, .2 .3 -.38', s);
    tail[3][1] += 0.05 * s;
    builder.add(tube(tail, '.03 .02, .05 .014, .065 .014, .08 .01', 4), DRAPE, { colour: [main, main, trim] });
  });
}

function wings(builder: OutfitBuilder): void {
  const { main, pale } = builder.wearer.campStyle;
  const feathers = [
    [52, 0.95],
    [26, 0.9],
    [2, 0.72],
    [-22, 0.5],
  ];
  builder.both(s => {
    for (const [i, [up, length]] of feathers.entries()) {
      const l = length;
      const feather = `0 -.05, ${l * 0.4} .07, ${l * 0.85} .05, ${l} -.05, ${l * 0.75} -.1, ${l * 0.3} -.11`;
      builder.add(
        plate(feather, 0.024, 0.25),
        'Cape_1',
        { colour: i % 2 ? [pale, main] : ['#ffffff', GOLD] },
        {
          at: [0.05 * s, 0.86 - i * 0.05, -0.17 - i * 0.02],
          turn: [0, s > 0 ? 16 : 164, up],
        },
      );
    }
  });
}

export const BACKS: Record<Back, (builder: OutfitBuilder) => void> = { cape, scarf, wings, none: () => {} };
