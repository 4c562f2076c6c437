import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { GLog } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildBattleInfoItem extends Nodes<'guild/battle/GuildBattleInfoItem'> {}

export class GuildBattleInfoItem extends ItemBox<GLog> {
  protected override dataChanged(): void {
    const { tid, fiters, createTime } = this.item;
    this.lbl_text.text = L.getLanFM(tid, ...fiters.map(value => TextUtils.fromPlayer(value)));
    this.lbl_time.text = TimeUtils.formatDateAll(createTime);
  }
}
