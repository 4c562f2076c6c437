import { readSlice, type Size, type Slice } from '../base/geometry';
import { drawing } from '../draw';
import type { Picture, PictureShape, Shape } from '../draw/Drawing';
import { pictures } from '../load/pictures';
import type { LoadedPicture } from '../load/Sheet';
import { timers } from '../time';
import { Node } from '../tree/Node';

/** The pause before a missing picture is loaded again. It doubles each time. */
const FIRST_RETRY_MS = 10_000;

/**
 * A picture by its address. Without a set size it takes the picture's own. The last address set wins, also
 * where an earlier picture arrives later. One that can't be had leaves a faint tile of the set size, until a later try
 * succeeds: the network may have been down.
 *
 * Event: `loaded`, once for each address set and never inside that call, with the picture or with null.
 */
export class Image extends Node {
  #address = '';
  #picture: LoadedPicture | null = null;
  /** True while a load is pending. */
  #waits = false;
  #missing = false;
  #retryMs = FIRST_RETRY_MS;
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
    this.#missing = false;
    this.#retryMs = FIRST_RETRY_MS;
    timers.clear(this, this.#retry);
    if (this.#waits) pictures.withdraw(this);
    this.#show(pictures.get(address));
    this.#waits = address !== '';
    if (address) pictures.load(address, this, this.#loaded);
  }

  #loaded(picture: LoadedPicture | null): void {
    this.#take(picture);
    this.emit('loaded', picture);
  }

  #take(picture: LoadedPicture | null): void {
    this.#waits = false;
    this.#missing = !picture;
    if (picture !== this.#picture || !picture) this.#show(picture);
    if (!picture) timers.once(this.#retryMs, this, this.#retry);
  }

  #retry(): void {
    this.#retryMs *= 2;
    this.#waits = true;
    pictures.load(this.#address, this, this.#take, false);
  }

  get isLoaded(): boolean {
    return this.#picture !== null;
  }

  /** Fixed borders as "top,right,bottom,left,repeat", in the units of the stage. */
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

  override destroy(): void {
    if (this.destroyed) return;
    super.destroy();
    if (this.#waits) pictures.withdraw(this);
    this.#picture?.drop();
    this.#picture = null;
  }

  protected override naturalSize(): Size {
    return this.#picture ?? super.naturalSize();
  }

  protected override resized(): void {
    this.#redraw();
    super.resized();
  }

  #show(picture: LoadedPicture | null): void {
    picture?.hold();
    this.#picture?.drop();
    this.#picture = picture;
    if (this.hasOwnWidth && this.hasOwnHeight) this.#redraw();
    else this.resized();
  }

  #redraw(): void {
    const { width, height } = this;
    const stand: Picture | null = this.#missing ? { address: '', width, height, texture: drawing().missing } : null;
    (this.shape as PictureShape).draw(this.#picture ?? stand, width, height, this.#borders);
  }
}
