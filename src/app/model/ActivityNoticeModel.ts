import { ActivityNoticeData } from '#app/data/ActivityNoticeData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** The message of the activity calendar. */
export class ActivityNoticeModel extends AModel {
  static register(): void {
    ActivityNoticeModel.addProto(ProtoDef.ActivityNoticeDataResp);
  }

  static ActivityNoticeDataReq(): void {
    ActivityNoticeModel.sendMsg(ProtoDef.ActivityNoticeDataResp);
  }

  static ActivityNoticeDataResp(body: Reply<ProtoDef.ActivityNoticeDataResp>): void {
    ActivityNoticeData.setData(body);
    R.notifyView(EEvent.ActivityNoticeResp);
  }
}
