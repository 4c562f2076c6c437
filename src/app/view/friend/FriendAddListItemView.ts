import { showHead } from '#app/components/extend/playerRow';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendData } from '#app/data/FriendData';
import { FriendModel } from '#app/model/FriendModel';
import { ItemBox } from '#core/component/ItemBox';
import { HeadClickType } from '#enums/common';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendAddListItemView extends Nodes<'friend/FriendAddListItem'> {}

const TEXT_FULL = 1820017;

/** An applicant. */
export class FriendAddListItemView extends ItemBox<MsgRoleInfo> {
  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.btn_accept.on('click', this, this.onAccept);
    this.btn_refuse.on('click', this, () => FriendModel.DelFriendApplyReq(this.item.rid));
  }

  protected override dataChanged(): void {
    showHead(this.com_head, this.item);
    this.lbl_name.text = this.item.name;
  }

  private onAccept(): void {
    if (FriendData.isFullFriend) MsgTips.tipsError2Tag(TEXT_FULL);
    else FriendModel.FriendAddReq(this.item.rid);
  }
}
