import { MathUtils } from 'three';
import { light } from '../../draw/colour';
import { withDefaults } from '../../heroes/look';
import type { Hero } from '../../heroes/roster';
import { CAMP_STYLES, shadesOf } from '../campStyles';
import type { Model } from '../gltf/write';
import { bake } from '../mesh/bake';
import { MeshBuilder } from '../mesh/MeshBuilder';
import type { Point } from '../mesh/piece';
import { skeleton } from '../rig/bones';
import { heroClips } from './clips/clips';
import { hair } from './hair';
import { head } from './head';
import { COVERS, gear } from './headgear';
import { addOutfit } from './outfits/outfit';
import { GUARD_JOB, HEAD_Y, LIDS_Y, proportionsOf, resize } from './proportions';
import { HOLD, shield, weapon } from './weapons';

/** Details that only the 3D model shows, chosen by hand. */
export interface Extra {
  /** The second cut of the outfit. */
  second?: boolean;
  /** Carries a shield as well. */
  shield?: boolean;
}

/** Builds a hero's model from the row that also draws the card. It is 1.75 units high, if its build is even. */
export function hero({ camp, job, quality, look }: Hero, extra: Extra = {}): Model {
  const full = withDefaults(look);
  const { outfit, headgear, weapon: carried = 'sword', race, skin, hairColour, build } = full;
  // As on cards, only human faces wear masks.
  const worn = headgear === 'mask' && race !== 'human' ? undefined : headgear;
  const base = CAMP_STYLES[camp - 1];
  const own = full.colour !== base.main && { ...shadesOf(full.colour), glow: light(full.colour, 0.7) };
  const campStyle = { ...base, ...own, trim: look.trim ?? base.trim };
  const ownColour = look.headgearColour ?? full.colour;
  const { breadth } = proportionsOf(job, build);
  const shoulder = 0.2 * breadth;
  const fist: Point = [shoulder + 0.05, 0.5, 0.01];

  const mesh = new MeshBuilder();
  const covered = worn !== undefined && COVERS.includes(worn);
  if (worn !== 'visor') head(mesh, covered ? { ...full, ears: 'none' } : full);
  if (race === 'human' && full.hair && !covered) {
    const flat = worn === 'crown' || worn === 'wizard';
    hair(mesh, { style: full.hair, colour: hairColour, trim: campStyle.trim, flat });
  }
  if (worn) gear(mesh, worn, campStyle, ownColour);
  addOutfit(mesh, outfit, full.back, { job, build, campStyle, cut: extra.second ? 1 : 0, quality, skin, hand: fist });
  weapon(mesh, carried, campStyle, quality, { L: fist, R: [-fist[0], fist[1], fist[2]] });
  const shielded = carried === 'shield' || extra.shield;
  if (shielded) shield(mesh, campStyle, [shoulder + 0.06, 0.6, 0], job === GUARD_JOB);
  bake(mesh);
  darkenFeet(mesh);

  const rig = { bones: skeleton(places(shoulder, 0.1 * breadth, fist)) };
  const clips = heroClips(rig, shielded ? 'shield' : HOLD[carried]);
  resize(mesh, rig.bones, clips, build);
  return { mesh, rig, clips };
}

/** Darkens the model towards the feet, to draw the eye to the face. */
function darkenFeet({ vertices }: MeshBuilder): void {
  for (const { shaded, colour, at } of vertices) {
    if (shaded) colour.multiplyScalar(0.74 + 0.26 * MathUtils.clamp(at.y / 0.8, 0, 1));
  }
}

const places = (shoulder: number, hip: number, fist: Point): Record<string, Point> => ({
  Hips: [0, 0.5, 0],
  Chest: [0, 0.66, 0],
  Head: [0, 0.95, 0],
  Eyes: [0, LIDS_Y, 0.3],
  Gaze: [0, LIDS_Y, 0],
  Hair: [0, HEAD_Y + 0.12, -0.3],
  Cape_1: [0, 0.9, -0.13],
  Cape_2: [0, 0.58, -0.24],
  Head_point: [0, 1.95, 0],
  Arm_L: [shoulder, 0.86, 0],
  Fore_L: [shoulder + 0.035, 0.68, 0],
  Hand_L_point: fist,
  Leg_L: [hip, 0.46, 0],
  Shin_L: [hip + 0.012, 0.28, 0.012],
  Foot_L: [hip + 0.02, 0.1, -0.01],
});
