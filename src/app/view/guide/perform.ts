import { GuideData } from '#app/data/GuideData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import type { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuideCheckEvent, GuideId, GuideStepBeginId, GuideTypeEunm } from '#enums/guide';
import { GuideControll } from './GuideControll';
import type { GuideStep, StepOf } from './GuideStep';
import type { GuideTarget } from './GuideTarget';
import { GuideUtils } from './GuideUtils';
import { GuideView } from './GuideView';
import { GuideWatch } from './GuideWatch';

type Members = Record<string, unknown>;

/** These talks come with the battle, and wait until its fighters stand. */
const HELD: readonly number[] = [GuideStepBeginId.BattleHandle + 45, GuideStepBeginId.TeamFight + 35];

const next = (steps = 1): void => GuideControll.handleNextGuide(steps, 40);
const until = (attempt: () => boolean): void => GuideWatch.until(attempt);

/** A view is loading, or a covered one is on its way up. It would open over the guide. */
export const isViewComing = (): boolean => ViewMgr.preViewUrl.size > 0 || (ViewMgr.panels.length > 0 && !ViewMgr.view);

/** What a step does by itself, by its kind. */
const ACTIONS: { readonly [Type in GuideStep['type']]: (step: StepOf<Type>) => void } = {
  [GuideTypeEunm.Talk]: talk,
  [GuideTypeEunm.View]: point,
  [GuideTypeEunm.UnPopView]: point,
  [GuideTypeEunm.Return](step) {
    if (ViewMgr.view || ViewMgr.panels.length) point(step);
    else next();
  },
  [GuideTypeEunm.Close]: () =>
    until(() => {
      if (isViewComing()) return false;
      // The notice of a new function closes by itself, and the guide then leads there.
      if (ViewMgr.isHaveView('FuncNoticeView')) GuideControll.waitForViews();
      else {
        ViewMgr.close();
        next();
      }
      return true;
    }),
  [GuideTypeEunm.OpenView]({ param }) {
    // After a pause the view may still be open, with what the player has typed there.
    if (!param.view || !ViewMgr.isHaveView(param.view)) R.notifyView(param.viewId, param.body);
  },
  [GuideTypeEunm.Notify]({ param }) {
    R.notifyView(param.notift, param.body);
    next();
  },
  [GuideTypeEunm.Func]: step =>
    until(() => {
      const view = findView(step) as (AView & Members) | null;
      const member = view?.[step.param.funName];
      if (typeof member !== 'function') return false;
      next();
      member.call(view);
      return true;
    }),
  [GuideTypeEunm.SwitchMenu]({ param }) {
    R.notifyView(param.viewId);
    R.notifyView(EEvent.MeunSelect, { btnType: param.btnType });
  },
  [GuideTypeEunm.ShowBuild]: ({ param }) =>
    until(() => {
      if (!BuildMgr.getBuild(param.fun)) return false;
      BuildMgr.showMoveBuild(param.fun);
      next();
      return true;
    }),
  [GuideTypeEunm.Check]: check,
};

export function perform(step: GuideStep): void {
  alog('guide', GuideId[step.id], step.stepId, GuideTypeEunm[step.type], step.uiView, step.uiPath);
  (ACTIONS[step.type] as (step: GuideStep) => void)(step);
}

/** The player has touched the step's target, and the screen has done what it does then. */
export function afterTap(step: GuideStep): void {
  const onTap = step.param && 'onTap' in step.param ? step.param.onTap : undefined;
  if (onTap === 'next') next();
  else if (onTap === 'close') ViewMgr.history(findView(step));
  else if (onTap === 'hide') GuideView.hideTarget();
}

// --- Talks -----------------------------------------------------------------------------------

function talk(step: GuideStep): void {
  const isHeld = HELD.includes(step.stepId) && ViewMgr.isHaveView('BattleView');
  GuideView.showTarget(null, step, null, null, isHeld);
  if (isHeld) until(showAfterBattle);
}

/** If the battle closes early, its pending talk is still shown. */
function showAfterBattle(): boolean {
  if (ViewMgr.isHaveView('BattleView')) return false;
  GuideView.showHideInterim();
  return true;
}

// --- Targets ---------------------------------------------------------------------------------

export function findView({ type, uiView, param }: GuideStep): AView | null {
  if (type === GuideTypeEunm.Return) return ViewMgr.view;
  const isPage = param && 'getFun' in param && param.getFun === 'getMenuView';
  return isPage ? GuideUtils.getMenuView(uiView) : GuideUtils.getView(uiView);
}

/** Whether the view of a step is open, be it under another one. */
export const isOpen = (step: GuideStep): boolean =>
  findView(step) !== null || ViewMgr.openViews.some(view => isIn(view, step.uiView!));

const isIn = (view: AView & { getGuideView?(name: string): AView | null }, name: string): boolean =>
  view.$viewName === name || Boolean(view.getGuideView?.(name));

/** What the player is to touch, while it can be seen. */
export function findTarget(step: GuideStep): GuideTarget | null {
  const target = findView(step)?.getGuideNode(step.uiPath!);
  return target?.node && isSeen(target.node) ? target : null;
}

/** Points at the step's target as soon as the player can see it. */
function point(step: StepOf<GuideTypeEunm.View | GuideTypeEunm.UnPopView | GuideTypeEunm.Return>): void {
  const { extNode, fingerNode } = step.param ?? {};
  until(() => {
    if (step.isDone?.()) {
      next();
      return true;
    }
    const target = findTarget(step);
    const [drop, finger] = [extNode, fingerNode].map(path => (path ? findView(step)?.getGuideNode(path) : null));
    if (!target || (extNode && !drop?.node)) return false;
    GuideView.showTarget(target, step, drop, finger);
    return true;
  });
}

function isSeen(node: Node): boolean {
  if (!node.isLive || node.width <= 0) return false;
  for (let each: Node | null = node; each; each = each.parent) if (!each.visible) return false;
  return true;
}

// --- Checks ----------------------------------------------------------------------------------

function check(step: StepOf<GuideTypeEunm.Check>): void {
  if (step.eventType === GuideCheckEvent.GuideCondi) {
    until(() => {
      if (isViewComing()) return false;
      if (ViewMgr.view) GuideControll.waitForViews();
      else next();
      return true;
    });
    return;
  }
  const { param } = step;
  const go = (holds: boolean): void => next(holds ? param.otherStep : param.step);
  if ('name' in param) go(GuideUtils.getMenuView(param.uiView, param.name) !== null);
  else if ('stepIds' in param) go(param.stepIds.every(id => GuideData.isFinshStep(id)));
  else
    until(() => {
      const view = findView(step) as (AView & Members) | null;
      const member = view?.[param.funN];
      const answer = typeof member === 'function' ? member.call(view) : null;
      // The view is not updated yet.
      if (answer === undefined || answer === null) return false;
      go(Boolean(answer));
      return true;
    });
}
