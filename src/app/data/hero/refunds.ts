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

const oneOfEach = (attr: RoleAttrEnum, ids: readonly number[]): GItem[] =>
  ids.filter(id => id).map(id => ({ attr, id, num: 1 }));

const equipmentBack = ({ equipId }: HeroInfo): GItem[] => oneOfEach(RoleAttrEnum.Equip, equipId);
const ChuringaBack = ({ churingaId }: HeroInfo): GItem[] => oneOfEach(RoleAttrEnum.Shenqi, [churingaId]);
const MingBack = ({ epigraphId }: HeroInfo): GItem[] => oneOfEach(RoleAttrEnum.Ming, epigraphId);

/** Equipment, artifact and inscriptions. */
export const wornItems = (hero: HeroInfo): GItem[] =>
  sumItemCount([...equipmentBack(hero), ...ChuringaBack(hero), ...MingBack(hero)]);
