import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { ViewMgr } from '#core/view/ViewMgr';
import { PanelType } from '#enums/view';

/** Opens its panel and says yes, or says that it can't be now. */
type Panel = () => boolean;

/**
 * Lets open what nobody asked for: new levels, rewards, offers. One panel at a time, the next one when that has
 * closed. Each feature says by itself whether its panel can open now.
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

  /** Nothing opens until a view closes, or somebody lets it. */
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
    if (PopUpMgr.isHeld) return;
    const kind = PopUpMgr.inTurn().find(PopUpMgr.tryPanel);
    // Without a view none would close, and let the next panel follow.
    if (kind !== undefined && ViewMgr.isNoPopView) PopUpMgr.openLock();
  }

  /** Holds the others until it has closed. */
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
