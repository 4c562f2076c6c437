import { ScreenShow } from '#app/manager/ScreenShow';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { tweens } from '#engine';
import { type MsgData, MsgKind, UIMsg } from './UIMsg';

/** Toasts: short messages that rise near the middle of the screen, above all views. */
export class MsgTips {
  /** The most toasts at once. */
  static readonly MAX_COUNT = 4;
  /** Where the stack of toasts begins. */
  static readonly MSG_START_Y = 600;
  static readonly INFO_COLOR = '#41E62E';
  static readonly ERR_COLOR = '#F42B2B';
  /** Oldest first. */
  static m_pQueue: UIMsg[] = [];

  static tipsInfo(text: string, colour = MsgTips.INFO_COLOR): void {
    MsgTips.message(MsgKind.Standard, { lbl1_msg: text, lbl1_color: colour });
  }

  static tipsError(text: string, colour = MsgTips.ERR_COLOR): void {
    MsgTips.message(MsgKind.Standard, { lbl1_msg: text, lbl1_color: colour });
  }

  static tipsInfo2Tag(textId: string | number): void {
    MsgTips.tipsInfo(L.getLan(textId));
  }

  static tipsError2Tag(textId: string | number): void {
    MsgTips.tipsError(L.getLan(textId));
  }

  static alog(text = 'debug'): void {
    MsgTips.message(MsgKind.Debug, { lbl1_msg: text, lbl1_color: MsgTips.INFO_COLOR });
  }

  static message(kind: MsgKind, data: MsgData): void {
    if (ScreenShow.isWithoutTaps) {
      ScreenShow.atNextChange(() => MsgTips.message(kind, data));
      return;
    }
    const toast = new UIMsg(kind, data);
    MsgTips.m_pQueue.push(toast);
    R.app.topLayer.addChild(toast);
    MsgTips.needsLayout();
    if (kind === MsgKind.Standard) {
      toast.startTween();
      return;
    }
    toast.visible = true;
    tweens.clearAll(toast);
  }

  /** Makes room for the newest: the others move up. */
  private static needsLayout(): void {
    MsgTips.dropGone();
    if (MsgTips.m_pQueue.length > MsgTips.MAX_COUNT) MsgTips.m_pQueue.shift()!.destroy();
    const count = MsgTips.m_pQueue.length;
    for (const [k, toast] of MsgTips.m_pQueue.entries()) {
      if (toast.isDisappearing) continue;
      const slot = MsgTips.MSG_START_Y - (count - 1 - k) * toast.height + toast.height - 10;
      toast.resetTween(slot, (k + 1) / count);
    }
  }

  static dropGone(): void {
    MsgTips.m_pQueue = MsgTips.m_pQueue.filter(toast => toast.isActive);
  }

  /** Empties the queue; toasts on screen fade by themselves. */
  static clear(): void {
    MsgTips.m_pQueue = [];
  }
}
