export const FREE_ATTACKS = 3;
/** The prop that pays for each further attack. */
export const BOSS_TICKET = 11029;

/** What the cards show while no period is open: a `BossCfg` row, and the setting that names its monster. */
export const BOSS_PREVIEWS = [
  { bossId: 1, monsterSetting: 119014 },
  { bossId: 5, monsterSetting: 119015 },
  { bossId: 11, monsterSetting: 119016 },
];
