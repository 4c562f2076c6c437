import { ChatType, GiftTarget } from '#enums/chat';
import { COUPONS } from '../../server/tables/coupons';
import { diamonds, prop } from '../../server/tables/give';
import type { Openings } from '.';

const rank = { rid: 1001, rank: 1, head: 10001, level: 112, name: '北境孤星', value: 9, headFrame: 0 };

export default {
  ChatView: () => ({ type: ChatType.World }),
  AnswerResult: () => ({ rightNum: 3, responderNum: 1, items: [diamonds(50)], rightRanks: [rank], responderRanks: [] }),
  SendPropView: () => ({ type: GiftTarget.Guild }),
  SendPropSelPlayer: () => ({ ...prop(COUPONS.diamonds30.id), propCode: 1 }),
} satisfies Openings;
