import { BattleBuffType, BattleSkillType, BattleBuffSpecialType as Special } from '#enums/battle';
import { heroes } from '../heroes';
import { amend, type Seed, type Seeds } from '../seeds';
import { effect } from './effects';
import { attackEvent, FOLLOW_UP, greatEvent } from './events';

/** Whom a skill aims at: `SkillCfg.target`. */
export enum Target {
  /** The nearest enemies, the front row first. */
  Near = 1,
  /** The enemies of one row. */
  Row = 2,
  /** Enemies by chance. */
  Any = 3,
  /** The friends who have lost most. */
  Wounded = 4,
}

/** `SkillCfg.effect`. */
export enum Effect {
  Hurt = 1,
  Heal = 2,
  /** The fallen owner rises again, once, with a share of its health. */
  Rebirth = 4,
}

/** `ExEffectCfg.effect`. */
export enum Extra {
  /** One more blow, now and then. */
  Strike = 1,
  /** A deadly blow leaves its owner alive, once. */
  Undying = 20,
}

// --- Buffs ---------------------------------------------------------------------------------------

/** The first six are what the lights of the camps do. */
export enum Buff {
  Burning = 1,
  Frozen,
  Poisoned,
  Dazzled,
  Silenced,
  Petrified,
  /** In the shape of another beast. */
  Changed,
  Renewed,
  Bleeding,
}

/** What opens to heroes of each job when they have risen far enough. */
export const talent = (job: number): number => 90_000 + job;
const RANGER = 3;

const buffs: Seed<'BuffCfg'>[] = [
  { id: Buff.Burning, type: BattleBuffType.Burn, round: 2, attrEffect: 35, forcetEffect: effect('hit', 1) },
  { id: Buff.Frozen, round: 1, specialEffect: Special.Frozen },
  { id: Buff.Poisoned, type: BattleBuffType.Poison, round: 3, attrEffect: 25, forcetEffect: effect('hit', 3) },
  { id: Buff.Dazzled, round: 1, specialEffect: Special.Dizziness, showEffect: effect('aura', 4) },
  { id: Buff.Silenced, type: BattleBuffType.Silence, round: 2, specialEffect: Special.Silence },
  { id: Buff.Petrified, round: 1, specialEffect: Special.Petrifaction },
  { id: Buff.Changed, round: 1, specialEffect: Special.Dizziness, model: 902 },
  { id: Buff.Renewed, round: 2, attrEffect: -30, showEffect: effect('aura', 3) },
  { id: Buff.Bleeding, type: BattleBuffType.Bleed, round: 2, attrEffect: 30, skillId: talent(RANGER) },
].map(buff => ({ ...buff, bufficon: `buff_${buff.id}`, maxstack: 3 }));

// --- Skills --------------------------------------------------------------------------------------

type Skill = Seed<'SkillCfg'>;

const ATTACK: Skill = { target: Target.Near, targetvalue: 1, value: 240, effect: Effect.Hurt };
/** The great skill of each job. */
const GREAT: Skill[] = [
  {},
  { target: Target.Row, targetvalue: 3, value: 380, effect: Effect.Hurt },
  { target: Target.Near, targetvalue: 2, value: 460, effect: Effect.Hurt },
  { target: Target.Any, targetvalue: 3, value: 400, effect: Effect.Hurt },
  { target: Target.Any, targetvalue: 6, value: 260, effect: Effect.Hurt },
  {
    target: Target.Wounded,
    targetvalue: 4,
    value: 190,
    effect: Effect.Heal,
    addbuff: [{ id: Buff.Renewed, rate: 60 }],
  },
];
const MAGE = 4;

/** What heroes cast, made of what is told of it. */
const casts = heroes.HeroBaseCfg!.flatMap(({ heroId, team, job }): Skill[] => {
  const camp = Number(team);
  const work = Number(job);
  const told = (id: number): Skill => heroes.SkillCfg!.find(skill => skill.id === id)!;
  const mark = work === MAGE && camp === Buff.Silenced ? Buff.Changed : camp;
  return [
    { ...told(Number(heroId) * 10), ...ATTACK, ackenergy: 35, hitenergy: 12, skilleventid: attackEvent(work, camp) },
    {
      ...told(Number(heroId) * 10 + 1),
      addbuff: [{ id: mark, rate: 45 }],
      ...GREAT[work],
      hitenergy: 12,
      skilleventid: greatEvent(work, camp),
    },
  ];
});

const TALENTS: Skill[] = [
  { name: '乘胜追击', desc: '普通攻击后有机会追击一次', extraEffectID: [1] },
  { name: '不屈意志', desc: '首次受到致命伤害时保留一线生机', extraEffectID: [2] },
  { name: '裂伤之箭', desc: '普通攻击有机会使目标流血', addbuff: [{ id: Buff.Bleeding, rate: 35 }] },
  { name: '奥术回响', desc: '普通攻击有机会波及另一名敌人', extraEffectID: [3] },
  { name: '薪火重燃', desc: '首次倒下后带着部分生命归来', effect: Effect.Rebirth, value: 40 },
];

export const skills: Seeds = {
  BuffCfg: buffs,
  ExEffectCfg: [
    { id: 1, effect: Extra.Strike, rate: 30, value: 70, skilleventid: FOLLOW_UP },
    { id: 2, effect: Extra.Undying },
    { id: 3, effect: Extra.Strike, rate: 35, value: 50 },
  ],
  SkillCfg: [
    ...TALENTS.map((skill, i) => ({
      id: talent(i + 1),
      type: BattleSkillType.Passive,
      icon: 'skill_1_4.png',
      ...skill,
    })),
  ],
};

export default [skills, amend({ SkillCfg: casts })];
