import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface PublicTipsView extends Nodes<'tips/PublicTipsView'> {}

/** A public notice, whose text scrolls. */
export class PublicTipsView extends AView<{ data: string }> {
  protected override onCreate(): void {
    this.content.text = this.data.data;
    for (const button of [this.sureBtn, this.closeBtn]) button.on('click', this, this.close);
  }
}
