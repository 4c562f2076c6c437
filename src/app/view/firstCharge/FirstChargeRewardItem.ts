import { showPrizeLight } from '#app/components/icon/prizeLight';
import { ChargeData } from '#app/data/ChargeData';
import { ChargeModel } from '#app/model/ChargeModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FirstChargeRewardItem extends Nodes<'firstCharge/FirstChargeRewardItem'> {}

export interface FirstChargeDay {
  rewards: readonly GItem[];
  day: number;
  /** Names the tier. */
  charge: number;
}

const TEXT_DAY = 1801001;
/** The pieces of the two featured heroes. */
const FEATURED_PROPS = [2260105, 3460205];

/** One day of a first-charge tier. */
export class FirstChargeRewardItem extends ItemBox<FirstChargeDay> {
  protected override onCreate(): void {
    this.btn_claim.on('click', this, this.onClaim);
  }

  private get isClaimed(): boolean {
    const { charge, day } = this.item;
    return ChargeData.getFirstTier(charge)?.reward?.includes(day) ?? false;
  }

  protected override dataChanged(): void {
    const { rewards, day, charge } = this.item;
    const isReached = (ChargeData.getFirstTier(charge)?.day ?? 0) >= day;
    this.rewards.show(rewards, this.isClaimed);
    const isFeatured = rewards.some(({ attr, id }) => attr === RoleAttrEnum.Prop && FEATURED_PROPS.includes(id));
    showPrizeLight(this.box_light, isFeatured);
    this.lbl_day.text = L.getLanFM(TEXT_DAY, day);
    this.box_day.visible = !isReached;
    this.btn_claim.visible = isReached;
    this.btn_claim.src = PathMgr.getRes(this.isClaimed ? 'firstCharge/geted.png' : 'firstCharge/getBtn.png');
  }

  private onClaim(): void {
    const { charge, day } = this.item;
    if (!this.isClaimed) ChargeModel.RechargeFirstRewardReq(charge, day);
  }
}
