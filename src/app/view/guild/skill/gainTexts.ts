import { GuildSkillData } from '#app/data/GuildSkillData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EAttrUnitType } from '#enums/common';
import type { SkillGain } from '#formats/records';

export function attrName(attr: number): string {
  const row = C.RoleAttributeCfg[attr];
  return row ? L.getLan(row.name) : '';
}

/** What a skill's entry adds at a level: "120" or "1.50%". Empty for an attribute that the table lacks. */
export function gainText(entry: SkillGain, level: number): string {
  const gain = C.RoleAttributeCfg[entry.attr] && GuildSkillData.getSkillAddAttr(entry, level);
  if (!gain) return '';
  return gain.type === EAttrUnitType.Percentage ? `${gain.value.toFixed(2)}%` : String(gain.value);
}

/** One line for each gain of the job's learned skills, by attribute. */
export const totalLines = (job: number): { attr: number; text: string }[] =>
  GuildSkillData.getSkillAttrByJob(job)
    .filter(({ num }) => num > 0)
    .sort((a, b) => a.attr - b.attr || a.type - b.type)
    .map(({ type, attr, num }) => ({ attr, text: `${attrName(attr)} +${gainText({ type, attr, upNum: num }, 1)}` }));
