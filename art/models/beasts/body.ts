import { MathUtils } from 'three';
import { type Colour, dark, light, mix } from '../../draw/colour';
import { adder, SMOOTH } from '../mesh/adder';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { both, stack } from '../mesh/piece';
import { blend } from '../mesh/skinning';

/** Proportions and colours of a four-legged beast. */
export interface Quadruped {
  /** Length of the legs. */
  leg: number;
  /** Half the distance between the left and the right legs. */
  track: number;
  /** Thickness of the legs; 1 is normal. */
  thick: number;
  coat: Colour;
  hoof: Colour;
  /** Colour of the lower legs. */
  sock: Colour;
}

/** Positions of the front and the rear legs along z. */
export const FRONT = 0.26;
export const REAR = -0.44;

/** The large eyes of gentle beasts. */
export const EYES = { width: 13, height: 17, slant: 1 };

/** A colour that flows from pale above to deep below. What faces forwards, such as a belly, can have its own. */
export const toned = (colour: Colour, front = colour, strength = 1): Paint => ({
  colour,
  flow(_at, { y, z }) {
    const base = front === colour ? colour : mix(colour, front, MathUtils.smoothstep(z, 0.35, 0.8));
    return y > 0 ? light(base, 0.3 * strength * y) : dark(base, -0.4 * strength * y);
  },
});
export const plain = (colour: Colour | Colour[]): Paint => ({ colour });

/** Skinning of the trunk: blends from the hip bone to the chest bone along the back. */
export const SPINE = blend('Hips', 'Chest', -0.35, 0.12, 'z');

/** Adds four legs with hooves or paws. The front ones are bound to the arm bones. */
export function legs(mesh: MeshBuilder, { leg, track, thick: k, coat, hoof, sock }: Quadruped): void {
  const add = adder(mesh);
  both((s, name) => {
    const limbs = [
      [`Arm_${name}`, `Fore_${name}`, `Hand_${name}_point`, FRONT],
      [`Leg_${name}`, `Shin_${name}`, `Foot_${name}`, REAR],
    ] as const;
    for (const [upper, lower, foot, z] of limbs) {
      const x = track * s;
      const rings = [
        [0.1, 0.062 * k, 0.07 * k, z, x],
        [leg * 0.5, 0.075 * k, 0.085 * k, z - 0.01, x],
        [leg * 0.9, 0.13 * k, 0.17 * k, z - 0.02, x],
        [leg + 0.18, 0.09 * k, 0.12 * k, z - 0.02, x * 0.8],
      ];
      mesh.add(stack(rings, 8), blend(lower, upper, leg * 0.4, leg * 0.65), plain([sock, coat, coat]), SMOOTH);
      const shoe = stack(`0 ${0.1 * k} ${0.12 * k} .03, .08 ${0.095 * k} ${0.1 * k} .015, .15 ${0.06 * k}`, 7);
      add(shoe, foot, { colour: hoof, shine: 0.3 }, { at: [x + 0.01 * s, 0, z] });
    }
  });
}
