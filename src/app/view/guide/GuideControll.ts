import { GuideData } from '#app/data/GuideData';
import { ItemData } from '#app/data/ItemData';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { GuideModel } from '#app/model/GuideModel';
import { EGuideDotType } from '#client/net/DotPlatformUtils';
import type { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { type GuideWish, ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Node, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideStepBeginId, GuideType } from '#enums/guide';
import { isHoldingBattle, STEPS_IN_BATTLE } from './battle';
import { CurrentStep } from './CurrentStep';
import { GuideConfig } from './GuideConfig';
import type { GuideStep } from './GuideStep';
import type { GuideTarget } from './GuideTarget';
import { GuideUtils } from './GuideUtils';
import { GuideView } from './GuideView';
import { GuideWatch } from './GuideWatch';
import { loadGuide } from './loadGuide';
import { perform } from './perform';
import { onView } from './viewReports';
import { WISHES } from './wishes';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.IsGuiding]: { isShow: boolean };
    [EEvent.CityMove]: boolean;
    [EEvent.MatrixIsMove]: boolean;
  }
}

/** The longest input lock while waiting for the guide progress. */
const PROGRESS_TIMEOUT_MS = 5000;
const NOTHING_PAUSED = -1;

/**
 * Runs the guides step by step; the server stores the progress. Views report opening and closing through `doGuideStep`,
 * which advances or pauses the guide.
 */
export class GuideControll extends CurrentStep {
  /** Milliseconds between two looks at the running step. */
  static readonly delay = 300;

  private static isInit = false;
  private static isFinish = true;
  private static isNetOff = false;
  private static _isReadyGuide = false;
  /** One of the two signals has come that start the first guide: the progress, and the settled entry. */
  private static isCanShow = false;
  private static _isCancelGuide = false;
  private static _isWaitGuide = false;
  private static m_pPauseStep = NOTHING_PAUSED;
  /** Once paused, a guide no longer holds input while it looks for its targets. */
  private static m_pPauseGId = 0;
  /** The guide that was asked for by its id. It may start over an open view. */
  private static wanted: GuideId | 0 = 0;
  /** A lesson has ended, and no fight has begun since. */
  private static isFightDue = false;

  /** A guide is about to start. */
  static get isReadyGuide(): boolean {
    return GuideControll._isReadyGuide || (GuideControll._isWaitGuide && Boolean(GuideControll.nextGuide));
  }
  /** Automatic pop-ups wait. */
  static get isReadyOrGuiding(): boolean {
    return GuideControll.isReadyGuide || GuideControll.isGuiding;
  }

  /** Whether the next move ends the guide, because the player may leave it and has not followed the finger. */
  static get isCancelGuide(): boolean {
    return GuideControll._isCancelGuide;
  }
  static set isCancelGuide(on: boolean) {
    GuideControll._isCancelGuide = on;
  }

  // --- From login to the first guide -------------------------------------------------------

  /** Once per login. */
  static init(): void {
    if (GuideControll.isInit) return;
    CurrentStep.guideConf = null;
    GuideConfig.initConf();
    PopUpMgr.setLock();
    GuideControll.isInit = true;
    GuideControll.isNetOff = false;
    GuideControll._isReadyGuide = true;
    GuideControll.checkGuide();
  }

  /** Progress that the server pushed before it was requested. */
  static initData(guides: number[], steps: number[]): void {
    GuideData.initData(guides, steps);
  }

  static showGuide(): void {
    if (!GuideControll.isCanShow) {
      GuideControll.isCanShow = true;
      // The loading screen stays until the menu has all that it waits for.
      if (R.app.menu && GuideControll.nextGuide) loadGuide(R.app.menu, true);
      return;
    }
    GuideControll._isReadyGuide = false;
    // The player may have closed by now what it speaks of.
    if (GuideControll.wanted && !GuideData.isDue(GuideControll.wanted)) GuideControll.wanted = 0;
    GuideControll.updateGuide();
  }

