import { expect, vi } from 'vitest';
import { ActivityCtrl } from '#app/controllers/ActivityCtrl';
import { ActivityData } from '#app/data/ActivityData';
import { SDKUtils } from '#client/native/SDKUtils';
import type { GItem } from '#formats/records';
import { command } from '../../server/game/commands';
import { mailboxOf } from '../../server/game/mail';
import { ACTIVITY_MAIL } from '../../server/tables/activityRewards';
import * as game from '../quietGame';

/** A row of the test of all kinds. Each other file of this folder has a list of them as its default export. */
export interface KindCase {
  activityId: number;
  /** The class of its page. */
  page: string;
  /** Starts on the open page: advances the activity, claims or buys, and checks what that gave. */
  play(): Promise<void>;
  /** For a page that outlives its activity: checks it after the end. Any other page must be gone then. */
  afterEnd?(): Promise<void>;
}

/** Opens an activity by the console command, and shows its tab. */
export async function showActivity(activityId: number): Promise<void> {
  if (!command(game.me(), `@activity ${activityId}`)) throw new Error('the console is off');
  await game.until(() => ActivityData.getActivityData(activityId) !== null);
  ActivityCtrl.openActViewByActId(activityId);
  await game.see('ActivityMainView');
  await game.pass(600);
}

/** Closes the windows that show rewards and new VIP levels. */
async function closeRewards(): Promise<void> {
  await game.pass(1500);
  for (let i = 0; i < 6 && game.topView() !== 'ActivityMainView'; i++) {
    game.tapAt({ x: 4, y: 4 });
    await game.pass(1500);
  }
}

/** Taps twice, and expects to gain `goods` once. */
export async function expectClaim(target: string, goods: GItem): Promise<void> {
  const before = game.owned(goods);
  await game.doubleTap(target);
  await closeRewards();
  expect(game.owned(goods) - before).toBe(goods.num);
}

/** Taps twice, and pays whatever was ordered. Returns the prices of the orders. */
export async function payFor(target: string): Promise<number[]> {
  const orders: { order_id: string; price: number }[] = [];
  const host = vi.spyOn(SDKUtils, 'sendPay').mockImplementation(order => void orders.push(order as never));
  await game.doubleTap(target);
  await game.pass(1000);
  host.mockRestore();
  for (const { order_id } of orders) await game.settle(order_id);
  await game.pass(2000);
  await closeRewards();
  return orders.map(({ price }) => price);
}

/** What the mails of an activity have brought, a list for each. */
export const mailedBy = (name: string): GItem[][] =>
  mailboxOf(game.me())
    .mails.filter(({ tid, fiters }) => tid === ACTIVITY_MAIL && fiters[0] === name)
    .map(({ awards }) => awards);
