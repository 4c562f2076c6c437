import type { Colour } from '../draw/colour';
import { INK, shape } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, group, path, type Svg } from '../draw/svg';
import { drawBacks } from './backs';
import { cloak, sway, tail } from './body/behind';
import { clothes } from './body/clothes';
import { heldBy, type InHands, onPalm } from './body/held';
import { arm, leg } from './body/limbs';
import { type Side, Stance } from './body/stance';
import { Trunk } from './body/trunk';
import { degreesOf } from './body/tube';
import { BUILDS } from './builds';
import type { Mood } from './expression';
import { warm } from './face';
import { head } from './head';
import { type FullLook, withDefaults } from './look';
import { type Action, actionWith, isAiming, type Pose } from './poses';
import type { Hero } from './roster';
import type { Weapon } from './weapons';

export { POSES, type Pose } from './poses';

/** Towards the light, and the words of a banner. */
const LEFT = -28;
/** Size of a bust's head on a figure. */
const HEAD = 0.96;
const SIDES = ['L', 'R'] as const;

export interface Posture {
  scale?: number;
  /** Degrees by which the figure faces the right. */
  turn?: number;
  rim?: Colour;
  /** In place of the one of the pose or the look. */
  mood?: Mood;
  weapon?: Weapon;
  /** In the right hand instead of the weapon, held at 0,0. Nothing leaves the hand open. */
  holds?: Svg;
}

/** A hero from head to foot, with the feet on 0,0. */
export function figure(
  { look: usual }: Pick<Hero, 'look'>,
  pose: Pose = 'stand',
  { scale = 1, turn = LEFT, rim, holds, ...changed }: Posture = {},
): Svg {
  const weapon = holds === undefined ? (changed.weapon ?? usual.weapon) : undefined;
  const action = actionWith(pose, weapon);
  const look = withDefaults({ ...usual, ...(action.mood && { mood: action.mood }), ...changed, weapon });
  const stance = new Stance(action, turn, look.build);
  const isArcher = isAiming(pose, weapon);
  const held = holds ? { R: onPalm(holds) } : heldBy(stance, look, isArcher, action.shield);
  const body = layers(stance, look, action, held, isArcher);
  return at(0, 0, group(body, { filter: rimLight(rim ?? look.rim) }), scale * BUILDS[look.build].size);
}

const CLOAKS = ['cape', 'feathers', 'train', 'tatters'];

function layers(stance: Stance, look: FullLook, action: Action, held: InHands, isArcher: boolean): Svg[] {
  const { drift = [0, 0, 0], free = 'fist' } = action;
  const { back, colour, skin } = look;
  const flip = stance.mirrored ? -1 : 1;
  const lean = degreesOf(stance.direction('Head', [0, 1, 0]));
  const neck = stance.spot('Head');
  const size = HEAD * BUILDS[look.build].head * neck.size;
  const onNeck = (art: Svg): Svg => at(neck.x, neck.y, at(-99, -140, art), [flip * size, size], lean);
  const shoulders = stance.spot('Chest', [0, 0.22, -0.1]);
  // Mirrored, since busts have single things where figures have the weapon.
  const onBack = (art: Svg): Svg => at(shoulders.x, shoulders.y, art, [-flip, 1], lean);
  const things = { ...look, back: back.filter(name => name !== 'tail') };

  const { middle, front, back: behind } = head(look);
  const arms = {
    L: arm(stance, 'L', look, held.R ? free : 'fist', held.L),
    R: arm(stance, 'R', look, free, held.R),
  };
  const far = SIDES.filter(side => stance.spot(`Hand_${side}_point`).z < stance.spot('Chest').z);
  const near = SIDES.filter(side => !far.includes(side));
  const depth = (side: Side): number => stance.spot(`Foot_${side}`).z;
  return [
    back.some(name => CLOAKS.includes(name)) ? cloak(stance, colour, drift, back.includes('tatters')) : '',
    onBack(drawBacks(things)),
    back.includes('tail') ? tail(stance, skin, drift) : '',
    onNeck(sway(behind, drift[0] * 46)),
    ...far.flatMap(side => arms[side]),
    ...[...SIDES].sort((a, b) => depth(a) - depth(b)).map(side => leg(stance, side, look)),
    onNeck(shape('M84 118L117 118L120 156L80 156Z', warm(skin, 0.3), 2.6)),
    clothes(new Trunk(stance, look.build), look, drift),
    onNeck(path('M84 134C88 153 113 153 118 134Z', { fill: INK, opacity: 0.3 })),
    ...near.flatMap(side => arms[side]),
    onNeck(middle + front),
    // The head covers the hands, except one that draws a bow or shows something.
    isArcher ? arms.L[1] : '',
    held.R?.isShown ? arms.R[1] : '',
  ];
}
