import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '../../../generated/nodes';

export interface ComComboItem extends Nodes<'components/ComComboItem'> {}

export class ComComboItem extends ItemBox<string> {
  protected override dataChanged(): void {
    this.lbl_text.text = this.itemData ?? '';
  }
}
