import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, openPage } from './browser';
import type { Look } from './clips.page';

declare const look: Look;
let page: Page;
beforeAll(async () => {
  page = await openPage('tests/clips.page.ts');
});
afterAll(closeBrowser);

const COLOURS: Record<string, string> = {
  red: '255,0,0',
  green: '0,255,0',
  grey: '120,61,72',
  pale: '85,155,107',
  none: '10,13,28',
};

/** Scenes with a red clip area 200 x 100 at (100, 100): their draw calls, and colours at points. */
test.each<[scene: string, draws: number, seen: string]>([
  ['plain', 1, 'none 99,150 | red 101,101 | red 299,199 | none 301,150 | none 150,201'],
  ['nested', 1, 'red 249,130 | green 251,121 | green 299,169 | none 301,130 | red 260,171'],
  ['moved', 1, 'none 150,130 | red 201,151 | red 299,199 | none 201,201'],
  ['turned', 3, 'red 100,105 | none 105,100 | red 100,230 | red 235,241 | none 250,240'],
  ['turned and changed', 3, 'red 100,105 | red 100,230 | none 190,200'],
  ['too many', 1, 'red 101,101 | red 50,50'],
  ['grey', 1, 'grey 101,101 | none 99,99'],
  ['masked', 3, 'red 101,151 | red 195,195 | none 205,195 | none 101,148 | none 101,201'],
  ['mask gone', 1, 'red 101,101 | red 299,199'],
  ['masked and gone', 0, 'none 101,151'],
  ['darkness', 1, 'red 50,100 | red 50,101 | red 50,102 | red 50,140 | red 50,141 | red 50,142 | none 150,120'],
  ['text after text', 1, 'none 115,186 | none 115,187 | none 115,188'],
  ['many', 1, 'pale 12,40 | none 32,40 | green 30,50 | none 42,50'],
])('cuts and looks: %s, in %i drawings', async (scene, draws, seen) => {
  const points = seen.split(' | ').map(point => point.split(/[ ,]/));
  const at = points.map(([, x, y]) => [Number(x), Number(y)] as [number, number]);
  expect(await page.evaluate(([name, places]) => look(name, places), [scene, at] as const)).toEqual({
    colours: points.map(([colour]) => COLOURS[colour]),
    draws,
  });
});
