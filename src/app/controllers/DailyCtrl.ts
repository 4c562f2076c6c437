import type { DailyBuyView } from '#app/view/daily/DailyBuyView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Daily_Buy]: ViewData<DailyBuyView>;
  }
}

export class DailyCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Daily_Main]: this.opens(SkinEnum.DailyMain, PopEnum.FullNoTop),
    [EEvent.Daily_Buy]: this.opens(SkinEnum.DailyBuy, PopEnum.Tips),
  };
}
