import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendData } from '#app/data/FriendData';
import { FriendModel } from '#app/model/FriendModel';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ALL_APPLICANTS } from '#enums/friends';
import type { Nodes } from '#generated/nodes';

export interface FriendAddView extends Nodes<'friend/FriendAdd'> {}

const TEXT_ADDED = 1820018;
const TEXT_NO_APPLICATIONS = 1820020;
const TEXT_COUNT = 1820039;
const TEXT_CONFIRM_REFUSE = 1820066;

/** The applications that the player has received. */
export class FriendAddView extends AComponent {
  override getObservers(): NotificationName[] {
    return [
      EEvent.Friend_onFriendAddReqSucc,
      EEvent.Friend_onDelFriendApplyReqSucc,
      EEvent.Friend_onSendAddFriendApplyRespSucc,
    ];
  }

  override handleMessage(name: string): void {
    this.fill();
    if (name === EEvent.Friend_onFriendAddReqSucc) MsgTips.tipsInfo2Tag(TEXT_ADDED);
  }

  protected override onCreate(): void {
    this.btn_acceptAll.on('click', this, () => checkHasApplications() && FriendModel.FriendAddReq(ALL_APPLICANTS));
    this.btn_refuseAll.on('click', this, this.onRefuseAll);
  }

  fill(): void {
    const applicants = FriendData.getApplyList();
    this.lbl_count.text = `${L.getLan(TEXT_COUNT)} ${applicants.length}`;
    this.list.update([...applicants]);
  }

  private onRefuseAll(): void {
    if (checkHasApplications())
      askToConfirm(TEXT_CONFIRM_REFUSE, () => FriendModel.DelFriendApplyReq(ALL_APPLICANTS), { hideTitle: true });
  }
}

function checkHasApplications(): boolean {
  const hasAny = FriendData.getApplyList().length > 0;
  if (!hasAny) MsgTips.tipsError2Tag(TEXT_NO_APPLICATIONS);
  return hasAny;
}
