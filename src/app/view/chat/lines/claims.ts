import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData, couponOf, templateKindOf } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { RoleData } from '#app/data/RoleData';
import { FriendModel } from '#app/model/FriendModel';
import { ItemModel } from '#app/model/ItemModel';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { ChatTemplateType } from '#enums/chat';
import type { GChatMsg } from '#formats/messages/chat';

// The gifts that chat lines carry: coupons, and shares of a lucky summon.

/** The claim button's pictures. */
export type ClaimLook = 'com_get' | 'com_got' | 'com_oget' | 'com_ogot' | 'com_overTime';

const SHARE_DELAY_MS = 1000;

/** Null for a line without a gift, and for one's own coupon while others can take it. */
export function claimLookOf(msg: GChatMsg): ClaimLook | null {
  switch (templateKindOf(msg)) {
    case ChatTemplateType.SendCoupon: {
      const { code, expiry } = couponOf(msg);
      if (ChatData.gotProp.includes(code)) return 'com_got';
      if (ChatData.isGiftExpired(expiry)) return 'com_overTime';
      return RoleData.checkIsMy(msg.role?.rid ?? 0) ? null : 'com_get';
    }
    case ChatTemplateType.OGift: {
      if (FriendData.recOuQi.has(msg.id ?? 0)) return 'com_ogot';
      const expiry = Number.parseInt(msg.templateFiters?.at(-1)?.split('_')[1] ?? '', 10);
      return expiry < TimeUtils.getServerTime() ? 'com_overTime' : 'com_oget';
    }
    default:
      return null;
  }
}

/** A share is claimed after a delay, which ends with `owner`; taps within it give one request. */
export function claim(msg: GChatMsg, owner: object): void {
  const sender = msg.role?.rid ?? 0;
  if (templateKindOf(msg) === ChatTemplateType.SendCoupon) ItemModel.getSendProp(couponOf(msg).code);
  else if (RoleData.checkIsMy(sender)) MsgTips.tipsError('不能查看自己的分享');
  else timers.once(SHARE_DELAY_MS, owner, FriendModel.RecFriendOuQiReq, [sender, msg.id]);
}
