import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { EFuncType as F } from '#enums/EFuncType';
import { ShopLimit } from '#enums/shop';
import { makeLanguageArchive, makeTableArchive, tables, texts } from '.';

test('every function has a row, below one that came before it', () => {
  const known = new Set([F.Root]);
  for (const { functionId, parentFunId } of tables.FunctionOpenCfg.values()) {
    expect(known, F[functionId]).toContain(parentFunId);
    known.add(functionId);
  }
  const missing = Object.values(F).filter(id => typeof id === 'number' && !known.has(id));
  expect(missing.map(id => F[id as number])).toEqual([]);
});

test('only where the player can refresh a shop do its goods count purchases by round', () => {
  const goods = [...tables.ShopGoodsCfg.values()].filter(({ limit }) => limit === ShopLimit.Round);
  const fixed = goods.filter(
    ({ type }) => !tables.ShopTypeCfg.get(type)!.ref && !tables.ShopTypeCfg.get(type)!.freeRef,
  );
  expect([goods.length > 0, fixed.map(({ id }) => id)]).toEqual([true, []]);
});

test('no two activities have the same kind and serial, by which the client finds their header and icon', () => {
  const looks = [...tables.BusActShowTypeCfg.values()].map(({ type, showType }) => `${type}_${showType}`);
  expect(looks.filter((look, i) => looks.indexOf(look) !== i)).toEqual([]);
});

test('every jump leads to a function that exists', () => {
  const lost = [...tables.InterfaceIdCfg.values()].filter(jump => !tables.FunctionOpenCfg.has(jump.functionId));
  expect(lost).toEqual([]);
});

test('the archives carry rows and texts as lists of cells', () => {
  const read = (archive: Uint8Array, name: string) => JSON.parse(strFromU8(unzipSync(archive)[`${name}.json`]));
  const { name, data } = read(makeTableArchive(), 'FunctionOpenCfg');
  const tower = data.find(([id]: number[]) => id === F.Tower);
  expect(name).toBe('FunctionOpenCfg');
  expect(read(makeLanguageArchive(), 'LanguageCfg').data).toContainEqual([tower[1], '无尽之塔']);
  expect(texts.get(tower[1])).toBe('无尽之塔');
});
