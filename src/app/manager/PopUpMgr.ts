import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { ViewMgr } from '#core/view/ViewMgr';
import { PanelType } from '#enums/view';
import { ScreenShow } from './ScreenShow';

/** Opens its panel and returns true, or returns false if it can't open now. */
type Panel = () => boolean;

/**
 * Queue of automatic pop-ups (level-ups, rewards, offers). Shows one at a time; each feature decides whether its panel
 * can open now.
 */
export class PopUpMgr {
  private static readonly panels = new Map<PanelType, Panel>();
  private static readonly wanted = new Set<PanelType>();
  /** The kind that was tried last: the others come first the next time. */
  private static last = PanelType.None;
  private static isHeld = false;

  /** A feature's own panel. */
  static register(kind: PanelType, open: Panel): void {
    PopUpMgr.panels.set(kind, open);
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

  /** Blocks pop-ups until a view closes or the lock is opened. */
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

  private static run(): void {
    if (PopUpMgr.isHeld || ScreenShow.isOpen) return;
    const kind = PopUpMgr.inTurn().find(PopUpMgr.tryPanel);
    // No view is open whose closing would unlock the queue.
    if (kind !== undefined && ViewMgr.isNoPopView) PopUpMgr.openLock();
  }

  /** Tries to open a panel, and locks the queue until it closes. */
  private static tryPanel(kind: PanelType): boolean {
    PopUpMgr.last = kind;
    PopUpMgr.wanted.delete(kind);
    PopUpMgr.isHeld = true;
    if (PopUpMgr.panels.get(kind)!()) return true;
    PopUpMgr.wanted.add(kind);
    PopUpMgr.isHeld = false;
    return false;
  }

  /** The wanted kinds, from the one behind the last. */
  private static inTurn(): PanelType[] {
    const kinds = [...PopUpMgr.wanted].sort((a, b) => a - b);
    return [...kinds.filter(kind => kind > PopUpMgr.last), ...kinds.filter(kind => kind <= PopUpMgr.last)];
  }
}

ports.popUps = PopUpMgr;
