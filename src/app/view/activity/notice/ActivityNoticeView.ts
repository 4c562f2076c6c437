import { ActivityNoticeData } from '#app/data/ActivityNoticeData';
import { ActivityNoticeModel } from '#app/model/ActivityNoticeModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { phaseOf } from './ActivityNoticeItem';

export interface ActivityNoticeView extends Nodes<'activity/activityNotice/ActivityNoticeView'> {}

/** The activity calendar: running events first, then those to come, then those that are over. */
export class ActivityNoticeView extends AView {
  protected override onCreate(): void {
    ActivityNoticeModel.ActivityNoticeDataReq();
  }

  protected override reactions(): Reactions {
    return { [EEvent.ActivityNoticeResp]: () => this.updataList() };
  }

  private updataList(): void {
    const entries = ActivityNoticeData.msgActivityNotice ?? [];
    this.activityList.array = [...entries].sort((a, b) => phaseOf(a) - phaseOf(b));
  }
}
