import { EActTierState } from '#enums/activity';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { tables } from '../tables';
import { ACTIVITY_MAIL, UNCLAIMED_MAIL } from '../tables/activityRewards';
import { Refusal } from '../tables/errors';
import type { ActivityKind, Running } from './activityKind';
import type { ActivityPeriod } from './activityPeriods';
import { reward } from './goods';
import { sendMail } from './mail';
import type { Player } from './Player';
import { refuse } from './refuse';

interface Tier {
  id: number;
  reward: GItem[];
}

/** The ids of the rows whose reward was given. */
interface Paid {
  paid: number[];
}

export const nonePaid = (): Paid => ({ paid: [] });

/** Empty once its row in `BusActCfg` is gone. What its other rows still owe is mailed nevertheless. */
export const nameOf = ({ activityId }: ActivityPeriod): string => tables.BusActCfg.get(activityId)?.name ?? '';

export function mailPrize(player: Player, activity: ActivityPeriod, awards: readonly GItem[]): void {
  sendMail(player, { tid: ACTIVITY_MAIL, params: [nameOf(activity)], awards });
}

/**
 * Mails what a player has left unclaimed in an event that has ended. Only for those who have paid into it, with money
 * or with their own goods: what is free lapses.
 */
export function mailUnclaimed(player: Player, activity: ActivityPeriod, awards: readonly GItem[]): void {
  if (awards.length) sendMail(player, { tid: UNCLAIMED_MAIL, params: [nameOf(activity)], awards });
}

/** Mails the reward of each of these rows that has not been paid. */
export function mailOnce(player: Player, activity: Running<unknown, Paid>, reached: readonly Tier[]): void {
  for (const { id, reward } of reached.filter(({ id }) => !activity.state.paid.includes(id))) {
    activity.state.paid.push(id);
    mailPrize(player, activity, reward);
  }
}

/** Mails the goals that are reached, and once all are, the overall rows. Returns whether all are. */
export function mailGoals<Row extends Tier>(
  player: Player,
  activity: Running<Row, Paid>,
  rows: readonly Row[],
  { isOverall, isReached }: { isOverall(row: Row): boolean; isReached(row: Row): boolean },
): boolean {
  const goals = rows.filter(row => !isOverall(row));
  const isDone = goals.every(isReached);
  mailOnce(player, activity, [...goals.filter(isReached), ...(isDone ? rows.filter(isOverall) : [])]);
  return isDone;
}

/** The rules of a kind whose rows the player claims one by one. */
export function claimedTiers<Row extends Tier, State extends Paid>(
  kind: ActivityKind<Row, State>,
  isReached: (row: Row, state: State, player: Player) => boolean,
) {
  function stateOf(player: Player, { state }: Running<Row, State>, row: Row): EActTierState {
    if (state.paid.includes(row.id)) return EActTierState.Claimed;
    return isReached(row, state, player) ? EActTierState.Ready : EActTierState.Unreached;
  }

  const readyRows = (player: Player, activity: Running<Row, State>): Row[] =>
    activity.rows.filter(row => stateOf(player, activity, row) === EActTierState.Ready);

  return {
    stateOf,
    /** The kind's red flag. */
    isAnyReady: (player: Player, { activityId }: ActivityPeriod): boolean =>
      readyRows(player, kind.get(player, activityId)).length > 0,
    /** For the `onEnd` of a kind whose rows are paid for. */
    mailRest(player: Player, activity: Running<Row, State>): void {
      const rest = readyRows(player, activity).flatMap(({ reward }) => reward);
      mailUnclaimed(player, activity, rest);
    },
    claim(player: Player, activityId: number, id: number): void {
      const activity = kind.get(player, activityId);
      const row = activity.row(id);
      const state = stateOf(player, activity, row);
      if (state !== EActTierState.Ready)
        refuse(state === EActTierState.Claimed ? Refusal.Received : Refusal.NotReached);
      activity.state.paid.push(id);
      reward(player, RewardType.GET_ITEM, row.reward);
    },
  };
}
