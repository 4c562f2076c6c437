import { type Colour, dark, light } from '../../../draw/colour';
import type { PieceOptions } from '../../mesh/MeshBuilder';
import { both, type Piece, roundedCorner, stack, strip, transformed, tube, vec3, withoutEnds } from '../../mesh/piece';
import { blend } from '../../mesh/skinning';
import type { LimbStyle, OutfitBuilder } from './OutfitBuilder';

/** Adds neck, arms, hands, legs and feet in the outfit's colours. */
export function drawLimbs(builder: OutfitBuilder, worn: LimbStyle): void {
  const { wearer, breadth, limbs } = builder;
  const { skin, hand } = wearer;
  builder.add(stack('.88 .085, 1 .08', 6), 'Chest', { colour: skin, glow: 0.2 }, {}, { ink: 0 });

  const foot = '0 .082 .135 .035, .045 .088 .14 .035, .12 .074 .085 0';
  const boot = worn.legless ? stack(foot, 6) : stack(`${foot}, .2 .088 .09 0, .25 .1 .1 0`, 8, 2.3);
  both((s, name) => {
    const x = (hand[0] - 0.05) * s;
    const arm = [
      [x - 0.04 * s, 0.875, 0],
      [x + 0.01 * s, 0.85, 0],
      [x + 0.035 * s, 0.68, 0],
      [x + 0.045 * s, 0.55, 0.005],
    ];
    const colour = worn.bare ? [worn.sleeve, worn.sleeve, skin] : worn.sleeve;
    const thick = withoutEnds(tube(arm, `.05, ${0.066 * limbs}, ${0.06 * limbs}, .052`, 8, [0, 0, 1]), 8);
    builder.add(thick, blend(`Fore_${name}`, `Arm_${name}`, 0.63, 0.73), { colour });
    fist(builder, s, name, worn.hand);
    const cuff = stack(worn.cuff, 7);
    builder.add(cuff, `Fore_${name}`, worn.cuffPaint, { at: [x + 0.045 * s, 0, 0], size: [limbs, 1, limbs] });

    const hip = 0.1 * breadth * s;
    if (!worn.legless) {
      const leg = [
        [0.12, 0.06, 0.063, 0, hip + 0.018 * s],
        [0.28, 0.07, 0.073, 0.012, hip + 0.012 * s],
        [0.47, 0.088 * breadth, 0.09, 0, hip],
      ];
      builder.add(withoutEnds(stack(leg, 7), 7), blend(`Shin_${name}`, `Leg_${name}`, 0.22, 0.34), {
        colour: worn.leg,
      });
    }
    const ankle = ({ y }: { y: number }): [string, number][] => [[y > 0.13 ? `Shin_${name}` : `Foot_${name}`, 1]];
    const size: [number, number, number] = [limbs, 1, Math.sqrt(limbs)];
    builder.add(boot, ankle, worn.boot, { at: [hip + 0.02 * s, 0, 0], size }, { ink: worn.legless ? 0 : 1 });
  });
}

/** Half of a fist's breadth and depth. */
const FIST = [0.062, 0.072];
const FIST_SIDES = 7;
const FIST_POWER = 2.4;
/** Places of the lines between the fingers, along the grip, and half their width. */
const KNUCKLES = [-0.026, 0.009];
const LINE = 0.004;

/** A hand that closes around a grip, with the thumb over the fingers. */
function fist({ mesh, wearer, limbs }: OutfitBuilder, s: number, name: string, colour: Colour): void {
  const { skin, hand } = wearer;
  const [a, b] = FIST;
  const add = (piece: Piece, tone: Colour, finish: PieceOptions) => {
    const placed = transformed(piece, { at: [hand[0] * s, hand[1], hand[2]], size: [limbs * s, limbs, limbs] });
    mesh.add(placed, `Hand_${name}_point`, { colour: tone, glow: colour === skin ? 0.2 : 0 }, finish);
  };
  const ring = (y: number, share: number) => [y, a * share, b * share];
  const palm = stack([ring(-0.076, 0.55), ring(-0.052, 1), ring(0.052, 1), ring(0.078, 0.55)], FIST_SIDES, FIST_POWER);
  add(transformed(palm, { turn: [90, 0, 0] }), colour, { crease: 60 });
  const thumb = tube('0 .065 .04, -.05 .04 .06, -.064 -.01 .062, -.045 -.055 .055', '.03, .034, .032, 0', 4);
  add(thumb, light(colour, 0.12), { crease: 180 });
  /** A corner of the palm, a little outside. */
  const corner = (i: number, z: number) => {
    const [x, y] = roundedCorner(i + 0.5, FIST_SIDES, FIST_POWER);
    return vec3(a * x * 1.04, -b * y * 1.04, z);
  };
  for (const z of KNUCKLES) {
    const line = [1, 2, 3, 4].flatMap(i => [corner(i, z + LINE * s), corner(i, z - LINE * s)]);
    add(strip(line), dark(colour, 0.5), { decal: true });
  }
}
