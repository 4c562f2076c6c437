import { ComButton } from '#app/components/extend/ComButton';
import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { GuideModel } from '#app/model/GuideModel';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { Image, Node, type Point, type Pointer, timers } from '#engine';
import { hit } from '#engine/input/hit';
import { EEvent } from '#enums/event/EEvent';
import { GuideType } from '#enums/guide';
import type { Cfg } from '#formats/records';
import { AttentionRing } from './AttentionRing';
import { GuideControll } from './GuideControll';
import { GuideFinger } from './GuideFinger';
import { GuideSkip } from './GuideSkip';
import type { GuideStep } from './GuideStep';
import { type GuideTarget, holds, measure, type Spot } from './GuideTarget';
import { GuideWord } from './GuideWord';
import { MaskFrame } from './MaskFrame';

type Target = GuideTarget | null | undefined;

const SAMPLE = 250;
/** Samples after the first one. */
const SAMPLES = 5;
/** A target that moved less than this between two samples rests. */
const REST = 30;
/** How far the golden edge stands outside of the hole. */
const EDGE = 6;
const SKIP_AFTER = 122001;
const RING_AFTER = 122004;
const RING_AGAIN = 122005;

const setting = (id: number): number => ConfigUtils.getGlobalInt(id) ?? 0;

/**
 * Lies over the whole screen while a guide runs: words, darkness with a hole around what to touch, the finger,
 * and the way out. Everything is laid out in the stage's own coordinates.
 */
export class GuideView extends Node {
  static guideView: GuideView | null = null;

  private target: Target = null;
  private step: GuideStep | null = null;
  private extNode: Target = null;
  private fingerNode: Target = null;
  private m_pStepCfg: Cfg<'GuideStepCfg'> | undefined;
  /** The step is known, and shows when it is asked for. */
  private isInterimHide = false;
  private m_pNodeRect: Spot | null = null;
  private m_pLoopTime = 0;
  private isSteady = false;
  /** A press began on the target. */
  private m_pIsClick = false;

  /** Takes every touch, and shows nothing. */
  private readonly blocker = this.addChild(new Node());
  private readonly m_pWordBg = this.addChild(new Image(PathMgr.getComMainPath('black')));
  private readonly forceBg = this.addChild(new MaskFrame());
  private readonly edge = this.addChild(new Image(PathMgr.getRes('guide/guide_5.png')));
  private readonly forceTips = this.addChild(new AttentionRing());
  private readonly finger = this.addChild(new GuideFinger());
  private m_pWordView: GuideWord | null = null;
  private m_pSkipBtn: GuideSkip | null = null;
  private m_pCloseBtn: ComButton | null = null;
  /** Floating buttons that hid the target. */
  private aside: Node[] = [];

  constructor() {
    super();
    this.name = 'GuideView';
    this.m_pWordBg.slice = '4,4,4,4,1';
    this.edge.slice = '22,22,22,22';
    this.m_pWordBg.on('click', this, () => this.m_pWordView?.wordClick());
    this.blocker.mouseEnabled = true;
    this.forceBg.isSolid = true;
    R.app.stage.on('resize', this, this.onStageResize);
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
    // What waits may lie under the loading screen.
    if (!overlay.parent) R.app.topLayer.addChildAt(overlay, 0);
    overlay.showLimit(on);
  }

  static showHideInterim(): void {
    GuideView.guideView?.showInterimHide();
  }

  static fingerIsShow(on = true): void {
    GuideView.guideView?.showFinger(on);
  }

  /** The target was made anew. */
  static updateGuidePos(node: Node | null): void {
    GuideView.guideView?.updateGuidePos(node);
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
    overlay.frame(measure(target), true);
    return overlay;
  }

  // --- Showing a step ----------------------------------------------------------------------

