import { strToU8, type Zippable, zipSync } from 'fflate';
import { type Cfg, records, type TableName } from '#formats/records';
import { battle } from './battle';
import { buttons } from './buttons';
import { campaign } from './campaign';
import { chests } from './chests';
import { errors } from './errors';
import { functions } from './functions';
import { gear } from './gear';
import { guide } from './guide';
import { heads } from './heads';
import { heroes } from './heroes';
import { items } from './items';
import { jumps } from './jumps';
import { kinds } from './kinds';
import { mine } from './mine';
import { notices } from './notices';
import { payments } from './payments';
import { pieces } from './pieces';
import { player } from './player';
import { prompts } from './prompts';
import { makeRow, type Seed, type Seeds } from './seeds';
import { settings } from './settings';
import { sounds } from './sounds';
import { texts } from './texts';

/** Every feature's seeds. Of rows with the same key the later one stays. */
const FEATURES: readonly Seeds[] = [
  functions,
  buttons,
  jumps,
  settings,
  errors,
  sounds,
  kinds,
  mine,
  items,
  heroes,
  gear,
  chests,
  pieces,
  player,
  heads,
  guide,
  prompts,
  payments,
  notices,
  ...battle,
  campaign,
];

type Tables = { readonly [T in TableName]: ReadonlyMap<number | string, Cfg<T>> };

/** The tables as the game rules ask them: by name, then by key. */
export const tables = Object.fromEntries(
  (Object.keys(records) as TableName[]).map(name => [name, makeTable(name)]),
) as Tables;

function makeTable(name: TableName): ReadonlyMap<unknown, object> {
  const seeds = FEATURES.flatMap(feature => (feature[name] ?? []) as Seed<TableName>[]);
  const rows = seeds.map(seed => makeRow(name, seed));
  return new Map(rows.map(row => [Object.values(row)[0], row]));
}

const cells = ([name, rows]: [string, ReadonlyMap<unknown, object>]) => [name, [...rows.values()].map(Object.values)];

export { texts };

/** The two archives that a client fetches at each login. */
export const makeTableArchive = once(() => pack(Object.fromEntries(Object.entries(tables).map(cells))));
export const makeLanguageArchive = once(() => pack({ LanguageCfg: [...texts] }));

function pack(tables: Record<string, unknown[][]>): Uint8Array {
  const files: Zippable = {};
  for (const [name, data] of Object.entries(tables))
    if (data.length) files[`${name}.json`] = strToU8(JSON.stringify({ name, data }));
  return zipSync(files, { mtime: new Date(2000, 0) });
}

function once<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => {
    made ??= make();
    return made;
  };
}
