import { EActivityType, EActValueType } from '#enums/activity';
import { BIG_PRIZE, CARD_COUNT, ECardState } from '#enums/activityGames';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { refusals } from '../../tables/activityGames';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { activityKind } from '../activityKind';
import { activitySetting } from '../activitySetting';
import { activityTasks } from '../activityTasks';
import type { Feature } from '../feature';
import { canPay, pay, reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { anyOf } from '../summonDraws';

const tasks = activityTasks('LuckTreasureTaskCfg');
const treasures = activityKind(EActivityType.Act6223, 'LuckTreasureRewardCfg', player => ({
  turn: 1,
  bigPrize: 0,
  wonBigPrizes: [] as number[],
  /** The reward row of each flipped card, by position. */
  flipped: {} as Record<number, number>,
  tasks: tasks.begin(player),
}));

type Treasure = ReturnType<typeof treasures.get>;

const flipCost = (aid: number) => [prop(activitySetting(aid, EActValueType.Param))];

/** A card gets its reward only when it is flipped. */
function hiddenRewards({ rows, state }: Treasure): number[] {
  const shown = Object.values(state.flipped);
  const ofTurn = rows.filter(({ id, type }) => type !== BIG_PRIZE || id === state.bigPrize);
  return ofTurn.map(({ id }) => id).filter(id => !shown.includes(id));
}

function infoOf(player: Player, aid: number) {
  const treasure = treasures.get(player, aid);
  const { turn, bigPrize, wonBigPrizes, flipped } = treasure.state;
  return {
    aid,
    rewards: Object.entries(flipped).map(([id, value2]) => ({ id: Number(id), value: ECardState.Flipped, value2 })),
    selectTid: wonBigPrizes,
    nowTid: bigPrize,
    turn,
    rewardTids: hiddenRewards(treasure),
    removeTids: Object.values(flipped),
  };
}

const taskInfo = (player: Player, aid: number) => ({ aid, tasks: tasks.list(player, treasures.get(player, aid)) });

/** Begins the next turn if this one's big prize is won. Either way all cards lie face down again. */
function choose({ activityId, row, state }: Treasure, tid: number): void {
  const prize = row(tid);
  const turn = state.turn + (state.wonBigPrizes.includes(state.bigPrize) ? 1 : 0);
  if (prize.type !== BIG_PRIZE) refuse(Refusal.BadRequest);
  if (turn > activitySetting(activityId, EActValueType.Turn)) refuse(Refusal.Times);
  if (state.wonBigPrizes.includes(tid)) refuse(Refusal.Received);
  if (!prize.appearTurn.includes(turn)) refuse(Refusal.NotReached);
  Object.assign(state, { turn, bigPrize: tid, flipped: {} });
}

function flip(player: Player, treasure: Treasure, local: number): void {
  const { activityId, row, state } = treasure;
  const hidden = hiddenRewards(treasure);
  if (!state.bigPrize || local < 1 || local > CARD_COUNT) refuse(Refusal.BadRequest);
  if (state.flipped[local] || !hidden.length) refuse(Refusal.Received);
  // The client does not count the keys before the request.
  if (!canPay(player, flipCost(activityId))) refuse(refusals.codes.NoKey);
  pay(player, flipCost(activityId));
  const tid = anyOf(hidden);
  state.flipped[local] = tid;
  if (tid === state.bigPrize) state.wonBigPrizes.push(tid);
  reward(player, RewardType.GET_ITEM, row(tid).reward);
}

export default {
  answers: {
    [ProtoDef.onLuckTreasureInfoReq_1361002]: (player, { aid }) => infoOf(player, aid),
    [ProtoDef.onLuckTreasureSelectReq_1361003]: (player, { aid, tid }) => {
      choose(treasures.get(player, aid), tid);
      player.push(ProtoDef.onLuckTreasureSelectReq_1361003, {});
      player.push(ProtoDef.onLuckTreasureInfoReq_1361002, infoOf(player, aid));
      return null;
    },
    [ProtoDef.onLuckTreasureDrawReq_1361005]: (player, { aid, local }) => {
      flip(player, treasures.get(player, aid), local);
      player.push(ProtoDef.onLuckTreasureDrawReq_1361005, { aid, local });
      player.push(ProtoDef.onLuckTreasureInfoReq_1361002, infoOf(player, aid));
      return null;
    },
    [ProtoDef.onLuckTreasureReq_1361001]: (player, { aid }) => taskInfo(player, aid),
    [ProtoDef.onLuckTreasureTaskRewardReq_1361004]: (player, { aid, tid }) => {
      tasks.claim(player, treasures.get(player, aid), tid);
      return taskInfo(player, aid);
    },
  },
  activityFlags: {
    [EActivityType.Act6223](player, { activityId }) {
      const treasure = treasures.get(player, activityId);
      const { turn, flipped } = treasure.state;
      const hasMoreCards =
        Object.keys(flipped).length < CARD_COUNT || turn < activitySetting(activityId, EActValueType.Turn);
      return tasks.isAnyDone(player, treasure) || (hasMoreCards && canPay(player, flipCost(activityId)));
    },
  },
} satisfies Feature;
