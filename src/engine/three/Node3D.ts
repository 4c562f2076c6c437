import { Group, MathUtils, type Object3D, Scene, Vector3 } from 'three';
import { Events } from '../base/Events';
import { nextId } from '../base/ids';
import { cancelAll } from '../time';
import type { Script, ScriptClass } from '../tree/Script';
import { Scripts } from '../tree/Scripts';
import { Degrees, type Point3 } from './angles';

const NONE: readonly never[] = [];

/** The wrapper node of each three.js object. Objects from files get theirs on first access. */
const nodes = new WeakMap<Object3D, Node3D>();

/**
 * A node of a 3D scene; models, cameras and effects extend it. It has the lifecycle of 2D nodes: it is live when it is
 * below a live scene and `active` all the way up.
 */
export class Node3D extends Events {
  readonly hashCode = nextId();
  destroyed = false;
  /** The three.js object. Internal to the 3D layer. */
  readonly object: Object3D;

  #turn: Degrees | null = null;
  #scriptList: Scripts<Node3D> | null = null;
  #live = false;
  #awoken = false;

  constructor(object: Object3D = new Group()) {
    super();
    this.object = object;
    object.rotation.reorder('YXZ');
    nodes.set(object, this);
  }

  /** The node of an object that came out of a file. */
  static of(object: Object3D): Node3D {
    const known = nodes.get(object);
    if (known) return known;
    const node = new Node3D(object);
    if (object.visible && node.parent?.isLive) node.wake();
    return node;
  }

  protected onEnable(): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}

  // --- Tree --------------------------------------------------------------------------------

  get name(): string {
    return this.object.name;
  }
  set name(name: string) {
    this.object.name = name;
  }

  /** The root of a scene has none. */
  get parent(): Node3D | null {
    const { parent } = this.object;
    return parent && !(parent instanceof Scene) ? Node3D.of(parent) : null;
  }

  get children(): readonly Node3D[] {
    return this.object.children.map(Node3D.of);
  }

  get numChildren(): number {
    return this.object.children.length;
  }

  childAt(index: number): Node3D | undefined {
    const child = this.object.children[index];
    return child && Node3D.of(child);
  }

  /** The first node of that name below this one, depth first. */
  find(name: string): Node3D | undefined {
    for (const child of this.object.children) {
      const found = child.getObjectByName(name);
      if (found) return Node3D.of(found);
    }
    return undefined;
  }

  /** The child keeps its place relative to its parent or, if asked, its place in the world. */
  addChild<T extends Node3D>(child: T, keepWorld = false): T {
    return this.addChildAt(child, this.numChildren, keepWorld);
  }

  addChildAt<T extends Node3D>(child: T, index: number, keepWorld = false): T {
    if (child.destroyed || this.destroyed) return child;
    const { object } = child;
    if (keepWorld) this.object.attach(object);
    else if (object.parent !== this.object) {
      child.removeSelf();
      this.object.add(object);
    }
    const { children } = this.object;
    children.splice(Math.min(index, children.length - 1), 0, children.splice(children.indexOf(object), 1)[0]);
    if (this.#live && child.active) child.wake();
    else if (!this.#live) child.sleep();
    return child;
  }

  removeChild<T extends Node3D>(child: T): T {
    if (child.object.parent !== this.object) return child;
    this.object.remove(child.object);
    child.sleep();
    return child;
  }

  removeSelf(): this {
    this.parent?.removeChild(this);
    return this;
  }

  // --- Life --------------------------------------------------------------------------------

  get active(): boolean {
    return this.object.visible;
  }
  set active(on: boolean) {
    if (this.object.visible === on) return;
    this.object.visible = on;
    if (!on) this.sleep();
    else if (this.parent?.isLive) this.wake();
  }

  get isLive(): boolean {
    return this.#live;
  }

  /** Called by the parent, or by the scene. */
  wake(): void {
    if (this.#live || this.destroyed) return;
    this.#live = true;
    below(this.object, child => child.active && child.wake());
    if (!this.#live) return;
    if (!this.#awoken) {
      this.#awoken = true;
      this.#scriptList?.wake();
    }
    if (!this.#live) return;
    this.#scriptList?.enable();
    this.onEnable();
  }

  sleep(): void {
    if (!this.#live) return;
    this.#live = false;
    below(this.object, child => child.sleep());
    this.#scriptList?.disable();
    this.onDisable();
  }

  /** Removes the node from its parent, and destroys it with its descendants. */
  destroy(): void {
    if (this.destroyed) return;
    this.removeSelf();
    this.destroyed = true;
    below(this.object, child => child.destroy());
    this.#scriptList?.destroy();
    this.onDestroy();
    for (const owner of [this, this.position, this.scale, this.rotation]) cancelAll(owner);
    this.offAll();
  }

  get scripts(): readonly Script<Node3D>[] {
    return this.#scriptList?.all ?? NONE;
  }

  addScript<T extends Script<Node3D>>(script: T | ScriptClass<T>): T {
    if (!this.#scriptList) this.#scriptList = new Scripts<Node3D>(this, this.#awoken, this.#live);
    return this.#scriptList.add(script);
  }

  removeScript(script: Script<Node3D>): void {
    this.#scriptList?.remove(script);
  }

  // --- Place -------------------------------------------------------------------------------

  /** The local position. Its components can be set and tweened. */
  get position(): Point3 {
    return this.object.position;
  }
  set position({ x, y, z }: Point3) {
    this.object.position.set(x, y, z);
  }

  get scale(): Point3 {
    return this.object.scale;
  }
  set scale({ x, y, z }: Point3) {
    this.object.scale.set(x, y, z);
  }

  setScale(size: number): this {
    this.object.scale.setScalar(size);
    return this;
  }

  /** Degrees, turned about y, then x, then z. */
  get rotation(): Point3 {
    if (!this.#turn) this.#turn = new Degrees(this.object.rotation);
    return this.#turn;
  }
  set rotation({ x, y, z }: Point3) {
    const { rotation } = this;
    rotation.x = x;
    rotation.y = y;
    rotation.z = z;
  }

  get quaternion(): Point3 & { w: number } {
    return this.object.quaternion;
  }
  set quaternion({ x, y, z, w }: Point3 & { w: number }) {
    this.object.quaternion.set(x, y, z, w).normalize();
  }

  /** A new point with every call. */
  get worldPosition(): Point3 {
    const { x, y, z } = this.object.getWorldPosition(new Vector3());
    return { x, y, z };
  }
  set worldPosition({ x, y, z }: Point3) {
    const point = new Vector3(x, y, z);
    const { object } = this;
    if (object.parent) {
      object.parent.updateWorldMatrix(true, false);
      object.parent.worldToLocal(point);
    }
    object.position.copy(point);
  }

  /** Moves along the node's own axes. */
  move(x: number, y: number, z: number): this {
    this.object.position.add(new Vector3(x, y, z).applyQuaternion(this.object.quaternion));
    return this;
  }

  /** Turns about the node's own axes, in degrees: y, then x, then z. */
  rotate(x: number, y: number, z: number): this {
    this.object.rotateY(y * MathUtils.DEG2RAD);
    this.object.rotateX(x * MathUtils.DEG2RAD);
    this.object.rotateZ(z * MathUtils.DEG2RAD);
    return this;
  }
}

/** Visits the nearest wrapper nodes below an object. Objects without one have no lifecycle. */
function below(object: Object3D, visit: (node: Node3D) => void): void {
  for (const child of [...object.children]) {
    const node = nodes.get(child);
    if (node) visit(node);
    else if (child.visible) below(child, visit);
  }
}
