import { GuildModel } from '#app/model/GuildModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { GLog } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';

export interface GuildDailyRecordView extends Nodes<'guild/hall/GuildDailyRecordView'> {}

/** The hall's page of what has happened in the guild, the newest first. */
export class GuildDailyRecordView extends AView {
  override onRefresh(afterPopup?: unknown): void {
    if (!afterPopup) GuildModel.ReqGFactoinLog();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveLog]: records =>
        (this.list.array = [...(records as GLog[])].sort((a, b) => b.createTime - a.createTime)),
    };
  }
}
