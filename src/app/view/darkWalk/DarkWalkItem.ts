import { claimState } from '#app/components/rewards/ClaimButton';
import type { DarkMission } from '#app/data/DarkWalkerData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface DarkWalkItem extends Nodes<'darkWalk/DarkWalkItem'> {}

/** A mission. Its reward is taken on another screen, so the button always jumps. */
export class DarkWalkItem extends ItemBox<DarkMission> {
  protected override onCreate(): void {
    this.btn_claim.on('claim', this, () => this.jump(1));
    this.btn_claim.on('unreached', this, () => this.jump(0));
  }

  protected override dataChanged(): void {
    const { desc, reward, finish, isReward } = this.item;
    this.lbl_name.text = L.getLan(desc);
    this.rewards.show(reward.slice(0, 1));
    this.btn_claim.state = claimState(finish, finish && isReward);
    if (finish) this.btn_claim.button.text = '领奖';
  }

  private jump(index: number): void {
    const { getPath } = this.item;
    FuncUtils.funJump(getPath[index] ?? getPath[0]);
  }
}
