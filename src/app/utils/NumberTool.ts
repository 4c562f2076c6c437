import { clamp } from '#engine';

interface Place {
  x: number;
  z: number;
}

const decimalsOf = (value: number): number => String(value).split('.')[1]?.length ?? 0;
const digitsOf = (value: number): number => Number(String(value).replace('.', ''));

/** Arithmetic on decimal digits, so that 0.1 and 0.2 make 0.3, and directions on the ground. */
export const NumberTool = {
  add(a: number, b: number): number {
    const scale = 10 ** Math.max(decimalsOf(a), decimalsOf(b));
    return (NumberTool.mul(a, scale) + NumberTool.mul(b, scale)) / scale;
  },
  sub: (a: number, b: number): number => NumberTool.add(a, -b),
  mul: (a: number, b: number): number => (digitsOf(a) * digitsOf(b)) / 10 ** (decimalsOf(a) + decimalsOf(b)),
  div: (a: number, b: number): number =>
    NumberTool.mul(digitsOf(a) / digitsOf(b), 10 ** (decimalsOf(b) - decimalsOf(a))),

  clamp,

  /** The slope of the way between two places, as an angle. */
  getRadian: (from: Place, to: Place): number => Math.atan((to.z - from.z) / (to.x - from.x)),

  /** The upper end of the eighth of a circle that holds an angle, in degrees. */
  getDirDegrees(radian: number): number | undefined {
    const degrees = (radian * 180) / Math.PI;
    return degrees > 0 && degrees <= 360 ? Math.ceil(degrees / 45) * 45 : undefined;
  },
};
