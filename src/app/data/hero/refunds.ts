import { AUtils } from '#app/utils/AUtils';
import { goodsOfSetting } from '#core/config/setting';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { HeroInfo } from './HeroInfo';

// Parts of the refund previews. Resolve and rollback scale and round differently, so each has its own rule.

/** Merges entries of one kind and id into copies, in the order of first appearance. */
export function sumItemCount(items: readonly GItem[]): GItem[] {
  const sums: GItem[] = [];
  AUtils.CombineJsonArr(sums, items);
  return sums;
}

export const sumCosts = (rows: readonly { cost: GItem[] }[]): GItem[] => sumItemCount(rows.flatMap(({ cost }) => cost));

/** An item's percentage in a setting, if the setting names it. */
export function shareOf(settingId: number, { attr, id }: GItem): number | undefined {
  const shares = goodsOfSetting(settingId) as (GItem & { scale: number })[];
  return shares.find(share => share.attr === attr && share.id === id)?.scale;
}

/** Equipment, artifact and inscriptions. */
export function wornItems({ equipId, churingaId, epigraphId }: HeroInfo): GItem[] {
  const items = (attr: RoleAttrEnum, ids: readonly number[]) => ids.filter(id => id).map(id => ({ attr, id, num: 1 }));
  return sumItemCount([
    ...items(RoleAttrEnum.Equip, equipId),
    ...items(RoleAttrEnum.Shenqi, [churingaId]),
    ...items(RoleAttrEnum.Ming, epigraphId),
  ]);
}
