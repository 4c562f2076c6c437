import { AnimationClip, Group, type Mesh, type Object3D } from 'three';
import { clone } from 'three/examples/jsm/utils/SkeletonUtils.js';
import { Resource } from '../load/Resource';

/** A model file in memory. What stands in scenes are copies of it, which share its shape and its clips. */
export class ModelTemplate extends Resource {
  /** It only stands in for a file that can't be had. */
  missing = false;

  constructor(
    address: string,
    private readonly root: Object3D,
    readonly clips: readonly AnimationClip[],
    bytes: number,
  ) {
    super(address, bytes, bytes);
    // Whatever the file calls it: the game looks models up by this name.
    const name = address.replace(/^.*\//, '').replace(/\.[^.]*$/, '');
    for (const track of clips.flatMap(clip => clip.tracks)) {
      if (track.name.startsWith(`${root.name}.`)) track.name = name + track.name.slice(root.name.length);
    }
    root.name = name;
  }

  /** Stands for a file that can't be had: there is nothing to see, but whoever waits for a clip sees its end. */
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
