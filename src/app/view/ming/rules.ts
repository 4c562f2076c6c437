import { askToConfirm } from '#app/components/pop/askToConfirm';
import type { HeroInfo } from '#app/data/HeroData';
import { getSkillCfg } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { withRows } from '#app/data/item/counted';
import { MingModel } from '#app/model/MingModel';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { settingMap } from '#core/config/setting';
import { EFuncType } from '#enums/EFuncType';
import { MING_TYPES } from '#enums/gear';
import { Setting } from '#enums/settings';
import type { ResolveData } from '#formats/messages/gear';
import type { Cfg } from '#formats/records';

const TEXT_SKILL_STAR = 2024012;
const TEXT_RESOLVE = 2024020;
const TEXT_RESOLVE_PRECIOUS = 2024021;
const PRECIOUS_QUALITY = 5;

/** The least level of a hero who wears inscriptions. */
export const mingWearLevel = (): number =>
  C.FunctionOpenCfg[EFuncType.HeroMing]?.con.find(({ cardLv }) => cardLv)?.cardLv ?? 0;

/** The star from which the additional skill of a slot counts. */
export const mingSkillStar = (type: number): number => settingMap(Setting.InscriptionSkillStars)[type] ?? 0;
export const mingSkillCaption = (type: number): string => L.getLanFM(TEXT_SKILL_STAR, mingSkillStar(type));
export const mingSkillText = (skillId: number): string => L.getLan(getSkillCfg(skillId)?.desc ?? 0);

/** The ids in the five slots, 0 for an empty one. Of two ids for one slot the later one counts. */
export function mingSlots({ epigraphId }: HeroInfo): number[] {
  const slots = MING_TYPES.map(() => 0);
  for (const id of epigraphId) {
    const row = C.MingCfg[id];
    if (row) slots[row.type - 1] = id;
    else sayError('MingCfg = null', id);
  }
  return slots;
}

/** The rows of the bag's inscriptions, each as often as the bag holds it. */
export const mingCopies = (): Cfg<'MingCfg'>[] =>
  withRows(ItemData.mingData, C.MingCfg).flatMap(([{ num }, row]) => Array<Cfg<'MingCfg'>>(num).fill(row));

/** One entry for each id, in the order of first occurrence. */
export const countIds = (ids: readonly number[]): ResolveData[] =>
  [...new Set(ids)].map(temId => ({ temId, num: ids.filter(id => id === temId).length }));

export function askToResolve(entries: readonly ResolveData[]): void {
  const isPrecious = entries.some(({ temId }) => C.MingCfg[temId]?.quality === PRECIOUS_QUALITY);
  askToConfirm(isPrecious ? TEXT_RESOLVE_PRECIOUS : TEXT_RESOLVE, () => MingModel.EpigraphResolveReq_1320004(entries));
}
