import { dark, light } from '../../../draw/colour';
import { GOLD } from '../../campStyles';
import { notched, stack } from '../../mesh/piece';
import { DARK, FUR, type LimbStyle, type OutfitBuilder } from './OutfitBuilder';

/** Number of tufts along the edge of a fur mantle. */
const TUFTS = 9;

/** Outfit of the wild folk, the same for every job. */
export function fur(builder: OutfitBuilder): LimbStyle {
  const { wearer, leather } = builder;
  const { main, deep } = wearer.campStyle;
  builder.trunk([deep, deep, main]);
  builder.skirt(builder.fitted('.33 .27 .25, .4 .235 .215, .575 .155 .135'), [main], 0.07);
  builder.belt(GOLD);
  builder.buckle(0.15);
  const mantle = stack(
    [...builder.fitted('.82 .16 .13, .77 .285 .225, .885 .27 .205'), [0.96, 0.14, 0.13]],
    TUFTS * 2,
    2.2,
    0,
  );
  notched(mantle, 2 * TUFTS + 1, 2 * TUFTS, 0.055, 0.1);
  const shades = [dark(FUR, 0.3), FUR, light(FUR, 0.4)];
  builder.add(mantle, 'Chest', { colour: shades }, {}, { crease: 180 });
  return {
    sleeve: dark(main, 0.25),
    hand: DARK,
    leg: deep,
    boot: { colour: [DARK, leather, leather, FUR] },
    cuff: '.55 .075, .58 .095, .64 .09, .67 .07',
    cuffPaint: { colour: FUR },
  };
}
