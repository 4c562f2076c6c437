import { VipData } from '#app/data/VipData';
import { VipModel } from '#app/model/VipModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface VipLog extends Nodes<'vip/VipLog'> {}

/** The server's log of changes to the VIP experience. */
export class VipLog extends AView {
  protected override onCreate(): void {
    VipModel.VipIntegralDataReq();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.msgVipExpUpdate];
  }

  /** An empty reply never takes rows away. */
  override handleMessage(): void {
    const log = VipData.msgVipIntegral;
    if (log.length || !this.list_log.array.length) this.list_log.array = log;
  }
}
