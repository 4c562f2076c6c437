import { ComButton } from '#app/components/extend/ComButton';
import { GuideModel } from '#app/model/GuideModel';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { Image, isWhole, Node, type Pointer, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuideType } from '#enums/guide';
import { Setting } from '#enums/settings';
import type { Cfg } from '#formats/records';
import { GuideControll } from './GuideControll';
import { GuideFinger } from './GuideFinger';
import { GuidePointer, type Target } from './GuidePointer';
import { GuideSkip } from './GuideSkip';
import type { GuideStep } from './GuideStep';
import { type GuideTarget, measure, type Spot } from './GuideTarget';
import { GuideWatch } from './GuideWatch';
import { GuideWord } from './GuideWord';
import { afterTap } from './perform';

/**
 * The guide's overlay: text, a mask with a hole around the target, the finger, and the skip button. Laid out in stage
 * coordinates.
 */
export class GuideView extends Node {
  static guideView: GuideView | null = null;

  private step: GuideStep | null = null;
  private m_pStepCfg: Cfg<'GuideStepCfg'> | undefined;
  /** A deferred display, shown by `showInterimHide`. */
  private m_pHeld: (() => void) | null = null;
  /** A press began on the target. */
  private m_pIsClick = false;
  /** The step whose target was just released. The click that follows belongs to it. */
  private tapped: GuideStep | null = null;

  /** Takes every touch, and shows nothing. */
  private readonly blocker = this.addChild(new Node());
  private readonly m_pWordBg = this.addChild(new Image(PathMgr.getComMainPath('black')));
  private readonly finger = new GuideFinger();
  /** Made for the first target: most players need only the blocker, and would load the pictures for nothing. */
  private m_pPointer: GuidePointer | null = null;
  private m_pWordView: GuideWord | null = null;
  private m_pSkipBtn: GuideSkip | null = null;
  private m_pCloseBtn: ComButton | null = null;

  constructor() {
    super();
    this.name = 'GuideView';
    this.m_pWordBg.slice = '4,4,4,4,1';
    this.m_pWordBg.on('click', this, () => this.m_pWordView?.wordClick());
    this.blocker.name = 'blocker';
    this.blocker.mouseEnabled = true;
    this.addChild(this.finger);
    R.app.stage.on('resize', this, this.onStageResize).on('click', this, this.onStageClick);
    this.layOut();
    this.reset();
  }

  // --- What the guide asks for -------------------------------------------------------------

  private static get overlay(): GuideView {
    if (!GuideView.guideView || GuideView.guideView.destroyed) GuideView.guideView = new GuideView();
    return GuideView.guideView;
  }

  /** Shows a step, with a target or with words alone. One that is held back only takes the input for now. */
  static showTarget(target: Target, step: GuideStep, ext?: Target, finger?: Target, isHeld = false): void {
    R.app.topLayer.addChild(GuideView.overlay).show(target, step, ext, finger, isHeld);
  }

  static hideTarget(): void {
    GuideView.guideView?.hide();
  }

  /** Shows nothing, and takes all touches until the next target is found. */
  static hideGuide(): void {
    GuideView.guideView?.hideGuide();
  }

  /** Takes all touches, or gives them back, and leaves everything else as it is. */
  static showLimit(on = true): void {
    if (!on && !GuideView.guideView) return;
    const { overlay } = GuideView;
    // Added at the bottom, so that it stays below the loading screen.
    if (!overlay.parent) R.app.topLayer.addChildAt(overlay, 0);
    overlay.showLimit(on);
  }

  /** False while the guide leaves the screen to the player, for example after words until the next view opens. */
  static get isShown(): boolean {
    return Boolean(GuideView.guideView?.visible);
  }

  /** A target is pointed at. */
  static get isPointing(): boolean {
    return Boolean(GuideView.guideView?.spot);
  }

  /** Words are shown, and a tap goes on. */
  static get isSpeaking(): boolean {
    const { guideView } = GuideView;
    return Boolean(guideView?.visible && guideView.m_pWordBg.visible);
  }

  /** Takes a tap beside the words for one on them. False while nothing is said. */
  static tapWords(): boolean {
    if (!GuideView.isSpeaking) return false;
    GuideView.guideView!.m_pWordView?.wordClick();
    return true;
  }

