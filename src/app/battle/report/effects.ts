import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { BattleActType } from '#enums/battle';
import type { ActionRecord, RoundRecord, SubActionRecord } from '../rounds/records';

/** Adds the files of all effects that a round shows. */
export function joinResLoad({ actions }: RoundRecord, effResList: Set<string>): void {
  const all = actions.flatMap(action => [action, ...(action.subActions ?? [])]);
  for (const id of all.flatMap(idsOf)) {
    const file = C.SkilleffectCfg[id]?.source;
    if (file) effResList.add(file);
  }
}

function idsOf({ type, skillCfgId: id }: ActionRecord | SubActionRecord): number[] {
  if (!id) return [];
  if (type === BattleActType.Skill) return idsOfEvent(C.SkillCfg[id]?.skilleventid ?? 0);
  if (type === BattleActType.Exeffect) return idsOfEvent(C.ExEffectCfg[id]?.skilleventid ?? 0);
  const buff = C.BuffCfg[id];
  if (!buff) sayError('BuffCfg == null', id);
  return buff ? [buff.showEffect, buff.forcetEffect] : [];
}

function idsOfEvent(id: number): number[] {
  if (id <= 0) return [];
  const event = C.SkilleventCfg[id];
  if (!event) sayError('SkilleventCfg == null', id);
  if (!event) return [];
  const { acteffectid, storingForceeffect, ballisticeffect, hiteffectid, explosioneffectid } = event;
  return [...acteffectid, storingForceeffect, ballisticeffect, hiteffectid, explosioneffectid];
}
