import { MathUtils } from 'three';
import { dark, light, mix } from '../../../draw/colour';
import type { Skinning } from '../../mesh/MeshBuilder';
import { both, curved, onSide, plate, stack, tube } from '../../mesh/piece';
import { drape } from '../drape';
import { FUR, type OutfitBuilder } from '../outfits/OutfitBuilder';

/** Skinning of capes: the neck follows the chest, the rest hangs on the two cape bones. */
const DRAPE: Skinning = ({ y }) => {
  const low = MathUtils.clamp((0.74 - y) / 0.12, 0, 1);
  const top = MathUtils.clamp((y - 0.82) / 0.1, 0, 1);
  return [
    ['Chest', top],
    ['Cape_1', (1 - low) * (1 - top)],
    ['Cape_2', low],
  ];
};

const CAPE = '.93 .15 .1 .02, .84 .22 .13 .1, .6 .27 .25 .1, .27 .345 .38 .1, .2 .36 .405 .1';

export function cape(builder: OutfitBuilder): void {
  const { wearer, breadth } = builder;
  const { main, deep, trim } = wearer.campStyle;
  const colour = (_at: unknown, normal: { z: number }, band: number) =>
    normal.z > 0.2 ? deep : band === 3 ? trim : main;
  builder.add(drape(CAPE, breadth), DRAPE, { colour });
  if (wearer.quality > 1) builder.emblem({ at: [0, 0.44, -0.332], turn: [21.5, 180, 0] }, DRAPE, 0.3);
}

/** Three layers of large feathers, or of leaves. */
export function feathers(builder: OutfitBuilder): void {
  const { main, deep, trim } = builder.wearer.campStyle;
  const layers: [string, string[]][] = [
    ['.86 .2 .12 .08, .6 .3 .26 .1, .24 .43 .42 .12', [main, light(trim, 0.1)]],
    ['.9 .19 .13 .06, .72 .28 .23 .1, .47 .38 .36 .12', [deep, mix(main, deep, 0.3)]],
    ['.95 .16 .12 .04, .86 .25 .17 .1, .7 .33 .28 .12', [dark(deep, 0.4), deep]],
  ];
  for (const [rows, colour] of layers) {
    const cloth = drape(rows, builder.breadth, { columns: 7, teeth: 0.13 });
    builder.add(cloth, DRAPE, { colour }, {}, { crease: 25 });
  }
}

/** A torn cloak with two long tails. */
export function tatters(builder: OutfitBuilder): void {
  const { main, deep } = builder.wearer.campStyle;
  const cloth = drape('.92 .2 .13 .04, .62 .3 .28 .08, .08 .5 .5 .1', builder.breadth, {
    columns: 7,
    teeth: 0.12,
    cut: 0.34,
  });
  builder.add(cloth, DRAPE, { colour: [deep, main], to: dark(deep, 0.5) }, {}, { crease: 30 });
}

/** A royal cloak with a collar and a hem of fur, which lies on the ground. */
export function train(builder: OutfitBuilder): void {
  const { main, deep, trim } = builder.wearer.campStyle;
  const colour = (_at: unknown, normal: { z: number }, band: number) =>
    band > 2 ? FUR : normal.z > 0.2 ? deep : band === 2 ? trim : main;
  const rows = '.92 .2 .13 .04, .6 .3 .3 .1, .2 .42 .44 .12, .14 .44 .47 .12, .03 .5 .58 .12';
  builder.add(drape(rows, 1, { teeth: 0 }), DRAPE, { colour });
  builder.emblem({ at: [0, 0.42, -0.385], turn: [19, 180, 0] }, DRAPE, 0.36);
  const collar = stack('.84 .27 .22 -.01, .9 .28 .23 -.01, .97 .15 .14', 10, 2.2, 0);
  builder.add(collar, 'Chest', { colour: [FUR, FUR] });
}

export function scarf(builder: OutfitBuilder): void {
  const { main } = builder.wearer.campStyle;
  const knot = stack('-.05 .13, -.03 .165, .03 .155, .05 .11', 9);
  builder.add(knot, 'Chest', { colour: dark(main, 0.25) }, { at: [0, 0.94, 0.01], turn: [8, 0, 0] });
  both(s => {
    const tail = onSide('.05 .92 -.14, .1 .82 -.28, .18 .56 -.36, .3 .22 -.5', s);
    tail[3][1] += 0.05 * s;
    builder.add(tube(tail, '.04 .02, .07 .014, .085 .014, .11 .01', 4), DRAPE, {
      colour: [main, main, light(main, 0.35)],
    });
  });
}

/** A light shawl that floats in an arc behind the shoulders. */
export function shawl(builder: OutfitBuilder): void {
  const { pale, glow } = builder.wearer.campStyle;
  const path = curved(
    '0 1.15 -.62, .32 1.1 -.56, .58 .92 -.42, .66 .66 -.24, .64 .42 -.16, .72 .22 -.24, .88 .08 -.36',
  );
  const width = curved('.1 .012, .12, .1, .085, .09, .1, .11').map(([half]) => [half, 0.012]);
  both(s =>
    // Its breadth is seen from the front, where it runs down as well as where it runs aside.
    builder.add(tube(onSide(path, s), width, 4, [s, 1, 0.2]), 'Cape_1', { colour: pale, to: glow, glow: 0.25 }),
  );
  const clasp = plate('0 .15, .065 0, 0 -.15, -.065 0', 0.05, 0.5);
  builder.add(clasp, 'Cape_1', builder.gold, { at: [0, 1.15, -0.63] }, { crease: 20 });
}
