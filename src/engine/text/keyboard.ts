import type { TextInput } from '../controls/TextInput';

/** A host's text entry. It calls the input's `edit` on each change, reports enter, and calls `blur` when it closes. */
export interface Keyboard {
  /** Whether it shows the text itself, over the input. */
  readonly showsText: boolean;
  open(input: TextInput): void;
  /** Called every step while open: place, style and text of the input may have changed. */
  follow(input: TextInput): void;
  close(): void;
}

const nothing = (): void => {};

let current: Keyboard = { showsText: false, open: nothing, follow: nothing, close: nothing };

export const keyboard = (): Keyboard => current;

/** Set by the host before the first input is tapped. */
export function typeWith(keyboard: Keyboard): void {
  current = keyboard;
}
