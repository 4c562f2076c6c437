import { afterEach, expect, test, vi } from 'vitest';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { MsgMineDetails } from '#formats/messages/mine';
import { MineData } from './MineData';

const NOW = 1000;
const at = (time: number) => vi.spyOn(TimeUtils, 'getServerTime').mockReturnValue(time);
afterEach(MineData.clear);

test('a map can be exchanged before the first reply, and from its refresh time on', () => {
  at(NOW);
  expect([MineData.getRefreshTime(), MineData.getCanRefreshMap()]).toEqual([-1, true]);
  MineData.setMineUserInfo({ updateMapTime: NOW + 1 } as never);
  expect([MineData.getRefreshTime(), MineData.getCanRefreshMap()]).toEqual([NOW + 1, false]);
  at(NOW + 1);
  expect(MineData.getCanRefreshMap()).toBe(true);
});

test('a listed mine cools down until its time has passed; an unlisted one does not', () => {
  const mines = [{ temId: 7, battleTime: NOW }] as MsgMineDetails[];
  const coolsDown = (time: number) => at(time) && [7, 8].map(temId => MineData.getSIdInBattleCD(temId, mines));
  expect([coolsDown(NOW), coolsDown(NOW + 1)]).toEqual([
    [true, false],
    [false, false],
  ]);
});
