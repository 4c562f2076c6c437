import { type Handler, isWhole, later, Node, openScene, type Pointer, subjects, TextInput, tweens } from '#engine';
import { idle } from '#engine/input/near';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import { AView } from '../base/AView';
import { alog, sayError } from '../common/log';
import { OpeningRequests } from '../net/OpeningRequests';
import { ports } from '../ports';
import { R } from '../R';
import { SoundUtils } from '../utils/SoundUtils';
import { fitView, placeView, springUp } from './fitting';
import { hides, insists, isFull, isLight, modeOf } from './modes';
import { refresh } from './refresh';
import { ScreenUpdate } from './ScreenUpdate';
import type { ViewInfo } from './ViewInfo';
import { ViewMask } from './ViewMask';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MenuVisible]: boolean;
    [EEvent.MainTopUpVisible]: boolean;
    [EEvent.MenuTopVisible]: boolean;
  }
}

/** Whether the same view is already loading. Tab pages and modal views (`insists`) may load twice. */
const isRepeated = ({ viewname, url, insists }: ViewInfo): boolean =>
  viewname === 'ViewInfo' && !insists && ViewMgr.preViewUrl.has(url);

/** Whether a tap beside the view closes it. */
const isLeftBeside = (top: AView | null): top is AView => Boolean(top?.closesBeside && !insists(top));

const SUBJECT_KINDS = {
  window: 'plain',
  dialog: 'plain',
  reward: 'reward',
  result: 'result',
  question: 'decision',
} as const;
const TEXT_FAILED = '界面加载失败，请重试';

/** The stack of opened views: one top view, the covered ones below it, and the mask that follows the top. */
export class ViewMgr {
  /** The top view. */
  static view: AView | null = null;
  private static m_pPanels: AView[] = [];
  /** What the last closing view has uncovered, and the player knows: a view, or the main screen. */
  private static uncovered: AView | null = null;
  private static m_pMask: ViewMask | null = null;

  /** The records of the scenes being loaded, by URL. A second request for one of them is dropped. */
  static readonly preViewUrl = new Map<string, ViewInfo>();
  /** Runs after each view is added or brought to the top. A one-shot handler is cleared before it runs. */
  static addHandler: Handler | null = null;

  /** The covered views, bottom first. */
  static get panels(): readonly AView[] {
    return ViewMgr.m_pPanels;
  }
  /** All views of the stack, bottom first. */
  static get openViews(): AView[] {
    return ViewMgr.view ? [...ViewMgr.m_pPanels, ViewMgr.view] : [...ViewMgr.m_pPanels];
  }
  /** Whether a tap on the mask may close the top view. Each view decides for itself: `AView.closesBeside`. */
  static get IsClickMaskClose(): boolean {
    return ViewMgr.view?.closesBeside ?? true;
  }
  static get mask(): ViewMask {
    if (!ViewMgr.m_pMask) {
      ViewMgr.m_pMask = new ViewMask();
      ViewMgr.m_pMask.on('click', ViewMgr, ViewMgr.onMaskClick);
      idle.set(ViewMgr, () => !isLeftBeside(ViewMgr.view));
    }
    return ViewMgr.m_pMask;
  }

  // --- Opening -----------------------------------------------------------------------------

  /** Opens the view that the record names, or brings an open one of that name to the top. */
  static popView(record: ViewInfo, complete?: Handler | null): void {
    if (record.viewname === 'ViewInfo') SoundUtils.isPlayBtnSound = false;
    const open = record.name ? (R.app.popLayer.childNamed(record.name) as AView | undefined) : undefined;
    if (open) {
      open.viewInfo = record;
      const reopen = () => {
        open.onShow(record);
        ViewMgr.setViewTop(open);
      };
      ViewMgr.attempt(open, reopen);
      ViewMgr.runAddHandler();
      return;
    }
    if (isRepeated(record)) return;
    ViewMgr.preViewUrl.set(record.url, record);
    const loading = ViewMgr.run;
    openScene(record.url, ViewMgr, view => {
      // A view that was requested before a logout is discarded.
      if (loading !== ViewMgr.run) view?.destroy();
      else if (view instanceof AView) {
        const isOpen = view.open(record);
        complete?.run(isOpen ? view : null);
      } else ViewMgr.onLoadFailed(record, complete);
    });
  }

