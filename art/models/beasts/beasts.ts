import type { Model } from '../gltf/write';
import { blow } from '../hero/clips/clips';
import { bake } from '../mesh/bake';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import type { Point } from '../mesh/piece';
import { type Rig, skeleton } from '../rig/bones';
import { bakeClip } from '../rig/clip';
import type { Quadruped } from './body';
import { FRONT, REAR } from './body';
import { HART, hart } from './hart';
import { owl } from './owl';
import { pawClips } from './pawClips';
import { QUILLBACK, quillback } from './quillback';
import { wingClips } from './wingClips';

/** Totem beasts share the heroes' skeleton: the arm bones move front legs or wings, the cape bones the tail. */
export const BEASTS: Record<string, () => Model> = {
  hart: () =>
    fourLegged(hart(), HART, {
      Head: [0, 1.06, 0.42],
      Eyes: [0, 1.45, 0.8],
      Gaze: [0, 1.45, 0.56],
      Hair: [0, 1.2, 0.5],
      Head_point: [0, 2.55, 0.1],
    }),
  quillback: () =>
    fourLegged(quillback(), QUILLBACK, {
      Head: [0, 0.62, 0.5],
      Eyes: [0, 0.74, 0.95],
      Gaze: [0, 0.74, 0.62],
      Hair: [0, 1.05, 0.5],
      Head_point: [0, 1.75, 0.1],
    }),
  owl: () => {
    const rig = { bones: skeleton(OWL, true) };
    return rigged(owl(), rig, timed(wingClips()));
  },
};

const OWL: Record<string, Point> = {
  Hips: [0, 0.46, 0],
  Chest: [0, 0.7, 0],
  Head: [0, 1.14, 0.02],
  Eyes: [0, 1.5, 0.4],
  Gaze: [0, 1.5, 0],
  Hair: [0, 1.8, 0],
  Cape_1: [0, 0.4, -0.36],
  Cape_2: [0, 0.26, -0.56],
  Arm_L: [0.44, 1, -0.02],
  Fore_L: [0.58, 0.72, -0.06],
  Hand_L_point: [0.6, 0.42, -0.1],
  Leg_L: [0.18, 0.36, 0],
  Shin_L: [0.18, 0.22, 0.03],
  Foot_L: [0.18, 0.08, 0.02],
  Head_point: [0, 2.35, 0],
};

/** The skeleton of a four-legged beast; `head` holds the bones of its head. */
export function fourLeggedRig({ leg, track }: Quadruped, head: Record<string, Point>): Rig {
  const places: Record<string, Point> = {
    ...head,
    Hips: [0, leg + 0.16, -0.38],
    Chest: [0, leg + 0.2, 0.14],
    Cape_1: [0, leg + 0.26, -0.72],
    Cape_2: [0, leg + 0.24, -0.9],
    Arm_L: [track, leg, FRONT],
    Fore_L: [track + 0.01, leg * 0.52, FRONT - 0.02],
    Hand_L_point: [track + 0.01, 0.09, FRONT + 0.01],
    Leg_L: [track, leg, REAR],
    Shin_L: [track + 0.01, leg * 0.52, REAR + 0.02],
    Foot_L: [track + 0.01, 0.09, REAR - 0.01],
  };
  return { fourLegs: true, bones: skeleton(places, true) };
}

/** Milliseconds until a totem's skill lands in a fight (`server/tables/battle/events.ts`). */
const LANDS = 700;
const timed = ({ plans, ...clips }: Clips): Clips => ({
  ...clips,
  plans: plans.map(plan => (plan.name === 'skill' ? blow(plan.name, plan.keys, plan.hit!, LANDS) : plan)),
});

const fourLegged = (mesh: MeshBuilder, beast: Quadruped, head: Record<string, Point>): Model =>
  rigged(mesh, fourLeggedRig(beast, head), timed(pawClips(beast.leg)));

/** What `bakeClip` needs for all clips of a figure. */
export type Clips = ReturnType<typeof pawClips>;

export function rigged(mesh: MeshBuilder, rig: Rig, { stance, plans, springBones }: Clips): Model {
  return { mesh: bake(mesh), rig, clips: plans.map(plan => bakeClip(rig, stance, plan, springBones)) };
}
