import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { gold } from '../../tables/give';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep } from '../Player';

/** Reading tips pays so often a day. */
const PAID = 5;
const GIFT = [gold(2000)];

const readerOf = keep('prompts', () => ({ day: '', gifts: 0 }));

export const prompts: Feature = {
  answers: {
    [ProtoDef.onPromptAwardReq]: player => {
      const reader = readerOf(player);
      const day = new Date().toDateString();
      if (reader.day !== day) Object.assign(reader, { day, gifts: 0 });
      if (reader.gifts < PAID) {
        reader.gifts++;
        reward(player, RewardType.FunTips, GIFT);
      }
      return {};
    },
  },
};
