import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { FRAME_ITEMS, HEAD_ITEMS } from './heads';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import { artifactPiece } from './pieces';
import { HONOURS as RULES, TOWER } from './rules';
import type { Seeds } from './seeds';
import { amend } from './seeds';
import { upTo } from './upTo';

const floorId = idsOf('tower');
const levelId = idsOf('eternalTower');

export const towerRefusals = defineRefusals('tower', { NoEnergy: '体力不足' });

const FLOORS = upTo(500);
const LEVELS = upTo(100);
/** Every fifth floor hides pieces of the next of so many artifacts. */
const ARTIFACTS = 12;

/** The milestones at these floors also give a head or a frame. */
const HONOURS: Record<number, number> = {
  [RULES.towerHeadFloor]: HEAD_ITEMS.tower,
  [RULES.towerFrameFloor]: FRAME_ITEMS.tower,
};
const honourAt = (floor: number) => (HONOURS[floor] ? [prop(HONOURS[floor])] : []);

const endless: Seeds = {
  TowInfCfg: FLOORS.map(level => ({
    level,
    mon: floorId(level),
    rew: [
      gold(4000 + 400 * level),
      prop(Item.BreakStone, 10 + Math.floor(level / 2)),
      diamonds(level % 5 ? 5 : 20),
      ...(level % 5 ? [] : [prop(Item.CommonTicket), prop(artifactPiece(1 + ((level / 5 - 1) % ARTIFACTS)), 10)]),
    ],
  })),
  TowInfAchCfg: upTo(FLOORS.length / TOWER.floorsPerPrize).map(id => ({
    id,
    level: id * TOWER.floorsPerPrize,
    rew: [
      diamonds(100 + 10 * id),
      id % 5 ? prop(Item.CommonTicket, 5) : prop(Item.HighTicket, 5),
      ...honourAt(id * TOWER.floorsPerPrize),
    ],
  })),
};

const eternity: Seeds = {
  TowSeniorInfCfg: LEVELS.map(level => {
    const reward = [prop(Item.EternityCoin, 20 + 2 * level), gold(20_000 + 2000 * level)];
    return {
      level,
      mon: levelId(level),
      firstReward: [diamonds(50), prop(Item.EternityCoin, 100 + 5 * level), prop(Item.BreakStone, 100), reward[1]],
      reward,
      allStarCon: [1, 2, 3],
    };
  }),
  TowSeniorInfAchCfg: upTo(20).map(id => ({
    id,
    star: id * 15,
    rew: [diamonds(150), prop(Item.EternityCoin, 200 + 50 * id), prop(Item.HighTicket, id % 4 ? 1 : 5)],
  })),
  TowSeniorAddTimesCfg: [50, 100, 150].map((price, i) => ({ id: i + 1, times: i + 1, cost: [diamonds(price)] })),
};

export default [
  endless,
  eternity,
  towerRefusals.seeds,
  amend({ FightTypeCfg: [{ id: BattleType.EternityTower, isStar: 1 }] }),
  monsterGroups([
    ...FLOORS.map(floor => ({
      id: floorId(floor),
      power: 1800 + 300 * floor + 4 * floor ** 2,
      count: Math.min(3 + Math.floor(floor / 10), 6),
    })),
    ...LEVELS.map(level => ({ id: levelId(level), power: 20_000 + 5000 * level + 34 * level ** 2 })),
  ]),
  // It ends before the eternity tower opens, because the building then leads to the choice of towers.
  guideRows('Tower', { sort: 214, start: 14, end: 59, funType: EFuncType.Tower }, [
    toCity,
    talk(5, '无尽之塔的大门打开了！没有人见过它的塔顶，每一层都藏着突破石。'),
    point(10),
    talk(
      15,
      `每次挑战消耗一点体力，体力会慢慢恢复。每通关${inWords(TOWER.floorsPerPrize)}层，还有一份大奖。`,
      GuideModelShow.Right,
    ),
    point(20),
    point(25),
  ]),
];
