import type { Boss } from '#formats/bosses';
import type { Model } from '../gltf/write';
import { blow, fall, flinch } from '../hero/clips/clips';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import type { Point } from '../mesh/piece';
import { skeleton } from '../rig/bones';
import type { ClipPlan } from '../rig/pose';
import { type Clips, fourLeggedRig, rigged } from './beasts';
import { BOAR, boar } from './boar';
import type { Quadruped } from './body';
import { colossus } from './colossus';
import { demon } from './demon';
import { GIANT } from './giant';
import { giantClips } from './giantClips';
import { pawClips } from './pawClips';
import { TOAD, toad } from './toad';
import { treant } from './treant';
import { WYVERN, wyvern } from './wyvern';
import { wyvernClips } from './wyvernClips';
import { yeti } from './yeti';

/** Milliseconds until a blow lands in a fight (`server/tables/battle/bosses.ts`). */
const LANDS = { attack: 300, skill: 650 };
/** Clips that only totems play. */
const TOTEM_CLIPS = ['idle02', 'sit_idle'];

/** Adapts the clips of a totem to a fighter. */
const fighting = ({ plans, ...clips }: Clips): Clips => ({
  ...clips,
  plans: plans.filter(({ name }) => !TOTEM_CLIPS.includes(name)).map(hasten),
});

function hasten(plan: ClipPlan): ClipPlan {
  const { name, keys, hit = 0 } = plan;
  if (name === 'attack' || name === 'skill') return blow(name, keys, hit, LANDS[name]);
  if (name === 'hit') return flinch(keys);
  return name === 'dead' ? fall(keys) : plan;
}

const twoLegged = (mesh: MeshBuilder): Model => rigged(mesh, { bones: skeleton(GIANT) }, fighting(giantClips()));

/** `belly` is its height above the ground: it falls that far. */
const fourLegged = (mesh: MeshBuilder, beast: Quadruped, head: Record<string, Point>, belly = beast.leg): Model =>
  rigged(mesh, fourLeggedRig(beast, head), fighting(pawClips(belly)));

const winged = (mesh: MeshBuilder): Model => rigged(mesh, { bones: skeleton(WYVERN, true) }, fighting(wyvernClips()));

const BOAR_HEAD: Record<string, Point> = {
  Head: [0, 0.86, 0.34],
  Eyes: [0, 0.9, 0.78],
  Hair: [0, 1.2, 0.4],
  Head_point: [0, 1.95, 0.2],
};
const TOAD_HEAD: Record<string, Point> = {
  Head: [0, 0.8, 0.2],
  Eyes: [0, 1.14, 0.66],
  Hair: [0, 1.2, 0.3],
  Head_point: [0, 1.95, 0.1],
};

/** The bodies of creatures that players only fight, by the name of their file. */
export const BOSS_MESHES: Record<Boss, () => MeshBuilder> = {
  colossus_moss: () => colossus({ rock: '#8b9a7c', fire: '#b8f04a', horn: '#b89a6a', growth: 'moss' }),
  colossus_lava: () => colossus({ rock: '#6c5a80', fire: '#ff7a22', horn: '#d8c2a0' }),
  colossus_void: () => colossus({ rock: '#5c5fa8', fire: '#c05aff', horn: '#8a86b8', growth: 'crystals' }),
  demon: () => demon({ skin: '#c2383c', iron: '#43304e', fire: '#ffb02e', horn: '#d9c09a' }),
  boar_brown: () => boar({ coat: '#8c5c46', mane: '#6f9c3c', eyes: '#ffd84a' }),
  boar_frost: () => boar({ coat: '#6c7ea6', mane: '#8fdcff', eyes: '#ffffff' }),
  toad_green: () => toad({ skin: '#6f9a4a', belly: '#efe0a8', cap: '#d8503c', eyes: '#ffcf3a' }),
  toad_violet: () => toad({ skin: '#7a5aa8', belly: '#f0c8d0', cap: '#3ac0c8', eyes: '#c8ff5a' }),
  treant_green: () => treant({ bark: '#8a6448', leaf: '#6fae3e', glow: '#ffd84a' }),
  treant_red: () => treant({ bark: '#75606e', leaf: '#e0682e', glow: '#8cf0ff' }),
  yeti_snow: () => yeti({ fur: '#b9cdea', skin: '#56648f', horn: '#a98c6a', glow: '#7ff0ff' }),
  yeti_ash: () => yeti({ fur: '#7a6c78', skin: '#4a3644', horn: '#e0c89a', glow: '#ff9a3c' }),
  wyvern_green: () => wyvern({ scales: '#3f8f86', belly: '#f2dca0', wing: '#e8843a', eyes: '#ffe24a' }),
  wyvern_black: () => wyvern({ scales: '#5a4a7e', belly: '#d9a0b4', wing: '#e04a5a', eyes: '#8cf0ff' }),
};

const MODELS: Record<string, (mesh: MeshBuilder) => Model> = {
  boar: mesh => fourLegged(mesh, BOAR, BOAR_HEAD),
  toad: mesh => fourLegged(mesh, TOAD, TOAD_HEAD, 0.14),
  wyvern: winged,
};

export const BOSSES: Record<string, () => Model> = Object.fromEntries(
  Object.entries(BOSS_MESHES).map(([name, make]) => [
    name,
    () => (MODELS[name.replace(/_.*/, '')] ?? twoLegged)(make()),
  ]),
);
