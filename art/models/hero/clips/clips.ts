import type { Rig } from '../../rig/bones';
import { bakeClip, type Clip, type SpringBone } from '../../rig/clip';
import { blink, type ClipPlan, type Keyframe, type PartialPose, REST_POSE } from '../../rig/pose';
import type { Hold } from '../weapons';
import { ONE_HANDED, SHIELD, TWO_HANDED } from './blades';
import { BOW } from './bow';
import type { FightingStyle } from './common';
import { DUAL } from './daggers';
import { POLE } from './staff';

const HOLDS: Record<Hold, FightingStyle> = {
  one: ONE_HANDED,
  two: TWO_HANDED,
  pole: POLE,
  dual: DUAL,
  bow: BOW,
  shield: SHIELD,
};

/** Fights play clips at 0.7 of their speed. A blow's time in them has to match that of its event. */
const FIGHT_PACE = 0.7;
/** Seconds between the frames of a fight's quick clips: 50 ms of the fight, so that each blow has its own frame. */
const FRAME = 0.05 * FIGHT_PACE;
/** Milliseconds until an attack lands in a fight, by hold, and until a skill does. */
const ATTACK_LANDS: Record<Hold, number> = { one: 300, two: 300, shield: 300, pole: 250, bow: 300, dual: 300 };
const SKILL_LANDS = 650;
/** Frames for which the weapon rests in its target: it gives the blow its weight. */
const IMPACT_PAUSE = 2;
/** Frames of the follow-through, of an attack and of a skill. */
const FOLLOW_THROUGH = { attack: 4, skill: 7 };
const RECOIL = 4;

/** Moves keyframes so that they fill the time from one second to another. */
function retime(keys: readonly Keyframe[], from: number, to: number, start = keys[0][0]): Keyframe[] {
  const length = keys[keys.length - 1][0] - start;
  return keys.map(([seconds, pose, ease]) => [from + ((seconds - start) / length) * (to - from), pose, ease]);
}

// The next fighter waits for the end of these clips, so they have no way back to the stance: the game blends into it.

/** Squeezes the wind-up so that the blow lands in time, and holds the pose of the impact. */
export function blow(name: 'attack' | 'skill', keys: readonly Keyframe[], hit: number, lands: number): ClipPlan {
  const contact = (lands / 1000) * FIGHT_PACE;
  const released = contact + IMPACT_PAUSE * FRAME;
  const impact = keys.findIndex(([seconds]) => seconds === hit);
  const after = keys.slice(impact + 1, -1);
  const timed = [
    ...retime(keys.slice(0, impact + 1), 0, contact),
    [released, keys[impact][1]] satisfies Keyframe,
    ...retime(after, released, released + FOLLOW_THROUGH[name] * FRAME, hit),
  ];
  return { name, hit: contact, frame: FRAME, keys: timed };
}

/** The flinch of somebody who is hit. */
export const flinch = (keys: readonly Keyframe[]): ClipPlan => ({
  name: 'hit',
  frame: FRAME,
  keys: retime(keys.slice(0, -1), 0, RECOIL * FRAME),
});

/** A fall takes no longer than an attack and its way back. */
const FALL_SECONDS = 0.5;
export const fall = (keys: readonly Keyframe[]): ClipPlan => ({ name: 'dead', keys: retime(keys, 0, FALL_SECONDS) });

const SPRING_BONES: SpringBone[] = [
  { bone: 'Cape_1', restDirection: [0, -0.32, -0.11], length: 0.34, pull: 0.05, weight: 0.5 },
  { bone: 'Cape_2', restDirection: [0, -0.38, -0.12], length: 0.4, pull: 0.035, weight: 0.55 },
  { bone: 'Hair', restDirection: [0, -0.5, -0.12], length: 0.45, pull: 0.09, weight: 0.15 },
];

type Numbers = [number, number, number];
const plus = (a: Numbers = [0, 0, 0], b: Numbers = [0, 0, 0]): Numbers => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];

/** Degrees by which heroes look up. */
const UP = 4;
/** As far as a neck bends. */
const FARTHEST = 42;

/** Heroes look ahead however their bodies lean: else only hair would be seen. */
function lookingAhead(pose: PartialPose, stance: PartialPose): PartialPose {
  const { hipTurn, chest, head } = { ...REST_POSE, ...stance, ...pose };
  return { ...pose, head: [Math.max(-FARTHEST, -UP - hipTurn[0] - chest[0]), head[1], head[2]] };
}

/** Keyframes without a pose are the stance itself. */
const allLookingAhead = (keys: readonly Keyframe[], stance: PartialPose): Keyframe[] =>
  keys.map(([seconds, pose, ease]) => [seconds, Object.keys(pose).length ? lookingAhead(pose, stance) : pose, ease]);

const SHUT: PartialPose = { eyes: [0.08, 0, 0] };
const PINCHED: PartialPose = { eyes: [0.15, 0, 0] };

function standing(stance: PartialPose): Keyframe[] {
  const breath: PartialPose = {
    hip: plus(stance.hip, [0, -0.014, 0]),
    chest: plus(stance.chest, [3, 0, 0]),
    head: plus(stance.head, [-3, 1, 1]),
    handR: plus(stance.handR, [-0.012, 0.014, 0]),
    handL: plus(stance.handL, [0.012, 0.014, 0]),
  };
  return [[0, {}], [1.2, breath], ...blink(1.5, breath), [2.4, {}]];
}

