import { expect, test } from 'vitest';
import type { TableName } from '#formats/records';
import { tables } from '.';

type Row = Record<string, unknown>;

/**
 * What players raise step by step. Rows that are equal in the columns of `thing` are the steps of one thing. From each
 * to the next, the columns of `gains` must rise, and those of `prices`, which the last step may lack.
 */
// biome-ignore format: a table
const RAISED: [table: TableName, thing: string[], gains: string[], prices: string[]][] = [
  ['AttrCrisCfg', ['crisType'], ['crisId', 'crisAttr', 'score'], []],
  ['ChuringaCfg', ['churName'], ['starLv', 'churAttr', 'point', 'score'], ['upPoint']],
  ['CrisCfg', [], ['lv', 'quality', 'starLv', 'changeCost'], ['cost', 'lockCost']],
  ['EquipSpiritCfg', ['type', 'attribute'], ['level', 'cost'], []],
  ['HalidomAdvanceCfg', ['camp'], ['level', 'attr'], ['cost']],
  ['HalidomCfg', ['camp'], ['level', 'attr'], ['cost']],
  ['HeroConCfg', [], ['minStar', 'maxStar', 'maxLel', 'hp', 'atk', 'def'], []],
  ['HeroStarCfg', [], ['maxLel', 'showStar'], []],
  ['HeroUpCfg', ['show'], ['level', 'cost'], []],
  ['MingCfg', ['type', 'quality'], ['lv', 'mingAttr', 'resolve'], ['cost']],
  ['RoleUpCfg', [], ['level', 'exp'], []],
  ['SociatySkillCostCfg', ['skillSort'], ['skillLv', 'cost'], []],
  ['SociatyUpCfg', [], ['level', 'num', 'upNum'], []],
  ['SuperMarketCfg', [], ['level', 'upperType', 'lowerType', 'cost', 'vip'], []],
  ['TotemHaroCfg', ['totem', 'pos'], ['level'], ['cost']],
  ['TotemUpCfg', ['totem'], ['level'], ['cost']],
  ['VIPCfg', [], ['level', 'exp'], []],
  ['WarSpiritEquipCfg', ['suitId', 'equipPart', 'quality'], ['starLevel', 'equipAttr', 'sale', 'score'], []],
  ['WarSpiritSuitCfg', ['suitId'], ['star', 'suitAttr2'], []],
];

/** A plain number, or what a list of goods or attributes holds of each kind. */
function amountsOf(cell: unknown): Map<string, number> {
  if (typeof cell === 'number') return new Map([['', cell]]);
  const entries = [cell].flat() as { attr: number; id?: number; type?: number; num: number }[];
  return new Map(entries.map(({ attr, id, type, num }) => [`${attr}:${id ?? type}`, num]));
}

/** Nothing falls, and something rises. */
function isMore(cell: unknown, than: unknown): boolean {
  const [now, before] = [amountsOf(cell), amountsOf(than)];
  const rises = [...new Set([...now.keys(), ...before.keys()])].map(
    key => (now.get(key) ?? 0) - (before.get(key) ?? 0),
  );
  return Math.min(...rises) >= 0 && Math.max(...rises) > 0;
}

test.each(RAISED)('each step of %s costs more and gives more than the one before', (table, thing, gains, prices) => {
  const steps = new Map<string, Row[]>();
  for (const row of tables[table].values() as Iterable<Row>) {
    const name = JSON.stringify(thing.map(column => row[column]));
    steps.set(name, [...(steps.get(name) ?? []), row]);
  }
  const wrong = [...steps].flatMap(([name, rows]) =>
    rows.slice(1).flatMap((row, i) => {
      const rising = i + 2 < rows.length ? [...gains, ...prices] : gains;
      return rising
        .filter(column => !isMore(row[column], rows[i][column]))
        .map(column => `${name} ${i + 2}: ${column}`);
    }),
  );
  expect(wrong).toEqual([]);
});
