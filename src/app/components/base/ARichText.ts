import { TextUtils } from '#app/utils/TextUtils';
import { type Callback, callBack, RichText } from '#engine';

/** A text in the game's own markup: colours, links, pictures and line breaks. Code fills it like a label. */
export class ARichText extends RichText {
  private markup = '';
  private _linkHandler: Callback<[link: string]> = null;

  constructor() {
    super();
    this.on('link', this, this.onLink);
  }

  get text(): string {
    return this.markup;
  }
  set text(text: string | number) {
    this.markup = String(text ?? '');
    TextUtils.setRichHtml(this, this.markup);
  }

  /** Called with the tapped link. */
  set linkHandler(handler: Callback<[link: string]>) {
    this._linkHandler = handler;
  }

  private onLink(link: string): void {
    callBack(this._linkHandler, link);
  }
}
