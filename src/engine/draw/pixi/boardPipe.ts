import {
  type Container,
  ExtensionType,
  type InstructionPipe,
  type InstructionSet,
  type RenderPipe,
  type Texture,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rect } from '../../base/geometry';
import type { PictureMark } from '../Drawing';
import type { Board } from './board';
import { TextPages } from './textPages';

/** The visible part of a stretched picture: atlases trim transparent edges. */
function shownPart({ x, y, width, height }: PictureMark, { trim, orig }: Texture): Rect {
  if (!trim) return { x, y, width, height };
  const wide = width / orig.width;
  const high = height / orig.height;
  return { x: x + trim.x * wide, y: y + trim.y * high, width: trim.width * wide, height: trim.height * high };
}

/**
 * The render pipe for boards, which share batches with all other pictures. Pixi calls it only for visible boards, so
 * text is painted just before it first shows.
 */
export class BoardPipe implements RenderPipe<Board>, InstructionPipe<never> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'board' } as const;

  /** The boards that hold stamps. */
  private readonly written = new Set<Board>();
  private readonly pages = new TextPages(() => this.releaseHidden());
  /** An instruction that uploads new text before the batches that show it. */
  private readonly uploadText = { renderPipeId: 'board', canBundle: false };

  constructor(private readonly renderer: WebGLRenderer) {
    renderer.runners.contextChange.add(this);
  }

  /** Sets the screen pixels per stage unit. */
  sharpen(pixelsPerUnit: number): void {
    if (pixelsPerUnit !== this.pages.sharpness) this.repaint(pixelsPerUnit);
  }

  /** A lost context loses the painted pages too. */
  contextChange(): void {
    this.repaint(this.pages.sharpness);
  }

  private repaint(pixelsPerUnit: number): void {
    for (const board of this.written) {
      this.release(board);
      board.redraw();
    }
    this.pages.restart(pixelsPerUnit);
  }

  addRenderable(board: Board, set: InstructionSet): void {
    if (board.stale) this.compose(board);
    if (this.pages.isDirty && set.instructions[set.instructionSize - 1] !== this.uploadText) set.add(this.uploadText);
    board.settle(this.pages.sharpness);
    for (const quad of board.quads) this.renderer.renderPipes.batch.addToBatch(quad, set);
  }

  /** True if the batches must be rebuilt. */
  validateRenderable(board: Board): boolean {
    const isShown = board.globalDisplayStatus === 7;
    return isShown && board.stale && !this.compose(board);
  }

  updateRenderable(board: Board): void {
    this.execute();
    board.settle(this.pages.sharpness);
    for (const quad of board.quads) quad._batcher.updateElement(quad);
  }

  execute(): void {
    if (this.pages.isDirty) this.pages.upload();
  }

  destroy(): void {
    this.pages.restart(0);
  }

  /** Fills a board from its marks. True if it still fits its current batches. */
  private compose(board: Board): boolean {
    const before = board.stamps;
    board.stamps = [];
    board.stale = false;
    let quads = 0;
    let fits = true;
    const add = (texture: Texture, place: Rect, isText: boolean): void => {
      if (!board.setQuad(quads++, texture, place, isText)) fits = false;
    };
    for (const mark of board.marks()) {
      if ('picture' in mark) {
        const texture = mark.picture.texture as Texture;
        add(texture, shownPart(mark, texture), false);
        continue;
      }
      for (const part of this.pages.split(mark)) {
        const stamp = this.pages.take(part);
        board.stamps.push(stamp);
        const { x, y, squeeze } = part;
        const place = { x: x + stamp.x * squeeze, y: y + stamp.y, width: stamp.width * squeeze, height: stamp.height };
        add(stamp.texture, place, true);
      }
    }
    if (board.quads.length > quads) {
      board.quads.length = quads;
      fits = false;
    }
    for (const stamp of before) this.pages.give(stamp);
    if (board.stamps.length && !this.written.has(board)) {
      this.written.add(board);
      board.once('destroyed', this.onDestroyed, this);
    }
    return fits;
  }

  private onDestroyed(board: Container): void {
    this.release(board as Board);
  }

  private release(board: Board): void {
    for (const stamp of board.stamps) this.pages.give(stamp);
    board.stamps = [];
    board.quads.length = 0;
    board.stale = true;
    board.off('destroyed', this.onDestroyed, this);
    this.written.delete(board);
  }

  private releaseHidden(): void {
    for (const board of this.written) {
      if (board.globalDisplayStatus < 7 || !board.parentRenderGroup) this.release(board);
    }
  }
}
