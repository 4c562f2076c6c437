import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { log } from '#engine';
import { transports } from '#engine/net/transports';
import { GameConst } from '../GameConst';
import { ALocalData } from '../tools/ALocalData';
import { HttpClient } from './HttpClient';
import { PlatformUtils } from './PlatformUtils';

/** The last request, and a way to answer it. */
let asked: URL;
let answer: (text: string | null) => void;
const { request: exchange } = transports;
beforeEach(() => {
  transports.request = (request, outcome) => {
    asked = new URL(request.url);
    answer = text => (text === null ? outcome.fail('gone') : outcome.end(new TextEncoder().encode(text).buffer));
    return () => {};
  };
  GameConst.platformHost = 'http://platform.test';
  ALocalData.m_sOpenId = 'ann';
});
afterEach(() => {
  transports.request = exchange;
  GameConst.platformOther = undefined;
});

const query = (): [string, string][] => [...asked.searchParams];
const order = { goods_id: 1, funId: 2, extFunId: 3, actId: 0, rid: 5, level: 6, power: 7 };

it("replaces the standard fields by the host's device information", () => {
  GameConst.platformOther = { system: 'iOS 13.1 b', path: '{"a b":"c d&e=f"}', level: 20, note: '' };
  PlatformUtils.userLogin(() => {});
  expect(
    query()
      .map(([name]) => name)
      .slice(-5),
  ).toEqual(['system', 'path', 'level', 'note', 'action']);
  expect(Object.fromEntries(query())).toMatchObject({
    open_id: 'ann',
    system: 'iOS13.1 b',
    path: '{"ab":"c d&e=f"}',
    level: '20',
    action: 'user.login',
  });

  PlatformUtils.getPayOrder(order, () => {});
  expect(query()[0]).toEqual(['action', 'pay.order']);
  expect(Object.fromEntries(query())).toMatchObject({ system: 'iOS 13.1 b', menu_id: '3', level: '20' });
});

it('sends missing values as empty texts', () => {
  PlatformUtils.getPayOrder(order, () => {});
  expect(Object.fromEntries(query())).toMatchObject({ extra: '', act_id: '0' });
});

it.each([
  ['a reply', '{"code":200}', [{ code: 200 }, false]],
  ['no reply', null, [{}, true]],
  ['half a reply', '{"code":2', [{}, true]],
  ['a reply without fields', 'null', [{}, true]],
])('calls back once with %s', (_, text, outcome) => {
  const logged = vi.spyOn(log, 'error').mockImplementation(() => {});
  const replies: unknown[] = [];
  PlatformUtils.getNoticeList(2, (...args) => replies.push(args));
  answer(text);
  answer(text);
  expect(replies).toEqual([outcome]);
  logged.mockRestore();
});

it('returns a text response without parsing it', () => {
  const replies: unknown[] = [];
  HttpClient.serverUrl = 'http://report.test/path';
  HttpClient.get(reply => replies.push(reply), null, '', 'TEXT');
  expect(asked.href).toBe('http://report.test/path');
  answer('{"ok":1}');
  expect(replies).toEqual(['{"ok":1}']);
});
