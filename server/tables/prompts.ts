import { FORMATION_SIZE } from '#enums/formation';
import { inWords } from './lines';
import type { Seed, Seeds } from './seeds';

const TOP = 999;

/** Heroes' speech bubbles in the idle campaign. */
const HEROES = [
  '跟紧我，别踩进泥里！',
  '这点雾，可吓不倒我。',
  '打完这一场，就去喝一杯热姜茶。',
  '你们听见了吗？羽毛在响。',
  '让我来！',
  '书里可没写过这么大的家伙……',
  '站稳了，他们又来了！',
  '今天的晚霞真好看。',
];
/** The bosses' speech bubbles. */
const BOSSES = ['又来了几片羽毛……', '这片沼泽是我的！', '你们会沉下去的。', '哼，再往前一步试试。'];

/** From this level on, a tip about the game. Links lead to its screens. */
const TIPS: [level: number, text: string][] = [
  [1, '在<clk=102001><color=15539e>召唤法阵</color></clk>可以召唤新的英雄，每隔一段时间就有一次免费的机会。'],
  [1, '通过的关卡越高，挂机奖励就越丰厚。'],
  [1, `${inWords(FORMATION_SIZE)}名同阵营的英雄一起上阵，会点亮最强的光环。`],
  [1, '离开羽沼的时候，英雄们也在继续战斗。记得回来打开挂机宝箱。'],
  [2, '英雄的职业决定站位：守卫和战士适合站在前排，法师和祭司躲在他们身后。'],
  [3, '穿上同一套装备，英雄会得到额外的属性。'],
  [5, '重复的英雄不要急着分解：它们是提升星级的材料。'],
  [8, '每天和好友互赠爱心，攒下的爱心可以召唤英雄。'],
  [8, '城里的好东西都在<clk=100101><color=15539e>集市</color></clk>，每天都会换一批货。'],
  [10, '分解英雄时，升级消耗的金币和灵焰大部分都会返还。'],
];

const line = (text: string, i: number, speaker: number): Seed<'FuncpromptsCfg'> => ({
  speakId: 100 * (2 - speaker) + i + 1,
  type: 1,
  speaker,
  minLv: 1,
  maxLv: TOP,
  langId: text,
  time: 3000,
});

const prompts: Seeds = {
  FuncpromptsCfg: [
    ...HEROES.map((text, i) => line(text, i, 1)),
    ...BOSSES.map((text, i) => line(text, i, 0)),
    ...TIPS.map(([minLv, langId], i) => ({ speakId: 301 + i, type: 2, minLv, maxLv: TOP, langId })),
  ],
};

export default prompts;
