import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { Derived } from '#core/config/Derived';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { OfferSetting } from '#enums/offers';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { ChuringaBase, ChuringaInfo, EpigraphData, EquipBase, EquipInfo } from '#formats/messages/gear';
import type { GProp, PropChange } from '#formats/messages/props';
import type { Cfg } from '#formats/records';
import { listedActivities } from './activityList';
import { getNameByCardId } from './hero/cards';
import { type Counted, gain, lose, withRows } from './item/counted';
import type { Coupon } from './item/coupons';
import * as coupons from './item/coupons';
import * as choice from './item/gearChoice';
import * as kinds from './item/kinds';
import { isCheckRed, isRed, type Marks } from './item/marks';
import { composable, getComposeNum, PIECE_TYPES } from './item/pieces';
import { addProps, heldOf, type Props, subProps } from './item/props';
import { showItem } from './item/showItem';
import { RoleData } from './RoleData';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShowCouponTips]: Coupon;
  }
}

const crystalMaxLevel = new Derived('CrisCfg', rows => Math.max(0, ...rows.map(({ lv }) => lv)));

/** The player's props and gear, and the names of all goods. */
export class ItemData {
  static propData: Props = {};
  static equipData: Counted<EquipBase> = {};
  /** Artifacts. */
  static shenqiData: Counted<ChuringaBase> = {};
  /** Inscriptions. */
  static mingData: Counted<EpigraphData> = {};
  /** The props whose red point has been shown. */
  static propRedData: Marks = {};
  /** The coupons that wait to be pointed out, the next one first. */
  static showCouponsArr: GProp[] = [];
  /** True until that queue has been built for this login. */
  static isInit = true;

  static readonly clear = fresh(ItemData);

  // --- Server messages ---------------------------------------------------------------------

  static initPropList(list: readonly GProp[]): void {
    ItemData.addProp(list);
  }
  static addProp(list: readonly GProp[]): void {
    addProps(ItemData.propData, list);
  }
  static subProp(list: readonly PropChange[]): void {
    subProps(ItemData.propData, list);
  }

  static initEquipList(list: readonly EquipInfo[]): void {
    ItemData.addEquip(list);
  }
  static addEquip(list: readonly EquipInfo[]): void {
    for (const { equip } of list) {
      if (C.EquipCfg[equip.equipId]) gain(ItemData.equipData, equip.equipId, equip);
      else sayError('equipCfg == null,equipId', equip.equipId);
    }
  }
  static costEquip(list: readonly EquipInfo[]): void {
    for (const { equip } of list) {
      if (!lose(ItemData.equipData, equip.equipId, equip.num)) sayError('消耗装备 not found,equipId=', equip.equipId);
    }
  }

  static initShenqiList(list: readonly ChuringaInfo[]): void {
    ItemData.addShenqi(list);
  }
  static addShenqi(list: readonly ChuringaInfo[]): void {
    for (const { churinga } of list) gain(ItemData.shenqiData, churinga.churingaId, churinga);
  }
  static costShenqi(list: readonly ChuringaInfo[]): void {
    for (const { churinga } of list) {
      const { churingaId, num } = churinga;
      if (!lose(ItemData.shenqiData, churingaId, num)) sayError('消耗神器 not found,shenqiId=', churingaId);
    }
  }

  static initMingList(list: readonly EpigraphData[]): void {
    ItemData.addMing(list);
  }
  static addMing(list: readonly EpigraphData[]): void {
    for (const ming of list) gain(ItemData.mingData, ming.temId, ming);
  }
  /** Inscription pushes carry totals, not differences. */
  static updateMingList(list: readonly EpigraphData[]): void {
    for (const { temId } of list) delete ItemData.mingData[temId];
    ItemData.addMing(list);
  }

  // --- Counting ----------------------------------------------------------------------------

