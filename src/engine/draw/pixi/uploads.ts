import { ExtensionType, extensions, type GlTexture, ImageSource, type WebGLRenderer } from 'pixi.js';
import { stage } from '../../host/stage';

/** The pixels that one task uploads: a phone takes a few milliseconds for them. */
const TASK_PIXELS = 2 ** 18;
/** What each call costs, in pixels. */
const CALL_PIXELS = 2 ** 13;

/** Uploads the rows up to `wanted` that are not in graphics memory yet. */
const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'rows' },
  id: 'rows',
  upload(source: RowSource, texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { pixelWidth: width, pixelHeight: height, resource, wanted } = source;
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== width || texture.height !== height) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      texture.width = width;
      texture.height = height;
      source.sent = 0;
    }
    const from = source.sent;
    if (from >= wanted) return;
    source.sent = wanted;
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from);
    gl.texSubImage2D(target, 0, 0, from, width, wanted - from, format, type, resource as TexImageSource);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
  },
};
extensions.add(uploader);

/** A decoded picture that can go to graphics memory a few rows at a time. Drawn earlier, it goes there at once. */
export class RowSource extends ImageSource {
  override uploadMethodId = uploader.id;
  /** The rows in graphics memory. */
  sent = 0;
  /** The rows that the next upload completes. */
  wanted = this.pixelHeight;
}

/**
 * Uploads pictures between the frames, a few rows in each task: a whole one would stop the game for as long as several
 * frames take.
 */
export class Uploads {
  private readonly queue = new Map<RowSource, { done(): void; fail(reason: unknown): void }>();

  constructor(private readonly renderer: WebGLRenderer) {}

  /** Resolves when the picture is in graphics memory. */
  add(source: RowSource): Promise<void> {
    source.wanted = 0;
    if (!this.queue.size) setTimeout(this.run);
    return new Promise((done, fail) => this.queue.set(source, { done, fail }));
  }

  private readonly run = (): void => {
    // Browsers run few tasks of a hidden page, and there are no frames to disturb.
    let left = stage.isHidden ? Number.POSITIVE_INFINITY : TASK_PIXELS;
    for (const [source, { done, fail }] of this.queue) {
      if (left <= 0) break;
      const { pixelWidth: width, pixelHeight: height } = source;
      const rows = Math.min(height - source.wanted, Math.max(1, Math.floor(left / width)));
      left -= CALL_PIXELS + rows * width;
      source.wanted += rows;
      try {
        this.renderer.texture.initSource(source);
        source.update();
      } catch (reason) {
        this.queue.delete(source);
        fail(reason);
        continue;
      }
      if (source.wanted < height) break;
      this.queue.delete(source);
      done();
    }
    if (this.queue.size) setTimeout(this.run);
  };
}
