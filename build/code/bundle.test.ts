import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { SourceMap } from 'node:module';
import { join, resolve } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { beforeAll, expect, test } from 'vitest';
import type { Files } from '../output';
import { bundle, FIRST_FILES, PARTS, type Program } from './bundle';

/** Each part takes an id from one shared counter: a second copy of that module would start again at 1. */
const SOURCES = {
  launcher: `import { nextId } from '#engine/base/ids'; export const log = [['launcher', nextId()]]; globalThis.log = log;`,
  core: `import { nextId } from '#engine/base/ids'; import { log } from './launcher'; log.push(['core', nextId()]);`,
  views: `import { nextId } from '#engine/base/ids'; import { log } from './launcher'; import './core';
    class Named { longMemberName = nextId() } log.push(['views', new Named()['longMember' + 'Name']]);`,
  adapter: `import { nextId } from '#engine/base/ids'; import { log } from './launcher'; log.push(['adapter', nextId()]);`,
};

let files: Files;
let readable: Program;
beforeAll(async () => {
  await mkdir('.cache', { recursive: true });
  const folder = await mkdtemp(resolve('.cache/parts-'));
  const entries = { launcher: '', core: '', views: '', adapter: '' };
  for (const part of Object.keys(SOURCES) as (keyof typeof SOURCES)[]) {
    entries[part] = join(folder, `${part}.ts`);
    await writeFile(entries[part], SOURCES[part]);
  }
  files = (await bundle({ entries })).scripts;
  readable = await bundle({ entries, isReadable: true });
  await rm(folder, { recursive: true });
});

const ORDER = [
  ['launcher', 1],
  ['core', 2],
  ['views', 3],
];

test('a module runs once, even if several bundles use it or a file is loaded again', () => {
  const page = createContext({});
  // The page loads the core with its first files, and the launcher loads it again before the views.
  for (const file of [...FIRST_FILES, PARTS.core, PARTS.core, PARTS.views]) runInContext(String(files[file]), page);
  expect(page.log).toEqual(ORDER);
});

test('a mini-game loads its second bundle after the launcher', () => {
  const page = createContext({});
  for (const file of [...FIRST_FILES, PARTS.adapter]) runInContext(String(files[file]), page);
  expect(page.log).toEqual([ORDER[0], ['adapter', 2]]);
});

test('a bundle that ran before its dependencies runs when it is loaded again', () => {
  const page = createContext({});
  for (const file of FIRST_FILES) runInContext(String(files[file]), page);
  expect(() => runInContext(String(files[PARTS.views]), page)).toThrow();
  for (const file of [PARTS.core, PARTS.views]) runInContext(String(files[file]), page);
  expect(page.log).toEqual(ORDER);
});

test("a readable script's map leads to the line in the source", () => {
  // This module shares its file with others.
  const lines = String(readable.scripts[PARTS.views]).split('\n');
  const line = lines.findIndex(text => text.includes('longMemberName'));
  const map = new SourceMap(JSON.parse(String(readable.maps[`${PARTS.views}.map`])));
  const entry = map.findEntry(line, lines[line].indexOf('longMemberName'));
  expect(entry).toMatchObject({ originalSource: expect.stringMatching(/views\.ts$/), originalLine: 1 });
  expect(lines.at(-2)).toBe(`//# sourceMappingURL=/${PARTS.views}.map`);
});