  static getPropNum(id: number, withExpired = true): number {
    const now = TimeUtils.getServerTime();
    const counted = heldOf(ItemData.propData, id).filter(
      ({ overDueTime }) => withExpired || !overDueTime || overDueTime > now,
    );
    return counted.reduce((sum, { num }) => sum + num, 0);
  }
  static getEquipNum(equipId: number): number {
    return ItemData.equipData[equipId]?.num ?? 0;
  }
  static getShenqiNum(churingaId: number): number {
    return ItemData.shenqiData[churingaId]?.num ?? 0;
  }
  static getMingNum(temId: number): number {
    return ItemData.mingData[temId]?.num ?? 0;
  }

  static getItemNum(kind: Kind, id: number): number {
    switch (kind) {
      case Kind.Prop:
        return ItemData.getPropNum(id);
      case Kind.Equip:
        return ItemData.getEquipNum(id);
      case Kind.Shenqi:
        return ItemData.getShenqiNum(id);
      case Kind.Ming:
        return ItemData.getMingNum(id);
      case Kind.Gold:
      case Kind.Diamond:
        return RoleData.getProperty(kind);
      default:
        return 0;
    }
  }

  /** Every stack and every single copy, by ascending ids. */
  static get props(): GProp[] {
    return Object.keys(ItemData.propData).flatMap(id => heldOf(ItemData.propData, Number(id)));
  }

  static haveProp(propCode: number | string): boolean {
    return ItemData.props.some(prop => prop.propCode === Number(propCode));
  }
  static getItemsByType(type: PropType): GProp[] {
    return ItemData.props.filter(({ propId }) => C.PropCfg[propId]?.type === type);
  }

  /** What the bag shows: the pieces, or everything else. */
  static getProp(pieces: boolean): GProp[] {
    return ItemData.props.filter(({ propId }) => {
      const row = C.PropCfg[propId];
      return row?.showInBag && PIECE_TYPES.has(row.type) === pieces;
    });
  }

  // --- What anything is called -------------------------------------------------------------

  static readonly getItemCfg = kinds.getItemCfg;
  static readonly getItemName = kinds.getItemName;
  static readonly getItemDes = kinds.getItemDes;
  static readonly getItemQuality = kinds.getItemQuality;
  static readonly getItemQuaColor = kinds.getItemQuaColor;
  static readonly getColorByQua = kinds.getColorByQua;
  static readonly getIcon = kinds.getIcon;
  static readonly getTeamName = kinds.getTeamName;
  static readonly getJobName = kinds.getJobName;
  static readonly getPartName = kinds.getPartName;
  static readonly getEquipPart = kinds.getEquipPart;

  /** The name of any goods, also of heroes and skins, for which `getItemName` has none. */
  static getItemNameByJson({ attr, id }: { attr: Kind; id: number }): string {
    if (attr === Kind.Hero) return getNameByCardId(id);
    if (attr === Kind.DungeonBuff) return ItemData.getItemName(Kind.Prop, id);
    // What has no name of its own is called by its kind.
    const text = (attr === Kind.Skin && C.HeroSkinCfg[id]?.nameId) || C.RoleAttributeCfg[attr]?.name;
    return ItemData.getItemName(attr, id) || (text ? L.getLan(text) : '');
  }
  static getItemDesByJson({ attr, id }: { attr: Kind; id: number }): string {
    return ItemData.getItemDes(attr, id);
  }

  /** Opens an item's tip. */
  static readonly showItemInfo = showItem;

  /** Offers to buy more of a prop. The function where the player is, is left out of the prop's sources. */
  static QuickBuy(itemId: number, funcId?: number): void {
    R.notifyView(EEvent.ItemBuyTips, { itemId, funcId });
  }

  // --- Gear --------------------------------------------------------------------------------

  static getEquipByColor(quality = 0): EquipBase[] {
    const owned = withRows(ItemData.equipData, C.EquipCfg);
    return owned
      .filter(([, row]) => !quality || row.quality === quality)
      .map(([{ equipId, num }]) => ({ equipId, num }));
  }
  static getShenqiByColor(quality = 0): { shenqiId: number; num: number }[] {
    const owned = withRows(ItemData.shenqiData, C.ChuringaCfg);
    return owned
      .filter(([, row]) => !quality || row.quality === quality)
      .map(([{ churingaId, num }]) => ({ shenqiId: churingaId, num }));
  }

