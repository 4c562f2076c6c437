import type { Node } from '#engine';

/** A disabled button is grey and takes no taps. */
export function setEnabled(button: Node, isEnabled: boolean): void {
  button.gray = !isEnabled;
  button.mouseEnabled = isEnabled;
}
