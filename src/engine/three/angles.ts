import { type Euler, MathUtils } from 'three';

/** A point or direction in space. Models face +z, up is +y. */
export interface Point3 {
  x: number;
  y: number;
  z: number;
}

/** A view of three.js's angles in degrees, which can be read, set and tweened. */
export class Degrees implements Point3 {
  readonly #angles: Euler;

  constructor(angles: Euler) {
    this.#angles = angles;
  }

  get x(): number {
    return this.#angles.x * MathUtils.RAD2DEG;
  }
  set x(degrees: number) {
    this.#angles.x = degrees * MathUtils.DEG2RAD;
  }
  get y(): number {
    return this.#angles.y * MathUtils.RAD2DEG;
  }
  set y(degrees: number) {
    this.#angles.y = degrees * MathUtils.DEG2RAD;
  }
  get z(): number {
    return this.#angles.z * MathUtils.RAD2DEG;
  }
  set z(degrees: number) {
    this.#angles.z = degrees * MathUtils.DEG2RAD;
  }
}
