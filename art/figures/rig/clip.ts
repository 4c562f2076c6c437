import { Quaternion, type Vector3 } from 'three';
import { type Point, v } from '../clay/piece';
import type { Rig } from './bones';
import { Limbs } from './Limbs';
import { type Part, type Plan, poseAt, REST } from './pose';

const FRAMES_A_SECOND = 20;
/** Springs are reckoned in finer steps than the clip keeps. */
const FINE = 3;

export interface Frame {
  /** The turn of each bone, as its parent sees it: x, y, z, w. */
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

/** A bone that hangs loosely: cape, hair, tail. */
export interface Loose {
  bone: string;
  /** Which way it hangs at rest. */
  way: Point;
  length: number;
  /** How strongly it is drawn back to rest, and how much its weight draws it down. */
  pull: number;
  weight: number;
}

interface Spring {
  tip: Vector3;
  speed: Vector3;
}

/** Turns a few poses into a clip: limbs find their way, and what hangs loosely swings after. */
export function bakeClip(rig: Rig, stance: Part, plan: Plan, loose: Loose[]): Clip {
  const still = { ...REST, ...stance };
  const seconds = plan.keys[plan.keys.length - 1][0];
  const count = Math.round(seconds * FRAMES_A_SECOND);
  const springs = new Map<string, Spring>();
  let frames: Frame[] = [];
  // A loop is played until its end leads into its beginning.
  for (let round = 0; round < (plan.loop ? 3 : 1); round++) {
    frames = [];
    for (let i = 0; i <= count * FINE; i++) {
      const pose = poseAt(still, plan.keys, (i / count / FINE) * seconds);
      const limbs = new Limbs(rig, pose);
      for (const one of loose) dangle(limbs, one, springs, !rig.fourLegs && one.bone.startsWith('Cape'));
      if (i % FINE) continue;
      const hips = limbs.rest.Hips.clone().add(v(...pose.hip));
      frames.push({ turns: turnsOf(rig, limbs, frames.at(-1)), hips: hips.toArray(), eyes: pose.eyes[0] });
    }
  }
  return { name: plan.name, seconds, loop: plan.loop ?? false, hit: plan.hit, frames };
}

function dangle(limbs: Limbs, { bone, way, length, pull, weight }: Loose, springs: Map<string, Spring>, cape: boolean) {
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
  // A cape never hangs into the legs, nor anything into the ground.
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
    // The same turn has two forms: keep to the one that is nearer to the frame before.
    const last = before?.turns[name];
    const flipped = last && own.reduce((sum, value, i) => sum + value * last[i], 0) < 0;
    turns[name] = flipped ? own.map(value => -value) : own;
  }
  return turns;
}
