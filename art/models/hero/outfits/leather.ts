import { dark } from '../../../draw/colour';
import { notched, plate, stack } from '../../mesh/piece';
import { DARK, type LimbStyle, type OutfitBuilder, skirtSkinning } from './OutfitBuilder';

/** Leather clothes with a short cape in the camp's colour. */
export function leather(builder: OutfitBuilder): LimbStyle {
  const { wearer, leather } = builder;
  const { main, deep, trim } = wearer.campStyle;
  builder.trunk([deep, deep, leather]);
  builder.belt(trim);
  builder.buckle(0.17);
  const flap = plate('-.1 .04, .1 .04, .12 -.2, 0 -.28, -.12 -.2', 0.016, 0.15);
  for (const around of [0, 180]) {
    const z = around ? -0.15 : 0.15;
    builder.add(
      flap,
      skirtSkinning(0.4, 0.6, 9),
      { colour: [main, trim] },
      { at: [0, 0.54, z], turn: [-14, around, 0] },
    );
  }
  const cape = stack([...builder.fitted('.76 .25 .2, .88 .19 .15'), [0.95, 0.11, 0.11]], 10, 2.2, 0);
  builder.add(notched(cape, 0, 10, -0.05), 'Chest', { colour: main });
  return {
    sleeve: wearer.cut ? main : leather,
    bare: !wearer.cut,
    hand: DARK,
    leg: deep,
    boot: { colour: [DARK, leather, leather, dark(leather, 0.3)], shine: 0.2 },
    cuff: '.54 .064, .57 .068, .66 .07',
    cuffPaint: { colour: [trim, leather] },
  };
}
