import { clamp } from '../base/geometry';
import { nextId } from '../base/ids';
import { emptyDrawing } from '../draw/empty';
import { cancelAll } from '../time';
import { Look } from './Look';
import type { Node } from './Node';
import type { Script, ScriptClass } from './Script';
import { Scripts } from './Scripts';

const NONE: readonly never[] = [];

/**
 * A node's tree structure and lifecycle. Hooks run synchronously: children before their parent, and a node's scripts
 * before the node.
 */
export abstract class Branch extends Look {
  readonly hashCode = nextId();
  name = '';
  parent: Node | null = null;
  /** Set once destroyed; a second destroy does nothing. */
  destroyed = false;

  #kids: Node[] | null = null;
  #scriptList: Scripts | null = null;
  #visible = true;
  #active = true;

  #live = false;
  #awoken = false;
  #enabled = false;

  // --- Hooks -------------------------------------------------------------------------------

  /** Called once, when the node first becomes live. */
  protected onAwake(): void {}
  protected onEnable(): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}
  /** Called before the node is first added, measured or woken: the moment to make its children. */
  protected prepare(): void {}

  protected childCame(_child: Node): void {}
  protected childWent(_child: Node): void {}
  /** A child was added, removed, moved, resized or hidden. */
  protected contentChanged(): void {}

  // --- Tree --------------------------------------------------------------------------------

  get children(): readonly Node[] {
    return this.#kids ?? NONE;
  }

  get numChildren(): number {
    return this.#kids?.length ?? 0;
  }

  addChild<T extends Node>(this: Node, child: T): T {
    return this.addChildAt(child, child.parent === this ? this.numChildren - 1 : this.numChildren);
  }

  addChildAt<T extends Node>(this: Node, child: T, index: number): T {
    if (child.destroyed || this.destroyed) return child;
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.prepare();
    child.removeSelf();
    if (!this.#kids) this.#kids = [];
    const at = clamp(0, this.#kids.length, index);
    this.#kids.splice(at, 0, child);
    child.parent = this;
    this.shape.insert(child.shape, at);
    this.childCame(child);
    this.contentChanged();
    if (this.#live && child.#active) child.wake();
    return child;
  }

  removeChild<T extends Node>(child: T): T {
    const at = this.#kids?.indexOf(child) ?? -1;
    if (at < 0) return child;
    this.#kids!.splice(at, 1);
    this.shape.remove(child.shape);
    child.parent = null;
    this.childWent(child);
    child.#sleep();
    this.contentChanged();
    return child;
  }

  removeChildren(): void {
    for (const child of [...this.children].reverse()) this.removeChild(child);
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  removeSelf(): this {
    this.parent?.removeChild(this as unknown as Node);
    return this;
  }

  childAt(index: number): Node | undefined {
    return this.#kids?.[index];
  }

  childIndex(child: Node): number {
    return this.#kids?.indexOf(child) ?? -1;
  }

  setChildIndex(child: Node, index: number): void {
    const from = this.childIndex(child);
    const to = clamp(0, this.numChildren - 1, index);
    if (from < 0 || from === to) return;
    this.#kids!.splice(from, 1);
    this.#kids!.splice(to, 0, child);
    this.shape.remove(child.shape);
    this.shape.insert(child.shape, to);
    this.contentChanged();
  }

  childNamed(name: string): Node | undefined {
    return this.#kids?.find(child => child.name === name);
  }

  /** The first node of that name below this one, depth first. */
  find(name: string): Node | undefined {
    for (const child of this.children) {
      const found = child.name === name ? child : child.find(name);
      if (found) return found;
    }
    return undefined;
  }

  contains(node: Node | null): boolean {
    for (let n = node; n; n = n.parent) if (n === (this as Branch)) return true;
    return false;
  }

  // --- Life --------------------------------------------------------------------------------

  /** Only hides: no hook runs, and timers, tweens and notifications go on. */
  get visible(): boolean {
    return this.#visible;
  }
  set visible(visible: boolean) {
    if (this.#visible === visible) return;
    this.#visible = visible;
    this.#show();
  }

  /** An inactive branch is not drawn, and its nodes are disabled. */
  get active(): boolean {
    return this.#active;
  }
  set active(on: boolean) {
    if (this.#active === on) return;
    this.#active = on;
    this.#show();
    if (!on) this.#sleep();
    else if (this.parent?.isLive) this.wake();
  }

  #show(): void {
    this.shape.show(this.#visible && this.#active);
    const above: Branch | null = this.parent;
    above?.contentChanged();
  }

  /** On the stage, and active all the way up. */
  get isLive(): boolean {
    return this.#live;
  }

  /** The stage is live by itself; every other node through its parent. */
  protected wake(): void {
    if (this.#live || this.destroyed) return;
    this.#live = true;
    this.prepare();
    for (const child of [...this.children]) if (child.#active && child.parent === (this as Branch)) child.wake();
    if (this.#live && !this.#awoken) {
      this.#awoken = true;
      this.#scriptList?.wake();
      if (!this.destroyed) this.onAwake();
    }
    if (!this.#live || this.#enabled) return;
    this.#enabled = true;
    this.#scriptList?.enable();
    if (this.#enabled) this.onEnable();
  }

  #sleep(): void {
    if (!this.#live) return;
    this.#live = false;
    for (const child of [...this.children]) child.#sleep();
    if (!this.#enabled) return;
    this.#enabled = false;
    this.#scriptList?.disable();
    this.onDisable();
  }

  destroy(): void {
    if (this.destroyed) return;
    this.removeSelf();
    this.destroyed = true;
    for (const child of [...this.children]) child.destroy();
    this.#scriptList?.destroy();
    this.onDestroy();
    cancelAll(this);
    this.offAll();
    this.shape.destroy();
    // Late callbacks may still use a destroyed node.
    this.shape = emptyDrawing.group();
  }

  // --- Scripts -----------------------------------------------------------------------------

  get scripts(): readonly Script[] {
    return this.#scriptList?.all ?? NONE;
  }

  addScript<T extends Script>(this: Node, script: T | ScriptClass<T>): T {
    if (!this.#scriptList) this.#scriptList = new Scripts(this, this.#awoken, this.#enabled);
    return this.#scriptList.add(script);
  }

  getScript<T extends Script>(type: abstract new () => T): T | undefined {
    return this.#scriptList?.get(type);
  }

  removeScript(script: Script): void {
    this.#scriptList?.remove(script);
  }
}
