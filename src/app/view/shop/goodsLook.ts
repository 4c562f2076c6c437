import { propOf } from '#app/components/icon/itemLook';
import { ItemData } from '#app/data/ItemData';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { OfferedGoods } from '../tips/goodsOffer';

type Seller = 'Shop' | 'DungeoShop' | 'Act6018' | 'Act6210';

/** Of a discount's text, by the colour of its tag. */
const OUTLINES = { red: '#34130a', blue: '#1b4692', green: '#54673d' };

type DiscountNodes = Pick<Nodes<'dungeon/DungeonShopItem'>, 'img_discount' | 'lbl_discount'>;

/** Colours the tag of a discount. `tenths` is the part of the full price that is left. */
export function colourDiscount({ img_discount, lbl_discount }: DiscountNodes, tenths: number): void {
  const colour = tenths <= 5 ? 'red' : tenths < 8 ? 'blue' : 'green';
  img_discount.src = PathMgr.getRes(`shop/discount_${colour}.png`);
  lbl_discount.strokeColor = OUTLINES[colour];
}

/** Opens the tips of a goods, with a buy button that hands `param` back to the shop. */
export function openGoodsTips({ attr, id, num }: GItem, shop: Seller, param: OfferedGoods): void {
  const standIn = propOf(attr);
  if (attr === Kind.Equip) {
    R.notifyView(EEvent.EquipInfo, { itemData: { equipId: id }, clkSource: EClkSource[shop], param });
  } else if (attr === Kind.Shenqi) {
    R.notifyView(EEvent.ChurInfo, { itemData: { churId: id }, clkSource: SClkSource[shop], param });
  } else if (attr === Kind.Prop) {
    R.notifyView(EEvent.ItemInfo, { data: { attr, id, num }, clkSource: PClkSource[shop], param });
  } else if (standIn) {
    const data = { attr: Kind.Prop, id: standIn, num: ItemData.getItemNum(attr, id), propCode: 0 };
    R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource[shop], param });
  }
}