  /** Counts the logouts. */
  private static run = 0;

  private static onLoadFailed(record: ViewInfo, complete?: Handler | null): void {
    ViewMgr.preViewUrl.delete(record.url);
    if (record.insists) {
      ViewMgr.popView(record, complete);
      return;
    }
    ports.toasts.tipsError(TEXT_FAILED);
    complete?.run(null);
    ViewMgr.runAddHandler();
    ports.popUps.openLock();
    ViewMgr.startWaitingGuide();
  }

  /**
   * Runs what shows a view, or a page of a tabbed window. If that throws, the view is removed, because it might have no
   * way out, and the result is false.
   */
  static attempt(view: AView, show: () => void): boolean {
    try {
      show();
      return true;
    } catch (reason) {
      sayError('a view failed as it opened', view.viewInfo?.url, reason);
      ports.toasts.tipsError(TEXT_FAILED);
      if (modeOf(view) === PopEnum.Null) ViewMgr.removePanel(view);
      else ViewMgr.closeView(view);
      return false;
    }
  }

  /** Makes a view the top view. A view calls it when it is opened. False if the view failed, and is closed again. */
  static addView(view: AView, mode: PopEnum = PopEnum.Comm): boolean {
    ViewMgr.preViewUrl.delete(view.viewInfo?.url ?? '');
    if (mode === PopEnum.Null) {
      // It lies outside the stack, so its closing is not reported.
      ports.popUps.run();
      ViewMgr.startWaitingGuide();
      ViewMgr.runAddHandler();
      return true;
    }
    if (!ViewMgr.attempt(view, () => ViewMgr.showOnTop(view, mode))) {
      ViewMgr.runAddHandler();
      return false;
    }
    const sound = view.viewInfo?.soundId ?? 0;
    if (sound > 0) SoundUtils.play(sound);
    view.doGuideStep('open');
    ViewMgr.checkChatIcon();
    ViewMgr.runAddHandler();
    R.notifyView(EEvent.AddNewView);
    const above = insists(view) ? undefined : ViewMgr.m_pPanels.find(insists);
    if (above) ViewMgr.setViewTop(above);
    ports.popUps.run();
    return true;
  }

  /** The view is created as it joins the stage. */
  private static showOnTop(view: AView, mode: PopEnum): void {
    const below = ViewMgr.lastOfKind(view);
    if (below) below.coveredRequests = OpeningRequests.all(part => part instanceof Node && below.contains(part));
    ViewMgr.coverTop(mode);
    ViewMgr.view = view;
    if (isFull(mode)) {
      ViewMgr.hideMenus();
      // Without the page of its first tab it would be an empty ground. A battle has a curtain, which moves.
      if (!ports.battle.isInBattle) R.app.stage.await(() => !ViewMgr.preViewUrl.size && isWhole(view));
    }
    R.app.popLayer.addChild(view);
    const closesBeside = mode !== PopEnum.Small && view.closesBeside && !insists(view);
    if (mode === PopEnum.Comm || (isLight(mode) && closesBeside)) view.showWayOut(mode);
    ViewMgr.resize(view);
    if (!isFull(mode) && mode !== PopEnum.FullTips) springUp(view);
    ViewMgr.showMask(true);
  }

  /** Opens the next screen of a chain, also if this one has failed: otherwise it would open over a later one. */
  static runAddHandler(): void {
    const handler = ViewMgr.addHandler;
    if (handler?.once) ViewMgr.addHandler = null;
    handler?.run();
  }

  /** Moves the top view to the covered ones, and hides it if a view of the new mode covers it. */
  private static coverTop(mode: PopEnum): void {
    // On a page, the focused input is a DOM element, which would lie over the new view.
    TextInput.current?.blur();
    const top = ViewMgr.view;
    if (!top) return;
    if (hides(mode, top)) top.visible = false;
    ViewMgr.m_pPanels.push(top);
  }

  static setViewTop(view: AView): void {
    ViewMgr.m_pPanels = ViewMgr.m_pPanels.filter(panel => panel.hashCode !== view.hashCode);
    const mode = modeOf(view);
    if (view !== ViewMgr.view) {
      ViewMgr.coverTop(mode);
      ViewMgr.view = view;
    }
    ViewMgr.uncover(view);
    R.app.popLayer.addChild(view);
    ViewMgr.showMask();
    refresh(view);
    if (isFull(mode)) ViewMgr.hideMenus();
    ViewMgr.checkChatIcon();
  }

