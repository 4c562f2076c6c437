import { type Add, adder, SMOOTH } from '../mesh/adder';
import { MeshBuilder, type Paint } from '../mesh/MeshBuilder';
import { both, onSide, type Piece, type Point, stack, tube, withoutEnds } from '../mesh/piece';
import { blend } from '../mesh/skinning';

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
  hide: Paint;
  fist: Paint;
  foot: Paint;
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

/** Trunk, arms and legs of flesh. Head, horns and ornaments are the creature's own. */
export function giant({ hide, fist, foot, fore = 1 }: GiantLook): Giant {
  const mesh = new MeshBuilder();
  const add = adder(mesh);
  const rings =
    '.4 .2 .18, .5 .34 .27, .7 .37 .3 .02, .92 .5 .38 .05, 1.12 .62 .42 .03, 1.28 .5 .36 -.02, 1.38 .24 .2 -.02';
  const trunk = stack(rings, 18, 2.2);
  mesh.add(trunk, blend('Hips', 'Chest', 0.55, 0.8), hide, SMOOTH);
  both((s, name) => {
    const arm = tube(
      onSide('.48 1.2 -.02, .6 1.14 -.02, .71 .98 -.03, .78 .8 -.05, .82 .64 .01, .83 .44 .07', s),
      [[0.16], [0.2], [0.175], [0.14], [0.19 * fore], [0.155 * fore]],
      10,
      [0, 0, 1],
    );
    add(withoutEnds(arm, 10), blend(`Fore_${name}`, `Arm_${name}`, 0.71, 0.85), hide, {}, SMOOTH);
    const palm = stack('-.17 .1 .11 .02, -.12 .18 .19 .02, .04 .2 .2, .14 .13 .13', 10, 2.4);
    add(palm, `Hand_${name}_point`, fist, { at: [0.83 * s, 0.32, 0.09] }, SMOOTH);
    const leg = tube(onSide('.23 .56 0, .27 .4 .04, .3 .24 .03, .3 .08 0', s), '.21, .2, .16, .19', 10, [0, 0, 1]);
    add(withoutEnds(leg, 10), blend(`Shin_${name}`, `Leg_${name}`, 0.23, 0.37), hide, {}, SMOOTH);
    const sole = stack('0 .2 .26 .05, .08 .2 .25 .04, .17 .13 .15', 10, 2.4);
    add(sole, `Foot_${name}`, foot, { at: [0.3 * s, 0, 0.02] });
  });
  return { mesh, add, trunk };
}
