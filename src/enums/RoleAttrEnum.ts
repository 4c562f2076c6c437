/**
 * What a player can own, win or pay. Rewards, costs and prices are entries of a kind (`attr`), an id and a number;
 * the note names the table of the id. Kinds without a table stand for one value, and their entries carry the id 0.
 */
export enum RoleAttrEnum {
  /** A hero card: `HeroCfg`. */
  Hero = 1,
  /** `PropCfg`. */
  Prop = 2,
  /** `EquipCfg`. */
  Equip = 3,
  /** An artifact: `ChuringaCfg`. */
  Shenqi = 4,
  /** `CrisCfg`. */
  Crystal = 5,
  Gold = 6,
  Diamond = 7,
  Exp = 8,
  /** Guild experience. */
  FactionExp = 9,
  /** `HeroSkinCfg`. */
  Skin = 10,
  Score = 11,
  /** VIP experience. */
  Vip = 12,
  DungeonBus = 13,
  /** A prop that serves one dungeon: `PropCfg`. */
  DungeonBuff = 14,
  DungeonPoker = 15,
  ActivityScore = 16,
  /** An inscription: `MingCfg`. */
  Ming = 17,
  Act6210 = 18,
  /** `WarSpiritEquipCfg`. */
  WarSpirit = 19,
}