  // --- Closing -----------------------------------------------------------------------------

  /** Closes one view, the top one by default. A modal view (`insists`) closes only when it is passed. */
  static history(view?: AView | null): void {
    const top = ViewMgr.view;
    if (!view && top && insists(top)) return;
    ViewMgr.closeView(view ?? top);
  }

  private static closeView(view: AView | null): void {
    if (!view || view.$isClosed || modeOf(view) === PopEnum.FULLMAP) return;
    if (view === ViewMgr.view) {
      ViewMgr.view = null;
      ViewMgr.removePanel(view);
      // A hook of the closing view may have opened another one.
      if (!ViewMgr.view) ViewMgr.view = ViewMgr.uncovered = ViewMgr.m_pPanels.pop() ?? null;
      ViewMgr.showView();
    } else {
      ViewMgr.m_pPanels = ViewMgr.m_pPanels.filter(panel => panel !== view);
      ViewMgr.removePanel(view);
    }
    ViewMgr.showMask(true);
    ViewMgr.onViewClosed();
    const requests = ViewMgr.lastOfKind(view)?.coveredRequests.splice(0);
    if (requests?.length) ScreenUpdate.start(requests);
  }

  /** Closes all views. Without `force`, full maps and modal views (`insists`) stay. */
  static close(force = false): void {
    const top = ViewMgr.view;
    if (!top) return;
    const stays = (view: AView) => !force && (modeOf(view) === PopEnum.FULLMAP || insists(view));
    const all = [top, ...ViewMgr.m_pPanels];
    ViewMgr.m_pPanels = [...ViewMgr.m_pPanels, top].filter(stays);
    const last = ViewMgr.m_pPanels.pop() ?? null;
    ViewMgr.view = ViewMgr.uncovered = last;
    // A closing view may close another one: a battle's result closes the battle.
    for (const view of all) if (!stays(view) && !view.$isClosed) ViewMgr.removePanel(view);
    // A hook of a closing view may have opened another one.
    if (last === ViewMgr.view) ViewMgr.showView();
    ViewMgr.showMask(ViewMgr.view !== null);
    ViewMgr.onViewClosed(force);
  }

  private static removePanel(view: AView): void {
    const url = view.viewInfo?.url;
    try {
      view.destroyAll();
    } catch (reason) {
      // An error in a clean-up hook must not leave this view, or the others, open.
      sayError('a view failed as it closed', url, reason);
      view.destroy();
    }
    alog('view remove', url);
    view.doGuideStep('close');
  }

  /** Shows it, and lets it take taps. Those beside its parts still reach the mask. */
  private static uncover(view: AView): void {
    view.visible = true;
    view.alpha = 1;
    view.mouseEnabled ||= null;
  }

  private static showView(): void {
    const view = ViewMgr.view;
    if (!view) return;
    tweens.clearAll(view);
    ViewMgr.uncover(view);
    try {
      refresh(view);
    } catch (reason) {
      // It shows what it showed before.
      sayError('a view failed as it came to the top again', view.viewInfo?.url, reason);
    }
    // Also the one that this window hid as it opened.
    const below = ViewMgr.m_pPanels.at(-1);
    if (below && !isFull(modeOf(view))) below.visible = true;
  }

  /** Shows what the closed view has hidden: views below others, and the main screen if none fills the stage. */
  private static showBehind(): void {
    const { openViews } = ViewMgr;
    for (const [i, above] of openViews.slice(1).entries())
      if (!hides(modeOf(above), openViews[i])) openViews[i].visible = true;
    if (openViews.some(view => isFull(modeOf(view)))) return;
    R.notifyView(EEvent.MenuVisible, true);
    R.notifyView(EEvent.MenuTopVisible, true);
  }

  private static onViewClosed(forced = false): void {
    const top = ViewMgr.view;
    ViewMgr.showBehind();
    if (!top) ports.memory.destroyUi();
    else if (isFull(modeOf(top))) ViewMgr.hideMenus();
    ViewMgr.checkChatIcon();
    if (!forced) ports.popUps.openLock();
    ViewMgr.startWaitingGuide();
  }

