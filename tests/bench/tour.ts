import { SCENE_PACK } from '#formats/scene';
import { buildGame } from '../../build/build';
import { ENTRIES } from '../../build/code/bundle';
import { Server } from '../../server/Server';
import { Player } from '../Player';
import type { Row } from './row';
import type { driver as Driver } from './tour.page';

declare const driver: typeof Driver;

const SITE = '.cache/tour-site';
const SLOWEST = 5;
const MEGABYTE = 2 ** 20;

/** Opens every screen twice in a browser: the slowest openings from cached files, and what stays behind. */
export async function measure(): Promise<Row[]> {
  const { made } = await buildGame(SITE, { entries: { ...ENTRIES, views: 'tests/bench/tour.page.ts' } });
  const { allScreens } = await import('../allScreens');
  const screens = allScreens(JSON.parse(String(made.resources.find(({ address }) => address === SCENE_PACK)!.bytes)));
  const server = await Server.start({ root: SITE });
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  const player = await Player.join({ server, query: 'openId=tour&gm=0' });
  try {
    await player.enterGame();
    const first = await player.page.evaluate(all => driver.tour(all), screens);
    const second = await player.page.evaluate(all => driver.tour(all), screens);
    const { used, threshold } = await player.page.evaluate(() => driver.release());
    // The shorter of a screen's two times: whatever else runs on the machine only makes one longer.
    const times = second.times.map(([name, ms], index) => ({ name, ms: Math.min(ms, first.times[index][1]) }));
    const slowest = times.sort((a, b) => b.ms - a.ms).slice(0, SLOWEST);
    return [
      ...slowest.map(({ name, ms }) => ({ what: `opening ${name}`, ours: ms, unit: 'ms', limit: { most: 50 } })),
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
