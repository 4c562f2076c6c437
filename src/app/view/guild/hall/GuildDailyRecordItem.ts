import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { GLog } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildDailyRecordItem extends Nodes<'guild/hall/GuildDailyRecordItem'> {}

/** A line of the daily record. Its values are names that players typed. */
export class GuildDailyRecordItem extends ItemBox<GLog> {
  protected override dataChanged(): void {
    const { tid, createTime, fiters } = this.item;
    this.lbl_text.text = L.getLanFM(tid, ...fiters.map(TextUtils.fromPlayer));
    this.lbl_time.text = TimeUtils.formatDateAll(createTime);
  }
}
