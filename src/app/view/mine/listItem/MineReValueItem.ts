import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { GItem } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { TEXT_AMOUNT } from '../shared';

export interface MineReValueItem extends Nodes<'mine/listItem/MineReValueItem'> {}

export class MineReValueItem extends ItemBox<GItem> {
  protected override dataChanged(): void {
    this.lbl_name.text = `${ItemData.getItemNameByJson(this.item)}:`;
    this.lbl_count.text = L.getLanFM(TEXT_AMOUNT, AUtils.numberFormat(this.item.num));
  }
}
