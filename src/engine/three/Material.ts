import { AdditiveBlending, type IUniform, NormalBlending, ShaderMaterial, Vector4 } from 'three';
import type { MaterialFile } from '#formats/show';
import { files } from '../load/files';
import { AIR, screenColour } from './looks/air';
import { withBones } from './looks/bones';
import { PAINTED_FRAGMENT, PAINTED_VERTEX } from './looks/painted';
import { PLAIN_FRAGMENT, PLAIN_VERTEX } from './looks/plain';
import { type Texture3D, textures3D } from './textures';

/** Higher than anything that is filled. */
const FULL = 99;
const STATES = ['plain', 'ice', 'stone'] as const;
const OWN = { dimming: 0.35, fill: FULL, state: 0, alpha: 1 };

export interface Colour4 {
  r: number;
  g: number;
  b: number;
  /** How strongly it tells. */
  a: number;
}

/** How a model looks. Each copy wears its own. `plain` ones show their picture or colour without sun and air. */
export class Material {
  /** For this layer alone. */
  readonly shader: ShaderMaterial;
  /** The height of the model's crown, up to which it can be filled. */
  top = 1;
  readonly #values: Record<string, IUniform>;
  #address = '';
  #picture: Texture3D | null = null;

  constructor(kind: 'painted' | 'plain' = 'painted') {
    const own = Object.fromEntries(Object.entries(OWN).map(([name, value]) => [name, { value }]));
    this.#values = {
      ...own,
      colour: { value: new Vector4(1, 1, 1, 1) },
      veil: { value: new Vector4(1, 1, 1, 0) },
      picture: { value: null },
      ...withBones(),
    };
    const painted = kind === 'painted';
    this.shader = new ShaderMaterial({
      uniforms: { ...AIR, ...this.#values },
      vertexShader: painted ? PAINTED_VERTEX : PLAIN_VERTEX,
      fragmentShader: painted ? PAINTED_FRAGMENT : PLAIN_FRAGMENT,
      transparent: !painted,
      depthWrite: painted,
      premultipliedAlpha: true,
    });
  }

  static from({ state = 'plain', colour, alpha = 1, additive = false }: MaterialFile): Material {
    const material = new Material();
    material.state = state;
    if (colour) material.colour = { ...rgb(colour), a: 1 };
    material.alpha = alpha;
    material.additive = additive;
    return material;
  }

  /** Brings a look from its file (`.lmat`). Answers once and never inside the call, with null on failure. */
  static load(address: string, owner: object, done: (material: Material | null) => void): void {
    files.loadJson<MaterialFile>(address, owner, file => done.call(owner, file && Material.from(file)));
  }

  get state(): (typeof STATES)[number] {
    return STATES[this.#values.state.value];
  }
  set state(state: (typeof STATES)[number]) {
    this.#values.state.value = STATES.indexOf(state);
  }

  /** Multiplied with everything; white changes nothing. Parts are 0 to 1. */
  get colour(): Colour4 {
    const { x: r, y: g, z: b, w: a } = this.#values.colour.value;
    return { r, g, b, a };
  }
  set colour({ r, g, b, a }: Colour4) {
    this.#values.colour.value.set(r, g, b, a);
  }

  /** Lays a colour over everything: 0xffffff at 0.7 is the flash of a hit. */
  veil(colour: number, share: number): void {
    const { r, g, b } = rgb(colour);
    this.#values.veil.value.set(r, g, b, share);
  }

  get alpha(): number {
    return this.#values.alpha.value;
  }
  set alpha(alpha: number) {
    this.#values.alpha.value = alpha;
    if (alpha < 1) this.shader.transparent = true;
  }

  /** The part of the height that is alive, 0 to 1; above it all is stone. */
  get fill(): number {
    return Math.min(1, this.#values.fill.value / this.top);
  }
  set fill(part: number) {
    this.#values.fill.value = part >= 1 ? FULL : part * this.top;
  }

  /** How much the dark corners of the picture tell on it: 1 for ground, less for figures. */
  set dimming(share: number) {
    this.#values.dimming.value = share;
  }

  /** Adds its light to what is behind it. */
  get additive(): boolean {
    return this.shader.blending === AdditiveBlending;
  }
  set additive(on: boolean) {
    this.shader.blending = on ? AdditiveBlending : NormalBlending;
    this.shader.transparent ||= on;
    this.shader.depthWrite &&= !on;
  }

  /** A picture by its address. It shows once it is there; the last one set wins. */
  get picture(): string {
    return this.#address;
  }
  set picture(address: string) {
    if (address === this.#address) return;
    this.#address = address;
    textures3D.withdraw(this);
    if (address) textures3D.load(address, this, picture => this.#wear(picture));
    else this.#wear(null);
  }

  /** The textures that came with a model stay with it. */
  set texture(texture: unknown) {
    this.#values.picture.value = texture;
    this.shader.defines = texture ? { PICTURE: '' } : {};
    this.shader.needsUpdate = true;
  }

  dispose(): void {
    textures3D.withdraw(this);
    this.#picture?.drop();
    this.#picture = null;
    this.shader.dispose();
  }

  #wear(picture: Texture3D | null): void {
    picture?.hold();
    this.#picture?.drop();
    this.#picture = picture;
    this.texture = picture?.texture ?? null;
  }
}

function rgb(colour: string | number): { r: number; g: number; b: number } {
  const { r, g, b } = screenColour(colour);
  return { r, g, b };
}
