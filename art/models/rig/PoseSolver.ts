import { Matrix4, Quaternion, type Vector3 } from 'three';
import { rotationOf, vec3 } from '../mesh/piece';
import type { Rig } from './bones';
import type { Pose } from './pose';

export interface BoneTransform {
  at: Vector3;
  turn: Quaternion;
}

/** Shared: a clip takes thousands of rotations. */
const basis = new Matrix4();

/** Rotation of a bone that points along `way` and whose joint bends towards `pole`. */
function facing(way: Vector3, pole: Vector3): Quaternion {
  const side = way.clone().cross(pole).normalize();
  basis.makeBasis(side, way.clone().normalize(), side.clone().cross(way).normalize());
  return new Quaternion().setFromRotationMatrix(basis);
}

/** Rotation from one direction and pole to another. */
const swing = (from: Vector3, to: Vector3, fromPole: Vector3, toPole: Vector3): Quaternion =>
  facing(to, toPole).multiply(facing(from, fromPole).invert());

interface Reach {
  bones: [upper: string, lower: string, end: string];
  target: Vector3;
  /** Direction in which elbow or knee points, at rest and in this pose. */
  restPole: Vector3;
  pole: Vector3;
  end: Quaternion;
}

/** Inverse kinematics: a pose sets the hands and feet, and the elbows and knees are computed from them. */
export class PoseSolver {
  readonly placed: Record<string, BoneTransform> = {};
  readonly rest: Record<string, Vector3>;
  readonly parent: Record<string, string | undefined>;

  constructor(
    private readonly rig: Rig,
    private readonly pose: Pose,
  ) {
    this.rest = Object.fromEntries(rig.bones.map(({ name, at }) => [name, vec3(...at)]));
    this.parent = Object.fromEntries(rig.bones.map(({ name, parent }) => [name, parent]));
    const hips = this.place('Hips', rotationOf(pose.hipTurn));
    const chest = this.place('Chest', hips.turn.clone().multiply(rotationOf(pose.chest)));
    this.place('Neck', chest.turn);
    const head = this.place('Head', chest.turn.clone().multiply(rotationOf(pose.head)));
    this.place('Eyes', head.turn);
    // The right side first: the left hand may grip the right hand's weapon.
    for (const side of ['R', 'L'] as const) {
      this.#leg(side, hips);
      this.#arm(side, chest);
    }
  }

  /** Places a bone at its offset from the parent, with a rotation in model space. */
  place(name: string, turn: Quaternion): BoneTransform {
    const parent = this.parent[name];
    const at = this.rest[name].clone();
    if (parent) at.sub(this.rest[parent]).applyQuaternion(this.placed[parent].turn).add(this.placed[parent].at);
    else at.add(vec3(...this.pose.hip));
    this.placed[name] = { at, turn };
    return this.placed[name];
  }

  #leg(side: 'L' | 'R', hips: BoneTransform): void {
    const toe = rotationOf(this.pose[`toe${side}`]);
    const knee = vec3((side === 'L' ? 1 : -1) * 0.25, 0, 1);
    this.#reach({
      bones: [`Leg_${side}`, `Shin_${side}`, `Foot_${side}`],
      target: this.rest[`Foot_${side}`].clone().add(vec3(...this.pose[`foot${side}`])),
      restPole: knee,
      pole: knee.clone().applyQuaternion(hips.turn.clone().slerp(toe, 0.5)),
      end: toe,
    });
  }

  #arm(side: 'L' | 'R', chest: BoneTransform): void {
    const { pose, rest, rig } = this;
    const end = `Hand_${side}_point`;
    const elbow = rig.fourLegs ? vec3(0, 0, -1) : vec3((side === 'L' ? 1 : -1) * 0.7, -0.6, -0.6);
    const hand = vec3(...pose[`hand${side}`]);
    let target: Vector3;
    let aim: Quaternion;
    if (rig.fourLegs) {
      target = rest[end].clone().add(hand);
      aim = rotationOf(pose[`tip${side}`]);
    } else {
      target = rest[`Arm_${side}`].clone().sub(rest.Chest).add(hand).applyQuaternion(chest.turn).add(chest.at);
      const weapon = swing(vec3(0, 0, 1), vec3(...pose[`tip${side}`]), vec3(0, -1, 0), vec3(...pose[`edge${side}`]));
      aim = chest.turn.clone().multiply(weapon);
    }
    const [share, distance] = pose.grip;
    if (side === 'L' && share > 0) {
      const right = this.placed.Hand_R_point;
      target = target.lerp(vec3(0, 0, distance).applyQuaternion(right.turn).add(right.at), share);
      aim = aim.slerp(right.turn, share);
    }
    const bones: Reach['bones'] = [`Arm_${side}`, `Fore_${side}`, end];
    this.#reach({ bones, target, restPole: elbow, pole: elbow.clone().applyQuaternion(chest.turn), end: aim });
  }

  #reach({ bones: [upper, lower, tip], target, restPole, pole, end }: Reach): void {
    const { rest, parent } = this;
    const carrier = this.placed[parent[upper]!];
    const root = rest[upper].clone().sub(rest[parent[upper]!]).applyQuaternion(carrier.turn).add(carrier.at);
    const a = rest[upper].distanceTo(rest[lower]);
    const b = rest[lower].distanceTo(rest[tip]);
    const line = target.clone().sub(root);
    const length = Math.min(Math.max(line.length(), Math.abs(a - b) + 0.02), (a + b) * 0.999);
    const way = line.normalize();
    // The two bones and the line from root to target form a triangle. Its corner, the joint, is on the side of the pole.
    const along = (a * a - b * b + length * length) / (2 * length);
    const aside = pole.clone().addScaledVector(way, -pole.dot(way)).normalize();
    const joint = root.clone().addScaledVector(way, along);
    joint.addScaledVector(aside, Math.sqrt(Math.max(0, a * a - along * along)));
    const reached = root.clone().addScaledVector(way, length);
    // Turned by `aside`, not by the pole: a bone that passes the pole itself would turn over.
    this.place(upper, swing(rest[lower].clone().sub(rest[upper]), joint.clone().sub(root), restPole, aside));
    this.place(lower, swing(rest[tip].clone().sub(rest[lower]), reached.clone().sub(joint), restPole, aside));
    this.place(tip, end);
  }
}
