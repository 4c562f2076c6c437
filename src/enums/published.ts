// The enumerations that are globals, too, for hosts and the console.

export {
  EAcButtonPos,
  EActivityID,
  EActivityType,
  EActRedType,
  EActValueType,
  EGetActListType,
  EGrayDwarfType,
  EIntegralType,
  EOnlineRewardType,
} from './activity';
export { ESelectMaterial, TypeSort } from './ComEnums';
export * from './CrystalEnums';
export * from './common';
export * from './Direction';
export * from './EColor';
export * from './EFuncType';
export * from './EItemCilckType';
export * from './EquipEnums';
export * from './event/EEvent';
export * from './guide';
export {
  GuildBattleState,
  GuildIconType,
  GuildLevel,
  GuildLoadType,
  GuildMatchRise,
  GuildPanelFlog,
  GuildPermiss,
  GuildPosition,
  GuildRedPointType,
  GuildRiskBossType,
  GuildSkillType,
  GuildTeamType,
  GuildTreasuryType,
} from './guild';
export * from './ItemEnums';
export * from './JumpType';
export * from './MainEnums';
export { EMineCTabType, EMineGameType, EMineLogType, EMineNumType, EMineRedType, EMineType } from './MineEnums';
export * from './RewardType';
export * from './RoleAttrEnum';
export * from './ShenqiEnums';
export * from './SkinEnum';
export * from './sound';
export * from './view';
