import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class MidaTouchCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.MidaOpen]: this.opens(SkinEnum.MidaTouchView, PopEnum.Tips),
    [EEvent.MidaGetFreeBox]: () => MidaTouchModel.FreeRecReq(),
    [EEvent.MidaGetPayBox]: () => MidaTouchModel.PayRecReq(),
  };
}
