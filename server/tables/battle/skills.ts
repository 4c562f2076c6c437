import { BattleBuffType, BattleBuffSpecialType as Special } from '#enums/battle';
import { roster, skillId } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { effect } from './effects';
import { FOLLOW_UP } from './events';

/** Whom a skill aims at: `SkillCfg.target`. */
export enum Target {
  /** The nearest enemies, the front row first. */
  Near = 1,
  /** The enemies of one row. */
  Row = 2,
  /** Random enemies. */
  Any = 3,
  /** The allies who have lost the most health. */
  Wounded = 4,
}

/** `SkillCfg.effect`. */
export enum Effect {
  Hurt = 1,
  Heal = 2,
  /** The owner revives once, with a share of its health. */
  Rebirth = 4,
}

/** The share of its maximum health that a reborn unit loses, in percent. */
export const REBIRTH_SCAR = 20;

/** `ExEffectCfg.effect`. */
export enum Extra {
  /** A chance of an extra attack. */
  Strike = 1,
  /** The owner survives one fatal hit. */
  Undying = 20,
}

// --- Buffs ---------------------------------------------------------------------------------------

/** The first six are the camps' own buffs. */
export enum Buff {
  Burning = 1,
  Frozen,
  Poisoned,
  Dazzled,
  Silenced,
  Petrified,
  /** Transformed into another creature. */
  Changed,
  Renewed,
  Bleeding,
  /** Bleeding from a war spirit's claws, beside that from the hero's own arrows. */
  Clawed,
}

const ARCHER = 3;
/** The skill whose name is shown when the buff arrives. It has the same name for every archer. */
const BLEEDING_SKILL = skillId(roster.find(({ job }) => job === ARCHER)!, 4);

export const buffs: Seed<'BuffCfg'>[] = [
  { id: Buff.Burning, type: BattleBuffType.Burn, round: 2, attrEffect: 35, forcetEffect: effect('hit', 1) },
  { id: Buff.Frozen, round: 1, specialEffect: Special.Frozen },
  { id: Buff.Poisoned, type: BattleBuffType.Poison, round: 3, attrEffect: 25, forcetEffect: effect('hit', 3) },
  { id: Buff.Dazzled, round: 1, specialEffect: Special.Dizziness, showEffect: effect('aura', 4) },
  { id: Buff.Silenced, type: BattleBuffType.Silence, round: 2, specialEffect: Special.Silence },
  { id: Buff.Petrified, round: 1, specialEffect: Special.Petrifaction },
  { id: Buff.Changed, round: 1, specialEffect: Special.Dizziness, model: 902 },
  { id: Buff.Renewed, round: 2, attrEffect: -30, showEffect: effect('aura', 3) },
  { id: Buff.Bleeding, type: BattleBuffType.Bleed, round: 2, attrEffect: 30, skillId: BLEEDING_SKILL },
  { id: Buff.Clawed, type: BattleBuffType.Bleed, round: 2, attrEffect: 30, bufficon: `buff_${Buff.Bleeding}` },
].map(buff => ({ bufficon: `buff_${buff.id}`, maxstack: 3, ...buff }));

// --- Extra effects -------------------------------------------------------------------------------

export enum ExtraId {
  FollowUp = 1,
  Undying,
  Echo,
  /** Each of these effects counts once, so a guardian's own and that of its war spirits add up. */
  Vigil,
}

/** A strike with an event of its own hits the same target again; one without finds another target. */
export const extraEffects: Seed<'ExEffectCfg'>[] = [
  { id: ExtraId.FollowUp, effect: Extra.Strike, rate: 30, value: 120, skilleventid: FOLLOW_UP },
  { id: ExtraId.Undying, effect: Extra.Undying },
  { id: ExtraId.Echo, effect: Extra.Strike, rate: 35, value: 100 },
  { id: ExtraId.Vigil, effect: Extra.Undying },
];

const skills: Seeds = { BuffCfg: buffs, ExEffectCfg: extraEffects };

export default skills;
