import { QuestionType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { GAnswerRank } from '#formats/messages/chat';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Template } from '../../tables/chat';
import { QUIZ_MAIL } from '../../tables/chatQuiz';
import { Channels, postAs, postSystemLine, segment, template } from '../chat';
import { chatRoleOf } from '../chat/post';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { multiply, sum } from '../goods';
import { sendMail } from '../mail';
import { type Player, share } from '../Player';
import { goodsOf, setting } from '../setting';
import { DAY, HOUR, MINUTE, startOfDay } from '../time/calendar';

const COMMAND_DELAY_SECONDS = 10;

const ANNOUNCED_SECONDS = 10 * MINUTE;
/** As long as the longest cool-down of the world channel: everybody gets a try at each question. */
const QUESTION_SECONDS = 30;
/** The seconds of a question at which a computer player answers it. */
const COMPUTER_TURNS = [14, 19, 24];
const RANKED = 20;

interface Score {
  rid: number;
  right: number;
  /** Right answers that were within the quota. */
  rush: number;
  /** Of the last right answer. */
  time: number;
}

interface Quiz {
  start: number;
  /** The current question, from 0; -1 before the start. */
  index: number;
  /** Who has answered it correctly, in order. */
  solvers: number[];
  /** Of everybody who has written during the quiz. */
  scores: Record<number, Score>;
}

/** One quiz for all servers. `lastDaily` is the start of the last scheduled one. */
const stateOf = share('chatQuiz', () => ({ quiz: null as Quiz | null, lastDaily: 0 }));

const durationOf = (): number => setting(Setting.QuizQuestions) * QUESTION_SECONDS;

function dailyStart(now: number): number {
  const [second, minute, hour] = tables.GlobalCfg.get(Setting.QuizSchedule)!.strValue!.split(' ').map(Number);
  return startOfDay(now) + hour * HOUR + minute * MINUTE + second;
}

/** Each day goes on in the table where the day before stopped. */
function questionOf({ start, index }: Quiz): Cfg<'LimAnsCfg'> {
  const rows = [...tables.LimAnsCfg.values()];
  return rows[(Math.floor(start / DAY) * setting(Setting.QuizQuestions) + index) % rows.length];
}

/** A choice is answered by its letter, its words, or both. */
function rightAnswers({ type, answer1, answer2, answer3, realAnswer }: Cfg<'LimAnsCfg'>): string[] {
  return type === QuestionType.Choice
    ? [...realAnswer.split('.'), realAnswer]
    : [answer1, answer2, answer3].filter(Boolean);
}

function pushQuiz(player: Player, quiz: Quiz): void {
  const { start, index, solvers, scores } = quiz;
  if (index < 0) {
    player.push(ProtoDef.onAnswerNotice, { startTime: start });
    return;
  }
  const answer = {
    id: questionOf(quiz).id,
    currNum: index + 1,
    rightNum: scores[player.rid]?.right ?? 0,
    result: solvers.includes(player.rid) ? 1 : 0,
    answerNum: solvers.length,
    endTime: start + (index + 1) * QUESTION_SECONDS,
  };
  player.push(ProtoDef.onOnlineTitleUpdate, { answer });
}

function announceQuiz(game: Game, start: number): void {
  const quiz = { start, index: -1, solvers: [], scores: {} };
  stateOf(game).quiz = quiz;
  for (const player of game.online) pushQuiz(player, quiz);
  game.state.changed();
}

