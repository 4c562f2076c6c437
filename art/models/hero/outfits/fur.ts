import { dark } from '../../../draw/colour';
import { GOLD } from '../../campStyles';
import { tube } from '../../mesh/piece';
import { DARK, FUR, type LimbStyle, type OutfitBuilder } from './OutfitBuilder';

/** Outfit of the wild folk, the same for every job: a mantle of nine fur tufts. */
export function fur(builder: OutfitBuilder): LimbStyle {
  const { wearer, breadth, leather } = builder;
  const { main, deep } = wearer.campStyle;
  builder.trunk([deep, deep, main]);
  builder.skirt(builder.fitted('.33 .27 .25, .56 .165 .145, .6 .15 .13'), [main, leather], 0.07);
  builder.belt(GOLD);
  const tuft = tube('0 .07 0, 0 .04 .13, 0 -.1 .2', '.1 .07, .12 .07, 0', 4);
  for (let i = 0; i < 9; i++) {
    const angle = i * 0.698;
    builder.add(
      tuft,
      'Chest',
      { colour: i % 2 ? FUR : dark(FUR, 0.14) },
      {
        at: [Math.sin(angle) * 0.14 * breadth, 0.91, Math.cos(angle) * 0.07],
        turn: [0, i * 40, 0],
        size: 1.1,
      },
    );
  }
  return {
    sleeve: dark(main, 0.25),
    hand: DARK,
    leg: deep,
    boot: { colour: [DARK, leather, leather, FUR] },
    cuff: '.55 .075, .58 .095, .64 .09, .67 .07',
    cuffPaint: { colour: FUR },
  };
}
