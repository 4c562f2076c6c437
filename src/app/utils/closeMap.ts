import type { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';

/** Closes a map with the windows that it has opened: those whose scenes lie in its `folder`, and the line-up. */
export function closeMap(map: AView, folder: string): void {
  const { openViews } = ViewMgr;
  for (const view of openViews.slice(openViews.indexOf(map)))
    if (view.viewInfo?.url.includes(`/${folder}/`) || view.$viewName === 'BattleSetView') view.close();
}
