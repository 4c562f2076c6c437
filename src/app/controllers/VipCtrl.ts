import type { VipLevelChange } from '#app/data/VipData';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { ActivityCtrl } from './ActivityCtrl';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.VipLevelUpOpen]: VipLevelChange;
  }
}

export class VipCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.VipView]: () => ActivityCtrl.openFuncViewByFunType(EFuncType.Vip),
    [EEvent.VipTaskView]: this.opens(SkinEnum.VipTaskView, PopEnum.Tips),
    [EEvent.VipExpLogView]: this.opens(SkinEnum.VipLog, PopEnum.Tips),
    [EEvent.VipLevelUpOpen]: this.opens(SkinEnum.VipLevelUp, PopEnum.Tips),
    [EEvent.VipActMainView]: this.opens(SkinEnum.VipActMainView, PopEnum.Tips),
  };
}
