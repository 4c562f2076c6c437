import { SourceMap } from 'node:module';
import { beforeAll, expect, test } from 'vitest';
import { bundle, FIRST_FILES, PARTS, type Program } from './bundle';
import { pageScript } from './pageScript';
import { findTooNew } from './tooNew';

// The whole game. What its small parts do when they load is in `bundle.test.ts`.

let game: Program;
beforeAll(async () => {
  game = await bundle({ hasMaps: true });
});

test.each([
  [FIRST_FILES[1], 'setPointerCapture(', 'src/engine/host/followPointer.ts'],
  [PARTS.launcher, 'btn_sure', 'src/client/'],
  [PARTS.core, '.isVector2=', 'three.core.js'],
  [PARTS.views, 'ViewMain', 'src/app/'],
  [PARTS.adapter, 'OffscreenCanvas', 'src/engine/'],
])('the source map of %s leads to the source', (file, text, source) => {
  const lines = String(game.scripts[file]).split('\n');
  const line = lines.findIndex(each => each.includes(text));
  const map = new SourceMap(JSON.parse(String(game.maps[`${file}.map`])));
  expect(map.findEntry(line, lines[line].indexOf(text))).toMatchObject({
    originalSource: expect.stringContaining(source),
  });
  // The last line only runs the part.
  expect(map.findEntry(lines.length - 2, 0)).toMatchObject({ originalSource: undefined });
});

test('the oldest browsers can run all scripts', async () => {
  const starts = {
    'start.js': await pageScript('page/main.ts', { minify: true }),
    'index.js': await pageScript('page/miniGame.ts', { minify: true }),
  };
  expect(await findTooNew({ ...game.scripts, ...starts })).toEqual([]);
});

test('the packages in the scripts are named with their licences', () => {
  const packages = [...game.licenses.matchAll(/^--- (\S+) [\d.]+ ---$/gm)].map(([, name]) => name);
  expect(packages).toEqual(expect.arrayContaining(['fflate', 'pixi.js', 'three']));
  expect(game.licenses.match(/^Copyright/gm)).toHaveLength(packages.length);
});
