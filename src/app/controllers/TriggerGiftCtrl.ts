import type { TriggerGiftMain } from '#app/view/triggerGift/TriggerGiftMain';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TriggerGiftMain]: ViewData<TriggerGiftMain> | undefined;
  }
}

export class TriggerGiftCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.TriggerGiftMain]: this.opens(SkinEnum.TriggerGiftMain, PopEnum.Tips),
    [EEvent.TriggerGift]: this.opens(SkinEnum.TriggerGift, PopEnum.Tips),
  };
}
