import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { C, rowsOf } from '#core/config/C';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { EquipBase } from '#formats/messages/gear';
import type { GItem } from '#formats/records';

/** A recipe of the smithy, with what the bag holds for it. */
export interface RecipeRow {
  /** The piece that it makes. */
  equipId: number;
  materialId: number;
  /** Copies of the material: in the bag, and needed for one compose. */
  masterialNum: number;
  costNum: number;
  /** The price of one compose. */
  price: GItem;
  /** The one-key compose leaves it out. */
  isSpecial: boolean;
  showRed: boolean;
}

/** A recipe without a material count cannot be composed. */
export const timesFor = (materials: number, costNum: number): number => (costNum ? Math.floor(materials / costNum) : 0);

/** The recipes of a part that the player's level allows, by ascending id. */
export function recipeRows(part: number): RecipeRow[] {
  return rowsOf(C.EquipSmeltCfg)
    .filter(({ equipId, lv }) => ItemData.getEquipPart(equipId) === part && lv <= RoleData.level)
    .map(({ equipId, cost, gold, special }) => {
      const { id: materialId = 0, num: costNum = 0 } = cost?.[0] ?? {};
      const masterialNum = ItemData.getEquipNum(materialId);
      const price = gold?.[0] ?? { attr: RoleAttrEnum.Gold, id: 0, num: 0 };
      const showRed = timesFor(masterialNum, costNum) > 0;
      return { equipId, materialId, masterialNum, costNum, price, isSpecial: special === 1, showRed };
    });
}

export interface OneKeyPreview {
  costGold: number;
  arrEquip: EquipBase[];
}

/** What a one-key compose of a part is expected to bring with what the player has now. */
export const oneKeyOf = (part: number): OneKeyPreview =>
  previewOneKey(recipeRows(part), RoleData.getProperty(RoleAttrEnum.Gold));

/** Estimates a one-key compose: the last product of each unbroken run of recipes, until the gold runs out. */
export function previewOneKey(rows: readonly RecipeRow[], gold: number): OneKeyPreview {
  const arrEquip: EquipBase[] = [];
  let costGold = 0;
  let made: EquipBase | null = null;
  for (const { equipId, masterialNum, costNum, price, isSpecial } of rows) {
    const possible: number = isSpecial ? 0 : timesFor(masterialNum + (made?.num ?? 0), costNum);
    const num: number = price.num ? Math.min(possible, Math.floor((gold - costGold) / price.num)) : possible;
    if (made && !num) arrEquip.push(made);
    made = num ? { equipId, num } : null;
    costGold += num * price.num;
    if (num < possible) break;
  }
  if (made) arrEquip.push(made);
  return { costGold, arrEquip };
}
