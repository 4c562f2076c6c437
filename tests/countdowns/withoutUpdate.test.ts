import { expect, test, vi } from 'vitest';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { entrances } from '../lostAnswers/entrances';
import { useGame } from '../quietGame';
import { frozenCountdowns } from './passCountdowns';

useGame();

test('without the update at the end of a countdown, the test finds the frozen phases of the cross-server arena', async () => {
  vi.spyOn(ScreenUpdate, 'afterCountdown').mockReturnValue();
  const faults = await frozenCountdowns(entrances().find(({ name }) => name === 'JJCCrossMainView')!);
  expect(faults.join()).toMatch(/panel_diamond\/lbl_time after .*距结束.*已结束/);
});
