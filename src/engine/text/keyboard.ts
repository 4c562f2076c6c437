import type { TextInput } from '../controls/TextInput';

/** How a host lets the player type. It tells the input of each edit (`edit`), of enter, and of its own end (`blur`). */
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
