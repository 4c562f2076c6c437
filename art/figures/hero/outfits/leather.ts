import { dark } from '../../../draw/colour';
import { plate, stack } from '../../clay/piece';
import { DARK, hem, type Limbs, type Tailor } from './Tailor';

/** Leather clothes with a short cape in the camp's colour. */
export function leather(tailor: Tailor): Limbs {
  const { wearer, hide } = tailor;
  const { main, deep, trim } = wearer.livery;
  tailor.trunk([deep, deep, hide]);
  tailor.belt(trim);
  const flap = plate('-.1 .04, .1 .04, .12 -.2, 0 -.28, -.12 -.2', 0.016, 0.15);
  for (const around of [0, 180]) {
    const z = around ? -0.15 : 0.15;
    tailor.add(flap, hem(0.4, 0.6, 9), { colour: [main, trim] }, { at: [0, 0.54, z], turn: [-14, around, 0] });
  }
  const cape = stack([...tailor.fitted('.76 .25 .2, .88 .19 .15'), [0.95, 0.11, 0.11]], 10, 2.2, 0);
  for (let i = 0; i < 10; i += 2) cape.points[i].y -= 0.05;
  tailor.add(cape, 'Chest', { colour: main }, {}, { crease: 40 });
  return {
    sleeve: wearer.cut ? main : hide,
    bare: !wearer.cut,
    hand: DARK,
    leg: deep,
    boot: { colour: [DARK, hide, hide, dark(hide, 0.3)], shine: 0.2 },
    cuff: '.54 .064, .57 .068, .66 .07',
    cuffPaint: { colour: [trim, hide] },
  };
}