  static showHideInterim(): void {
    GuideView.guideView?.showInterimHide();
  }

  /** Also hides the ring. */
  static fingerIsShow(on = true): void {
    GuideView.guideView?.m_pPointer?.fingerIsShow(on);
  }

  /** The target was made anew. */
  static updateGuidePos(node: Node | null): void {
    if (node) GuideView.guideView?.m_pPointer?.updateGuidePos(node);
  }

  /** Whether the player has scrolled the target away. */
  static get isLeftBehind(): boolean {
    return Boolean(GuideView.guideView?.m_pPointer?.isLeftBehind);
  }

  static clearTarget(): void {
    R.notifyView(EEvent.GuideSkin);
    GuideView.guideView?.clear();
    GuideView.guideView = null;
  }

  static clearData(): void {
    GuideFinger.fingerPos = null;
  }

  /** Darkens all but one node inside a view; the caller ends it with `clear`. */
  static showMask(target: GuideTarget, parent: Node): GuideView {
    const overlay = parent.addChild(new GuideView());
    const from = parent.fromStage(0, 0);
    overlay.moveTo(from.x, from.y).setScale(parent.fromStage(1, 0).x - from.x);
    const spot = measure(target);
    if (spot) overlay.pointer.frame(spot);
    return overlay;
  }

  // --- Showing a step ----------------------------------------------------------------------

  private get pointer(): GuidePointer {
    this.m_pPointer ??= this.addChildAt(new GuidePointer(this.finger), this.childIndex(this.m_pWordBg) + 1);
    return this.m_pPointer;
  }

  /** Where the target was seen last. */
  private get spot(): Spot | null {
    return this.m_pPointer?.spot ?? null;
  }

  show(target: Target, step: GuideStep, extNode?: Target, fingerNode?: Target, isHeld = false): void {
    this.reset();
    this.visible = true;
    this.step = step;
    this.m_pStepCfg = C.GuideStepCfg[step.stepId];
    const { isForced, m_pStepCfg: row } = this;
    // A step without a row points at its target, if it has one.
    const isPointing = row ? Boolean(row.showFinger || row.effect) : Boolean(target);
    GuideControll.isCancelGuide = !isForced && !extNode && isPointing;
    const showNode = () => {
      this.showWords(isPointing);
      const look = { isForced, isDark: row?.shade !== 0, hasFinger: row?.showFinger !== 0 };
      if (isPointing) this.pointer.point({ target, extNode, fingerNode, ...look });
      if (!isWhole(this)) R.app.stage.await(() => isWhole(this));
    };
    if (!isHeld) showNode();
    else {
      this.m_pHeld = showNode;
      this.showLimit(true);
    }
  }

  private get isForced(): boolean {
    return this.step !== null && C.GuideCfg[this.step.id]?.guideType !== GuideType.UnForce;
  }

  private showWords(isPointing: boolean): void {
    const row = this.m_pStepCfg;
    const { stage } = R.app;
    if (row?.sound) SoundUtils.play(row.sound, 1);
    this.m_pWordBg.visible = !isPointing;
    this.m_pWordBg.alpha = row?.shade === 0 ? 0 : 0.7;
    this.m_pWordBg.mouseEnabled = this.isForced;
    if (row) this.showPanel(row, isPointing);
    stage.on('down', this, this.onMouseDown);
    stage.on('up', this, this.onMouseUp);
    this.showSkipCount();
    if (GameConst.showGM) this.showClose();
  }

  /** The panel also receives the tap that ends a step without words. */
  private showPanel(row: Cfg<'GuideStepCfg'>, isPointing: boolean): void {
    const isWanted = Boolean(row.showStory || row.showBubble);
    if (!this.m_pWordView && !isWanted && isPointing) return;
    this.m_pWordView ??= this.addChildAt(new GuideWord(), this.childIndex(this.finger));
    this.m_pWordView.visible = isWanted;
    this.m_pWordView.showType(row);
    this.layOut();
  }

  /** Shows the deferred step. */
  private showInterimHide(): void {
    const show = this.m_pHeld;
    if (!show) return;
    this.m_pHeld = null;
    this.showLimit(false);
    show();
    this.m_pPointer?.showLoop();
  }

  // --- Touches -----------------------------------------------------------------------------

