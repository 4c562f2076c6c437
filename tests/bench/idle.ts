import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { buildGame } from '../../build/build';
import { Player } from '../Player';
import { median, type Row } from './row';

/** How long the main screen is watched while nobody touches it. */
const SECONDS = 8;

interface Frame {
  /** Milliseconds of script. */
  time: number;
  /** Whether letters were drawn or a texture was sent. */
  worked: boolean;
}

/** Runs before the game: notes what each of its frames does. */
function watchFrames(): void {
  const frames: Frame[] = [];
  let worked = false;
  const watch = (target: object, names: string[]) => {
    const methods = target as Record<string, (...args: unknown[]) => unknown>;
    for (const name of names) {
      const method = methods[name];
      methods[name] = function (this: unknown, ...args: unknown[]) {
        worked = true;
        return method.apply(this, args);
      };
    }
  };
  watch(WebGL2RenderingContext.prototype, ['texImage2D', 'texSubImage2D']);
  for (const context of [CanvasRenderingContext2D, OffscreenCanvasRenderingContext2D])
    watch(context.prototype, ['fillText', 'strokeText', 'measureText']);
  const request = requestAnimationFrame;
  Object.assign(globalThis, {
    frames,
    requestAnimationFrame: (draw: FrameRequestCallback) =>
      request(now => {
        worked = false;
        const start = performance.now();
        draw(now);
        frames.push({ time: performance.now() - start, worked });
      }),
  });
}

/** What the entered game costs: to load, and while it stands there. */
export async function measure(): Promise<Row[]> {
  await buildGame('dist/page');
  const files: Promise<Buffer>[] = [];
  const prepare = async (page: Page) => {
    page.on('response', response => files.push(response.body().catch(() => Buffer.alloc(0))));
    await page.addInitScript(watchFrames);
  };
  const player = await Player.join({ prepare, query: 'openId=idle&gm=0' });
  try {
    await player.see('公告');
    await player.tapAt(5, 5);
    await player.tap('btn_sure');
    await player.see('主城', 60_000);
    const loaded = await Promise.all(files);
    await player.miss('lbl_progress');
    // What opens by itself, and the first answers, come now.
    await player.page.waitForTimeout(6000);
    await player.page.evaluate('frames.length = 0');
    await player.page.waitForTimeout(SECONDS * 1000);
    const frames = (await player.page.evaluate('frames')) as Frame[];
    const megabytes =
      loaded.map(file => Math.min(file.length, gzipSync(file).length)).reduce((a, b) => a + b) / 2 ** 20;
    const busy = frames.filter(({ worked }) => worked).length;
    return [
      {
        what: 'everything loaded up to the main screen',
        ours: megabytes,
        reference: 0,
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
