import { setEnabled } from '#app/components/base/setEnabled';
import { showPlayer } from '#app/components/extend/playerRow';
import { FriendData } from '#app/data/FriendData';
import { FriendModel } from '#app/model/FriendModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendRecommandListItemView extends Nodes<'friend/FriendRecommandListItem'> {}

const TEXT_APPLY = 1820033;

/** A recommended or searched player. */
export class FriendRecommandListItemView extends ItemBox<MsgRoleInfo> {
  protected override onCreate(): void {
    this.btn_apply.on('click', this, () => FriendModel.FriendApplyReq(this.item.rid));
  }

  protected override dataChanged(): void {
    const role = this.item;
    const obstacle = obstacleText(role.rid);
    showPlayer(this, role);
    this.btn_apply.text = obstacle ?? L.getLan(TEXT_APPLY);
    setEnabled(this.btn_apply, !obstacle);
  }
}

function obstacleText(rid: number): string | undefined {
  if (FriendData.isFriend(rid)) return '已添加';
  return FriendData.noApplyList[rid] === false ? '已申请' : undefined;
}
