import type { Colour } from '../../draw/colour';
import { type Add, adder } from '../mesh/adder';
import { MeshBuilder, type Paint } from '../mesh/MeshBuilder';
import { both, onSide, type Piece, type Point, stack, tube } from '../mesh/piece';
import { blend } from '../mesh/skinning';
import { plain } from './body';

/** Bones of a two-legged giant: a small head low between broad shoulders, and fists that reach to its knees. */
export const GIANT: Record<string, Point> = {
  Hips: [0, 0.52, -0.02],
  Chest: [0, 0.76, 0],
  Head: [0, 1.2, 0.16],
  Eyes: [0, 1.43, 0.4],
  Hair: [0, 1.6, 0.1],
  Cape_1: [0, 1.16, -0.34],
  Cape_2: [0, 0.72, -0.5],
  Arm_L: [0.56, 1.14, 0],
  Fore_L: [0.78, 0.78, -0.04],
  Hand_L_point: [0.82, 0.4, 0.08],
  Leg_L: [0.25, 0.5, 0],
  Shin_L: [0.29, 0.3, 0.05],
  Foot_L: [0.3, 0.1, 0],
  Head_point: [0, 2.05, 0.1],
};

export interface GiantLook {
  /** Colour of the trunk, by a triangle's place and normal, or one for all. */
  hide: Paint;
  /** Upper arms and thighs, then forearms and shins. */
  limbs: Colour[];
  fist: Paint;
  foot: Paint;
  /** Sharper edges are shaded hard: low for rock, high for skin. */
  crease: number;
  /** Corners of a limb's rings. */
  sides?: number;
  /** Thickness of the forearms; 1 is normal. */
  fore?: number;
}

export interface Giant {
  mesh: MeshBuilder;
  add: Add;
  /** The trunk, to lay decals on. */
  trunk: Piece;
}

/** Adds three claws or fingers to each fist. */
export function claws(add: Add, paint: Paint, thick: number): void {
  both((s, name) => {
    for (const x of [-0.1, 0, 0.1]) {
      const claw = tube(`${x} -.08 .13, ${x * 1.2} -.19 .19, ${x * 1.1} -.28 .13`, [[thick], [thick * 0.85], [0]], 5);
      add(claw, `Hand_${name}_point`, paint, { at: [0.83 * s, 0.33, 0.09] });
    }
  });
}

/** Trunk, arms and legs. Head, horns and ornaments are the creature's own. */
export function giant({ hide, limbs, fist, foot, crease, sides = 8, fore = 1 }: GiantLook): Giant {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const rings =
    '.4 .2 .18, .5 .34 .27, .7 .37 .3 .02, .92 .5 .38 .05, 1.12 .62 .42 .03, 1.28 .5 .36 -.02, 1.38 .24 .2 -.02';
  const trunk = stack(rings, 14, 2.3);
  mesh.add(trunk, blend('Hips', 'Chest', 0.55, 0.8), hide, { crease });
  both((s, name) => {
    const arm = tube(
      onSide('.5 1.2 -.02, .62 1.12 -.02, .76 .84 -.05, .82 .66 .01, .83 .44 .07', s),
      [[0.16], [0.21], [0.15], [0.2 * fore], [0.17 * fore]],
      sides,
      [0, 0, 1],
    );
    mesh.add(arm, blend(`Fore_${name}`, `Arm_${name}`, 0.71, 0.85), plain([limbs[0], limbs[0], limbs[1], limbs[1]]), {
      crease,
    });
    const palm = stack('-.17 .1 .11 .02, -.1 .19 .2 .02, .04 .2 .2, .14 .13 .13', sides, 2.6);
    add(palm, `Hand_${name}_point`, fist, { at: [0.83 * s, 0.32, 0.09] }, { crease });
    const leg = tube(onSide('.23 .56 0, .27 .4 .04, .3 .24 .03, .3 .08 0', s), '.21, .2, .16, .19', sides, [0, 0, 1]);
    mesh.add(leg, blend(`Shin_${name}`, `Leg_${name}`, 0.23, 0.37), plain([limbs[0], limbs[1], limbs[1]]), {
      crease,
    });
    const sole = stack('0 .2 .26 .05, .08 .2 .25 .04, .17 .13 .15', sides, 2.6);
    add(sole, `Foot_${name}`, foot, { at: [0.3 * s, 0, 0.02] }, { crease });
  });
  return { mesh, add, trunk };
}
