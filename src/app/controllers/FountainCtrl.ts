import { TabInfo } from '#app/components/base/TabInfo';
import { Ctrl, type Routes } from '#core/Ctrl';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

export class FountainCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.Fountain_FountainView]: (data?: { funType?: number; index?: number }) => {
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
