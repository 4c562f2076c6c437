import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { EFuncType } from '#enums/EFuncType';
import { makeLanguageArchive, makeTableArchive, tables, texts } from '.';

test('every function has a row, below one that came before it', () => {
  const known = new Set([EFuncType.Root]);
  for (const { functionId, parentFunId } of tables.FunctionOpenCfg.values()) {
    expect(known, EFuncType[functionId]).toContain(parentFunId);
    known.add(functionId);
  }
  const missing = Object.values(EFuncType).filter(id => typeof id === 'number' && !known.has(id));
  expect(missing.map(id => EFuncType[id as number])).toEqual([]);
});

test('the archives carry rows and texts as lists of cells', () => {
  const read = (archive: Uint8Array, name: string) => JSON.parse(strFromU8(unzipSync(archive)[`${name}.json`]));
  const { name, data } = read(makeTableArchive(), 'FunctionOpenCfg');
  const tower = data.find(([id]: number[]) => id === EFuncType.Tower);
  expect(name).toBe('FunctionOpenCfg');
  expect(read(makeLanguageArchive(), 'LanguageCfg').data).toContainEqual([tower[1], '无尽之塔']);
  expect(texts.get(tower[1])).toBe('无尽之塔');
});
