import { strFromU8, unzipSync } from 'fflate';
import { expect, test } from 'vitest';
import { EFuncType } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem, TableName } from '#formats/records';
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

/** The table that describes each kind of goods. */
const HOMES: Partial<Record<RoleAttrEnum, TableName>> = {
  [RoleAttrEnum.Hero]: 'HeroCfg',
  [RoleAttrEnum.Prop]: 'PropCfg',
  [RoleAttrEnum.Equip]: 'EquipCfg',
  [RoleAttrEnum.Shenqi]: 'ChuringaCfg',
  [RoleAttrEnum.Crystal]: 'CrisCfg',
  [RoleAttrEnum.Skin]: 'HeroSkinCfg',
  [RoleAttrEnum.Ming]: 'MingCfg',
  [RoleAttrEnum.WarSpirit]: 'WarSpiritEquipCfg',
};

function* goodsIn(cell: unknown): Generator<GItem> {
  if (typeof cell !== 'object' || !cell) return;
  const { attr, id } = cell as GItem;
  if (attr && id && !('type' in cell)) yield cell as GItem;
  for (const inner of Object.values(cell)) yield* goodsIn(inner);
}

test('all goods that rows name exist', () => {
  const unknown: string[] = [];
  for (const [name, table] of Object.entries(tables))
    for (const [key, row] of table)
      for (const { attr, id } of Object.values(row).flatMap(cell => [...goodsIn(cell)])) {
        const home = HOMES[attr as RoleAttrEnum];
        if (home && !tables[home].has(id)) unknown.push(`${name} ${key}: ${home} ${id}`);
      }
  expect(unknown).toEqual([]);
});

test('every head, frame and skin is sold or given somewhere', () => {
  const rows = Object.values(tables).flatMap(table => [...table.values()]);
  const named = new Set([...goodsIn(rows)].filter(({ attr }) => attr === RoleAttrEnum.Prop).map(({ id }) => id));
  const looks = [...tables.PropCfg.values()].filter(({ type }) =>
    [PropType.SpIconItem, PropType.HeadFrame, PropType.SkinPiece].includes(type),
  );
  expect(looks.filter(({ id }) => !named.has(id)).map(({ name }) => texts.get(name))).toEqual([]);
});

test('every jump leads to a function that exists', () => {
  const lost = [...tables.InterfaceIdCfg.values()].filter(jump => !tables.FunctionOpenCfg.has(jump.functionId));
  expect(lost).toEqual([]);
});

test('the archives carry rows and texts as lists of cells', () => {
  const read = (archive: Uint8Array, name: string) => JSON.parse(strFromU8(unzipSync(archive)[`${name}.json`]));
  const { name, data } = read(makeTableArchive(), 'FunctionOpenCfg');
  const tower = data.find(([id]: number[]) => id === EFuncType.Tower);
  expect(name).toBe('FunctionOpenCfg');
  expect(read(makeLanguageArchive(), 'LanguageCfg').data).toContainEqual([tower[1], '无尽之塔']);
  expect(texts.get(tower[1])).toBe('无尽之塔');
});
