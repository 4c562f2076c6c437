import { Events } from '../base/Events';
import type { Point, Rect } from '../base/geometry';
import { nextId } from '../base/ids';
import { drawing } from '../draw';
import type { Blend, Shape } from '../draw/Drawing';
import { emptyDrawing } from '../draw/empty';
import { forget } from '../time';
import { applyMargins, type Margin, type Margins } from './margins';
import { fromStage, toStage } from './points';
import type { Script, ScriptClass } from './Script';
import { Scripts } from './Scripts';

const NONE: readonly never[] = [];

/**
 * Everything that stands on the stage. Sizes are layout sizes and never scale the drawing; reading a place
 * or a size always gives the settled value. The hooks run inside the call that causes them, children
 * before their parent and a node's scripts before the node itself.
 *
 * Its own state is #private: game classes and scenes may use any name.
 *
 * Events: `resize` after a change of size; the pointer's events (see Pointer).
 */
export class Node extends Events {
  readonly hashCode = nextId();
  name = '';
  parent: Node | null = null;
  /** Set once destroyed; a second destroy does nothing. */
  destroyed = false;

  /** Whether the node itself can be hit: null means only where something listens (see input). */
  mouseEnabled: boolean | null = null;
  /** Children can be hit, the empty area between them not. */
  mouseThrough = false;
  /** The part that can be hit, in own coordinates; null is the whole size. */
  hitArea: Rect | null = null;

  protected shape: Shape = this.makeShape();

  #kids: Node[] | null = null;
  #scriptList: Scripts | null = null;
  #margins: Margins | null = null;
  /** How many children hang on this node's size. */
  #tied = 0;

  #x = 0;
  #y = 0;
  #width: number | undefined;
  #height: number | undefined;
  #pivotX = 0;
  #pivotY = 0;
  #scaleX = 1;
  #scaleY = 1;
  #zoom = 1;
  #rotation = 0;
  #alpha = 1;
  #visible = true;
  #active = true;
  #gray = false;

  #live = false;
  #awoken = false;
  #enabled = false;
  #settling = false;

  // --- Hooks -------------------------------------------------------------------------------

  /** The first time live on the stage, once. */
  protected onAwake(): void {}
  protected onEnable(): void {}
  protected onDisable(): void {}
  protected onDestroy(): void {}
  /** Called before the node is first added, measured or woken: the moment to make its children. */
  protected prepare(): void {}
  /** What draws the node. */
  protected makeShape(): Shape {
    return drawing().group();
  }

  // --- Tree --------------------------------------------------------------------------------

  get children(): readonly Node[] {
    return this.#kids ?? NONE;
  }

  get numChildren(): number {
    return this.#kids?.length ?? 0;
  }

  addChild<T extends Node>(child: T): T {
    return this.addChildAt(child, child.parent === this ? this.numChildren - 1 : this.numChildren);
  }

