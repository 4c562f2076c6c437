import { MsgTips } from '#app/components/pop/MsgTips';
import { HangUpData } from '#app/data/HangUpData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { HangUpModel } from '#app/model/HangUpModel';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import { PanelType } from '#enums/view';

const TEXT_TOO_EARLY = 3000038;

/** Claims the idle earnings, even if the device's clock is ahead of the server's. */
export function collect(): void {
  const { hangupTime } = HangUpData;
  if (!hangupTime) return;
  if (hangupTime > 0 && hangupTime < setting(Setting.IdleUnitSeconds)) {
    MsgTips.tipsError2Tag(TEXT_TOO_EARLY);
    return;
  }
  // What was earned is listed by the stage that is looked at, so that must be the one where the heroes are.
  R.notifyView(EEvent.refreshHu, { isReset: true });
  HangUpModel.doHangUpGiveCoin();
  HangUpData.isPopHangUp = false;
  HangUpData.dropHangUpTime = hangupTime;
  // The full-store pop-up is no longer needed.
  PopUpMgr.removePop(PanelType.HangUpPop);
}
