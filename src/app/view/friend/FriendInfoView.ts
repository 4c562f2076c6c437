import { byPresence } from '#app/components/extend/playerRow';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendData } from '#app/data/FriendData';
import { FriendModel } from '#app/model/FriendModel';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import type { FriendRow } from './FriendInfoListItemView';

export interface FriendInfoView extends Nodes<'friend/FriendInfo'> {}

const TEXT_NO_FRIENDS = 1820045;
const TEXT_HEARTS_LEFT = 1820047;
const TEXT_BLOCKED = 1820072;

/** The list of friends, with its delete mode and the button for all hearts at once. */
export class FriendInfoView extends AComponent {
  private isDeleting = false;

  override getObservers(): NotificationName[] {
    return [
      EEvent.Friend_onFriendAddReqSucc,
      EEvent.Friend_onDelFriendReqSucc,
      EEvent.Friend_onGiveLoveReqSucc,
      EEvent.Friend_onReceiveLoveReqSucc,
      EEvent.Friend_onAllFriendGiveReceiveReqSucc,
      EEvent.Friend_onSendFriendInfoTurnRespSucc,
      EEvent.Friend_onBlackFriendReqSucc,
    ];
  }

  override handleMessage(name: string): void {
    this.fill();
    if (name === EEvent.Friend_onBlackFriendReqSucc) MsgTips.tipsInfo2Tag(TEXT_BLOCKED);
  }

  protected override onCreate(): void {
    const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.Friend_Parent] ?? {};
    if (desBar && desCon) GameRulesConfig.addRulesConfig(GameRuleType.Friend_Parent, desBar, desCon);
    else this.img_help.visible = false;
    this.img_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Friend_Parent));
    this.btn_delete.on('click', this, () => checkHasFriends() && this.setDeleting(true));
    this.btn_cancel.on('click', this, () => this.setDeleting(false));
    this.btn_all.on('click', this, () => checkHasFriends() && FriendModel.AllFriendGiveReceiveReq());
    this.dimWhileWaiting(this.btn_all, ProtoDef.onAllFriendGiveReceiveReq);
  }

  fill(): void {
    const { isDeleting } = this;
    const friends = FriendData.getMyFriendList().toSorted(
      ({ msgRoleInfo: a }, { msgRoleInfo: b }) => byPresence(a, b) || b.level - a.level,
    );
    this.lbl_count.text = `:${friends.length}/${FriendData.maxFriends}`;
    this.lbl_heartsLeft.text = `${L.getLan(TEXT_HEARTS_LEFT)} ${FriendData.getLoveNum()}`;
    this.list.update(friends.map((friend): FriendRow => ({ friend, isDeleting })));
    this.btn_delete.visible = this.btn_all.visible = !isDeleting;
    this.btn_cancel.visible = isDeleting;
  }

  private setDeleting(isDeleting: boolean): void {
    this.isDeleting = isDeleting;
    this.fill();
  }
}

function checkHasFriends(): boolean {
  const hasFriends = FriendData.getMyFriendList().length > 0;
  if (!hasFriends) MsgTips.tipsError2Tag(TEXT_NO_FRIENDS);
  return hasFriends;
}
