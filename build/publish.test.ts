import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { NAMED_BY_CONTENT } from '#formats/atlas';
import { publish, type Resource, removeEarlier, tablesOf } from './publish';

let site: string;
beforeEach(async () => {
  site = await mkdtemp(join(tmpdir(), 'site-'));
});
afterEach(() => rm(site, { recursive: true }));

const resources = (hero: string): Resource[] => [
  { address: 'res/atlas/pack/ui.atlas', bytes: 'atlas', pictures: ['btn.png'] },
  { address: 'res/assets/hero.png', bytes: hero, scale: 2 },
];
const publishedHero = async () => {
  const { versions } = tablesOf(resources('old'));
  return JSON.parse(String(versions.bytes))['res/assets/hero.png'];
};

test('a release keeps the files of the one before until they are removed, and never touches an unknown file', async () => {
  expect(publish(site, resources('old'))).toBe(2);
  expect(publish(site, resources('old'))).toBe(0);
  await writeFile(join(site, 'robots.txt'), 'mine');

  expect(publish(site, resources('new'))).toBe(1);
  const names = await readdir(join(site, 'res/assets'));
  const heroes = await Promise.all(names.map(name => readFile(join(site, 'res/assets', name), 'utf8')));
  expect(heroes.sort()).toEqual(['new', 'old']);

  expect(await removeEarlier(site, resources('old'))).toBe(1);
  expect(await readdir(join(site, 'res/assets'))).toEqual([basename(await publishedHero())]);
  expect(await readFile(join(site, 'robots.txt'), 'utf8')).toBe('mine');
});

test('the picture table lists the atlases and the scale of each picture, and the version table leads to it', () => {
  const { versions, pictures } = tablesOf(resources('hero'));
  expect(JSON.parse(String(pictures.bytes))).toEqual({
    atlases: { ui: ['btn.png'] },
    scales: { 'res/assets/hero.png': 2 },
  });
  expect(JSON.parse(String(versions.bytes))['fileconfig.json']).toMatch(NAMED_BY_CONTENT);
});
