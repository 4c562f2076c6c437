import { readDescriptions } from '../../build/screens/read';
import { openPage } from '../gallery';
import { openBrowser } from '../openBrowser';
import type { Row } from './row';

/** Opens a page of item icons to the end of its first drawing, beside the same Pixi objects. */
export async function measure(): Promise<Row[]> {
  const browser = await openBrowser(true);
  const { screens } = await readDescriptions();
  const page = await openPage(await browser.newPage(), screens, 'tests/bench/icons.page.ts');
  const [ours, reference] = await page.evaluate<[number, number]>('measureIcons()');
  await browser.close();
  return [{ what: 'opening a page of 30 item icons', ours, reference, unit: 'ms', limit: { times: 1.2 } }];
}
