import { AnimationClip, Group, type Mesh, type Object3D } from 'three';
import { clone } from 'three/examples/jsm/utils/SkeletonUtils.js';
import { Resource } from '../load/Resource';

/** A loaded model file. Instances share its geometry and clips. */
export class ModelTemplate extends Resource {
  /** True for the placeholder of a file that failed to load. */
  missing = false;

  constructor(
    address: string,
    private readonly root: Object3D,
    readonly clips: readonly AnimationClip[],
    bytes: number,
  ) {
    super(address, bytes, bytes);
    // Taken from the address, not from the file: the game looks models up by it.
    const name = address.replace(/^.*\//, '').replace(/\.[^.]*$/, '');
    for (const track of clips.flatMap(clip => clip.tracks)) {
      if (track.name.startsWith(`${root.name}.`)) track.name = name + track.name.slice(root.name.length);
    }
    root.name = name;
  }

  /** An invisible placeholder for a file that failed to load. Its clips still end, so nothing waits for ever. */
  static standIn(address: string): ModelTemplate {
    const template = new ModelTemplate(address, new Group(), [new AnimationClip('stand', 0.5, [])], 0);
    template.missing = true;
    return template;
  }

  copy(): Object3D {
    return clone(this.root);
  }

  override free(): void {
    for (const { geometry, material } of meshes(this.root)) {
      geometry.dispose();
      for (const one of [material].flat()) {
        if ('map' in one) (one.map as { dispose(): void } | null)?.dispose();
        one.dispose();
      }
    }
  }
}

export function meshes(root: Object3D): Mesh[] {
  const found: Mesh[] = [];
  root.traverse(object => {
    if ((object as Mesh).isMesh) found.push(object as Mesh);
  });
  return found;
}
