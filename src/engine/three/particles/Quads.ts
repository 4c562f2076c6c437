import { BufferAttribute, DynamicDrawUsage, InstancedBufferAttribute, InstancedBufferGeometry, Mesh } from 'three';
import type { ParticleShape } from '#formats/show';
import { fillShareOf, PARTICLES, shapeNumber } from './shapes';

/** The most particles drawn per scene. */
const MOST = 1024;
const CORNERS = [-1, -1, 0, 1, -1, 0, 1, 1, 0, -1, 1, 0];
const SIZES = { middle: 3, across: 3, along: 3, tint: 4, form: 4 } as const;
type Name = keyof typeof SIZES;

/** One particle: its centre, its two half axes, and its appearance. */
export interface Quad {
  middle: Float32Array;
  across: Float32Array;
  along: Float32Array;
  red: number;
  green: number;
  blue: number;
  alpha: number;
  form: number;
  cover?: number;
  /** The cell of a sign in its texture. */
  cell: number;
}

/** All particles of a scene in one draw call. It is filled anew before each drawing. */
export class Quads {
  readonly mesh = new Mesh(new InstancedBufferGeometry(), PARTICLES);
  readonly #data = {} as Record<Name, Float32Array>;
  #count = 0;

  constructor() {
    const { geometry } = this.mesh;
    geometry.setAttribute('position', new BufferAttribute(new Float32Array(CORNERS), 3));
    geometry.setIndex([0, 1, 2, 0, 2, 3]);
    for (const name of Object.keys(SIZES) as Name[]) {
      this.#data[name] = new Float32Array(MOST * SIZES[name]);
      const attribute = new InstancedBufferAttribute(this.#data[name], SIZES[name]);
      geometry.setAttribute(name, attribute.setUsage(DynamicDrawUsage));
    }
    this.mesh.frustumCulled = false;
    this.mesh.renderOrder = 5;
  }

  clear(): void {
    this.#count = 0;
  }

  add(shape: ParticleShape, quad: Quad): void {
    if (this.#count >= MOST || quad.alpha < 0.003) return;
    const i = this.#count++;
    const { middle, across, along, tint, form } = this.#data;
    middle.set(quad.middle, i * 3);
    across.set(quad.across, i * 3);
    along.set(quad.along, i * 3);
    tint[i * 4] = quad.red;
    tint[i * 4 + 1] = quad.green;
    tint[i * 4 + 2] = quad.blue;
    tint[i * 4 + 3] = quad.alpha;
    form[i * 4] = shapeNumber(shape);
    form[i * 4 + 1] = quad.form;
    form[i * 4 + 2] = quad.cover ?? fillShareOf(shape);
    form[i * 4 + 3] = quad.cell;
  }

  /** Uploads the added particles. */
  send(): void {
    const { geometry } = this.mesh;
    geometry.instanceCount = this.#count;
    this.mesh.visible = this.#count > 0;
    for (const name of Object.keys(SIZES) as Name[]) {
      const attribute = geometry.getAttribute(name) as InstancedBufferAttribute;
      attribute.clearUpdateRanges();
      attribute.addUpdateRange(0, this.#count * SIZES[name]);
      attribute.needsUpdate = true;
    }
  }
}
