import type { TextLook } from '../text/look';
import { TextNode } from '../text/TextNode';
import type { TextRun } from '../text/typeset';

/** A text in one style. */
export class Label extends TextNode {
  #text = '';

  constructor(text: string | number = '') {
    super();
    if (text !== '') this.text = text;
  }

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    const text = String(value ?? '');
    if (text === this.#text) return;
    this.#text = text;
    this.rewrite();
  }

  /** The size of the text itself, right after any change. */
  get textWidth(): number {
    return this.lines.width;
  }
  get textHeight(): number {
    return this.lines.height;
  }

  protected override flow(look: TextLook): readonly TextRun[] {
    return [{ text: this.#text, look }];
  }
}
