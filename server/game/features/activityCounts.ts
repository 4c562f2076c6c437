import { EActRowType, EExpedRowType, EIntegralType, EActivityType as Kind } from '#enums/activity';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import { type ActivityKind, activityKind } from '../activityKind';
import { mailGoals, mailOnce, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import type { Player } from '../Player';
import { type ActionRecord, PlayerAction } from '../playerActions';

const wishes = activityKind(Kind.Rotary, 'RotaryActCfg', () => ({ ...nonePaid(), vowNum: 0 }));

function countWishes(player: Player, amount: number): void {
  for (const activity of wishes.running(player)) {
    const { rows, state } = activity;
    state.vowNum += amount;
    mailOnce(
      player,
      activity,
      rows.filter(({ vowNum }) => state.vowNum >= vowNum),
    );
  }
}

/** `counts` holds each goal's progress by row id. */
const noProgress = () => ({ ...nonePaid(), counts: {} as Record<number, number | undefined> });

interface GoalRules<Row> {
  isOverall(row: Row): boolean;
  needOf(row: Row): number;
  countsFor(row: Row, action: ActionRecord): boolean;
}

/** A kind with a counter for each goal, and an overall row. All are paid by mail. */
function goals<Row extends { id: number; reward: GItem[] }>(
  kind: ActivityKind<Row, ReturnType<typeof noProgress>>,
  { isOverall, needOf, countsFor }: GoalRules<Row>,
) {
  return {
    /** Every row with its count. */
    progress(player: Player, activityId: number): (Row & { count: number })[] {
      const { rows, state } = kind.get(player, activityId);
      return rows.map(row => ({ ...row, count: state.counts[row.id] ?? 0 }));
    },
    count(player: Player, action: ActionRecord): void {
      for (const activity of kind.running(player)) {
        const { counts } = activity.state;
        for (const row of activity.rows)
          if (!isOverall(row) && countsFor(row, action)) counts[row.id] = (counts[row.id] ?? 0) + action.amount;
        mailGoals(player, activity, activity.rows, {
          isOverall,
          isReached: row => (counts[row.id] ?? 0) >= needOf(row),
        });
      }
    },
  };
}

const bounties = goals(activityKind(Kind.RewardOffer, 'BusActOfferCfg', noProgress), {
  isOverall: ({ type }) => type === EActRowType.Overall,
  needOf: ({ need: [, count] }) => count,
  countsFor: ({ need: [star] }, { detail }) => detail === star,
});

const expedition = goals(activityKind(Kind.Expedition, 'ExpedActCfg', noProgress), {
  isOverall: ({ type }) => type === EExpedRowType.Overall,
  needOf: ({ CusNum }) => CusNum,
  countsFor: ({ diffi, cpNum }, { detail, id }) => detail === diffi && id === cpNum,
});

/** A fight of these kinds gives a point, and its victory another. */
const SCORED_FIGHTS: Record<number, BattleType> = {
  [EIntegralType.BRAIntegral]: BattleType.ARENA_DEFENCE1,
  [EIntegralType.DLDIntegral]: BattleType.ARENA_TIME,
  [EIntegralType.MINEIntegral]: BattleType.MINE_WAR,
};

const points = goals(activityKind(Kind.IntegralActivity, 'BraManIntelCfg', noProgress), {
  isOverall: ({ type }) => type === EIntegralType.CompleteAll,
  needOf: ({ integ }) => integ,
  countsFor: ({ type }, { detail }) => detail === SCORED_FIGHTS[type],
});

export default {
  answers: {
    [ProtoDef.VowActiDataReq]: (player, { activityId }) => {
      const { rows, state } = wishes.get(player, activityId);
      const next = rows.find(({ vowNum }) => state.vowNum < vowNum) ?? rows.at(-1)!;
      return { turn: next.turn, vowNum: state.vowNum };
    },
    [ProtoDef.PubRewardResp]: (player, { activityId }) => ({
      activityId,
      cells: bounties.progress(player, activityId).map(({ id, count }) => ({ id, times: count })),
    }),
    [ProtoDef.ExpeditionInfoReq]: (player, { aid }) => ({
      infos: expedition.progress(player, aid).filter(({ type }) => type === EExpedRowType.Stage),
    }),
    [ProtoDef.IntegralInfoReq]: (player, { aid }) => ({
      infos: points
        .progress(player, aid)
        .map(({ type, oreQuality, count }) => ({ type, grade: oreQuality, point: count })),
    }),
  },
  onAction(player, action) {
    if (action.kind === PlayerAction.Wish) countWishes(player, action.amount);
    else if (action.kind === PlayerAction.Bounty) bounties.count(player, action);
    else if (action.kind === PlayerAction.ExpeditionStage) expedition.count(player, action);
    else if (action.kind === PlayerAction.Fight || action.kind === PlayerAction.Win) points.count(player, action);
  },
} satisfies Feature;
