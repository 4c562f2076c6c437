import { Quaternion, type Vector3 } from 'three';
import { type Point, v } from '../clay/piece';
import type { Rig } from './bones';
import { Limbs } from './Limbs';
import { type Part, type Plan, poseAt, REST } from './pose';

const FRAMES_A_SECOND = 20;
/** Simulation steps of the springs per frame of the clip. */
const STEPS_A_FRAME = 3;

interface Frame {
  /** Rotation of each bone relative to its parent, as a quaternion: x, y, z, w. */
  turns: Record<string, number[]>;
  hips: number[];
  eyes: number;
}

export interface Clip {
  name: string;
  seconds: number;
  loop: boolean;
  hit?: number;
  frames: Frame[];
}

/** Spring settings of a bone that swings freely: cape, hair or tail. */
export interface Loose {
  bone: string;
  /** Direction at rest. */
  way: Point;
  length: number;
  /** Strength of the spring that draws it back to rest. */
  pull: number;
  /** Gravity: 0 keeps the direction at rest, 1 hangs straight down. */
  weight: number;
}

interface Spring {
  tip: Vector3;
  speed: Vector3;
}

/** Samples a clip from its keyframes: solves the limbs and simulates the loose bones. */
export function bakeClip(rig: Rig, stance: Part, plan: Plan, loose: Loose[]): Clip {
  const still = { ...REST, ...stance };
  const seconds = plan.keys[plan.keys.length - 1][0];
  const count = Math.round(seconds * FRAMES_A_SECOND);
  const springs = new Map<string, Spring>();
  let frames: Frame[] = [];
  // A loop is simulated three times, so that the springs at its end match those at its start. The last round is kept.
  for (let round = 0; round < (plan.loop ? 3 : 1); round++) {
    frames = [];
    for (let i = 0; i <= count * STEPS_A_FRAME; i++) {
      const pose = poseAt(still, plan.keys, (i / count / STEPS_A_FRAME) * seconds);
      const limbs = new Limbs(rig, pose);
      for (const one of loose) swing(limbs, one, springs, !rig.fourLegs && one.bone.startsWith('Cape'));
      if (i % STEPS_A_FRAME) continue;
      const hips = limbs.rest.Hips.clone().add(v(...pose.hip));
      frames.push({ turns: turnsOf(rig, limbs, frames.at(-1)), hips: hips.toArray(), eyes: pose.eyes[0] });
    }
  }
  return { name: plan.name, seconds, loop: plan.loop ?? false, hit: plan.hit, frames };
}

function swing(limbs: Limbs, { bone, way, length, pull, weight }: Loose, springs: Map<string, Spring>, cape: boolean) {
  const carrier = limbs.placed[limbs.parent[bone]!].turn;
  const placed = limbs.place(bone, carrier.clone());
  const rest = v(...way).normalize();
  const goal = rest
    .clone()
    .applyQuaternion(carrier)
    .lerp(v(0, -1, 0), weight)
    .normalize();
  goal.multiplyScalar(length).add(placed.at);

  let spring = springs.get(bone);
  if (!spring) {
    spring = { tip: goal.clone(), speed: v() };
    springs.set(bone, spring);
  }
  const { tip, speed } = spring;
  speed.addScaledVector(goal.sub(tip), pull).multiplyScalar(0.86);
  tip.add(speed);

  const seen = () => tip.clone().sub(placed.at).normalize().applyQuaternion(carrier.clone().invert());
  const hang = (now: Vector3) => tip.copy(now).applyQuaternion(carrier).multiplyScalar(length).add(placed.at);
  let now = seen();
  // Collisions: capes stay behind the legs, and everything stays above the ground.
  if (cape && now.z > rest.z * 0.95) {
    now.z = rest.z * 0.95;
    hang(now.normalize());
  }
  if (tip.y < 0.04) {
    tip.y = 0.04;
    now = seen();
  }
  hang(now);
  placed.turn.multiply(new Quaternion().setFromUnitVectors(rest, now));
}

function turnsOf(rig: Rig, limbs: Limbs, before?: Frame): Frame['turns'] {
  const turns: Frame['turns'] = {};
  for (const { name, parent, plain } of rig.bones) {
    if (plain) continue;
    const { turn } = limbs.placed[name] ?? limbs.place(name, limbs.placed[parent!].turn);
    const carrier = parent && limbs.placed[parent].turn;
    const own = (carrier ? carrier.clone().invert().multiply(turn) : turn.clone()).normalize().toArray();
    // A quaternion and its negative are the same rotation. Keep the sign that is closer to the previous frame, so that
    // interpolation takes the short way.
    const last = before?.turns[name];
    const flipped = last && own.reduce((sum, value, i) => sum + value * last[i], 0) < 0;
    turns[name] = flipped ? own.map(value => -value) : own;
  }
  return turns;
}
