import { Bounds, type Container, type Effect, Sprite, StencilMask, Texture } from 'pixi.js';
import type { Rect } from '../../base/geometry';

/** Shows a container, with all below it, only inside a rectangle of its own coordinates. */
export class Clip implements Effect {
  readonly pipe = 'batch';
  readonly priority = 0;
  /** The clip around this one, and the number of its window, both while things are put into batches. */
  outer: Clip | null = null;
  window = 0;
  /** What is seen through it, in the coordinates in which everything is drawn. */
  readonly seen = new Bounds();
  /** What cuts along slanting edges; nothing while they are upright. */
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

  /** Chooses how to cut. A slanting pane is there one drawing after it was first asked for. */
  choose(): StencilMask | null {
    const hadPane = this.pane !== null;
    if (this.isSlanting) this.pane ??= this.makePane();
    this.stencil = this.isSlanting && hadPane ? new StencilMask({ mask: this.pane! }) : null;
    return this.stencil;
  }

  /** Brings `seen` up to date, after that of the clip around it. */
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
