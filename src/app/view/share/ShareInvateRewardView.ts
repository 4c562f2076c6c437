import { ShareData } from '#app/data/ShareData';
import { ClientEnum, GameConst } from '#client/GameConst';
import { EShareRewradType } from '#enums/ShareEnums';
import type { Nodes } from '#generated/nodes';
import { rewardRows } from './ShareInvateRewardItem';
import { SharePage } from './SharePage';

export interface ShareInvateRewardView extends Nodes<'share/ShareInvateRewardView'> {}

/** The rewards for inviting. */
export class ShareInvateRewardView extends SharePage {
  override get copyBox() {
    return this.com_copy;
  }

  show(): void {
    const rewardsSharing = GameConst.DEBUG || GameConst.isClient(ClientEnum.Wx);
    const shareRow = rewardsSharing ? [{ id: 0, state: ShareData.shareRewState }] : [];
    this.list.update(rewardRows(EShareRewradType.Invate, shareRow));
    this.com_copy.showCode();
  }
}
