import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { publish, type Resource } from './publish';

let site: string;
beforeEach(async () => {
  site = await mkdtemp(join(tmpdir(), 'site-'));
});
afterEach(() => rm(site, { recursive: true }));

const atlas = JSON.stringify({ image: 'ui.png', scale: 1.5, frames: { 'btn.png': [0, 0, 8, 8] } });
const resources = (hero: string): Resource[] => [
  { address: 'res/atlas/pack/ui.atlas', bytes: atlas },
  { address: 'res/assets/hero.png', bytes: hero, scale: 2 },
];
const table = async (name: string) => JSON.parse(await readFile(join(site, name), 'utf8'));

test('a published file name changes only with its content, and the old file is deleted', async () => {
  expect(await publish(site, resources('old'), { 'index.html': 'page' })).toBe(5);
  const before = await table('version.json');
  expect(await publish(site, resources('old'), { 'index.html': 'page' })).toBe(0);

  expect(await publish(site, resources('new'), { 'index.html': 'page' })).toBe(2);
  const after = await table('version.json');
  expect(after['res/atlas/pack/ui.atlas']).toBe(before['res/atlas/pack/ui.atlas']);
  expect(after['res/assets/hero.png']).not.toBe(before['res/assets/hero.png']);
  expect(await readFile(join(site, after['res/assets/hero.png']), 'utf8')).toBe('new');
  expect(await readdir(join(site, 'res/assets'))).toHaveLength(1);
});

test('the published picture table lists the atlases and the scale of each picture', async () => {
  await publish(site, resources('hero'), {});
  expect(await table('fileconfig.json')).toEqual({
    atlases: { ui: ['btn.png'] },
    scales: { 'res/assets/hero.png': 2 },
  });
});