  show(target: Target, step: GuideStep, ext?: Target, finger?: Target, isHeld = false): void {
    this.reset();
    this.visible = true;
    this.target = target;
    this.step = step;
    this.extNode = ext;
    this.fingerNode = finger;
    this.m_pStepCfg = C.GuideStepCfg[step.stepId];
    this.isInterimHide = isHeld;
    GuideControll.isCancelGuide = !this.isForced && !ext && this.isPointing;
    if (isHeld) this.showLimit(true);
    else this.showNode();
  }

  private get isForced(): boolean {
    return this.step !== null && C.GuideCfg[this.step.id]?.guideType !== GuideType.UnForce;
  }

  /** A step without a row points at its target, if it has one. */
  private get isPointing(): boolean {
    const row = this.m_pStepCfg;
    return row ? Boolean(row.showFinger || row.effect) : Boolean(this.target);
  }

  private showNode(): void {
    const row = this.m_pStepCfg;
    const { stage } = R.app;
    if (row?.sound) SoundUtils.play(row.sound, 1);
    this.m_pWordBg.visible = !this.isPointing;
    this.m_pWordBg.alpha = row?.shade === 0 ? 0 : 0.7;
    this.m_pWordBg.mouseEnabled = this.isForced;
    this.showWords();
    stage.on('down', this, this.onMouseDown);
    stage.on('up', this, this.onMouseUp);
    this.startSampling();
    this.showSkipCount();
    timers.once(setting(RING_AFTER), this, this.replayFinger);
    if (GameConst.showGM) this.showClose();
  }

  private showWords(): void {
    const row = this.m_pStepCfg;
    if (!row) return;
    const isWanted = Boolean(row.showStory || row.showBubble);
    // The panel also hears the touch that ends a step without words.
    if (!this.m_pWordView && !isWanted && this.isPointing) return;
    this.m_pWordView ??= this.addChildAt(new GuideWord(), this.childIndex(this.finger));
    this.m_pWordView.visible = isWanted;
    this.m_pWordView.showType(row);
    this.layOut();
  }

  /** What was held back shows now. */
  private showInterimHide(): void {
    if (!this.isInterimHide) return;
    this.isInterimHide = false;
    this.showLimit(false);
    this.showNode();
    this.showLoop();
  }

  // --- The target --------------------------------------------------------------------------

  private startSampling(): void {
    this.m_pLoopTime = SAMPLES;
    this.isSteady = false;
    this.m_pNodeRect = null;
    timers.loop(SAMPLE, this, this.showTimed);
    this.showLoop();
  }

  private showTimed(): void {
    if (this.showLoop() && --this.m_pLoopTime <= 0) timers.clear(this, this.showTimed);
  }

  /** Screens move while they open: the finger waits until its target rests. */
  private showLoop(): boolean {
    const spot = measure(this.target ?? null);
    if (!spot) return false;
    const { m_pNodeRect: last } = this;
    this.isSteady ||= last !== null && Math.abs(last.py - spot.py) < REST;
    this.m_pNodeRect = spot;
    if (this.isForced && this.isPointing) {
      this.frame(spot, this.m_pStepCfg?.shade !== 0);
      this.freeTarget(spot);
    }
    const isShown = !this.m_pStepCfg || this.m_pStepCfg.showFinger === 1;
    if (this.isSteady && isShown) this.finger.point(this.fingerPlace(spot), Boolean(this.extNode));
    return true;
  }

  private fingerPlace(spot: Spot): Point {
    const { px, py } = measure(this.fingerNode ?? null) ?? spot;
    return { x: px, y: py };
  }

  /** The darkness takes touches also where it can't be seen. */
  private frame(spot: Spot | null, isDark: boolean): void {
    if (!spot) return;
    const { px, py, width, height } = spot;
    const hole = { x: px - width / 2, y: py - height / 2, width, height };
    this.forceBg.visible = true;
    this.forceBg.alpha = isDark ? 1 : 0;
    this.forceBg.frame(hole, R.app.stage);
    this.edge.visible = isDark;
    this.edge.moveTo(hole.x - EDGE, hole.y - EDGE).resize(width + 2 * EDGE, height + 2 * EDGE);
  }

