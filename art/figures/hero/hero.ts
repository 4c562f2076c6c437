import { type Colour, light } from '../../draw/colour';
import { complete } from '../../heroes/look';
import type { Hero } from '../../heroes/roster';
import { bake } from '../clay/bake';
import { Clay } from '../clay/Clay';
import type { Point } from '../clay/piece';
import type { Figure } from '../gltf/write';
import { LIVERIES, shadesOf } from '../livery';
import { skeleton } from '../rig/bones';
import { buildOf, GUARD } from './build';
import { heroClips } from './clips/clips';
import { gear, LEAVES } from './gear';
import { beard, hair } from './hair';
import { head, MIDDLE } from './head';
import type { Back } from './outfits/back';
import { dress } from './outfits/dress';
import { HOLD, shield, weapon } from './weapons';

/** Details that only the 3D model shows, chosen by hand. */
export interface Extra {
  /** The second cut of the outfit. */
  second?: boolean;
  /** Carries a shield as well. */
  shield?: boolean;
  /** Colour of the cloth, instead of the camp's. */
  cloth?: Colour;
}

const BACK_OF = { plate: 'cape', leather: 'scarf', robe: 'none', fur: 'none', gown: 'none' } as const;

/** Builds a hero's model from the row that also draws the card. Heroes are 1.75 units high. */
export function hero({ camp, job, quality, look }: Hero, extra: Extra = {}): Figure {
  const full = complete(look);
  const { outfit, gear: worn, weapon: carried = 'sword', marks, people, skin, hairColour } = full;
  const base = LIVERIES[camp - 1];
  const own = extra.cloth && { ...shadesOf(extra.cloth), glow: light(extra.cloth, 0.7) };
  const livery = { ...base, ...own, trim: look.trim ?? base.trim };
  const ownColour = look.gearColour ?? full.colour;
  const { breadth } = buildOf(job);
  const shoulder = 0.2 * breadth;
  const fist: Point = [shoulder + 0.05, 0.5, 0.01];

  const clay = new Clay();
  if (worn !== 'visor') {
    const ears = worn && LEAVES[worn] ? 'none' : full.ears;
    const mask = worn === 'mask' ? ownColour : undefined;
    head(clay, { ...full, ears, brow: hairColour, camp: livery.main, mask });
  }
  if (people === 'human') hair(clay, full.hair ?? 'short', hairColour, livery.trim, worn && LEAVES[worn]);
  if (marks.includes('beard')) beard(clay, hairColour);
  if (worn) gear(clay, worn, livery, ownColour);
  const back: Back = full.wings ? 'wings' : BACK_OF[outfit];
  dress(clay, outfit, back, { job, livery, cut: extra.second ? 1 : 0, quality, skin, hand: fist });
  weapon(clay, carried, livery, quality, { L: fist, R: [-fist[0], fist[1], fist[2]] });
  const shielded = carried === 'shield' || extra.shield;
  if (shielded) shield(clay, livery, [shoulder + 0.06, 0.6, 0], job === GUARD);
  bake(clay);
  darkenFeet(clay);

  const rig = { bones: skeleton(places(shoulder, 0.1 * breadth, fist)) };
  return { clay, rig, clips: heroClips(rig, shielded ? 'shield' : HOLD[carried]) };
}

/** Darkens the model towards the feet, to draw the eye to the face. */
function darkenFeet({ vertices }: Clay): void {
  for (const { shaded, colour, at } of vertices) {
    if (shaded) colour.multiplyScalar(0.74 + 0.26 * Math.min(1, Math.max(0, at.y / 0.8)));
  }
}

const places = (shoulder: number, hip: number, fist: Point): Record<string, Point> => ({
  Hips: [0, 0.5, 0],
  Chest: [0, 0.66, 0],
  Head: [0, 0.95, 0],
  Eyes: [0, MIDDLE - 0.085, 0.3],
  Hair: [0, MIDDLE + 0.12, -0.3],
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
