import { C, rowsOf } from '#app/config/C';
import { PropType } from '#enums/ItemEnums';
import { EAwardTitileType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Item } from '../../server/tables/items';

import type { Openings } from '.';

const prop = () => ({ attr: Kind.Prop, id: Item.Spirit, num: 3 });
const choice = () => rowsOf(C.PropCfg).find(({ type }) => type === PropType.SelectGift)!;

export default {
  AwardTips: () => ({ titleType: EAwardTitileType.GetItem, itemList: [prop()] }),
  CallNumView: () => ({ itemData: prop(), num: 2, sNum: 1 }),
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
