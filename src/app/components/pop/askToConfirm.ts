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