const struck = (stance: PartialPose): Keyframe[] => [
  [0, {}],
  [
    0.08,
    {
      ...stance,
      hip: [0, -0.07, -0.1],
      hipTurn: [-10, -6, 0],
      chest: [-14, 14, 0],
      head: [16, -14, 6],
      handL: [0.2, -0.1, 0.16],
      ...PINCHED,
    },
    'out',
  ],
  [0.2, { hip: [0, -0.08, -0.12], hipTurn: [-8, -6, 0], chest: [-8, 12, 0], head: [14, -8, 4], ...PINCHED }],
  [0.5, {}],
];

const CHEER: PartialPose = {
  hip: [0, 0.02, 0],
  hipTurn: [0, 0, 0],
  chest: [-8, 0, 0],
  head: [-6, 0, 6],
  handR: [-0.24, 0.23, 0.1],
  tipR: [-0.3, 1, 0.15],
  edgeR: [-1, 0, 0.2],
  handL: [0.2, -0.16, 0.02],
  tipL: [-0.3, -0.4, 1],
  grip: [0, -0.17, 0],
  footL: [0.03, 0, 0.02],
  footR: [-0.03, 0, 0],
};

const WIN: Keyframe[] = [
  [0, CHEER],
  [0.16, { ...CHEER, hip: [0, -0.1, 0], chest: [6, 0, 0], handR: [-0.25, 0.12, 0.14] }, 'soft'],
  [
    0.42,
    {
      ...CHEER,
      hip: [0, 0.24, 0],
      footL: [0.04, 0.2, 0],
      footR: [-0.04, 0.26, -0.08],
      toeL: [20, 0, 0],
      toeR: [35, 0, 0],
      handL: [0.24, 0.16, 0.04],
      ...SHUT,
    },
    'out',
  ],
  [0.64, { ...CHEER, hip: [0, -0.09, 0], handL: [0.2, -0.1, 0.02], ...SHUT }, 'in'],
  [0.84, CHEER],
  [1.7, { ...CHEER, chest: [-5, 0, 0], head: [-2, 0, -5] }],
  [2.4, CHEER],
];

/** On the face, as what a hero carries on the back must not sink into the ground. */
const LYING: PartialPose = {
  hip: [0, -0.33, -0.24],
  hipTurn: [80, 0, 0],
  chest: [0, 0, 0],
  head: [-16, 46, 0],
  handR: [-0.26, 0.14, 0.06],
  tipR: [-0.7, 0.8, 0],
  edgeR: [0.8, 0.7, 0],
  handL: [0.28, 0.08, 0.06],
  tipL: [1, 0.2, -0.1],
  grip: [0, -0.17, 0],
  footL: [0.04, 0.06, -0.56],
  footR: [-0.04, 0.06, -0.52],
  toeL: [70, 16, 0],
  toeR: [70, -16, 0],
  ...SHUT,
};
const ON_KNEES: PartialPose = {
  hip: [0, -0.2, -0.04],
  hipTurn: [-4, 0, 0],
  chest: [14, 0, 0],
  head: [22, 0, 6],
  handR: [-0.16, -0.3, 0.1],
  handL: [0.16, -0.3, 0.08],
  grip: [0, -0.17, 0],
  footL: [0.02, 0.02, -0.24],
  footR: [-0.02, 0.02, -0.24],
  toeL: [64, 0, 0],
  toeR: [64, 0, 0],
  ...SHUT,
};

const DEAD: Keyframe[] = [
  [0, {}],
  [
    0.16,
    {
      hip: [0, -0.06, -0.1],
      hipTurn: [-10, 0, 0],
      chest: [-12, 0, 0],
      head: [10, 0, 8],
      handL: [0.2, -0.06, 0.16],
      ...PINCHED,
    },
    'out',
  ],
  [0.42, ON_KNEES, 'in'],
  [0.56, { ...ON_KNEES, chest: [20, 0, 0] }],
  [0.82, LYING, 'in'],
  [0.92, { ...LYING, hip: [0, -0.3, -0.24], hipTurn: [74, 0, 0] }, 'out'],
  [1.04, LYING, 'in'],
  [1.3, LYING],
];

/** The six animation clips of a hero. They don't move the model from its place: the game does. */
export function heroClips(rig: Rig, hold: Hold): Clip[] {
  const { stance: body, attack, attackHit, skill, skillHit } = HOLDS[hold];
  const stance = lookingAhead(body, body);
  const plans: ClipPlan[] = [
    { name: 'stand', loop: true, keys: standing(stance) },
    blow('attack', allLookingAhead(attack, body), attackHit, ATTACK_LANDS[hold]),
    blow('skill', allLookingAhead(skill, body), skillHit, SKILL_LANDS),
    flinch(struck(stance)),
    { name: 'win', loop: true, keys: allLookingAhead(WIN, body) },
    fall(DEAD),
  ];
  return plans.map(plan => bakeClip(rig, stance, plan, SPRING_BONES));
}
