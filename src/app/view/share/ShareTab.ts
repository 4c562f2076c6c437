import { AComponent } from '#core/component/AComponent';
import type { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';

export interface ShareTab extends Nodes<'share/verson2/ShareTab'> {}

/** A tab of the invitation window. */
export class ShareTab extends AComponent {
  show(func: EFuncType, text: string): void {
    this.lbl_text.text = text;
    this.red.setKey(func);
  }
}
