import type { Rect } from '#engine';
import { buildGame } from '../build/build';
import { ENTRIES } from '../build/code/bundle';
import type { Screen } from './allScreens';
import { drawFrame } from './drawOnDemand';
import type { driver as Driver } from './gallery.page';
import { Player } from './Player';
import { startServer } from './startServer';

declare const driver: typeof Driver;

const SITE = '.cache/gallery-site';
const WIDTH = 750;
/** Pixels of the page for a unit of the stage, which the page shows twice as sharp. */
const SCALE = 0.5;
/** Around a window, in stage units. Its title rises above it. */
const MARGIN = { side: 20, top: 70 };

/** Photographs views in the real game, where the local server and `openings/` fill them. */
export async function* photographLive<View extends Screen>(
  views: readonly View[],
  height: number,
): AsyncGenerator<View & { picture: Buffer }> {
  await buildGame(SITE, { entries: { ...ENTRIES, views: 'tests/gallery.page.ts' } });
  const server = await startServer({ root: SITE });
  const size = { width: WIDTH * SCALE, height: height * SCALE };
  const player = await Player.join({ server, query: 'openId=gallery&gm=0', ...size });
  try {
    await player.enterGame();
    const me = server.game.everybody().find(({ connection }) => connection)!;
    server.game.commands.get('activity')!(me);
    for (const view of views) {
      const place = await player.page.evaluate(
        ({ name, address, isFull }) => driver.open({ name, address, isFull }),
        view,
      );
      await drawFrame(player.game);
      const clip = around(place ?? { x: 0, y: 0, width: WIDTH, height }, height);
      yield { ...view, picture: await player.page.screenshot({ clip }) };
    }
  } finally {
    await player.close();
    await server.stop();
  }
}

/** The part of the page that shows a place of the stage, and what is close to it. */
function around({ x, y, width, height }: Rect, stageHeight: number): Rect {
  const left = Math.max(0, x - MARGIN.side);
  const top = Math.max(0, y - MARGIN.top);
  const right = Math.min(WIDTH, x + width + MARGIN.side);
  const bottom = Math.min(stageHeight, y + height + MARGIN.side);
  return { x: left * SCALE, y: top * SCALE, width: (right - left) * SCALE, height: (bottom - top) * SCALE };
}
