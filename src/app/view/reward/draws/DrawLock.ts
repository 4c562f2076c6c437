import { PopUpMgr } from '#app/manager/PopUpMgr';
import { ScreenShow, ShowPhase } from '#app/manager/ScreenShow';
import { RequestGuard } from '#core/net/RequestGuard';
import { R } from '#core/R';
import { timers } from '#engine';
import type { ProtoDef } from '#enums/ProtoDef';

const REPLY_TIMEOUT_MS = 15_000;

/**
 * Holds input during a screen's draw, and lets `ScreenShow` hold notices and pop-ups. The result window ends both. If the
 * request is refused, cut off or unanswered for 15 s, this does, and calls `onFailed`.
 */
export class DrawLock {
  /** True from the start of a draw until its reply or failure. */
  isDrawing = false;

  constructor(
    private readonly requests: readonly ProtoDef[],
    private readonly onFailed: () => void = () => {},
  ) {
    for (const id of requests) {
      RequestGuard.watch(id, this, state => {
        if (!this.isDrawing) return;
        if (state === 'waiting') timers.once(REPLY_TIMEOUT_MS, this, this.fail);
        else if (state === 'refused' || state === 'disconnected') this.fail();
      });
    }
  }

  /**
   * Fails and returns false while an earlier draw is unanswered, and after a lost answer until the client has caught up:
   * the price on the button may be out of date. With `inputMs`, input comes back by itself after that time, though the
   * draw may still bring its result.
   */
  begin(inputMs?: number): boolean {
    if (RequestGuard.isWaiting(...this.requests)) {
      this.fail();
      return false;
    }
    timers.clearAll(this);
    this.isDrawing = true;
    ScreenShow.enter('draw', ShowPhase.Preparing);
    R.app.setLayerInput(false);
    if (inputMs) timers.once(inputMs, this, this.allowEarlyInput);
    return true;
  }

  answered(): void {
    this.isDrawing = false;
    timers.clear(this, this.fail);
    // The result opens before that, if there is one.
    timers.once(REPLY_TIMEOUT_MS, this, this.endShow);
  }

  /** The draw comes to nothing. */
  fail(): void {
    timers.clearAll(this);
    this.isDrawing = false;
    this.allowInput();
    this.onFailed();
    PopUpMgr.run();
  }

  destroy(): void {
    timers.clearAll(this);
    RequestGuard.unwatch(this);
    this.allowInput();
  }

  /** The result may be on its way: prizes can open from now on, but nothing else. */
  allowEarlyInput(): void {
    R.app.setLayerInput(true);
    ScreenShow.delay('draw');
  }

  private allowInput(): void {
    R.app.setLayerInput(true);
    this.endShow();
  }

  /** An open result ends the show itself. */
  private endShow(): void {
    ScreenShow.cancel('draw');
  }
}
