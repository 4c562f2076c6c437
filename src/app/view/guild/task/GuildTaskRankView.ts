import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { ownRowOf } from '../comp/ranks';

export interface GuildTaskRankView extends Nodes<'guild/task/GuildTaskRankView'> {}

const TEXT_UNRANKED = 3000018;

/** The tab with today's damage to the mission boss. */
export class GuildTaskRankView extends AView {
  protected override onCreate(): void {
    GuildBossModel.ReqMissionInfo();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveTaskInfo];
  }

  override handleMessage(): void {
    const ranks = GuildTaskData.getTaskRanks();
    const own = ownRowOf(ranks);
    this.list.update(ranks);
    this.lbl_hurt.text = AUtils.numberFormat(own?.hurt ?? 0);
    this.lbl_rank.text = own?.rank ?? L.getLan(TEXT_UNRANKED);
    this.lbl_rank.color = own ? '#00a20b' : '#ec2c18';
  }
}
