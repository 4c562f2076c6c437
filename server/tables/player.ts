import { diamonds, gold } from './give';
import { heroes } from './heroes';
import type { Seed, Seeds } from './seeds';

const TOP_LEVEL = 150;
const levels = Array.from({ length: TOP_LEVEL }, (_, i) => i + 1);

/** Every fifth level brings a little more. */
const prizes = (level: number) => [gold(level * 1000), diamonds(level % 5 ? 20 : 100)];

/** A head for each hero, by its first card. */
const firstCards = heroes.HeroCfg!.filter(({ heroId }, i, cards) => heroId !== cards[i - 1]?.heroId);
const heads = firstCards.map(
  ({ cardId }, i): Seed<'CharIconCfg'> => ({
    headId: 10_001 + i,
    type: 1,
    mateId: cardId,
    des: '获得这名英雄后可以使用',
  }),
);

const FRAMES = ['沼地木框', '青叶之环', '蓝潮之环', '紫菀之环', '晨曦之环', '炽焰之环', '群星之环'];

/** Whole names, then the parts that others are made of. */
const NAMES = [
  ['夜读人', '小鹿信使', '墨水收藏家', '沼地旅人', '灯下猫', '折页诗人'],
  ['沉默的', '爱笑的', '迷路的', '发光的', '早起的', '远方的'],
  ['羽毛', '灯笼', '石楠', '狐狸', '船长', '书页'],
  ['骑士', '先生', '小姐', '学徒', '守夜人', '旅客'],
];

export const player: Seeds = {
  RoleUpCfg: levels.map(level => ({ level, exp: level * level * 50 + 100 })),
  RewalevelCfg: levels.slice(1).map(level => ({ level, reWard: prizes(level) })),
  CharIconCfg: heads,
  HeadBoxCfg: FRAMES.map((name, i) => ({
    id: i + 1,
    type: 1,
    time: i < 6 ? -1 : 30,
    head: `K_gh${i + 1}.png`,
    name,
    dsc: i ? '参加活动获得' : '初始头像框',
    order: i + 1,
    isShow: 1,
  })),
  PlayerNameCfg: NAMES.flatMap((names, type) => names.map((con, i) => ({ id: type * 100 + i + 1, type, con }))),
};
