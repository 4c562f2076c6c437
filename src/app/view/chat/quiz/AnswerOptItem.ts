import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface AnswerOptItem extends Nodes<'chat/AnswerOptItem'> {}

/** One option of a choice question. The answer is typed, so it takes no taps. */
export class AnswerOptItem extends AComponent {
  show(index: number, option: string): void {
    this.lbl_text.text = `${'ABCD'[index]}.${option}`;
  }
}
