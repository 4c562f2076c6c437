import type { SceneNode } from '#formats/scene';
import { files } from '../load/files';
import { Node } from '../tree/Node';
import { fillNode } from './build';
import { classes } from './classes';

/** A node that builds its children from a scene: when `build()` asks, or else when it is first added or measured. */
export class View extends Node {
  #built = false;

  /** Builds the view from its class's scene, if that is in memory. */
  build(): this {
    if (this.#built) return this;
    const address = classes.sceneOf(this.constructor);
    const scene = address && files.scene(address);
    if (!scene) return this;
    // A size that code has set before stays.
    const width = this.hasOwnWidth ? this.width : null;
    const height = this.hasOwnHeight ? this.height : null;
    this.createView(scene);
    if (width !== null) this.width = width;
    if (height !== null) this.height = height;
    return this;
  }

  /** Makes the children that the scene describes, once. */
  createView(scene: SceneNode): void {
    if (this.#built) return;
    this.#built = true;
    fillNode(this, scene, this);
  }

  protected override prepare(): void {
    this.build();
  }
}
