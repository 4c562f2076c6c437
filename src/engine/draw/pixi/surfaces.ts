import { BufferImageSource, Rectangle, Texture } from 'pixi.js';
import type { AtlasFrame } from '#formats/atlas';
import type { Surface } from '../Drawing';
import { isCutOff } from '../isCutOff';
import { RowSource, type Uploads } from './uploads';

export const MISSING = new Texture({
  source: new BufferImageSource({
    resource: new Uint8Array([24, 24, 24, 24]),
    width: 1,
    height: 1,
    alphaMode: 'premultiplied-alpha',
  }),
});

/** Keeps the decoded image, to upload it again after a context loss. */
export class PixiSurface implements Surface {
  private constructor(
    private readonly source: RowSource,
    private readonly scale: number,
    private readonly uploads: Uploads,
  ) {}

  static async decode(file: ArrayBuffer, scale: number, uploads: Uploads): Promise<PixiSurface> {
    if (isCutOff(file)) throw new Error('half a picture');
    // Mini-game hosts have no blobs: there `createImageBitmap` takes the file as it is.
    const blob = typeof Blob === 'function' ? new Blob([file]) : (file as unknown as Blob);
    // Without options, which Firefox 90 refuses. Hosts give plain alpha, and browsers premultiply it; the upload
    // premultiplies only what is plain.
    const resource = await createImageBitmap(blob);
    return new PixiSurface(new RowSource({ resource, resolution: scale }), scale, uploads);
  }

  upload(): Promise<void> {
    return this.uploads.add(this.source);
  }

  get image(): unknown {
    return this.source.resource;
  }
  get width(): number {
    return this.source.pixelWidth;
  }
  get height(): number {
    return this.source.pixelHeight;
  }

  texture(part?: AtlasFrame): Texture {
    const { source } = this;
    if (!part) return new Texture({ source });
    const [x, y, width, height, left = 0, top = 0, fullWidth = width, fullHeight = height] = part;
    const units = (...pixels: [number, number, number, number]) =>
      new Rectangle(...(pixels.map(n => n / this.scale) as typeof pixels));
    return new Texture({
      source,
      frame: units(x, y, width, height),
      orig: units(0, 0, fullWidth, fullHeight),
      trim: part.length > 4 ? units(left, top, width, height) : undefined,
    });
  }

  /** A batch keeps binding its textures until it is rebuilt, so the source stays as one empty pixel. */
  destroy(): void {
    const { source } = this;
    const { resource } = source;
    source.unload();
    Object.assign(source, { resource: null, uploadMethodId: '', pixelWidth: 1, pixelHeight: 1 });
    if ('close' in resource) resource.close();
  }
}
