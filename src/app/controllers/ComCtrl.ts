import type { DialogData } from '#app/components/pop/InfoDialog';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { Ctrl } from '#core/Ctrl';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** A push notice that the player tapped. */
interface Push {
  jumpId?: number;
  funId?: number;
}

/** Opens the dialogs that every feature asks for, and fits open views to a new size of the stage. */
export class ComCtrl extends Ctrl {
  private readonly commands: Record<string, (body: never) => void> = {
    [EEvent.Resize]: () => this.fitViews(),
    [EEvent.Tips]: (data: DialogData) => this.ask(SkinEnum.InfoDialog, data),
    [EEvent.Tips2]: (data: DialogData) => this.ask(SkinEnum.InfoDialog2, data),
    [EEvent.SelectNumDialog]: (data: unknown) => ViewMgr.popView(dialog('SelectNumDialog', data)),
    [EEvent.SDKPush]: (push: Push) => this.follow(push),
  };

  override registerListens(): readonly string[] {
    return Object.keys(this.commands);
  }
  override execute(name: string, body: unknown): void {
    this.commands[name](body as never);
  }

  private fitViews(): void {
    const { menu } = R.app;
    if (menu instanceof AView) menu.onResize();
    for (const view of [...ViewMgr.panels, ViewMgr.view]) ViewMgr.resize(view);
  }

  private ask(key: string, data: DialogData): void {
    // A purchase on its way blocks the screen: the dialog may be its end.
    for (const layer of [R.app.popLayer, R.app.topLayer]) layer.mouseEnabled = null;
    const record = dialog(key, data);
    record.insists = data.insists ?? false;
    ViewMgr.popView(record);
  }

  private follow({ jumpId, funId }: Push): void {
    if (jumpId) FuncUtils.funJump(jumpId);
    else if (funId) FuncUtils.jumpByFunId(funId);
  }
}

const dialog = <Data>(key: string, data: Data): ViewInfo<Data> =>
  new ViewInfo(PathMgr.getComSkin(key), data, PopEnum.Tips);
