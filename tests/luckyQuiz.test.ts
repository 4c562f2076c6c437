import { expect, onTestFinished, test } from 'vitest';
import { ActivityNoticeData } from '#app/data/ActivityNoticeData';
import { LuckyQueData } from '#app/data/LuckyQueData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { mailboxOf } from '../server/game/mail';
import { DAY } from '../server/game/time/calendar';
import { LUCKY_QUIZ_MAIL } from '../server/tables/luckyQuiz';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame();

test('the notice leads into ten questions, and the right answers decide the one mail', async () => {
  const { options } = game.server.game;
  options.hasChatter = true;
  onTestFinished(() => {
    options.hasChatter = false;
  });
  await game.setTime('11:59');
  await game.see('答题倒计时：');
  await game.skipTime(58);
  let right = 0;
  for (let question = 1; question <= 10; question++) {
    await game.see(`(${question}/10)`);
    await game.see(`猜中题数:${right}`);
    await game.tap('answer1');
    await game.tap('answer2');
    await game.see('修改了选项，重新选择了答案 B');
    await game.skipTime(LuckyQueData.data!.endTime - TimeUtils.getServerTime());
    await game.see(new RegExp(`第${question}题的幸运答案`));
    await game.tap('answer3');
    await game.until(() => game.toasts.includes('本题已经截止'));
    if (LuckyQueData.data!.rightAnswer === 2) right++;
  }
  await game.see(new RegExp(`你猜中了${right}题`));
  await game.see(`猜中题数:${right}`);
  expect(mailboxOf(game.me()).mails.filter(({ tid }) => tid === LUCKY_QUIZ_MAIL)).toHaveLength(1);
});

test('a server without chatter opens nothing at noon, and a player online since yesterday can join by the button', async () => {
  await game.skipTime(DAY);
  // The new day's login reward.
  await game.see('SevenLoginView');
  await game.closeViews();
  await game.setTime('11:59');
  await game.skipTime(65);
  await game.pass(2000);
  expect(game.topView()).toBeFalsy();
  await game.tap('幸运问答');
  await game.see('(1/10)', 'LuckyQueMainView');
});

test('a quiz that ends during a lost connection does not go on waiting for its next question', async () => {
  await game.setTime('12:00');
  await game.enterAs();
  await game.closeViews();
  await game.tap('幸运问答');
  await game.see('(1/10)', 'LuckyQueMainView');
  game.server.game.drop();
  await game.setTime('12:30');
  await game.see('当前活动已结束', 'LuckyQueMainView');
  game.takeErrors(CONNECTION_ENDED);
});

test('a window that closes over the quiz does not end it before the last answer counts', async () => {
  await game.skipTime(DAY);
  await game.setTime('12:00');
  await game.enterAs();
  await game.closeViews();
  // The notice came before the quiz.
  LuckyQueData.starTime = TimeUtils.getServerTime();
  await game.tap('幸运问答');
  await game.see('(1/10)', 'LuckyQueMainView');
  await game.setTime('12:05');
  await game.skipTime(55);
  await game.see('(10/10)');
  await game.tap('btn_reward');
  await game.see('LuckyQueRewardView');
  await game.pass(500);
  ViewMgr.history();
  await game.see('0秒', 'LuckyQueMainView');
  await game.see('LuckyQueFinishView');
  expect(game.sees('当前活动已结束', 'LuckyQueMainView')).toBe(true);
});

const question = (currNum: number, endTime: number) => ({ topicId: 1, currNum, endTime, answerIntegral: 0 });

test.each([
  ['between two questions', -100, question(3, -2), true],
  ['after the last question', -360, question(10, -2), false],
  ["with yesterday's last question held", -5, question(10, -86_000), true],
  ["with yesterday's last question held and today's notice missed", -86_400, question(10, -86_000), true],
  ['before the announced start', 30, question(1, 60), false],
])('the quiz opens or stays closed %s', (_, start, data, opens) => {
  const now = TimeUtils.getServerTime();
  ActivityNoticeData.msgActivityNotice = [{ getPath: 130_001, sTime: now - 5, eTime: now + 300 }] as never;
  Object.assign(LuckyQueData, { starTime: now + start, data: { ...data, endTime: now + data.endTime } });
  expect(LuckyQueData.mayOpen()).toBe(opens);
});

test('the last answer gets the remaining share, and without picks there are no shares', () => {
  const sharesOf = (answerNum: number[]) => {
    LuckyQueData.data = { ...question(1, 0), answerNum };
    return LuckyQueData.getRatio();
  };
  expect([sharesOf([1, 2, 0, 0]), sharesOf([0, 0, 0, 0])]).toEqual([[3333, 6666, 0, 1], []]);
});
