import { type Colour, dark, light, mix } from '../../draw/colour';
import { band, gem, shape, stroke } from '../../draw/ink';
import { at, type Svg } from '../../draw/svg';
import type { FullLook } from '../look';
import { type Gesture, hand } from './hands';
import type { Held } from './held';
import { hull, lit } from './ink';
import { breadthOf, type Side, type Spot, type Stance, UNIT } from './stance';
import { degreesOf, type Knot, type Sample, Tube } from './tube';

/** Colours of what covers the limbs. Without bracers, the sleeves are wide. */
interface Cover {
  sleeve: Colour;
  glove: Colour;
  trousers: Colour;
  boots: Colour;
  bracers?: boolean;
}

function coverOf({ colour, outfit, skin }: FullLook): Cover {
  const steel = mix('#c3cde2', colour, 0.16);
  const hide = mix('#8a5a3a', colour, 0.14);
  switch (outfit) {
    case 'plate':
      return { sleeve: dark(colour, 0.3), glove: steel, trousers: dark(colour, 0.5), boots: steel, bracers: true };
    case 'leather':
    case 'fur': {
      const sleeve = outfit === 'fur' ? skin : mix(colour, '#f0e4d2', 0.16);
      return { sleeve, glove: hide, trousers: dark(hide, 0.35), boots: hide, bracers: true };
    }
    default:
      return { sleeve: colour, glove: skin, trousers: dark(colour, 0.5), boots: mix('#6a4434', colour, 0.2) };
  }
}

/** A joint of a limb, as thick as the hero is broad. */
const joint = (spot: Spot, radius: number, { build }: FullLook): Knot => ({
  ...spot,
  r: radius * spot.size * (0.4 + breadthOf(build) * 0.6),
});
const gleam = (tube: Tube): Svg => stroke(tube.streak(0.45, 0.15, 0.8), '#fff', 2.6, 0.55);

/** An arm, and its hand with what that holds. */
export function arm(stance: Stance, side: Side, look: FullLook, gesture: Gesture, held?: Held): [Svg, Svg] {
  const { outfit, colour, trim } = look;
  const { sleeve, glove, bracers } = coverOf(look);
  const [shoulder, elbow, wrist] = [`Arm_${side}`, `Fore_${side}`, `Hand_${side}_point`].map(bone => stance.spot(bone));
  const whole = new Tube([joint(shoulder, 12, look), joint(elbow, 10.5, look), joint(wrist, 8.5, look)], 0.55);
  const parts: Svg[] = [];
  if (bracers) {
    const bracer = whole.part(0.56, 0.94, 1.5, 3);
    parts.push(lit(whole.outline(), sleeve), lit(bracer.outline(false, false), glove));
    parts.push(outfit === 'plate' ? gleam(bracer) : '', band(bracer.across(0.06), trim, 3.2));
  } else {
    const wide = whole.part(0.1, 0.95, 0, outfit === 'robe' ? 9 : 5);
    parts.push(lit(wide.outline(true, false) + whole.part(0, 0.5).outline(), sleeve));
    parts.push(band(wide.across(0.97, 0.2), trim, 3.4));
  }
  if (outfit === 'plate') parts.push(pauldron(shoulder, elbow, colour, trim));
  const way = { x: wrist.x - elbow.x, y: wrist.y - elbow.y };
  return [parts.join(''), hand(wrist, way, glove, (side === 'L') === stance.mirrored ? -1 : 1, gesture, held)];
}

/** A plate on the shoulder, which turns half with the arm. */
const pauldron = (shoulder: Spot, elbow: Spot, colour: Colour, trim: Colour): Svg =>
  at(
    shoulder.x,
    shoulder.y,
    lit('M-17 9C-21 -7 -12 -18 0 -18C12 -18 21 -7 17 9C9 14 -9 14 -17 9Z', colour, 3) +
      stroke('M-12 -4C-11 -10 -7 -13 -2 -14', '#fff', 2.6, 0.55) +
      band('M-17 9C-9 14 9 14 17 9', trim, 3.6) +
      gem(0, -2, 4, light(trim, 0.2)),
    shoulder.size,
    degreesOf({ x: shoulder.x - elbow.x, y: shoulder.y - elbow.y }) * 0.6,
  );

/** Circles of a foot in the rig's space: distance before the ankle, and radius. */
const FOOT = [
  [-0.025, 0.058],
  [0.07, 0.056],
  [0.125, 0.045],
];

/** A leg in its boot. */
export function leg(stance: Stance, side: Side, look: FullLook): Svg {
  const { trousers, boots } = coverOf(look);
  const isPlate = look.outfit === 'plate';
  const [hip, knee, ankle] = [`Leg_${side}`, `Shin_${side}`, `Foot_${side}`].map(bone => stance.spot(bone));
  const whole = new Tube([joint(hip, 15, look), joint(knee, 12, look), joint(ankle, 9.5, look)], 0.55);
  const foot = (lower: number): string =>
    hull(FOOT.map(([ahead, r]) => joint(stance.spot(`Foot_${side}`, [0, r - 0.082 - lower, ahead]), r * UNIT, look)));
  const shaft = whole.part(0.58, 1, 1.5);
  return [
    lit(whole.outline(), trousers),
    lit(foot(0.022), dark(boots, 0.62)),
    lit(shaft.outline(false, true) + foot(0), boots),
    isPlate ? gleam(shaft) : '',
    band(whole.part(0.56, 0.62, 3).across(0.5), look.trim, 4.6),
    isPlate ? kneecap(whole.at(0.52), look.colour) : '',
  ].join('');
}

const kneecap = ({ x, y, r, along }: Sample, colour: Colour): Svg =>
  at(
    x,
    y,
    shape('M-11 -6C-6 -12 6 -12 11 -6C11 4 5 10 0 13C-5 10 -11 4 -11 -6Z', colour, 2.4),
    r / 13,
    degreesOf(along) + 180,
  );
