import { readSlice, type Slice } from '../base/geometry';
import { drawing } from '../draw';
import type { Picture, PictureShape, Shape } from '../draw/Drawing';
import { pictures } from '../load/pictures';
import { Node } from '../tree/Node';

/**
 * A picture by its address. Without a set size it takes the picture's own. The last address set wins,
 * also where an earlier picture arrives later.
 *
 * Event: `loaded` with the picture, or with null when it failed.
 */
export class Image extends Node {
  #address = '';
  #picture: Picture | null = null;
  #borders: Slice | null = null;
  #colour = 0xffffff;

  constructor(src = '') {
    super();
    this.src = src;
  }

  protected override makeShape(): Shape {
    return drawing().picture();
  }

  get src(): string {
    return this.#address;
  }
  set src(address: string) {
    if (address === this.#address) return;
    this.#address = address;
    this.#show(pictures.get(address));
    if (!address || this.#picture) return;
    pictures.load(address, this, picture => {
      if (this.destroyed || this.#address !== address) return;
      this.#show(picture);
      this.emit('loaded', picture);
    });
  }

  get isLoaded(): boolean {
    return this.#picture !== null;
  }

  /** Fixed borders as "top,right,bottom,left,repeat", in the picture's pixels. */
  set slice(text: string) {
    const had = this.#borders;
    this.#borders = readSlice(text);
    if (!had !== !this.#borders) this.reshape(this.#borders ? drawing().sliced() : drawing().picture());
    this.#redraw();
  }

  get tint(): number {
    return this.#colour;
  }
  set tint(colour: number) {
    this.#colour = colour;
    (this.shape as PictureShape).tint(colour);
  }

  protected override naturalSize(): { width: number; height: number } {
    return this.#picture ?? super.naturalSize();
  }

  protected override resized(): void {
    this.#redraw();
    super.resized();
  }

  #show(picture: Picture | null): void {
    this.#picture = picture;
    if (this.hasOwnWidth && this.hasOwnHeight) this.#redraw();
    else this.resized();
  }

  #redraw(): void {
    (this.shape as PictureShape).draw(this.#picture, this.width, this.height, this.#borders);
  }
}
