import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { publish, type Resource, removeEarlier } from './publish';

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

test('a release keeps the files of the one before until they are removed, and never touches an unknown file', async () => {
  expect(await publish(site, resources('old'), { 'index.html': 'page' })).toBe(5);
  const before = await table('version.json');
  expect(await publish(site, resources('old'), { 'index.html': 'page' })).toBe(0);
  await writeFile(join(site, 'robots.txt'), 'mine');

  expect(await publish(site, resources('new'), { 'index.html': 'page' })).toBe(2);
  const after = await table('version.json');
  expect(after['res/atlas/pack/ui.atlas']).toBe(before['res/atlas/pack/ui.atlas']);
  const heroes = [before, after].map(({ 'res/assets/hero.png': name }) => name);
  expect(await Promise.all(heroes.map(name => readFile(join(site, name), 'utf8')))).toEqual(['old', 'new']);

  expect(await removeEarlier(site)).toBe(1);
  expect(await readdir(join(site, 'res/assets'))).toEqual([basename(heroes[1])]);
  expect(await readFile(join(site, 'robots.txt'), 'utf8')).toBe('mine');
});

test('the published picture table lists the atlases and the scale of each picture', async () => {
  await publish(site, resources('hero'), {});
  expect(await table('fileconfig.json')).toEqual({
    atlases: { ui: ['btn.png'] },
    scales: { 'res/assets/hero.png': 2 },
  });
});
