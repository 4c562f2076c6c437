import { MsgTips } from '#app/components/pop/MsgTips';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { ALL_CAMPS, CAMPS } from '#enums/camps';
import { WEEKDAYS } from '#enums/trials';
import type { MsgRelicLevelOpen } from '#formats/messages/trials';

/** The type of a weekday for which nothing is chosen. */
export const UNSET = -1;
const DAY_TYPES = [ALL_CAMPS, ...CAMPS];
export const NOT_SET_TEXT = '待设置';

const TEXT_BEFORE_MONDAY = 2201050;

export const weekdayName = (week: number): string => L.getLan(TEXT_BEFORE_MONDAY + week);
export const weekdayLetter = (week: number): string => '一二三四五六日'[week - 1];

export const iconOfType = (type: number): string =>
  type === ALL_CAMPS ? PathMgr.getHeroHaloIcon('type_all.png') : PathMgr.getHeroTeamIcon(type);

/** Shows the reason when a camp has no fights today. A list of its levels may be open since yesterday. */
export function checkOpenToday(camp: number): boolean {
  const isOpen = SuperTaskData.isOpenToday(camp);
  if (!isOpen) MsgTips.tipsError('不在开启时间内');
  return isOpen;
}

/** A copy of a stored schedule, with an entry for every weekday. */
export const wholeWeek = (stored: readonly MsgRelicLevelOpen[]): MsgRelicLevelOpen[] =>
  WEEKDAYS.map(week => ({ week, type: stored.find(day => day.week === week)?.type ?? UNSET }));

/** Applies a tap on a type in a weekday's row. The last open weekday gets the last free type by itself. */
export function toggleType(days: MsgRelicLevelOpen[], week: number, type: number): void {
  const day = days[week - 1];
  const isFree = (wanted: number): boolean => days.every(other => other.type !== wanted);
  if (day.type === type) day.type = UNSET;
  else if (isFree(type)) {
    day.type = type;
    const open = days.filter(other => other.type === UNSET);
    if (open.length === 1) open[0].type = DAY_TYPES.find(isFree)!;
  }
}
