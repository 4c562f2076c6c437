import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { gold } from '../../tables/give';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keepDaily } from '../time/periodic';

/** Rewarded tip readings per day. */
const PAID = 5;
const GIFT = [gold(2000)];

const readerOf = keepDaily('prompts', () => ({ gifts: 0 }));

const prompts: Feature = {
  answers: {
    [ProtoDef.onPromptAwardReq]: player => {
      const reader = readerOf(player);
      if (reader.gifts < PAID) {
        reader.gifts++;
        reward(player, RewardType.FunTips, GIFT);
      }
      return {};
    },
  },
};

export default prompts;
