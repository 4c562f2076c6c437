import { ActivityNoticeData } from '#app/data/ActivityNoticeData';
import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { QiriData } from '#app/data/QiriData';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';

/** A button's countdown; hidden without a text. */
export interface Clock {
  text: string;
  colour?: Colour;
  /** The button's picture, where the event brings its own. */
  icon?: string;
  /** The countdown has ended for good. */
  isOver?: boolean;
}

interface Colour {
  fill: string;
  line: string;
}

const GREEN: Colour = { fill: '#7dff48', line: '#2a2a2a' };
const AMBER: Colour = { fill: '#ffaf02', line: '#4e0808' };

/** An event is counted down from half an hour before it begins. */
const AHEAD = 1800;

/** Days, hours and minutes until a moment in server seconds. */
export function timeLeft(end: number): Clock {
  const left = end - TimeUtils.getServerTime();
  return left > 0 ? { text: TimeUtils.format2(left), colour: GREEN } : { text: '', isOver: true };
}

/** Functions whose button counts in a way of its own. */
export const CLOCKS: Partial<Record<number, () => Clock>> = {
  [EFuncType.ActivityNotice]() {
    const now = TimeUtils.getServerTime();
    const notices = ActivityNoticeData.msgActivityNotice;
    if (!notices) return { text: '' };
    const notice = notices.find(({ rTime, eTime }) => rTime <= now && now <= eTime);
    if (!notice) return { text: '', icon: iconOf(EFuncType.ActivityNotice) };
    const icon = PathMgr.getActivityIcon(notice.icon);
    const ahead = notice.sTime - now;
    const left = notice.eTime - now;
    if (ahead > 0) {
      const text = ahead > AHEAD ? '' : `${TimeUtils.format2(ahead, true)}后开启`;
      return { text, colour: AMBER, icon };
    }
    return { text: left > 0 ? TimeUtils.format2(left, true) : '', colour: GREEN, icon };
  },

  [EFuncType.DarkWalk]() {
    if (!DarkWalkerData.isOpen()) return { text: '', isOver: true };
    return { text: TimeUtils.format2(DarkWalkerData.getLeaveTime()), colour: GREEN };
  },

  [EFuncType.QiriTarget]() {
    const left = Math.max(0, Math.ceil((QiriData.endTime - TimeUtils.getServerTimeMill()) / 1000));
    return { text: TimeUtils.format2(left), colour: GREEN };
  },
};

function iconOf(func: EFuncType): string {
  const row = Object.values(C.MainUiBtnTempalte).find(one => one?.funId.includes(func));
  return row ? PathMgr.getActivityIcon(row.btn) : '';
}
