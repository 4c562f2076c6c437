import type { Point, Rect } from '../base/geometry';
import type { Pointer } from '../input/Pointer';
import { HeldPicture } from '../load/HeldPicture';
import type { TextLook } from '../text/look';
import { type MarkupRun, readMarkup } from '../text/markup';
import { TextNode } from '../text/TextNode';
import { INSET_CHARACTER, type Inset, type TextRun } from '../text/typeset';

/** Tap tolerance around a link, in stage units. */
const REACH = 12;

interface Shown extends MarkupRun {
  held?: HeldPicture;
}

/**
 * Text with colours, weights, links and pictures in it (see markup.ts). It breaks at its set width.
 *
 * Event: `link` with the value of a link that was tapped, before any ancestor gets the tap.
 */
export class RichText extends TextNode {
  #markup = '';
  #stretches: Shown[] = [];

  constructor(content = '') {
    super();
    this.wrap = true;
    this.content = content;
  }

  get content(): string {
    return this.#markup;
  }
  set content(markup: string) {
    const content = String(markup ?? '');
    if (content === this.#markup) return;
    const before = this.#stretches;
    this.#markup = content;
    this.#stretches = readMarkup(content).map(stretch => ({ ...stretch, held: this.#hold(stretch) }));
    for (const { held } of before) held?.letGo();
    // Only a text with links intercepts taps.
    if (this.#stretches.some(({ link }) => link)) this.on('click', this, this.#tap);
    else this.off('click', this, this.#tap);
    this.rewrite();
  }

  /** The size of the content, right after any change. */
  get contentWidth(): number {
    return this.lines.width;
  }
  get contentHeight(): number {
    return this.lines.height;
  }

  override destroy(): void {
    if (this.destroyed) return;
    super.destroy();
    for (const { held } of this.#stretches) held?.letGo();
  }

  protected override flow(look: TextLook): readonly TextRun[] {
    return this.#stretches.map(stretch => ({
      text: stretch.picture ? INSET_CHARACTER : stretch.text,
      look: { ...look, color: stretch.color ?? look.color, bold: stretch.bold ?? look.bold },
      inset: insetOf(stretch, look.fontSize),
      link: stretch.link,
    }));
  }

  #hold({ picture }: MarkupRun): HeldPicture | undefined {
    return picture && new HeldPicture(picture.address, () => this.rewrite());
  }

  #tap({ start }: Pointer): void {
    const at = this.fromStage(start.x, start.y);
    const links = this.placed()
      .filter(({ piece }) => piece.from.link)
      .map(room => ({ link: room.piece.from.link, distance: distanceTo(room, at) }))
      .sort((a, b) => a.distance - b.distance);
    const nearest = links[0];
    if (nearest?.link && nearest.distance <= REACH) this.emit('link', nearest.link);
  }
}

/** An unloaded picture without a given size takes the space of one letter. */
function insetOf({ picture, held }: Shown, letter: number): Inset | undefined {
  if (!picture || !held) return undefined;
  const { width, height } = held.picture ?? { width: letter, height: letter };
  return { picture: held.picture, width: picture.width ?? width, height: picture.height ?? height };
}

function distanceTo({ x, y, width, height }: Rect, at: Point): number {
  return Math.hypot(Math.max(x - at.x, at.x - x - width, 0), Math.max(y - at.y, at.y - y - height, 0));
}
