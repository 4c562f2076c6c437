import { TabInfo } from '#app/components/base/TabInfo';
import type { FountainItemBuy } from '#app/view/fountain/FountainItemBuy';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Fountain_FountainView]: { funType?: number; index?: number } | undefined;
    [EEvent.Fountain_FountainItemBuy]: ViewData<FountainItemBuy>;
  }
}

export class FountainCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Fountain_FountainView]: data => {
      const tabs = [
        new TabInfo(SkinEnum.CommonFountain, 'ptXuyuan', EFuncType.CommonFountain),
        new TabInfo(SkinEnum.RareFountain, 'gjXuyuan', EFuncType.RareFountain),
      ];
      const index = data?.funType === EFuncType.RareFountain ? 1 : 0;
      ViewMgr.popView(this.getTabView('Fountain', tabs, data, index, TabType.top));
    },
    [EEvent.Fountain_FountainItemBuy]: this.opens(SkinEnum.FountainBuy, PopEnum.Comm),
    [EEvent.Fountain_FountainBoxPreview]: this.opens(SkinEnum.FounBoxPreview, PopEnum.Comm),
  };
}
