import { Texture } from 'three';
import { drawing } from '../draw';
import { Resource } from '../load/Resource';
import { ResourceCache } from '../load/ResourceCache';

const PIXEL_BYTES = 4;

/** A picture as a 3D texture: a separate copy on the GPU. */
export class Texture3D extends Resource {
  constructor(
    address: string,
    readonly texture: Texture,
    pixels: number,
    private readonly close: () => void,
  ) {
    super(address, pixels * PIXEL_BYTES, pixels * PIXEL_BYTES);
  }

  override free(): void {
    this.texture.dispose();
    this.close();
  }
}

export const textures3D = new ResourceCache(async (address, job) => {
  const surface = await drawing().surface(await job.download(address), 1);
  const texture = new Texture(surface.image as HTMLImageElement);
  texture.flipY = false;
  texture.premultiplyAlpha = true;
  texture.needsUpdate = true;
  return new Texture3D(address, texture, surface.width * surface.height, () => surface.destroy());
});
