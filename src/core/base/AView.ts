import { GameConst } from '#client/GameConst';
import { DESIGN, Image, type Node, type Pointer } from '#engine';
import type { ProtoDef } from '#enums/ProtoDef';
import { PopEnum } from '#enums/view';
import { AComponent } from '../component/AComponent';
import type { Message } from '../net/message';
import { OpeningRequests } from '../net/OpeningRequests';
import { type DoneCallback, RequestGuard } from '../net/RequestGuard';
import { type CoinBar, type GuideAction, ports } from '../ports';
import { ScaleClick } from '../script/ScaleClick';
import { MoveDir, SHMoveTw } from '../script/SHMoveTw';
import { PathMgr } from '../utils/PathMgr';
import { setViewFull } from '../view/fitting';
import { refresh } from '../view/refresh';
import { ViewInfo } from '../view/ViewInfo';
import { ViewMgr } from '../view/ViewMgr';

type Callback = ((this: never) => void) | null;

function lower(part: Node, by: number): void {
  if (part.top === null) part.y += by;
  else part.top += by;
}

/**
 * Base of every screen. `ViewMgr` opens it with a `ViewInfo` record and runs its hooks in this order:
 * `onCreate` once, `onShow` with the record (again when an open view is reused), `onResize` and
 * `onResizeAfter`; `onRefresh` when it becomes the top view again, and when its data may have changed unseen
 * (`ScreenUpdate`); `toDestroy` and `doDestroy` when it closes.
 */
export class AView<Data = unknown> extends AComponent {
  viewInfo: ViewInfo<Data> | null = null;
  /** When true, a tap that hits the view itself and none of its children closes it. */
  isPrecision = false;
  /** While false, a tap on the mask beside the view does nothing. */
  closesBeside = true;
  /**
   * Decides how soon the view takes a tap from a player who taps on and on. `PopUpMgr` opens nothing over a view that the
   * player finishes first, which is any but a window. A dialog is a purchase, an item's tips or a new level; a result is
   * what a draw has brought.
   */
  readonly purpose: 'window' | 'reward' | 'question' | 'dialog' | 'result' = 'window';
  /**
   * The requests for what this view shows, noted as another one of its class opens above it. The answers to that one
   * reach both, so these are repeated when it closes.
   */
  coveredRequests: Message[] = [];
  /** Set by `ViewMgr.setCallback`. */
  onTapBeside: (() => void) | null = null;
  /** The tab host that shows this view as a page. */
  tabView: AView | null = null;
  m_pIsPayDot = false;
  /** True when the scene sets no size: the view then fills the stage. */
  private isWhole = false;

  private btn_bBg: Image | null = null;
  private _btn_back: Image | null = null;
  private btn_sBack: Image | null = null;
  private _cb: Callback = null;
  private _cbObj: unknown = null;
  private m_pCoinLists: CoinBar | null = null;
  private readonly partsBelowNotch = new Set<Node>();
  /** The notch for which they are placed. */
  private notch = GameConst.notch;

  /** What the screen was opened with. One that also opens without data reads `viewInfo?.data`. */
  protected get data(): NonNullable<Data> {
    return this.viewInfo!.data!;
  }

  /** Runs after `ViewMgr` has scaled and placed the view: stage positions are valid from here on. */
  onResizeAfter(): void {}
  override onRefresh(_param?: unknown): void {}

  /** The nearest view around a component. */
  static holding(component: Node): AView | null {
    let node = component.parent;
    while (node && !(node instanceof AView)) node = node.parent;
    return node;
  }

  // --- Opening and creation ----------------------------------------------------------------

  /** False if the view failed to open, and is closed again. */
  open(record?: ViewInfo<Data>): boolean {
    const info = record ?? new ViewInfo<Data>('');
    this.viewInfo = info;
    if (info.name) this.name = info.name;
    Object.assign(this, info.viewParams);
    info.viewParams = null;
    this.isWhole = !this.hasOwnWidth && !this.hasOwnHeight;
    this.fitStage();
    const isOpen = ViewMgr.addView(this, info.popType);
    if (info.popType === PopEnum.Null) this.doOpen();
    return isOpen;
  }
  /** A page closes its window, which would go on showing it otherwise. */
  close(): void {
    ViewMgr.history(this.tabView ?? this);
  }

  /** `scale` is that which the view will have. */
  fitStage(scale = 1): void {
    if (this.notch !== GameConst.notch) this.followNotch();
    if (!this.isWhole) return;
    this.width = DESIGN.width;
    setViewFull(this);
    this.height /= scale;
  }

  /** Has parts at the upper edge leave room for a camera and a host's buttons, also when the device is turned. */
  protected keepBelowNotch(...parts: Node[]): void {
    for (const part of parts) {
      lower(part, this.notch);
      this.partsBelowNotch.add(part);
    }
  }

  private followNotch(): void {
    for (const part of this.partsBelowNotch) {
      part.getScript(SHMoveTw)?.finish();
      lower(part, GameConst.notch - this.notch);
    }
    this.notch = GameConst.notch;
  }

  /** A view is created when it is first added to the stage, not when its scene is built: `viewInfo` is set by then. */
  protected override __createView(): void {}

  protected override onAwake(): void {
    super.onAwake();
    this.doCreate();
  }

  protected override _createComp(): void {
    if (this.isPrecision) this.on('up', this, this.closeOnOwnRelease);
    super._createComp();
    OpeningRequests.during(this, () => this.onShow(this.viewInfo));
  }

