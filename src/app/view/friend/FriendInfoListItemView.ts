import { setEnabled } from '#app/components/base/setEnabled';
import { showPlayer } from '#app/components/extend/playerRow';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { ChatData } from '#app/data/ChatData';
import { FriendModel } from '#app/model/FriendModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { HeartState } from '#enums/friends';
import type { MsgFriendInfo, MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendInfoListItemView extends Nodes<'friend/FriendInfoListItem'> {}

export interface FriendRow {
  friend: MsgFriendInfo;
  isDeleting: boolean;
}

const TEXT_CONFIRM_DELETE = 1820057;
const FORMATION = FormationType.FRIEND_FRIGHT_ATK;

/** A friend, with hearts, friendly fight and private chat; in delete mode, with the delete button alone. */
export class FriendInfoListItemView extends ItemBox<FriendRow> {
  private get role(): MsgRoleInfo {
    return this.item.friend.msgRoleInfo;
  }

  protected override onCreate(): void {
    this.btn_give.on('click', this, () => FriendModel.GiveLoveReq(this.role.rid));
    this.btn_take.on('click', this, () => FriendModel.ReceiveLoveReq(this.role.rid));
    this.btn_fight.on('click', this, this.onFight);
    this.btn_chat.on('click', this, this.onChat);
    this.btn_delete.on('click', this, this.onDelete);
  }

  protected override dataChanged(): void {
    const { friend, isDeleting } = this.item;
    showPlayer(this, friend.msgRoleInfo);
    this.box_actions.visible = !isDeleting;
    this.btn_delete.visible = isDeleting;
    this.btn_chat.visible = FuncUtils.FuncBtnShow(EFuncType.FriendChat);
    this.btn_take.visible = friend.receive !== HeartState.None;
    setEnabled(this.btn_take, friend.receive === HeartState.Waiting);
    setEnabled(this.btn_give, friend.give);
  }

  // The id is read at the tap: by the time of a callback, the cell may show another friend.

  private onFight(): void {
    const { rid } = this.role;
    R.notifyView(EEvent.Battle_BattleSetView, { formationType: FORMATION, cBack: () => startFight(rid) });
  }

  private onDelete(): void {
    const { rid, name } = this.role;
    askToConfirm(L.getLanFM(TEXT_CONFIRM_DELETE, TextUtils.fromPlayer(name)), () => FriendModel.DelFriendReq(rid), {
      hideTitle: true,
    });
  }

  private onChat(): void {
    const { name: nick, level, head, rid } = this.role;
    ChatData.addChatFriendByData({ nick, level, head, rid });
  }
}

function startFight(rid: number): void {
  if (BattleSetData.getBattleTeamData(FORMATION).team.some(Boolean)) FriendModel.FriendBattleReq(rid);
  else MsgTips.tipsError('请选择上阵英雄');
}
