import { Quaternion, type Vector3 } from 'three';
import { type Point, vec3 } from '../mesh/piece';
import type { Rig } from './bones';
import { PoseSolver } from './PoseSolver';
import { type ClipPlan, type PartialPose, poseAt, REST_POSE } from './pose';

/** Seconds between the frames of a clip. */
const FRAME = 0.05;
/** Simulation steps of the springs per second. */
const SPRING_STEPS = 60;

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
export interface SpringBone {
  bone: string;
  restDirection: Point;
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

/** Samples a clip from its keyframes: solves the limbs and simulates the spring bones. */
export function bakeClip(rig: Rig, stance: PartialPose, plan: ClipPlan, springBones: SpringBone[]): Clip {
  const still = { ...REST_POSE, ...stance };
  const seconds = plan.keys[plan.keys.length - 1][0];
  const frame = plan.frame ?? FRAME;
  const count = Math.round(seconds / frame);
  const stepsPerFrame = Math.round(SPRING_STEPS * frame);
  const springs = new Map<string, Spring>();
  let frames: Frame[] = [];
  // A loop is simulated twice, so that the springs at its end match those at its start. The last round is kept.
  for (let round = 0; round < (plan.loop ? 2 : 1); round++) {
    frames = [];
    for (let i = 0; i <= count * stepsPerFrame; i++) {
      const pose = poseAt(still, plan.keys, (i / count / stepsPerFrame) * seconds);
      const solver = new PoseSolver(rig, pose);
      for (const one of springBones) swing(solver, one, springs, !rig.fourLegs && one.bone.startsWith('Cape'));
      if (i % stepsPerFrame) continue;
      const hips = solver.rest.Hips.clone().add(vec3(...pose.hip));
      frames.push({ turns: turnsOf(rig, solver, frames.at(-1)), hips: hips.toArray(), eyes: pose.eyes[0] });
    }
  }
  return { name: plan.name, seconds, loop: plan.loop ?? false, hit: plan.hit, frames };
}

function swing(
  solver: PoseSolver,
  { bone, restDirection, length, pull, weight }: SpringBone,
  springs: Map<string, Spring>,
  cape: boolean,
) {
  const carrier = solver.placed[solver.parent[bone]!].turn;
  const placed = solver.place(bone, carrier.clone());
  const rest = vec3(...restDirection).normalize();
  const goal = rest
    .clone()
    .applyQuaternion(carrier)
    .lerp(vec3(0, -1, 0), weight)
    .normalize();
  goal.multiplyScalar(length).add(placed.at);

  let spring = springs.get(bone);
  if (!spring) {
    spring = { tip: goal.clone(), speed: vec3() };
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

function turnsOf(rig: Rig, solver: PoseSolver, before?: Frame): Frame['turns'] {
  const turns: Frame['turns'] = {};
  for (const { name, parent, isAttachmentPoint } of rig.bones) {
    if (isAttachmentPoint) continue;
    const { turn } = solver.placed[name] ?? solver.place(name, solver.placed[parent!].turn);
    const carrier = parent && solver.placed[parent].turn;
    const own = (carrier ? carrier.clone().invert().multiply(turn) : turn.clone()).normalize().toArray();
    // A quaternion and its negative are the same rotation. Keep the sign that is closer to the previous frame, so that
    // interpolation takes the short way.
    const last = before?.turns[name];
    const flipped = last && own.reduce((sum, value, i) => sum + value * last[i], 0) < 0;
    turns[name] = flipped ? own.map(value => -value) : own;
  }
  return turns;
}
