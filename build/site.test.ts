import { expect, test } from 'vitest';
import { FIRST_FILES, PARTS } from './code/bundle';
import type { Files } from './output';
import { publishedName, type Resource } from './publish';
import { makeSite } from './site';

const SCRIPTS = Object.fromEntries([...FIRST_FILES, PARTS.core, PARTS.views].map(name => [name, name]));

const release = async (changed: Files, picture = 'old') => {
  const { version, files, entries } = await makeSite({ ...SCRIPTS, ...changed }, [
    { address: 'res/a.png', bytes: picture },
  ]);
  return {
    version,
    entries,
    names: new Map(files.map(file => [publishedName(file), String((file as Resource).bytes)])),
  };
};

test('releases lie side by side, and each file leads only to files of its own release', async () => {
  const [first, same, code, art] = await Promise.all([
    release({}),
    release({}),
    release({ [PARTS.views]: 'new' }),
    release({}, 'new'),
  ]);
  expect(same).toEqual(first);
  // Players download the scripts again only when one has changed.
  expect([code.version === first.version, art.version === first.version]).toEqual([false, true]);
  for (const { entries, names } of [first, code, art]) {
    const texts = [...Object.values(entries).map(String), ...names.values()];
    const named = texts.flatMap(text => text.match(/[\w/-]+\.[\da-f]{8}\.\w+/g) ?? []);
    expect([...names.keys()]).toEqual(expect.arrayContaining(named));
  }
  expect(first.entries['index.html']).not.toBe(code.entries['index.html']);
});
