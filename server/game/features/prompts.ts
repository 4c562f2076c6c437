import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { gold } from '../../tables/give';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keepDaily } from '../time/periodic';

const GIFTS_A_DAY = 5;
const GIFT = [gold(2000)];

const readerOf = keepDaily('prompts', () => ({ gifts: 0 }));

const prompts: Feature = {
  answers: {
    [ProtoDef.onPromptAwardReq]: player => {
      const reader = readerOf(player);
      if (reader.gifts < GIFTS_A_DAY) {
        reader.gifts++;
        reward(player, RewardType.FunTips, GIFT);
      }
      return {};
    },
  },
};

export default prompts;
