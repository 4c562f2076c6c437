import { QuestionType } from '#enums/chat';
import { idsOf } from './ids';
import { mailRow } from './mail';
import type { Seed, Seeds } from './seeds';

/** A question and its answers. Either all of them are accepted, or they are options and "*" marks the right one. */
const QUESTIONS = `
  世界上最大的动物是什么？ 大象 *蓝鲸 长颈鹿 大白鲨
  “床前明月光”的下一句是什么？ 疑是地上霜
  彩虹有几种颜色？ 5 6 *7 8
  离太阳最近的行星是哪一颗？ 金星 火星 *水星 地球
  十二生肖里排第一的是什么？ 鼠 老鼠
  端午节的传统食物是什么？ 月饼 汤圆 饺子 *粽子
  一年有多少个节气？ 12 20 *24 30
  下面哪一种动物是哺乳动物？ *蝙蝠 企鹅 鳄鱼 海龟
  《西游记》里谁的兵器是九齿钉耙？ 猪八戒 八戒 猪悟能
  黄色和蓝色颜料混在一起是什么颜色？ 紫色 *绿色 橙色 棕色
  一支队伍最多能上阵几名英雄？ 3 5 *6 8
  蜘蛛有几条腿？ 4 6 *8 10
  中国最长的河流是哪一条？ 长江
  “文房四宝”不包括下面哪一样？ 笔 墨 纸 *琴
  被称为“沙漠之舟”的动物是什么？ 骆驼
  声音在哪里传得最快？ 空气 水 *钢铁 真空
  “欲穷千里目”的下一句是什么？ 更上一层楼
  围棋的棋盘纵横各有几条线？ 15 17 *19 21
  三角形的内角和是多少度？ 90 *180 270 360
  世界上面积最大的海洋是哪一个？ *太平洋 大西洋 印度洋 北冰洋`
  .trim()
  .split('\n');

function questionRow(line: string, index: number): Seed<'LimAnsCfg'> {
  const [topic, ...words] = line.trim().split(' ');
  const right = words.findIndex(word => word.startsWith('*'));
  const answers = words.map(word => word.replace('*', ''));
  const [answer1, answer2, answer3, answer4] = answers;
  const type = right < 0 ? QuestionType.Written : QuestionType.Choice;
  const realAnswer = right < 0 ? '' : `${'ABCD'[right]}.${answers[right]}`;
  return { id: index + 1, type, topic, answer1, answer2, answer3, answer4, realAnswer };
}

export const QUIZ_MAIL = idsOf('chat')(1);

export default {
  LimAnsCfg: QUESTIONS.map(questionRow),
  MailCfg: [
    mailRow(QUIZ_MAIL, '全服答题奖励', '你在全服答题中答对了{key:%s题}，抢答成功{key:%s题}。奖励随信附上，明晚再见！'),
  ],
} satisfies Seeds;
