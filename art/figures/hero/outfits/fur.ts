import { dark } from '../../../draw/colour';
import { tube } from '../../clay/piece';
import { GOLD } from '../../livery';
import { DARK, FUR, type Limbs, type Tailor } from './Tailor';

/** Outfit of the wild folk, the same for every job: a mantle of nine fur tufts. */
export function fur(tailor: Tailor): Limbs {
  const { wearer, breadth, hide } = tailor;
  const { main, deep } = wearer.livery;
  tailor.trunk([deep, deep, main]);
  tailor.bell(tailor.fitted('.33 .27 .25, .56 .165 .145, .6 .15 .13'), [main, hide], 0.07);
  tailor.belt(GOLD);
  const tuft = tube('0 .07 0, 0 .04 .13, 0 -.1 .2', '.1 .07, .12 .07, 0', 4);
  for (let i = 0; i < 9; i++) {
    const angle = i * 0.698;
    tailor.add(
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
    boot: { colour: [DARK, hide, hide, FUR] },
    cuff: '.55 .075, .58 .095, .64 .09, .67 .07',
    cuffPaint: { colour: FUR },
  };
}
