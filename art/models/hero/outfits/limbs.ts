import { stack, tube } from '../../mesh/piece';
import { blendBones, type LimbStyle, type OutfitBuilder } from './OutfitBuilder';

/** Adds neck, arms, hands, legs and feet in the outfit's colours. */
export function drawLimbs(builder: OutfitBuilder, worn: LimbStyle): void {
  const { wearer, breadth, limbs } = builder;
  const { skin, hand } = wearer;
  builder.add(stack('.88 .085, 1 .08', 6), 'Chest', { colour: skin, glow: 0.2 }, {}, { crease: 50, ink: 0 });

  const fist = stack('-.055 .055, 0 .078, .065 .03', 6, 2.4);
  const foot = '0 .082 .135 .035, .045 .088 .14 .035, .12 .074 .085 0';
  const boot = stack(worn.legless ? foot : `${foot}, .2 .088 .09 0, .25 .1 .1 0`, 7, 2.5);
  builder.both((s, name) => {
    const x = (hand[0] - 0.05) * s;
    const arm = [
      [x - 0.04 * s, 0.875, 0],
      [x + 0.01 * s, 0.85, 0],
      [x + 0.035 * s, 0.68, 0],
      [x + 0.045 * s, 0.55, 0.005],
    ];
    const colour = worn.bare ? [worn.sleeve, worn.sleeve, skin] : worn.sleeve;
    const thick = tube(arm, `.05, ${0.066 * limbs}, ${0.06 * limbs}, .052`, 7, [0, 0, 1]);
    builder.add(thick, blendBones(`Fore_${name}`, `Arm_${name}`, 0.63, 0.73), { colour });
    const palm = { colour: worn.hand, glow: worn.hand === skin ? 0.2 : 0 };
    builder.add(fist, `Hand_${name}_point`, palm, { at: [hand[0] * s, hand[1], hand[2]], size: limbs }, { crease: 80 });
    const cuff = stack(worn.cuff, 7);
    builder.add(
      cuff,
      `Fore_${name}`,
      worn.cuffPaint,
      { at: [x + 0.045 * s, 0, 0], size: [limbs, 1, limbs] },
      { crease: 40 },
    );

    const hip = 0.1 * breadth * s;
    if (!worn.legless) {
      const leg = [
        [0.12, 0.06, 0.063, 0, hip + 0.018 * s],
        [0.28, 0.07, 0.073, 0.012, hip + 0.012 * s],
        [0.47, 0.088 * breadth, 0.09, 0, hip],
      ];
      builder.add(stack(leg, 7), blendBones(`Shin_${name}`, `Leg_${name}`, 0.22, 0.34), { colour: worn.leg });
    }
    const ankle = ({ y }: { y: number }): [string, number][] => [[y > 0.13 ? `Shin_${name}` : `Foot_${name}`, 1]];
    const size: [number, number, number] = [limbs, 1, Math.sqrt(limbs)];
    builder.add(boot, ankle, worn.boot, { at: [hip + 0.02 * s, 0, 0], size }, { crease: 40 });
  });
}
