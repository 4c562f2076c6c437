import { afterEach, expect, test, vi } from 'vitest';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { LoadResType } from '#enums/battle';
import { BattleResLoad } from './BattleResLoad';

afterEach(() => BattleResLoad.cancel());

test('battle loading reports its total progress, and is ready once, after the last part', () => {
  const updateProgress = vi.spyOn(LoadResView, 'updateProgress').mockReturnValue();
  const ready = vi.fn();
  BattleResLoad.begin(ready);
  for (const part of [LoadResType.UI1, LoadResType.UI2, LoadResType.ModelUnit]) BattleResLoad.setComplete(part);
  BattleResLoad.setCompleteProgress(LoadResType.Eff, 0.5);
  expect([updateProgress.mock.lastCall, ready.mock.calls.length]).toEqual([[87], 0]);
  BattleResLoad.setComplete(LoadResType.Eff);
  BattleResLoad.setComplete(LoadResType.Eff);
  expect(ready).toHaveBeenCalledTimes(1);
});
