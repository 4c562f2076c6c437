import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import type { Coupon } from '#app/data/item/coupons';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { CarnivalPrivilege, CarnivalSetting } from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { showGrid } from './CrazyMoonGetRewItem';

export interface CrazyUnlockView extends Nodes<'crazyMoon/CrazyUnlockView'> {}

const COLUMNS = 2;

/** Sells the two privileges of the carnival pass. `ext` is the coupon with which it was opened. */
export class CrazyUnlockView extends AView<{ ext?: Partial<Coupon> }> {
  private readonly season = CrazyMoonData.activity?.startTime;

  protected override onCreate(): void {
    this.showBack();
    this.lbl_exp.text = `+${setting(CarnivalSetting.HighPrivilegeExp)}`;
    const offers = this.showOffers();
    if (!CrazyMoonData.isAdvance) payDot(this, offers);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.CrazyUnlockReward, EEvent.CrazyMoonData, ItemModel.ItemChange];
  }

  /** Coupons come and go with the items. The held privilege may be told only now. */
  override handleMessage(name: string): void {
    if (name === EEvent.CrazyUnlockReward) this.close();
    else this.onRefresh();
  }

  /** Closes when a new season has begun: its privilege opens no rewards of the levels reached in the old one. */
  override onRefresh(): void {
    if (CrazyMoonData.activity?.startTime === this.season) this.showOffers();
    else this.close();
  }

  /** The holder of either privilege can buy neither. */
  private showOffers(): Offer[] {
    const { type: held } = CrazyMoonData;
    const cards = [
      { type: CarnivalPrivilege.Normal, grid: this.grid1, button: this.btn_buy1, mark: this.img_active1 },
      { type: CarnivalPrivilege.High, grid: this.grid2, button: this.btn_buy2, mark: this.img_active2 },
    ];
    return cards.flatMap(({ type, grid, button, mark }) => {
      const row = CrazyMoonData.getUnlock(type);
      mark.visible = held === type;
      button.visible = row !== undefined && !mark.visible;
      if (!row) return [];
      const price = () => (held ? { goodsId: row.shopId } : couponPrice(row, this.viewInfo?.data?.ext));
      const offer = new Offer({ funId: EFuncType.CrazyMoon, cfgId: row.id, actId: row.busActId, price });
      showGrid(grid, row.reward, COLUMNS);
      button.show(offer, () => this.showOffers());
      button.enabled = !held;
      return [offer];
    });
  }
}
