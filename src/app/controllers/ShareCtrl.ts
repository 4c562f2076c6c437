import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class ShareCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.Share_MainOpen]: (body?: { funType?: number }) =>
      this.popView(SkinEnum.ShareMainView, body?.funType ?? 0, PopEnum.Tips),
    [EEvent.Share_UseCodeOpen]: this.opens(SkinEnum.ShareInputView, PopEnum.Tips),
  };
}
