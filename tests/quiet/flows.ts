import { BattleStudio } from '#app/battle/play/BattleStudio';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GuideControll } from '#app/view/guide/GuideControll';
import { type Aim, GuidePointer } from '#app/view/guide/GuidePointer';
import { GuideView } from '#app/view/guide/GuideView';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Point } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import type { RequestId, RequestOf } from '#formats/messages';
import { guideOf } from '../../server/game/features/guide';
import { tables } from '../../server/tables';
import { dragBetween, middleOf, sees, tap, tapAt, tapQuickly, texts, topView } from './screen';
import { sent } from './serverControl';
import { enterAs, me, toasts } from './session';
import { pass, until } from './time';

const GUIDE_TURN_MS = 500;
/** Long enough for a battle that a guide waits for. */
const GUIDE_STEP_LIMIT_MS = 180_000;
const CONTINUE = '点击继续';

/** Opens a function through its row of the jump table, as a "go" button does. Fails if the game refuses. */
export async function openFunction(id: EFuncType, params?: unknown): Promise<void> {
  if (!FuncUtils.jumpByFunId(id, params)) throw new Error(`${EFuncType[id]} did not open: ${toasts.at(-1)}`);
  await pass(1000);
}

/** Closes every view. */
export async function closeViews(): Promise<void> {
  ViewMgr.close(true);
  await pass(500);
}

/** Waits for the reward window of a claim, and closes it by a tap beside it. */
export async function closeRewards(): Promise<void> {
  await until(() => topView() === 'AwardTips');
  await pass(1500);
  tapAt({ x: 4, y: 4 });
  await until(() => topView() !== 'AwardTips');
  await pass(500);
}

/**
 * Taps a place before the player can have read what has come there, and again afterwards. Returns the requests that had
 * been sent after each.
 */
export async function tapBeforeAndAfterReading<Id extends RequestId>(place: Point, id: Id): Promise<RequestOf<Id>[][]> {
  tapQuickly(place);
  await pass(500);
  const before = sent(id);
  tapAt(place);
  await pass(500);
  return [before, sent(id)];
}

/** Waits for a battle to begin, and ends it as the skip button does, also where the player may not skip. */
export async function skipBattle(): Promise<void> {
  await until(() => BattleStudio.battleView, 20_000);
  await pass(1000);
  BattleStudio.close();
  await pass(2000);
}

/** Marks a guide as not yet seen, and logs in again. It starts if its conditions hold. */
export async function resetGuide(id: GuideId): Promise<void> {
  const progress = guideOf(me());
  progress.largeGuide = progress.largeGuide.filter(guide => guide !== id);
  progress.smallGuide = progress.smallGuide.filter(step => tables.GuideStepCfg.get(step)?.guideId !== id);
  await enterAs();
}

/**
 * Waits for a guide, and does what it asks until it ends. `act` runs whenever the guide asks for nothing, for
 * steps that are left to the player, such as a name dialog. Returns the ids of the steps seen, in order.
 */
export async function followGuide(id: GuideId, act?: () => Promise<unknown>): Promise<number[]> {
  const isRunning = () => GuideControll.isGuideStep(id);
  await until(isRunning, undefined, () => `guide ${GuideId[id]} has not started`);
  const seen: number[] = [];
  for (let waited = 0; isRunning(); waited += GUIDE_TURN_MS) {
    const { stepId } = GuideControll.getCurrStep()!;
    if (stepId > 0 && !seen.includes(stepId)) {
      seen.push(stepId);
      waited = 0;
    }
    if (waited > GUIDE_STEP_LIMIT_MS)
      throw new Error(`Guide ${GuideId[id]} is stuck at step ${stepId}, in ${topView()}: ${texts().join(' | ')}`);
    if (!(await obeyGuide())) await act?.();
    await pass(GUIDE_TURN_MS);
  }
  return seen;
}

/** The last step of a guide in which it says or points at something. */
export const lastStepOf = (id: GuideId): number =>
  [...tables.GuideStepCfg.values()].findLast(
    ({ guideId, showStory, showFinger }) => guideId === id && (showStory || showFinger),
  )!.id;

/** Whether the guide asks for something now: a touch, or a tap on its words. */
export function isAsking(): boolean {
  const overlay = GuideView.guideView;
  return Boolean(overlay?.visible && (pointerOf(overlay)?.spot || sees(CONTINUE, overlay)));
}

/** Undefined until the guide first points at something. */
const pointerOf = (overlay: GuideView): GuidePointer | undefined =>
  overlay.children.find(child => child instanceof GuidePointer);

/** Does the one thing that the guide asks for now. False while it asks for nothing. */
export async function obeyGuide(): Promise<boolean> {
  // The guide pauses for a rare hero's show.
  if (topView() === 'CallRareHeroShow') {
    await tap('img_bg', 'CallRareHeroShow');
    return true;
  }
  const overlay = GuideView.guideView;
  if (!overlay?.visible) return false;
  const pointer = pointerOf(overlay);
  const spot = pointer?.spot;
  if (spot) {
    const goal = (pointer as unknown as { aim: Aim | null }).aim?.extNode?.node;
    if (goal) await dragBetween({ x: spot.px, y: spot.py }, middleOf(goal));
    else tapAt({ x: spot.px, y: spot.py });
  } else if (sees(CONTINUE, overlay)) await tap(CONTINUE, overlay);
  else return false;
  return true;
}
