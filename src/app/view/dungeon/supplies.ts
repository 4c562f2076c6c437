import { DungeonData } from '#app/data/DungeonData';
import { ItemData } from '#app/data/ItemData';
import { heldOf } from '#app/data/item/props';
import { ItemModel } from '#app/model/ItemModel';
import { EItemId } from '#enums/common';
import { ProtoDef } from '#enums/ProtoDef';
import { FULL } from '#enums/temple';

const TEXT_NOT_OWNED = 1170009;
const TEXT_NO_FIGHTER = 1170011;
const TEXT_LIFE_FULL = 1170012;
const TEXT_ENERGY_FULL = 1170013;
export const TEXT_ALL_PASSED = 1170038;

/** Their answers bring a level's merchants and cards, or move them on. Passing another level meanwhile would drop those. */
export const LEVEL_REQUESTS = [
  ProtoDef.DungeonFightReq,
  ProtoDef.onUseProp,
  ProtoDef.DungeonMerchantReq,
  ProtoDef.DungeonBuyTempleShopReq,
];

export const isForHero = (propId: number): boolean => propId === EItemId.ITEM_11034 || propId === EItemId.ITEM_11035;

/** After the last level only tokens are of use. */
export const isUseless = (propId: number): boolean => propId !== EItemId.ITEM_11037 && DungeonData.getPassAllLevel();

/** The id of the text that says why a supply can't be used now. */
export function refusalOf(propId: number): number | undefined {
  const hero = DungeonData.getCurHeroInfo();
  if (ItemData.getPropNum(propId) <= 0) return TEXT_NOT_OWNED;
  if (isForHero(propId) && !hero) return TEXT_NO_FIGHTER;
  if (propId === EItemId.ITEM_11035 && hero!.curEnergy >= FULL) return TEXT_ENERGY_FULL;
  if (propId === EItemId.ITEM_11034 && hero!.curHp >= FULL) return TEXT_LIFE_FULL;
  return isUseless(propId) ? TEXT_ALL_PASSED : undefined;
}

export function useSupply(propId: number): void {
  const [stack] = heldOf(ItemData.propData, propId);
  if (!stack) return;
  if (propId === EItemId.ITEM_11036) DungeonData.useItemId = propId;
  ItemModel.use(propId, stack.propCode, 1);
}

/** Each token puts a goods into the temple shop. */
export function useAllTokens(): void {
  const [stack] = heldOf(ItemData.propData, EItemId.ITEM_11037);
  if (!stack) return;
  DungeonData.isITEM_11037 = true;
  ItemModel.use(stack.propId, stack.propCode, stack.num);
}
