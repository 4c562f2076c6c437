import { PerspectiveCamera, Scene } from 'three';
import type { Size } from '../base/geometry';
import { drawing } from '../draw';
import type { Shape } from '../draw/Drawing';
import { Node } from '../tree/Node';
import { DESIGN, Stage } from '../tree/Stage';
import { Camera3D } from './Camera3D';
import { Node3D } from './Node3D';
import { paint } from './painter';

/**
 * A 3D scene as a node of the 2D tree: it is drawn at its place in the order, always over the whole stage,
 * with a clear background. Alpha, filters and masks of its 2D parents do not reach it. Inactive or away
 * from the stage, it stands still and keeps its state.
 */
export class Scene3D extends Node {
  readonly root: Node3D;
  readonly camera: Camera3D;
  readonly #world = new Scene();

  /** A root that came out of a file brings its camera along, as the child "Camera". */
  constructor(root = new Node3D()) {
    super();
    this.root = root;
    this.#world.add(root.object);
    const own = root.object.children.find(child => child.name === 'Camera');
    this.camera = new Camera3D(() => this.#stage(), own instanceof PerspectiveCamera ? own : undefined);
    if (this.camera.object === own) return;
    this.camera.name = 'Camera';
    root.addChildAt(this.camera, 0);
  }

  protected override makeShape(): Shape {
    return drawing().painted(screen => paint(screen, this.#world, this.camera.lens));
  }

  protected override onEnable(): void {
    this.root.wake();
  }
  protected override onDisable(): void {
    this.root.sleep();
  }
  protected override onDestroy(): void {
    this.root.destroy();
  }

  #stage(): Size {
    let top: Node = this;
    while (top.parent) top = top.parent;
    return top instanceof Stage ? top : DESIGN;
  }
}
