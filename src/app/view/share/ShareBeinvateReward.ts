import { ShareData } from '#app/data/ShareData';
import { ShareModel } from '#app/model/ShareModel';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { EShareRewradType } from '#enums/ShareEnums';
import type { Nodes } from '#generated/nodes';
import { rewardRows } from './ShareInvateRewardItem';
import { SharePage } from './SharePage';

export interface ShareBeinvateReward extends Nodes<'share/ShareBeinvateReward'> {}

const LIST_TOP = 44;
const CARD_GAP = 10;

/** The inviter, the rewards for having been invited, and the box for an inviter's code. */
export class ShareBeinvateReward extends SharePage {
  override getObservers(): NotificationName[] {
    return [...super.getObservers(), EEvent.Share_BindUpdate];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.Share_BindUpdate) ShareModel.ReqShareData();
    this.show();
  }

  show(): void {
    const { card, list, lbl_inviter, com_code } = this;
    const inviter = ShareData.getInvateData();
    card.visible = inviter !== null;
    if (inviter) card.updateCell(inviter);
    lbl_inviter.visible = ShareData.getShareData() !== null;
    lbl_inviter.text = inviter ? '我的邀请人' : '还没有绑定邀请人';
    list.top = LIST_TOP + (inviter ? card.height + CARD_GAP : 0);
    list.update(rewardRows(EShareRewradType.BeInvited));
    com_code.show();
  }
}
