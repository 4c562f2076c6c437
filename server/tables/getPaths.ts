import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { artifacts } from './artifacts';
import { chests } from './chests';
import { items } from './items';
import { shopJump } from './jumps';
import { pieces } from './pieces';
import { amend } from './seeds';
import { shops } from './shops';

function jumpToShop(typeId: unknown): number {
  const funId = Number(shops.ShopTypeCfg!.find(shop => shop.typeId === typeId)!.funId);
  // The market's own stock is listed under the building's name.
  return funId === F.SuperShop ? Number(EEvent.ShopMain) : shopJump(funId);
}

function shopsSelling(kind: Kind, id: unknown): number[] {
  const goods = shops.ShopGoodsCfg!.filter(({ content }) => content!.attr === kind && content!.id === id);
  return [...new Set(goods.map(({ type }) => jumpToShop(type)))];
}

export default amend({
  /** A prop whose own row names no source leads to the shops that sell it. */
  PropCfg: [items, pieces, chests]
    .flatMap(seeds => seeds.PropCfg!)
    .filter(({ getPath }) => !getPath)
    .map(({ id }) => ({ id, getPath: shopsSelling(Kind.Prop, id).join(';') })),
  /** The endless tower has the pieces of all artifacts. Their first stars are also for sale. */
  ChuringaCfg: artifacts.ChuringaCfg!.map(({ churId, starLv }) => ({
    churId,
    getPath: [EEvent.TowerMain, ...shopsSelling(Kind.Shenqi, Number(churId) - Number(starLv) + 1)].join(';'),
  })),
});
