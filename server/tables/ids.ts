/** The block of each feature. Never renumber one, nor use a missing number: saved players own props with these ids. */
const BLOCKS = {
  dailyDungeon: 1,
  recharge: 3,
  cards: 4,
  funds: 5,
  gifts: 6,
  vip: 7,
  shops: 8,
  goldTouch: 9,
  chat: 11,
  friends: 12,
  mail: 13,
  summon: 14,
  heroStars: 16,
  heroCompose: 17,
  heroResolve: 18,
  album: 21,
  comments: 22,
  equipment: 23,
  crystals: 24,
  casting: 25,
  artifacts: 26,
  inscriptions: 27,
  quickExplore: 28,
  tower: 29,
  eternalTower: 30,
  bloodTemple: 31,
  worldBoss: 32,
  ladderArena: 33,
  crossArena: 34,
  teamArena: 35,
  timedArena: 36,
  rankings: 37,
  replays: 38,
  guild: 39,
  guildBoss: 40,
  guildAdventure: 41,
  guildWar: 42,
  teamDungeon: 43,
  expedition: 44,
  trials: 45,
  campRelics: 46,
  warSpirits: 47,
  totems: 48,
  bonds: 49,
  skins: 50,
  becomeStronger: 51,
  welfare: 52,
  tasks: 53,
  bounties: 54,
  events: 55,
  mineWar: 56,
  activities: 57,
  activityBosses: 58,
  activityGames: 59,
} as const;

/** Above the ids of hero cards and their pieces, and below those of the sample rows' texts. */
const FIRST_ID = 10_000_000;
const BLOCK_SIZE = 100_000;

export type FeatureName = keyof typeof BLOCKS;

/**
 * Numbers a feature's rows in tables that many features share: props, monsters, monster groups, drops, drop groups,
 * gifts, error codes. `idsOf('tower')(7)` is 12900007. Each table has the whole range, 0 to 99999.
 */
export function idsOf(feature: FeatureName): (offset: number) => number {
  return offset => {
    if (!Number.isInteger(offset) || offset < 0 || offset >= BLOCK_SIZE)
      throw new Error(`${offset} is outside the id range of ${feature}`);
    return FIRST_ID + BLOCKS[feature] * BLOCK_SIZE + offset;
  };
}
