import type { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';

/** What has the screen to itself. */
export type Show = 'draw' | 'nextDraw' | 'rareHero' | 'battleResult';

export enum ShowPhase {
  /** Requested, or its animation plays before the result opens. */
  Preparing,
  /** The same, but it takes so long that the player may tap again. */
  Late,
  /** The result unfolds, and takes no taps but those that end it. */
  Revealing,
  /** The player looks at the result, and may tap its buttons. */
  Revealed,
}

/** One part of a show often follows another one: a draw its request, a new draw the last one. */
const PAUSE_MS = 500;

/**
 * The great moments belong to themselves: nothing that comes unasked may cover them, or give their result away. Notices
 * of tasks and the news strip wait until the show is over; toasts and windows with prizes until the player could tap
 * again; automatic pop-ups until its windows have closed. Invitations and applications don't wait: their time runs out.
 */
export class ScreenShow {
  /** `view` was on top when the phase began. */
  private static readonly phases = new Map<Show, { phase: ShowPhase; view: AView | null }>();
  private static readonly waiting = new Set<() => void>();
  private static isPausing = false;

  /** Notices of tasks and the news strip wait. */
  static get isOn(): boolean {
    return ScreenShow.isPlaying || ScreenShow.isPausing;
  }

  /**
   * Toasts wait, too: no tap can have caused them. So do prizes. But an accepted invitation may have led the player to
   * another window, where they go on.
   */
  static get isWithoutTaps(): boolean {
    // While the top view closes, there is none.
    const isOnTop = (view: AView | null): boolean => !ViewMgr.view || ViewMgr.view === view;
    return [...ScreenShow.phases.values()].some(
      ({ phase, view }) => phase === ShowPhase.Preparing || (phase === ShowPhase.Revealing && isOnTop(view)),
    );
  }

  /** Automatic pop-ups wait. Each window that closes lets them look again. */
  static get isPlaying(): boolean {
    return ScreenShow.phases.size > 0;
  }

  static enter(show: Show, phase: ShowPhase): void {
    if (ScreenShow.phases.get(show)?.phase === phase) return;
    ScreenShow.phases.set(show, { phase, view: ViewMgr.view });
    ScreenShow.changed();
  }

  static end(show: Show): void {
    if (!ScreenShow.phases.delete(show)) return;
    ScreenShow.isPausing = true;
    timers.once(PAUSE_MS, ScreenShow, ScreenShow.endPause);
    ScreenShow.changed();
  }

  /** Gives a show whose result has not opened more time. */
  static delay(show: Show): void {
    if (ScreenShow.phases.get(show)?.phase === ShowPhase.Preparing) ScreenShow.enter(show, ShowPhase.Late);
  }

  /** Ends a show whose result has not opened. */
  static cancel(show: Show): void {
    const current = ScreenShow.phases.get(show);
    if (current && current.phase < ShowPhase.Revealing) ScreenShow.end(show);
  }

  /** Runs a function once, at the next change, but not after a logout. It looks again whether it must wait. */
  static atNextChange(run: () => void): void {
    ScreenShow.waiting.add(run);
  }

  static clear(): void {
    timers.clearAll(ScreenShow);
    ScreenShow.phases.clear();
    ScreenShow.waiting.clear();
    ScreenShow.isPausing = false;
  }

  private static endPause(): void {
    // The next part may still be loading.
    if (ViewMgr.preViewUrl.size) {
      timers.once(PAUSE_MS, ScreenShow, ScreenShow.endPause);
      return;
    }
    ScreenShow.isPausing = false;
    ScreenShow.changed();
  }

  private static changed(): void {
    const runs = [...ScreenShow.waiting];
    ScreenShow.waiting.clear();
    for (const run of runs) run();
  }
}
