import type { AView } from '#core/base/AView';
import type { GuideAction } from '#core/ports';
import { GuideId, GuideStepBeginId, GuideTypeEunm } from '#enums/guide';
import type { ActivityMainView } from '../activity/ActivityMainView';
import { GuideControll } from './GuideControll';
import type { GuideStep } from './GuideStep';
import { GuideView } from './GuideView';
import { isOpen } from './perform';

const isTabHost = (view: AView): boolean => view.$viewName === 'TabView';
const named = (view: AView, step: GuideStep): boolean => view.$viewName === step.uiView;
/** A closing tab host is identified by its record's name. */
const closes = (view: AView, step: GuideStep): boolean =>
  isTabHost(view) ? view.name === step.uiView : named(view, step);

const advance = (caller: number): void => GuideControll.handleNextGuide(1, caller);

/** Moves the running guide on, or holds it, when a view opens or closes. */
export function onView(view: AView, action: GuideAction): void {
  if (view.$viewName === 'BattleResult') onResult(action);
  if (!GuideControll.isGuiding) return;
  if (GuideControll.isCancelGuide) {
    GuideControll.guideFinish();
    return;
  }
  const step = GuideControll.getCurrStep();
  if (action === 'next') {
    if (view.$viewName !== 'ActivityMainView' || isTabAwaited(view as ActivityMainView)) advance(36);
  } else if (step && action === 'open') opened(view, step);
  else if (step) closed(view, step);
}

/** A change of tab counts only if it is the tab that the next step needs. */
function isTabAwaited({ $viewName, selectedTab }: ActivityMainView): boolean {
  const step = GuideControll.getCurrStep();
  if (step?.uiView !== $viewName) return false;
  if (step.type !== GuideTypeEunm.View && step.type !== GuideTypeEunm.UnPopView) return false;
  const next = step.nextStep?.param;
  return !next || ('tabFun' in next && next.tabFun === selectedTab?.param.funcType);
}

/** A lost battle has a lesson of its own, and the lesson that ends at a result ends with it. */
function onResult(action: GuideAction): void {
  if (action === 'open' && !GuideControll.isForceGuide) GuideControll.checkToGuide(GuideId.FailUpgrade);
  else if (action === 'close') GuideControll.jumpGuideStep(GuideId.BattleHandle, GuideStepBeginId.BattleHandle + 55);
}

function opened(view: AView, step: GuideStep): void {
  if (GuideControll.isPauseGuide()) advance(32);
  const next = step.nextStep;
  if (!next) return;
  const isAwaited = next.uiView
    ? isTabHost(view) || named(view, next)
    : step.type === GuideTypeEunm.View && named(view, step);
  if (isAwaited) advance(30);
  else if (isUnexpected(view, step)) GuideControll.pauseGuide();
}

/** Whether a view that is not the next step's lies over what the current step is about. */
function isUnexpected(view: AView, step: GuideStep): boolean {
  if (step.nextStep!.uiView) return step.uiView !== undefined && !named(view, step);
  switch (step.type) {
    case GuideTypeEunm.View:
    case GuideTypeEunm.Close:
      return false;
    case GuideTypeEunm.OpenView:
      return view.$viewName !== step.param.view;
    default:
      return !named(view, step);
  }
}

function closed(view: AView, step: GuideStep): void {
  if (GuideControll.isPauseGuide()) {
    advance(32);
    return;
  }
  const isLeft = closes(view, step);
  const isTouch = step.type === GuideTypeEunm.View || step.type === GuideTypeEunm.UnPopView;
  if (isTouch && step.nextStep?.uiView && !isOpen(step.nextStep)) {
    // Its opening ends the step. Both would move the guide on by two.
    if (isLeft) GuideView.hideGuide();
    return;
  }
  switch (step.type) {
    case GuideTypeEunm.Talk:
      // An optional guide leaves the screen to the player, who has closed what it speaks of.
      if (!GuideControll.isForceGuide && (named(view, step) || (step.nextStep && named(view, step.nextStep))))
        GuideControll.guideFinish();
      return;
    case GuideTypeEunm.View: {
      const next = step.nextStep?.type;
      if (next === GuideTypeEunm.View) return;
      if (next !== GuideTypeEunm.Return || isLeft) advance(33);
      return;
    }
    case GuideTypeEunm.Return:
    case GuideTypeEunm.OpenView:
      advance(33);
      return;
    case GuideTypeEunm.UnPopView:
      if (isLeft) advance(33);
  }
}
