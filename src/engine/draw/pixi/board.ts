import { BatchableSprite, type Texture, ViewContainer } from 'pixi.js';
import type { Rect } from '../../base/geometry';
import type { BoardShape, Mark } from '../Drawing';
import { PixiShape } from './shapes';
import type { Stamp } from './textPages';

class Quad extends BatchableSprite {
  place!: Rect;
  isText = false;
}

/** One Pixi object for any number of texts and pictures. The pipe (boardPipe.ts) fills and draws it. */
export class Board extends ViewContainer {
  override readonly renderPipeId = 'board';
  override readonly batched = true;
  /** Whether the marks must be read again. */
  stale = true;
  readonly quads: Quad[] = [];
  /** The text page regions that the quads use. */
  stamps: Stamp[] = [];

  constructor(readonly marks: () => readonly Mark[]) {
    super({});
  }

  redraw(): void {
    this.stale = true;
    this.onViewUpdate();
  }

  /** Sets one quad. True if its current batch has that texture already. */
  setQuad(at: number, texture: Texture, place: Rect, isText: boolean): boolean {
    let quad = this.quads[at];
    if (!quad) {
      quad = new Quad();
      quad.renderable = this;
      quad.transform = this.groupTransform;
      this.quads.push(quad);
    }
    quad.place = place;
    quad.isText = isText;
    const inBatch = Boolean(quad._batch) && quad._batcher.checkAndUpdateTexture(quad, texture);
    quad.texture = texture;
    return inBatch;
  }

  /** Positions the quads. Unrotated text is snapped to whole pixels, or it would blur. */
  settle(pixelsPerUnit: number): void {
    const { a, b, c, d, tx, ty } = this.groupTransform;
    const upright = a === 1 && d === 1 && b === 0 && c === 0;
    for (const quad of this.quads) {
      let { x, y } = quad.place;
      if (upright && quad.isText) {
        x = Math.round((x + tx) * pixelsPerUnit) / pixelsPerUnit - tx;
        y = Math.round((y + ty) * pixelsPerUnit) / pixelsPerUnit - ty;
      }
      quad.bounds = { minX: x, minY: y, maxX: x + quad.place.width, maxY: y + quad.place.height };
    }
    this._boundsDirty = true;
  }

  protected override updateBounds(): void {
    this._bounds.set(0, 0, 0, 0);
    for (const { bounds } of this.quads) this._bounds.addBounds(bounds);
  }
}

export class PixiBoardShape extends PixiShape<Board> implements BoardShape {
  constructor(marks: () => readonly Mark[]) {
    super(new Board(marks));
  }

  redraw(): void {
    this.view.redraw();
  }
}
