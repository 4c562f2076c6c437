import { expect, test } from 'vitest';
import { JJCData } from '#app/data/JJCData';
import type { JJCBattleSetView } from '#app/view/jjc/formation/JJCBattleSetView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { isDueToSignUp } from '../server/game/features/crossArena';
import { guideOf } from '../server/game/features/guide';
import { tables } from '../server/tables';
import * as game from './quietGame';

game.useGame({ isNew: true });

const skipGuides = () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.values()].map(({ id }) => id);
};

test('a beginner is guided to the defence editor, and its save puts them on the ladder', async () => {
  skipGuides();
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
  await game.tap('挑战');
  for (let i = 0; i < 5; i++) {
    await game.tap('刷新');
    await game.pass(200);
    expect(JJCData.arenaData?.opponents.at(-1)?.level).toBeLessThanOrEqual(15);
  }
});

async function enterAt(level: number, banner: string): Promise<void> {
  skipGuides();
  await game.setLevel(level);
  await game.enterAs();
  await game.closeViews();
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
  await game.tap(banner);
  await game.pass(1000);
}

test('at level 45 the timed arena asks for a defence, and the first attack starts from it', async () => {
  await enterAt(45, 'box_time');
  await game.tap('JJCBattleSetItem');
  await game.tap('保存');
  await game.see('JJCTimeRankListItemView');
  await game.tap('挑战');
  await game.tap('btn_fight', 'JJCTimeMatchListItemView');
  await game.tap('挑战', 'JJCTimeBattleSetView');
  await game.see('BattleView');
});

test('at level 55 a beginner founds a team, and computer players fill it until it can sign up', async () => {
  await enterAt(55, 'box_team');
  await game.tap('BattleSetItem');
  await game.pass(1000);
  await game.tap('保存');
  await game.tap('组队大厅');
  await game.tap('创建', 'JJCTeamHall');
  await game.tap('创建', 'JJCTeamCreate');
  for (let i = 0; i < 2; i++) {
    await game.see('JJCTeamMyTeam');
    await game.tap('申请');
    await game.tap('btn_accept');
    await game.miss('JJCTeamApply');
  }
  await game.pass(5000);
  await game.tap('报名');
  await game.tap('确定');
  await game.tap('选择对手');
  await game.see('JJCTeamCOListItem');
});

test('at level 50 three heroes are enough to sign up for the cross-server arena', async () => {
  await game.setTime('mon 09:00');
  await enterAt(50, 'box_cross');
  expect(isDueToSignUp(game.me())).toBe(true);
  await game.tap('panel_melee');
  await game.see('JJCBattleSetItem');
  const editor = ViewMgr.view as JJCBattleSetView;
  for (const row of [editor.row_3, editor.row_2, null]) {
    await game.tap(game.findAll('JJCBattleSetItem').find(cell => !game.sees('img_cover', cell))!);
    if (row) await game.dragOnto(editor.row_1.hero1, row.hero1);
  }
  await game.tap('保存');
  await game.see('img_signed');
  expect(isDueToSignUp(game.me())).toBe(false);
});
