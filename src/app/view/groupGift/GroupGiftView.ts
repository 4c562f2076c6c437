import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { GroupGiftData } from '#app/data/GroupGiftData';
import type { Coupon } from '#app/data/item/coupons';
import type { TabParams } from '#app/manager/activity/ActivityTab';
import { ChargeModel } from '#app/model/ChargeModel';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { GroupGiftRow } from './GroupGiftItem';

export interface GroupGiftView extends Nodes<'groupGift/GroupGiftView'> {}

/** A coupon, or the mark that the game opened the tab by itself. */
type Opener = Partial<Coupon> & { isSysPop?: boolean };

/** The tab of the growth fund. The server pays each row by itself: there is nothing to claim. */
export class GroupGiftView extends AView<TabParams<Opener> | undefined> {
  protected override onCreate(): void {
    ChargeModel.FundDataReq();
    LocalSaveData.setDayLimit(EFuncType.GroupGift);
  }

  /** The tab may have been opened again, with another coupon. */
  override onRefresh(): void {
    if (this.box_buy.visible) this.showOffer();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.GroupGiftInfo, EEvent.GroupGiftOpen, ItemModel.ItemChange];
  }

  override handleMessage(): void {
    const rows = rowsOf(C.GrowthFundsRewCfg).map(
      (row): GroupGiftRow => ({ ...row, state: GroupGiftData.msgFundRews[row.id]?.state ?? 0 }),
    );
    this.list.update(rows.sort((a, b) => a.state - b.state || a.id - b.id));
    this.showOffer();
  }

  private showOffer(): void {
    const row = C.GrowthFundsCfg[1];
    if (!row) return;
    const opener = this.viewInfo?.data?.ext;
    const { isGroupGift } = GroupGiftData;
    const offer = new Offer({
      funId: EFuncType.GroupGift,
      cfgId: row.id,
      isSysPop: opener?.isSysPop,
      price: () => couponPrice(row, opener),
    });
    if (!isGroupGift) payDot(this, [offer]);
    this.box_buy.visible = true;
    this.lbl_vipExp.text = `VIP经验+${row.vipExp}`;
    this.btn_buy.show(offer, () => this.showOffer());
    this.btn_buy.enabled = !isGroupGift;
    this.lbl_limit.text = isGroupGift ? '已激活' : '限购一次';
  }
}
