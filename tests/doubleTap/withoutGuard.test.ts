import { expect, test, vi } from 'vitest';
import { RequestGuard } from '#core/net/RequestGuard';
import { allScreens } from '../allScreens';
import { useGame } from '../quietGame';
import { paidTwice } from './tapTwice';

useGame({ isShared: true });

test.each([
  ['ItemBuyTips', 'QuickItemBuy'],
  ['CallNumView', 'UseProp'],
])('with the guard off, the double-tap test finds that %s pays twice', async (screen, request) => {
  vi.spyOn(RequestGuard, 'admit').mockReturnValue(true);
  const faults = await paidTwice(allScreens().find(({ name }) => name === screen)!);
  expect(faults).toEqual([expect.stringMatching(`btn_sure: .*${request}`)]);
});
