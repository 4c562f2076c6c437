import { BattleBuffSpecialType as Special } from '#enums/battle';
import { FORMATION_SIZE } from '#enums/formation';
import { kinds } from '../kinds';
import type { Seed } from '../seeds';
import { Buff, buffs, Effect, Extra, extraEffects, REBIRTH_SCAR, Target } from './skills';

// A skill's text is made from its row, so it always says what the fight does.

type Skill = Seed<'SkillCfg'>;

const BUFF_NAMES: Record<Buff, string> = {
  [Buff.Burning]: '燃烧',
  [Buff.Frozen]: '冰冻',
  [Buff.Poisoned]: '中毒',
  [Buff.Dazzled]: '眩晕',
  [Buff.Silenced]: '沉默',
  [Buff.Petrified]: '石化',
  [Buff.Changed]: '变成野兽',
  [Buff.Renewed]: '复苏',
  [Buff.Bleeding]: '流血',
  [Buff.Clawed]: '流血',
};

function targetText({ target, targetvalue: count }: Skill): string {
  if (target === Target.Wounded) return count === FORMATION_SIZE ? '全体己方英雄' : `生命最低的${count}名己方英雄`;
  if (target === Target.Row) return '前排敌人';
  if (count === FORMATION_SIZE) return '全体敌人';
  if (target === Target.Any) return `随机${count}名敌人`;
  return count === 1 ? '最近的敌人' : `最近的${count}名敌人`;
}

function effectText(skill: Skill): string {
  if (skill.effect === Effect.Hurt) return `对${targetText(skill)}造成攻击力${skill.value}%的伤害`;
  if (skill.effect === Effect.Heal) return `为${targetText(skill)}恢复攻击力${skill.value}%的生命`;
  if (skill.effect === Effect.Rebirth) return `首次倒下后以${skill.value}%的生命复活，生命上限降低${REBIRTH_SCAR}%`;
  return '';
}

function buffText({ id, rate }: { id: number; rate: number }): string {
  const { round, attrEffect = 0, specialEffect } = buffs.find(buff => buff.id === id)!;
  const share = Number(attrEffect);
  const perRound = share > 0 ? `每回合受到攻击力${share}%的伤害` : `每回合恢复攻击力${-share}%的生命`;
  const hindrance = specialEffect === Special.Silence ? '无法释放技能' : '无法行动';
  return `有${rate}%的概率使目标${BUFF_NAMES[id as Buff]}，持续${round}回合，${specialEffect ? hindrance : perRound}`;
}

function extraText(id: number): string {
  const { effect, rate, value, skilleventid } = extraEffects.find(extra => extra.id === id)!;
  if (effect === Extra.Undying) return '每场战斗一次，受到致命伤害时保留1点生命';
  return `普通攻击后有${rate}%的概率${skilleventid ? '追击目标' : '波及另一名敌人'}，造成攻击力${value}%的伤害`;
}

function gainText([, attr, , rate]: number[]): string {
  const { name } = kinds.RoleAttributeCfg!.find(({ id }) => id === attr)!;
  return `${name}提升${rate / 100}%`;
}

export function describeSkill(skill: Skill): string {
  const { addbuff = [], extraEffectID = [], parameter = [] } = skill;
  // A passive's buffs come with its owner's plain attack.
  const occasion = skill.effect ? '' : '普通攻击';
  const sentences = [
    effectText(skill),
    ...addbuff.map(buff => occasion + buffText(buff)),
    ...extraEffectID.map(extraText),
    parameter.map(gainText).join('，'),
  ];
  return sentences.filter(Boolean).join('；');
}
