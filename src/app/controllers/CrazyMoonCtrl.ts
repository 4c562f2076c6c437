import { MsgTips } from '#app/components/pop/MsgTips';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import type { CrazyShopBuyTips } from '#app/view/crazyMoon/CrazyShopBuyTips';
import type { CrazyUnlockView } from '#app/view/crazyMoon/CrazyUnlockView';
import { GameConst } from '#client/GameConst';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import type { CarnivalClaim } from '#enums/carnival';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.CrazyUnlockView]: ViewData<CrazyUnlockView> | undefined;
    [EEvent.CrazyMoonView]: { activityId: number };
    [EEvent.CrazyMoonShopBuyTips]: ViewData<CrazyShopBuyTips>;
    [EEvent.CrazyMoonGetReward]: { lv: number; type: CarnivalClaim };
  }
}

export class CrazyMoonCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.CrazyMoonView]: data => this.popOnce('crazyMoonView', SkinEnum.CrazyMoonView, PopEnum.Full, data),
    [EEvent.CrazyUnlockView]: data => {
      if (GameConst.isPay()) this.popOnce('crazyUnlockView', SkinEnum.CrazyUnlockView, PopEnum.FullTips, data);
    },
    [EEvent.CrazyLevelBuyView]: () => this.popOnce('crazyLevelBuyView', SkinEnum.CrazyLevelBuyView, PopEnum.Tips),
    [EEvent.CrazyMoonShopBuyTips]: this.opens(SkinEnum.CrazyMoonShopBuyTips, PopEnum.Tips),
    [EEvent.CrazyMoonGetRewTips]: this.opens(SkinEnum.CrazyMoonGetRewTips, PopEnum.Tips),
  };

  /** A screen that is open under this name comes to the top. Nothing opens while no pass is running. */
  private popOnce(name: string, skin: SkinEnum, popType: PopEnum, data?: unknown): void {
    if (CrazyMoonData.activity) ViewMgr.popView(Object.assign(this.getView(skin, data, popType), { name }));
    else MsgTips.tipsError('活动未开启');
  }
}
