import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Share_MainOpen]: { funType?: number } | undefined;
  }
}

export class ShareCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Share_MainOpen]: body => this.popView(SkinEnum.ShareMainView, body?.funType ?? 0, PopEnum.Tips),
    [EEvent.Share_UseCodeOpen]: this.opens(SkinEnum.ShareInputView, PopEnum.Tips),
  };
}
