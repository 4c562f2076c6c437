import type { GuideAction } from '#core/ports';
import { GuideControll } from './GuideControll';
import { GuideView } from './GuideView';
import type { ViewName } from './viewNames';

/**
 * For a view that closes before the view of the guide's next step has opened. Both would move the guide on, and a step
 * would be lost. True means that the caller drops its report: input is then held until the next view opens.
 */
export function handsOverTo(next: ViewName, action: GuideAction): boolean {
  if (action !== 'close' || GuideControll.getCurrStep()?.nextStep?.uiView !== next) return false;
  if (GuideControll.isCancelGuide || GuideControll.isPauseGuide()) return false;
  GuideView.hideGuide();
  return true;
}
