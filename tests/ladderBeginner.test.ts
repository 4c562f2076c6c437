import { expect, test } from 'vitest';
import { JJCData } from '#app/data/JJCData';
import { GuideId } from '#enums/guide';
import { guideOf } from '../server/game/features/guide';
import { tables } from '../server/tables';
import * as game from './quietGame';

game.useGame({ isNew: true });

test('a beginner is guided to the defence editor, and its save puts them on the ladder', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.values()].map(({ id }) => id);
  await game.setLevel(15);
  await game.resetGuide(GuideId.JJC);
  await game.followGuide(GuideId.JJC);
  await game.see('英雄防守');
  expect(JJCData.arenaData?.rank).toBe(0);
  await game.tap('BattleSetItem');
  await game.pass(1000);
  await game.tap('保存');
  await game.see('JJCArenaRankListItemView2');
  expect(JJCData.arenaData?.rank).toBeGreaterThan(50);
  expect([JJCData.arenaData?.opponents.length, game.sees('JJCMainView')]).toEqual([4, false]);
});
