import { BracketReward } from '#enums/arenas';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import type { Seeds } from './seeds';

const id = idsOf('crossArena');

/** The parameter is the points, the group, or the place. */
export const CROSS_MAILS = { Melee: id(1), Promotion: id(2), Diamond: id(3), King: id(4) };

export const crossRefusals = defineRefusals('crossArena', {
  LevelTooLow: '等级不足，还不能报名',
  SignUpOver: '报名已经结束',
  NotSignedUp: '你没有报名本届跨服赛',
  NoMelee: '当前不在乱斗时间',
  NoOpponent: '对手已经变化，请重新选择',
});

/** The lowest points of each band, and its diamonds. */
const POINT_BANDS = [
  [2400, 400],
  [2100, 300],
  [1800, 220],
  [1500, 150],
  [0, 100],
];

const PLACES = [
  [1, '冠军'],
  [2, '亚军'],
  [4, '四强'],
  [8, '八强'],
] as const;
export const PLACE_NAMES: ReadonlyMap<number, string> = new Map(PLACES);

const prize = (amount: number) => [diamonds(amount), prop(Item.ArenaCoin, 3 * amount), gold(1000 * amount)];

const crossArena: Seeds = {
  // Read only for the local notification. The server's own schedule is in game/arena/cross/season.ts.
  ArenaSeasonCfg: [{ id: 1, beginCron: '0 0 0 ? * MON' }],
  ArenaCrossRewardCfg: POINT_BANDS.map(([minPoint, amount], i) => {
    const maxPoint = i ? POINT_BANDS[i - 1][0] - 1 : 999_999;
    const wordId = i ? `${minPoint} - ${maxPoint}分` : `${minPoint}分以上`;
    return { id: i + 1, minPoint, maxPoint, reward: prize(amount), mailId: CROSS_MAILS.Melee, wordId };
  }),
  ArenaTypeRewardCfg: [
    ...PLACES.slice(0, 3).map(([subType, name], i) => ({
      id: 1 + i,
      type: BracketReward.Diamond,
      subType,
      reward: prize(400 - 100 * i),
      mailId: CROSS_MAILS.Diamond,
      wordId: `钻石赛${name}`,
    })),
    {
      id: 4,
      type: BracketReward.Promotion,
      subType: 8,
      reward: [prop(Item.ArenaCoin, 300), prop(Item.ArenaTicket, 3)],
      mailId: CROSS_MAILS.Promotion,
      wordId: '晋级钻石赛',
    },
    ...PLACES.map(([subType, name], i) => ({
      id: 11 + i,
      type: BracketReward.King,
      subType,
      reward: [prop(Item.HighTicket, 10 - 2 * i), diamonds(1200 - 250 * i), prop(Item.ArenaCoin, 3600 - 750 * i)],
      mailId: CROSS_MAILS.King,
      wordId: `王者赛${name}`,
    })),
  ],
  MailCfg: [
    mailRow(CROSS_MAILS.Melee, '跨服赛乱斗奖励', '本届乱斗结束了，你获得了{key:%s积分}，奖励随信附上。'),
    mailRow(CROSS_MAILS.Promotion, '晋级钻石赛', '恭喜晋级！你被分在钻石赛{key:第%s组}，比赛将自动进行。'),
    mailRow(CROSS_MAILS.Diamond, '钻石赛奖励', '钻石赛结束了，你的小组成绩是{key:%s}，奖励随信附上。'),
    mailRow(CROSS_MAILS.King, '王者赛奖励', '王者赛落幕，你的最终成绩是{key:%s}，奖励随信附上！'),
  ],
};

export default [crossArena, crossRefusals.seeds];