  /** Call when a view has closed, or no longer loads. */
  private static startWaitingGuide(): void {
    if (ViewMgr.isNoPopView && !ports.guide.isGuiding) ports.guide.doWaitGuide();
  }

  private static hideMenus(): void {
    R.notifyView(EEvent.MenuVisible, false);
    R.notifyView(EEvent.MainTopUpVisible, false);
  }

  // --- Mask --------------------------------------------------------------------------------

  /** Puts the mask right under the top view. Under a small view it stays where it was. */
  static showMask(show = true): void {
    const top = ViewMgr.view;
    const { mask } = ViewMgr;
    ViewMgr.updateTapSubject();
    if (!show || !top) {
      ViewMgr.hideMaskRect();
      return;
    }
    const mode = modeOf(top);
    if (mode === PopEnum.Small) return;
    mask.lieBelowTop();
    mask.visible = !isFull(mode);
  }
  static hideMaskRect(): void {
    ViewMgr.mask.visible = false;
  }

  /** Presses count for another top view, or for the result that it reveals, only once the player can have seen it. */
  static updateTapSubject(): void {
    const top = ViewMgr.view;
    const kind = top ? SUBJECT_KINDS[top.purpose] : 'plain';
    subjects.set(R.app.stage, top, kind === 'plain' && top === ViewMgr.uncovered ? 'known' : kind);
  }

  private static onMaskClick(pointer: Pointer): void {
    pointer.stopPropagation();
    const top = ViewMgr.view;
    if (!isLeftBeside(top)) return;
    if (top.onTapBeside) top.onTapBeside();
    else if (!ports.guide.tapWords() && modeOf(top) !== PopEnum.Small) ViewMgr.history();
  }

  /** Closes a view as a tap beside it does: by its own callback, if it has one. */
  static leave(view: AView): void {
    if (view.onTapBeside) view.onTapBeside();
    else view.close();
  }

  /** While set, a tap beside the view calls this instead of closing it. Windows above the view are not concerned. */
  static setCallback(callback: () => void, view: AView): void {
    view.onTapBeside = () => callback.call(view);
  }

  static removeCallback(view = ViewMgr.view): void {
    if (view) view.onTapBeside = null;
  }

  // --- Placing -----------------------------------------------------------------------------

  static resize(view: AView | null = ViewMgr.view): void {
    if (view) fitView(view);
  }

  static setViewPos(view: AView): void {
    placeView(view);
  }

  // --- Queries -----------------------------------------------------------------------------

  static isHaveView(viewName: string): boolean {
    return ViewMgr.openViews.some(view => view.$viewName === viewName);
  }

  /** Whether a view above this one fills the screen. */
  static isCovered(view: AView): boolean {
    const { openViews } = ViewMgr;
    return openViews.slice(openViews.indexOf(view) + 1).some(above => isFull(modeOf(above)));
  }

  /**
   * Whether no other view of its kind was opened over it, or over the window whose page it is. The chat or an item's card
   * may lead from a screen to another one of its kind. Then only the upper one is meant by what their parts and result
   * windows post.
   */
  static isLastOfKind(view: AView): boolean {
    const window = view.tabView ?? view;
    return ViewMgr.lastOfKind(window) === window;
  }

  private static lastOfKind(view: AView): AView | undefined {
    return ViewMgr.openViews.findLast(each => each.constructor === view.constructor);
  }

  /** True when no view is open or loading. */
  static get isNoPopView(): boolean {
    return !ViewMgr.view && !ViewMgr.m_pPanels.length && !ViewMgr.preViewUrl.size;
  }

  static checkChatIcon(): void {
    ports.chat.checkChatIcon(ViewMgr.view);
  }

  /** Resets the stack at logout. */
  static clear(): void {
    ViewMgr.run++;
    ViewMgr.view = ViewMgr.uncovered = null;
    ViewMgr.m_pPanels = [];
    ViewMgr.m_pMask?.destroy();
    ViewMgr.m_pMask = null;
    ViewMgr.preViewUrl.clear();
    ViewMgr.addHandler = null;
    later.clearAll(ViewMgr);
  }
}
