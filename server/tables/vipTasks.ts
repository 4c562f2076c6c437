import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { GuideId, GuideModelShow, GuideStartType, GuideType } from '#enums/guide';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { VipGoal } from '#enums/vip';
import type { GItem } from '#formats/records';
import { stageId } from '#formats/stage';
import { diamonds, give, gold, prop } from './give';
import { afterStage, bright, finishing, guideRows, pass, point, type Step, silent, talk } from './guideRows';
import { Item } from './items';
import { starText } from './lines';
import type { Seed, Seeds } from './seeds';
import { FIRST_STAR_UP } from './stars';

type Task = Seed<'VIPTaskCfg'>;

/** A task's go button follows a jump, or else starts a guide. */
const jumps = (event: EEvent): Task => ({ goTo: [Number(event)], guideId: [] });
const guides = (...guideId: GuideId[]): Task => ({ goTo: [0], guideId });

const goal = (type: VipGoal, value: number[], des: string, way: Task): Task => ({ type, value, des, ...way });

const stage = (chapter: number, level: number) =>
  goal(VipGoal.Stage, [stageId(chapter, level)], '通关战役', guides(GuideId.Vip_HangUpPass));
const roleLevel = (level: number) => goal(VipGoal.RoleLevel, [level], '提升角色等级', guides(GuideId.Vip_LvUp));
const heroLevel = (level: number) => goal(VipGoal.HeroLevel, [level], '提升英雄等级', guides(GuideId.Vip_HeroLvUp));
/** Summons bring heroes of up to five stars, and composing those of six. Further stars are gained on a hero's page. */
const wayToStar = (star: number): EEvent =>
  star < FIRST_STAR_UP ? EEvent.MatrixView : star === FIRST_STAR_UP ? EEvent.HeroComView : EEvent.HeroBag;
const heroes = (star: number, count: number) =>
  goal(VipGoal.HeroesOfStar, [star, count], `拥有${starText(star)}英雄`, jumps(wayToStar(star)));
const power = (value: number) => goal(VipGoal.Power, [value], '提升战力', guides(GuideId.Vip_HeroLvUp));
const idle = (times: number) => goal(VipGoal.CollectIdle, [times], '领取挂机奖励', guides(GuideId.Vip_LvUp));
const summons = (times: number) => goal(VipGoal.Summon, [times], '召唤英雄', jumps(EEvent.MatrixView));
const goldDungeon = (times: number) =>
  goal(VipGoal.Wins, [BattleType.DAILY_GOLD_COPY, times], '通关金币副本', jumps(EEvent.Daily_Main));
const spend = (amount: number) =>
  goal(VipGoal.Spend, [RoleAttrEnum.Diamond, amount], '花费钻石', jumps(EEvent.ShopMain));
const equipment = (pieces: number) =>
  goal(VipGoal.EquipmentWorn, [pieces], '穿戴装备', guides(GuideId.Vip_HeroWearEquip));
const artifact = goal(VipGoal.ArtifactsWorn, [1], '佩戴神器', guides(GuideId.Vip_HeroWearRelic));
const crystal = goal(VipGoal.CrystalsOpened, [1], '开启水晶', guides(GuideId.Vip_HeroWearCrystal));
const forge = (pieces: number) => goal(VipGoal.Forge, [pieces], '合成装备', jumps(EEvent.Equip_ComposeMain));
/** The go button takes turns between the ways to the two. */
const both = (first: Task, { type, value, des, goTo }: Task): Task => ({
  ...first,
  type2: type,
  value2: value,
  des1: des,
  goTo: [...first.goTo!, ...goTo!],
});

/**
 * A group's reward needs all of its tasks. Guides rely on a task that is ready to claim: the first group has one at
 * stage 1-3, and the second group's first task is met by finishing the first group.
 */
