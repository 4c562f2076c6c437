import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/eventRefusals';
import { LUCKY_QUIZ_MAIL, QUESTION_COUNT } from '../../tables/luckyQuiz';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import type { Game } from '../Game';
import { drawWeighted } from '../gifts';
import { sendMail } from '../mail';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { DAY, startOfDay } from '../time/calendar';

const ANSWERS = [1, 2, 3, 4];
const NOTICE_SECONDS = 60;
/** The lucky answer shows for so long before the next question. */
const REVEAL_SECONDS = 6;

interface Quiz {
  start: number;
  /** Of the current question, from 0. */
  index: number;
  /** By role id. */
  picks: Record<number, number>;
  luckyAnswer?: number;
  /** Right answers, by the role id of everybody who has picked. */
  scores: Record<number, number>;
  /** The role ids of those who have opened the quiz. */
  audience: number[];
}

/** One quiz for all servers. It exists from the moment when somebody opens it. */
const stateOf = share('luckyQuiz', () => ({ quiz: null as Quiz | null }));

/** The calendar's row gives the times, in seconds after midnight. */
const calendarRow = () =>
  [...tables.RegularActCfg.values()].find(({ getPath }) => getPath === Number(EEvent.LuckyQueOpen))!;
const startOn = (now: number): number => startOfDay(now) + calendarRow().starttime;
const questionSeconds = (): number => Math.floor((calendarRow().endtime - calendarRow().starttime) / QUESTION_COUNT);
const indexAt = (start: number, now: number): number => Math.floor((now - start) / questionSeconds());
const closingOf = ({ start, index }: Quiz): number => start + (index + 1) * questionSeconds() - REVEAL_SECONDS;

const audienceOf = (game: Game, { audience }: Quiz): Player[] => game.findAll(audience);
const countsOf = ({ picks }: Quiz): number[] =>
  ANSWERS.map(answer => Object.values(picks).filter(pick => pick === answer).length);

/** Each day begins at another place of the table. */
function topicOf({ start, index }: Quiz): number {
  const ids = [...tables.LuckyQueCfg.values()].map(({ id }) => id);
  return ids[(Math.floor(start / DAY) * 3 + index) % ids.length];
}

const recordOf = ({ rid }: Player, quiz: Quiz) => ({
  topicId: topicOf(quiz),
  currNum: quiz.index + 1,
  answerNum: countsOf(quiz),
  endTime: closingOf(quiz),
  answer: quiz.picks[rid],
  rightAnswer: quiz.luckyAnswer,
  answerIntegral: quiz.scores[rid] ?? 0,
});

function join(player: Player): Quiz {
  checkOpen(player, EFuncType.LuckyQue);
  const { game, rid } = player;
  const start = startOn(game.now);
  const index = indexAt(start, game.now);
  if (index < 0 || index >= QUESTION_COUNT) refuse(refusals.codes.NoQuiz);
  const state = stateOf(game);
  state.quiz ??= { start, index, picks: {}, scores: {}, audience: [] };
  if (!state.quiz.audience.includes(rid)) state.quiz.audience.push(rid);
  return state.quiz;
}

function pick(player: Player, quiz: Quiz, answer: number): void {
  const before = quiz.picks[player.rid];
  if (before === answer) return;
  quiz.picks[player.rid] = answer;
  quiz.scores[player.rid] ??= 0;
  const news = { nick: roleOf(player).nick, answer, change: before !== undefined };
  for (const each of audienceOf(player.game, quiz)) {
    each.push(ProtoDef.onRefreshTopic, { answerNum: countsOf(quiz) });
    each.push(ProtoDef.onBroadcastRoleAnswerResp_1160007, { answer: [news] });
  }
}

/** The more players have picked an answer, the likelier it is the lucky one. */
function reveal(game: Game, quiz: Quiz): void {
  const counts = countsOf(quiz);
  const answer = drawWeighted(ANSWERS, each => counts[each - 1])!;
  quiz.luckyAnswer = answer;
  for (const [rid, picked] of Object.entries(quiz.picks)) if (picked === answer) quiz.scores[Number(rid)]++;
  for (const player of audienceOf(game, quiz))
    player.push(ProtoDef.onBroadcastAnswerResp_1160004, { topicId: topicOf(quiz), answer });
}

function finish(game: Game, quiz: Quiz): void {
  stateOf(game).quiz = null;
  const scores = Object.values(quiz.scores);
  for (const player of audienceOf(game, quiz)) {
    const rightNum = quiz.scores[player.rid] ?? -1;
    const ratio = Math.floor((10_000 * scores.filter(score => score < rightNum).length) / (scores.length || 1));
    const row = [...tables.LuckyReCfg.values()].find(({ answerNum }) => answerNum === rightNum);
    if (row) sendMail(player, { tid: LUCKY_QUIZ_MAIL, params: [rightNum], awards: row.reward });
    // With the score of the last question.
    player.push(ProtoDef.onTopicQuizInfo, recordOf(player, quiz));
    player.push(ProtoDef.onTopicQuizEndResp_1160005, { rightNum, ratio });
  }
}

function advance(game: Game, quiz: Quiz, now: number): void {
  const anyOf = <T>(pool: readonly T[]): T => drawWeighted(pool, () => 1)!;
  const index = indexAt(quiz.start, now);
  if (now < closingOf(quiz)) pick(anyOf(game.computers), quiz, anyOf(ANSWERS));
  else if (!quiz.luckyAnswer) reveal(game, quiz);
  if (index >= QUESTION_COUNT) finish(game, quiz);
  else if (index > quiz.index) {
    Object.assign(quiz, { index, picks: {}, luckyAnswer: undefined });
    for (const player of audienceOf(game, quiz)) player.push(ProtoDef.onTopicQuizInfo, recordOf(player, quiz));
  }
  game.state.changed();
}

export default {
  answers: {
    [ProtoDef.onTopicQuizInfo]: player => recordOf(player, join(player)),
    [ProtoDef.onChooseAnswerReq_1160003]: (player, { answer }) => {
      if (!ANSWERS.includes(answer)) refuse(Refusal.BadRequest);
      const quiz = join(player);
      if (player.game.now >= closingOf(quiz)) refuse(refusals.codes.AnswerClosed);
      pick(player, quiz, answer);
      return { answer };
    },
  },
  tick(game, now, before) {
    const starTime = startOn(now);
    const noticeTime = starTime - NOTICE_SECONDS;
    // The notice opens a window unasked, so a server that keeps the screen quiet sends none.
    if (game.options.hasChatter && before < noticeTime && noticeTime <= now && now < starTime)
      for (const player of game.everybody()) player.push(ProtoDef.onTopicQuizNoticeResp_1160006, { starTime });
    const { quiz } = stateOf(game);
    if (quiz) advance(game, quiz, now);
  },
  commands: {
    /** Moves the clock: 1 to the next quiz, 2 to the end of it. */
    opentopic: withNumbers(({ game }, step) => {
      const { starttime, endtime } = calendarRow();
      const today = startOfDay(game.now) + (step === 1 ? starttime : endtime);
      game.moveClock(today < game.now ? today + DAY : today);
    }),
  },
} satisfies Feature;
