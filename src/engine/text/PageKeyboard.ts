import type { TextInput } from '../controls/TextInput';
import type { Stage } from '../tree/Stage';
import type { Keyboard } from './keyboard';
import { fontOf } from './look';
import { domBaseline } from './measure';
import { BASELINE } from './place';

type Field = HTMLInputElement | HTMLTextAreaElement;

const BARE = `position: fixed; margin: 0; padding: 0; border: 0; outline: 0; background: none;
  resize: none; overflow: hidden; box-sizing: border-box; transform-origin: 0 0;`;

/** Between a lifted input and the keyboard, in the page's pixels. */
const ROOM_BELOW = 12;

/** Safari marks the Enter that ends a composition only by this code. */
const COMPOSING_KEY = 229;

/**
 * Whether typing opens an on-screen keyboard. Windows laptops may have a touch screen, too. The media query
 * `(pointer: coarse)` does not tell them from phones: some phones report `fine`.
 */
export const hasScreenKeyboard = (): boolean =>
  navigator.maxTouchPoints > 0 && !navigator.userAgent.includes('Windows');

const isAndroid = (): boolean => navigator.userAgent.includes('Android');

/**
 * On a page the player types into a DOM field over the input. It is laid out in stage units and then scaled, because
 * phones zoom in on fields with a small font.
 */
export class PageKeyboard implements Keyboard {
  readonly showsText = true;
  #field: Field | null = null;
  /** How far the canvas is moved up, in the page's pixels. */
  #lift = 0;
  #style = '';

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly stage: Stage,
  ) {
    // When a press on the game ends, before the game receives it. Earlier, iOS would move the page under the finger.
    const close = ({ pointerId }: PointerEvent) => canvas.hasPointerCapture(pointerId) && this.#field?.blur();
    canvas.addEventListener('pointerup', close, { capture: true });
    // A press on the game must not take the focus from a field that it has just opened.
    canvas.addEventListener('mousedown', event => this.#field && event.preventDefault());
    // Not already when the field closes: the press that closes it has to end on the same button.
    const moveBack = () => {
      if (this.#field) return;
      this.#moveUp(0);
      // Some versions of iOS leave the page where they have moved it for the keyboard. A zoomed page stays where it is.
      if (window.visualViewport?.scale === 1) scrollTo(0, 0);
    };
    (window.visualViewport ?? window).addEventListener('resize', moveBack);
  }

  open(input: TextInput): void {
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    if (field instanceof HTMLInputElement) field.type = input.password ? 'password' : 'text';
    if (input.maxChars) field.maxLength = input.maxChars;
    field.inputMode = input.digitsOnly ? 'numeric' : 'text';
    field.autocomplete = 'off';
    field.autocapitalize = 'off';
    field.setAttribute('autocorrect', 'off');
    field.spellcheck = false;
    this.#listen(field, input);
    this.#field = field;
    this.#style = '';
    this.follow(input);
    document.body.append(field);
    field.focus();
    field.setSelectionRange(field.value.length, field.value.length);
  }

  follow(input: TextInput): void {
    const field = this.#field;
    if (!field) return;
    if (field.value !== input.text) field.value = input.text;
    this.#liftOver(input);
    const style = BARE + this.#placeOf(input) + looksOf(input);
    if (style !== this.#style) field.style.cssText = style;
    this.#style = style;
  }

  close(): void {
    const field = this.#field;
    this.#field = null;
    field?.remove();
  }

  /** The keyboard of some phones takes its room from the window. Keeps the input in sight, unless iOS has moved the page. */
  #liftOver(input: TextInput): void {
    const seenTo = innerHeight + (window.visualViewport?.pageTop ?? 0);
    const below = input.toStage(0, input.height).y * this.stage.clientScale - seenTo;
    this.#moveUp(below > 0 ? below + ROOM_BELOW : 0);
  }

  #moveUp(lift: number): void {
    if (lift === this.#lift) return;
    this.#lift = lift;
    this.canvas.style.transform = `translateY(${-lift}px)`;
  }

  #listen(field: Field, input: TextInput): void {
    const take = (composing: boolean) => {
      if (field !== this.#field) return;
      input.edit(field.value, composing);
      this.follow(input);
    };
    // Before iOS 16.4, input events do not tell whether the text is still being composed.
    let isComposed = false;
    field.addEventListener('compositionstart', () => {
      isComposed = true;
    });
    field.addEventListener('input', () => take(isComposed));
    field.addEventListener('compositionend', () => {
      isComposed = false;
      take(false);
    });
    field.addEventListener('blur', () => field === this.#field && input.blur());
    field.addEventListener('keydown', event => {
      const { key, isComposing, keyCode } = event as KeyboardEvent;
      if (key !== 'Enter' || input.multiline) return;
      // It only takes the letters being composed, except on Android, whose keyboards compose every word.
      if ((isComposing || keyCode === COMPOSING_KEY) && !isAndroid()) return;
      // "Done" on a phone hides the keyboard, which also ends the composition.
      if (hasScreenKeyboard()) field.blur();
      input.emit('enter');
    });
  }

  /** Also where the input is scaled or turned. Not by the canvas's rectangle, which iOS moves for its keyboard. */
  #placeOf(input: TextInput): string {
    const { left, top, transform } = this.canvas.style;
    const scale = this.stage.clientScale;
    // Keeps the letters in place when the DOM field takes over.
    const lift = (BASELINE - domBaseline(input.bold)) * input.fontSize;
    const at = input.toStage(0, lift);
    const right = input.toStage(1, lift);
    const down = input.toStage(0, lift + 1);
    const axes = [right.x - at.x, right.y - at.y, down.x - at.x, down.y - at.y, at.x, at.y].map(unit => unit * scale);
    return `left: ${left}; top: ${top}; width: ${input.width}px; height: ${input.height}px;
      transform: ${transform} matrix(${axes.join()});`;
  }
}

function looksOf({ fontSize, bold, color, align, lineHeight, leading }: TextInput): string {
  const line = (lineHeight || fontSize * 1.2) + leading;
  return `font: ${fontOf(fontSize, bold)}; line-height: ${line}px; color: ${color}; text-align: ${align};`;
}
