import { TabInfo } from '#app/components/base/TabInfo';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { RoleCard } from '#app/view/friend/FriendRoleInfoView';
import { Ctrl } from '#core/Ctrl';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum, TabType } from '#enums/view';

/** The tab to open on: by its function, or by its position. */
interface WantedTab {
  funType?: number;
  index?: number;
}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Friend_Main]: WantedTab | undefined;
    [EEvent.Friend_RoleInfo]: RoleCard;
  }
}

const TEXT_FRIENDS = 1820029;
const TEXT_SEARCH = 1820030;
const TEXT_APPLICATIONS = 1820031;
const JUMP_TARGETS: readonly number[] = [EFuncType.Friend_search, EFuncType.Friend_add];

/** Opens the friend window and the player card. */
export class FriendCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Friend_Main]: wanted => this.openWindow(wanted),
    [EEvent.Friend_RoleInfo]: this.opens(SkinEnum.RoleInfo, PopEnum.Tips),
  };

  private openWindow(wanted?: WantedTab): void {
    const all = [
      [EFuncType.Friend, L.getLan(TEXT_FRIENDS)],
      [EFuncType.Friend_search, L.getLan(TEXT_SEARCH)],
      [EFuncType.Friend_add, L.getLan(TEXT_APPLICATIONS)],
      [EFuncType.OuQi, '喜闻'],
    ] as const;
    const shown = all.filter(([func]) => FuncUtils.FuncBtnShow(func));
    const tabs = shown.map(([func, text]) => new TabInfo(SkinEnum.FriendMain, '', func, text));
    const index = shown.findIndex(([func]) => func === wanted?.funType && JUMP_TARGETS.includes(func));
    ViewMgr.popView(this.getTabView('FriendMain', tabs, wanted, Math.max(0, index), TabType.borderTop, PopEnum.Comm));
  }
}
