import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { NoticeType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { RotateNotice } from '#formats/messages/chat';

/** The plays of a notice that are still to come. */
export interface MarqueeEntry {
  noticeId: number;
  type: NoticeType;
  content: string;
  remainTimes: number;
  /** In seconds. */
  playInterval: number;
  /** Of the next play, in seconds. */
  startTime: number;
  /** The lower level plays first. */
  level: number;
}

/** Chat notices play after those of the back office. */
const CHAT_LEVEL = 10_000;

/** Turns the server's notices into entries of the scrolling bar. */
export class NoticeModel extends AModel {
  static register(): void {
    NoticeModel.addProto(ProtoDef.GetNotices, ProtoDef.AddNewNotice, ProtoDef.RemoveNotice);
  }

  static getAllNotice(): void {
    NoticeModel.sendMsg(ProtoDef.GetNotices);
  }

  static GetNotices({ notices }: Reply<ProtoDef.GetNotices>): void {
    playMarquee(notices.filter(hasPlaysLeft).map(notice => createNoticeData(notice, getPlayTimes(notice))));
  }

  static AddNewNotice({ notice }: Reply<ProtoDef.AddNewNotice>): void {
    if (notice.type !== NoticeType.BackOffice) playMarquee([createNoticeData(notice)]);
    else if (hasPlaysLeft(notice)) playMarquee([createNoticeData(notice, getPlayTimes(notice))]);
  }

  static RemoveNotice({ noticeId }: Reply<ProtoDef.RemoveNotice>): void {
    R.notifyView(EEvent.Notice_Remove, noticeId);
  }

  static addChatNotice(content: string, startTime: number, priority = 0): void {
    const level = CHAT_LEVEL + priority;
    playMarquee([createNoticeData({ noticeId: 0, type: NoticeType.Chat, content, startTime, playTimes: 1, level })]);
  }
}

/** The plays that lie in the past. */
function getPlayTimes({ startTime, playInterval }: RotateNotice): number {
  const age = TimeUtils.getServerTime() - startTime;
  if (age <= 0) return 0;
  return playInterval ? Math.floor(age / playInterval) + 1 : 1;
}

const hasPlaysLeft = (notice: RotateNotice): boolean => notice.playTimes > getPlayTimes(notice);

function createNoticeData(notice: RotateNotice, played = 0): MarqueeEntry {
  const { noticeId, type, content, playTimes, playInterval = 0, startTime, level = 0 } = notice;
  return {
    noticeId,
    type,
    // A default notice has parameters, but no text to put them into.
    content: type === NoticeType.Default ? '' : content,
    remainTimes: Math.max(1, playTimes - played),
    playInterval,
    startTime: startTime + played * playInterval,
    level,
  };
}

/** No entries at all empty the bar. */
const playMarquee = (entries: MarqueeEntry[]): void => R.notifyView(EEvent.Notice_Play, entries);
