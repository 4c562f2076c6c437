import type { DialogData } from '#app/components/pop/InfoDialog';
import { MsgTips } from '#app/components/pop/MsgTips';
import { WaitSign } from '#app/components/pop/WaitSign';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import { Ctrl } from '#core/Ctrl';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** What a push of the native shell leads to. */
interface Push {
  jumpId?: number;
  funId?: number;
}

/** Opens the dialogs that every feature asks for, and passes on what concerns the game as a whole. */
export class ComCtrl extends Ctrl {
  private readonly ears: Record<string, (body: never) => void> = {
    [EEvent.Resize]: () => this.onResize(),
    [EEvent.Tips]: (data: DialogData) => this.ask(SkinEnum.InfoDialog, data),
    [EEvent.Tips2]: (data: DialogData) => this.ask(SkinEnum.InfoDialog2, data),
    [EEvent.SelectNumDialog]: (data: unknown) => this.pop('SelectNumDialog', data),
    [EEvent.SDKPush]: (push?: Push) => this.onPush(push),
  };

  override registerListens(): string[] {
    return Object.keys(this.ears);
  }
  override execute(name: string, body: unknown): void {
    this.ears[name](body as never);
  }

  private onResize(): void {
    (R.app.menu as AView | null)?.onResize();
    for (const view of [...ViewMgr.panels, ViewMgr.view]) ViewMgr.resize(view);
  }

  /** The player must be able to answer, whatever holds back the input now. */
  private ask(skin: SkinEnum, data: DialogData): void {
    R.app.popLayer.mouseEnabled = R.app.topLayer.mouseEnabled = null;
    this.pop(skin, data, data.insists);
  }

  private pop(skin: string, data: unknown, insists = false): void {
    const record = new ViewInfo(PathMgr.getComSkin(skin), data, PopEnum.Tips);
    ViewMgr.popView(Object.assign(record, { insists }));
  }

  private onPush({ jumpId, funId }: Push = {}): void {
    if (jumpId) FuncUtils.funJump(jumpId);
    else if (funId) FuncUtils.jumpByFunId(funId);
  }
}

ports.toasts = MsgTips;
ports.waiting = WaitSign;
