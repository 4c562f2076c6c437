import { expect, it } from 'vitest';
import type { ServerRecord } from '#formats/platform';
import { areaName, Dot, serverAreas, stateOf } from './servers';

const server = (id: number, more: Partial<ServerRecord> = {}): ServerRecord => ({
  id: String(id),
  name: `S${id}`,
  host: '',
  port: 0,
  status: '2',
  is_update: '0',
  is_update_msg: '',
  login_status: 1,
  last_login_time: 0,
  ...more,
});

it('groups 45 servers into roles and blocks of twenty, the newest first', () => {
  const list = Array.from({ length: 45 }, (_, i) => server(45 - i));
  Object.assign(list[42], { nick: 'three', last_login_time: '100' });
  Object.assign(list[5], { nick: 'forty', last_login_time: 200 });

  const areas = serverAreas(list, 0);
  const ids = areas.map(area => area.servers.map(({ id }) => Number(id)));
  expect(areas.map(areaName)).toEqual(['我的角色', '41-60服', '21-40服', '1-20服']);
  expect(ids[0]).toEqual([40, 3]);
  expect([ids[1][0], ids[1].at(-1), ids[3][0], ids[3].at(-1)]).toEqual([45, 41, 20, 1]);
  expect(serverAreas(list, 1).map(areaName)).toEqual(['我的角色', '可选区服', '可选区服', '可选区服']);
  expect(serverAreas([], 0).map(areaName)).toEqual(['我的角色']);
});

it.each([
  ['recommended, and under maintenance', { status: 1, is_update: '1' }, '流畅', Dot.Grey, true],
  ['full', { status: '4', is_update: 0 }, '火爆', Dot.Red, undefined],
  ['unknown', { status: 9 }, '流畅', Dot.Green, undefined],
])('shows a server that is %s', (_, facts, text, dot, recommended) => {
  const state = stateOf(server(1, facts));
  expect([state.text, state.dot, state.recommended]).toEqual([text, dot, recommended]);
});
