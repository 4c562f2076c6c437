import { GameConst } from '#client/GameConst';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class MoonCardCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.MoonCardRewardView]: () => {
      if (GameConst.isPay()) this.popView(SkinEnum.MoonCardRewardView, undefined, PopEnum.Tips);
    },
  };
}
