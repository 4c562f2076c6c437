import { type AtlasFile, type AtlasFrame, packedAddress } from '#formats/atlas';
import type { Picture, Surface } from '../draw/Drawing';
import { type Loaded, Resource } from './Resource';

const PIXEL_BYTES = 4;

/** A loaded picture file, with the pictures on it: itself, or the frames of its atlas. */
export class Sheet extends Resource {
  /** By their own addresses, in the order of the atlas. */
  readonly pictures = new Map<string, LoadedPicture>();

  constructor(
    address: string,
    private readonly surface: Surface,
    readonly scale: number,
  ) {
    const bytes = surface.width * surface.height * PIXEL_BYTES;
    super(address, bytes, bytes);
  }

  add(address: string, part?: AtlasFrame): this {
    const [width, height] = part ? [part[6] ?? part[2], part[7] ?? part[3]] : [this.surface.width, this.surface.height];
    const size = { width: width / this.scale, height: height / this.scale };
    this.pictures.set(address, new LoadedPicture(address, this, this.surface.texture(part), size));
    return this;
  }

  addAll(atlas: string, frames: AtlasFile['frames']): this {
    for (const [name, frame] of Object.entries(frames)) this.add(packedAddress(atlas, name), frame);
    return this;
  }

  override free(): void {
    this.surface.destroy();
  }
}

/** One picture. Its sheet holds the memory and the reference count. */
export class LoadedPicture implements Picture, Loaded {
  readonly width: number;
  readonly height: number;
  count = 0;

  constructor(
    readonly address: string,
    readonly sheet: Sheet,
    readonly texture: unknown,
    size: { width: number; height: number },
  ) {
    this.width = size.width;
    this.height = size.height;
  }

  get lock(): boolean {
    return this.sheet.lock;
  }
  set lock(lock: boolean) {
    this.sheet.lock = lock;
  }
  get memory(): number {
    return this.width * this.height * this.sheet.scale ** 2 * PIXEL_BYTES;
  }
  get graphics(): number {
    return this.memory;
  }

  hold(): void {
    this.count++;
    this.sheet.hold();
  }
  drop(): void {
    this.count--;
    this.sheet.drop();
  }
}
