import { itemLook } from '#app/components/icon/itemLook';
import { couponPrice, Offer, payDot } from '#app/components/offers/Offer';
import { GoldMoonData } from '#app/data/GoldMoonData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { GoldMoonModel } from '#app/model/GoldMoonModel';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface GoldMoonView extends Nodes<'goldMoon/GoldMoonView'> {}

const TEXT_INACTIVE = 1807002;
const TEXT_CLAIMS_LEFT = 1807003;
const VIP_EXP_PROP = 10012;

/** The tab of the gold card. It ignores a coupon that the window was opened with, and takes the cheapest one. */
export class GoldMoonView extends AView {
  protected override onCreate(): void {
    LocalSaveData.setDayLimit(EFuncType.GoldMoon);
    GoldMoonModel.GoldCardDataReq();
    this.img_vipExp.src = itemLook({ attr: RoleAttrEnum.Prop, id: VIP_EXP_PROP, num: 0 })?.picture ?? '';
    this.rewards.show(C.GoldMonthCfg[1]?.reward ?? []);
    this.onRefresh();
  }

  override onRefresh(): void {
    this.showState();
    RedPointMgr.updateRedPoint(EFuncType.GoldMoon);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.GoldMoonUpdate, ItemModel.ItemChange];
  }

  override handleMessage(): void {
    this.showState();
  }

  private showState(): void {
    const { activation, surplusRecNum } = GoldMoonData;
    this.lbl_state.text = activation ? L.getLanFM(TEXT_CLAIMS_LEFT, surplusRecNum) : L.getLan(TEXT_INACTIVE);
    this.lbl_state.color = activation ? '#8dff5a' : '#fffdf5';
    const row = C.GoldMonthCfg[1];
    if (!row) return;
    const offer = new Offer({ funId: EFuncType.GoldMoon, cfgId: row.id, price: () => couponPrice(row) });
    this.lbl_vipExp.text = `+${row.vipExp}`;
    this.btn_buy.show(offer, () => this.showState());
    payDot(this, [offer]);
  }
}
