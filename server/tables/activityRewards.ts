import { EActivityType, EActRedType, EActRowType } from '#enums/activity';
import { activity } from './activityCalendar';
import { fiveStar, luckCoins, powder, spirit, starCoins, stones, tickets, voidCrystals } from './activityGoods';
import { diamonds, gold } from './give';
import { idsOf } from './ids';
import { mailRow } from './mail';

/** Brings what an activity pays by itself. Its placeholder is the activity's name. */
export const ACTIVITY_MAIL = idsOf('activities')(1);
/** Brings what a player has paid for and not claimed. Its placeholder is the event's name. */
export const UNCLAIMED_MAIL = idsOf('activities')(3);

/** The activity ends after a role's first sixty days. The keenest players are a little above level 100 then. */
const LEVELS = [10, 15, 20, 30, 40, 50, 60, 80, 100];
const CHARGES = [6, 30, 98, 198, 328, 648, 1000, 2000, 5000, 10_000];
const DAYS = [1, 2, 3, 4, 5, 6, 7];
const DEPOSIT = diamonds(1000);

export default [
  {
    MailCfg: [
      mailRow(ACTIVITY_MAIL, '活动奖励', '你在{key:%s}中达成了一个目标，奖励随信附上。'),
      mailRow(UNCLAIMED_MAIL, '活动未领取奖励', '{key:%s}已经结束，你没来得及领取的奖励随信附上。'),
    ],
  },
  activity(6001001, { text: '每天登录，领取一份旅人补给。' }, 'LoadRewardsCfg', [
    { reward: [diamonds(30), gold(20_000), spirit(2000)] },
  ]),
  activity(
    6002001,
    { text: '角色每达到一个等级目标，\n都有钻石和召唤券相赠。' },
    'BluntClassActivitCfg',
    LEVELS.map(level => ({
      level,
      showTips: 1,
      reward: [diamonds(level * 5), tickets(Math.ceil(level / 20)), stones(level * 10)],
    })),
  ),
  activity(
    6205001,
    { text: '活动期间累计登录，天天有礼，\n最后一天更有五星英雄。' },
    'ContinuousLoginCfg',
    DAYS.map(days => ({
      days,
      reward: [days === 7 ? fiveStar('深锚') : tickets(Math.ceil(days / 2)), diamonds(50 * days), gold(30_000 * days)],
    })),
  ),
  activity(
    501,
    {
      text: '营地的篝火为远行的旅人留着，多回来几天，就能领齐这些薄礼。',
      template: { type: EActivityType.ContinuousLogin, showType: 2 },
    },
    'ContinuousLoginCfg',
    [1, 2, 3].map(days => ({ days, reward: [luckCoins(days), diamonds(60 * days), spirit(5000 * days)] })),
  ),
  activity(
    6014001,
    { text: '活动期间累计充值达到指定金额，即可领取对应好礼。', needsPayments: true },
    'BusActTotalChargeCfg',
    CHARGES.map((charge, i) => ({
      charge,
      reward: [
        ...(charge >= 648 ? [fiveStar(i % 2 ? '晴翼' : '月镰')] : []),
        tickets(1 + 2 * i),
        stones(200 * (i + 1)),
        gold(100_000 * (i + 1)),
      ],
    })),
  ),
  activity(
    6105001,
    { text: '每天充值任意金额，累计天数换豪礼。', needsPayments: true },
    'CumulativeRewardCfg',
    [1, 2, 3, 5, 7].map(dayNum => ({
      dayNum,
      reward: [
        ...(dayNum === 7 ? [fiveStar('古橡')] : []),
        tickets(2 * dayNum),
        starCoins(dayNum),
        powder(50 * dayNum),
      ],
    })),
  ),
  activity(
    6013001,
    { text: '当日充值满%s元，\n奖励立即通过邮件送达。', red: EActRedType.LogicAndLogin, needsPayments: true },
    'BusActDayChargeCfg',
    [
      ...DAYS.map(day => ({
        type: EActRowType.Single,
        day,
        charge: day < 4 ? 6 : 30,
        reward: [diamonds(day < 4 ? 60 : 300), day % 2 ? tickets(1 + day) : luckCoins(3 * day), spirit(5000 * day)],
      })),
      { type: EActRowType.Overall, dayNum: 5, reward: [fiveStar('夜枭'), voidCrystals(2), tickets(10)] },
    ],
  ),
  activity(
    6240001,
    { text: '存入钻石，立即如数返还；VIP等级越高，利息越多。', red: EActRedType.LogicAndLogin },
    'DepositCfg',
    [
      { capital: [DEPOSIT], vip: 0, language: '存入后即可领取', reward: [DEPOSIT, gold(100_000)] },
      ...[1, 3, 5, 7, 9].map(vip => ({
        capital: [DEPOSIT],
        vip,
        language: `VIP${vip}级可领取`,
        reward: [diamonds(100 * vip), tickets(vip)],
      })),
    ],
  ),
];
