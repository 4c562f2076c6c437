import { Camera, MathUtils, OrthographicCamera, PerspectiveCamera, Vector3 } from 'three';
import type { Point, Size } from '../base/geometry';
import type { Point3 } from './angles';
import { Node3D } from './Node3D';

const NEAR = 0.1;
const FAR = 200;
/** The distance from the camera at which stage points are unprojected. */
const DEPTH = 10;

/** Looks along its own -z. What it sees always fills the whole stage. */
export class Camera3D extends Node3D {
  /** Vertical field of view, in degrees. */
  fieldOfView = 60;
  /** The height of an orthographic view in world units. 0 means perspective. */
  verticalSize = 0;
  readonly #lens: Camera & { isOrthographicCamera?: boolean };
  readonly #stage: () => Size;

  constructor(stage: () => Size, lens: Camera = new Camera()) {
    super(lens);
    this.#lens = lens;
    this.#stage = stage;
    if (lens instanceof PerspectiveCamera) this.fieldOfView = lens.fov;
    if (lens instanceof OrthographicCamera) this.verticalSize = lens.top - lens.bottom;
  }

  /** Projects a world point onto the stage. */
  toStage(world: Point3): Point {
    const { width, height } = this.aim();
    const { x, y } = new Vector3(world.x, world.y, world.z).project(this.#lens);
    return { x: ((x + 1) / 2) * width, y: ((1 - y) / 2) * height };
  }

  /** The point of the world that is seen at a point of the stage, at a fixed distance from the camera. */
  fromStage(x: number, y: number): Point3 {
    const { width, height } = this.aim();
    const half = (this.verticalSize || 2 * DEPTH * Math.tan((this.fieldOfView / 2) * MathUtils.DEG2RAD)) / 2;
    const right = ((2 * x) / width - 1) * half * (width / height);
    const point = this.#lens.localToWorld(new Vector3(right, (1 - (2 * y) / height) * half, -DEPTH));
    return { x: point.x, y: point.y, z: point.z };
  }

  /** The three.js camera, updated for the node and the stage size. Internal to the 3D layer. */
  get lens(): Camera {
    this.aim();
    return this.#lens;
  }

  private aim(): Size {
    const lens = this.#lens;
    const stage = this.#stage();
    const flat = this.verticalSize > 0;
    const top = (flat ? this.verticalSize : 2 * NEAR * Math.tan((this.fieldOfView / 2) * MathUtils.DEG2RAD)) / 2;
    const right = (top * stage.width) / stage.height;
    lens.isOrthographicCamera = flat;
    if (flat) lens.projectionMatrix.makeOrthographic(-right, right, top, -top, NEAR, FAR);
    else lens.projectionMatrix.makePerspective(-right, right, top, -top, NEAR, FAR);
    lens.projectionMatrixInverse.copy(lens.projectionMatrix).invert();
    lens.updateWorldMatrix(true, false);
    return stage;
  }
}
