import { MsgTips } from '#app/components/pop/MsgTips';
import { ChargeData, ORDER_LOCK_MS } from '#app/data/ChargeData';
import { RoleData } from '#app/data/RoleData';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { type ChargeDot, DotPlatformUtils, EDotTriggerType, EPayDotType } from '#client/net/DotPlatformUtils';
import { PlatformUtils } from '#client/net/PlatformUtils';
import { alog, sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import type { Loose, OrderReply } from '#formats/platform';
import { AUtils } from './AUtils';

const ACCEPTED = 200;
const NEEDS_NAME = 30001;
/** How long the host's payment may take to cover the game. */
const PAYMENT_OPENS_MS = 1000;

/** An offer's report fields, without the event type and order id. */
type Offer = Omit<ChargeDot, 'type' | 'orderId'>;

/**
 * The payment flow: the platform creates the order, the shell or host collects the money, and the game server delivers
 * the goods.
 */
export class PayUtils {
  /** The platform has not answered the last order yet. It is given up after 5 s. */
  static isOrdering = false;

  /** Orders goods. The row is that of the offer in the table of its function. */
  static callRecharge(
    goodsId: number,
    funId: number,
    extFunId: number,
    actId = 0,
    triggerType = EDotTriggerType.ClickOpen,
  ): void {
    const goods = C.RechargeShopCfg[goodsId];
    if (!goods) {
      sayError('商品不存在', goodsId);
      return;
    }
    const { rid, level, power } = RoleData;
    const order = { goods_id: goodsId, funId, extFunId, actId, rid, level, power };
    const offer = { triggerType, goodsId, money: Math.round(100 * goods.rmb), cfgId: extFunId, funId, actId };
    alog('pay', order);
    PlatformUtils.getPayOrder(order, (answer, failed) => {
      PayUtils.isOrdering = false;
      // The account changed meanwhile: do not pay for the new player.
      if (RoleData.rid !== rid) return;
      PayUtils.callPayOrder(answer);
      if (!failed) PayUtils.orderDot(offer, answer.order_id);
    });
    // The answer never comes inside the call, which may throw.
    PayUtils.isOrdering = true;
    PayUtils.payReport([{ type: EPayDotType.Order, ...offer }]);
  }

  static callPayOrder(answer: OrderReply): void {
    alog('pay order', answer);
    const code = Number(answer.code);
    if (code === ACCEPTED) {
      const lockedSince = TimeUtils.getServerTimeMill() + PAYMENT_OPENS_MS - ORDER_LOCK_MS;
      ChargeData.lastOrderMs = Math.max(ChargeData.lastOrderMs, lockedSince);
      if (SDKUtils.canPay()) SDKUtils.sendPay(paymentOf(answer));
      else MsgTips.tipsError('当前环境不支持支付');
      return;
    }
    sayError('平台创建订单失败', answer);
    if (!answer.data) {
      MsgTips.tipsError('订单创建失败，请稍后重试');
      return;
    }
    const confirmHandler = code === NEEDS_NAME ? PayUtils.realName : undefined;
    R.notifyView(EEvent.Tips, { state: 'oneBtn', content: answer.data, confirmText: '确定', confirmHandler });
  }

  static realName(): void {
    SDKUtils.showRealName();
  }

  static orderDot(offer: Offer, orderId?: Loose): void {
    PayUtils.payReport([{ type: EPayDotType.OrderSuc, ...offer, orderId }]);
  }

  /** Reports offer events to the operator. */
  static payReport(dots: ChargeDot[]): void {
    DotPlatformUtils.chargeDot(dots, RoleData.rid, TimeUtils.getServerTime(), AUtils.uniqueReqId());
  }
}

/** The platform's record for the payment, with what shells and hosts want to know of the player. */
function paymentOf({ ret = {} }: OrderReply): object {
  const { rid, nick, level } = RoleData;
  const { uId: uid, serverName } = GameConst;
  const payment = { ...ret, uid, serverName, roleId: String(rid), roleName: nick, roleLv: level, roleLevel: level };
  const { extension } = ret;
  if (extension === undefined || extension === null) return payment;
  return { ...payment, extension: typeof extension === 'object' ? JSON.stringify(extension) : String(extension) };
}