  static loadAhead(): void {
    loadGuide(GuideControll, false);
  }

  /** Takes all input while the progress is awaited, or gives it back. */
  static limitHandle(on = true): void {
    timers.clear(GuideControll, GuideControll.unLimit);
    GuideView.showLimit(on);
    if (!on) return;
    GuideControll._isReadyGuide = true;
    timers.once(PROGRESS_TIMEOUT_MS, GuideControll, GuideControll.unLimit);
  }

  private static unLimit(): void {
    GuideView.showLimit(false);
  }

  // --- Choosing a guide --------------------------------------------------------------------

  /** Asks for the progress; the answer starts the next guide. */
  static checkGuide(): void {
    GuideModel.doReqGuideData();
  }

  /** The guide that may start by itself. After each lesson comes a fight; only the first ones follow one another. */
  private static get nextGuide(): GuideId | 0 {
    const id = GuideData.curGuideId;
    return id && GuideControll.isFightDue && !GuideData.isFirst(id) ? 0 : id;
  }

  private static updateGuide(asked = GuideControll.wanted): void {
    if (!GuideControll.isInit || GuideControll.guideConf) return;
    GuideControll.wanted = 0;
    const guideId = asked || GuideControll.nextGuide;
    // It must not close the page that the player is on, nor keep them from the fight that they have begun.
    const isBusy = ViewMgr.view !== null || ports.battle.isInBattle;
    if (!guideId || (!asked && isBusy)) {
      GuideControll.finishGuide();
      GuideControll._isWaitGuide = Boolean(guideId);
      return;
    }
    CurrentStep.stepIndex = 0;
    CurrentStep.guideConf = GuideConfig.getStepsByGuideId(guideId);
    // The player may leave an optional guide at its first words, and is not asked again.
    if (C.GuideCfg[guideId]?.guideType === GuideType.UnForce) report(GuideControll.getCurrStep(), EGuideDotType.Begin);
    GuideControll.startGuide();
  }

  /** Starts a guide that the player asked for, finished or not, in place of a running one. */
  static toGuide(guideId: GuideId): void {
    const row = C.GuideCfg[guideId];
    if (!row || (row.guideType !== GuideType.UnForce && !GuideData.isCanGuide(guideId))) return;
    GuideConfig.initConf();
    GuideControll.guideFinish();
    GuideControll.isInit = true;
    GuideControll.updateGuide(guideId);
  }

  /** Starts a guide over the open view, if it is due. */
  static checkToGuide(guideId: GuideId): void {
    if (!GuideData.isDue(guideId)) return;
    GuideControll.wanted = guideId;
    GuideControll.checkGuide();
  }

  static checkNextGuide(): void {
    GuideControll.isFightDue = true;
    GuideControll.guideFinish();
    GuideControll.limitHandle(true);
    GuideControll.checkGuide();
  }

  /** No guide is left: automatic pop-ups may open. */
  static finishGuide(): void {
    PopUpMgr.openLock();
    R.notifyView(EEvent.IsGuiding, { isShow: true });
    ItemData.checkShowCouponTips(true);
  }

  /** Asks for the progress as soon as no view is open. */
  static checkGuideAfterViews(): void {
    GuideControll._isWaitGuide = true;
  }

  static onBattleOpened(): void {
    GuideControll.isFightDue = false;
  }
  static onBattleResult(): void {
    for (const [guide, step] of STEPS_IN_BATTLE) GuideControll.jumpGuideStep(guide, step);
  }
  /** The next lesson may come, once the result and a new level have been shown. */
  static onBattleClosed(): void {
    if (!GuideControll.isForceGuide && GuideControll.nextGuide) GuideControll.checkGuideAfterViews();
  }