  /** Called by a tab host when it shows this view as the selected tab's page. */
  showAsPage(index: number): void {
    OpeningRequests.during(this, () => {
      this.onTabSelect(index);
      // A page may end its own offer as it is shown. The tabs are then rebuilt without it.
      if (this.isLive) refresh(this);
    });
  }

  removeViewClick(): void {
    this.off('up', this, this.closeOnOwnRelease);
  }
  private closeOnOwnRelease(pointer: Pointer): void {
    if (pointer.target === this) this.close();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.viewInfo = null;
    this.btn_bBg = this._btn_back = this.btn_sBack = null;
    this.tabView = null;
    this.m_pCoinLists = null;
  }

  /** As `whenDone`, but only for the requests that this window has sent itself. Call it once, in `onCreate`. */
  protected whenOwnDone(request: ProtoDef, callback: DoneCallback): void {
    RequestGuard.whenDone(request, this, callback, true);
  }

  /** For a window that is open for one of these requests only. Call it once, in `onCreate`. */
  protected closeWhenOwnDone(...requests: readonly ProtoDef[]): void {
    for (const request of requests) {
      this.whenOwnDone(request, () => this.close());
      // The request of another window changes what this one offers.
      this.whenDone(request, () => this.onRefresh());
    }
  }

  /**
   * For a window that offers what these requests spend or change, whichever window sends them. It also closes if it
   * opened while one of them was unanswered. Call it once, in `onCreate`.
   */
  protected closeWhenDone(...requests: readonly ProtoDef[]): void {
    for (const request of requests) this.whenDone(request, () => this.close());
  }

  // --- Back buttons ------------------------------------------------------------------------

  get btnBack(): Image | null {
    return this._btn_back;
  }

  /** The large back button, at the bottom right over a bar. */
  showBack(visible = true, callback: Callback = null, receiver: unknown = null): void {
    if (!this._btn_back) {
      this.btn_bBg = this.addChild(new Image(PathMgr.getUnRes('a__common/itab_di.png')));
      this.btn_bBg.centerX = 0;
      this.btn_bBg.bottom = 0;
      this._btn_back = this.makeBack('itab_close');
      this._btn_back.right = 0;
      this._btn_back.bottom = 18;
    }
    this.setBack(this._btn_back, visible, callback, receiver);
  }

  /** A pop-up with a frame closes at the frame's own mark. */
  showWayOut(mode: PopEnum): void {
    const { popUp: frame } = this as { popUp?: { offerClose?(): void } };
    if (frame?.offerClose) frame.offerClose();
    else if (mode === PopEnum.Comm) this.showSmallBack();
  }

  /** Margins of the small back button. Below a tall pop-up it would lie on the main menu. */
  protected get smallBackPlace(): { top: number; right: number } {
    return { top: -22, right: -14 };
  }

  /** The small back button, at the corner of a pop-up. */
  showSmallBack(visible = true, callback: Callback = null, receiver: unknown = null): void {
    if (!this.btn_sBack) {
      this.btn_sBack = this.makeBack('itab_close1');
      this.btn_sBack.getScript(ScaleClick)!.stageOn = true;
    }
    Object.assign(this.btn_sBack, this.smallBackPlace);
    this.setBack(this.btn_sBack, visible, callback, receiver);
  }

  private makeBack(picture: string): Image {
    const button = this.addChild(new Image(PathMgr.getCommon(picture)));
    button.addScript(ScaleClick);
    button.on('click', this, this.onBack);
    return button;
  }

  private setBack(button: Image, visible: boolean, callback: Callback, receiver: unknown): void {
    button.visible = visible;
    this._cb = callback;
    this._cbObj = receiver;
  }

  private onBack(): void {
    if (this._cb && this._cbObj) this._cb.call(this._cbObj as never);
    else this.close();
  }

  // --- Coin bar ----------------------------------------------------------------------------

  /** Shows the currencies of a function, and a rules button when a rules type is given. */
  showCoins(functionId: number, rules?: string | number): void {
    if (!this.m_pCoinLists) {
      const bar = ports.coins?.();
      if (!bar) return;
      this.m_pCoinLists = this.addChild(bar);
      bar.moveTo(20, 20);
      this.keepBelowNotch(bar);
      SHMoveTw.createTW(bar, MoveDir.Top, 800).play(true);
    }
    this.m_pCoinLists.setCoinFun(functionId);
    if (rules !== undefined) this.updateShowRules(rules);
  }

  updateShowCoins(functionId: number): void {
    this.m_pCoinLists?.setCoinFun(functionId);
  }
  updateShowRules(rules: string | number): void {
    this.m_pCoinLists?.showRules(rules);
  }

  // --- Offer impressions, counted once for each view -----------------------------------------

  /** False if they were counted before. */
  startPayDotCount(): boolean {
    if (!this.isCanPayDot()) return false;
    this.countPayDot();
    return true;
  }
  isCanPayDot(): boolean {
    return !this.m_pIsPayDot;
  }
  countPayDot(): void {
    this.m_pIsPayDot = true;
  }

  // --- Guide -------------------------------------------------------------------------------

  /** Finds the node that a guide step points at, with the scale and step of its highlight frame. */
  getGuideNode(path: string): { node: Node | null; scale: number; step: number } | null {
    if (!path) return null;
    return { node: this.guideNode(path), scale: 1, step: 1 };
  }

  private guideNode(path: string): Node | null {
    if (path !== 'return' && path !== 'close') return ports.guide.getTarget(this, path);
    if (this.$viewName === 'TabView') return (this as unknown as { img_close: Node }).img_close;
    return this.btnBack;
  }

  doGuideStep(action: GuideAction): void {
    ports.guide.onView(this, action);
  }
}
