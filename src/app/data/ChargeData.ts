import { MsgTips } from '#app/components/pop/MsgTips';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FIRST_CHARGE_DAYS, OfferSetting } from '#enums/offers';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FirstRechargeInfo, MsgPrivilegeGoods } from '#formats/messages/offers';
import type { Cfg } from '#formats/records';
import { ItemData } from './ItemData';
import { RedPointData } from './RedPointData';
import { VipData } from './VipData';

export type ChargeTier = Cfg<'RechargeCfg'> & { isFirst: boolean };

/** A table row that sells for real money. The two lists run in parallel: a coupon, and the goods that it buys. */
export interface OfferRow {
  id: number;
  shopId: number;
  disItemId?: readonly number[];
  disShopId?: readonly number[];
}

export interface CouponChoice {
  shopId: number;
  disItemId: number;
}

/** No second order goes out so soon after one: an offer that sells once would be paid twice. */
export const ORDER_LOCK_MS = 3000;

const FIRST_CHARGE_REWARDS = 2 * FIRST_CHARGE_DAYS;
/** The total, in yuan, from which the first charge is no longer advertised. */
const ADVERTISED_BELOW = 100;

/** The diamond tiers, the first charge, the privilege mall's purchases, and the coupon rule of all offers. */
export class ChargeData {
  /** The tiers on offer, by their goods. */
  static chargeList: (ChargeTier | undefined)[] = [];
  static firstChargeList: FirstRechargeInfo[] = [];
  /** All that the player has paid, in yuan; -1 until the server's reply. */
  static chargeNum = -1;
  static isFirstInit = false;
  /** False once all first-charge rewards are claimed. */
  static isFirstCharge = true;
  /** The automatic first-charge pop-up has been tried since the login. */
  static isShowFirstCharge = false;
  /** The automatic first-charge pop-up is queued. */
  static doOpenFisCharge = false;
  /** The entry's first-charge request is still unanswered. */
  static awaitsEntryReply = false;
  static showFirstAdTimes = 0;
  static PrivilegeData: MsgPrivilegeGoods[] | null = null;
  static isPrivilegeVisit = false;
  static isUsePush = false;
  /** The server time of the last order, in milliseconds. */
  static lastOrderMs = 0;

  /** The functions that exist only where payments are on. */
  static readonly chargeFunc: readonly number[] = [
    EFuncType.Charge,
    EFuncType.FirstCharge,
    EFuncType.GroupGift,
    EFuncType.MoonCard,
  ];

  static readonly clear = fresh(ChargeData);

  static init(): void {
    RedPointData.register(EFuncType.FirstCharge, ChargeData, ChargeData.isRedPoint);
    RedPointData.register(EFuncType.PrivilegeMall, ChargeData, ChargeData.isPrivilegeRed);
  }

  // --- Diamonds and coupons ----------------------------------------------------------------

  /** Tiers that the message does not name stay as they are. */
  static setData({ list }: Reply<ProtoDef.RechargeInfoResp>): void {
    for (const { tid, isFirst } of list) {
      const row = C.RechargeCfg[tid];
      if (!row) continue;
      const isShown = VipData.checkPlace(row.place, row.isShow);
      ChargeData.chargeList[row.shopId] = isShown ? { ...row, isFirst } : undefined;
    }
  }

  static getRechargeShopCfg({ shopId }: { shopId: number }): Cfg<'RechargeShopCfg'> | undefined {
    return C.RechargeShopCfg[shopId];
  }

  /** The price of goods in yuan; 0 for unknown ones. */
  static getRmb(shopId: number): number {
    return ChargeData.getRechargeShopCfg({ shopId })?.rmb ?? 0;
  }

  static getCouponCfg(propId: number): Cfg<'PropCfg'> | undefined {
    return structuredClone(C.PropCfg[propId]);
  }

  /** The held coupon that makes an offer cheapest; of equal ones the first in the row. */
  static checkCoupon({ id, disItemId = [], disShopId = [] }: OfferRow, withExpired = false): CouponChoice | undefined {
    let best: CouponChoice | undefined;
    for (const [i, propId] of disItemId.entries()) {
      if (!ItemData.getPropNum(propId, withExpired)) continue;
      const shopId = disShopId[i];
      if (!shopId) MsgTips.tipsError(`配置：${id} 缺少字段：disShopId`);
      else if (!best || ChargeData.getRmb(shopId) < ChargeData.getRmb(best.shopId))
        best = { shopId, disItemId: propId };
    }
    return best;
  }

  // --- First charge ------------------------------------------------------------------------

  static setFirstData({ list, chargeSum }: Reply<ProtoDef.FirstChargeInfoResp>): void {
    ChargeData.firstChargeList = list;
    ChargeData.chargeNum = chargeSum;
    ChargeData.isFirstInit = true;
    if (list.flatMap(({ reward = [] }) => reward).length >= FIRST_CHARGE_REWARDS) ChargeData.endFirstCharge();
    R.notifyView(EEvent.RedCheck, { key: EFuncType.FirstCharge, isAll: false });
    R.notifyView(EEvent.Activity_UpdateList);
  }

  /** Closes the function until the next login brings new tables. */
  private static endFirstCharge(): void {
    Object.assign(C.FunctionOpenCfg[EFuncType.FirstCharge] ?? {}, { defaultBtn: 0, showBtn: 0 });
    ChargeData.isUsePush = false;
    ChargeData.isFirstCharge = false;
  }

  static getFirstTier(charge: number): FirstRechargeInfo | undefined {
    return ChargeData.firstChargeList.find(tier => tier.charge === charge);
  }

  /** Whether a tier has reached more days than were claimed. */
  static canClaimTier(charge: number): boolean {
    const { day = 0, reward = [] } = ChargeData.getFirstTier(charge) ?? {};
    return Math.min(day, FIRST_CHARGE_DAYS) > reward.length;
  }

  /** Whether a first-charge reward can be claimed. */
  static isOpenFirst(): boolean {
    return ChargeData.firstChargeList.some(({ charge }) => ChargeData.canClaimTier(charge));
  }

  /** Whether the first charge is still advertised. */
  static checkEffect(): boolean {
    return ChargeData.chargeNum < ADVERTISED_BELOW;
  }

  static getShowFirstAdMaxTimes(): number {
    return setting(OfferSetting.FirstAdShowings);
  }

  static isRedPoint(): boolean {
    if (!ChargeData.isFirstCharge) return false;
    return ChargeData.isOpenFirst() || !LocalSaveData.getDayLimit(EFuncType.FirstCharge);
  }

  // --- Privilege mall ----------------------------------------------------------------------

  static setPrivilegeData(list: MsgPrivilegeGoods[]): void {
    ChargeData.PrivilegeData = list;
  }

  static updatePrivilegeData(record?: MsgPrivilegeGoods): void {
    if (!record) return;
    const others = ChargeData.PrivilegeData?.filter(({ goodsId }) => goodsId !== record.goodsId) ?? [];
    ChargeData.PrivilegeData = [...others, record];
  }

  /** 1 while a purchase of the goods runs, else 0. */
  static getPrivilegeBuyNum(id: number): number {
    const now = TimeUtils.getServerTime();
    return ChargeData.PrivilegeData?.some(({ goodsId, endTime }) => goodsId === id && endTime > now) ? 1 : 0;
  }

  static isPrivilegeRed(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.PrivilegeMall)) return false;
    ChargeData.isUsePush = false;
    return RedPointData.getLoginRedDot(EFuncType.PrivilegeMall) && !ChargeData.isPrivilegeVisit;
  }
}
