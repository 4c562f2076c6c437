import { beforeEach, expect, test } from 'vitest';
import { GameConst } from '#client/GameConst';
import { storage } from '#engine';
import { ports } from '../ports';
import { LocalData } from './LocalData';
import { LocalSaveData } from './LocalSaveData';
import { TimeUtils } from './TimeUtils';

const onDay = (day: string): void => TimeUtils.sync(new Date(`${day}T12:00:00`).getTime());

beforeEach(() => {
  for (const key of ['limitData', 'roleData-7', 'list']) storage.remove(key);
  onDay('2024-01-31');
  ports.role = { rid: 11 };
  GameConst.serverId = 7;
});

test('a counter holds for its day; a new day drops the old counters of that role only', () => {
  ports.role = { rid: 12 };
  LocalSaveData.setDayLimit('a');
  ports.role = { rid: 11 };
  LocalSaveData.setDayLimit('a', 3);
  LocalSaveData.setDayLimit('a');
  LocalSaveData.setDayLimit('b');
  expect([LocalSaveData.getDayLimit('a'), LocalSaveData.getDayLimit('b')]).toEqual([4, 1]);
  onDay('2024-02-01');
  expect(LocalSaveData.getDayLimit('a')).toBe(0);
  LocalSaveData.setDayLimit('b', 3);
  expect([LocalSaveData.getDayLimit('a', 20240131), LocalSaveData.getDayLimit('b')]).toEqual([0, 3]);
  expect(LocalSaveData.getDayLimit('a', 20240131, 12)).toBe(1);
});

test('values belong to the role on its server; what is not JSON reads as empty', () => {
  LocalSaveData.setItem('AD1801', [1, 2]);
  LocalSaveData.setItem('off', false);
  expect([LocalSaveData.getItem('AD1801'), LocalSaveData.getItem('off')]).toEqual([[1, 2], undefined]);
  ports.role = { rid: 12 };
  expect(LocalSaveData.getItem('AD1801')).toBeUndefined();
  storage.set('roleData-7', '{broken');
  LocalSaveData.setItem('x', 1);
  expect(LocalSaveData.getItem('x')).toBe(1);
});

test('a list with a date holds for its day', () => {
  LocalData.setTimeHeadValue('list', 'a&b&b');
  expect([LocalData.removeTimeHeadValue('list', 'b'), LocalData.getData('list')]).toEqual([true, '20240131|a&b']);
  expect(LocalData.getTimeHeadValue('list')).toEqual(['a', 'b']);
  onDay('2024-02-01');
  expect([LocalData.getTimeHeadValue('list'), LocalData.getData('list')]).toEqual([[], '20240201']);
  expect(LocalData.removeTimeHeadValue('list', 'a')).toBe(false);
});
