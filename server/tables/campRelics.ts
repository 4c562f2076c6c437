import { BattleAttrType as Key } from '#enums/battle';
import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { TrialSetting } from '#enums/trials';
import type { Gain } from '#formats/records';
import { flat, rate } from './attributes';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { numbered } from './lines';
import { mailRow } from './mail';
import { amend, type Seeds } from './seeds';
import { risingLevels } from './trials';
import { upTo } from './upTo';

const id = idsOf('campRelics');

export const RANK_MAIL = id(1);
export const refusals = defineRefusals('campRelics', {
  NoGrade: '0阶不能重置',
  WeekIsSet: '本周的设置已生效，不能更改',
  CampClosed: '不在开启时间内',
});

// --- The relics ------------------------------------------------------------------------------

/** The id of a relic's row in the level table and in the grade table. */
export const relicRowId = (camp: number, level: number): number => camp * 100 + level;

const NAMES = ['不熄之炬', '潮汐圣杯', '古木之种', '晨曦冠冕', '暮影宝珠', '命运之笔'];
const MAX_LEVEL = 50;
const MAX_GRADE = 30;
const STEP_EXP = 10;

const stepsIn = (level: number): number => 3 + Math.floor(level / 10);
const stepsBefore = (level: number): number => upTo(level).reduce((sum, next) => sum + stepsIn(next - 1), 0);
const gainsOfSteps = (steps: number): Gain[] =>
  steps ? [flat(Key.MaxHp, 60 * steps), flat(Key.ATTACK, 6 * steps), flat(Key.ARMOR, 2 * steps)] : [];

const relics: Seeds = {
  HalidomCfg: CAMPS.flatMap(camp =>
    [0, ...upTo(MAX_LEVEL)].map(level => ({
      id: relicRowId(camp, level),
      camp,
      level,
      name: NAMES[camp - 1],
      attr: gainsOfSteps(stepsBefore(level)),
      cost: level < MAX_LEVEL ? [prop(Item.RelicOil, 10 + 2 * level), gold(5000 + 2000 * level)] : [],
      exp: stepsIn(level) * STEP_EXP,
      onceExp: STEP_EXP,
      onceAttr: gainsOfSteps(1),
    })),
  ),
  HalidomAdvanceCfg: CAMPS.flatMap(camp =>
    [0, ...upTo(MAX_GRADE)].map(level => ({
      id: relicRowId(camp, level),
      camp,
      level,
      attr: level ? [rate(Key.MaxHp, 60 * level), rate(Key.ATTACK, 50 * level), flat(Key.SPEED, level)] : [],
      cost: level < MAX_GRADE ? [prop(Item.RelicDust, 20 + 10 * level), gold(50_000 * (level + 1))] : [],
    })),
  ),
  InterfaceIdCfg: [
    { event: EEvent.ShengWu_220001, desId: '圣器升级' },
    { event: EEvent.ShengWu_220002, desId: '圣器升阶' },
  ].map(({ event, desId }) => ({
    id: Number(event),
    interfaceId: Number(event),
    functionId: EFuncType.ShengWu,
    parameter: { funType: EFuncType.ShengWu },
    desId,
  })),
};

const rules = amend({
  FunctionOpenCfg: [
    {
      functionId: EFuncType.ShengWu,
      desBar: '阵营圣器',
      desCon: numbered(
        '每个阵营各有一件圣器，为该阵营的所有英雄提供属性。',
        '消耗圣油为圣器升级，消耗圣尘为圣器升阶，两种材料都能在圣器试炼中获得。',
        '重置阶级会返还全部圣尘，金币不返还。',
      ),
    },
  ],
});

// --- The challenge ---------------------------------------------------------------------------

const levels = CAMPS.flatMap(camp =>
  risingLevels(20, 3000, 320_000).map(level => ({ ...level, camp, key: camp * 100 + level.number })),
);

/** The last place of each band, and the levels that it requires. */
const BANDS = [
  [1, 60],
  [2, 50],
  [3, 40],
  [10, 25],
  [30, 10],
  [100, 1],
];

const challenge: Seeds = {
  HalidomChallengeCfg: levels.map(({ camp, key, number }) => ({
    id: key,
    type: camp,
    number,
    mon: id(key),
    reward: [diamonds(10 + 5 * number), prop(Item.RelicOil, 40 + 10 * number), prop(Item.RelicDust, 10 + 2 * number)],
    secondReward: [prop(Item.RelicOil, 20 + 5 * number), prop(Item.RelicDust, 3 + number)],
  })),
  HalidomRankCfg: BANDS.map(([maxRank, minimum], i) => ({
    id: i + 1,
    minRank: i ? BANDS[i - 1][0] + 1 : 1,
    maxRank,
    minimum,
    reward: [diamonds(600 - 100 * i), prop(Item.RelicDust, 180 - 30 * i)],
  })),
  GlobalCfg: [
    { id: TrialSetting.RelicFreeFights, intValue: 5 },
    { id: TrialSetting.RelicFightsToBuy, intValue: 3 },
  ],
  MailCfg: [mailRow(RANK_MAIL, '圣器试炼排名奖励', '你在上周的圣器试炼中排名第{key:%s}，请收下这份奖励。')],
};

export default [
  relics,
  rules,
  challenge,
  monsterGroups(levels.map(({ key, power, count, camp }) => ({ id: id(key), power, count, camp }))),
  refusals.seeds,
];
