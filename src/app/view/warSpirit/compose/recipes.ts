import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { C, rowsOf } from '#core/config/C';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';

export const MAX_CHOSEN = 3;
export const TEXT_FULL = 90911046;

type Recipe = Cfg<'WarSpiritComposeCfg'>;

export const tidOf = (id: number | undefined): number => (id && HeroWarSpiritData.getInfoById(id)?.tid) || 0;

/** The recipe whose material is the kind of the first chosen piece. */
export const recipeFor = (ids: readonly number[]): Recipe | undefined =>
  rowsOf(C.WarSpiritComposeCfg).find(({ equipCost }) => equipCost.id === tidOf(ids[0]));

/** The unworn pieces of a kind. */
function spareOf(kind: number): WarSpiritInfo[] {
  const { getQuality, getPart, getInfoByQuailty } = HeroWarSpiritData;
  return getInfoByQuailty(getQuality(kind), getPart(kind)).filter(({ tid }) => tid === kind);
}

/** The material for the first target that has enough, in the order of quality, part and star. Empty when none has. */
export function autoChoice(): number[] {
  const { getQuality, getPart, getStar } = HeroWarSpiritData;
  const recipes = [...rowsOf(C.WarSpiritComposeCfg)].sort(
    ({ equipId: a }, { equipId: b }) =>
      getQuality(a) - getQuality(b) || getPart(a) - getPart(b) || getStar(a) - getStar(b),
  );
  for (const {
    equipCost: { id: tid, num },
  } of recipes) {
    const spare = spareOf(tid);
    if (spare.length >= num) return spare.slice(0, num).map(({ id }) => id);
  }
  return [];
}
