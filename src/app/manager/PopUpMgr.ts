import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { ViewMgr } from '#core/view/ViewMgr';
import { PanelType } from '#enums/view';
import { ScreenShow } from './ScreenShow';

/** Opens its panel and returns true, or returns false if it can't open now. */
type Panel = () => boolean;

/**
 * Queue of automatic pop-ups (level-ups, rewards, offers). Shows one at a time, and none during a battle or a draw; each
 * feature decides whether its panel can open now. The view stack runs the queue whenever a view has opened or closed.
 */
export class PopUpMgr {
  private static readonly panels = new Map<PanelType, Panel>();
  private static readonly wanted = new Set<PanelType>();
  /** The kind that was tried last: the others come first the next time. */
  private static last = PanelType.None;
  /** The scene of the panel that was opened last. */
  private static shown = '';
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
    PopUpMgr.shown = '';
    PopUpMgr.isHeld = false;
  }

  /** Opens the next panel, if the screen is free for it. */
  static run(): void {
    if (PopUpMgr.isHeld || ScreenShow.isPlaying || ports.battle.isInBattle || PopUpMgr.isCovering) return;
    const kind = PopUpMgr.inTurn().find(PopUpMgr.tryPanel);
    // No view is open whose closing would unlock the queue.
    if (kind !== undefined && ViewMgr.isNoPopView) PopUpMgr.openLock();
  }

  /** Whether a panel would cover the last one, a reward, a question or what still loads. */
  private static get isCovering(): boolean {
    const { view, panels, preViewUrl } = ViewMgr;
    const open = view ? [view, ...panels] : panels;
    return preViewUrl.size > 0 || open.some(each => each.purpose !== 'window' || each.viewInfo?.url === PopUpMgr.shown);
  }

  /** Tries to open a panel, and locks the queue until it closes. */
  private static tryPanel(kind: PanelType): boolean {
    PopUpMgr.last = kind;
    PopUpMgr.wanted.delete(kind);
    PopUpMgr.isHeld = true;
    if (PopUpMgr.panels.get(kind)!()) {
      PopUpMgr.shown = [...ViewMgr.preViewUrl].at(-1) ?? '';
      return true;
    }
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
