import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { GameConst } from '#client/GameConst';
import { DotPlatformUtils } from '#client/net/DotPlatformUtils';
import { clock, files } from '#engine';
import { GCFGType } from '#enums/common';
import { C, rowsOf } from './C';
import { ConfigBuilder } from './ConfigBuilder';
import { ConfigUtils } from './ConfigUtils';
import { followers } from './followers';
import { GameRulesConfig } from './GameRulesConfig';
import { L } from './L';

const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => void errors.mockClear());

/** Delivers an archive, and returns which callbacks ran. */
function arrive(target: ConfigBuilder | L, archive: Uint8Array | null): string {
  let answer = '';
  vi.spyOn(files, 'loadArchive').mockImplementationOnce((_url, _owner, done) => done(archive as never));
  const says = (word: string) => () => {
    answer += word;
  };
  target.loadConfig(says('read'), null, says('failed'));
  clock.tick(50);
  return answer;
}

function load(target: ConfigBuilder | L, entries: Record<string, unknown>): string {
  const bytes = ([name, entry]: [string, unknown]) => [
    name,
    strToU8(typeof entry === 'string' ? entry : JSON.stringify(entry)),
  ];
  return arrive(target, zipSync(Object.fromEntries(Object.entries(entries).map(bytes))));
}
const tables = (entries: Record<string, unknown>) => load(ConfigBuilder.ins, entries);
const table = (name: string, ...data: unknown[]) => ({ name, data });

test('an archive fills the tables; a damaged entry affects no other table', () => {
  const read = tables({
    'a.json': table('SociatyUpCfg', [30, 1, 2, 'surplus'], [4, 1], [100, 1, 1], [4, 7]),
    '/b.json': table('SoundCfg', [1, 1, 'city.mp3']),
    'folder/c.json': table('ErrorCodeCfg', [1, 1]),
    'empty.json': '',
    'broken.json': '{',
    'rowless.json': { name: 'SoundCfg' },
    'unknown.json': table('__proto__', ['polluted', 1]),
    'd.json': table('RoleUpCfg', [1, 10]),
    'e.json': table('RoleUpCfg', [2, 20]),
  });

  expect(read).toBe('read');
  expect(rowsOf(C.SociatyUpCfg)).toEqual([
    { level: 4, num: 7, upNum: 0 },
    { level: 30, num: 1, upNum: 2 },
    { level: 100, num: 1, upNum: 1 },
  ]);
  expect(C.SociatyUpCfg['30']).toBe(C.SociatyUpCfg[30]);
  expect(C.SoundCfg[1]?.res).toBe('city.mp3');
  expect(C.ErrorCodeCfg[1]).toBeUndefined();
  expect(Object.keys(C.RoleUpCfg)).toEqual(['2']);
  expect(({} as { polluted?: unknown }).polluted).toBeUndefined();
  const logged = errors.mock.calls.map(line => line.join(' '));
  expect(logged.filter(line => !line.includes('Error'))).toEqual([
    'config broken.json',
    'config rowless.json',
    'ConfigBase文件 没有找到 __proto__',
  ]);
});

test('the tables of a former login that arrive late change nothing', () => {
  const archive = (exp: number) => zipSync({ a: strToU8(JSON.stringify(table('RoleUpCfg', [1, exp]))) });
  const arrivals: (() => void)[] = [];
  const read: string[] = [];
  const download = vi.spyOn(files, 'loadArchive');
  for (const [login, exp] of [
    ['former', 1],
    ['present', 2],
  ] as const) {
    download.mockImplementationOnce((_url, _owner, done) => arrivals.push(() => done(archive(exp) as never)));
    ConfigBuilder.ins.loadConfig(() => read.push(login), null);
  }
  for (const arrive of arrivals.reverse()) {
    arrive();
    clock.tick(50);
  }
  expect([read, C.RoleUpCfg[1]?.exp]).toEqual([['present'], 2]);
});

test('a record has all its columns, whatever cells the server leaves empty', () => {
  const coupon = { attr: 2, id: 7, num: 1 };
  tables({
    a: table('BusActRecGiftCfg', [1, 6001], [2, 6001, 1, null, '', null, '', '', 0], [3, 6001, 1, 0, 0, coupon, 0, 5]),
    b: table('ActivityDropCfg', [1, 6001, 1, coupon, 0]),
    c: table('VIPCfg', [null, 60]),
    d: table('GlobalCfg', [1, null, null, 0], [2]),
    e: table('RechargeCfg', [1, 1, 0, 0, 0, 0, 0, 0]),
  });

  const empty = { busActId: 6001, num: 1, shopId: 0, funId: 0, reward: [], lim: 0, disShopId: [], disItemId: [] };
  expect(rowsOf(C.BusActRecGiftCfg)).toEqual([
    { ...empty, id: 1, num: 0 },
    { ...empty, id: 2 },
    { ...empty, id: 3, reward: [coupon], disShopId: [5] },
  ]);
  expect([C.VIPCfg[0]?.exp, C.RechargeCfg[1]?.pic]).toEqual([60, '']);
  expect([1, 2, 3].map(ConfigUtils.getGlobalInt)).toEqual([0, null, null]);
  expect(C.ActivityDropCfg[1]?.cost).toEqual({ attr: 0, id: 0, num: 0 });
  expect(() => C.BusActRecGiftCfg[1]!.reward.push(coupon), 'other records share the empty list').toThrow();
});

test.each([
  ['nothing', null],
  ['no zip', strToU8('<html>')],
])('an archive that brings %s is reported as failed', (_, archive) => {
  expect([arrive(ConfigBuilder.ins, archive), arrive(L.ins, archive)]).toEqual(['failed', 'failed']);
});

