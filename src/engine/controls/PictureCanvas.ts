import type { Size } from '../base/geometry';
import { drawing } from '../draw';
import type { BoardShape, PictureMark, Shape } from '../draw/Drawing';
import { HeldPicture } from '../load/HeldPicture';
import type { LoadedPicture } from '../load/Sheet';
import { Node } from '../tree/Node';

interface Drawn {
  held: HeldPicture;
  x: number;
  y: number;
  width?: number;
  height?: number;
}

/**
 * A node that draws many pictures in order, such as the digits of a bitmap font or the city's tiles. Without a set size
 * it is as large as their bounds.
 */
export class PictureCanvas extends Node {
  #drawn: Drawn[] = [];

  protected override makeShape(): Shape {
    return drawing().board(() => this.#marks());
  }

  /** Draws a picture. One given by its address appears when it is loaded. */
  draw(picture: string | LoadedPicture, x = 0, y = 0, width?: number, height?: number): void {
    const held = new HeldPicture(picture, () => this.#changed());
    this.#drawn.push({ held, x, y, width, height });
    if (held.picture) this.#changed();
  }

  /** Removes all pictures, pending ones too. */
  clear(): void {
    this.#letGo();
    this.#changed();
  }

  override destroy(): void {
    if (this.destroyed) return;
    super.destroy();
    this.#letGo();
  }

  protected override naturalSize(): Size {
    let width = 0;
    let height = 0;
    for (const mark of this.#marks()) {
      width = Math.max(width, mark.x + mark.width);
      height = Math.max(height, mark.y + mark.height);
    }
    return { width, height };
  }

  #marks(): PictureMark[] {
    return this.#drawn.flatMap(({ held: { picture }, x, y, width, height }) =>
      picture ? { picture, x, y, width: width ?? picture.width, height: height ?? picture.height } : [],
    );
  }

  #letGo(): void {
    for (const { held } of this.#drawn) held.letGo();
    this.#drawn = [];
  }

  #changed(): void {
    (this.shape as BoardShape).redraw();
    this.resized();
  }
}
