import { C } from '#core/config/C';
import { LocalData } from '#core/utils/LocalData';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { GProp } from '#formats/messages/props';
import { listedActivities } from '../activityList';

/** The state of a prop's red point. */
export enum Mark {
  /** It shows. */
  Shown = 1,
  /** It was seen. */
  Seen = 9999,
}
/** By a prop's id; nothing before the bag has listed it. */
export type Marks = Record<number, Mark | undefined>;

/** When a prop gets a red point. */
enum RedPoint {
  New = 1,
  Always = 2,
  Daily = 3,
}

/** All players of a device share it. */
const dayKey = (propId: number): string => `prop_${propId}`;
const wasShownToday = (propId: number): boolean => {
  const time = Number(LocalData.getData(dayKey(propId)));
  return time > 0 && TimeUtils.isSameDay(time);
};

interface Use {
  actId?: number;
}

/** No red point for an expired prop, or one whose activity is closed. */
export function isCheckRed({ propId, overDueTime }: GProp): boolean {
  if (overDueTime && overDueTime < TimeUtils.getServerTime()) return false;
  const uses = (C.PropCfg[propId]?.value ?? []) as Use[];
  return !uses.length || uses.some(({ actId }) => !actId || listedActivities.has(actId));
}

/** The next mark of a prop, each time the bag lists it. */
export function nextMark(propId: number, mark: Mark | undefined): Mark {
  switch (C.PropCfg[propId]?.redPoint) {
    case RedPoint.New:
      return mark ? Mark.Seen : Mark.Shown;
    case RedPoint.Always:
      return mark ?? Mark.Shown;
    case RedPoint.Daily:
      if (mark || wasShownToday(propId)) return Mark.Seen;
      LocalData.setData(dayKey(propId), TimeUtils.getServerTime());
      return Mark.Shown;
    default:
      return Mark.Seen;
  }
}

/** Whether a listing would show a point now. `withShown` counts a point that shows already, though it goes next. */
export function isRed(propId: number, mark: Mark | undefined, withShown: boolean): boolean {
  switch (C.PropCfg[propId]?.redPoint) {
    case RedPoint.New:
      return !mark || (withShown && mark === Mark.Shown);
    case RedPoint.Always:
      return mark !== Mark.Seen;
    case RedPoint.Daily:
      return mark === Mark.Shown || (!mark && !wasShownToday(propId));
    default:
      return false;
  }
}
