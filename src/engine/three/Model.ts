import { type Material as Finish, type Mesh, NoColorSpace, type Object3D, SkinnedMesh, type Texture } from 'three';
import type { ModelExtras, ParticleExtras } from '#formats/show';
import { Animator } from './Animator';
import { Material } from './Material';
import { type ModelTemplate, meshes } from './ModelTemplate';
import { Node3D } from './Node3D';
import { Particles } from './particles/Particles';
import { bindBones } from './shaders/bones';
import { castShadow } from './shadows';

/** An instance of a model file, with its own clips, speed and material. */
export class Model extends Node3D {
  /** Null for a model without clips. */
  readonly animator: Animator | null;
  readonly #meshes: readonly Mesh[];
  readonly #own: Material[];
  readonly #shadows: Mesh[] = [];
  #worn: Material | null = null;

  constructor(private readonly template: ModelTemplate) {
    super(template.copy());
    template.hold();
    const { object } = this;
    this.animator = template.clips.length ? new Animator(object, template.clips) : null;
    this.#meshes = meshes(object);
    this.#own = dress(this.#meshes);
    for (const emitter of emitters(object)) new Particles(emitter);
    this.animator?.play('stand');
  }

  /** The address of its file. */
  get address(): string {
    return this.template.address;
  }

  /** Its material; null for an empty model. Setting one overrides all meshes until null is set. */
  get material(): Material | null {
    return this.#worn ?? this.#own[0] ?? null;
  }
  set material(material: Material | null) {
    this.#worn = material;
    // Vertex colours stay visible under the override.
    if (material) material.shader.vertexColors = this.#own.some(({ shader }) => shader.vertexColors);
    for (const [i, mesh] of this.#meshes.entries()) mesh.material = (material ?? this.#own[i]).shader;
  }

  /** Attaches a node to a bone, or to the model itself if it has no such bone. */
  hang<T extends Node3D>(node: T, bone: string): T {
    return (this.find(bone) ?? this).addChild(node);
  }

  /** Whether it casts a ground shadow. */
  get shadow(): boolean {
    return this.#shadows.some(shadow => shadow.visible);
  }
  set shadow(on: boolean) {
    if (on && !this.#shadows.length) {
      const { solid } = this.object.userData as ModelExtras;
      this.#shadows.push(...this.#meshes.map(mesh => castShadow(mesh, solid)));
    }
    for (const shadow of this.#shadows) shadow.visible = on;
  }

  protected override onEnable(): void {
    this.animator?.wake();
  }
  protected override onDisable(): void {
    this.animator?.sleep();
  }
  protected override onDestroy(): void {
    this.animator?.dispose();
    for (const material of new Set(this.#own)) material.dispose();
    for (const mesh of this.#meshes) if (mesh instanceof SkinnedMesh) mesh.skeleton.dispose();
    this.template.drop();
  }
}

/** Gives every mesh its material. Meshes that shared one still do. */
function dress(all: readonly Mesh[]): Material[] {
  const made = new Map<unknown, Material>();
  return all.map(mesh => {
    const finish = mesh.material as Finish & { map?: Texture | null };
    let material = made.get(finish);
    if (!material) {
      material = new Material(finish.type === 'MeshBasicMaterial' ? 'plain' : 'painted');
      if (finish.map) {
        // Its colours are used without colour-space conversion.
        finish.map.colorSpace = NoColorSpace;
        material.texture = finish.map;
      }
      made.set(finish, material);
    }
    const { geometry } = mesh;
    geometry.boundingBox ?? geometry.computeBoundingBox();
    material.top = Math.max(material.top, geometry.boundingBox!.max.y);
    material.shader.vertexColors = geometry.hasAttribute('color');
    if (mesh instanceof SkinnedMesh) mesh.frustumCulled = false;
    else material.dimming = 1;
    mesh.material = material.shader;
    bindBones(mesh);
    return material;
  });
}

const emitters = (root: Object3D): Object3D[] => {
  const found: Object3D[] = [];
  root.traverse(object => (object.userData as ParticleExtras).particles && found.push(object));
  return found;
};