/** Every line of the world channel is an answer while a question is open. */
export function judgeAnswer(player: Player, text: string): void {
  const { game, rid } = player;
  const { quiz } = stateOf(game);
  if (!quiz || quiz.index < 0 || quiz.solvers.includes(rid) || !isOpen(player, EFuncType.ServerAnswer)) return;
  quiz.scores[rid] ??= { rid, right: 0, rush: 0, time: 0 };
  if (!rightAnswers(questionOf(quiz)).includes(text.trim().toUpperCase())) return;

  const score = quiz.scores[rid];
  const answerNum = quiz.solvers.push(rid);
  score.right++;
  score.time = game.nowMs;
  if (answerNum <= setting(Setting.QuizRushWinners)) score.rush++;
  if (answerNum === 1) postSystemLine(player, template(Template.QuizFirst, segment.role(player)), Channels.World);
  for (const listener of game.online)
    listener.push(ProtoDef.onAnswerUpdate, {
      answerNum,
      ...(listener === player && { rightNum: score.right, result: 1 }),
    });
}

function answerAsComputer(game: Game, quiz: Quiz, turn: number): void {
  const computer = game.computers[(quiz.index * (turn + 1) + turn * 4) % 12];
  const text = (quiz.index + turn) % 3 ? rightAnswers(questionOf(quiz))[0] : '这题好难[29]';
  postAs(computer, Channels.World, text);
  judgeAnswer(computer, text);
}

function rankingOf(game: Game, scores: readonly Score[], field: 'right' | 'rush'): GAnswerRank[] {
  const best = scores.filter(score => score[field]).sort((a, b) => b[field] - a[field] || a.time - b.time);
  return best.slice(0, RANKED).map((score, i) => {
    const { rid, nick, level, head, headFrame } = chatRoleOf(game.find(score.rid)!);
    return { rid, name: nick, level, head, headFrame, rank: i + 1, value: score[field] };
  });
}

function finish(game: Game, quiz: Quiz): void {
  stateOf(game).quiz = null;
  const scores = Object.values(quiz.scores);
  const rankings = { rightRanks: rankingOf(game, scores, 'right'), responderRanks: rankingOf(game, scores, 'rush') };
  for (const player of game.online) player.push(ProtoDef.onAnswerOver, {});
  for (const { rid, right, rush } of scores) {
    const player = game.find(rid)!;
    const items = sum([
      ...multiply(goodsOf(Setting.QuizRightReward), right),
      ...multiply(goodsOf(Setting.QuizRushReward), rush),
    ]);
    if (items.length) sendMail(player, { tid: QUIZ_MAIL, params: [right, rush], awards: items });
    player.push(ProtoDef.onChatAnswerRew, { rightNum: right, responderNum: rush, items, ...rankings });
  }
}

function advance(game: Game, quiz: Quiz, now: number): void {
  const elapsed = now - quiz.start;
  const index = Math.floor(elapsed / QUESTION_SECONDS);
  const turn = COMPUTER_TURNS.indexOf(elapsed % QUESTION_SECONDS);
  if (elapsed >= durationOf()) finish(game, quiz);
  else if (index > quiz.index) {
    Object.assign(quiz, { index, solvers: [] });
    for (const player of game.online) pushQuiz(player, quiz);
  } else if (turn >= 0 && game.options.hasChatter) answerAsComputer(game, quiz, turn);
  game.state.changed();
}

export default {
  enter(player) {
    const { quiz } = stateOf(player.game);
    if (quiz) pushQuiz(player, quiz);
  },
  tick(game, now) {
    const state = stateOf(game);
    const start = dailyStart(now);
    const isDue = now >= start - ANNOUNCED_SECONDS && now < start + durationOf() && state.lastDaily !== start;
    if (isDue && !state.quiz) {
      state.lastDaily = start;
      announceQuiz(game, start);
    }
    if (state.quiz && now >= state.quiz.start) advance(game, state.quiz, now);
  },
  commands: {
    quiz: withNumbers(({ game }, seconds = COMMAND_DELAY_SECONDS) => announceQuiz(game, game.now + seconds)),
    /** The console's switch: 1 starts a quiz, 0 ends the running one. */
    answer: withNumbers(({ game }, isOn) => {
      const { quiz } = stateOf(game);
      if (isOn) announceQuiz(game, game.now + COMMAND_DELAY_SECONDS);
      else if (quiz) finish(game, quiz);
    }),
  },
} satisfies Feature;
