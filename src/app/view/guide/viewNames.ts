/** The views through which guides lead. A guide finds a view by its `$viewName`. */
const VIEWS = [
  'ActivityMainView',
  'AwardTips',
  'BagTemplateView',
  'BattleResult',
  'BattleSetView',
  'BattleView',
  'CallHeroReward',
  'ComposeReward',
  'DailyMainView',
  'DungeonSelectView',
  'EquipCompose',
  'EquipTips',
  'FastExpView',
  'GuildTabPanel',
  'HaloSimpleFormation',
  'HangUpDrop',
  'HangUpReward',
  'HangUpSureView',
  'HangUpView',
  'HeroEquipSelectView',
  'HeroMainView',
  'ItemTips',
  'JJCMainView',
  'MainCity',
  'MainMenu',
  'MainTopComp',
  'MatrixView',
  'NameRoleView',
  'ShopMainView',
  'StrongerView',
  'SuperTaskGuardView',
  'SuperTaskSelectView',
  'SuperTaskView',
  'SuperTeamSelectView',
  'SuperTeamTaskView',
  'TeamCopyView',
  'TotemMainView',
  'TowerInfoView',
  'TowerMainView',
  'VipTaskView',
  'WorldBossMainView',
  'YuanZhengFloorView',
  'YuanZhengMainView',
] as const;

export type ViewName = (typeof VIEWS)[number];

/** The names as constants: `G_MainCity` is "MainCity". */
export const viewNames = Object.fromEntries(VIEWS.map(name => [`G_${name}`, name])) as {
  readonly [Name in ViewName as `G_${Name}`]: Name;
};
