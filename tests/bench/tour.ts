import type { Page } from 'playwright-core';
import { SCENE_PACK } from '#formats/scene';
import { buildGame } from '../../build/build';
import { ENTRIES } from '../../build/code/bundle';
import type { Named } from '../allScreens';
import { Player } from '../Player';
import { startServer } from '../startServer';
import type { Row } from './row';
import type { driver as Driver } from './tour.page';
import { PageTimes, scriptTime } from './work';

declare const driver: typeof Driver;

const SITE = '.cache/tour-site';
const SLOWEST = 5;
/** The slowest of the tours: their times also hold what else ran on the machine, so these are measured again. */
const CANDIDATES = 15;
const TURNS = 5;
const MEGABYTE = 2 ** 20;

/** The slowest openings, beside the fixed work. */
async function timeOpenings(page: Page, screens: readonly Named[]): Promise<Row[]> {
  const times = new PageTimes();
  for (let turn = 0; turn < TURNS; turn++) {
    for (const screen of screens) {
      const ours = await scriptTime(page, () => page.evaluate(one => driver.open(one), screen));
      await times.add(page, screen.name, ours);
      await page.evaluate(() => driver.leave());
    }
  }
  const { all, reference } = times;
  return all.slice(0, SLOWEST).map(({ name, ours }) => {
    return { what: `opening ${name}`, ours, reference, unit: 'ms', limit: { times: 5 } };
  });
}

/** Opens every screen twice in a browser: the slowest openings from cached files, and what stays behind. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  const { made } = await buildGame(SITE, { entries: { ...ENTRIES, views: 'tests/bench/tour.page.ts' } });
  const { allScreens } = await import('../allScreens');
  const screens = allScreens(JSON.parse(String(made.resources.find(({ address }) => address === SCENE_PACK)!.bytes)));
  const server = await startServer({ root: SITE });
  const player = await Player.join({ server, query: 'openId=tour&gm=0' });
  try {
    await player.enterGame();
    const first = await player.page.evaluate(all => driver.tour(all), screens);
    const second = await player.page.evaluate(all => driver.tour(all), screens);
    const { used, threshold } = await player.page.evaluate(() => driver.release());
    const time = (screen: (typeof screens)[number]) => second.times[screens.indexOf(screen)];
    const slowest = screens.toSorted((a, b) => time(b) - time(a)).slice(0, CANDIDATES);
    return [
      // Where only sizes are judged, times are not needed.
      ...(drawsEveryFrame ? await timeOpenings(player.page, slowest) : []),
      ...(['nodes', 'timers', 'observers'] as const).map(kind => ({
        what: `${kind} after a second tour of ${screens.length} screens, after the first`,
        ours: second.counts[kind],
        reference: first.counts[kind],
        unit: '',
        limit: { times: 1 },
      })),
      { what: 'graphics memory after both', ours: used / MEGABYTE, unit: 'MB', limit: { most: threshold / MEGABYTE } },
    ];
  } finally {
    await player.close();
    await server.stop();
  }
}
