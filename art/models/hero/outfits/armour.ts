import type { Skinning } from '../../mesh/MeshBuilder';
import { both, plate, stack, transformed, tube } from '../../mesh/piece';
import { blend } from '../../mesh/skinning';
import { GUARD_JOB } from '../proportions';
import { DARK, type LimbStyle, type OutfitBuilder } from './OutfitBuilder';

/** Plate armour: lacquered in the camp's colour, or of steel for guards. */
export function armour(builder: OutfitBuilder): LimbStyle {
  const { wearer, breadth, limbs, gem, gold, leather } = builder;
  const { job, campStyle, cut, quality } = wearer;
  const { main, deep, metal, trim } = campStyle;
  const shell = job === GUARD_JOB || cut ? metal : main;
  const shoulder = job === GUARD_JOB || !cut ? main : metal;

  const breast = [
    [0.57, 0.145 * breadth, 0.125 * limbs],
    [0.63, 0.16 * breadth, 0.14 * limbs, 0.005],
    [0.78, 0.205 * breadth, 0.17 * limbs, 0.012],
    [0.87, 0.18 * breadth, 0.13 * limbs],
    [0.92, 0.12 * breadth, 0.1],
  ];
  const paint = { colour: [trim, shell, shell, trim], shine: 0.7 };
  builder.add(stack(breast, 12, 2.4), blend('Hips', 'Chest', 0.5, 0.66), paint);
  builder.emblem({ at: [0, 0.78, 0.175 * limbs + 0.012] }, 'Chest', 0.2, quality > 2 ? gem : gold);
  const skirt = builder.fitted('.34 .27 .25, .39 .26 .235, .56 .165 .145, .6 .15 .13');
  builder.buckle(0.14 * limbs);
  builder.skirt(skirt, [trim, shell === main ? deep : main, leather], 0.06);

  // As steep as the skirt below.
  const tasset = transformed(plate('-.09 .1, .09 .1, .1 -.07, 0 -.15, -.1 -.07', 0.022, 0.25), { turn: [-30, 0, 0] });
  const pauldron = stack('-.1 .15 .14, -.06 .155 .15, .03 .12, .1 .03', 10);
  const rivet = stack('-.01 .03, .02 0', 6);
  const spike = tube('0 .04 0, .05 .12 0, .06 .24 0', '.06, .045, 0', 5, [0, 0, 1]);
  both((s, name) => {
    const hip: Skinning = () => [
      ['Hips', 0.5],
      [`Leg_${name}`, 0.5],
    ];
    const side = { at: [0.225 * breadth * s, 0.48, 0.02] as [number, number, number], size: limbs };
    builder.add(
      tasset,
      hip,
      { colour: [shoulder, trim], shine: 0.7 },
      { ...side, turn: [0, 90 * s, 0] },
      { crease: 25 },
    );
    const size = job === GUARD_JOB ? 1.35 : s < 0 ? 1.15 : 0.95;
    const bone: Skinning = () => [
      ['Chest', 0.45],
      [`Arm_${name}`, 0.55],
    ];
    const x = wearer.hand[0] * s;
    const lacquer = { colour: [trim, shoulder], shine: 0.7 };
    builder.add(pauldron, bone, lacquer, { at: [x, 0.89, 0], turn: [0, 0, -24 * s], size });
    builder.add(rivet, bone, gold, { at: [x + 0.03 * s, 0.885, 0.135 * size], turn: [70, 0, 0], size });
    if (quality > 4)
      builder.add(spike, bone, gold, { at: [x, 0.9, 0], turn: [0, s > 0 ? 0 : 180, 0], size }, { crease: 20 });
  });
  return {
    sleeve: deep,
    hand: deep,
    leg: deep,
    boot: { colour: [DARK, metal, metal, trim], shine: 0.7 },
    cuff: '.55 .07, .57 .08, .66 .1, .68 .085',
    cuffPaint: { colour: [trim, metal, trim], shine: 0.8 },
  };
}
