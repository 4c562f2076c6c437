import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { GuideModelShow } from '#enums/guide';
import { CAMP_CHECKS, ROAD_ID_STEP, ROADS, TrialSetting } from '#enums/trials';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { certainDrop, diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import { MILESTONE_STEP } from './rules';
import { amend, type Seeds } from './seeds';
import { settings } from './settings';

const id = idsOf('trials');

export const refusals = defineRefusals('trials', {
  RoadFinished: '这条道路已全部通关',
  NotAdmitted: '阵容中有不符合试炼要求的英雄',
  CheckLocked: '请先通过前面的关卡',
  CheckCleared: '这一关已经通过了',
});

/** Levels numbered from 1, whose enemies' power grows by a constant factor from the first to the last. */
export const risingLevels = (length: number, first: number, last: number) =>
  Array.from({ length }, (_, i) => ({
    number: i + 1,
    power: Math.round((first * (last / first) ** (i / (length - 1))) / 100) * 100,
    count: Math.min(6, 3 + Math.floor((i * 5) / length)),
  }));

// --- Super trial -----------------------------------------------------------------------------

const ROAD_LENGTH = 40;

/** Each road's formation, the jobs that it admits, the camp of its guards, and what it pays besides gold. */
const ROAD_RULES = [
  {
    formation: FormationType.TEAM_COPY_DY_ATK,
    job: [2, 4],
    camp: 4,
    prize: (n: number) => prop(Item.Spirit, 4000 + 1500 * n),
  },
  {
    formation: FormationType.TEAM_COPY_YA_ATK,
    job: [3, 5],
    camp: 2,
    prize: (n: number) => prop(Item.BreakStone, 30 + 6 * n),
  },
  {
    formation: FormationType.TEAM_COPY_BL_ATK,
    job: [1],
    camp: 1,
    prize: (n: number) => prop(Item.CrystalPowder, 20 + 4 * n),
  },
];

const roadChecks = ROADS.flatMap(road =>
  risingLevels(ROAD_LENGTH, 8000, 900_000).map(level => ({ ...level, road, key: road * ROAD_ID_STEP + level.number })),
);

const superTrial: Seeds = {
  TrialOneCfg: roadChecks.map(({ road, key, number, power }) => ({
    id: key,
    type: road,
    monsterId: id(key),
    dropId: id(key),
    reward: number % MILESTONE_STEP ? [] : [diamonds(50 + 10 * number), prop(Item.HighTicket, Math.ceil(number / 15))],
    lockType: ROAD_RULES[road - 1].formation,
    battleNum: power,
  })),
  DropCfg: roadChecks.map(({ road, key, number }) =>
    certainDrop(id(key), [
      prop(Item.TrialCoin, 20 + 2 * number),
      ROAD_RULES[road - 1].prize(number),
      gold(10_000 * number),
    ]),
  ),
};

// --- Camp trial ------------------------------------------------------------------------------

const campChecks = CAMPS.flatMap(camp =>
  risingLevels(CAMP_CHECKS, 2000, 450_000).map(level => ({ ...level, camp, key: camp * 100 + level.number })),
);

const ticketsToBuy = Number(settings.GlobalCfg!.find(row => row.id === TrialSetting.SweepTicketsToBuy)!.intValue);

const campTrial: Seeds = {
  TrialTwoCfg: campChecks.map(({ camp, key, number, power }) => ({
    id: key,
    type: camp,
    chanpterId: number,
    monsterId: id(key),
    dropId: id(key),
    secondReward: [prop(Item.TrialCoin, 15 + 5 * number), gold(8000 * number)],
    battleNum: power,
  })),
  DropCfg: campChecks.map(({ key, number }) =>
    certainDrop(id(key), [diamonds(15 + 5 * number), prop(Item.TrialCoin, 40 + 20 * number)]),
  ),
  CampNumCfg: Array.from({ length: ticketsToBuy }, (_, i) => ({
    id: i + 1,
    num: 1,
    cost: diamonds(20 + 10 * Math.floor(i / 2)),
  })),
};

const guides = [
  guideRows('TeamTask', { sort: 245, start: 36, funType: EFuncType.TeamTask }, [
    toCity,
    talk(5, '山上的试炼神殿点起了火盆。它只认本事，我们去看看吧！'),
    point(10),
    talk(15, `先从阵营试炼开始：${inWords(CAMPS.length)}个阵营各有一条试炼之路。`, GuideModelShow.Right),
    point(20),
    talk(25, '转动轮盘选择阵营，只有这个阵营的英雄才能出战。最近通过的一关可以直接扫荡。'),
    point(30),
    point(35),
    point(40),
  ]),
  guideRows('JobTask', { sort: 252, start: 52, funType: EFuncType.jobTask }, [
    toCity,
    talk(5, '试炼神殿深处又有三道门打开了！'),
    point(10),
    talk(15, '这一次考验的是职业。每条道路只接纳特定职业的英雄。', GuideModelShow.Right),
    point(20),
    talk(25, `每通过${inWords(MILESTONE_STEP)}关，还能领到一份里程碑奖励。先去会一会神圣之路的守卫吧！`),
    point(30),
    point(35),
  ]),
];

export default [
  superTrial,
  campTrial,
  amend({ FormationCfg: ROAD_RULES.map(({ formation, job }) => ({ id: formation, job })) }),
  monsterGroups([
    ...roadChecks.map(({ key, road, power, count }) => ({
      id: id(key),
      power,
      count,
      camp: ROAD_RULES[road - 1].camp,
    })),
    ...campChecks.map(({ key, power, count, camp }) => ({ id: id(key), power, count, camp })),
  ]),
  refusals.seeds,
  ...guides,
];
