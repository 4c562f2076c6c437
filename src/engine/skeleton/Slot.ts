import type { SkeletonSlot, SlotLook } from '#formats/skeleton';
import { Image } from '../controls/Image';
import type { Matrix } from './matrix';

/** One picture of a skeleton. */
export class Slot extends Image {
  /** Overrides the clips' picture. */
  #replaced: string | null = null;
  #asked = '';
  #colour = '#ffffff';
  #at: Matrix | null = null;
  /** The values for properties that the clip does not animate. */
  readonly rest: SlotLook;

  constructor(private readonly data: SkeletonSlot) {
    super();
    this.name = data.name;
    if (data.name.includes('add')) this.blend = 'add';
    const { picture = '', alpha = 1, colour = '#ffffff' } = data;
    this.rest = { picture, alpha, colour };
    this.look(this.rest);
  }

  get bone(): string | undefined {
    return this.data.bone;
  }

  /** Overrides the picture; null restores the clip's own. */
  replace(picture: string | null): void {
    this.#replaced = picture;
    this.src = picture ?? this.#asked;
  }

  look({ picture, alpha, colour }: SlotLook): void {
    this.#asked = picture;
    this.src = this.#replaced ?? picture;
    if (this.alpha !== alpha) this.alpha = alpha;
    if (this.#colour === colour) return;
    this.#colour = colour;
    this.tint = Number.parseInt(colour.slice(1), 16);
  }

  place(at: Matrix): void {
    this.#at = at;
    const [x, y] = this.data.anchor ?? [0.5, 0.5];
    const left = -x * this.width;
    const top = -y * this.height;
    this.shape.matrix(at.a, at.b, at.c, at.d, at.a * left + at.c * top + at.x, at.b * left + at.d * top + at.y);
  }

  /** The picture has loaded: the anchor depends on its size. */
  protected override resized(): void {
    super.resized();
    if (this.#at) this.place(this.#at);
  }
}
