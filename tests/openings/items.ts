import { ItemData } from '#app/data/ItemData';
import { heldOf } from '#app/data/item/props';
import { C, rowsOf } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import { EAwardTitileType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Item } from '../../server/tables/items';

import type { Openings } from '.';

const prop = () => ({ attr: Kind.Prop, id: Item.Spirit, num: 3 });
const choice = () => rowsOf(C.PropCfg).find(({ type }) => type === PropType.SelectGift)!;

/** With the code of the player's own stack, if there is one: only then the server takes pieces. */
function pieces() {
  const { id } = rowsOf(C.PropCfg).find(({ type }) => type === PropType.HeroPiece)!;
  const [held] = heldOf(ItemData.propData, id);
  const sNum = ItemData.getComposeNum(id);
  return { itemData: { attr: Kind.Prop, id, num: 2 * sNum, propCode: held?.propCode }, num: 2, sNum };
}

export default {
  AwardTips: () => ({ titleType: EAwardTitileType.GetItem, itemList: [prop()] }),
  CallNumView: pieces,
  ComBuyTips: () => ({ item: prop(), cost: { attr: Kind.Diamond, id: 0 }, rate: 10, confirmHandler: () => {} }),
  CouponTips: () => rowsOf(C.PropCfg).find(({ type }) => type === PropType.Coupon)!.id,
  HangUpLockTips: () => ({ level: 30 }),
  PublicTipsView: () => ({ data: '公告' }),
  PushItemPreview: () => ({ title: '预览', body: { awards: [{ item: prop() }] } }),
  TaskFinishTips: () => ({ id: 1, func: EFuncType.Vip, state: 1 }),
  ComposeReward: () => ({ awards: [] }),
  EquipTips: () => ({ itemData: { equipId: rowsOf(C.EquipCfg)[0].equipId } }),
  ItemBuyTips: () => ({ itemId: rowsOf(C.PropCfg).find(({ buyPrice }) => buyPrice.num)!.id }),
  ItemSellTips: prop,
  ItemTips: () => ({ data: prop() }),
  ItemUseView: prop,
  ResItemTips: prop,
  SelectGiftView: () => ({ attr: Kind.Prop, id: choice().id, num: 2 }),
  ShenqiTips: () => ({ itemData: { churId: rowsOf(C.ChuringaCfg)[0].churId } }),
  SimpleBuyTips: () => ({
    title: '',
    price: 1,
    needAttr: Kind.Diamond,
    maxNum: 5,
    buyStep: 1,
    confirmHandler: () => {},
  }),
} satisfies Openings;