test.each([
  [true, [1510, 1520, 1530, 1540]],
  [false, [13010, 13020, 13030, 13040]],
])('the steps of a new player are reported (new account: %s)', (isNew, dots) => {
  const dot = vi.spyOn(DotPlatformUtils, 'loginDot').mockImplementation(() => {});
  GameConst.IsNewAccount = isNew;
  for (const archive of [ConfigBuilder.ins, L.ins]) load(archive, {});
  expect(dot.mock.calls.flat()).toEqual(dots);
  dot.mockRestore();
});

test('rows can be looked up by another column, and a repeated row replaces the former', () => {
  const stage = (id: number, map: number, chap: number) => [id, map, chap, 0, id];
  const skill = (id: number, sort: number) => [id, `skill ${id}`, '', 9, 1, [], sort];
  tables({
    a: table('MainLineCfg', stage(12, 1, 2), stage(11, 1, 2), stage(1, 1, 1)),
    b: table('SociatySkillCfg', skill(1, 3), skill(2, 1)),
    c: table('PlayerNameCfg', [7, 0, 'Ada'], [3, 0, 'Bo'], [5, 1, 'Cy']),
    d: table('MingCfg', [1, 0, '', 1, 1, 1, [], [], 0, [], 0], [2, 0, '', 1, 1, 1, [], [], 0, [], 1]),
    e: table('BusActShowTypeCfg', [1, 3, 6001, 1], [2, 3, 6001, 2]),
    f: table('GlobalCfg', [101003, null, '', 5]),
  });

  expect(ConfigUtils.mainLine[1]?.['2']?.map(row => row.id)).toEqual([12, 11]);
  expect(ConfigUtils.getGuildSkillCfgsByType(1).map(row => row.skillId)).toEqual([2, 1]);
  expect(ConfigUtils.getPkeyList('PlayerNameCfg', '0')).toEqual([7, 3]);
  expect(ConfigUtils.getPkeyList('SoundCfg', 1)).toEqual([]);
  expect(Object.keys(ConfigUtils.getHeroMingMap())).toEqual(['2']);
  expect(ConfigUtils.getActShowTypeCfg(6001, '3')?.id).toBe(2);
  expect(ConfigUtils.getGlobalInt(101003)).toBe(5);
  expect(ConfigUtils.getGlobalCfg(101003, GCFGType.MAP)).toBeNull();
  expect(ConfigUtils.doSelect('PlayerNameCfg', { type: '0' as never }).map(row => row.con)).toEqual(['Bo', 'Ada']);
  expect(ConfigUtils.selectOne('PlayerNameCfg', { con: 'Nobody' })).toBeNull();

  ConfigBuilder.ins.parseTable('PlayerNameCfg', [
    [7, 1, 'Ada'],
    [8, 0, 'Di'],
  ]);
  expect(ConfigUtils.getPkeyList('PlayerNameCfg', 0)).toEqual([3, 8]);
  expect(ConfigUtils.getPkeyList('PlayerNameCfg', 1)).toEqual([7, 5]);

  ConfigUtils.clear();
  expect(ConfigUtils.getPkeyList('PlayerNameCfg', 0)).toEqual([]);
  expect(ConfigUtils.mainLine[1]).toBeUndefined();
});

test('an index built from a table is rebuilt each time the tables load', () => {
  const functionIds: unknown[] = [];
  followers.add('FunctionOpenCfg', {
    read: row => functionIds.push(row.functionId),
    clear: () => functionIds.splice(0),
  });
  for (const _ of [1, 2]) tables({ a: table('FunctionOpenCfg', [2000, 1], [1000, 1]) });
  expect(functionIds).toEqual([2000, 1000]);
});

test('texts are filled in', () => {
  const texts = ['%d by %s', '100%%', '%%%% %%s', '%s, %s', ''];
  expect(L.getLan(1)).toBe('##1 Not Exist##');
  load(L.ins, { a: table('LanguageCfg', ...texts.map((text, id) => [id, text])), b: table('Other', [0, 'no']) });

  const cases: [string, number, ...(string | number)[]][] = [
    ['3 by Ada', 0, 3, 'Ada'],
    ['0.5 by %s', 0, 0.5],
    ['1 by 2', 0, 1, 2, 3],
    ['100%', 1],
    ['%% x', 2, 'x'],
    ["$&, $'", 3, '$&', "$'"],
    ['b, %s', 3, '%s', 'b'],
    ['##4 Not Exist##', 4, 'x'],
    ['##9 Not Exist##', 9],
  ];
  for (const [filled, id, ...values] of cases) expect(L.getLanFM(id, ...values)).toBe(filled);
  expect(L.getLan('1')).toBe('100%%');
});

test('the rules text comes from the list, from a shop or from the open feature', () => {
  tables({ a: table('FunctionOpenCfg', [1101, 1, 1, [], 0, 0, 0, [], 5, 6], [1163, 1, 1, [], 0, 0, 0, [], 5, 0]) });
  expect(GameRulesConfig.getRulesConfig(17)).toEqual({ title: 1080006, content: 1080007 });
  expect(GameRulesConfig.getRulesConfig(5036)).toBeNull();
  GameRulesConfig.addRulesConfig(5036, 1, 2);
  GameRulesConfig.addRulesConfig(5036, 3, 4);
  expect(GameRulesConfig.getRulesConfig(5036)).toEqual({ title: 1, content: 2 });
  expect([1101, 1163, 17, 1152].map(GameRulesConfig.getShopRules)).toEqual([
    { title: 5, content: 6 },
    null,
    null,
    null,
  ]);
});
