import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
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

function shopsSelling(propId: unknown): string {
  const goods = shops.ShopGoodsCfg!.filter(
    ({ content }) => content!.attr === RoleAttrEnum.Prop && content!.id === propId,
  );
  return [...new Set(goods.map(({ type }) => jumpToShop(type)))].join(';');
}

/** A prop whose own row names no source leads to the shops that sell it. */
export default amend({
  PropCfg: [items, pieces, chests]
    .flatMap(seeds => seeds.PropCfg!)
    .filter(({ getPath }) => !getPath)
    .map(({ id }) => ({ id, getPath: shopsSelling(id) })),
});
