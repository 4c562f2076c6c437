import type { GItem } from '#formats/records';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import type { Seeds } from './seeds';

export const LUCKY_QUIZ_MAIL = idsOf('events')(1);
export const QUESTION_COUNT = 10;

/** A question and its four answers. None is right by itself: the lucky one is drawn. */
const QUESTIONS = [
  '走进沼地只能带一样东西，你带什么？ 一盏提灯 一袋干粮 一张地图 一把好剑',
  '宝箱里最好装着什么？ 满满的金币 一颗大钻石 一张召唤券 另一个宝箱',
  '营火旁的晚餐吃什么？ 烤蘑菇 鲜鱼汤 蜂蜜面包 炖野猪肉',
  '遇到打盹的巨龙，你会怎么做？ 悄悄绕开 拔一片龙鳞 大声问好 也睡一会儿',
  '你最想养哪一种伙伴？ 会说话的乌鸦 发光的狐狸 小小的石头人 爱偷懒的猫',
  '岔路口立着四块路牌，你往哪里走？ 迷雾森林 废弃矿洞 月光湖畔 原路回家',
  '哪一种魔法最实用？ 瞬间移动 点石成金 隐去身形 永不犯困',
  '队伍里最不能少的是谁？ 可靠的守卫 勇猛的战士 博学的法师 会做饭的人',
  '你想把家安在哪里？ 高塔顶上 大树里面 河边磨坊 集市隔壁',
  '召唤之前，做什么最灵验？ 先去洗手 闭上眼睛 默念名字 交给朋友',
  '沼地什么时候最美？ 起雾的清晨 晴朗的午后 金色的黄昏 满天星斗的夜',
  '捡到一支会自己写字的羽毛笔，你让它写什么？ 冒险日记 藏宝地图 一封情书 今天的功课',
  '打了胜仗，第一件事做什么？ 清点战利品 大吃一顿 告诉所有人 再打一场',
  '女巫请你喝一瓶药水，你选什么颜色？ 火一样的红 海一样的蓝 草一样的绿 一瓶也不喝',
];

/** For so many right answers. */
export const quizPrize = (right: number): GItem[] => [
  diamonds(10 + right * 10),
  gold(20_000 + right * 18_000),
  ...(right >= 5 ? [prop(Item.LuckCoin, right - 4)] : []),
];

export default {
  LuckyQueCfg: QUESTIONS.map((line, i) => {
    const [qusId, ansaId, ansbId, anscId, ansdId] = line.split(' ');
    return { id: i + 1, qusId, ansaId, ansbId, anscId, ansdId };
  }),
  LuckyReCfg: Array.from({ length: QUESTION_COUNT + 1 }, (_, right) => ({
    id: right + 1,
    answerNum: right,
    reward: quizPrize(right),
  })),
  MailCfg: [mailRow(LUCKY_QUIZ_MAIL, '幸运问答奖励', '你在幸运问答中猜中了{key:%s题}。奖励随信附上，明天中午再见！')],
} satisfies Seeds;
