import { C } from '#core/config/C';
import { PropType } from '#enums/ItemEnums';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Cfg, GItem } from '#formats/records';
import { standIn } from '../item/kinds';
import type { Award, RewardRecord } from './record';

/** Types whose order maps rewards to cards, and must be kept. */
const AS_SENT: ReadonlySet<RewardType> = new Set([
  RewardType.SUMMON_N_HERO,
  RewardType.SUMMON_H_HERO,
  RewardType.SUMMON_L_HERO,
  RewardType.SUMMON_O_HERO,
]);
const BY_ORDER: ReadonlySet<RewardType> = new Set([RewardType.FOUNTAIN, RewardType.Lottery, RewardType.WarSpiritPray]);

/** Puts the awards of a fresh record into the order and the form in which they are shown. */
export function prepareReward(record: RewardRecord): void {
  splitWarSpirit(record);
  if (BY_ORDER.has(record.type)) record.awards.sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  else if (!AS_SENT.has(record.type)) record.awards.sort(sortReward);
  // Drops chests that open automatically; their contents are listed already.
  record.awards = record.awards.filter(
    ({ item }) => item.attr !== Kind.Prop || C.PropCfg[item.id]?.type !== PropType.AutoOpenGift,
  );
}

/** No two war spirits are alike: each is shown by itself. */
export function splitWarSpirit({ awards }: RewardRecord): void {
  for (const award of [...awards]) {
    const { attr, num } = award.item;
    if (attr !== Kind.WarSpirit || num <= 1) continue;
    award.item.num = 1;
    for (let i = 1; i < num; i++) awards.push(structuredClone(award));
  }
}

function propOf({ attr, id }: GItem): Cfg<'PropCfg'> | undefined {
  if (!id) return C.PropCfg[standIn(attr)];
  return attr === Kind.Prop ? C.PropCfg[id] : undefined;
}

/** Money comes first, then props by their rank, then the other kinds. */
export function sortReward({ item: a }: Award, { item: b }: Award): number {
  const one = propOf(a);
  const other = propOf(b);
  if (one && other) return one.score - other.score || one.id - other.id;
  if (one) return Kind.Prop - a.attr;
  if (other) return b.attr - Kind.Prop;
  return a.attr - b.attr || b.id - a.id;
}

/** VIP experience that is shown beside its cause. */
export const isShownElsewhere = ([first]: readonly Award[]): boolean =>
  Number(first?.content) === RewardType.VIP_INTEGRAL;
