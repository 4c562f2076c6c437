import { expect, test } from 'vitest';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import * as game from './quietGame';

game.useGame({ isShared: true });

const showGroup = (groupId: number) => () =>
  R.notifyView(EEvent.GuildMatchRankOpen, { fBattleGroup: { groupId, groupNum: groupId }, isMyGoup: false });

/** Returns what the top view then shows. */
const act = async (step: () => unknown) => {
  await step();
  await game.pass(1000);
  return game.texts(ViewMgr.view!).join('|');
};

// An item's card or the chat leads from a screen to another one of its class. The answers to both reach both.
test.each<[screen: string, open: () => void, change: () => unknown]>([
  ['GuildMatchRankView', showGroup(1), showGroup(2)],
  ['MatrixLog', () => R.notifyView(EEvent.MatrixLog), () => game.tap('普通召唤')],
  ['SuperTaskRankView', () => R.notifyView(EEvent.SuperRank), () => game.tap(game.findAll('render', 'list_tab')[1])],
])('%s shows what it did before another one was open above it', async (screen, open, change) => {
  const first = await act(open);
  const chosen = await act(change);
  expect([game.topView(), chosen !== first]).toEqual([screen, true]);
  await act(open);
  expect(await act(() => ViewMgr.history())).toBe(chosen);
  await game.closeViews();
});

test('the middle one of three may close first', async () => {
  const first = await act(showGroup(1));
  await act(showGroup(2));
  const last = await act(showGroup(3));
  expect(await act(() => ViewMgr.history(ViewMgr.openViews[1]))).toBe(last);
  expect(await act(() => ViewMgr.history())).toBe(first);
});
