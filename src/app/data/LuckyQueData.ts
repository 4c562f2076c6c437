import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { ActivityNoticeData } from './ActivityNoticeData';

export const QUESTION_COUNT = 10;
const WHOLE = 10_000;

/** The lucky quiz: its announced start, and the current question. */
export class LuckyQueData {
  static data: Reply<ProtoDef.onTopicQuizInfo> | null = null;
  /** In seconds; 0 until it is announced. */
  static starTime = 0;

  static readonly clear = fresh(LuckyQueData);

  /** The four answers' shares of the picks, in ten-thousandths. The last takes the remainder. Empty without picks. */
  static getRatio(): number[] {
    const counts = LuckyQueData.data?.answerNum ?? [];
    const total = counts.reduce((sum, count) => sum + count, 0);
    if (!total) return [];
    const [a, b, c] = [0, 1, 2].map(i => Math.trunc((WHOLE * (counts[i] ?? 0)) / total));
    return [a, b, c, WHOLE - a - b - c];
  }

  /** By the calendar. Without it only the server knows. */
  static get isRunning(): boolean {
    const entry = findCalendarEntry();
    const now = TimeUtils.getServerTime();
    return !entry || (entry.sTime <= now && now <= entry.eTime);
  }

  /** Without the calendar only the server can check this, so the window may open. */
  static mayOpen(): boolean {
    const entry = findCalendarEntry();
    if (!entry) return true;
    const now = TimeUtils.getServerTime();
    const { data, starTime, isRunning } = LuckyQueData;
    if (!data || !starTime) return isRunning;
    if (now < starTime) return false;
    // Whoever missed today's notice still holds the last question of an earlier quiz.
    const isOver = data.currNum === QUESTION_COUNT && data.endTime >= Math.max(starTime, entry.sTime);
    return now <= data.endTime || (isRunning && !isOver);
  }
}

const findCalendarEntry = () =>
  ActivityNoticeData.msgActivityNotice?.find(({ getPath }) => getPath === Number(EEvent.LuckyQueOpen));
