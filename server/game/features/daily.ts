import { DAILY_BATTLE, DAILY_FUNCTION, DAILY_TYPES, DailySetting, DailyType, isDailyType } from '#enums/daily';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf, ResponseOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import type { Feature } from '../feature';
import { fight, monstersOf, sendFight } from '../fight';
import { pay } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { startOfDay } from '../time/calendar';
import { keepDaily } from '../time/periodic';

const REWARD_TYPES: Record<DailyType, RewardType> = {
  [DailyType.Gold]: RewardType.DAILY_GOLD,
  [DailyType.Upgrade]: RewardType.DAILY_UPGRADE,
  [DailyType.Hero]: RewardType.DAILY_HERO,
  [DailyType.Ming]: RewardType.DAILY_MING,
};

/** The ids of the levels ever beaten. */
const beatenOf = keep('dailyBeaten', (): number[] => []);
const todayOf = keepDaily('dailyAttempts', (): Partial<Record<DailyType, { used: number; bought: number }>> => ({}));

function attemptsOf(player: Player, type: DailyType) {
  const today = todayOf(player);
  today[type] ??= { used: 0, bought: 0 };
  return today[type];
}

function infoOf(player: Player, type: DailyType): ResponseOf<ProtoDef.onDailyInfoReq> {
  const { used, bought } = attemptsOf(player, type);
  const buyLimit = tables.VIPCfg.get(roleOf(player).vipLevel)?.dailyDun ?? 0;
  return {
    type,
    num: setting(DailySetting.FreeAttempts) + bought - used,
    buyNum: Math.max(0, buyLimit - bought),
    time: startOfDay(player.game.now, 1),
    killTid: beatenOf(player).filter(id => tables.DailyCfg.get(id)?.type === type),
  };
}

const pushInfo = (player: Player, type: DailyType): void => player.push(ProtoDef.onDailyInfoReq, infoOf(player, type));

const checkType = (type: number): DailyType => (isDailyType(type) ? type : refuse(Refusal.BadRequest));

const isOpen = (player: Player, type: DailyType): boolean =>
  [...tables.DailyCfg.values()].some(row => row.type === type && row.levelLock <= roleOf(player).level);

function buyAttempts(player: Player, type: DailyType, count: number): void {
  if (count < 1) refuse(Refusal.BadRequest);
  if (!isOpen(player, type)) refuse(Refusal.Level);
  if (count > infoOf(player, type).buyNum) refuse(Refusal.Times);
  pay(player, [diamonds(count * setting(DailySetting.AttemptPrice))]);
  attemptsOf(player, type).bought += count;
}

/** Every refusal comes before the first change. A lost fight uses its attempt too. */
function challenge(player: Player, { tid, isBuy }: RequestOf<ProtoDef.onDailyFightReq>): void {
  const level = tables.DailyCfg.get(tid) ?? refuse(Refusal.BadRequest);
  const type = checkType(level.type);
  if (roleOf(player).level < level.levelLock) refuse(Refusal.Level);
  const hasAttempt = infoOf(player, type).num > 0;
  if (!hasAttempt && !isBuy) refuse(Refusal.Times);
  const battle = fight(player, {
    type: DAILY_BATTLE[type],
    formation: FormationType.DAILY_GOLD_COPY_ATK,
    enemy: monstersOf(level.monsterId),
  });

  // A client that has not seen the reset yet offers to pay: it gets the free attempt instead.
  if (!hasAttempt) buyAttempts(player, type, 1);
  attemptsOf(player, type).used++;
  if (battle.isWon && !beatenOf(player).includes(tid)) beatenOf(player).push(tid);
  // The record goes first: the result screen reads it to offer the next fight.
  pushInfo(player, type);
  sendFight(player, battle, [REWARD_TYPES[type], battle.isWon ? level.dropId : []]);
}

export default {
  answers: {
    [ProtoDef.onDailyInfoReq]: (player, { type }) => infoOf(player, checkType(type)),
    [ProtoDef.onDailyFightReq]: (player, request) => {
      challenge(player, request);
      return {};
    },
    [ProtoDef.onDailyBuyReq]: (player, request) => {
      const type = checkType(request.type);
      buyAttempts(player, type, request.count);
      player.push(ProtoDef.onDailyBuyReq, {});
      pushInfo(player, type);
      return null;
    },
  },
  redPoints: Object.fromEntries(
    DAILY_TYPES.map(type => [
      DAILY_FUNCTION[type],
      (player: Player) => isOpen(player, type) && infoOf(player, type).num > 0,
    ]),
  ),
} satisfies Feature;
