import { TabInfo } from '#app/components/base/TabInfo';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { HistoryRoleRank } from '#app/view/rank/HistoryRoleRank';
import { Ctrl } from '#core/Ctrl';
import { L } from '#core/config/L';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.OpenRankView]: { funcType: number };
    [EEvent.openRankRoleView]: ViewData<HistoryRoleRank>;
  }
}

const PAGES = [
  { skin: SkinEnum.CurRanView, func: EFuncType.CurRank, title: 1002001 },
  { skin: SkinEnum.HistoryRankView, func: EFuncType.HistoryRank, title: 1002002 },
];

export class RankCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.ThresHoldRankView]: () => this.openRankView(EEvent.ThresHoldRankView, EFuncType.ThresHold),
    [EEvent.TowerRankView]: () => this.openRankView(EEvent.TowerRankView, EFuncType.Tower),
    [EEvent.TeamCopyRankView]: () => this.openRankView(EEvent.TeamCopyRankView, EFuncType.EMengDiGong),
    [EEvent.OpenRankView]: ({ funcType }) => this.openRankView(EEvent.OpenRankView, funcType),
    [EEvent.openRankRoleView]: this.opens(SkinEnum.HistoryRoleRankSkin, PopEnum.Tips),
  };

  /** Both pages begin on the tab of `funcType`. */
  private openRankView(name: string, funcType: number): void {
    if (!FuncUtils.FuncOpen(EFuncType.RoleSet, true)) return;
    const tabs = PAGES.filter(({ func }) => FuncUtils.FuncBtnShow(func)).map(
      ({ skin, func, title }) => new TabInfo(skin, '', func, L.getLan(title)),
    );
    const data = { funcType, index: 0 };
    if (tabs.length) ViewMgr.popView(this.getTabView(name, tabs, data, 0, TabType.borderTop, PopEnum.Tips));
  }
}
