import type { Award } from '#app/data/reward/record';
import { ScreenShow } from '#app/manager/ScreenShow';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { SoundIds } from '#enums/sound';
import { type AwardMsg, AwardUIMsg } from './AwardUIMsg';

/** Toasts for small gains, one line each. */
export class AwardMsgTips {
  static readonly MAX_COUNT = 4;
  static readonly MSG_START_Y = 600;
  /** Oldest first. */
  static m_pQueue: AwardUIMsg[] = [];

  static tipsAwards(awards: readonly Pick<Award, 'item'>[] = [], customLb?: string): void {
    for (const { item } of awards) AwardMsgTips.tipsInfo(item.attr, item.id, item.num, customLb);
  }

  static tipsInfo(attr: number, id: number, num: number, customLb?: string): void {
    AwardMsgTips.message({ attr, id, num, ...(customLb && { customLb }) });
  }

  static message(gain: AwardMsg): void {
    if (ScreenShow.isWithoutTaps) {
      ScreenShow.atNextChange(() => AwardMsgTips.message(gain));
      return;
    }
    const line = new AwardUIMsg(gain);
    AwardMsgTips.m_pQueue.push(line);
    R.app.topLayer.addChild(line);
    AwardMsgTips.needsLayout();
    line.startTween();
    SoundUtils.play(SoundIds.Sound_2010);
  }

  /** The older lines move up, and the oldest one is removed. */
  private static needsLayout(): void {
    if (AwardMsgTips.m_pQueue.length > AwardMsgTips.MAX_COUNT) AwardMsgTips.m_pQueue[0].destroy();
    const lines = AwardMsgTips.m_pQueue;
    for (const [i, line] of lines.slice(0, -1).entries()) {
      const above = lines.length - 2 - i;
      line.resetTween(AwardMsgTips.MSG_START_Y - 10 - above * line.height, (i + 1) / lines.length);
    }
  }

  static clearQueue(): void {
    AwardMsgTips.m_pQueue = AwardMsgTips.m_pQueue.filter(line => line.isActive);
  }
  /** Drops the newest line from the queue; it stays on screen until it fades. */
  static clearLast(): void {
    AwardMsgTips.m_pQueue.pop();
  }
  /** Empties the queue; lines on screen fade by themselves. */
  static clear(): void {
    AwardMsgTips.m_pQueue = [];
  }
}
