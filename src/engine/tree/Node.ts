import type { Point, Rect, Size } from '../base/geometry';
import { Branch } from './Branch';
import { applyMargins, type Margin, type Margins } from './margins';
import { fromStage, toStage } from './points';

/**
 * Everything that stands on the stage. Sizes are layout sizes and never scale the drawing; reading a place or a size
 * always gives the settled value.
 *
 * The state of nodes is #private: game classes and scenes may use any name.
 *
 * Events: `resize` after a change of size; the pointer's events (see Pointer).
 */
export class Node extends Branch {
  /** Whether the node itself can be hit: null means only where something listens (see input). */
  mouseEnabled: boolean | null = null;
  /** Children can be hit, the empty area between them not. */
  mouseThrough = false;
  /** The part that can be hit, in own coordinates; null is the whole size. */
  hitArea: Rect | null = null;

  #x = 0;
  #y = 0;
  #width: number | undefined;
  #height: number | undefined;
  #pivotX = 0;
  #pivotY = 0;
  #scaleX = 1;
  #scaleY = 1;
  #zoom = 1;

  #margins: Margins | null = null;
  /** The number of children whose margins depend on this node's size. */
  #tied = 0;
  #settling = false;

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

  /** Returns to the natural size in one or both directions. */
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

  /** The size when none is set: the bounds of the children. */
  protected naturalSize(): Size {
    let width = 0;
    let height = 0;
    for (const child of this.children) {
      if (!child.visible || !child.active) continue;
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

  // --- Margins -----------------------------------------------------------------------------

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

  // --- Whatever changes, all that hangs on it follows at once --------------------------------

  #settle(): void {
    if (!this.#margins || !this.parent || this.#settling) return;
    this.#settling = true;
    applyMargins(this, this.#margins, this.parent);
    this.#settling = false;
  }

  /** The node's own or natural size changed. */
  protected resized(): void {
    // Its middle has moved.
    if (this.#zoom !== 1) this.zoom = this.#zoom;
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

  protected override childCame(child: Node): void {
    if (!child.#margins) return;
    this.#tied++;
    child.#settle();
  }
  protected override childWent(child: Node): void {
    if (child.#margins) this.#tied--;
  }

  protected override contentChanged(): void {
    if (this.#settling || (this.#width !== undefined && this.#height !== undefined)) return;
    if (!this.#tied && !this.#margins && !this.parent) return;
    this.#settling = true;
    if (this.#tied) for (const child of this.children) child.#settle();
    this.#settling = false;
    this.#settle();
    this.parent?.contentChanged();
  }

  // --- Pivot and scale ---------------------------------------------------------------------

  /** The local point that is placed at (x, y), and about which the node rotates and scales. */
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
    this.parent?.contentChanged();
  }

  /** Sets the pivot once, as a share (0 to 1) of the current size. */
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

  /**
   * A visual scale that does not affect layout: a pressed button does not push its neighbours. A node without a pivot grows
   * around its middle.
   */
  get zoom(): number {
    return this.#zoom;
  }
  set zoom(zoom: number) {
    this.#zoom = zoom;
    this.shape.scale(this.#scaleX * zoom, this.#scaleY * zoom);
    if (this.#pivotX || this.#pivotY || !zoom) return;
    // Its middle stays where it is without the zoom.
    const share = (1 - 1 / zoom) / 2;
    this.shape.pivot(share * this.width, share * this.height);
  }

  // --- Points ------------------------------------------------------------------------------

  /** Converts a local point to stage coordinates. */
  toStage(x = 0, y = 0): Point {
    return toStage(this, { x, y });
  }

  /** Converts a stage point to local coordinates. */
  fromStage(x: number, y: number): Point {
    return fromStage(this, { x, y });
  }
}
