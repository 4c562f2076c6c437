import type { TextInput } from '../controls/TextInput';
import type { GameWindow } from '../host/GameWindow';
import type { Keyboard } from './keyboard';

/** The player types into a field of the host, beside the game; the input shows each edit at once. */
export class FieldKeyboard implements Keyboard {
  readonly showsText = false;

  constructor(private readonly host: Pick<GameWindow, 'openField' | 'closeField'>) {}

  open(input: TextInput): void {
    const { text, maxChars, multiline, password, digitsOnly } = input;
    this.host.openField({ text, maxChars, multiline, password, digitsOnly }, (typed, event) => {
      // Hosts also report that the field has closed, with the text that it had.
      if (!input.focused) return;
      input.edit(typed);
      if (event === 'enter' && !multiline) input.emit('enter');
      if (event !== 'input') input.blur();
    });
  }

  follow(): void {}

  close(): void {
    this.host.closeField();
  }
}
