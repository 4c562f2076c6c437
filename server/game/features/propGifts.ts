import { GiftTarget } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import { tables } from '../../tables';
import { chatRefusals, Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { Channels, groupOf, postAs, segment, template, whisper } from '../chat';
import { checkPartner } from '../chat/rules';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { showReward } from '../goods';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { addGivenProp, stackOf, takeFrom } from './props';

/** A prop that waits in a chat line: for one receiver, or for the first member of a guild who takes it. */
interface Gift {
  propId: number;
  /** In seconds; 0 for never. */
  expiry: number;
  giver: number;
  receiver?: number;
  guild?: number;
}

const { codes } = chatRefusals;

/** By their codes. A gift has a code of its own, since one stack can give several. */
const giftsOf = share('propGifts', (): Record<number, Gift> => ({}));

function receiverOf(giver: Player, rid: number): Player {
  const receiver = checkPartner(giver, rid);
  const isClose =
    giver.game.relations?.areFriends(giver, receiver) || groupOf(giver, 'guild')?.members.includes(receiver);
  return isClose ? receiver : refuse(codes.Stranger);
}

function give(giver: Player, { type, propCode, rid = 0 }: RequestOf<ProtoDef.onSendProp>) {
  if (!(type in GiftTarget)) refuse(Refusal.BadRequest);
  checkOpen(giver, EFuncType.SendCoupon);
  const stack = stackOf(giver, propCode);
  const { propId, overDueTime: expiry } = stack;
  if (!tables.PropCfg.get(propId)?.canSend) refuse(codes.NotGiftable);
  const receiver = type === GiftTarget.Guild ? undefined : receiverOf(giver, rid);
  const guild = receiver ? undefined : (groupOf(giver, 'guild') ?? refuse(Refusal.NoGuild));

  takeFrom(giver, stack, 1);
  const code = giver.game.state.nextId();
  giftsOf(giver.game)[code] = { propId, expiry, giver: giver.rid, receiver: receiver?.rid, guild: guild?.id };
  const coupon = segment.coupon(propId, code, expiry, giver.rid);
  if (receiver) whisper(giver, receiver, template(Template.GiftToPlayer, coupon));
  else postAs(giver, Channels.Guild, template(Template.GiftToGuild, coupon));
  if (receiver?.isComputer) claim(receiver, code);
  return {};
}

function claim(taker: Player, code: number) {
  const { game } = taker;
  const gift = giftsOf(game)[code] ?? refuse(codes.GiftGone);
  if (gift.giver === taker.rid) refuse(codes.OwnGift);
  const isMeant = gift.receiver ? gift.receiver === taker.rid : gift.guild === groupOf(taker, 'guild')?.id;
  if (!isMeant) refuse(Refusal.NoRight);
  if (gift.expiry && gift.expiry <= game.now) refuse(codes.GiftExpired);

  delete giftsOf(game)[code];
  const giver = game.find(gift.giver)!;
  const { nick } = roleOf(giver);
  addGivenProp(taker, gift.propId, gift.expiry, nick);
  showReward(taker, RewardType.ReceivePropReward, [prop(gift.propId)], nick);
  const who = segment.role(taker);
  // With its code, so that nobody else is offered it any more.
  const what = segment.coupon(gift.propId, code, gift.expiry, gift.giver);
  if (gift.receiver) whisper(taker, giver, template(Template.GiftTaken, who, what));
  else postAs(taker, Channels.Guild, template(Template.GiftTakenInGuild, who, segment.role(giver), what));
  return {};
}

export default {
  answers: {
    [ProtoDef.onSendProp]: give,
    [ProtoDef.onGetSendProp]: (player, { propCode }) => claim(player, propCode),
  },
} satisfies Feature;
