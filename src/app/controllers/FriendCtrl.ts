import type { RoleCard } from '#app/view/friend/FriendRoleInfoView';
import { Ctrl } from '#core/Ctrl';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** Opens what players see of each other. */
export class FriendCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return [EEvent.Friend_RoleInfo];
  }

  override execute(_name: string, card: RoleCard): void {
    ViewMgr.popView(this.getView(SkinEnum.RoleInfo, card, PopEnum.Tips));
  }
}
