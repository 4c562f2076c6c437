import { GuideTypeEunm } from '#enums/guide';
import { type GuideStep, ports } from '../ports';
import type { AView } from './AView';

export type GuideAction = 'open' | 'close' | 'next';

const isTabHost = (view: AView): boolean => view.$viewName === 'TabView';
const named = (view: AView, step: GuideStep): boolean => view.$viewName === step.uiView;
/** A closing tab host is identified by its record's name. */
const closes = (view: AView, step: GuideStep): boolean =>
  isTabHost(view) ? view.name === step.uiView : named(view, step);

/** Moves the running guide on, or holds it, when a view opens or closes. */
export function stepGuide(view: AView, action: GuideAction): void {
  const { guide } = ports;
  if (!guide.isGuiding) return;
  if (guide.isCancelGuide) {
    guide.guideFinish();
    return;
  }
  const step = guide.getCurrStep();
  if (action === 'next') guide.handleNextGuide(1, 36);
  else if (step && action === 'open') opened(view, step);
  else if (step) closed(view, step);
}

function opened(view: AView, step: GuideStep): void {
  const { guide } = ports;
  if (guide.isPauseGuide()) guide.handleNextGuide(1, 32);
  const next = step.nextStep;
  if (!next) return;
  if (next.uiView) {
    if (isTabHost(view) || named(view, next)) guide.handleNextGuide(1, 30);
    else if (step.uiView && !named(view, step)) guide.pauseGuide();
  } else if (step.type === GuideTypeEunm.View) {
    if (named(view, step)) guide.handleNextGuide(1, 31);
  } else if (step.type === GuideTypeEunm.OpenView) {
    if (view.$viewName !== step.param?.view) guide.pauseGuide();
  } else if (!step.uiView || !named(view, step)) {
    if (step.type !== GuideTypeEunm.Close) guide.pauseGuide();
  }
}

function closed(view: AView, step: GuideStep): void {
  const { guide } = ports;
  const advance = () => guide.handleNextGuide(1, 32);
  if (guide.isPauseGuide()) {
    advance();
    return;
  }
  switch (step.type) {
    case GuideTypeEunm.Talk:
      // An optional guide leaves the screen to the player, who has closed what it speaks of.
      if (!guide.isForceGuide && (named(view, step) || (step.nextStep && named(view, step.nextStep))))
        guide.guideFinish();
      return;
    case GuideTypeEunm.View: {
      const next = step.nextStep?.type;
      if (next === GuideTypeEunm.View) return;
      if (next !== GuideTypeEunm.Return || closes(view, step)) advance();
      return;
    }
    case GuideTypeEunm.Return:
    case GuideTypeEunm.OpenView:
      advance();
      return;
    case GuideTypeEunm.UnPopView:
      if (closes(view, step)) advance();
  }
}
