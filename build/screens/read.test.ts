import { appendFileSync, cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { readDescriptions } from './read';

const home = process.cwd();
let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'descriptions-'));
  for (const path of ['package.json', 'build/screens', 'screens', 'src/enums', 'src/formats'])
    cpSync(path, join(folder, path), { recursive: true });
  process.chdir(folder);
});
afterEach(() => {
  process.chdir(home);
  rmSync(folder, { recursive: true });
});

test('a process that reads the descriptions again gets the changed ones', async () => {
  const before = await readDescriptions();
  appendFileSync('src/formats/messages/mail.ts', "Object.assign(GMail.fields, { colour: [99, 'int32'] });");
  appendFileSync('screens/app/shop/ShopMain.ts', "Object.assign(sample, { title: 'changed' });");
  const after = await readDescriptions();
  const shop = after.screens.find(({ file }) => file === 'app/shop/ShopMain');
  expect([before.messages.includes('colour: 0'), after.messages.includes('colour: 0')]).toEqual([false, true]);
  expect(shop?.sample).toMatchObject({ title: 'changed' });
});
