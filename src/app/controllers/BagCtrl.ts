import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData } from '#app/data/HeroData';
import { addBagExCfg, maxBagExNum } from '#app/data/hero/room';
import { HeroModel } from '#app/model/HeroModel';
import type { BagRoot } from '#app/view/bag/verson2/BagTemplateView';
import { tabsOf } from '#app/view/bag/verson2/tabs';
import { Ctrl } from '#core/Ctrl';
import { sayError } from '#core/common/log';
import { L } from '#core/config/L';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

const TEXT_EXPAND_TITLE = 4000107;

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroBag]: { funType?: number } | undefined;
    [EEvent.Bag_BagView]: { funType?: number } | undefined;
  }
}

/** Hero slots per purchase. */
const PLACES_PER_PURCHASE = 5;

/** Gives the main menu its pages of heroes and of items, and sells room for heroes. */
export class BagCtrl extends Ctrl {
  static getHeroBagViewInfo(showFunType = 0): ViewInfo<BagRoot> {
    return pageOf(EFuncType.Hero, showFunType);
  }
  static getBagViewInfo(showFunType = 0): ViewInfo<BagRoot> {
    return pageOf(EFuncType.BagProp, showFunType);
  }

  protected override readonly routes: Reactions = {
    [EEvent.HeroBag]: body => select(MainBtnType.Hero, body),
    [EEvent.Bag_BagView]: body => select(MainBtnType.Bag, body),
    [EEvent.Bag_AddBagEx]: sellRoom,
    [EEvent.Bag_HeroSkinTujian]: this.opens(SkinEnum.HeroSkinTujianBag, PopEnum.Tips),
    [EEvent.Bag_MingTujian]: this.opens(SkinEnum.MingTujian2, PopEnum.Tips),
    [EEvent.Bag_ShenqiTujian]: this.opens(SkinEnum.ShenqiTujian2, PopEnum.Tips),
    [EEvent.Bag_MingResolve]: this.opens(SkinEnum.MingBatchResolve, PopEnum.Tips),
    [EEvent.Bag_MingOneKeyManager]: () =>
      R.notifyView(EEvent.Equip_EquipOneKeyManager, { funcType: EFuncType.HeroMingOneKeyManager }),
  };
}

const pageOf = (rootFunType: BagRoot['rootFunType'], showFunType: number): ViewInfo<BagRoot> =>
  new ViewInfo('', { tabList: tabsOf(rootFunType), showFunType, rootFunType });

const select = (btnType: MainBtnType, { funType = 0 }: { funType?: number } = {}): void =>
  R.notifyView(EEvent.MeunSelect, { btnType, funType });

// --- Room for heroes -------------------------------------------------------------------------

function sellRoom(): void {
  // The price rises with each purchase.
  if (RequestGuard.isWaiting(ProtoDef.PackageCapacityBuyReq)) return;
  const next = addBagExCfg();
  if (!next) {
    MsgTips.tipsError2Tag(4000108);
    return;
  }
  if (next.price <= 0) {
    sayError('扩展背包价格为0');
    return;
  }
  R.notifyView(EEvent.SimpleBuyTips, {
    title: L.getLan(TEXT_EXPAND_TITLE),
    price: next.price,
    needAttr: RoleAttrEnum.Diamond,
    maxNum: maxBagExNum(),
    buyStep: PLACES_PER_PURCHASE,
    priceHandler: priceOf,
    confirmHandler: (places: number) => places && HeroModel.onPackageCapacityBuyReq(places / PLACES_PER_PURCHASE),
  });
}

/** The rising price of a number of slots; -1 if not that many can be bought. */
function priceOf(places: number): number {
  let price = 0;
  for (let count = 1; count <= places / PLACES_PER_PURCHASE; count++) {
    const row = addBagExCfg(HeroData.buyCount + count);
    if (!row) return -1;
    price += row.price;
  }
  return price;
}