  addChildAt<T extends Node>(child: T, index: number): T {
    if (child.destroyed || this.destroyed) return child;
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.prepare();
    child.removeSelf();
    this.#kids ??= [];
    const at = Math.max(0, Math.min(index, this.#kids.length));
    this.#kids.splice(at, 0, child);
    child.parent = this;
    this.shape.insert(child.shape, at);
    if (child.#margins) {
      this.#tied++;
      child.#settle();
    }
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
    if (child.#margins) this.#tied--;
    child.#sleep();
    this.contentChanged();
    return child;
  }

  removeChildren(): void {
    for (const child of [...this.children].reverse()) this.removeChild(child);
  }

  removeSelf(): this {
    this.parent?.removeChild(this);
    return this;
  }

  /** Puts another node in this one's place: same parent, same index. */
  replaceWith(other: Node): void {
    const parent = this.parent;
    if (!parent) return;
    const index = parent.children.indexOf(this);
    parent.removeChild(this);
    parent.addChildAt(other, index);
  }

  childAt(index: number): Node | undefined {
    return this.#kids?.[index];
  }

  childIndex(child: Node): number {
    return this.#kids?.indexOf(child) ?? -1;
  }

  setChildIndex(child: Node, index: number): void {
    const from = this.childIndex(child);
    const to = Math.max(0, Math.min(index, this.numChildren - 1));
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
    for (let n = node; n; n = n.parent) if (n === this) return true;
    return false;
  }

  // --- Life --------------------------------------------------------------------------------

  /** An inactive branch is not drawn and its nodes are disabled. `visible` only hides. */
  get active(): boolean {
    return this.#active;
  }
  set active(on: boolean) {
    if (this.#active === on) return;
    this.#active = on;
    this.shape.show(on && this.#visible);
    this.parent?.contentChanged();
    if (!on) this.#sleep();
    else if (this.parent?.isLive) this.wake();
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
    for (const child of [...this.children]) if (child.#active && child.parent === this) child.wake();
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
    forget(this);
    this.offAll();
    this.shape.destroy();
    // Late answers still reach a node that is gone.
    this.shape = emptyDrawing.group();
  }

  // --- Scripts -----------------------------------------------------------------------------

  get scripts(): readonly Script[] {
    return this.#scriptList?.all ?? NONE;
  }

  addScript<T extends Script>(script: T | ScriptClass<T>): T {
    if (!this.#scriptList) {
      this.#scriptList = new Scripts(this);
      if (this.#awoken) this.#scriptList.wake();
      if (this.#enabled) this.#scriptList.enable();
    }
    return this.#scriptList.add(script);
  }

  getScript<T extends Script>(type: abstract new () => T): T | undefined {
    return this.#scriptList?.get(type);
  }

  removeScript(script: Script): void {
    this.#scriptList?.remove(script);
  }

  // --- Size and place ----------------------------------------------------------------------

  get x(): number {
    return this.#x;
  }
  set x(x: number) {
    if (this.#x === x) return;
    this.#x = x;
    this.#moved();
  }

  get y(): number {
    return this.#y;
  }
  set y(y: number) {
    if (this.#y === y) return;
    this.#y = y;
    this.#moved();
  }

  moveTo(x: number, y: number): this {
    if (this.#x === x && this.#y === y) return this;
    this.#x = x;
    this.#y = y;
    this.#moved();
    return this;
  }

  /** The size that was set, else the natural one. */
  get width(): number {
    if (this.#width === undefined) this.prepare();
    return this.#width ?? this.naturalSize().width;
  }
  set width(width: number) {
    if (this.#width === width) return;
    this.#width = width;
    this.resized();
  }

  get height(): number {
    if (this.#height === undefined) this.prepare();
    return this.#height ?? this.naturalSize().height;
  }
  set height(height: number) {
    if (this.#height === height) return;
    this.#height = height;
    this.resized();
  }

  resize(width: number, height: number): this {
    if (this.#width === width && this.#height === height) return this;
    this.#width = width;
    this.#height = height;
    this.resized();
    return this;
  }

  /** Gives the natural size back to one or both directions. */
  resetSize(which: 'width' | 'height' | 'both' = 'both'): void {
    if (which !== 'height') this.#width = undefined;
    if (which !== 'width') this.#height = undefined;
    this.resized();
  }

  protected get hasOwnWidth(): boolean {
    return this.#width !== undefined;
  }
  protected get hasOwnHeight(): boolean {
    return this.#height !== undefined;
  }

  /** What the node measures when nobody set its size: the room that its children take. */
  protected naturalSize(): { width: number; height: number } {
    let width = 0;
    let height = 0;
    for (const child of this.children) {
      if (!child.#visible || !child.#active) continue;
      const spreadX = Math.abs(child.#scaleX);
      const spreadY = Math.abs(child.#scaleY);
      const m = child.#margins;
      const fromX = m && (m.centerX ?? m.right) !== undefined ? 0 : child.#x - child.#pivotX * spreadX;
      const fromY = m && (m.centerY ?? m.bottom) !== undefined ? 0 : child.#y - child.#pivotY * spreadY;
      const stretchedX = m && m.left !== undefined && m.right !== undefined;
      const stretchedY = m && m.top !== undefined && m.bottom !== undefined;
      if (!stretchedX) width = Math.max(width, fromX + child.width * spreadX);
      if (!stretchedY) height = Math.max(height, fromY + child.height * spreadY);
    }
    return { width, height };
  }

  get left(): number | null {
    return this.#margin('left');
  }
  set left(value: number | null) {
    this.#tie('left', value);
  }
  get right(): number | null {
    return this.#margin('right');
  }
  set right(value: number | null) {
    this.#tie('right', value);
  }
  get top(): number | null {
    return this.#margin('top');
  }
  set top(value: number | null) {
    this.#tie('top', value);
  }
  get bottom(): number | null {
    return this.#margin('bottom');
  }
  set bottom(value: number | null) {
    this.#tie('bottom', value);
  }
  get centerX(): number | null {
    return this.#margin('centerX');
  }
  set centerX(value: number | null) {
    this.#tie('centerX', value);
  }
  get centerY(): number | null {
    return this.#margin('centerY');
  }
  set centerY(value: number | null) {
    this.#tie('centerY', value);
  }

  #margin(which: Margin): number | null {
    return this.#margins?.[which] ?? null;
  }

  #tie(which: Margin, value: number | null): void {
    if (this.#margin(which) === value) return;
    if (value === null) {
      delete this.#margins![which];
      if (Object.keys(this.#margins!).length) return;
      this.#margins = null;
      if (this.parent) this.parent.#tied--;
      return;
    }
    if (!this.#margins) {
      this.#margins = {};
      if (this.parent) this.parent.#tied++;
    }
    this.#margins[which] = value;
    this.#settle();
  }

  #settle(): void {
    if (!this.#margins || !this.parent || this.#settling) return;
    this.#settling = true;
    applyMargins(this, this.#margins, this.parent);
    this.#settling = false;
  }

  /** The node's own or natural size changed: everything that hangs on it follows at once. */
  protected resized(): void {
    this.#settle();
    if (this.#tied) for (const child of this.children) child.#settle();
    this.emit('resize');
    this.parent?.contentChanged();
  }

  #moved(): void {
    this.shape.move(this.#x, this.#y);
    if (!this.#settling) this.parent?.childMoved();
  }

  protected childMoved(): void {
    this.contentChanged();
  }

  /** A child came, went, moved or changed its size. */
  protected contentChanged(): void {
    if (this.#settling || (this.#width !== undefined && this.#height !== undefined)) return;
    if (!this.#tied && !this.#margins && !this.parent) return;
    this.#settling = true;
    if (this.#tied) for (const child of this.children) child.#settle();
    this.#settling = false;
    this.#settle();
    this.parent?.contentChanged();
  }

  // --- Look --------------------------------------------------------------------------------

  /** The point, in own pixels, that stands at (x, y) and around which the node turns and grows. */
  get pivotX(): number {
    return this.#pivotX;
  }
  set pivotX(x: number) {
    this.setPivot(x, this.#pivotY);
  }
  get pivotY(): number {
    return this.#pivotY;
  }
  set pivotY(y: number) {
    this.setPivot(this.#pivotX, y);
  }

  setPivot(x: number, y: number): void {
    if (this.#pivotX === x && this.#pivotY === y) return;
    this.#pivotX = x;
    this.#pivotY = y;
    this.shape.pivot(x, y);
    this.#settle();
  }

  /** A pivot made once, from the size as it is now: 0 to 1 of width and height. */
  anchor(x: number, y: number): void {
    this.setPivot(this.width * x, this.height * y);
  }

  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(x: number) {
    this.setScale(x, this.#scaleY);
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(y: number) {
    this.setScale(this.#scaleX, y);
  }

  setScale(x: number, y = x): void {
    if (this.#scaleX === x && this.#scaleY === y) return;
    this.#scaleX = x;
    this.#scaleY = y;
    this.shape.scale(x * this.#zoom, y * this.#zoom);
    this.#settle();
    this.parent?.contentChanged();
  }

  /** Grows or shrinks the picture and nothing else: a pressed button does not push its neighbours. */
  get zoom(): number {
    return this.#zoom;
  }
  set zoom(zoom: number) {
    this.#zoom = zoom;
    this.shape.scale(this.#scaleX * zoom, this.#scaleY * zoom);
  }

  /** Degrees, clockwise, not wrapped: 1080 is three turns. */
  get rotation(): number {
    return this.#rotation;
  }
  set rotation(degrees: number) {
    this.#rotation = degrees;
    this.shape.turn(degrees);
  }

  get alpha(): number {
    return this.#alpha;
  }
  set alpha(alpha: number) {
    this.#alpha = alpha;
    this.shape.fade(alpha);
  }

  /** Only hides: no hook runs, and timers, tweens and notifications go on. */
  get visible(): boolean {
    return this.#visible;
  }
  set visible(visible: boolean) {
    if (this.#visible === visible) return;
    this.#visible = visible;
    this.shape.show(visible && this.#active);
    this.parent?.contentChanged();
  }

  /** Greys the node with all below it; input goes on. */
  get gray(): boolean {
    return this.#gray;
  }
  set gray(gray: boolean) {
    if (this.#gray === gray) return;
    this.#gray = gray;
    this.shape.gray(gray);
  }

  set blend(mode: Blend) {
    this.shape.blend(mode);
  }

  /** Cuts away what lies outside the rectangle. */
  set clipRect(rect: Rect | null) {
    this.#clipped = rect;
    this.shape.clip(rect);
  }
  get clipRect(): Rect | null {
    return this.#clipped;
  }
  #clipped: Rect | null = null;

  /** Shows only what lies under the other node's picture; that node must stand on the stage too. */
  set mask(node: Node | null) {
    this.shape.mask(node?.shape ?? null);
  }

  /** A new shape takes over place, look and children of the present one. */
  protected reshape(shape: Shape): void {
    shape.replace(this.shape);
    this.shape = shape;
  }

  // --- Points ------------------------------------------------------------------------------

  /** A point of this node, seen from the stage. */
  toStage(x = 0, y = 0): Point {
    return toStage(this, { x, y });
  }

  /** A point of the stage, seen from this node. */
  fromStage(x: number, y: number): Point {
    return fromStage(this, { x, y });
  }
}
