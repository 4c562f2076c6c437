import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { ItemData } from '#app/data/ItemData';
import { ShopData } from '#app/data/ShopData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ShopModel } from '#app/model/ShopModel';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { subjects, timers } from '#engine';
import { TipsType } from '#enums/common';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import type { ShopRow } from './shopTabs';

export interface ShopRefresh extends Nodes<'shop/ShopRefresh'> {}

const TEXT_REFRESH = 1040006;
const TEXT_FREE_REFRESH = 1040008;
const TEXT_UNTIL_REFRESH = 1040009;
const TEXT_UNTIL_FREE_REFRESH = 1040010;
const TEXT_DO_NOT_ASK = 1050018;
/** This many free refreshes are not worth counting. */
const COUNTLESS = 100;
const REQUESTS = [ProtoDef.onShopFreeUpShopReq, ProtoDef.onShopPayUpShopReq];

/** The refresh button of the current shop, and the countdown to its next automatic or free refresh. */
export class ShopRefresh extends AComponent {
  private shop!: ShopRow;
  private isFree = false;
  private endTime = 0;

  protected override onCreate(): void {
    this.btn_refresh_pay.on('click', this, this.onRefreshTap);
    this.dimWhileWaiting(this.btn_refresh_pay, ...REQUESTS);
  }

  show(type: number): void {
    const shop = C.ShopTypeCfg[type];
    if (!shop) {
      sayError('shopTypeCfg == null', type);
      return;
    }
    const { sysUpTime = 0, freeNum = 0, freeUpTime = 0, msgGoods } = ShopData.getGoodsDataByType(type) ?? {};
    const isAutomatic = shop.autoRef === 1;
    const hasFree = !isAutomatic && shop.freeRef === 1;
    this.shop = shop;
    const wasFree = this.isFree;
    this.isFree = hasFree && (freeNum > 0 || shop.ref !== 1);
    subjects.set(this.btn_refresh_pay, msgGoods, wasFree && !this.isFree ? 'decision' : 'glance');
    if (isAutomatic) this.endTime = sysUpTime;
    else this.endTime = hasFree && freeNum < shop.freeRefMaxNums ? freeUpTime : 0;
    this.showButton(freeNum);
    this.startCountdown();
    this.visible = this.btn_refresh_pay.visible || this.lbl_refresh_time.visible;
  }

  private showButton(freeNum: number): void {
    const { btn_refresh_pay: button, shop, isFree } = this;
    const isCountless = shop.ref !== 1 && freeNum >= COUNTLESS && !this.endTime;
    button.visible = isFree || shop.ref === 1;
    button.text = isFree && !isCountless ? L.getLanFM(TEXT_FREE_REFRESH, freeNum) : L.getLan(TEXT_REFRESH);
    if (button.visible && !isFree) button.setItemJSON(shop.refCost);
    else button.hideItem();
  }

  /** The first request waits for a tick: a server clock that is slightly behind would cause a flood. */
  private startCountdown(): void {
    timers.clear(this, this.tick);
    this.lbl_refresh_time.visible = this.endTime > 0;
    if (!this.endTime) return;
    this.showTime();
    timers.loop(1000, this, this.tick);
  }

  private get secondsLeft(): number {
    return Math.max(0, this.endTime - TimeUtils.getServerTime());
  }

  private showTime(): void {
    const text = this.shop.autoRef === 1 ? TEXT_UNTIL_REFRESH : TEXT_UNTIL_FREE_REFRESH;
    this.lbl_refresh_time.text = L.getLanFM(text, TimeUtils.format(this.secondsLeft));
  }

  private tick(): void {
    this.showTime();
    if (this.secondsLeft) return;
    timers.clear(this, this.tick);
    if (this.shop.autoRef === 1) ShopModel.ShopDataReq(this.shop.typeId);
    else ShopModel.ShopAddFreeNumReq(this.shop.typeId);
  }

  private onRefreshTap(): void {
    const { typeId, refCost, conBox } = this.shop;
    if (this.isFree) ShopModel.ShopFreeUpShopReq(typeId);
    else if (!MoneyMgr.checkMoneyJSON(refCost, TipsType.TIPS)) return;
    else if (conBox && ShopData.showRefreshShopConfirmTips) confirmRefresh(this.shop);
    else ShopModel.ShopPayUpShopReq(typeId);
  }
}

/** The tick counts only with the confirmation: the dialog may also be closed by a tap beside it. */
function confirmRefresh({ typeId, refCost, conBox }: ShopRow): void {
  let isTicked = false;
  askToConfirm(
    L.getLanFM(conBox, refCost.num, ItemData.getItemNameByJson(refCost)),
    () => {
      ShopData.showRefreshShopConfirmTips = !isTicked;
      ShopModel.ShopPayUpShopReq(typeId);
    },
    checkBox(TEXT_DO_NOT_ASK, on => (isTicked = on)),
  );
}
