/** The places for heroes in a team, or in one row of the timed arena. */
export const FORMATION_SIZE = 6;

/** What a full formation's halos go by: how many heroes of one camp there are, and which camp they are of. */
export enum HaloKind {
  Number = 1,
  Camp = 2,
}

/** What a formation is for: the rows of `FormationCfg`. Challenges of relics and jobs have rows without a name here. */
export enum FormationType {
  /** The campaign. */
  THRESHOLD_ATK = 10,
  TOWER_ATK = 20,
  WORLD_BOSS_ATK = 30,
  FAR_WAR_ATK = 50,
  /** All daily dungeons share the first one. */
  DAILY_GOLD_COPY_ATK = 60,
  DAILY_UPGRADE_COPY_ATK = 61,
  DAILY_HERO_COPY_ATK = 62,
  DAILY_MING_COPY_ATK = 63,
  TEAM_ATK = 70,
  TEAM_COPY_DY_ATK = 80,
  TEAM_COPY_YA_ATK = 81,
  TEAM_COPY_BL_ATK = 82,
  /** The camps' trials, by camp. */
  TEAM_COPY_SL_ATK = 83,
  TEAM_COPY_BA_ATK = 84,
  TEAM_COPY_DI_ATK = 85,
  TEAM_COPY_HY_ATK = 86,
  TEAM_COPY_GM_ATK = 87,
  TEAM_COPY_AY_ATK = 88,
  /** The arena's defence. */
  ARENA_DEF = 90,
  ARENA_ATK = 91,
  ARENA_3_1_ATK = 92,
  ARENA_3_2_ATK = 93,
  ARENA_3_3_ATK = 94,
  ARENA_TEAM = 95,
  ARENA_TIME_DEF = 96,
  ARENA_TIME_ATK = 97,
  FACTION_RISK_ATK = 100,
  FACTION_EXPLORER_ATK = 101,
  FACTION_TASK_ATK = 102,
  FACTION_CROSSWAR_ATK = 103,
  BLOOD_TEMPLE_ATK = 110,
  FRIEND_FRIGHT_ATK = 120,
  MINE_WAR_ATK = 130,
  MINE_TEAM_WAR_ATK = 131,
  MINE_TEAM_WAR_DEF = 132,
  MINE_WAR_SAVE = 133,
  ACT_BOSS_6210 = 155,
  EternityTower_ATK = 1083,
  WarSpiritRisk_ATK = 1084,
}
