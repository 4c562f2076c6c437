import type { SkeletonSlot, SlotLook } from '#formats/skeleton';
import { Image } from '../controls/Image';
import type { Matrix } from './matrix';

/** One picture of a skeleton. */
export class Slot extends Image {
  /** Stands in for whatever picture the clips ask for. */
  #replaced: string | null = null;
  #asked = '';
  #at: Matrix | null = null;

  constructor(private readonly data: SkeletonSlot) {
    super();
    this.name = data.name;
    if (data.name.includes('add')) this.blend = 'add';
    this.look({});
  }

  get bone(): string | undefined {
    return this.data.bone;
  }

  /** Takes another picture, or gives the slot back to the clips. */
  replace(picture: string | null): void {
    this.#replaced = picture;
    this.src = picture ?? this.#asked;
  }

  look(moved: Partial<SlotLook>): void {
    const { picture = '', alpha = 1, colour = '#ffffff' } = { ...this.data, ...moved };
    this.#asked = picture;
    this.src = this.#replaced ?? picture;
    if (this.alpha !== alpha) this.alpha = alpha;
    const tint = Number.parseInt(colour.slice(1), 16);
    if (this.tint !== tint) this.tint = tint;
  }

  place(at: Matrix): void {
    this.#at = at;
    const [x, y] = this.data.anchor ?? [0.5, 0.5];
    const left = -x * this.width;
    const top = -y * this.height;
    this.shape.matrix(at.a, at.b, at.c, at.d, at.a * left + at.c * top + at.x, at.b * left + at.d * top + at.y);
  }

  /** The picture came, and with it the size on which the anchor hangs. */
  protected override resized(): void {
    super.resized();
    if (this.#at) this.place(this.#at);
  }
}
