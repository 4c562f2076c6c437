import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Order } from '../State';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import { give, prop } from '../tables/give';
import { refusals, VIP_EXP_PER_YUAN } from '../tables/payments';
import { checkOpen } from './functions';
import type { Game } from './Game';
import { canPay, pay, receive, showReward } from './goods';
import { keep, type Player } from './Player';
import { PlayerAction, recordAction } from './playerActions';
import { refuse } from './refuse';

/** What an order names besides its function. */
interface OfferKey {
  /** The offer's row in the table of its function. */
  menuId: number;
  /** 0 outside activities. */
  actId: number;
}

/** An offer as it stands for one player now. */
interface Offer {
  /** The goods that buy it without a coupon. */
  shopIds: readonly number[];
  /** The offer's row, if coupons count for it. */
  coupons?: { disItemId: readonly number[]; disShopId: readonly number[] };
  /** Given at once. */
  goods: readonly GItem[];
  /** By default it follows from the price paid. */
  vipExp?: number;
  rewardType?: RewardType;
  /** The function or activity whose name the payment sheet shows. By default that of the order. */
  soldBy?: number;
  /** Records the purchase in the feature's state. It must not refuse. */
  record(): void;
}

/** What a feature sells for real money. */
export interface Sale {
  /** Refuses what the player cannot buy now, and changes nothing. It runs at the order, and again at the payment. */
  offer(player: Player, key: OfferKey): Offer;
  /** Pushes the state that a purchase has changed. */
  pushState?(player: Player, key: OfferKey): void;
}

interface Receipt extends OfferKey {
  funId: number;
  rewardType: RewardType;
  goods: GItem[];
  /** It has reached the player's device, whose page shows it when it wakes. */
  isReceived?: boolean;
}

/** `rmb` is all that the player has paid; `unseen` what was delivered and not yet confirmed by the client. */
const accountOf = keep('payments', () => ({ rmb: 0, unseen: [] as Receipt[] }));

/** In yuan. */
export const totalPaid = (player: Player): number => accountOf(player).rmb;

/** Refuses an order whose goods are not those of its offer, or whose coupon the player lacks. Changes nothing. */
export function checkOrder(game: Game, order: Order) {
  const player = game.find(Number(order.rid)) ?? refuse(Refusal.BadRequest);
  const shopId = Number(order.goods_id);
  const funId = Number(order.fun_id);
  const key = { menuId: Number(order.menu_id), actId: Number(order.act_id) || 0 };
  const rmb = tables.RechargeShopCfg.get(shopId)?.rmb || refuse(refusals.codes.NoGoods);
  const sale = game.sales.get(funId) ?? refuse(refusals.codes.NoGoods);
  checkOpen(player, funId);
  const offer = sale.offer(player, key);
  const costs = offer.shopIds.includes(shopId) ? [] : [couponFor(player, offer, shopId)];
  return { player, funId, key, rmb, offer, costs };
}

function couponFor(player: Player, { coupons }: Offer, shopId: number): GItem {
  const id = coupons?.disItemId.find((id, i) => coupons.disShopId[i] === shopId && canPay(player, [prop(id)]));
  return prop(id ?? refuse(refusals.codes.WrongPrice));
}

/** Hands over what an order buys, online or not. Refuses, and changes nothing, if the offer no longer stands. */
export function deliverOrder(game: Game, order: Order): void {
  const { player, funId, key, rmb, offer, costs } = checkOrder(game, order);
  const { vipExp = rmb * VIP_EXP_PER_YUAN, rewardType = RewardType.RECHARGE } = offer;
  const receipt: Receipt = { funId, ...key, rewardType, goods: [...offer.goods, give(RoleAttrEnum.Vip, vipExp)] };
  const account = accountOf(player);
  pay(player, costs);
  account.rmb += rmb;
  account.unseen.push(receipt);
  offer.record();
  receive(player, receipt.goods, rewardType);
  game.whenAwake(player, () => {
    showPurchase(player, receipt);
    game.whenAwake(player, () => (receipt.isReceived = true));
  });
  recordAction(player, PlayerAction.Recharge, { amount: rmb, detail: funId });
}

/** After a login the client requests every offer by itself. */
function showPurchase(player: Player, receipt: Receipt, isLogin = false): void {
  const { funId, menuId, actId, rewardType, goods } = receipt;
  if (!isLogin) {
    player.game.sales.get(funId)?.pushState?.(player, { menuId, actId });
    player.push(ProtoDef.UpdFirstChargeResp, { tid: menuId });
  }
  showReward(player, rewardType, goods);
}

/**
 * Shows what was delivered while the client did not listen: the page on a phone had made way for the payment, or the line
 * was dead before the server noticed. After a reconnect the page is still the one that has received the others.
 */
export function showUnseenPurchases(player: Player, isReconnect: boolean): void {
  for (const receipt of accountOf(player).unseen)
    if (!isReconnect || !receipt.isReceived) showPurchase(player, receipt, !isReconnect);
}

/** Call it when the client requests the first charge, as it does at once after each purchase, and after a login. */
export function confirmPurchases(player: Player): void {
  accountOf(player).unseen = [];
}
