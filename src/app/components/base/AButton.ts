import { Image, Label } from '#engine';

/** A picture with a caption in its middle, for buttons without a scene of their own. */
export class AButton extends Image {
  readonly caption = new Label();

  constructor(src = '') {
    super(src);
    this.addChild(this.caption);
    this.caption.centerX = this.caption.centerY = 0;
  }

  get label(): string {
    return this.caption.text;
  }
  set label(text: string) {
    this.caption.text = text;
  }

  /** Ignored; some scenes set it. */
  set bbb(_value: unknown) {}
}
