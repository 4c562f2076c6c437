import { light } from '../../../draw/colour';
import { both, plate, stack } from '../../mesh/piece';
import { type LimbStyle, type OutfitBuilder, skirtSkinning } from './OutfitBuilder';

const LEG = '#fff4ea';

/** Puffed sleeves, an overskirt, and a bow at the back, which players see in every battle. */
export function gown(builder: OutfitBuilder): LimbStyle {
  const { wearer } = builder;
  const { campStyle, cut, skin, hand } = wearer;
  const { main, deep, pale, trim } = campStyle;
  const skirt = cut ? pale : main;
  builder.trunk([LEG, LEG, main]);
  builder.belt(trim);
  const rings = [
    [0.27, 0.3, 0.28],
    [0.33, 0.285, 0.265],
    [0.46, 0.21, 0.2],
    [0.59, 0.135, 0.12],
  ];
  builder.skirt(rings, [trim, skirt, skirt], cut ? 0 : 0.05, 14);
  if (cut) {
    const panel = plate('-.045 .22, .045 .22, .075 -.2, 0 -.27, -.075 -.2', 0.014, 0.2);
    both(s =>
      builder.add(
        panel,
        skirtSkinning(0.3, 0.6, 0.16),
        { colour: [main, trim] },
        { at: [0.08 * s, 0.46, 0.195], turn: [-21, 0, 7 * s] },
      ),
    );
  } else {
    const over = [
      [0.4, 0.265, 0.25],
      [0.5, 0.205, 0.19],
      [0.61, 0.14, 0.125],
    ];
    builder.skirt(over, [pale], 0.08, 10);
  }
  const loop = plate('0 .02, .17 .1, .2 -.06, 0 -.03', 0.035, 0.2);
  const end = plate('-.04 0, .05 0, .1 -.28, 0 -.24', 0.016, 0.2);
  const bow = { colour: cut ? trim : deep };
  both((s, name) => {
    const around = s > 0 ? 0 : 180;
    builder.add(loop, 'Hips', bow, { at: [0, 0.62, -0.14], turn: [0, around, 0] });
    builder.add(end, 'Hips', bow, { at: [0.03 * s, 0.6, -0.2], turn: [24, around, 0] }, { ink: 0 });
    const puff = stack('.72 .06, .78 .1, .86 .095, .9 .04', 8);
    builder.add(puff, `Arm_${name}`, { colour: light(main, 0.45) }, { at: [(hand[0] - 0.025) * s, 0, 0] });
  });
  const collar = stack('.83 .2 .155, .87 .2 .15, .95 .1 .095', 10, 2.2, 0);
  builder.add(collar, 'Chest', { colour: [trim, pale] });
  builder.jewel(0.87, 0.15, 0.045);
  return {
    sleeve: skin,
    hand: skin,
    leg: LEG,
    boot: { colour: [deep, main, main, trim], shine: 0.2 },
    cuff: '.56 .065, .58 .078, .62 .07',
    cuffPaint: { colour: trim },
  };
}
