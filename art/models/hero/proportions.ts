import type { Build } from '../../heroes/look';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { type Point, vec3 } from '../mesh/piece';
import type { Bone } from '../rig/bones';
import type { Clip } from '../rig/clip';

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

/** Factors for each build. `size` is the whole figure's, `head` the head's within it. */
const BUILDS: Record<Build, Proportions & { size: number; head: number }> = {
  small: { breadth: 0.96, limbs: 1, size: 0.84, head: 1.04 },
  slim: { breadth: 0.96, limbs: 0.95, size: 1.06, head: 0.92 },
  even: { breadth: 1, limbs: 1, size: 1, head: 1 },
  stout: { breadth: 1.16, limbs: 1.15, size: 0.94, head: 0.98 },
  giant: { breadth: 1.14, limbs: 1.15, size: 1.16, head: 0.84 },
};

export function proportionsOf(job: number, build: Build): Proportions {
  const own = BUILDS[build];
  return { breadth: JOBS[job - 1].breadth * own.breadth, limbs: JOBS[job - 1].limbs * own.limbs };
}

const HEAD_BONES = ['Head', 'Eyes', 'Hair'];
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
