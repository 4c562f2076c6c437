import { L } from '#app/config/L';
import { type Label, Script } from '#engine';

/** Puts a language text into its label. What code sets goes before it, also when that came first. */
export class BaseLabel extends Script<Label> {
  /** The id of the language text; 0 is none. */
  lan = 0;
  private _text?: string;
  private _textColor?: string;
  private _lbl: Label | null = null;

  get lbl(): Label | null {
    return this._lbl;
  }

  set text(text: string) {
    this._text = text;
    if (this._lbl) this._lbl.text = text;
  }

  set textColor(colour: string) {
    this._textColor = colour;
    if (this._lbl) this._lbl.color = colour;
  }

  override onAwake(): void {
    const label = this.owner;
    this._lbl = label;
    if (this.lan) label.text = L.getLan(this.lan);
    if (this._text !== undefined) label.text = this._text;
    if (this._textColor) label.color = this._textColor;
  }
}

export { BaseLabel as ALabel };
