import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { Refusal } from '../tables/errors';
import type { Store } from './feature';
import { keep, type Player } from './Player';
import { PlayerAction, recordAction } from './playerActions';
import { refuse } from './refuse';

export const canPay = (player: Player, costs: readonly GItem[]): boolean =>
  sum(costs).every(({ attr, id, num }) => countOf(player, attr, id) >= num);

/** Takes all costs and pushes the changes, or refuses and takes nothing. Never pass a price from the request. */
export function pay(player: Player, costs: readonly GItem[]): void {
  take(player, costs);
  for (const { attr, id, num } of sum(costs))
    recordAction(player, PlayerAction.Spend, { amount: num, detail: attr, id });
}

/** Like `pay`, for goods that are moved and not spent. */
export function take(player: Player, goods: readonly GItem[]): void {
  if (!canPay(player, goods)) refuse(Refusal.TooPoor);
  for (const [store, own] of byStore(player, goods)) store.take(player, own);
}

/** Goods as a reward shows them. */
export interface Award extends GItem {
  /** The endless tower's result lists these apart. */
  isSpecial?: boolean;
}

/** Adds goods, pushes the changes, then pushes the reward for the client to show according to `type`. */
export function reward(player: Player, type: RewardType, goods: readonly Award[]): void {
  receive(player, goods, type);
  showReward(player, type, goods);
}

/** Adds goods and pushes the changes, without showing a reward. */
export function receive(player: Player, goods: readonly GItem[], type = RewardType.DEFAULT): void {
  for (const [store, own] of byStore(player, goods)) store.add(player, own, type);
}

/** Pushes a reward for the client to show, and adds nothing. `sendRname` is the player who gave it. */
export function showReward(player: Player, type: RewardType, goods: readonly Award[], sendRname?: string): void {
  const awards = [
    ...sum(goods.filter(({ isSpecial }) => !isSpecial)).map(item => ({ item, content: '' })),
    ...sum(goods.filter(({ isSpecial }) => isSpecial)).map(item => ({ item, content: '1' })),
  ].map((award, order) => ({ ...award, order }));
  if (awards.length) player.push(ProtoDef.onAwardShowResp, { type, awards, sendRname });
}

/** Merges equal entries and drops amounts of 0. */
export function sum(goods: readonly GItem[]): GItem[] {
  const found = new Map<string, GItem>();
  for (const { attr, id, num } of goods) {
    if (num < 0) throw new RangeError(`${num} of ${attr}:${id}`);
    const one = found.get(`${attr}:${id}`);
    if (one) one.num += num;
    else if (num) found.set(`${attr}:${id}`, { attr, id, num });
  }
  return [...found.values()];
}

/** Each entry so many times. */
export const multiply = <T extends { num: number }>(entries: readonly T[], by: number): T[] =>
  entries.map(entry => ({ ...entry, num: entry.num * by }));

/** Expands goods that are stored as single items: each id once per item. */
export const oneByOne = (goods: readonly GItem[]): number[] =>
  goods.flatMap(({ id, num }) => Array.from({ length: num }, () => id));

function byStore(player: Player, goods: readonly GItem[]): Map<Store, GItem[]> {
  const stores = new Map<Store, GItem[]>();
  for (const item of sum(goods)) {
    const store = storeOf(player, item.attr);
    stores.set(store, [...(stores.get(store) ?? []), item]);
  }
  return stores;
}

const amountsOf = keep('amounts', (): Record<string, number> => ({}));

function changeAmounts(player: Player, goods: readonly GItem[], sign: number): void {
  const amounts = amountsOf(player);
  for (const { attr, id, num } of goods) amounts[`${attr}:${id}`] = (amounts[`${attr}:${id}`] ?? 0) + sign * num;
}

/** Counts the kinds that no feature has a store for, such as scores. The client keeps no total of these. */
const plainAmounts: Store = {
  count: (player, id, kind) => amountsOf(player)[`${kind}:${id}`] ?? 0,
  add: (player, goods) => changeAmounts(player, goods, 1),
  take: (player, goods) => changeAmounts(player, goods, -1),
};

/** How much a player has of something. */
export const countOf = (player: Player, kind: RoleAttrEnum, id = 0): number =>
  storeOf(player, kind).count(player, id, kind);

function storeOf(player: Player, kind: number): Store {
  if (!(kind in RoleAttrEnum)) throw new Error(`unknown kind of goods: ${kind}`);
  return player.game.stores.get(kind) ?? plainAmounts;
}
