import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import type { GItem } from '#formats/records';
import { luckCoins, spirit, stones, tickets } from './activityGoods';
import { diamonds, gold } from './give';
import { afterStage, bright, finishing, guideRows, point, talk } from './guideRows';
import { numbered } from './lines';
import { amend, type Seeds } from './seeds';

/** The lowest and highest level of each set of rewards, and how much larger its amounts are. */
const BANDS = [
  [1, 29, 1],
  [30, 69, 3],
  [70, 999, 8],
];

/** The minutes online since the reward before, and the reward. */
const stagesAt = (size: number): [number, GItem][] => [
  [1, gold(5000 * size)],
  [3, spirit(1000 * size)],
  [5, diamonds(20)],
  [10, stones(30 * size)],
  [15, luckCoins(1)],
  [30, tickets(1)],
];

/** The rewards for a day's videos, in turn. */
export const VIDEO_REWARDS = [diamonds(20), gold(50_000), luckCoins(1), diamonds(30), tickets(1)];

const rewards: Seeds = {
  OnlineRewardsCfg: BANDS.flatMap(([minLevel, maxLevel, size], band) =>
    stagesAt(size).map(([lenRequi, rewards], i) => ({
      id: (band + 1) * 10 + i + 1,
      stage: i + 1,
      minLevel,
      maxLevel,
      lenRequi,
      rewards,
    })),
  ),
};

export default [
  rewards,
  amend({
    FunctionOpenCfg: [
      {
        functionId: EFuncType.OnlineReward,
        desBar: '在线奖励',
        desCon: numbered('在线达到指定时间即可领取奖励，领取后下一份开始计时。', '离线时不计时。', '奖励每周一重置。'),
      },
    ],
  }),
  guideRows('OnlineGift', { sort: 115, ...afterStage(1, 10), end: 20 }, [
    talk(0, '辛苦啦！只要待在沼地，每隔一会儿就有礼物送上门。'),
    finishing(point(5, '第一份已经到了！', GuideModelShow.Left)),
    bright(point(10)),
  ]),
];
