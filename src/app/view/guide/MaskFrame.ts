import { PathMgr } from '#core/utils/PathMgr';
import { Image, Node, type Rect, type Size } from '#engine';
import { ForceBgOri } from './GuideTarget';

/**
 * How much larger the picture is drawn. At its own size antialiasing would read beyond its edge where that cuts a pixel, and
 * light would shine through where the pieces meet.
 */
const ENLARGED = 10;

/** A dark mask with a rectangular hole. */
export class MaskFrame extends Node {
  private readonly forceBgMap = new Map<ForceBgOri, Image>();

  constructor() {
    super();
    for (const side of [ForceBgOri.Up, ForceBgOri.Bottom, ForceBgOri.Left, ForceBgOri.Right]) {
      const piece = this.addChild(new Image(PathMgr.getRes('guide/guide_7.png')));
      piece.slice = '10,10,10,10';
      piece.setScale(ENLARGED);
      this.forceBgMap.set(side, piece);
    }
  }

  /** Lays the pieces around the hole, out to the size. */
  frame(hole: Rect, { width, height }: Size): void {
    const right = hole.x + hole.width;
    const bottom = hole.y + hole.height;
    this.put(ForceBgOri.Up, 0, 0, width, hole.y);
    this.put(ForceBgOri.Bottom, 0, bottom, width, height - bottom);
    this.put(ForceBgOri.Left, 0, hole.y, hole.x, hole.height);
    this.put(ForceBgOri.Right, right, hole.y, width - right, hole.height);
  }

  private put(side: ForceBgOri, x: number, y: number, width: number, height: number): void {
    const piece = this.forceBgMap.get(side)!;
    // A hole at the edge of the stage leaves nothing there.
    piece.visible = width > 0 && height > 0;
    piece.moveTo(x, y).resize(Math.max(width, 0) / ENLARGED, Math.max(height, 0) / ENLARGED);
  }

  /** Whether the mask blocks touches. */
  set isSolid(on: boolean) {
    for (const piece of this.forceBgMap.values()) piece.mouseEnabled = on;
  }
}
