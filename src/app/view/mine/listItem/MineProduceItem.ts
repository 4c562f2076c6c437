import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { GItem } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { TEXT_AMOUNT } from '../shared';

export interface MineProduceItem extends Nodes<'mine/listItem/MineProduceItem'> {}

export class MineProduceItem extends ItemBox<GItem> {
  protected override dataChanged(): void {
    const item = this.item;
    this.icon.setItemJSON(item);
    this.icon.hideNum();
    this.lbl_count.text = L.getLanFM(TEXT_AMOUNT, AUtils.numberFormat(item.num));
  }
}
