/** Kinds of fights: what a report is about, and the rows of `FightTypeCfg`. */
export enum BattleType {
  PVP1 = 0,
  /** A stage of the campaign. */
  Main = 10,
  Tower = 20,
  WORLD_BOSS = 30,
  FRIREND_HELP = 40,
  FAR_WAR = 50,
  DAILY_GOLD_COPY = 60,
  DAILY_UPGRADE_COPY = 61,
  DAILY_HERO_COPY = 62,
  DAILY_MING_COPY = 63,
  TEAM = 70,
  TEAM_COPY_DY = 80,
  TEAM_COPY_YA = 81,
  TEAM_COPY_BL = 82,
  TEAM_COPY_SL = 83,
  TEAM_COPY_BA = 84,
  TEAM_COPY_DI = 85,
  TEAM_COPY_HY = 86,
  TEAM_COPY_GM = 87,
  TEAM_COPY_AY = 88,
  ARENA_DEFENCE1 = 90,
  ARENA_DEFENCE3 = 91,
  ARENA_TEAM = 92,
  ARENA_TIME = 96,
  FACTION_RISK = 100,
  FACTION_EXPLORER = 101,
  FACTION_TASK = 102,
  FACTION_CROSSWAR = 103,
  /** The blood temple, where a single hero fights at a time. */
  DUNGEON = 110,
  FRIEND_FRIGHT = 120,
  MINE_WAR = 130,
  ACTIVITY_BOSS = 155,
  ShengqiTask_1 = 161,
  ShengqiTask_2 = 162,
  ShengqiTask_3 = 163,
  ShengqiTask_4 = 164,
  ShengqiTask_5 = 165,
  ShengqiTask_6 = 166,
  EternityTower = 1083,
  WarSpiritRisk = 1084,
}

/** Where a camp stands on the stage. The player's own is always the lower one. */
export enum BattleSide {
  SideDown = 1,
  SideUp = 2,
}
export const otherSide = (side: BattleSide): BattleSide =>
  side === BattleSide.SideDown ? BattleSide.SideUp : BattleSide.SideDown;

/** How a group of enemies stands: `MonsterGroupCfg.type`. */
export enum FormatType {
  common = 1,
  Boss1 = 2,
  Boss2 = 3,
  Boss3 = 4,
}

/** Only totems differ from all other units; the rest is the server's own distinction. */
export enum BattleUnitType {
  Warcraft = -1,
  Monster = 0,
}

/** What an action of a report does. */
export enum BattleActType {
  Skill = 0,
  AddBuff = 1,
  DelBuff = 2,
  /** What a buff does in every round. */
  CalcBuff = 3,
  Exeffect = 4,
  TotemPasiv = 5,
}

/** `SkillCfg.type`. */
export enum BattleSkillType {
  CommonAttack = 1,
  /** Cast with full energy. */
  BigSkill = 2,
  AttrSkill = 3,
  ReplaceAttack = 4,
  Passive = 5,
  /** A totem's. */
  Beast = 6,
}

/** What a unit does, and what a step of playback makes happen. */
export enum BtStateType {
  Idle = 0,
  Move = 1,
  Back = 2,
  Attack = 3,
  Hit = 4,
  WaitHit = 5,
  Die = 6,
  Skill = 7,
  /** Changes of energy and of the highest health, after a skill. */
  ExHurt = 8,
  AddBuff = 9,
  DelBuff = 10,
  /** What all settled buffs of a round do. */
  CalcBuffHurt = 11,
  CreateShadow = 12,
  DelShadow = 13,
  ExSkill = 14,
  Hurt = 15,
  Rebirth = 16,
  CalcBuff = 17,
  /** A shadow beside the unit itself. */
  CreateVirShadow = 18,
  NoSkillEvBuff = 19,
  ShowSkillName = 20,
  /** Substitutes enter the field. */
  DoSubUnit = 21,
  /** A pause. */
  Empty = 22,
}

/** `BuffCfg.specialEffect`. */
export enum BattleBuffSpecialType {
  Dizziness = 1,
  Frozen = 2,
  Petrifaction = 3,
  Silence = 4,
}

/** `BuffCfg.type`, as far as it tints a unit. */
export enum BattleBuffType {
  Poison = 2,
  Bleed = 3,
  Burn = 4,
  Silence = 8,
  Disarm = 10,
}

