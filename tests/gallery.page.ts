import '#app/main';
import { ActivityData } from '#app/data/ActivityData';
import type { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, Handler, type Rect } from '#engine';
import { downloads } from '#engine/load/downloads';
import { EEvent } from '#enums/event/EEvent';
import { PopEnum } from '#enums/view';
import type { Screen } from './allScreens';
import { openings } from './openings';

// The game's views, with a driver that opens any of them for the gallery.

/** By then entrances have ended. */
const SHOWN_MS = 2500;

/** Lets game time pass, and waits for the files that are requested meanwhile. */
async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 50) {
    clock.tick(50);
    do await new Promise(resolve => setTimeout(resolve));
    while (downloads.count);
  }
}

/** Pages of activities work only in their window. Returns false for all other screens. */
function openActivity(address: string): boolean {
  for (const { id } of rowsOf(C.MainUiBtnTempalte)) {
    const tab = ActivityData.getTabListByType(id).find(({ url }) => url === address);
    if (!tab) continue;
    const { activityId, funcType } = tab.param;
    const button = { mainUICfgId: id, activityId, redPoint: false, order: 0 };
    R.notifyView(EEvent.Activity_OpenView, { ...button, openActId: activityId, openFuncType: funcType });
    return true;
  }
  return false;
}

export const driver = {
  /** Opens a screen over the main screen, and returns its place on the stage. Null if it does not stay open. */
  async open({ name, address, isFull }: Screen): Promise<Rect | null> {
    ViewMgr.close(true);
    await pass(500);
    if (!openActivity(address)) {
      // Some are pages, which their window refreshes when it shows them.
      const refresh = new Handler(null, (view?: AView) => view?.onRefresh());
      ViewMgr.popView(new ViewInfo(address, openings()[name]?.(), isFull ? PopEnum.Full : PopEnum.Comm), refresh);
    }
    await pass(SHOWN_MS);
    const { view } = ViewMgr;
    if (!view) return null;
    const from = view.toStage(0, 0);
    const to = view.toStage(view.width, view.height);
    return { ...from, width: to.x - from.x, height: to.y - from.y };
  },
};

Object.assign(globalThis, { driver });
