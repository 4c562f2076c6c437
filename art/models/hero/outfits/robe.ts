import { dark } from '../../../draw/colour';
import { notched, plate, stack, transformed } from '../../mesh/piece';
import { DARK, type LimbStyle, type OutfitBuilder, skirtSkinning } from './OutfitBuilder';

/** Cloth down to the floor, with wide cuffs; a high collar or a cape on the shoulders. */
export function robe(builder: OutfitBuilder): LimbStyle {
  const { wearer, breadth, leather } = builder;
  const { campStyle, cut, quality, skin } = wearer;
  const { main, deep, trim } = campStyle;
  const cloth = cut ? dark(main, 0.3) : main;
  const front = cut ? main : dark(main, 0.4);

  const skirt = [
    [0.06, 0.32, 0.3, -0.01],
    [0.12, 0.305, 0.285, -0.01],
    [0.34, 0.225 * breadth, 0.21],
    [0.57, 0.145 * breadth, 0.13],
    [0.62, 0.15 * breadth, 0.13],
  ];
  const colour = (at: { x: number; z: number }, _normal: unknown, band: number) => {
    if (band < 0) return DARK;
    if (band === 0 || band === 3) return trim;
    return Math.abs(at.x) < 0.45 * Math.abs(at.z + 0.01) ? front : cloth;
  };
  builder.add(stack(skirt, 14, 2.1), skirtSkinning(0.4, 0.4, 0.3), { colour });

  if (cut) {
    const breast = [...builder.fitted('.6 .145 .125, .76 .185 .14, .88 .17 .12'), [0.94, 0.09, 0.08]];
    builder.add(stack(breast, 12, 2.2), 'Chest', { colour: [cloth, cloth, trim] });
    collar(builder);
  } else {
    const rings = [...builder.fitted('.7 .3 .235, .74 .285 .225, .88 .18 .14'), [0.95, 0.12, 0.11]];
    const cape = stack(rings, 12, 2.2, 0);
    builder.add(notched(cape, 0, 24, -0.06), 'Chest', { colour: [trim, deep, deep] });
  }
  builder.buckle(0.13);
  builder.jewel(0.85, 0.17);
  if (quality > 1) {
    builder.emblem(
      cut ? { at: [0, 0.74, -0.152], turn: [8, 180, 0] } : { at: [0, 0.8, -0.2], turn: [30, 180, 0] },
      'Chest',
      0.2,
    );
  }
  return {
    sleeve: cloth,
    hand: skin,
    leg: deep,
    boot: { colour: [DARK, leather, leather, dark(leather, 0.3)], shine: 0.2 },
    cuff: '.57 .1 .106, .6 .104 .11, .73 .066',
    cuffPaint: { colour: (_middle, _normal, band) => [dark(cloth, 0.7), trim, cloth][band + 1] },
    legless: true,
  };
}

/** Five leaves that stand up behind the neck. */
function collar(builder: OutfitBuilder): void {
  const { main, trim } = builder.wearer.campStyle;
  for (let i = -2; i < 3; i++) {
    const leaf = plate(`-.09 -.06, .09 -.06, .12 .14, 0 ${0.26 - Math.abs(i) * 0.03}, -.12 .14`, 0.018, 0.2);
    const angle = i * 0.72;
    builder.add(
      transformed(leaf, { turn: [34, 0, 0] }),
      'Chest',
      { colour: [main, trim] },
      {
        at: [Math.sin(angle) * 0.17, 0.9, -Math.cos(angle) * 0.14],
        turn: [0, 180 - i * 41, 0],
      },
      { ink: 0 },
    );
  }
}
