import { TabInfo } from '#app/components/base/TabInfo';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.XKFZView]: { funType?: number; index?: number } | undefined;
  }
}

export class XuKongFZCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.XKFZView]: data => {
      const tabs = [
        new TabInfo(SkinEnum.XukongSummon, '', EFuncType.FZ_XKSummon),
        new TabInfo(SkinEnum.XukongChange, '', EFuncType.FZ_XKChange),
      ];
      const index = data?.funType === EFuncType.FZ_XKChange ? 1 : 0;
      ViewMgr.popView(this.getTabView('XuKongFZ', tabs, data, index, TabType.top));
    },
  };
}
