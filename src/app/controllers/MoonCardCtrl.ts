import { GameConst } from '#client/GameConst';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class MoonCardCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.MoonCardRewardView]: (data: unknown) => {
      if (GameConst.isPay()) this.popView(SkinEnum.MoonCardRewardView, data, PopEnum.Tips);
    },
  };
}
