import { MsgTips } from '#app/components/pop/MsgTips';
import { C } from '#app/config/C';
import { L } from '#app/config/L';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { askFeature } from '#core/features';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { TipsCard } from './TipsCard';

const TEXT_TAKE_OFF = 2021002;
const TEXT_REPLACE = 2021003;
const TEXT_ODDS = 2021005;
const TEXT_WEAR = 2021006;
const TEXT_SOLD_OUT = 1040002;

/** What the opening place knows: a shop or exchange entry, the odds, or the points that a star-up still needs. */
export interface GearTipsParam {
  goodsId?: number;
  goodsNum?: number;
  tid?: number;
  id?: number;
  showWt?: string | number;
  needExp?: number;
}

/** By the name of the click source: the price of the entry, and the notification that buys it. */
const SHOPS: Record<string, [costOf: (param: GearTipsParam) => GItem | undefined, buy: EEvent] | undefined> = {
  Shop: [({ goodsId = 0 }) => C.ShopGoodsCfg[goodsId]?.cost, EEvent.ShopSelectGoods],
  DungeoShop: [({ goodsId = 0 }) => C.TempleShopCfg[goodsId]?.cost, EEvent.ShopSelectGoods],
  Act6018: [({ tid = 0 }) => C.ActivityDropCfg[tid]?.cost, EEvent.ActSelectShopItem6018],
  Act6210: [({ goodsId = 0 }) => C.BusActBonusExchangeCfg[goodsId]?.cost, EEvent.ActSelectShopItem6210],
  WarSpirit: [({ id = 0 }) => C.WarSpiritExchangeCfg[id]?.cost, EEvent.WarSpiritSelectShopItem],
};

export interface GearTips<Data> extends TipsCard<Data>, Nodes<'tips/EquipTips'> {}

/** What the tips of equipment and of artifacts have in common: wearing, odds and the buy button. */
export abstract class GearTips<Data> extends TipsCard<Data> {
  override getObservers(): string[] {
    return [HeroNav.onHeroWearSucc, HeroNav.onHeroTakeOffSucc];
  }
  override handleMessage(): void {
    ViewMgr.history(this);
  }

  protected offerWear(hero: HeroInfo, kind: RoleAttrEnum, id: number, isSlotTaken: boolean): void {
    this.offer(this.btn_3, L.getLan(isSlotTaken ? TEXT_REPLACE : TEXT_WEAR), () =>
      HeroModel.HeroWear(hero.id, kind, id),
    );
  }

  protected offerTakeOff(hero: HeroInfo, kind: RoleAttrEnum, id: number, openPicker: () => void): void {
    this.offer(this.btn_1, L.getLan(TEXT_TAKE_OFF), () => HeroModel.HeroTakeOff(hero.id, kind, id));
    this.offer(this.btn_2, L.getLan(TEXT_REPLACE), () => this.leave(openPicker));
  }

  /** `source` is the name of the click source: the two enums share their names, but not their numbers. */
  protected showOffer(source: string, param: GearTipsParam = {}): void {
    const isDraw = source === 'Fountain' || source === 'Lottery';
    this.lbl_rate.visible = isDraw && param.showWt !== undefined && FuncUtils.FuncOpen(EFuncType.Probability);
    this.lbl_rate.text = L.getLan(TEXT_ODDS) + (param.showWt ?? '');

    const [costOf, buy] = SHOPS[source] ?? [];
    const cost = costOf?.(param);
    if (!cost || !buy) return;
    this.box_buy.visible = true;
    this.btn_buy.setItemJSON(cost);
    this.btn_buy.on('click', this, () => {
      if (source !== 'Shop' || isOnSale(param)) this.leave(() => R.notifyView(buy as string, param));
    });
  }
}

/** Shows the reason when it is not. */
function isOnSale({ goodsId = 0, goodsNum = 0 }: GearTipsParam): boolean {
  const isUnlocked = askFeature<boolean>('ShopData.checkUnLock', goodsId) ?? true;
  if (!Number(goodsNum)) MsgTips.tipsError2Tag(TEXT_SOLD_OUT);
  else if (!isUnlocked) MsgTips.tipsError2Tag(C.ShopGoodsCfg[goodsId]!.des);
  else return true;
  return false;
}
