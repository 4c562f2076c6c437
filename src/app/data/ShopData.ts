import { MoneyMgr } from '#app/manager/MoneyMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { ALL_SHOPS, isMarketList } from '#enums/shop';
import { meetsAny } from '#formats/conditions';
import type { Reply } from '#formats/messages';
import type { MsgGoods, MsgShop } from '#formats/messages/shop';
import type { Cfg } from '#formats/records';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { TowerData } from './TowerData';

/** Owning this much of the summon shop's currency lights its red point. */
const SUMMON_RED_AMOUNT = 1000;
/** At this market level there is no red point, also where the table has a higher one. */
const UNMARKED_LEVEL = 5;

/** The goods of all shops, and the super market's level. */
export class ShopData {
  /** By shop type. Each shop's goods are sorted, and all have a table row. */
  static mapGoods: Record<number, MsgShop | undefined> = {};
  /** 0 until the server has named it. */
  static marketLv = 0;
  static showRefreshShopConfirmTips = true;
  /** Set by `RedPointData`: the server's own flag counts until shops arrive. */
  static isUsePush = false;

  static readonly clear = fresh(ShopData);

  static get marketMaxLv(): number {
    return Math.max(0, ...rowsOf(C.SuperMarketCfg).map(({ level }) => level));
  }

  static get nextMarketLevel(): Cfg<'SuperMarketCfg'> | undefined {
    return C.SuperMarketCfg[ShopData.marketLv + 1];
  }

  /** The shop above the super market's list. */
  static get plate(): MsgShop | undefined {
    return ShopData.mapGoods[C.SuperMarketCfg[ShopData.marketLv]?.upperType ?? 0];
  }

  /** `type` is that of the request: all shops replace the store, others are merged into it. */
  static setData(shops: readonly MsgShop[], type: number = ALL_SHOPS): void {
    ShopData.isUsePush = false;
    if (type === ALL_SHOPS) ShopData.mapGoods = {};
    for (const shop of shops) ShopData.updateSuperMarketGoods(shop.type, shop);
  }

  static updateSuperMarketGoods(type: number, shop: MsgShop): void {
    const msgGoods = shop.msgGoods.filter(hasRow).map(goods => ({ ...goods }));
    msgGoods.sort((a, b) => C.ShopGoodsCfg[a.id]!.order - C.ShopGoodsCfg[b.id]!.order);
    ShopData.mapGoods[type] = { ...shop, msgGoods };
  }

  /** The list of the market's new level takes the place of the old one. */
  static storeUpgrade(shops: readonly MsgShop[]): void {
    const hasList = shops.some(({ type }) => isMarketList(type));
    for (const type of ShopData.getGoodsTypeList()) if (hasList && isMarketList(type)) delete ShopData.mapGoods[type];
    for (const shop of shops) ShopData.updateSuperMarketGoods(shop.type, shop);
  }

  /** The plate is bought from while the super market's list is the current shop. */
  static updateGoods(type: number, { id, surBuyNum }: MsgGoods): void {
    const findIn = (shop?: MsgShop) => shop?.msgGoods.find(goods => goods.id === id);
    const held = findIn(ShopData.mapGoods[type]) ?? findIn(ShopData.plate);
    if (held) held.surBuyNum = surBuyNum;
  }

  static updateFreeNum({ type, freeNum, freeUpTime }: Reply<ProtoDef.onShopAddFreeNumReq>): void {
    const shop = ShopData.mapGoods[type];
    if (shop) Object.assign(shop, { freeNum, freeUpTime });
    else sayError('msgShop == null', type);
  }

  /** Ascending. */
  static getGoodsTypeList(): number[] {
    return Object.keys(ShopData.mapGoods).map(Number);
  }

  static getGoodsDataByType(type: number): MsgShop | undefined {
    return ShopData.mapGoods[type];
  }

  static checkSuperMarketType(type: number): boolean {
    return C.ShopTypeCfg[type]?.funId === EFuncType.SuperShop;
  }

  static checkUnLock(goodsId: number): boolean {
    return meetsAny(C.ShopGoodsCfg[goodsId]?.buyCon ?? [], {
      lv: RoleData.level,
      vip: RoleData.vipLv,
      supMar: ShopData.marketLv,
      towerStar: TowerData.getEternityStars(),
    });
  }

  // --- Red points --------------------------------------------------------------------------

  /** `requestLevel` runs when the red point is checked before the level is known. */
  static initRedPoint(requestLevel: () => void): void {
    RedPointData.register(EFuncType.Shop, ShopData, () => {
      if (!ShopData.marketLv) requestLevel();
      return ShopData.checkSuperShowRed();
    });
  }

  static updateRedPoint(): void {
    RedPointMgr.updateRedPoint(EFuncType.Shop);
  }

  /** The VIP level allows the next market level. Its materials do not count. */
  static checkSuperShowRed(): boolean {
    if (!ShopData.marketLv) return RedPointData.getLoginRedDot(EFuncType.Shop);
    if (ShopData.marketLv === UNMARKED_LEVEL) return false;
    return RoleData.vipLv >= (ShopData.nextMarketLevel?.vip ?? Infinity);
  }

  static checkSummerShowRed(): boolean {
    return (C.FunctionOpenCfg[EFuncType.Sum_Shop]?.resBar ?? []).some(
      ({ attr, id }) => attr === RoleAttrEnum.Prop && MoneyMgr.getMoneyNum(attr, id) >= SUMMON_RED_AMOUNT,
    );
  }
}

function hasRow({ id }: MsgGoods): boolean {
  if (!C.ShopGoodsCfg[id]) sayError('ShopGoodsCfg == null,id', id);
  return C.ShopGoodsCfg[id] !== undefined;
}
