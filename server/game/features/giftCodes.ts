import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { Refusal } from '../../tables/errors';
import { diamonds, gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep } from '../Player';
import { refuse } from '../refuse';

const GIFTS = new Map<string, GItem[]>([
  ['QUILLMOOR', [diamonds(500), gold(100_000)]],
  ['HEATHER', [prop(Item.HighTicket, 10)]],
]);

const redeemedOf = keep('giftCodes', (): string[] => []);

const giftCodes: Feature = {
  answers: {
    [ProtoDef.GiftPackConvertResp]: (player, { content }) => {
      const code = content.trim().toUpperCase();
      const gift = GIFTS.get(code) ?? refuse(Refusal.BadCode);
      const redeemed = redeemedOf(player);
      if (redeemed.includes(code)) refuse(Refusal.Received);
      redeemed.push(code);
      reward(player, RewardType.GET_ITEM, gift);
      return {};
    },
  },
};

export default giftCodes;
