import { type Camera, Scene, Vector3 } from 'three';
import type { MoodExtras } from '#formats/show';
import type { Size } from '../base/geometry';
import { drawing } from '../draw';
import type { Screen, Shape } from '../draw/Drawing';
import { Node } from '../tree/Node';
import { DESIGN, Stage } from '../tree/Stage';
import { Camera3D } from './Camera3D';
import { Model } from './Model';
import { models } from './models';
import { Node3D } from './Node3D';
import { paint } from './painter';
import { particlesIn } from './particles/Particles';
import { Quads } from './particles/Quads';
import { setEnvironment } from './shaders/environment';

const right = new Vector3();
const up = new Vector3();
const back = new Vector3();
const view = { right: new Float32Array(3), up: new Float32Array(3), back: new Float32Array(3) };

/**
 * A 3D scene as a node of the 2D tree: it is drawn at its place in the order, always over the whole stage,
 * with a clear background. Alpha, filters and masks of its 2D parents do not reach it. Inactive or away
 * from the stage, it stands still and keeps its state.
 */
export class Scene3D extends Node {
  readonly root: Node3D;
  readonly camera: Camera3D;
  /** Fog, vignette and outline settings. */
  mood: MoodExtras;
  readonly #world = new Scene();
  readonly #quads = new Quads();

  /** A root that came out of a file brings its camera along, as the child "Camera". */
  constructor(root = new Node3D()) {
    super();
    this.root = root;
    this.mood = root.object.userData;
    this.#world.add(root.object, this.#quads.mesh);
    // Updated by hand: the particles need the matrices before three.js would compute them.
    this.#world.matrixWorldAutoUpdate = false;
    const own = root.object.children.find(child => child.name === 'Camera') as Camera | undefined;
    this.camera = new Camera3D(() => this.#stage(), own?.isCamera ? own : undefined);
    if (this.camera.object === own) return;
    this.camera.name = 'Camera';
    root.addChildAt(this.camera, 0);
  }

  /** Loads a scene from binary glTF. Calls back once and never inside the call, with null on failure. */
  static load(address: string, owner: object, done: (scene: Scene3D | null) => void): void {
    models.load(address, owner, template =>
      done.call(owner, template.missing ? null : new Scene3D(new Model(template))),
    );
  }

  protected override makeShape(): Shape {
    return drawing().painted(screen => this.#paint(screen));
  }

  protected override onEnable(): void {
    this.root.wake();
  }
  protected override onDisable(): void {
    this.root.sleep();
  }
  protected override onDestroy(): void {
    this.root.destroy();
    this.#quads.mesh.geometry.dispose();
  }

  #paint(screen: Screen): void {
    const { lens } = this.camera;
    this.#world.updateMatrixWorld();
    const darkness = this.#scatter(lens);
    const { drawingBufferWidth, drawingBufferHeight } = screen.context;
    setEnvironment(this.mood, drawingBufferWidth, drawingBufferHeight, darkness);
    paint(screen, this.#world, lens);
  }

  /** Places all particles. Returns how much they darken the scene. */
  #scatter(lens: Camera): number {
    lens.matrixWorld.extractBasis(right, up, back);
    right.toArray(view.right);
    up.toArray(view.up);
    back.toArray(view.back);
    this.#quads.clear();
    let darkness = 0;
    for (const particles of particlesIn(this.#world)) darkness = Math.max(darkness, particles.draw(this.#quads, view));
    this.#quads.send();
    return darkness;
  }

  #stage(): Size {
    let top: Node = this;
    while (top.parent) top = top.parent;
    return top instanceof Stage ? top : DESIGN;
  }
}
