import { friendRows } from '#app/components/extend/playerRow';
import { FriendData } from '#app/data/FriendData';
import { GuildData } from '#app/data/GuildData';
import { RoleData } from '#app/data/RoleData';
import { FriendModel } from '#app/model/FriendModel';
import { GuildModel } from '#app/model/GuildModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { TipsProp } from '#app/view/tips/ItemTips';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { GiftTarget } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { GFactoinMember } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { confirmGift } from './confirmGift';

export interface SendPropSelPlayer extends Nodes<'chat/SendPropSelPlayer'> {}

type Section = 'friends' | 'members';

const memberRows = (members: readonly GFactoinMember[]): MsgRoleInfo[] =>
  members.map(({ role, lastOfflineTime }) => ({ ...role, lineTime: lastOfflineTime }));

/** Picks the receiver for a prop from the bag: a friend or a guild member. */
export class SendPropSelPlayer extends AView<TipsProp> {
  protected override reactions(): Reactions {
    return {
      [EEvent.Friend_onFriendDataReqSucc]: () => this.showRows('friends', friendRows()),
      [EEvent.ReceiveMemberList]: members => this.showRows('members', memberRows(members)),
      [EEvent.Send2Player]: player => this.giveTo(player),
    };
  }

  protected override onCreate(): void {
    for (const section of ['friends', 'members'] as const) {
      this[`list_${section}`].isMove = false;
      this[`btn_${section}`].on('click', this, () => this.fold(section));
    }
    if (FuncUtils.FuncOpen(EFuncType.Friend_Parent)) FriendModel.FriendDataReq();
    if (GuildData.hasGuild()) GuildModel.ReqFactionMemberList();
  }

  private showRows(section: Section, players: readonly MsgRoleInfo[]): void {
    const rows = players.filter(({ rid }) => !FriendData.isBlackList(rid) && !RoleData.checkIsMy(rid));
    this[`list_${section}`].update(rows);
    this[`lbl_${section}`].text = `${rows.length}人`;
    this.empty.visible = !this.list_friends.array.length && !this.list_members.array.length;
  }

  private fold(section: Section): void {
    const list = this[`list_${section}`];
    list.visible = !list.visible;
    this[`img_${section}`].rotation = list.visible ? 90 : 0;
  }

  private giveTo({ rid, name }: MsgRoleInfo): void {
    const { id, propCode = 0 } = this.data;
    confirmGift(this, id, propCode, { type: GiftTarget.Picked, friendId: rid, nick: name });
  }
}
