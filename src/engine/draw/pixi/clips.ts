import { Bounds, type Container, type Effect, Sprite, StencilMask, Texture } from 'pixi.js';
import type { Rect } from '../../base/geometry';

/** Shows a container, with all below it, only inside a rectangle of its own coordinates. */
export class Clip implements Effect {
  readonly pipe = 'batch';
  readonly priority = 0;
  /** The enclosing clip, and the index of its rectangle in the shader. Valid during batching. */
  outer: Clip | null = null;
  window = 0;
  /** The visible rectangle, in world coordinates. */
  readonly seen = new Bounds();
  /** The stencil mask for a rotated clip; null while it is axis-aligned. */
  stencil: StencilMask | null = null;
  private pane: Sprite | null = null;

  constructor(
    private readonly view: Container,
    private area: Rect,
  ) {}

  get rect(): Rect {
    return this.area;
  }
  set rect(rect: Rect) {
    this.area = rect;
    if (this.pane) this.fit(this.pane);
  }

  /** Chooses between shader clipping and the stencil. A stencil takes effect one frame after it is first needed. */
  choose(): StencilMask | null {
    const hadPane = this.pane !== null;
    if (this.isSlanting) this.pane ??= this.makePane();
    this.stencil = this.isSlanting && hadPane ? new StencilMask({ mask: this.pane! }) : null;
    return this.stencil;
  }

  /** Updates `seen`. The enclosing clip must be updated first. */
  settle(): void {
    if (this.isSlanting) this.view.parentRenderGroup.structureDidChange = true;
    this.seen.clear();
    this.addTo(this.seen, this.view.groupTransform);
    if (this.outer) this.seen.addBoundsMask(this.outer.seen);
  }

  addBounds(bounds: Bounds): void {
    const own = new Bounds();
    this.addTo(own, this.view.worldTransform);
    bounds.addBoundsMask(own);
  }

  destroy(): void {
    this.pane?.destroy();
  }

  private get isSlanting(): boolean {
    const { a, b, c, d } = this.view.groupTransform;
    return (b !== 0 || c !== 0) && (a !== 0 || d !== 0);
  }

  private addTo(bounds: Bounds, matrix = this.view.groupTransform): void {
    const { x, y, width, height } = this.rect;
    bounds.addFrame(x, y, x + width, y + height, matrix);
  }

  private makePane(): Sprite {
    const pane = new Sprite(Texture.WHITE);
    pane.includeInBuild = false;
    this.fit(pane);
    return this.view.addChild(pane);
  }

  private fit(pane: Sprite): void {
    pane.position.set(this.rect.x, this.rect.y);
    pane.setSize(this.rect.width, this.rect.height);
  }
}

/** Shows a container, with all below it, without colours. */
export class Grey implements Effect {
  readonly pipe = 'batch';
  readonly priority = 0;
  destroy(): void {}
}