  private onMouseDown(pointer: Pointer): void {
    this.m_pIsClick = this.spot !== null && this.pointer.isAt(pointer.target);
    this.tapped = null;
  }

  private onMouseUp(pointer: Pointer): void {
    const { spot } = this;
    const isOwnButton = this.m_pSkipBtn?.contains(pointer.target) || this.m_pCloseBtn?.contains(pointer.target);
    if (!spot || isOwnButton) return;
    // The target may still be springing open, and the touch have gone past it.
    if (!this.m_pIsClick || !this.pointer.isAt(pointer.target)) {
      this.pointer.replayFinger();
      return;
    }
    this.tapped = this.step;
    if (this.isForced) GuideWatch.onTapped();
    else this.hide();
  }

  /** Comes after the click handlers of the target. They may have moved the guide on already. */
  private onStageClick(): void {
    const step = this.tapped;
    this.tapped = null;
    if (step && step === GuideControll.getCurrStep()) afterTap(step);
  }

  // --- The way out -------------------------------------------------------------------------

  private showSkipCount(): void {
    if (!this.m_pSkipBtn?.visible) timers.once(setting(Setting.GuideSkipSeconds) * 1000, this, this.showSkip);
  }

  private showSkip(): void {
    this.m_pSkipBtn ??= this.addChild(new GuideSkip());
    this.m_pSkipBtn.on('click', this, this.skinGuide);
    this.m_pSkipBtn.visible = true;
    this.layOut();
  }

  /** Places the skip button at its usual height, or below a target that stands there. */
  private placeSkip(): void {
    const { m_pSkipBtn, spot } = this;
    if (!m_pSkipBtn) return;
    const top = GameConst.isIphoneX ? 240 : 180;
    m_pSkipBtn.top = top;
    if (!spot) return;
    const { px, py, width, height } = spot;
    const isClear = px + width / 2 < m_pSkipBtn.x || Math.abs(py - top) > height / 2 + 60;
    if (!isClear) m_pSkipBtn.top = py + height / 2 + 20;
  }

  private skinGuide(): void {
    const step = this.step ?? GuideControll.getCurrStep();
    if (step) GuideModel.doSkipGuide(step.id);
    R.notifyView(EEvent.GuideSkin);
    GuideControll.checkNextGuide();
  }

  /** Operators end the guides altogether. */
  private showClose(): void {
    if (this.m_pCloseBtn) return;
    this.m_pCloseBtn = this.addChild(new ComButton());
    this.m_pCloseBtn.text = '跳过指引';
    this.m_pCloseBtn.on('click', this, this.closeGuide);
  }

  private closeGuide(): void {
    GuideControll.clearGuide();
    GuideControll.finishGuide();
    R.notifyView(EEvent.GuideSkin);
  }

  // --- Size and end ------------------------------------------------------------------------

  /** Address bars come and go: the hole must stay on its target. */
  private onStageResize(): void {
    this.layOut();
    if (this.spot) this.pointer.measureAnew();
  }

  private layOut(): void {
    const { width, height } = R.app.stage;
    for (const cover of [this, this.blocker, this.m_pWordBg]) cover.resize(width, height);
    this.m_pWordView?.moveTo(0, height - this.m_pWordView.height);
    this.placeSkip();
  }

  /** Hides the current step; the nodes are kept for the next one. */
  private reset(): void {
    timers.clearAll(this);
    R.app.stage.off('down', this, this.onMouseDown).off('up', this, this.onMouseUp);
    this.m_pPointer?.rest();
    for (const part of [this.blocker, this.m_pWordBg, this.m_pWordView, this.m_pSkipBtn])
      if (part) part.visible = false;
    this.m_pWordView?.rest();
    this.step = null;
    this.m_pHeld = null;
  }

  hide(): void {
    this.reset();
    this.visible = false;
    GuideControll.isCancelGuide = false;
  }

  hideGuide(): void {
    this.reset();
    this.blocker.visible = true;
    this.showSkipCount();
  }

  showLimit(on = true): void {
    if (on) this.visible = true;
    this.blocker.visible = on;
  }

  clear(): void {
    this.destroy();
  }

  protected override onDestroy(): void {
    this.reset();
    R.app.stage.offAll(this);
  }
}
