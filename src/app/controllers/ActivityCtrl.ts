import { MsgTips } from '#app/components/pop/MsgTips';
import { ActivityData } from '#app/data/ActivityData';
import { ActivityOpen } from '#app/manager/activity/ActivityOpen';
import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { AUtils } from '#app/utils/AUtils';
import type { OpenRequest } from '#app/view/activity/ActivityMainView';
import type { AView } from '#core/base/AView';
import { Ctrl } from '#core/Ctrl';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Activity_OpenView]: OpenRequest;
  }
}

const TEXT_NOT_OPEN = 1170015;

/** Opens the activity window and the calendar. The static methods are the jumps; each says whether it opened one. */
export class ActivityCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Activity_OpenView]: request => this.openWindow(request),
    [EEvent.ActivityNoticeView]: this.opens(SkinEnum.ActivityNoticeView, PopEnum.Tips),
    [EEvent.SevenLoginViewOpen]: this.opens(SkinEnum.SevenLoginView, PopEnum.Tips),
    [EEvent.PrivilegeMall]: () => ActivityCtrl.openFuncViewByFunType(EFuncType.PrivilegeMall),
  };

  private openWindow(request: OpenRequest): void {
    const { mainUICfgId, cusParams, openActId, openFuncType, index } = request;
    const tabs = ActivityData.getTabListByType(mainUICfgId, cusParams);
    if (!tabs.length) {
      alog('子活动列表未空');
      return;
    }
    const wanted = tabs.findIndex(({ param }) =>
      param.activityId ? param.activityId === openActId : param.funcType === openFuncType,
    );
    const record = this.getView(SkinEnum.ActivityMainView, request, PopEnum.FullNoTop);
    record.tab = tabs;
    record.tabIndex = index || Math.max(0, wanted);
    // The name makes the view stack reuse an open window, which suits only that of the same button.
    const open = R.app.popLayer.childNamed(EEvent.Activity_OpenView) as AView<OpenRequest> | undefined;
    if (!open || open.viewInfo?.data?.mainUICfgId === mainUICfgId) record.name = EEvent.Activity_OpenView;
    ViewMgr.popView(record);
  }

  static openActViewByActId(activityId: number, params?: unknown): boolean {
    if (!ActivityOpen.checkActIsOpenById(activityId)) {
      MsgTips.tipsError2Tag(TEXT_NOT_OPEN);
      return false;
    }
    const row = ActivityData.getBusActCfg(activityId);
    return row !== null && jump(row.funType, { openActId: row.id, cusParams: params });
  }

  /** Takes the first listed activity of a kind. If that one is not open, the window shows its first tab. */
  static openActViewByActType(kind: number, params?: unknown): boolean {
    const [first] = ActivityData.getMailUIListByType(kind);
    return first !== undefined && jump(first.mailuiType, { openActId: first.id, cusParams: params });
  }

  /** The first open activity of a list, or else the kind. */
  static openActViewByIdAndType(activityIds: readonly number[], kind: number, params?: unknown): boolean {
    const open = activityIds.find(ActivityOpen.checkActIsOpenById);
    if (open !== undefined) {
      ActivityCtrl.openActViewByActId(open, params);
      return true;
    }
    const isOpened = ActivityCtrl.openActViewByActType(kind, params);
    if (!isOpened) MsgTips.tipsError2Tag(TEXT_NOT_OPEN);
    return isOpened;
  }

  /** Opens a function's tab, or runs its command where it has a button to itself. */
  static openFuncViewByFunType(funcType: number, params?: unknown): boolean {
    const button = C.MainUiBtnTempalte[ActivityData.getMainUIidByFuncId(funcType)];
    if (!button) return false;
    if (button.solo || button.funId.length > 1)
      return jump(button.id, { openActId: 0, openFuncType: funcType, cusParams: params });
    const command = FuncDefinition.getFuncCfgByType(funcType);
    command?.command();
    return command !== null;
  }

  /** Posts a feature's own opening notification for the first open activity of a list. */
  static openActViewByInterfaceId(activityIds: readonly number[], interfaceId: number, params?: unknown): boolean {
    const activityId = activityIds.find(ActivityOpen.checkActIsOpenById);
    if (activityId === undefined) return false;
    const name = String(C.InterfaceIdCfg[interfaceId]?.interfaceId ?? interfaceId) as EEvent;
    R.notifyView(name, { ...AUtils.copyDict(params as object | undefined, true), activityId });
    return true;
  }
}

function jump(mainUICfgId: number, target: Partial<OpenRequest>): true {
  R.notifyView(EEvent.Activity_OpenView, { mainUICfgId, activityId: 0, redPoint: false, order: 0, ...target });
  return true;
}

ports.activities = {
  isOpen: id => ActivityOpen.checkActIsOpenById(id),
  openFunction: ActivityCtrl.openFuncViewByFunType,
  openKind: ActivityCtrl.openActViewByIdAndType,
  openInterface: ActivityCtrl.openActViewByInterfaceId,
};
