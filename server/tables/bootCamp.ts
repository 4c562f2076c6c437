import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CampGoal as Goal } from '#enums/tasks';
import type { GItem } from '#formats/records';
import { stageId, stageName } from '#formats/stage';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import { TO_NORMAL_SUMMON } from './jumps';
import { numbered } from './lines';
import { amend, type Seed, type Seeds } from './seeds';

/** A task for each target. "%" stands for the target; the gift grows with each one. */
type Series = [des: string, goal: Goal, detail: number[], targets: number[], gift: GItem, jump: EEvent | number];

const STAGES = [stageId(1, 5), stageId(1, 10), stageId(2, 5), stageId(2, 10), stageId(3, 5)];

const TABS: [name: string, ...series: Series[]][] = [
  [
    '战役',
    ['通关战役%', Goal.Stage, [], STAGES, prop(Item.Spirit, 2000), EEvent.HangUpView],
    ['角色达到%级', Goal.RoleLevel, [], [8, 16, 30], gold(20_000), EEvent.HangUpView],
  ],
  [
    '英雄',
    ['%名英雄达到20级', Goal.HeroesOfLevel, [20], [1, 3, 6], prop(Item.BreakStone, 30), EEvent.HeroBag],
    ['拥有%名五星英雄', Goal.HeroesOfStar, [5], [2, 5], prop(Item.Spirit, 5000), EEvent.MatrixView],
    ['合成%名六星英雄', Goal.HeroesOfStar, [6], [1], prop(Item.HighTicket, 3), EEvent.HeroComView],
  ],
  [
    '装备',
    ['英雄共穿戴%件装备', Goal.EquipmentWorn, [], [4, 12, 24], gold(15_000), EEvent.HeroBag],
    ['合成%件装备', Goal.Forge, [], [1, 10, 30], gold(20_000), EEvent.Equip_ComposeMain],
  ],
  [
    '召唤',
    ['普通召唤%次', Goal.Summon, [1], [5, 20], prop(Item.CommonTicket, 3), TO_NORMAL_SUMMON],
    ['高级召唤%次', Goal.Summon, [2], [5, 20], prop(Item.HighTicket), EEvent.MatrixView],
    ['普通许愿%次', Goal.Wish, [1], [2, 10], prop(Item.LuckCoin, 2), EEvent.Fountain_FountainView],
  ],
  ['高塔', ['通关无尽之塔%层', Goal.TowerFloor, [], [3, 10, 20, 30, 40], prop(Item.BreakStone, 40), EEvent.TowerMain]],
];

const DIAMONDS_PER_STEP = 20;

function rowsOf(tab: number, all: Series[]): Seed<'TrainingCampCfg'>[] {
  return all.flatMap(([des, type, detail, targets, gift, jump], series) =>
    targets.map((target, i) => ({
      id: tab * 100 + series * 10 + i,
      tab,
      type,
      con: [...detail, target],
      des: des.replace('%', type === Goal.Stage ? stageName(target) : String(target)),
      rew: [diamonds(DIAMONDS_PER_STEP * (i + 1)), { ...gift, num: gift.num * (i + 1) }],
      getPath: Number(jump),
      order: i * 10 + series,
    })),
  );
}

const camp: Seeds = {
  TrainingCampTabCfg: TABS.map(([name], i) => ({ id: i + 1, name, order: i + 1 })),
  TrainingCampCfg: TABS.flatMap(([, ...series], i) => rowsOf(i + 1, series)),
};

const RULES = numbered(
  '训练营的任务没有时间限制，之前的进度也会计入。',
  '每个任务的奖励只能领取一次。',
  '领完全部奖励即为结业，训练营随之关闭。',
);

export default [
  camp,
  amend({ FunctionOpenCfg: [{ functionId: EFuncType.BootCamp, desBar: '新手训练营', desCon: RULES }] }),
];
