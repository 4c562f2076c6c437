import { YuanZhengData } from '#app/data/YuanZhengData';
import { lenders, modes } from '#app/view/battleSet/modes';
import { assistHero, SYuanZhengBattleSetView } from '#app/view/yuanZheng/SYuanZhengBattleSetView';
import type { YuanZhengBoxRewardView } from '#app/view/yuanZheng/YuanZhengBoxRewardView';
import type { YuanZhengUsePropView } from '#app/view/yuanZheng/YuanZhengUsePropView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.EYuanZhengBoxReward]: ViewData<YuanZhengBoxRewardView>;
    [EEvent.EYuanZhengUseProp]: ViewData<YuanZhengUsePropView>;
  }
}

export class YuanZhengCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.EYuanZhengMain]: () => {
      const skin = YuanZhengData.checkOpen(false) ? SkinEnum.YuanZhengMain : SkinEnum.YuanZhengNotOpen;
      this.popView(skin, undefined, PopEnum.Full);
    },
    [EEvent.EYuanZhengFloor]: this.offersFight(SkinEnum.YuanZhengFloor, ProtoDef.onExploreFightReq),
    [EEvent.EYuanZhengBoxReward]: this.opens(SkinEnum.YuanZhengBoxReward, PopEnum.Tips),
    [EEvent.EYuanZhengUseProp]: this.opens(SkinEnum.YuanZhengUseProp, PopEnum.Tips),
    [EEvent.YuanZhengHelp]: this.opens(SkinEnum.YuanZhengHelp, PopEnum.Tips),
    [EEvent.YuanZhengRebirth]: this.opens(SkinEnum.YuanZhengRebirth, PopEnum.Tips),
  };

  static override register(): void {
    new YuanZhengCtrl().register();
    modes.set(FormationType.FAR_WAR_ATK, SYuanZhengBattleSetView);
    lenders.set(FormationType.FAR_WAR_ATK, assistHero);
  }
}
