import { ActivityLogicData } from '#app/data/ActivityLogicData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { EOnlineRewardType } from '#enums/activity';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface TimeGiftItem extends Nodes<'timeGift/TimeGiftItem'> {}

export interface TimeGift {
  row: Cfg<'OnlineRewardsCfg'>;
  type: EOnlineRewardType;
}

const TEXT_MINUTES = 1860002;

/** One reward for time online. */
export class TimeGiftItem extends ItemBox<TimeGift> {
  protected override dataChanged(): void {
    const { row, type } = this.item;
    const isTaken = type === EOnlineRewardType.Received;
    this.got.visible = isTaken;
    this.gift.setItemJSON(row.rewards);
    this.gift.showAsk(ActivityLogicData.getCanReceive(row.id));
    this.gName.text = L.getLanFM(TEXT_MINUTES, row.lenRequi);
    this.gName.color = isTaken ? '#a08c6c' : '#6c3a2a';
  }
}
