import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import type { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { PanelType } from '#enums/view';
import { ScreenShow } from './ScreenShow';

/** Opens its panel and returns true, or returns false if it can't open now. */
type Panel = () => boolean;

/**
 * Queue of the windows that open by themselves. Automatic ones (level-ups, offers) wait for a free screen; prizes, which
 * the player has just won, wait only for what they would interrupt. Each feature decides whether its panel can open now.
 * The view stack runs the queue whenever a view has opened or closed.
 */
export class PopUpMgr {
  private static readonly panels = new Map<PanelType, Panel>();
  private static readonly prizes = new Set<PanelType>();
  private static readonly wanted = new Set<PanelType>();
  /** The kind that was tried last: the others come first the next time. */
  private static last = PanelType.None;
  /** The automatic pop-up that was opened last. */
  private static shown: ViewInfo | undefined;
  /** Automatic pop-ups wait until a view closes. */
  private static isHeld = false;

  /** A feature's own panel. */
  static register(kind: PanelType, open: Panel): void {
    PopUpMgr.panels.set(kind, open);
  }
  /** A panel that shows what the player has just won. */
  static registerPrize(kind: PanelType, open: Panel): void {
    PopUpMgr.prizes.add(kind);
    PopUpMgr.register(kind, open);
  }

  static addPopPanel(kind: PanelType): void {
    if (!PopUpMgr.panels.has(kind)) {
      sayError('无此面板配置', PanelType[kind]);
      return;
    }
    PopUpMgr.wanted.add(kind);
    PopUpMgr.run();
  }
  static removePop(kind: PanelType): void {
    PopUpMgr.wanted.delete(kind);
  }

  /** Blocks automatic pop-ups until a view closes or the lock is opened. */
  static setLock(): void {
    PopUpMgr.isHeld = true;
  }
  static openLock(): void {
    PopUpMgr.isHeld = false;
    PopUpMgr.run();
  }
  /** The next to open is again the first kind. */
  static clearIndex(): void {
    PopUpMgr.last = PanelType.None;
  }

  static clear(): void {
    PopUpMgr.wanted.clear();
    PopUpMgr.clearIndex();
    PopUpMgr.isHeld = false;
  }

  /** Nothing may open now: a view is loading, or a battle or a draw's animation runs. */
  static get isBusy(): boolean {
    const isFighting = ports.battle.isInBattle && !ViewMgr.isHaveView('BattleResult');
    return ViewMgr.preViewUrl.size > 0 || isFighting || ScreenShow.isWithoutTaps;
  }

  /** Opens the next panel that may open now. */
  static run(): void {
    if (PopUpMgr.isBusy) return;
    const kind = PopUpMgr.inTurn().filter(PopUpMgr.mayOpen).find(PopUpMgr.tryPanel);
    // It opened nothing whose closing would run the queue.
    if (kind !== undefined && ViewMgr.isNoPopView) PopUpMgr.run();
  }

  /** For a prize only the top view counts: the player has gone on from those below. */
  private static mayOpen(this: void, kind: PanelType): boolean {
    const isPrize = PopUpMgr.prizes.has(kind);
    return isPrize ? !ViewMgr.view || ViewMgr.view.purpose === 'window' : PopUpMgr.isScreenFree;
  }

  private static get isScreenFree(): boolean {
    if (PopUpMgr.isHeld || ScreenShow.isPlaying || ports.battle.isInBattle) return false;
    return ViewMgr.openViews.every(({ purpose, viewInfo }) => purpose === 'window' && viewInfo !== PopUpMgr.shown);
  }

  private static tryPanel(this: void, kind: PanelType): boolean {
    PopUpMgr.last = kind;
    PopUpMgr.wanted.delete(kind);
    const isOpen = PopUpMgr.panels.get(kind)!();
    if (!isOpen) PopUpMgr.wanted.add(kind);
    else if (!PopUpMgr.prizes.has(kind)) {
      PopUpMgr.shown = [...ViewMgr.preViewUrl.values()].at(-1);
      PopUpMgr.isHeld = PopUpMgr.shown !== undefined;
    }
    return isOpen;
  }

  /** The wanted kinds, from the one behind the last. */
  private static inTurn(): PanelType[] {
    const kinds = [...PopUpMgr.wanted].sort((a, b) => a - b);
    return [...kinds.filter(kind => kind > PopUpMgr.last), ...kinds.filter(kind => kind <= PopUpMgr.last)];
  }
}

ports.popUps = PopUpMgr;
