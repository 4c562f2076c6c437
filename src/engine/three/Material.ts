import { AdditiveBlending, type IUniform, NormalBlending, ShaderMaterial, Vector4 } from 'three';
import type { MaterialFile } from '#formats/show';
import { files } from '../load/files';
import { boneUniforms } from './shaders/bones';
import { ENVIRONMENT, screenColour } from './shaders/environment';
import { PAINTED_FRAGMENT, PAINTED_VERTEX } from './shaders/painted';
import { PLAIN_FRAGMENT, PLAIN_VERTEX } from './shaders/plain';
import { type Texture3D, textures3D } from './textures';

/** A fill height above every model. */
const FULL = 99;
const STATES = ['plain', 'ice', 'stone'] as const;
const OWN = { dimming: 0.35, fill: FULL, state: 0, alpha: 1 };

export interface Colour4 {
  r: number;
  g: number;
  b: number;
  /** Opacity. */
  a: number;
}

/** A model's material; each instance has its own. `plain` ones are unlit and have no fog. */
export class Material {
  /** Internal to the 3D layer. */
  readonly shader: ShaderMaterial;
  /** The model's height, for `fill`. */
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
      ...boneUniforms(),
    };
    const painted = kind === 'painted';
    this.shader = new ShaderMaterial({
      uniforms: { ...ENVIRONMENT, ...this.#values },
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

  /** Loads a material file (`.lmat`). Calls back once and never inside the call, with null on failure. */
  static load(address: string, owner: object, done: (material: Material | null) => void): void {
    files.loadJson<MaterialFile>(address, owner, file => done.call(owner, file && Material.from(file)));
  }

  get state(): (typeof STATES)[number] {
    return STATES[this.#values.state.value];
  }
  set state(state: (typeof STATES)[number]) {
    this.#values.state.value = STATES.indexOf(state);
  }

  /** The tint; white changes nothing. Components are 0 to 1. */
  get colour(): Colour4 {
    const { x: r, y: g, z: b, w: a } = this.#values.colour.value;
    return { r, g, b, a };
  }
  set colour({ r, g, b, a }: Colour4) {
    this.#values.colour.value.set(r, g, b, a);
  }

  /** Blends a colour over the model: 0xffffff at 0.7 is the hit flash. */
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

  /** The share of the height that is drawn in colour, 0 to 1. The rest is drawn as stone. */
  get fill(): number {
    return Math.min(1, this.#values.fill.value / this.top);
  }
  set fill(part: number) {
    this.#values.fill.value = part >= 1 ? FULL : part * this.top;
  }

  /** How strongly the vignette applies: 1 for the ground, less for figures. */
  set dimming(share: number) {
    this.#values.dimming.value = share;
  }

  /** Additive blending. */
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

  /** A model's own textures are released with the model. */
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
