import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';

/** The two-button dialog. `text` is a text or the id of a language text. */
export function askToConfirm(text: string | number, confirmHandler: () => void): void {
  const content = typeof text === 'number' ? L.getLan(text) : text;
  R.notifyView(EEvent.Tips, { content, state: 'twoBtn', confirmHandler });
}
