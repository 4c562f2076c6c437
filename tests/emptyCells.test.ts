import { afterEach, expect, test } from 'vitest';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { stage } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { records, type TableName } from '#formats/records';
import { openNamed } from './lostAnswers/entrances';
import * as game from './quietGame';
import { changeRows, rows } from './rows';

game.useGame({ isShared: true });
// With the tables as they were.
afterEach(() => game.enterAs());

/** Empties columns in all rows until the next login. */
function leaveOut(table: TableName, ...columns: string[]): void {
  const empty = columns.map(column => [column, (records[table] as Record<string, unknown>)[column]]);
  changeRows(table, Object.fromEntries(empty));
}

test.each<[what: string, table: TableName, column: string, screen: string]>([
  ['a cell of the dice board without a prize', 'FishRiskRewardCfg', 'reward', 'activity 6222001'],
  ['a task that does not repeat', 'FishRiskTaskCfg', 'progress', 'ActMission6222'],
  ['free goods of the carnival', 'BusActMonthShopCfg', 'cost', 'CrazyShopBuyTips'],
  ['a star-up without a remark', 'HeroUpStarCfg', 'des', 'filled HeroMainView, star-up'],
  ['a coupon without a description', 'PropCfg', 'des', 'CouponTips'],
  ['a frame that needs no winning', 'HeadBoxCfg', 'dsc', 'HeadBorder'],
])('operators may have %s', async (_, table, column, screen) => {
  leaveOut(table, column);
  expect(await openNamed(screen)).toBeDefined();
  expect(game.texts(stage).filter(text => /NaN|undefined|Not Exist/.test(text))).toEqual([]);
});

test('a hero can be composed of fewer materials', async () => {
  leaveOut('HeroComCfg', 'needCard3', 'needCard4');
  R.notifyView(EEvent.HeroComView, { cardId: 1460106 });
  await game.pass(1500);
  await game.tap('合成');
  expect(game.sent(ProtoDef.onHeroCompose)).toMatchObject([{ heroIds: [expect.anything()] }]);
});

test('heroes can be swapped without the one whose costs are shown first', async () => {
  rows('HeroSExCfg', ...rowsOf(C.HeroSExCfg).slice(-1));
  expect(await openNamed('HeroChangeView')).toBeDefined();
});
