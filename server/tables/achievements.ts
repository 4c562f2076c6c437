import { BattleType } from '#enums/battle';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { AchieveGoal as Goal } from '#enums/tasks';
import type { GItem } from '#formats/records';
import { stageId, stageName } from '#formats/stage';
import { levelOfFunction } from './functions';
import { diamonds, gold, prop } from './give';
import { FRAME_ITEMS } from './heads';
import { Item } from './items';
import { HONOURS } from './rules';
import type { Seed, Seeds } from './seeds';

interface Chain {
  /** Its rows have the ids from 1000 times this number, plus 1. */
  number: number;
  /** "%" stands for the target. */
  desc: string;
  goal: Goal;
  detail?: number;
  targets: number[];
  /** The chain shows from this function's level. */
  func?: F;
  jump: EEvent;
  /** Given beside the diamonds, once more with each step. */
  gift: GItem;
  /** Replaces the gift of the last step. */
  lastGift?: GItem;
}

const { HangUpView: CAMPAIGN, HeroBag: HEROES } = EEvent;
/** The first boss, then the lord of each chapter. */
const STAGES = [stageId(1, 5), ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(chapter => stageId(chapter, 10))];

/** In the order in which they are listed. */
const CHAINS: Chain[] = [
  {
    number: 12,
    desc: '通关战役%',
    goal: Goal.Stage,
    targets: STAGES,
    jump: CAMPAIGN,
    gift: prop(Item.Spirit, 3000),
  },
  {
    number: 1,
    desc: '角色达到%级',
    goal: Goal.RoleLevel,
    targets: [10, 20, 30, 45, 60, 80, 100, 110],
    jump: CAMPAIGN,
    gift: gold(20_000),
  },
  {
    number: 2,
    desc: '战力达到%',
    goal: Goal.Power,
    targets: [10_000, 30_000, 80_000, 150_000, 300_000, 500_000],
    func: F.Stronger,
    jump: EEvent.StrongerView,
    gift: prop(Item.BreakStone, 50),
    lastGift: prop(FRAME_ITEMS.achievement),
  },
  {
    number: 29,
    desc: '累计赢得%场战斗',
    goal: Goal.Wins,
    detail: 0,
    targets: [5, 10, 20, 40, 60],
    jump: CAMPAIGN,
    gift: prop(Item.HighTicket),
  },
  {
    number: 4,
    desc: '拥有%名五星英雄',
    goal: Goal.HeroesOfStar,
    detail: 5,
    targets: [2, 4, 6, 10, 20, 30],
    jump: EEvent.MatrixView,
    gift: prop(Item.CommonTicket, 2),
  },
  {
    number: 5,
    desc: '%名英雄达到40级',
    goal: Goal.HeroesOfLevel,
    detail: 40,
    targets: [1, 3, 6, 12],
    func: F.HeroTuPo,
    jump: HEROES,
    gift: prop(Item.Spirit, 5000),
  },
  {
    number: 16,
    desc: '将%名英雄升到六星',
    goal: Goal.StarUps,
    detail: 6,
    targets: [1, 3, 6, 12],
    func: F.FZ_HeCheng,
    jump: EEvent.HeroComView,
    gift: prop(Item.HighTicket),
  },
  {
    number: 8,
    desc: '高级召唤%次',
    goal: Goal.Summon,
    detail: F.ClassMatrix,
    targets: [10, 30, 100, 300, 1000],
    jump: EEvent.MatrixView,
    gift: gold(30_000),
  },
  {
    number: 6,
    desc: '通关无尽之塔%层',
    goal: Goal.TowerFloor,
    targets: [10, 30, 60, 100, 150, 200],
    func: F.Tower,
    jump: EEvent.TowerMain,
    gift: prop(Item.BreakStone, 60),
  },
  {
    number: 10,
    desc: '天梯赛获胜%次',
    goal: Goal.Wins,
    detail: BattleType.ARENA_DEFENCE1,
    targets: [3, 20, 100, 300],
    func: F.JJC,
    jump: EEvent.jjc_arena_main,
    gift: prop(Item.ArenaTicket, 2),
  },
  {
    number: 7,
    desc: '合成%件装备',
    goal: Goal.Forge,
    targets: [5, 30, 100, 500],
    func: F.EquipCompose,
    jump: EEvent.Equip_ComposeMain,
    gift: gold(30_000),
  },
  {
    number: 13,
    desc: '普通许愿%次',
    goal: Goal.Wish,
    detail: F.CommonFountain,
    targets: [10, 50, 200, 500],
    func: F.CommonFountain,
    jump: EEvent.Fountain_FountainView,
    gift: prop(Item.LuckCoin, 2),
  },
  {
    number: 9,
    desc: '拥有%位好友',
    goal: Goal.Friends,
    targets: [1, 5, 15],
    func: F.Friend_Parent,
    jump: EEvent.Friend_Main,
    gift: prop(Item.Heart, 10),
  },
  {
    number: 11,
    desc: '累计花费%钻石',
    goal: Goal.Spend,
    detail: RoleAttrEnum.Diamond,
    targets: [500, 3000, 10_000, 50_000],
    func: F.Shop,
    jump: EEvent.ShopMain,
    gift: gold(50_000),
  },
  {
    number: 3,
    desc: '累计登录%天',
    goal: Goal.Login,
    targets: [3, 7, 15, 30, 60, HONOURS.loginDays],
    jump: EEvent.SignMain,
    gift: prop(Item.HighTicket),
    lastGift: prop(FRAME_ITEMS.hundredDays),
  },
];

const DIAMONDS_PER_STEP = 20;

const rowsOf = ({ number, desc, goal, detail, targets, func = F.Achievement, jump, gift, lastGift }: Chain) =>
  targets.map((target, i): Seed<'AchieveCfg'> => {
    const step = i + 1;
    const isLast = step === targets.length;
    return {
      id: number * 1000 + step,
      desc: desc.replace('%', goal === Goal.Stage ? stageName(target) : String(target)),
      showType: number,
      request: levelOfFunction(func),
      typeId: goal,
      num: detail === undefined ? [target] : [detail, target],
      reward: [diamonds(DIAMONDS_PER_STEP * step), (isLast && lastGift) || { ...gift, num: gift.num * step }],
      getPath: Number(jump),
      showTips: 1,
    };
  });

export default {
  AchieveCfg: CHAINS.flatMap(rowsOf),
  AchieveSortCfg: CHAINS.map(({ number }, i) => ({ showType: number, request: i + 1 })),
} satisfies Seeds;
