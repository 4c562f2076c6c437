import { Ctrl } from '#core/Ctrl';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** The small window that each name opens, with what it brings as the window's data. */
const WINDOWS: Record<string, SkinEnum> = {
  [EEvent.NameRole]: SkinEnum.NameRole,
  [EEvent.GoChargeView]: SkinEnum.GoChargeView,
};

/** Opens the small windows that any feature may ask for. */
export class ItemTipsCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return Object.keys(WINDOWS);
  }

  override execute(name: string, body: unknown): void {
    ViewMgr.popView(this.getView(WINDOWS[name], body, PopEnum.Tips));
  }
}