  /** A guide waits for the views to close: now the last one has closed. */
  static doWaitGuide(): void {
    if (!GuideControll._isWaitGuide) return;
    GuideControll._isWaitGuide = false;
    GuideControll.checkGuide();
  }
  /** Ends the running guide. The next one is looked for once no view is open. */
  static waitForViews(): void {
    GuideControll.guideFinish();
    GuideControll._isWaitGuide = true;
    if (ViewMgr.isNoPopView) GuideControll.doWaitGuide();
  }

  // --- Running a guide ---------------------------------------------------------------------

  private static startGuide(): void {
    if (!GuideControll.isInit || GuideControll.isNetOff) return;
    const step = GuideControll.getCurrStep();
    if (!step) {
      GuideControll.checkNextGuide();
      return;
    }
    CurrentStep.isGuide = true;
    GuideControll.isFinish = false;
    R.notifyView(EEvent.IsGuiding, { isShow: false });
    GuideControll.prepareView(step);
    GuideWatch.begin();
    perform(step);
  }

  /** Decides whether input is held while the step looks for its target. */
  private static prepareView(step: GuideStep): void {
    const guide = C.GuideCfg[step.id];
    const row = C.GuideStepCfg[step.stepId];
    const isSilent = row && !row.showModel && !row.showBubble && !row.showFinger && !row.showStory;
    if (GuideControll.m_pPauseGId !== step.id) GuideControll.m_pPauseGId = 0;
    const isFree = GuideControll.m_pPauseGId || !guide || guide.guideType === GuideType.UnForce || isSilent;
    if (isFree) GuideView.hideTarget();
    else GuideView.hideGuide();
  }

  /** Finishes the current step and goes on. The caller's number is only for the log. */
  static handleNextGuide(steps = 1, caller = 0): void {
    if (!GuideControll.guideConf) return;
    timers.clearAll(GuideControll);
    if (GuideControll.isCancelGuide) {
      GuideControll.guideFinish();
      return;
    }
    const paused = GuideControll.m_pPauseStep;
    GuideControll.m_pPauseStep = NOTHING_PAUSED;
    if (paused !== 0) {
      // What was paused begins anew: the step before it is finished once more.
      if (paused !== NOTHING_PAUSED) CurrentStep.stepIndex = paused - 1;
      GuideControll.advance(steps);
      while (isPassed(GuideControll.getCurrStep())) GuideControll.advance(1);
    }
    alog('guide', caller, GuideControll.stepIndex);
    GuideControll.startGuide();
  }

  private static advance(steps: number): void {
    report(GuideControll.getCurrStep(), EGuideDotType.Finish);
    CurrentStep.stepIndex += steps;
    report(GuideControll.getCurrStep(), EGuideDotType.Begin);
  }

  /** Pauses for an unexpected view, until a view opens or closes. An optional guide ends: the player went another way. */
  static pauseGuide(): void {
    if (!GuideControll.isForceGuide) {
      GuideControll.guideFinish();
      return;
    }
    GuideView.hideTarget();
    timers.clearAll(GuideControll);
    GuideControll.m_pPauseStep = GuideControll.stepIndex;
    GuideControll.m_pPauseGId = GuideControll.getCurrStep()?.id ?? 0;
  }
  static isPauseGuide(): boolean {
    return GuideControll.m_pPauseStep !== NOTHING_PAUSED;
  }

  /** Lets the running guide pass over one of its steps, now or when it comes there. */
  static jumpGuideStep(guideId: GuideId, stepId: number): void {
    const step = GuideControll.getStepById(guideId, stepId);
    if (!step) return;
    step.isJump = true;
    const next = GuideControll.getCurrStep()?.nextStep;
    if (next?.id === guideId && next.stepId === stepId) GuideControll.handleNextGuide(1);
  }

  // --- What screens report and ask ---------------------------------------------------------

