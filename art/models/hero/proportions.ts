import { BUILDS, type Build } from '../../heroes/builds';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { type Point, vec3 } from '../mesh/piece';
import type { Bone } from '../rig/bones';
import type { Clip } from '../rig/clip';

/** Height of the centre of a hero's head. */
export const HEAD_Y = 1.3;
/** Height to which the eyes shrink when they close. */
export const LIDS_Y = HEAD_Y - 0.085;

/** Breadth of shoulders and hips, and thickness of limbs. */
interface Proportions {
  breadth: number;
  limbs: number;
}

/** Index: job number - 1. */
const JOBS: readonly Proportions[] = [
  { breadth: 1.1, limbs: 1 },
  { breadth: 1.34, limbs: 1.25 },
  { breadth: 0.96, limbs: 1 },
  { breadth: 0.95, limbs: 1 },
  { breadth: 0.92, limbs: 1 },
];
/** Job number of the guards, who wear the heaviest armour. */
export const GUARD_JOB = 2;

export function proportionsOf(job: number, build: Build): Proportions {
  const { breadth } = BUILDS[build];
  return { breadth: JOBS[job - 1].breadth * breadth, limbs: JOBS[job - 1].limbs * breadth };
}

const HEAD_BONES = ['Head', 'Eyes', 'Gaze', 'Hair'];
const NECK = vec3(0, 0.95, 0);

/** Scales a finished figure, and its head more or less than the rest. */
export function resize(mesh: MeshBuilder, bones: Bone[], clips: Clip[], build: Build): void {
  const { size, head } = BUILDS[build];
  const grow = (at: Point, share: number): Point =>
    vec3(...at)
      .sub(NECK)
      .multiplyScalar(1 + (head - 1) * share)
      .add(NECK)
      .multiplyScalar(size)
      .toArray();
  for (const vertex of mesh.vertices) {
    const share = vertex.weights.reduce((sum, [bone, weight]) => sum + (HEAD_BONES.includes(bone) ? weight : 0), 0);
    vertex.at = vec3(...grow(vertex.at.toArray(), share));
  }
  for (const bone of bones)
    bone.at = grow(bone.at, bone.name === 'Head' || HEAD_BONES.includes(bone.parent ?? '') ? 1 : 0);
  for (const frame of clips.flatMap(clip => clip.frames)) frame.hips = frame.hips.map(value => value * size);
}
