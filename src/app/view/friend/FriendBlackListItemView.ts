import { showHead } from '#app/components/extend/playerRow';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendModel } from '#app/model/FriendModel';
import { GameConst } from '#client/GameConst';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendBlackListItemView extends Nodes<'friend/FriendBlackListItem'> {}

const TEXT_OTHER_SERVER = 1820073;

const isOfOwnServer = ({ serverId }: MsgRoleInfo): boolean => serverId === Number(GameConst.serverId);

/** A player on the black list. */
export class FriendBlackListItemView extends ItemBox<MsgRoleInfo> {
  protected override onCreate(): void {
    this.com_head.cusClick = HeadClickType.NONE;
    this.com_head.on('click', this, this.onHead);
    this.btn_remove.on('click', this, () => FriendModel.DelBlackFriendReq(this.item.rid));
  }

  protected override dataChanged(): void {
    const role = this.item;
    showHead(this.com_head, role);
    this.lbl_name.text = isOfOwnServer(role) ? role.name : `${role.name}(跨服)`;
  }

  private onHead(): void {
    const roleInfo = this.item;
    if (isOfOwnServer(roleInfo)) R.notifyView(EEvent.Friend_RoleInfo, { roleInfo, type: HeadClickType.Normal });
    else MsgTips.tipsError2Tag(TEXT_OTHER_SERVER);
  }
}
