import { Events } from '../base/Events';
import type { Rect } from '../base/geometry';
import { drawing } from '../draw';
import type { Blend, Shape } from '../draw/Drawing';

/** A node's render object and appearance. Nothing here affects layout. */
export abstract class Look extends Events {
  protected shape: Shape = this.makeShape();
  #rotation = 0;
  #alpha = 1;
  #gray = false;
  #clip: Rect | null = null;

  /** What draws the node. */
  protected makeShape(): Shape {
    return drawing().group();
  }

  /** Replaces the shape, keeping its transform, appearance and children. */
  protected reshape(shape: Shape): void {
    shape.replace(this.shape);
    this.shape = shape;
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

  /** Greys the node and its descendants. Input still works. */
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
  get clipRect(): Rect | null {
    return this.#clip;
  }
  set clipRect(rect: Rect | null) {
    this.#clip = rect;
    this.shape.clip(rect);
  }

  /** Masks the node with another node's picture. That node must be on the stage too. */
  set mask(node: Look | null) {
    this.shape.mask(node?.shape ?? null);
  }
}
