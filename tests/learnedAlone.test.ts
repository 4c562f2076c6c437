import { expect, test } from 'vitest';
import { GuideData } from '#app/data/GuideData';
import { TowerModel } from '#app/model/TowerModel';
import { GuideControll } from '#app/view/guide/GuideControll';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { guideOf } from '../server/game/features/guide';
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