const GROUPS: [title: string, prize: GItem, tasks: Task[]][] = [
  ['初出茅庐', prop(Item.HighTicket, 2), [stage(1, 3), heroLevel(10), idle(2), roleLevel(5), summons(1), stage(1, 5)]],
  [
    '崭露头角',
    prop(Item.HighTicket, 3),
    [roleLevel(5), stage(1, 10), heroLevel(30), summons(5), idle(5), heroes(4, 3), equipment(4), artifact],
  ],
  [
    '名动一方',
    prop(Item.HighTicket, 5),
    [stage(2, 10), roleLevel(20), heroLevel(60), goldDungeon(1), heroes(5, 2), idle(1)],
  ],
  [
    '身经百战',
    prop(Item.VoidCrystal, 2),
    [
      stage(4, 5),
      roleLevel(40),
      both(heroLevel(100), heroes(6, 2)),
      summons(30),
      goldDungeon(6),
      spend(1000),
      crystal,
      forge(3),
    ],
  ],
  [
    '威震四海',
    prop(Item.HighTicket, 10),
    [stage(7, 10), roleLevel(70), heroes(8, 3), power(300_000), summons(100), idle(40)],
  ],
  [
    '传奇之名',
    prop(Item.VoidCrystal, 10),
    [stage(9, 10), roleLevel(100), heroes(10, 2), power(600_000), goldDungeon(40), spend(20_000)],
  ],
];

const tasks: Seeds = {
  VIPTaskGroupCfg: GROUPS.map(([desTitle, prize, { length }], i) => ({
    group: i + 1,
    num: length,
    reward: [prize, diamonds(100 * (i + 1)), prop(Item.Spirit, 5000 * (i + 1))],
    desTitle,
    des: '完成本章全部任务后领取',
    spShow: 1,
  })),
  VIPTaskCfg: GROUPS.flatMap(([, , tasks], i) =>
    tasks.map((task, at): Task => {
      const group = i + 1;
      const reward = [give(RoleAttrEnum.Vip, 5 + 5 * group), at % 2 ? gold(20_000 * group) : diamonds(20 * group)];
      return { id: group * 100 + at + 1, group, order: at + 1, reward, isShow: 1, trialShow: 1, showTips: 1, ...task };
    }),
  ),
};

/** Only a task's go button starts these, as often as the player likes. */
const onRequest = (name: keyof typeof GuideId, steps: Step[]): Seeds =>
  guideRows(name, { sort: 900, guideType: GuideType.UnForce, startType: GuideStartType.VipTask }, steps);

/** The finger points at the way out of the window. Without words, the go button would seem dead. */
const leaveTasks = point(0, '先离开这里，我带你去！');

/** From the task list to a slot or button of the first hero's equipment tab. A bubble would cover the slot. */
const toGear = (words: string): Step[] => [
  leaveTasks,
  point(5),
  point(10),
  point(15, words, GuideModelShow.Right),
  point(20),
];

export default [
  tasks,
  guideRows('Vip', { sort: 120, ...afterStage(2, 1), end: 20 }, [
    talk(0, '你的名声传开啦！城里为你备下了贵宾的席位。'),
    point(5, '点这枚徽章。', GuideModelShow.Right),
    talk(10, 'VIP等级越高，挂机收益越多，每一级还有专属奖励。'),
    point(15),
    talk(20, '不花钱也能升级：完成冒险之路的任务就有VIP经验。'),
    finishing(point(25)),
    bright(point(30)),
    // More rewards may be ready there.
    pass(35),
  ]),
  // It begins with the second group, whose first task is ready to claim by then.
  guideRows(
    'TaskRoad',
    { sort: 910, guideType: GuideType.UnForce, startType: GuideStartType.TaskRoad, start: 1, end: 30 },
    [
      finishing(talk(0, '第一章任务完成啦！冒险之路在战役里也能直接打开。')),
      point(5),
      talk(10, '新的一章开始了，已经有任务可以领取。'),
      point(15),
      point(20),
      point(25),
    ],
  ),
  onRequest('Vip_LvUp', [leaveTasks, point(5), point(10, '挂机奖励里有角色经验。')]),
  // It opens the rules of the rollback, which no task here is about.
  onRequest('Vip_HeroStar', [silent(0)]),
  onRequest('Vip_HangUpPass', [leaveTasks, point(5), point(10)]),
  onRequest('Vip_HeroWearRelic', toGear('到“装备”里佩戴神器。')),
  onRequest('Vip_HeroWearCrystal', toGear('到“装备”里开启水晶。')),
  onRequest('Vip_HeroWearEquip', toGear('到“装备”里一键穿戴。')),
  onRequest('Vip_HeroLvUp', [leaveTasks, point(5), point(10), point(15)]),
];
