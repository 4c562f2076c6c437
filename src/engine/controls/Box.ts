import type { Size } from '../base/geometry';
import { moveCorner } from '../tree/margins';
import { Node } from '../tree/Node';

type Align = 'start' | 'center' | 'end';

const ALIGN = { start: 0, center: 0.5, end: 1 } as const;

/** Lays its children out in a line. Hidden children take no space. */
abstract class Box extends Node {
  #gap = 0;
  #align: Align | null = null;
  #busy = false;
  /** The size that was last reported. */
  #reported: Size = { width: 0, height: 0 };

  readonly #down: boolean;

  constructor(down: boolean) {
    super();
    this.#down = down;
  }

  /** Between two children; may be negative. */
  get gap(): number {
    return this.#gap;
  }
  set gap(gap: number) {
    this.#gap = gap;
    this.contentChanged();
  }

  /** Where the children stand across the box; null leaves that to each. */
  get align(): Align | null {
    return this.#align;
  }
  set align(align: Align | null) {
    this.#align = align;
    this.contentChanged();
  }

  protected override contentChanged(): void {
    if (this.#busy) return;
    this.#busy = true;
    this.#stack();
    this.#busy = false;
    super.contentChanged();
    const { width, height } = this;
    if (width === this.#reported.width && height === this.#reported.height) return;
    this.#reported = { width, height };
    this.emit('resize');
  }

  /** A child that is moved by an animation, such as a shake or an entrance, is not put back. */
  protected override childMoved(): void {
    if (!this.#busy) super.contentChanged();
  }

  protected override resized(): void {
    this.#reported = { width: this.width, height: this.height };
    super.resized();
    this.contentChanged();
  }

  protected override naturalSize(): Size {
    const { width, height } = super.naturalSize();
    if (!this.#align) return { width, height };
    const across = Math.max(0, ...this.#shown.map(child => this.#across(child)));
    return this.#down ? { width: across, height } : { width, height: across };
  }

  get #shown(): Node[] {
    return this.children.filter(child => child.visible && child.active);
  }

  #across(child: Node): number {
    return this.#down ? child.width * Math.abs(child.scaleX) : child.height * Math.abs(child.scaleY);
  }

  #stack(): void {
    const room = this.#align ? (this.#down ? this.width : this.height) : 0;
    let at = 0;
    for (const child of this.#shown) {
      const across = this.#align ? (room - this.#across(child)) * ALIGN[this.#align] : null;
      if (this.#down) {
        moveCorner(child, across, at);
        at += child.height * Math.abs(child.scaleY) + this.#gap;
      } else {
        moveCorner(child, at, across);
        at += child.width * Math.abs(child.scaleX) + this.#gap;
      }
    }
  }
}

/** Children side by side. */
export class Row extends Box {
  constructor() {
    super(false);
  }
}

/** Children below each other. */
export class Column extends Box {
  constructor() {
    super(true);
  }
}