/** The flags of a result. The first one tells what it changes. */
export enum BattleHurtType {
  Default = 0,
  Crit = 1,
  CommonBlock = 2,
  PerfectBlock = 3,
  Energy = 5,
  MaxHp = 6,
}

/** How a unit gets to its target: `SkilleventCfg.position`. */
export enum BattleSkillMoveType {
  /** It stays in its place. */
  Situ = 1,
  MoveCenterSc = 2,
  MoveFront = 3,
  /** A shadow for each target, while the unit itself is hidden. */
  Shadow = 4,
  TTDive = 5,
  SideCenter = 6,
  /** A shadow for each target beside the unit itself. */
  ShadowVir = 7,
  MoveCenter = 8,
  Reverse = 9,
  Flash = 10,
}

/** `SkilleventCfg.hutaction`. */
export enum HitAcionType {
  None = 0,
  AnimaBack = 1,
  Anima = 2,
  AnimaFly = 3,
}

/** Where an effect stands: `SkilleffectCfg.effecthang`. */
export enum BattleEffHangPoint {
  Foot = 1,
  Waist = 2,
  Chest = 3,
  Head = 4,
  Center = 5,
  AttackCenter = 6,
  BeAttackCenter = 7,
  Weapon = 8,
  Origin = 9,
  OriginHead = 10,
  WorldFoot = 11,
}

/** How an effect moves: `SkilleffectCfg.scripttype`, 0 for not at all. */
export enum BattleScriptType {
  Trajectory = 1,
  Aoe = 2,
  Ballistic = 3,
  Laser = 4,
}

/** `SkilleffectCfg.effecttype`. */
export enum BattleEffectType {
  Attack = 1,
  Trajectory = 2,
  Hit = 3,
  Aura = 4,
  Buff = 5,
  Explosion = 6,
  LoopBuff = 7,
}

/** `SkilleventCfg.ackaction`. */
export enum ModelAttackAni {
  Attack = 1,
  Skill = 2,
}

export enum EffType {
  Normal = 1,
  Particle = 2,
}

/** What the battle screen loads, part by part. */
export enum LoadResType {
  Eff = 0,
  ModelUnit = 1,
  UI1 = 2,
  UI2 = 3,
  /** How many there are. */
  Max = 4,
}

/** A unit's attributes in a report. */
export enum BattleAttrType {
  /** When the battle begins. */
  BatPreHp = 99,
  CurHp = 100,
  MaxHp = 101,
  /** When the battle begins. */
  BatPreEnergy = 102,
  CurEnergy = 103,
  MaxEnergy = 104,
  SPEED = 105,
  ATTACK = 106,
  ARMOR = 107,
  ACCURATE = 108,
  BLOCK = 109,
  CRIT_CHANCE = 110,
  CRIT_ADD = 111,
  SKILL_HURT_ADD = 112,
  IMMUNE_CONTROL = 113,
  ARMOR_BREAK = 114,
  HURT_REDUCE = 115,
  REALLY_HURT = 116,
  HeroSkin = 1000,
  /** Levels of a totem's talents. */
  TotemPasv1 = 1001,
  TotemPasv2 = 1002,
  TotemPasv3 = 1003,
  TotemPasv4 = 1004,
  SHOW_EQUIP_PART1 = 2001,
  SHOW_EQUIP_PART2 = 2002,
  SHOW_EQUIP_PART3 = 2003,
  SHOW_EQUIP_PART4 = 2004,
  SHOW_POWER = 2005,
  SHOW_CRIS_ATTR = 2006,
  SHOW_CHURINGA = 2007,
  SHOW_EQUIP_SPIRIT_PART1 = 2008,
  SHOW_EQUIP_SPIRIT_PART2 = 2009,
  SHOW_EQUIP_SPIRIT_PART3 = 2010,
  SHOW_EQUIP_SPIRIT_PART4 = 2011,
  SHOW_EPIGRAP_PART1 = 2021,
  SHOW_EPIGRAP_PART2 = 2022,
  SHOW_EPIGRAP_PART3 = 2023,
  SHOW_EPIGRAP_PART4 = 2024,
  SHOW_EPIGRAP_PART5 = 2025,
  SHOW_WAR_SPIRIT_PART1 = 2030,
  SHOW_WAR_SPIRIT_PART2 = 2031,
  SHOW_WAR_SPIRIT_PART3 = 2032,
  SHOW_WAR_SPIRIT_PART4 = 2033,
}
