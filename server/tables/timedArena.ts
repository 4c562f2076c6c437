import { TIMED_COST_ROW } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { FORMATION_SIZE } from '#enums/formation';
import { RankRewardType } from '#enums/ladder';
import { diamonds, gold, prop } from './give';
import { idsOf } from './ids';
import { Item, plainProp } from './items';
import { bandRows } from './ladder';
import { numbered } from './lines';
import { mailRow } from './mail';
import { RANKING_TIME } from './rules';
import { amend, type Seeds } from './seeds';

const id = idsOf('timedArena');

export const TIMED_TICKET = id(1);
/** The parameter of both is the rank. */
export const TIMED_MAILS = { [RankRewardType.Daily]: id(1), [RankRewardType.Season]: id(2) };

const timedArena: Seeds = {
  PropCfg: [
    plainProp({
      id: TIMED_TICKET,
      icon: 'timed_ticket.png',
      quality: 4,
      name: '限时赛门票',
      des: '在限时赛发起一次挑战。',
      buyPrice: diamonds(60),
    }),
  ],
  PvpCostCfg: [{ id: TIMED_COST_ROW, cost: [prop(TIMED_TICKET)] }],
  TimeArenaBoxCfg: [
    { boxId: 1, count: 5, reward: [prop(TIMED_TICKET, 2)] },
    { boxId: 2, count: 10, reward: [prop(Item.ArenaCoin, 400)] },
    { boxId: 3, count: 15, reward: [diamonds(150), gold(150_000)] },
    { boxId: 4, count: 20, reward: [prop(Item.HighTicket, 2), prop(Item.ArenaCoin, 600)] },
  ],
  TimePvpRewardCfg: [...bandRows(RankRewardType.Daily, 0.6), ...bandRows(RankRewardType.Season, 5)],
  MailCfg: [
    mailRow(TIMED_MAILS[RankRewardType.Daily], '限时赛每日奖励', '今天你在限时赛中位列{key:第%s名}，奖励随信附上。'),
    mailRow(
      TIMED_MAILS[RankRewardType.Season],
      '限时赛赛季奖励',
      '本周的限时赛结束了，你的最终排名是{key:第%s名}。奖励随信附上，下周再见！',
    ),
  ],
};

const rules = amend({
  FunctionOpenCfg: [
    {
      functionId: EFuncType.JJC_TIME,
      desBar: '限时赛',
      desCon: numbered(
        `阵容由${FORMATION_SIZE}名主力和${FORMATION_SIZE}名替补组成，主力倒下后，同一位置的替补登场。`,
        `主力满${FORMATION_SIZE}名才能上阵替补，阵型光环只计算主力。`,
        '每天有免费挑战次数，用完后消耗限时赛门票。',
        `每个赛季为期一周，每天${RANKING_TIME}和赛季结束时按排名发放奖励。`,
      ),
    },
  ],
});

export default [timedArena, rules];
