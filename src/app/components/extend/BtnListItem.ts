import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { BtnListEntry } from './ABtnList';

export interface BtnListItem extends Nodes<'components/BtnListItem'> {}

export class BtnListItem extends ItemBox<BtnListEntry> {
  protected override dataChanged(): void {
    this.lbl_text.text = this.itemData?.text ?? '';
  }
}
