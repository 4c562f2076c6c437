import { expect, test, vi } from 'vitest';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { useGame } from '../quietGame';
import { entrances } from './entrances';
import { staleButtons } from './loseAnswers';

useGame();

test('without the update after a reconnect, the test finds the old price of a crystal', async () => {
  vi.spyOn(ScreenUpdate, 'start').mockReturnValue();
  const faults = await staleButtons(entrances().find(({ name }) => name === 'CrystalUpgradeView')!);
  expect(faults[0]).toMatch(/btn_up \(onHeroCristaUp\): .*lbl_/);
});
