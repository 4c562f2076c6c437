import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface ComComboItem extends Nodes<'components/ComComboItem'> {}

export class ComComboItem extends ItemBox<string> {
  private size = 0;

  protected override dataChanged(): void {
    const label = this.lbl_text;
    this.size ||= label.fontSize;
    label.fontSize = this.size;
    label.text = this.itemData ?? '';
    // Long captions get smaller letters.
    if (label.textWidth > this.width) label.fontSize = Math.floor((this.size * this.width) / label.textWidth);
  }
}
