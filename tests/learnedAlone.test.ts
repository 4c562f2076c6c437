import { expect, test } from 'vitest';
import { GuideData } from '#app/data/GuideData';
import { TowerModel } from '#app/model/TowerModel';
import { GuideControll } from '#app/view/guide/GuideControll';
import { DAILY_TYPES } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { DAILY_ROAD_FIGHTS } from '#enums/trials';
import { guideOf } from '../server/game/features/guide';
import { startOfDay } from '../server/game/time/calendar';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

/** The player has never met the guide, and it has not been looked for since. */
function forget(id: GuideId): void {
  const progress = guideOf(game.me());
  progress.largeGuide = progress.largeGuide.filter(guide => guide !== id);
  GuideData.clear();
  GuideData.initData(progress.largeGuide, progress.smallGuide);
}

test('a guild member is not taught to look for a guild', async () => {
  await game.resetGuide(GuideId.Guild);
  await game.pass(5000);
  expect([GuideControll.isGuiding, guideOf(game.me()).largeGuide]).toEqual([
    false,
    expect.arrayContaining([GuideId.Guild]),
  ]);
});

test.each<[GuideId, string, () => Promise<unknown>]>([
  [
    GuideId.Tower,
    'fought in the tower',
    async () => {
      TowerModel.towerFight();
      await game.skipBattle();
    },
  ],
  [GuideId.PSP, 'read the advice on growing stronger', () => game.openFunction(EFuncType.Stronger)],
])('lesson %i still comes to a player who has %s alone', async (lesson, _, act) => {
  await game.setLevel(40);
  forget(lesson);
  await act();
  await game.closeViews();
  GuideControll.checkGuide();
  expect((await game.followGuide(lesson)).at(-1)).toBe(game.lastStepOf(lesson));
});

const today = (value: unknown) => ({ period: startOfDay(game.server.game.now), value });

test.each<[GuideId, number, string, () => object]>([
  [
    GuideId.DailyFB,
    17,
    'DailyMainView',
    () => ({
      dailyAttempts: today(Object.fromEntries(DAILY_TYPES.map(type => [type, { used: 2, bought: 0 }]))),
      dailyBeaten: [101],
    }),
  ],
  [GuideId.Tower, 20, 'TowerMainView', () => ({ tower: { cleared: 3, claimed: [], energy: 0, recoverTime: 0 } })],
  [GuideId.TeamTask, 37, 'SuperTeamTaskView', () => ({ campTrialDay: today({ bought: 0, isSupplied: true }) })],
  [GuideId.JobTask, 53, 'SuperTaskSelectView', () => ({ superTrialFights: today({ fought: DAILY_ROAD_FIGHTS }) })],
])('lesson %i leads a player of level %i, whose attempts are used up, no further than %s', async (...row) => {
  const [lesson, level, view, usedUp] = row;
  await game.setLevel(level);
  await game.setGoods(diamonds(1000), prop(Item.TrialToken, 0));
  Object.assign(game.me().record.kept, usedUp());
  await game.resetGuide(lesson);
  await game.followGuide(lesson);
  await game.pass(1000);
  expect([game.topView(), game.owned(diamonds(0)), game.toasts]).toEqual([view, 1000, []]);
  expect(guideOf(game.me()).largeGuide).toContain(lesson);
});
