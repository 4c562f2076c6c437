import type { Matrix4 } from 'three';
import type { ParticleLayer } from '#formats/show';
import { screenColour } from '../shaders/environment';
import type { Quad, Quads } from './Quads';
import { curveAt, randomOf, spreadAt } from './values';

const TURN = Math.PI / 180;
/** A blade's picture leans towards the viewer. */
const LEAN = { towards: 0.55, up: 0.75 };

/** The camera's axes in world space. */
export interface View {
  right: Float32Array;
  up: Float32Array;
  back: Float32Array;
}

/** The time at which a system is drawn. */
export interface ParticleTime {
  /** The share of its time that has passed, and the seconds since it began. */
  share: number;
  seconds: number;
  /** Seconds for which a piece of a stream lives. */
  lifetime: number;
}

/**
 * Positions the particles of one layer. They are stateless: everything follows from their index and the time, so an
 * effect can be shown at any moment.
 */
export class Layer {
  readonly #colours: readonly number[][];
  readonly #quad: Quad = {
    middle: new Float32Array(3),
    across: new Float32Array(3),
    along: new Float32Array(3),
    red: 1,
    green: 1,
    blue: 1,
    alpha: 1,
    form: 0,
    cell: 0,
  };

  /** `cell` is that of the system's sign. */
  constructor(
    private readonly data: ParticleLayer,
    cell: number,
  ) {
    const { colour = '#ffffff', cover } = data;
    this.#colours = [colour].flat().map(hex => screenColour(hex).toArray());
    this.#quad.cover = cover;
    this.#quad.cell = cell;
  }

  draw(quads: Quads, world: Matrix4, view: View, moment: ParticleTime): void {
    const { count = 1, show = 1 } = this.data;
    const seen = curveAt(show, moment.share);
    if (seen <= 0) return;
    const [x, y, z] = world.elements;
    const size = Math.hypot(x, y, z);
    for (let i = 0; i < count; i++) {
      const age = this.#age(i, moment);
      if (age >= 0 && age <= 1) this.#piece(quads, i, age, seen, size, world, view);
    }
  }

  /** A particle's age, as a share of its lifetime. */
  #age(piece: number, { share, seconds, lifetime }: ParticleTime): number {
    const { stream, time } = this.data;
    if (stream) return (seconds / lifetime + randomOf(piece, 0)) % 1;
    return time ? (share - time[0]) / (time[1] - time[0]) : share;
  }

  #piece(quads: Quads, i: number, age: number, seen: number, scale: number, world: Matrix4, view: View): void {
    const { shape, alpha = 1, form = 0, vary = 1, long = 1 } = this.data;
    const quad = this.#quad;
    const [from, to = from] = this.#colours;
    quad.red = from[0] + (to[0] - from[0]) * age;
    quad.green = from[1] + (to[1] - from[1]) * age;
    quad.blue = from[2] + (to[2] - from[2]) * age;
    quad.alpha = curveAt(alpha, age) * seen;
    quad.form = curveAt(form, age);
    this.#place(i, age, scale, world, view);
    const size = curveAt(this.data.size, age) * spreadAt(vary, randomOf(i, 5)) * scale;
    this.#span(age, size, size * spreadAt(long, randomOf(i, 4)), world, view);
    quads.add(shape, quad);
  }

  #place(i: number, age: number, scale: number, world: Matrix4, view: View): void {
    const { at = [0, 0, 0], box, plane = 'floor', radius = 0, arc = [0, 360], swirl = 0, fly = 0 } = this.data;
    const { count = 1, drift = [0, 0, 0], rise = 0, fall = 0 } = this.data;
    const { middle } = this.#quad;
    const angle = (arc[0] + ((arc[1] - arc[0]) * (i + randomOf(i, 1) * 0.6)) / count + swirl * age) * TURN;
    const far = spreadAt(radius, randomOf(i, 2)) + spreadAt(fly, randomOf(i, 3)) * (1 - (1 - age) ** 3);
    const x = Math.cos(angle) * far;
    const y = Math.sin(angle) * far;
    const up = spreadAt(rise, randomOf(i, 4)) * age - fall * age * age;
    const [dx, dy, dz] = drift.map((way, axis) => way * age + (box ? (randomOf(i, axis + 1) - 0.5) * box[axis] : 0));
    const flat = plane === 'floor';
    put(middle, world, at[0] + dx + (flat ? x : 0), at[1] + dy + up, at[2] + dz + (flat ? y : 0));
    if (!flat) for (let k = 0; k < 3; k++) middle[k] += (view.right[k] * x + view.up[k] * y) * scale;
  }

  /** Computes the particle's two half axes. */
  #span(age: number, width: number, height: number, world: Matrix4, { right, up, back }: View): void {
    const { face = 'camera', turn = [0, 0] } = this.data;
    const { across, along: upwards, middle } = this.#quad;
    if (face === 'floor') {
      across.set([width, 0, 0]);
      upwards.set([0, 0, -height]);
      return;
    }
    if (face === 'ray') {
      stretch(across, upwards, world, back, width);
      return;
    }
    if (typeof face === 'object') {
      for (let k = 0; k < 3; k++) {
        across[k] = face.across[k] * width;
        upwards[k] = face.along[k] * height;
      }
      return;
    }
    const angle = turn === 'out' ? outwards(middle, world, right, up) : (turn[0] + turn[1] * age) * TURN;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    for (let k = 0; k < 3; k++) {
      across[k] = (right[k] * cos + up[k] * sin) * width;
      if (face === 'upright') upwards[k] = k === 1 ? height : 0;
      else if (face === 'camera') upwards[k] = (up[k] * cos - right[k] * sin) * height;
      else upwards[k] = (back[k] * LEAN.towards + (up[k] * cos - right[k] * sin) * LEAN.up) * height;
    }
  }
}

/** Transforms a local point to world space. */
function put(out: Float32Array, { elements: m }: Matrix4, x: number, y: number, z: number): void {
  for (let k = 0; k < 3; k++) out[k] = m[k] * x + m[k + 4] * y + m[k + 8] * z + m[k + 12];
}

/** Stretches along the node's z axis, with the width facing the camera. */
function stretch(
  across: Float32Array,
  upwards: Float32Array,
  { elements: m }: Matrix4,
  back: Float32Array,
  width: number,
) {
  for (let k = 0; k < 3; k++) upwards[k] = m[k + 8] / 2;
  const [x, y, z] = upwards;
  across.set([y * back[2] - z * back[1], z * back[0] - x * back[2], x * back[1] - y * back[0]]);
  const length = Math.hypot(...across) || 1;
  for (let k = 0; k < 3; k++) across[k] *= width / length;
}

/** The screen angle at which a particle points away from the node's centre. */
function outwards(middle: Float32Array, { elements: m }: Matrix4, right: Float32Array, up: Float32Array): number {
  let x = 0;
  let y = 0;
  for (let k = 0; k < 3; k++) {
    const way = middle[k] - m[k + 12];
    x += way * right[k];
    y += way * up[k];
  }
  return Math.atan2(y, x) - Math.PI / 2;
}