  static asks = (wish: GuideWish): boolean => WISHES[wish]();
  static onView = onView;
  static isHoldingBattle = isHoldingBattle;
  static getTarget = GuideUtils.getTarget;
  static tapWords = (): boolean => GuideView.tapWords();
  static showMask = (target: GuideTarget, parent: Node): GuideView => GuideView.showMask(target, parent);
  static showHideInterim = (): void => GuideView.showHideInterim();
  static onRefused = (): void => GuideWatch.onRefused();

  /** The script itself asks for the page where both steps have one number. */
  static onSamePage(menu: AView): void {
    const { TeamFight } = GuideStepBeginId;
    if (GuideControll.isForceGuide && !GuideControll.isGuideStep(GuideId.TeamFight, TeamFight + 1))
      GuideControll.onView(menu, 'next');
  }

  static onHeroRaised(level?: number): boolean {
    const isLesson = GuideControll.isGHeroAutoUp() && (level === undefined || level >= GuideData.guidedHeroLevel);
    if (level !== undefined) GuideWatch.onTapAnswered();
    if (isLesson || (level !== undefined && GuideControll.isGHeroUp())) GuideControll.handleNextGuide(1, 36);
    return isLesson;
  }

  static onActionBegun(): void {
    if (GuideControll.isForceGuide) GuideView.hideGuide();
  }
  static onActionFailed(): void {
    if (!GuideControll.isForceGuide) return;
    GuideControll.pauseGuide();
    GuideControll.handleNextGuide();
  }
  static onActionImpossible(): void {
    if (GuideControll.isForceGuide) GuideControll.guideFinish();
  }

  // --- The end -----------------------------------------------------------------------------

  static guideFinish(): void {
    if (!GuideControll.isInit || GuideControll.isFinish) return;
    timers.clearAll(GuideControll);
    // A lesson that is cut short from its finishing step on doesn't begin again. The next one still waits for a fight.
    if (GuideControll.isForceGuide && GuideData.isGuideIdFinsh(GuideControll.getCurrStep()!.id))
      GuideControll.isFightDue = true;
    GuideControll.isFinish = true;
    CurrentStep.isGuide = false;
    GuideControll._isReadyGuide = false;
    GuideControll._isCancelGuide = false;
    GuideWatch.reset();
    CurrentStep.guideConf = null;
    GuideControll.m_pPauseStep = NOTHING_PAUSED;
    GuideView.clearTarget();
    R.notifyView(EEvent.CityMove, true);
    R.notifyView(EEvent.MatrixIsMove, true);
  }

  static clearGuide(): void {
    GuideControll.guideFinish();
    GuideControll.isInit = false;
  }

  /** Releases the input, so that the disconnect dialog can be tapped. */
  static netDisconnect(): void {
    GuideControll.isNetOff = true;
    GuideControll.clearGuide();
    GuideControll.limitHandle(false);
  }

  static clear(): void {
    timers.clearAll(GuideControll);
    GuideView.clearTarget();
    GuideView.clearData();
    GuideControll._isWaitGuide = false;
    GuideControll.isCanShow = false;
    GuideControll.isInit = false;
    CurrentStep.isGuide = false;
    GuideControll.isNetOff = false;
    GuideControll._isCancelGuide = false;
    GuideControll.isFinish = true;
    CurrentStep.guideConf = null;
    GuideControll.m_pPauseStep = NOTHING_PAUSED;
    GuideControll.m_pPauseGId = 0;
    CurrentStep.stepIndex = 0;
    GuideControll.wanted = 0;
    GuideControll.isFightDue = false;
    GuideWatch.clear();
    for (const steps of GuideConfig.stepDatas?.values() ?? []) for (const step of steps) step.isJump = false;
  }
}

const isPassed = (step: GuideStep | null): boolean => step !== null && (step.isJump || (step.isDone?.() ?? false));

function report(step: GuideStep | null, type: EGuideDotType): void {
  if (step && step.stepId > 0) GuideModel.doGuideUploadStep(step.stepId, type);
}

ports.guide = GuideControll;
