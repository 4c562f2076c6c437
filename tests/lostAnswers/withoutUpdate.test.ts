import { expect, test, vi } from 'vitest';
import { RequestGuard } from '#core/net/RequestGuard';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { useGame } from '../quietGame';
import { entrances } from './entrances';
import { staleButtons } from './loseAnswers';

useGame();

const { whenDone } = RequestGuard;

const faultsOf = async (wanted: string): Promise<string> =>
  (await staleButtons(entrances().find(({ name, isJump }) => !isJump && name === wanted)!)).join();

test('without the update after a reconnect, the test finds the old price of a crystal', async () => {
  vi.spyOn(ScreenUpdate, 'start').mockReturnValue();
  expect(await faultsOf('CrystalUpgradeView')).toMatch(/btn_up \(onHeroCristaUp\): .*lbl_/);
});

test.each([
  ['a choice that is spent', 'filled MingBatchResolve', /btn_resolve .*: .*mingIcon/],
  ['a window that should have closed', 'ItemBuyTips', /btn_sure .*is still open/],
])('while screens forget nothing after a lost answer, it finds %s', async (_, name, fault) => {
  vi.spyOn(RequestGuard, 'whenDone').mockImplementation((id, owner, callback, isSender) =>
    whenDone(id, owner, isLost => isLost || callback(isLost), isSender),
  );
  expect(await faultsOf(name)).toMatch(fault);
});
