import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { Refusal } from '../tables/errors';
import { multiply, pay, reward } from './goods';
import type { Player } from './Player';
import { PlayerAction, recordAction } from './playerActions';
import { refuse } from './refuse';

/** The units that a player has bought in a period, by row id. */
export type Bought = Record<number, number>;

/** One unit of a row of an activity that sells or exchanges. */
export interface Offer {
  id: number;
  costs: readonly GItem[];
  rewards: readonly GItem[];
  /** 0 or less is no limit. */
  limit: number;
}

const NO_LIMIT = -1;

/** -1 is no limit. */
export const unitsLeft = (bought: Bought, { id, limit }: Offer): number =>
  limit > 0 ? limit - (bought[id] ?? 0) : NO_LIMIT;

/** Sells `count` units, or refuses and changes nothing. */
export function trade(player: Player, bought: Bought, offer: Offer, count: number): void {
  if (count < 1) refuse(Refusal.BadRequest);
  if (offer.limit > 0 && count > unitsLeft(bought, offer)) refuse(Refusal.SoldOut);
  pay(player, multiply(offer.costs, count));
  bought[offer.id] = (bought[offer.id] ?? 0) + count;
  reward(player, RewardType.GET_ITEM, multiply(offer.rewards, count));
}

/** Sells like `trade`, in an activity's shop: unlike an exchange, this counts as a purchase. */
export function sell(player: Player, bought: Bought, offer: Offer, count: number): void {
  trade(player, bought, offer, count);
  recordAction(player, PlayerAction.Purchase, { amount: count });
}
