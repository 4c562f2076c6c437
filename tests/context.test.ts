import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBrowser, openPage } from './browser';
import type { Colours, Hang, LoseAfter3D } from './context.page';

declare const colours: Colours;
declare const hang: Hang;
declare const loseAfter3D: LoseAfter3D;
declare const precisions: Set<string>;
let page: Page;
beforeAll(async () => {
  page = await openPage('tests/context.page.ts');
});
afterAll(closeBrowser);

const RED = '255,0,0';
const GREEN = '0,255,0';
const BLUE = '0,0,255';
const YELLOW = '255,255,0';
const VIOLET = '255,0,255';
const WHITE = '255,255,255';
const BLACK = '0,0,0';

/** Pictures, 3D, a cut, a filter, text, 3D again, text and another cut, each over a part of those before. */
const EXPECTED: [what: string, x: number, y: number, colour: string][] = [
  ['picture below', 60, 60, RED],
  ['3D over it', 110, 110, GREEN],
  ['beside the cut, 3D still shows', 190, 200, GREEN],
  ['a picture over 3D, inside its cut', 210, 160, BLUE],
  ['the right end of the cut', 420, 200, RED],
  ['the second 3D over both', 260, 260, YELLOW],
  ['the second cut, after the stencil was used', 330, 260, VIOLET],
  ['a text over 3D', 200, 340, WHITE],
  ['3D over the text', 260, 340, YELLOW],
  ['a text over both', 340, 340, BLACK],
  ['outside the second cut, left', 310, 260, YELLOW],
  ['outside the second cut, right', 430, 260, RED],
];

test.each([
  [750, 1334],
  [375, 812],
  [750, 1000],
])('2D and 3D take turns in one context at %i x %i', async (width, height) => {
  const points = EXPECTED.map(([, x, y]) => [x, y] as [number, number]);
  const seen = await page.evaluate(([w, h, at]) => colours(w, h, at), [width, height, points] as const);
  expect(EXPECTED.map(([what], i) => [what, seen[i]])).toEqual(EXPECTED.map(([what, , , colour]) => [what, colour]));
});

test('a picture that comes late stands upright in space', async () => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><path fill="red" d="M0 0h8v4H0z"/>
    <path fill="blue" d="M0 4h8v4H0z"/></svg>`;
  const png = await sharp(Buffer.from(svg)).png().toBuffer();
  await page.evaluate(picture => hang(picture), `data:image/png;base64,${png.toString('base64')}`);
  const middle: [number, number][] = [
    [375, 600],
    [375, 734],
  ];
  expect(await page.evaluate(at => colours(750, 1334, at), middle)).toEqual([RED, BLUE]);
});

test('every shader computes with 32 bits, also on phones whose medium precision has 16', async () => {
  expect(await page.evaluate(() => [...precisions])).toEqual(['highp']);
});

test('pictures show again after a lost context, also when 3D was there before', async () => {
  await page.evaluate(() => loseAfter3D());
  const points: [number, number][] = [
    [60, 60],
    [210, 160],
  ];
  expect(await page.evaluate(at => colours(750, 1334, at), points)).toEqual([RED, BLUE]);
});
