import type { ClaimState } from '#app/components/rewards/ClaimButton';
import { ActBossModel } from '#app/model/ActBossModel';
import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ActViewListItem6210 extends Nodes<'activity/a6210/ActivityListItem6210_1'> {}

export interface PointTier {
  row: Cfg<'BusActPointsRewardCfg'>;
  state: ClaimState;
}

export class ActViewListItem6210 extends ItemBox<PointTier> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => {
      const { busActId, id } = this.item.row;
      ActBossModel.PointsAwardReq_1213003(busActId, id);
    });
  }

  protected override dataChanged(): void {
    const { row, state } = this.item;
    this.lbl_points.text = String(row.pointsShow);
    this.rewards.show(row.reward);
    this.btn_claim.state = state;
    this.btn_claim.mouseEnabled = state === 'ready';
    if (state === 'ready') this.btn_claim.button.text = '领奖';
  }
}
