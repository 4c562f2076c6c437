import { ItemData } from '#app/data/ItemData';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { MsgWinningRecord } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritPrayLogItem extends Nodes<'warSpirit/pray/WarSpiritPrayLogItem'> {}

const TEXT_RECORD = 90911032;

/** Who won what. The player's own prizes have no name. */
export class WarSpiritPrayLogItem extends ItemBox<MsgWinningRecord> {
  protected override dataChanged(): void {
    const { name, rewId } = this.item;
    const prize = C.WarSpiritBlessCfg[rewId]?.rew;
    this.lbl_text.text = '';
    if (!prize) return;
    const colour = ItemData.getColorByQua(ItemData.getItemQuality(prize.attr, prize.id) || 1, true);
    const prizeName = TextUtils.setColorString(ItemData.getItemNameByJson(prize), colour);
    this.lbl_text.text = L.getLanFM(TEXT_RECORD, TextUtils.fromPlayer(name), `${prizeName}x${prize.num}`);
  }
}
