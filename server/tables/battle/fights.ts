import { BattleType, FormatType } from '#enums/battle';
import { FormationType as Team } from '#enums/formation';
import { Setting } from '#enums/settings';
import { BATTLEFIELDS, type Battlefield, VENUES, type Venue } from '#formats/battlefields';
import { stageName } from '#formats/stage';
import { heroes } from '../heroes';
import type { Seed, Seeds } from '../seeds';
import { NUMBERS } from '../settings';

const values = (list: object): number[] => Object.values(list).filter(value => typeof value === 'number');

/** Fight types that can't be skipped. */
const WATCHED: readonly BattleType[] = [BattleType.TEAM];

/** Fight types with a battlefield of their own. */
const VENUE_OF: Partial<Record<number, Venue>> = {
  [BattleType.Tower]: 'tower',
  [BattleType.EternityTower]: 'tower',
  [BattleType.FAR_WAR]: 'tower',
  [BattleType.DUNGEON]: 'temple',
  [BattleType.TEAM]: 'temple',
  [BattleType.WORLD_BOSS]: 'crater',
  [BattleType.MINE_WAR]: 'cavern',
  [BattleType.ACTIVITY_BOSS]: 'crater',
  [BattleType.ARENA_DEFENCE1]: 'arena',
  [BattleType.ARENA_DEFENCE3]: 'arena',
  [BattleType.ARENA_TEAM]: 'arena',
  [BattleType.ARENA_TIME]: 'arena',
  [BattleType.FRIEND_FRIGHT]: 'arena',
  [BattleType.FACTION_CROSSWAR]: 'arena',
};

/** The id of a battlefield's map. */
export function mapOf(field: Battlefield | Venue): number {
  const index = BATTLEFIELDS.indexOf(field as Battlefield);
  return index < 0 ? 201 + VENUES.indexOf(field as Venue) : 101 + index;
}

/** `FightTypeCfg.backGround` of the campaign, whose stages have their own maps, and of fights that take place anywhere. */
const OWN_MAP = 0;
const ANY_MAP = 1;

function placeOf(id: number): number {
  const venue = VENUE_OF[id];
  if (venue) return mapOf(venue);
  return id === BattleType.Main ? OWN_MAP : ANY_MAP;
}

const fight = (id: number): Seed<'FightTypeCfg'> => ({
  id,
  maxRound: 15,
  backGround: placeOf(id),
  skip: WATCHED.includes(id) ? 0 : 1,
  skipCon: [],
  des: `从${stageName(NUMBERS[Setting.FirstSkippableStage])}关起可以跳过战斗`,
});

/** The fight type of each formation whose number differs from it. */
const FIGHTS: Partial<Record<Team, BattleType>> = {
  [Team.ARENA_ATK]: BattleType.ARENA_DEFENCE1,
  [Team.ARENA_3_1_ATK]: BattleType.ARENA_DEFENCE3,
  [Team.ARENA_3_2_ATK]: BattleType.ARENA_DEFENCE3,
  [Team.ARENA_3_3_ATK]: BattleType.ARENA_DEFENCE3,
  [Team.ARENA_TEAM]: BattleType.ARENA_TEAM,
  [Team.ARENA_TIME_ATK]: BattleType.ARENA_TIME,
  [Team.MINE_TEAM_WAR_ATK]: BattleType.MINE_WAR,
  [Team.MINE_TEAM_WAR_DEF]: BattleType.MINE_WAR,
  [Team.MINE_WAR_SAVE]: BattleType.MINE_WAR,
};

/** Defence formations, which have no fight type of their own. */
const DEFENCES: readonly Team[] = [Team.ARENA_DEF, Team.MINE_TEAM_WAR_DEF, Team.MINE_WAR_SAVE];

/** Trials admit one camp each. */
const CAMP_TRIALS = [
  Team.TEAM_COPY_SL_ATK,
  Team.TEAM_COPY_BA_ATK,
  Team.TEAM_COPY_DI_ATK,
  Team.TEAM_COPY_HY_ATK,
  Team.TEAM_COPY_GM_ATK,
  Team.TEAM_COPY_AY_ATK,
];

const formation = (id: Team): Seed<'FormationCfg'> => ({
  id,
  fightType: FIGHTS[id] ?? id,
  skip: DEFENCES.includes(id) ? 0 : 1,
  team: CAMP_TRIALS.includes(id) ? [CAMP_TRIALS.indexOf(id) + 1] : [],
  des: '没有符合条件的英雄',
  switch: [1, 0],
});

/** One relic challenge for each camp. */
const relics = [1, 2, 3, 4, 5, 6].map(
  (camp): Seed<'FormationCfg'> => ({
    ...formation(160 + camp),
    team: [camp],
  }),
);

// --- Monsters to train with ----------------------------------------------------------------------

/** The first training group of each arrangement. Ten groups of rising strength follow it. */
export const TRAINING = 1000;
const LAYOUTS = [FormatType.common, FormatType.Boss1, FormatType.Boss2, FormatType.Boss3];
const STEPS = 10;
const LEVELS = 33;

const top = (star: unknown): number => Number(heroes.HeroStarCfg!.find(row => row.star === star)?.maxLel);

/** A hero card that can reach the level, at the lowest star that allows it. */
function foe(place: number, level: number): number {
  const able = heroes.HeroCfg!.filter(({ star }) => top(star) >= level);
  const ids = [...new Set(able.map(({ heroId }) => heroId))];
  return Number(able.find(({ heroId }) => heroId === ids[place % ids.length])!.cardId);
}

const training = LAYOUTS.flatMap((type, layout) =>
  Array.from({ length: STEPS }, (_, step) => {
    const id = TRAINING + layout * STEPS + step;
    const lel = 1 + step * LEVELS;
    const ids = [1, 2, 3, 4, 5, 6].map(slot => id * 10 + slot);
    const monsters = ids.map((monster, slot) => ({ id: monster, cardId: foe(id + slot * 7, lel), lel }));
    const [m1, m2, m3, m4, m5, m6] = ids;
    return { group: { id, m1, m2, m3, m4, m5, m6, type }, monsters };
  }),
);

const fights: Seeds = {
  FightTypeCfg: values(BattleType).map(fight),
  FormationCfg: [...values(Team).map(formation), ...relics],
  MapCfg: [...BATTLEFIELDS, ...VENUES].map(name => ({ mapId: mapOf(name), res: `${name}.jpg` })),
  MonsterCfg: training.flatMap(({ monsters }) => monsters),
  MonsterGroupCfg: training.map(({ group }) => group),
};

export default fights;
