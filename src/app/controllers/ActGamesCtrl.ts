import type { ActivityRef } from '#app/data/activityRows';
import type { ActSelect6223 } from '#app/view/activity/cards/ActSelect6223';
import type { RequirementSlot } from '#app/view/activity/sanctuary/SanctuaryAddItem';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ActShop6018]: ActivityRef;
    [EEvent.ActShop6210]: ActivityRef;
    [EEvent.ActRewardPreview6210]: ActivityRef;
    [EEvent.ActMission6222]: ActivityRef;
    [EEvent.ActMission6223]: ActivityRef;
    [EEvent.ActSelect6223]: ViewData<ActSelect6223>;
    /** The recipe's id. */
    [EEvent.Activity_GrayDwarfSleSuit]: number;
    /** The exchange's id. */
    [EEvent.Activity_SanctuaryExchange]: number;
    [EEvent.Activity_SanctuarySelHero]: RequirementSlot;
  }
}

/** Opens the pop-ups of the activities that trade, and of those that are small games. */
export class ActGamesCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.ActShop6018]: this.opens(SkinEnum.ActShop6018, PopEnum.Tips),
    [EEvent.ActShop6210]: this.opens(SkinEnum.ActShop6210, PopEnum.Tips),
    [EEvent.ActRewardPreview6210]: this.opens(SkinEnum.ActRewardPreview6210, PopEnum.Tips),
    [EEvent.ActMission6222]: this.opens(SkinEnum.ActMission6222, PopEnum.Tips),
    [EEvent.ActMission6223]: this.opens(SkinEnum.ActMission6223, PopEnum.Tips),
    [EEvent.ActSelect6223]: this.opens(SkinEnum.ActSelect6223, PopEnum.Tips),
    [EEvent.ActRule6223]: this.opens(SkinEnum.ActRule6223, PopEnum.Tips),
    [EEvent.Activity_GrayDwarfSleSuit]: this.opens(SkinEnum.GrayDwarfSelectSuit, PopEnum.Tips),
    [EEvent.Activity_SanctuaryExchange]: this.opens(SkinEnum.SanctuaryExchange, PopEnum.Tips),
    [EEvent.Activity_SanctuarySelHero]: this.opens(SkinEnum.SanctuarySelectHero, PopEnum.Tips),
  };
}