  /** Puts buttons aside that lie over the target: the player could touch nothing else. */
  private freeTarget({ px, py }: Spot): void {
    const target = this.target!.node!;
    const { topLayer, menuLayer } = R.app;
    for (const layer of menuLayer.contains(target) ? [topLayer, menuLayer] : [topLayer]) {
      const over = hit(layer, { x: px, y: py });
      if (!over || this.contains(over) || over.contains(target) || target.contains(over)) continue;
      over.active = false;
      this.aside.push(over);
    }
  }

  private updateGuidePos(node: Node | null): void {
    if (!this.step || !node) return;
    this.target = { node, scale: this.target?.scale ?? 1 };
    this.showLoop();
  }

  private showFinger(on: boolean): void {
    this.finger.visible = on;
    if (on) return;
    this.forceTips.stop();
    timers.clear(this, this.replayFinger);
  }

  private replayFinger(): void {
    if (this.forceTips.isPlaying || !this.m_pNodeRect || !this.isPointing) return;
    this.forceTips.play(this.fingerPlace(this.m_pNodeRect), () => {
      if (!this.extNode) timers.once(setting(RING_AGAIN), this, this.replayFinger);
    });
  }

  // --- Touches -----------------------------------------------------------------------------

  private onMouseDown(pointer: Pointer): void {
    this.m_pIsClick = this.m_pNodeRect !== null && holds(this.m_pNodeRect, pointer);
  }

  private onMouseUp(pointer: Pointer): void {
    const { m_pNodeRect, m_pIsClick } = this;
    const isOwnButton = this.m_pSkipBtn?.contains(pointer.target) || this.m_pCloseBtn?.contains(pointer.target);
    if (!m_pNodeRect || isOwnButton) return;
    if (!m_pIsClick || !holds(m_pNodeRect, pointer)) this.replayFinger();
    else if (!this.isForced) this.hide();
  }

  // --- The way out -------------------------------------------------------------------------

  private showSkipCount(): void {
    if (!this.m_pSkipBtn?.visible) timers.once(setting(SKIP_AFTER) * 1000, this, this.showSkip);
  }

  private showSkip(): void {
    this.m_pSkipBtn ??= this.addChild(new GuideSkip());
    this.m_pSkipBtn.on('click', this, this.skinGuide);
    this.m_pSkipBtn.visible = true;
    this.layOut();
  }

  /** At its usual height, or below a target that is there. */
  private placeSkip(): void {
    const { m_pSkipBtn, m_pNodeRect } = this;
    if (!m_pSkipBtn) return;
    const top = GameConst.isIphoneX ? 240 : 180;
    m_pSkipBtn.top = top;
    if (!m_pNodeRect || !this.isPointing) return;
    const { px, py, width, height } = m_pNodeRect;
    const isClear = px + width / 2 < m_pSkipBtn.x - m_pSkipBtn.width / 2 || Math.abs(py - top) > height / 2 + 60;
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
    if (this.step && !this.isInterimHide) this.startSampling();
  }

  private layOut(): void {
    const { width, height } = R.app.stage;
    for (const cover of [this, this.blocker, this.m_pWordBg]) cover.resize(width, height);
    this.m_pWordView?.moveTo(0, height - this.m_pWordView.height);
    this.placeSkip();
  }

  /** Takes everything away that belongs to a step; what was made stays for the next one. */
  private reset(): void {
    timers.clearAll(this);
    R.app.stage.off('down', this, this.onMouseDown).off('up', this, this.onMouseUp);
    this.finger.rest();
    this.finger.visible = true;
    this.forceTips.stop();
    for (const part of [this.blocker, this.m_pWordBg, this.forceBg, this.edge, this.m_pWordView, this.m_pSkipBtn])
      if (part) part.visible = false;
    this.m_pWordView?.rest();
    for (const node of this.aside) node.active = true;
    this.aside = [];
    this.target = this.extNode = this.fingerNode = null;
    this.step = null;
    this.m_pNodeRect = null;
    this.isInterimHide = false;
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
