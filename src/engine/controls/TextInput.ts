import { keyboard } from '../text/keyboard';
import type { TextLook } from '../text/look';
import type { TextRun } from '../text/typeset';
import { timers } from '../time';
import type { Node } from '../tree/Node';
import { Label } from './Label';

/** The mask character for passwords. */
const SECRET = '*';

/**
 * A text that the player edits after a tap on it.
 *
 * Events: `input` after each edit by the player, none for edits by code; `enter`; `focus`, `blur`.
 */
export class TextInput extends Label {
  /** The focused input, if any. */
  static current: TextInput | null = null;

  /** The most characters that can be typed; 0 is no limit. */
  maxChars = 0;
  digitsOnly = false;

  #prompt = '';
  #promptColor = '#8a8a8a';
  #multiline = false;
  #password = false;
  #locked = false;
  #composing = false;

  constructor(text: string | number = '') {
    super(text);
    this.wrap = true;
    this.multiline = false;
    this.on('click', this, this.focus);
  }

  /** Shown while there is no text. */
  get prompt(): string {
    return this.#prompt;
  }
  set prompt(prompt: string) {
    this.#prompt = prompt;
    this.rewrite();
  }

  get promptColor(): string {
    return this.#promptColor;
  }
  set promptColor(color: string) {
    this.#promptColor = color;
    this.rewrite();
  }

  /** Several lines, from the top; otherwise one, in the middle. */
  get multiline(): boolean {
    return this.#multiline;
  }
  set multiline(multiline: boolean) {
    this.#multiline = multiline;
    this.maxLines = multiline ? 0 : 1;
    this.valign = multiline ? 'top' : 'middle';
  }

  get password(): boolean {
    return this.#password;
  }
  set password(password: boolean) {
    this.#password = password;
    this.rewrite();
  }

  /** A locked input is read-only. */
  get locked(): boolean {
    return this.#locked;
  }
  set locked(locked: boolean) {
    this.#locked = locked;
    if (locked) this.blur();
  }

  /** Whether the player is typing. */
  get focused(): boolean {
    return TextInput.current === this;
  }

  focus(): void {
    if (this.focused || this.#locked || !this.isLive) return;
    // A host closes the field of the former input without an event.
    TextInput.current?.blur();
    TextInput.current = this;
    keyboard().open(this);
    timers.frameLoop(1, this, this.#follow);
    this.rewrite();
    this.emit('focus');
  }

  blur(): void {
    if (!this.focused) return;
    TextInput.current = null;
    timers.clear(this, this.#follow);
    keyboard().close();
    // What was still being composed has not been filtered.
    if (this.#composing) this.edit(this.text);
    this.rewrite();
    this.emit('blur');
  }

  /** Applies an edit from the keyboard. Text that is still being composed is not filtered. */
  edit(text: string, composing = false): void {
    const before = this.text;
    this.text = composing ? text : this.#allowed(text);
    const finished = this.#composing && !composing;
    this.#composing = composing;
    if (finished || (!composing && this.text !== before)) this.emit('input');
  }

  protected override onDisable(): void {
    this.blur();
  }

  protected override flow(look: TextLook): readonly TextRun[] {
    if (!this.text) return [{ text: this.#prompt, look: { ...look, color: this.#promptColor } }];
    if (this.focused && keyboard().showsText) return [];
    return [{ text: this.#password ? SECRET.repeat([...this.text].length) : this.text, look }];
  }

  #allowed(text: string): string {
    const written = this.#multiline ? text : text.replace(/[\r\n]/g, '');
    const letters = [...(this.digitsOnly ? written.replace(/\D/g, '') : written)];
    return letters.slice(0, this.maxChars || letters.length).join('');
  }

  #follow(): void {
    let node: Node | null = this;
    while (node?.visible) node = node.parent;
    if (node) this.blur();
    else keyboard().follow(this);
  }
}
