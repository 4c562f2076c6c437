/** The lucky quiz. Answers are numbered 1 to 4. */
import { ProtoDef } from '#enums/ProtoDef';
import { type Described, messages, record, type Shape } from './describe';

/** A player's pick; `change` when it replaces an earlier one. */
export const GTopicAnswer = record('GTopicAnswer', { nick: [1, 'string'], answer: [2, 'int32'], change: [3, 'bool'] });
export type GTopicAnswer = Shape<typeof GTopicAnswer>;

const luckyQuiz = messages({
  /** The reply is also pushed for each question. */
  [ProtoDef.onTopicQuizInfo]: {
    request: {},
    response: {
      topicId: [1, 'int32'],
      /** The question's number, from 1. */
      currNum: [2, 'int32'],
      /** How many players have picked each answer. */
      answerNum: [3, 'int32', 'list'],
      endTime: [4, 'int32'],
      answer: [5, 'int32', 'optional'],
      rightAnswer: [6, 'int32', 'optional'],
      answerIntegral: [7, 'int32'],
    },
  },
  [ProtoDef.onRefreshTopic]: { response: { answerNum: [1, 'int32', 'list'] } },
  [ProtoDef.onChooseAnswerReq_1160003]: { request: { answer: [1, 'int32'] }, response: { answer: [1, 'int32'] } },
  /** The lucky answer. */
  [ProtoDef.onBroadcastAnswerResp_1160004]: { response: { topicId: [1, 'int32'], answer: [2, 'int32'] } },
  /** `rightNum` is -1 for a player who only watched. `ratio` is the share of players beaten, in ten-thousandths. */
  [ProtoDef.onTopicQuizEndResp_1160005]: { response: { rightNum: [1, 'int32'], ratio: [2, 'int32'] } },
  [ProtoDef.onTopicQuizNoticeResp_1160006]: { response: { starTime: [1, 'int32'] } },
  [ProtoDef.onBroadcastRoleAnswerResp_1160007]: { response: { answer: [1, GTopicAnswer, 'list'] } },
});
export default luckyQuiz;

declare module '../messages' {
  interface Messages extends Described<typeof luckyQuiz> {}
}
