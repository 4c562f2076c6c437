import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { DialogData } from './InfoDialog';

/** Asks in the common dialog, with two buttons. `question` is markup, or the id of a text. */
export function askToConfirm(
  question: string | number,
  confirmHandler: DialogData['confirmHandler'],
  more?: DialogData,
): void {
  const content = typeof question === 'number' ? L.getLan(question) : question;
  R.notifyView(EEvent.Tips, { state: 'twoBtn', content, confirmHandler, ...more });
}

/** A box in the dialog. The handler gets its state at once, and on each change. */
export const checkBox = (textId: number, checkBoxHandler: (isTicked: boolean) => void, check = false): DialogData => ({
  check,
  checkBoxText: L.getLan(textId),
  checkBoxHandler,
});
