import { EActivityType } from '#enums/activity';
import { LOTTERY_LOG_LENGTH, LotterySetting } from '#enums/activityGames';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RewLog } from '#formats/messages/activityGames';
import { tables } from '../../tables';
import { LOTTERY_PREVIEW } from '../../tables/activityGames';
import { Refusal } from '../../tables/errors';
import { activityKind } from '../activityKind';
import type { Feature } from '../feature';
import { fight, monstersOf, sendReplay, teamOf } from '../fight';
import { pay, reward } from '../goods';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf, setting } from '../setting';
import { drawByWeight, rewardDraws, sampleLog } from '../summonDraws';

/** By the number of draws. */
const DRAWS: Partial<Record<number, { cost: LotterySetting; score: LotterySetting }>> = {
  1: { cost: LotterySetting.CostOnce, score: LotterySetting.ScoreOnce },
  10: { cost: LotterySetting.CostTen, score: LotterySetting.ScoreTen },
};

const lotteries = activityKind(EActivityType.Lottery, 'BusActDrawCfg', () => ({ score: 0 }));
/** By server id, the oldest first. */
const logsOf = share('lotteryLogs', (): Record<number, RewLog[]> => ({}));

function logOf({ game, record: { serverId } }: Player): RewLog[] {
  const logs = logsOf(game);
  logs[serverId] ??= sampleLog(game, [...tables.BusActDrawCfg.values()], serverId);
  return logs[serverId];
}

function announce(player: Player, id: number): void {
  const { game, record } = player;
  const rewLog = { name: roleOf(player).nick, id, time: game.now };
  logsOf(game)[record.serverId] = [...logOf(player), rewLog].slice(-LOTTERY_LOG_LENGTH);
  for (const other of game.everybody(record.serverId))
    if (other.connection && lotteries.running(other).length) other.push(ProtoDef.LotteryLog, { rewLog });
}

export default {
  answers: {
    [ProtoDef.LotteryDrawData]: (player, { activityId }) => ({
      activityId,
      integral: lotteries.get(player, activityId).state.score,
      rewLog: logOf(player),
    }),
    [ProtoDef.LotteryDraw]: (player, { activityId, num }) => {
      const { rows, state } = lotteries.get(player, activityId);
      const { cost, score } = DRAWS[num] ?? refuse(Refusal.BadRequest);
      pay(player, goodsOf(cost));

      const slots = rows.map(row => ({ ...row, weight: Number.parseFloat(row.showWt) }));
      const prizes = Array.from({ length: num }, () => drawByWeight(slots));
      const drawn = prizes.map(({ con, id }) => ({ item: con, rowId: id }));
      rewardDraws(player, RewardType.Lottery, drawn, []);
      for (const { id, tag } of prizes) if (tag) announce(player, id);

      const fullBars = () => Math.floor(state.score / setting(LotterySetting.FullScore));
      const before = fullBars();
      state.score += setting(score);
      if (fullBars() > before) reward(player, RewardType.LotteryExReward, goodsOf(LotterySetting.ScorePrize));
      return { activityId, integral: state.score };
    },
    [ProtoDef.HeroBattlePreview]: (player, { activityId }) => {
      lotteries.get(player, activityId);
      const { cardId, level, enemy } = LOTTERY_PREVIEW;
      const formation = teamOf([player], [{ slot: 1, cardId, level }]);
      sendReplay(player, fight(player, { type: BattleType.ACTIVITY_BOSS, formation, enemy: monstersOf(enemy) }).report);
      return { activityId };
    },
  },
} satisfies Feature;
