import { closeBrowser, openPage } from '../browser';
import type { Row } from './row';

/** Opens a screen to the end of its first drawing, beside the same Pixi objects. */
export async function measure(): Promise<Row[]> {
  const page = await openPage('tests/bench/screen.page.ts');
  const result = await page.waitForFunction('globalThis.result');
  const [ours, reference] = (await result.jsonValue()) as [number, number];
  await closeBrowser();
  return [{ what: 'opening a screen of 300 nodes', ours, reference, unit: 'ms', limit: { times: 0.8 } }];
}
