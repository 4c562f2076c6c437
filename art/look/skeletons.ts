import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { packedAddress } from '#formats/atlas';
import { closeBrowser, openPage } from '../../tests/browser';
import { guide } from '../atlases/guide';
import { hangUp } from '../atlases/hangUp';
import { sheet } from '../draw/svg';
import { effects, makeSkeletons } from '../skeletons/make';
import { spriteAddress } from '../skeletons/skeleton';
import type { Show } from './skeletons.page';

declare const show: Show;
const CELL = 300;
const COLUMNS = 8;

/** Pictures of the effects in .cache/look: node build/run.mjs art/look/skeletons.ts [part of a name ...] */
export default async function (names: string[]): Promise<void> {
  const files = new Map<string, Uint8Array>();
  for (const { address, bytes } of makeSkeletons()) files.set(address, bytes);
  const packed = Object.entries({ guide: guide(), a__hangUp: hangUp() }).flatMap(([atlas, sprites]) =>
    Object.entries(sprites).map(([name, sprite]) => [packedAddress(atlas, `${name}.png`), sprite] as const),
  );
  for (const [name, { width, height, art }] of [...Object.entries(effects()), ...packed]) {
    files.set(spriteAddress(name), new Resvg(sheet(width, height, art)).render().asPng());
  }
  const wanted = [...files.keys()].filter(address => address.endsWith('.sk'));
  const chosen = wanted.filter(address => !names.length || names.some(name => address.includes(name)));
  const page = await openPage('art/look/skeletons.page.ts', { serve: address => files.get(address) ?? null });
  const rows = await page.evaluate(([list, cell, columns]) => show(list, cell, columns), [
    chosen,
    CELL,
    COLUMNS,
  ] as const);
  await page.setViewportSize({ width: CELL * COLUMNS, height: CELL * rows });
  mkdirSync('.cache/look', { recursive: true });
  writeFileSync('.cache/look/skeletons.png', await page.screenshot());
  await closeBrowser();
}
