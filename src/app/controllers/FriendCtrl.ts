import type { RoleCard } from '#app/view/friend/FriendRoleInfoView';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Friend_RoleInfo]: RoleCard;
  }
}

/** Opens what players see of each other. */
export class FriendCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.Friend_RoleInfo]: this.opens(SkinEnum.RoleInfo, PopEnum.Tips),
  };
}
