import { GuideModelShow, GuideStartType, GuideType } from '#enums/guide';
import { afterStage, bright, finishing, guideRows, pass, point, type Step, silent, talk } from './guideRows';

const { Right } = GuideModelShow;

/** From this level on, nobody is led back to the first lessons. */
const BEGINNER_END_LEVEL = 20;
const end = BEGINNER_END_LEVEL;

/** The battle does not wait for these words: they leave it visible, and go by themselves after 4 s. */
const overBattle = (step: Step): Step => ({ ...bright(step), jumpTime: 4000 });

/**
 * The first fight, and the lessons of the first chapter. Other guides stand in the table files of their features, and
 * take their place in this order by `sort`: docs/guide.md has the timetable.
 */
export default [
  guideRows('ChangeName', { sort: 10 }, [
    talk(0, '欢迎来到羽沼！这里的每一片羽毛，都写着一位英雄的故事。我是记录者墨铃，该怎么称呼你呢？'),
    silent(5),
    pass(10),
  ]),
  guideRows('GuideTalk', { sort: 20, end: 2 }, [
    talk(0, '迷雾正从沉钟高地飘来，夺走了房子的颜色。带上你的英雄，我们去把它赶走！', Right),
  ]),
  // It ends with the level that the first victory brings.
  guideRows('BattleHandle', { sort: 40, end: 2 }, [
    pass(0),
    pass(5),
    point(10, '点击“战役”，出发！'),
    pass(15),
    point(20, '这里就是沉钟高地。挑战第一关吧！'),
    bright(point(21)),
    point(25, '点击英雄，让他上阵。'),
    point(35, '再选一位并肩作战！'),
    point(40, '准备好了，开始战斗！'),
    finishing(overBattle(talk(45, '英雄们会自动战斗，能量满了就释放技能。'))),
    bright(point(46, '点这里，战斗会更快。')),
    bright(talk(50, '首战告捷！下一关就交给你了，继续“挑战”吧！')),
    bright(point(55)),
  ]),
  guideRows('Template', { sort: 50, ...afterStage(1, 4), end }, [
    talk(0, '战利品里有英雄碎片！集齐碎片，就能唤醒一位新的英雄。', Right),
    point(5, '碎片都收在背包里。'),
    point(10, '这些碎片已经集齐了。'),
    finishing(point(15, '点击合成，唤醒英雄！')),
    bright(talk(25, '新的伙伴醒来了！下一战就请这位英雄上阵吧。')),
    bright(point(30)),
  ]),
  guideRows('PassGift', { sort: 60, ...afterStage(1, 5), end }, [
    talk(0, '打得漂亮！高地的居民为你备了谢礼，快去看看。'),
    point(5, '通关奖励在这里。'),
    finishing(point(10, '领取这份奖励吧！')),
    bright(point(15)),
  ]),
  guideRows('HangUpGift', { sort: 80, ...afterStage(1, 7), end }, [
    pass(0),
    point(5, '回到“战役”。'),
    talk(10, '英雄们一直没闲着：就算你离开羽沼，他们也会继续战斗，把收获存进宝箱。', Right),
    point(15, '打开宝箱，领取收获！'),
    bright(point(20)),
  ]),
  guideRows('TeamFight', { sort: 90, ...afterStage(1, 8), end }, [
    talk(0, '队伍越来越大了。这一战，我教你排兵布阵。'),
    point(1, '继续挑战下一关！'),
    bright(point(5)),
    point(15, '让新的伙伴上阵。'),
    bright(talk(20, '前排的英雄先承受攻击，后排更安全。拖动英雄，就能交换位置。', Right)),
    point(25, '把结实的英雄拖到最前面！'),
    point(30, '阵容排好了，开战！'),
    finishing(overBattle(talk(35, '不同阵营的英雄站在一起，会组成不同的阵型光环。'))),
    bright(point(40, '点击徽记，查看加成。')),
    bright(talk(45, '六位英雄全部上阵，光环才会点亮。同阵营的英雄越多，加成越高。')),
    bright(point(50)),
  ]),
  guideRows('HeroLvUp', { sort: 110, ...afterStage(1, 9), end }, [
    talk(0, '越往高处，敌人越强。用攒下的金币和灵焰，让英雄成长起来吧。'),
    point(5, '去看看你的英雄。', Right),
    point(10, '就从这一位开始。'),
    talk(15, '升级会提高英雄的属性。到了一定的等级，还会学会新的技能。', Right),
    bright(point(20, '按住不放，连续升级！')),
    finishing(bright(talk(25, '强多了！每一位上阵的英雄，都值得这样培养。'))),
    point(30),
  ]),
  // A defeat starts it. The player may go another way, and is not asked again.
  guideRows('FailUpgrade', { sort: 1000, guideType: GuideType.UnForce, startType: GuideStartType.BattleFail }, [
    finishing(talk(0, '别灰心，只是敌人暂时比我们强。让英雄升几级，再来挑战！')),
    point(5),
    point(10, '先培养上阵的英雄。'),
    talk(15, '按住“升级”可以连续提升，到了上限就“突破”。材料不够时，去“训练营”和挂机宝箱看看。', Right),
  ]),
];
