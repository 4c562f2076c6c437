import { ActivityNoticeData, type CalendarEntry } from '#app/data/ActivityNoticeData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface ActivityNoticeItem extends Nodes<'activity/activityNotice/ActivityNoticeItem'> {}

/** In the order of the list. */
enum Phase {
  Running,
  Coming,
  Over,
}

const CAPTIONS = { [Phase.Running]: '前往', [Phase.Coming]: '未开启', [Phase.Over]: '已结束' };

export function phaseOf({ sTime, eTime }: CalendarEntry): Phase {
  const now = TimeUtils.getServerTime();
  if (now < sTime) return Phase.Coming;
  return now <= eTime ? Phase.Running : Phase.Over;
}

/** A row of the activity calendar. */
export class ActivityNoticeItem extends ItemBox<CalendarEntry> {
  protected override onCreate(): void {
    this.checkBtn.on('click', this, this.checkActivity);
    this.stateBtn.on('click', this, this.goActivity);
  }

  protected override dataChanged(): void {
    const entry = this.item;
    const phase = phaseOf(entry);
    this.acName.text = entry.name;
    this.resImg.src = PathMgr.getActivityIcon(entry.icon);
    this.openTime.text = [entry.sTime, entry.eTime].map(time => TimeUtils.dateFormat('hh:mm', time)).join('~');
    // From which level the player may take part.
    const closed = ActivityNoticeData.closedFunctionOf(entry);
    this.lbl_locked.text = closed ? L.getLan(closed.des) : '';
    this.rewards.show(entry.reward);
    this.stateBtn.text = CAPTIONS[phase];
    this.stateBtn.currentState = phase === Phase.Running ? ButtonState.BlueSmall : ButtonState.GraySmall;
    this.stateBtn.mouseEnabled = phase === Phase.Running;
  }

  private checkActivity(): void {
    const { namedesc, desc } = this.item;
    R.notifyView(EEvent.RulesView, { title: namedesc, content: desc });
  }

  private goActivity(): void {
    if (this.stateBtn.mouseEnabled) FuncUtils.funJump(this.item.getPath);
  }
}
