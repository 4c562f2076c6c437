import type { Seeds } from './seeds';

/** The length of the like ranking. Every hero starts with more likes than this. */
export const RANKED_HEROES = 30;

/**
 * The lower bound of each band, and its heat level. The like ranking looks up ranks in this table and a hero's board
 * looks up likes: the low bands serve the ranks, the others the likes.
 */
const HEAT = [
  ...[1, 2, 4, 7, 11, 16, 23].map((rank, i) => [rank, 10 - i]),
  ...[RANKED_HEROES + 1, 50, 100, 200, 350, 500, 700, 1000, 1500].map((likes, i) => [likes, 2 + i]),
];
const MOST_LIKES = 2_000_000_000;

/** What computer players have written before anybody else comes. */
export const SAMPLE_COMMENTS = [
  '从开服用到现在，从来没让我失望过',
  '立绘也太好看了，冲着颜值也要练',
  '练起来以后完全是另一个英雄',
  '凑齐同阵营再上，光环效果翻倍',
  '抽了三十次终于等到你',
  '推图卡关换上就过了，亲测有效',
  '速度一定要堆，先手太重要了',
  '前期过渡够用，后期看阵容',
  '别急着分解，合成的时候会用到',
  '大招动画百看不厌',
  '竞技场遇到就头疼',
  '有没有人分享一下装备搭配？',
  '放在后排安心多了',
  '已经锁定，谁也别想拿去当材料',
];

export const SAMPLE_TOTEM_COMMENTS = [
  '站在队伍身后就很安心',
  '残片先集中喂一只',
  '三十级升阶，多一个被动',
  '重置全额返还，放心试',
  '别忘了在布阵里带上',
  '噩梦地宫掉残片',
  '点它一下会放技能',
  '图腾之心总是不够用',
];

export default {
  // The column names are the wrong way round: `maxRank` is the lower bound.
  HeroRankCfg: HEAT.map(([least, level], i) => ({
    id: i + 1,
    level,
    maxRank: least,
    minRank: (HEAT[i + 1]?.[0] ?? MOST_LIKES) - 1,
  })),
} satisfies Seeds;
