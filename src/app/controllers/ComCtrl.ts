import { isUnderWay } from '#app/components/pop/answeredQuestions';
import type { DialogData } from '#app/components/pop/InfoDialog';
import { MsgTips } from '#app/components/pop/MsgTips';
import type { SelectNumDialog } from '#app/components/pop/SelectNumDialog';
import { WaitSign } from '#app/components/pop/WaitSign';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SDKPush]: Push | undefined;
    [EEvent.Tips]: DialogData;
    [EEvent.Tips2]: DialogData;
    [EEvent.SelectNumDialog]: ViewData<SelectNumDialog>;
  }
}

/** What a push of the native shell leads to. */
interface Push {
  jumpId?: number;
  funId?: number;
}

/** Opens the common dialogs, and handles game-wide notifications. */
export class ComCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Resize]: () => this.onResize(),
    [EEvent.Tips]: data => this.ask(SkinEnum.InfoDialog, data),
    [EEvent.Tips2]: data => this.ask(SkinEnum.InfoDialog2, data),
    [EEvent.SelectNumDialog]: data => this.pop('SelectNumDialog', data),
    [EEvent.SDKPush]: push => this.onPush(push),
  };
  private onResize(): void {
    (R.app.menu as AView | null)?.onResize();
    for (const view of ViewMgr.openViews) ViewMgr.resize(view);
  }

  private ask(skin: SkinEnum, data: DialogData): void {
    if (!data.insists && isUnderWay(data)) return;
    R.app.setLayerInput(true);
    this.pop(skin, data, data);
  }

  private pop(skin: string, data: unknown, { insists = false, opened }: DialogData = {}): void {
    const record = new ViewInfo(PathMgr.getComSkin(skin), data, PopEnum.Tips);
    const complete = opened && ATools.handler(this, (view: AView | null) => view && opened(view));
    ViewMgr.popView(Object.assign(record, { insists }), complete);
  }

  private onPush({ jumpId, funId }: Push = {}): void {
    if (jumpId) FuncUtils.funJump(jumpId);
    else if (funId) FuncUtils.jumpByFunId(funId);
  }
}

ports.toasts = MsgTips;
ports.waiting = WaitSign;
