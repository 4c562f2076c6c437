import { lan, num, nums, text, unread } from './forms';

/** Chat, quizzes, mail. */
export const social = {
  LimAnsCfg: {
    id: num,
    type: num,
    topic: text,
    answer1: text,
    answer2: text,
    answer3: text,
    answer4: text,
    realAnswer: text,
  },
  MailCfg: { id: num, title: lan, content: lan, haveRew: num },
  MessageCfg: {
    id: num,
    type: num,
    value: unread,
    channel: unread,
    showLevel: nums,
    content: nums,
    content2: nums,
    priority: num,
    isShow: num,
  },
};
