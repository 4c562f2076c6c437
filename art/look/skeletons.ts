import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { packedAddress } from '#formats/atlas';
import { closeBrowser, openPage } from '../../tests/browser';
import { drawAtlases } from '../atlases';
import { sheet } from '../draw/svg';
import { makeSkeletons } from '../skeletons/make';
import type { Show } from './skeletons.page';

declare const show: Show;
const CELL = 300;
const COLUMNS = 8;

/** Pictures of the effects in .cache/look: node build/run.mjs art/look/skeletons.ts [part of a name ...] */
export default async function (names: string[]): Promise<void> {
  const files = new Map<string, Uint8Array>();
  for (const { address, bytes } of makeSkeletons()) files.set(address, bytes);
  const sprites = new Map(
    drawAtlases().flatMap(([atlas, all]) =>
      Object.entries(all).map(([name, sprite]) => [packedAddress(atlas, `${name}.png`), sprite] as const),
    ),
  );
  const serve = (address: string): Uint8Array | null => {
    const sprite = sprites.get(address);
    if (!sprite) return files.get(address) ?? null;
    return new Resvg(sheet(sprite.width, sprite.height, sprite.art)).render().asPng();
  };
  const wanted = [...files.keys()].filter(address => address.endsWith('.sk'));
  const chosen = wanted.filter(address => !names.length || names.some(name => address.includes(name)));
  const page = await openPage('art/look/skeletons.page.ts', { serve });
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
