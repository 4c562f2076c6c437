import { ItemData } from '#app/data/ItemData';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { MsgLuckLogContent } from '#formats/messages/fountain';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FounLogItem extends Nodes<'fountain/FounLogItem'> {}

const TEXT_SERVER_LINE = 1130011;
const TEXT_OWN_LINE = 1130012;

export class FounLogItem extends ItemBox<MsgLuckLogContent> {
  protected prizeOf(rowId: number): GItem | undefined {
    return C.WishingWellCfg[rowId]?.con;
  }

  protected override dataChanged(): void {
    const { name, id, time } = this.item;
    const item = this.prizeOf(id);
    this.lbl_time.text = TimeUtils.dateFormat('MM-dd hh:mm', time);
    this.lbl_text.text = '';
    if (!item) return;
    const colour = ItemData.getColorByQua(ItemData.getItemQuality(item.attr, item.id) || 1);
    const prize = TextUtils.setColorString(ItemData.getItemNameByJson(item), colour);
    this.lbl_text.text = name
      ? L.getLanFM(TEXT_SERVER_LINE, TextUtils.fromPlayer(name), prize, item.num)
      : L.getLanFM(TEXT_OWN_LINE, prize, item.num);
  }
}
