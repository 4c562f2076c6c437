import type { WarSpiritComposeSelView } from '#app/view/warSpirit/compose/WarSpiritComposeSelView';
import type { HeroWarSpiritAttrTips } from '#app/view/warSpirit/HeroWarSpiritAttrTips';
import type { HeroWarSpiritUseSelect } from '#app/view/warSpirit/HeroWarSpiritUseSelect';
import type { WarSpiritRiskInfoView } from '#app/view/warSpirit/risk/WarSpiritRiskInfoView';
import type { WarSpiritAttrPreview } from '#app/view/warSpirit/WarSpiritAttrPreview';
import type { WarSpiritTips } from '#app/view/warSpirit/WarSpiritTips';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritTips]: ViewData<WarSpiritTips>;
    [EEvent.HeroWarSpiritUseSelect]: ViewData<HeroWarSpiritUseSelect>;
    [EEvent.WarSpiritAttrTips]: ViewData<HeroWarSpiritAttrTips>;
    [EEvent.WarSpiritAttrPreview]: ViewData<WarSpiritAttrPreview>;
    [EEvent.WarSpiritXiLian]: { id: number };
    [EEvent.WarSpiritResolve]: { id: number };
    [EEvent.WarSpiritComposeSelView]: ViewData<WarSpiritComposeSelView>;
    /** The chapter. */
    [EEvent.WarSpiritRiskMainView]: number;
    /** The chapter. */
    [EEvent.WarSpiritRiskStarRewTips1]: number;
    [EEvent.WarSpiritRiskInfoView]: ViewData<WarSpiritRiskInfoView>;
  }
}

/** Opens the war spirit screens. The compose page is a tab of `EquipCtrl`'s window. */
export class WarSpiritCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.WarSpiritTips]: this.opens(SkinEnum.WarSpiritTips, PopEnum.Tips),
    [EEvent.HeroWarSpiritUseSelect]: this.opens(SkinEnum.HeroWarSpiritUseSelect, PopEnum.Tips),
    [EEvent.WarSpiritAttrTips]: this.opens(SkinEnum.WarSpiritAttrTips, PopEnum.Tips),
    [EEvent.WarSpiritAttrPreview]: this.opens(SkinEnum.WarSpiritAttrPreview, PopEnum.Tips),
    [EEvent.WarSpiritXiLian]: this.opens(SkinEnum.WarSpiritXiLian, PopEnum.Tips),
    [EEvent.WarSpiritResolve]: this.opens(SkinEnum.WarSpiritResolve, PopEnum.Tips),
    [EEvent.WarSpiritShop]: this.opens(SkinEnum.WarSpiritShop, PopEnum.Tips),
    [EEvent.Bag_WarSpiritTujian]: this.opens(SkinEnum.WarSpiritTujianBag, PopEnum.Tips),
    [EEvent.WarSpiritComposeSelView]: this.opens(SkinEnum.WarSpiritComposeSelView, PopEnum.Tips),
    [EEvent.WarSpiritRiskEnterView]: this.opens(SkinEnum.WarSpiritRiskEnter, PopEnum.Full),
    [EEvent.WarSpiritRiskMainView]: this.opens(SkinEnum.WarSpiritRiskMainView, PopEnum.Full),
    [EEvent.WarSpiritRiskInfoView]: this.offersFight(
      SkinEnum.WarSpiritRiskInfoView,
      ProtoDef.onWarSpiritRiskFight,
      PopEnum.Comm,
    ),
    [EEvent.WarSpiritRiskStarRewTips1]: this.opens(SkinEnum.WarSpiritRiskStarRewTips1, PopEnum.Tips),
    [EEvent.WarSpiritPray]: this.opens(SkinEnum.WarSpiritPray, PopEnum.Full),
    [EEvent.WarSpiritPrayLogView]: this.opens(SkinEnum.WarSpiritPrayLogView, PopEnum.Tips),
  };
}
