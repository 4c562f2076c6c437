import { CanvasSource, ExtensionType, extensions, type GlTexture } from 'pixi.js';
import type { Size } from '../../base/geometry';
import { type Context2D, contextOf, makeCanvas } from '../../text/canvas';
import { fontOf, type TextLook } from '../../text/look';
import { BASE_SIZE } from '../../text/measure';
import { type Place, ShelfAllocator } from './ShelfAllocator';

export const PAGE: Size = { width: 2048, height: 512 };

/** The empty dirty rectangle. */
const CLEAN = { left: PAGE.width, top: PAGE.height, right: 0, bottom: 0 };

/** Uploads only a page's dirty rectangle. */
const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'text' },
  id: 'text',
  upload(page: TextPage, texture: GlTexture, gl: WebGL2RenderingContext, version: number): void {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== PAGE.width) {
      gl.texImage2D(target, 0, internalFormat, PAGE.width, PAGE.height, 0, format, type, null);
      texture.width = PAGE.width;
      texture.height = PAGE.height;
      page.dirty = { left: 0, top: 0, right: PAGE.width, bottom: page.painted };
    }
    const canvas = page.resource as HTMLCanvasElement;
    const { left, top, right, bottom } = page.dirty;
    page.dirty = CLEAN;
    if (right <= left || bottom <= top) return;
    if (version === 1) {
      gl.texSubImage2D(target, 0, 0, 0, format, type, canvas);
      return;
    }
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, left);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
    gl.texSubImage2D(target, 0, left, top, right - left, bottom - top, format, type, canvas);
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  },
};
extensions.add(uploader);

/** A canvas that holds many texts, and its texture. */
export class TextPage extends CanvasSource {
  readonly shelves = new ShelfAllocator(PAGE.width, PAGE.height);
  /** The dirty rectangle: painted, but not uploaded yet. */
  dirty = CLEAN;
  /** How far down anything was ever painted. */
  painted = 0;
  private readonly pen: Context2D;

  constructor() {
    const canvas = makeCanvas(PAGE.width, PAGE.height)!;
    super({ resource: canvas as HTMLCanvasElement });
    this.uploadMethodId = uploader.id;
    this.pen = contextOf(canvas);
    this.pen.lineJoin = 'round';
  }

  /** Paints a text that begins at (left, top) of its place, `scale` pixels for each unit. */
  paint(text: string, look: TextLook, place: Place, left: number, top: number, scale: number): void {
    const { pen } = this;
    const { x, y, width, height } = place;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    // Filtering also reads the next pixel on each side, where an earlier text may have left something.
    pen.clearRect(x - 1, y - 1, width + 2, height + 2);
    const size = (look.fontSize * scale) / BASE_SIZE;
    pen.setTransform(size, 0, 0, size, x + left, y + top);
    pen.font = fontOf(BASE_SIZE, look.bold);
    // An invalid colour would keep the previous text's.
    pen.fillStyle = pen.strokeStyle = '#ffffff';
    if (look.stroke > 0) {
      pen.lineWidth = (look.stroke * 2 * BASE_SIZE) / look.fontSize;
      pen.strokeStyle = look.strokeColor;
      pen.strokeText(text, 0, 0);
    }
    pen.fillStyle = look.color;
    pen.fillText(text, 0, 0);
    this.markDirty(place);
  }

  /** Includes the cleared edge. */
  private markDirty({ x, y, width, height }: Place): void {
    const { left, top, right, bottom } = this.dirty;
    this.dirty = {
      left: Math.min(left, Math.max(0, x - 1)),
      top: Math.min(top, Math.max(0, y - 1)),
      right: Math.max(right, Math.min(PAGE.width, x + width + 1)),
      bottom: Math.max(bottom, Math.min(PAGE.height, y + height + 1)),
    };
    this.painted = Math.max(this.painted, y + height);
  }
}
