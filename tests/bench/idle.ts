import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import buildForTests from '../buildForTests';
import { WAIT_LIMIT_MS } from '../openBrowser';
import { Player } from '../Player';
import { noteFrames, watchFrames } from './frames';
import { median, type Row } from './row';

/** How long the main screen is watched while nobody touches it. */
const SECONDS = 8;

/** What the entered game costs: to load, and while it stands there. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  await buildForTests();
  // By address: scripts are prefetched, and then come from the cache.
  const files = new Map<string, Promise<Buffer>>();
  const prepare = async (page: Page) => {
    page.on('response', response => {
      if (!files.has(response.url()))
        files.set(
          response.url(),
          response.body().catch(() => Buffer.alloc(0)),
        );
    });
    await noteFrames(page);
  };
  const player = await Player.join({ drawsEveryFrame, prepare, query: 'openId=idle&gm=0' });
  try {
    await player.see('公告');
    await player.tapAt(5, 5);
    await player.tap('btn_sure');
    await player.see('主城');
    // What arrives after the loading screen has gone does not delay the main screen.
    let before = files.size;
    for (const end = Date.now() + WAIT_LIMIT_MS; (await player.sees('lbl_progress')) && Date.now() < end; )
      before = files.size;
    const loaded = await Promise.all([...files.values()].slice(0, before));
    // Lets automatic pop-ups and the first replies arrive.
    await player.page.waitForTimeout(6000);
    const frames = await watchFrames(player.page, SECONDS);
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
        reference: 1000 / 60,
        unit: 'ms',
        limit: { most: 1 },
      },
      // Countdowns on the screen change once a second.
      {
        what: `its frames with new letters, in ${SECONDS} s`,
        ours: busy,
        reference: SECONDS + 1,
        unit: '',
        limit: { times: 1 },
      },
    ];
  } finally {
    await player.close();
  }
}
