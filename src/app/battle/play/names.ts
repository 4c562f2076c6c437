import { BattleData } from '#app/data/BattleData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { BattleActType, BattleSkillType } from '#enums/battle';
import type { Cfg } from '#formats/records';
import type { BattleAction } from '../rounds/BattleAction';
import type { BattleUnit } from '../units/BattleUnit';
import type { Field } from './Field';

type Skill = Cfg<'SkillCfg'>;

/** Passive skills show their name, or players would not know what happened. */
const showsOwnName = ({ type }: Skill): boolean =>
  type === BattleSkillType.ReplaceAttack || type === BattleSkillType.Passive;

function showName(field: Field, unit: BattleUnit | undefined, skill: Skill | null | undefined): void {
  if (unit && skill && showsOwnName(skill)) field.texts.showTwText(unit, L.getLan(skill.name));
}

/** Shows an ultimate skill's name over its caster. */
export function showUltimateName(field: Field, step: BattleAction): void {
  const skill = step.actType === BattleActType.Skill ? C.SkillCfg[step.skillId] : undefined;
  const unit = field.actor(step);
  if (unit && skill?.type === BattleSkillType.BigSkill) field.texts.showTwSkilText(unit, L.getLan(skill.name));
}

/** The skill behind an extra effect, unless that is to go unnamed. */
export function showExSkillName(field: Field, unit: BattleUnit | undefined, exId: number): void {
  if (C.ExEffectCfg[exId]?.isShow === 0) showName(field, unit, BattleData.skillForExId(exId));
}

/** The skill behind a buff. */
export const showBuffSkName = (field: Field, { atterId, skillId }: BattleAction): void =>
  showName(field, field.getUnit(atterId), C.SkillCfg[C.BuffCfg[skillId]?.skillId ?? 0]);