  /** All owned pieces for a part of the body, for any hero. */
  static getHeroEquip(_hero: unknown, part: number): EquipBase[] {
    const owned = withRows(ItemData.equipData, C.EquipCfg);
    return owned.filter(([, row]) => row.equipPart === part).map(([record]) => record);
  }
  static getShenqi(): ChuringaBase[] {
    return withRows(ItemData.shenqiData, C.ChuringaCfg).map(([record]) => record);
  }
  static getMing(type: number): EpigraphData[] {
    const owned = withRows(ItemData.mingData, C.MingCfg);
    return owned.filter(([, row]) => row.type === type).map(([record]) => record);
  }

  static checkEquipByPart(part: number): boolean {
    return ItemData.getHeroEquip(null, part).length > 0;
  }

  static checkBatterEquip(equipId: number, job: number): boolean {
    return choice.hasBetterEquip(ItemData.equipData, equipId, job);
  }
  static checkBatterShenqi(churingaId: number): boolean {
    return choice.hasBetterShenqi(ItemData.shenqiData, churingaId);
  }
  static checkShenqiMaxLv(churingaId: number): boolean {
    return C.ChuringaCfg[churingaId]?.upPoint === 0;
  }
  static getShenqiNextLv(churingaId: number): Cfg<'ChuringaCfg'> | undefined {
    return ItemData.checkShenqiMaxLv(churingaId) ? undefined : C.ChuringaCfg[churingaId + 1];
  }

  static readonly checkMingLvMax = choice.isMingAtTop;
  static readonly checkMingUpgrade = choice.canRaiseMing;
  static checkMingChange(temId: number, star: number): boolean {
    return choice.hasBetterMing(ItemData.mingData, temId, star);
  }

  static readonly getAttrCrisCfg = choice.crystalAttributes;
  static getCrisCfgByLv(lv: number): Cfg<'CrisCfg'> | null {
    return ConfigUtils.selectOne('CrisCfg', { lv });
  }
  static getCrystalMaxLevel(): number {
    return crystalMaxLevel.value;
  }

  // --- Coupons -----------------------------------------------------------------------------

  /** Queues the best coupon of each offer, and shows the first. It waits for the activities and the guide. */
  static checkShowCouponTips(isFirstTimeOnly = false): void {
    if ((isFirstTimeOnly && !ItemData.isInit) || !listedActivities.size) return;
    if (ports.guide.isReadyOrGuiding) return;
    ItemData.isInit = false;
    const room = setting(OfferSetting.MaxQueuedCoupons) - ItemData.showCouponsArr.length;
    const best = coupons.bestCoupons(ItemData.getItemsByType(PropType.Coupon));
    ItemData.showCouponsArr.push(...best.slice(0, Math.max(0, room)));
    ItemData.showCoupons();
  }

  /** Shows the next queued coupon, if the player still holds it. */
  static showCoupons(): void {
    const coupon = ItemData.showCouponsArr.shift();
    if (coupon && ItemData.haveProp(coupon.propCode))
      R.notifyView(EEvent.ShowCouponTips, { ...coupon, id: coupon.propId });
  }

  /** Coupons among gained props come before the queued ones. Whatever was gained, the next one shows. */
  static showNewCoupons(gained: readonly GProp[]): void {
    const usable = gained.filter(prop => coupons.isCoupon(prop) && coupons.isUsable(prop));
    ItemData.showCouponsArr.unshift(...structuredClone(usable));
    ItemData.showCoupons();
  }

  // --- Pieces and red points ---------------------------------------------------------------

  static readonly getComposeNum = getComposeNum;

  /** `withShown` counts a point that shows already, though it goes with the next look. */
  static checkPropShowRed(withShown: boolean): boolean {
    return ItemData.getProp(false).some(
      prop => isCheckRed(prop) && isRed(prop.propId, ItemData.propRedData[prop.propId], withShown),
    );
  }
  static checkPieceShowRed(): boolean {
    return ItemData.getProp(true).some(piece => composable(piece) > 0);
  }
  /** Of the whole bag. */
  static checkShowRed(): boolean {
    return ItemData.checkPieceShowRed() || ItemData.checkPropShowRed(false);
  }
}

ports.items = ItemData;
