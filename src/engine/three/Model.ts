import { type Material as Finish, type Mesh, NoColorSpace, type Object3D, SkinnedMesh, type Texture } from 'three';
import type { ModelExtras, ParticleExtras } from '#formats/show';
import { Animator } from './Animator';
import { bringBones } from './looks/bones';
import { Material } from './Material';
import { type ModelTemplate, meshes } from './ModelTemplate';
import { Node3D } from './Node3D';
import { Particles } from './particles/Particles';
import { throwShadow } from './shadows';

/** A copy of a model file, with clips, speed and look of its own. */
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

  /** What it wears; null where there is nothing to be seen. Another one covers the whole model until null is set. */
  get material(): Material | null {
    return this.#worn ?? this.#own[0] ?? null;
  }
  set material(material: Material | null) {
    this.#worn = material;
    // Colours that were painted on the model shine through.
    if (material) material.shader.vertexColors = this.#own.some(({ shader }) => shader.vertexColors);
    for (const [i, mesh] of this.#meshes.entries()) mesh.material = (material ?? this.#own[i]).shader;
  }

  /** Hangs a node on a bone, with which it moves. A model without that bone carries it itself. */
  hang<T extends Node3D>(node: T, bone: string): T {
    return (this.find(bone) ?? this).addChild(node);
  }

  /** Whether it throws its shadow on the ground. */
  get shadow(): boolean {
    return this.#shadows.some(shadow => shadow.visible);
  }
  set shadow(on: boolean) {
    if (on && !this.#shadows.length) {
      const { solid } = this.object.userData as ModelExtras;
      this.#shadows.push(...this.#meshes.map(mesh => throwShadow(mesh, solid)));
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

/** Gives every mesh its material. Those that had one in common still have. */
function dress(all: readonly Mesh[]): Material[] {
  const made = new Map<unknown, Material>();
  return all.map(mesh => {
    const finish = mesh.material as Finish & { map?: Texture | null };
    let material = made.get(finish);
    if (!material) {
      material = new Material(finish.type === 'MeshBasicMaterial' ? 'plain' : 'painted');
      if (finish.map) {
        // Its colours are taken as they stand on the screen.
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
    bringBones(mesh);
    return material;
  });
}

const emitters = (root: Object3D): Object3D[] => {
  const found: Object3D[] = [];
  root.traverse(object => (object.userData as ParticleExtras).particles && found.push(object));
  return found;
};
