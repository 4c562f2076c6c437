import { expect, test, vi } from 'vitest';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { FriendData } from './FriendData';

const NOW = 1_800_000_000;

test.each([
  ['ten seconds', 10, '1820051 1'],
  ['a minute', 60, '1820051 1'],
  ['just over a minute', 61, '1820052 1'],
  ['an hour', 3600, '1820052 60'],
  ['just under two hours', 7199, '1820053 1'],
  ['a day', 86_400, '1820053 24'],
  ['two days', 2 * 86_400, '1820054 2'],
  ['a year', 365 * 86_400, '1820054 30'],
])('who left %s ago', (_, seconds, text) => {
  vi.spyOn(TimeUtils, 'getServerTime').mockReturnValue(NOW);
  vi.spyOn(L, 'getLanFM').mockImplementation((id, ...values) => [id, ...values].join(' '));
  expect(FriendData.getOffLineTime(NOW - seconds)).toBe(text);
});
