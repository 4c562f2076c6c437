import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class MidaTouchCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.MidaOpen]: this.opens(SkinEnum.MidaTouchView, PopEnum.Tips),
    [EEvent.MidaGetFreeBox]: () => MidaTouchModel.FreeRecReq(),
    [EEvent.MidaGetPayBox]: () => MidaTouchModel.PayRecReq(),
  };
}
