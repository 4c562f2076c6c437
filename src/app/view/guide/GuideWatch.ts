import { GuideData } from '#app/data/GuideData';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { downloads, timers } from '#engine';
import { hit } from '#engine/input/hit';
import { type GuideId, GuideTypeEunm } from '#enums/guide';
import { isHoldingBattle } from './battle';
import { GuideControll } from './GuideControll';
import type { GuideStep } from './GuideStep';
import { type GuideTarget, measure } from './GuideTarget';
import { GuideView } from './GuideView';
import { findTarget, findView, isViewComing } from './perform';

/** A forced guide ends when the player can't follow it for so long. On a slow connection an answer takes some seconds. */
const STUCK_MS = 6000;
/**
 * While files load, time counts for a tenth, so the limit is a minute: a slow file may be what is missing, but one that
 * never comes must not hold the player for good.
 */
const LOADING_TIME_FACTOR = 0.1;

/**
 * The guide's only clock. It repeats what a step waits for, keeps the finger on a target that moves, and frees the input
 * when a forced guide can't go on: its target is missing or covered, its mode has closed, or a touch on the target had no
 * effect, because the request was refused or the answer lost.
 */
export class GuideWatch {
  /** What the step waits for: it returns true once it has succeeded, or has moved the guide on. */
  private static attempt: (() => boolean) | null = null;
  private static stuckMs = 0;
  /** The step whose target the player has touched. */
  private static tapped: GuideStep | null = null;
  /** The guides that got stuck since the login. */
  private static readonly stuck = new Set<GuideId>();

  /** A step begins. The clock stops with the other timers of the guide. */
  static begin(): void {
    GuideWatch.attempt = null;
    GuideWatch.stuckMs = 0;
    timers.loop(GuideControll.delay, GuideControll, GuideWatch.tick);
  }

  /** Tries at once, then repeats it until it succeeds or the guide moves on. */
  static until(attempt: () => boolean): void {
    GuideWatch.attempt = null;
    if (!attempt()) GuideWatch.attempt = attempt;
  }

  private static tick(): void {
    const step = GuideControll.getCurrStep()!;
    if (GuideWatch.attempt) GuideWatch.until(GuideWatch.attempt);
    // A list that is asked for its target scrolls there. An optional guide leaves it to the player.
    else if (GuideControll.isForceGuide && isTakenBack(step)) GuideControll.onActionFailed();
    if (step !== GuideControll.getCurrStep()) return;
    if (GuideControll.isForceGuide) GuideWatch.check(step);
    // The player looks for something else.
    else if (GuideView.isLeftBehind) GuideControll.guideFinish();
  }

  private static check(step: GuideStep): void {
    const isFine = isOnTheWay() || (GuideWatch.tapped !== step && canFollow(step));
    const passed = GuideControll.delay * (downloads.count ? LOADING_TIME_FACTOR : 1);
    GuideWatch.stuckMs = isFine ? 0 : GuideWatch.stuckMs + passed;
    if (GuideWatch.stuckMs >= STUCK_MS) GuideWatch.giveUp();
  }

  static onTapped(): void {
    GuideWatch.tapped = GuideControll.getCurrStep();
  }
  /** The touch had its effect, and the step wants more of them. */
  static onTapAnswered(): void {
    GuideWatch.tapped = null;
  }
  /** A request that changes something was refused. While a step is forced, only its target can send one. */
  static onRefused(): void {
    if (GuideWatch.tapped && GuideWatch.tapped === GuideControll.getCurrStep()) GuideWatch.giveUp();
  }

  /** The guide starts again from the main screen. If it gets stuck once more, it waits for the next login. */
  private static giveUp(): void {
    const { id } = GuideControll.getCurrStep()!;
    if (GuideWatch.stuck.has(id)) GuideData.fnisGuideId(id);
    GuideWatch.stuck.add(id);
    GuideControll.waitForViews();
  }

  static reset(): void {
    GuideWatch.tapped = null;
  }
  static clear(): void {
    GuideWatch.reset();
    GuideWatch.stuck.clear();
  }
}

/** The game is on its way to the next step by itself. A battle that the guide holds is not. */
const isOnTheWay = (): boolean =>
  isViewComing() || Boolean(LoadResView.loadView?.isShow) || (ViewMgr.isHaveView('BattleView') && !isHoldingBattle());

/** Whether the view no longer names the target that is pointed at: a touch there may cost something by now. */
const isTakenBack = (step: GuideStep): boolean =>
  GuideView.isPointing && !isViewComing() && findView(step)?.getGuideNode(step.uiPath!)?.node === null;

/** Whether the player can do now what the step asks. */
function canFollow(step: GuideStep): boolean {
  switch (step.type) {
    case GuideTypeEunm.Talk:
      return GuideView.isSpeaking;
    case GuideTypeEunm.OpenView:
      return ViewMgr.view !== null;
    case GuideTypeEunm.Return:
    case GuideTypeEunm.View:
    case GuideTypeEunm.UnPopView: {
      const target = findTarget(step);
      // A list may have made it anew, or moved it.
      GuideView.updateGuidePos(target?.node ?? null);
      return isInReach(target);
    }
    default:
      return false;
  }
}

/** Whether a target is shown, and no view lies over it. */
function isInReach(target: GuideTarget | null): boolean {
  const spot = measure(target);
  if (!spot) return false;
  const cover = hit(R.app.popLayer, { x: spot.px, y: spot.py });
  return cover === null || cover.contains(target!.node!) || target!.node!.contains(cover);
}
