import { gzipSync } from 'node:zlib';
import type { Page, Request } from 'playwright-core';
import buildForTests from '../buildForTests';
import { Player } from '../Player';
import { startServer } from '../startServer';
import { type Frame, noteFrames, watchFrames } from './frames';
import { median, type Row } from './row';
import { work } from './work';

/** How long the main screen is watched while nobody touches it. */
const SECONDS = 8;

/** The main screen is idle when so many seconds have brought no picture. */
const QUIET_SECONDS = 4;
const MOST_WAITS = 20;

/** The world boss has just opened. An event's countdown in seconds shows for the next two hours. */
const TIME = '08:00';

/** New letters bring a texture of their own. */
const bringsPicture = ({ uploads, letters }: Frame): boolean => uploads > 0 && !letters;

/** Waits for the pictures of the pages behind the main screen, which come after it: on a busy machine, long after it. */
async function settle(page: Page): Promise<void> {
  for (let wait = 0; wait < MOST_WAITS; wait++)
    if (!(await watchFrames(page, QUIET_SECONDS)).some(bringsPicture)) return;
  throw new Error('The main screen goes on loading pictures while nobody touches it.');
}

/**
 * The game asks for the music when it has all that the main screen shows. So the count does not depend on how fast files
 * arrive, or the machine is.
 */
function countNeeded(addresses: readonly string[]): number {
  const music = addresses.findIndex(address => address.includes('/sounds/music_'));
  if (music < 0) throw new Error('The main screen began no music, which ends the count of its files.');
  return music;
}

async function load(request: Request): Promise<Buffer> {
  const response = await request.response();
  // A redirect or an aborted request has no content.
  if (!response?.ok()) return Buffer.alloc(0);
  // The browser may have dropped the content by now.
  return response.body().catch(async () => Buffer.from(await (await fetch(request.url())).arrayBuffer()));
}

/** Runs in the page: the fixed work at rest, as the game's frames find the processor. */
const workBetweenFrames = `(async () => {
  const work = ${work};
  const times = [];
  for (const end = performance.now() + ${SECONDS * 1000}; performance.now() < end; ) {
    await new Promise(next => setTimeout(next, 50));
    times.push(...work(1));
  }
  return times;
})()`;

/** What the entered game costs: to load, and while it stands there. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  await buildForTests();
  // By address, in the order in which they were asked for. Scripts are prefetched, and then come from the cache.
  const files = new Map<string, Promise<Buffer>>();
  const prepare = async (page: Page) => {
    page.on('request', request => {
      if (!files.has(request.url())) files.set(request.url(), load(request));
    });
    await noteFrames(page);
  };
  const server = await startServer({ hasNotices: true });
  server.game.moveClock(TIME);
  const player = await Player.join({ drawsEveryFrame, prepare, server, query: 'openId=idle&gm=0' });
  try {
    await player.see('公告');
    await player.tapAt(5, 5);
    await player.tap('btn_sure');
    await player.see('主城');
    await settle(player.page);
    const [frames, fixedWork] = await Promise.all([
      watchFrames(player.page, SECONDS),
      player.page.evaluate<number[]>(workBetweenFrames),
    ]);
    const loaded = await Promise.all([...files].slice(0, countNeeded([...files.keys()])).map(([, file]) => file));
    const megabytes =
      loaded.map(file => Math.min(file.length, gzipSync(file).length)).reduce((a, b) => a + b) / 2 ** 20;
    const busy = frames.filter(({ uploads, letters }) => uploads + letters).length;
    return [
      {
        what: 'everything loaded up to the main screen',
        ours: megabytes,
        unit: 'MB',
        limit: { most: 3 },
      },
      {
        what: 'script in a frame of the idle main screen',
        ours: median(frames.map(({ time }) => time)),
        reference: median(fixedWork),
        unit: 'ms',
        limit: { times: 2 },
      },
      // The event's countdown changes once a second, and one with a beat of its own once a minute.
      {
        what: `its frames with new letters, in ${SECONDS} s`,
        ours: busy,
        reference: SECONDS + 2,
        unit: '',
        limit: { times: 1 },
      },
    ];
  } finally {
    await player.close();
    await server.stop();
  }
}
