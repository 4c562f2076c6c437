import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { Page } from 'playwright-core';
import { frontOf, type HostName } from '../server/hosts';
import type { Server } from '../server/Server';
import { drawFrame, drawOnDemand } from './drawOnDemand';
import { openBrowser, WAIT_LIMIT_MS } from './openBrowser';
import { type OtherBrowser, openOther, type Size } from './otherBrowsers';
import { startServer } from './startServer';

export interface PlayerOptions {
  width?: number;
  height?: number;
  /** The page's query string: "openId=ann". */
  query?: string;
  /** The host stand-in; without one, a plain page. */
  host?: HostName;
  /** A running server. Without one, the player starts its own. */
  server?: Server;
  /** In place of Chromium. */
  browser?: OtherBrowser;
  /** Fills the pixels of every frame, as a real browser does. Otherwise only those of a photograph. */
  drawsEveryFrame?: boolean;
  /** Passes the drawing calls of every frame to the graphics driver, also where no pixels are filled. */
  checksEveryFrame?: boolean;
  /** Runs before the game loads. */
  prepare?: (page: Page) => Promise<unknown>;
}

/** A drawing call that the graphics driver has refused. Chromium only warns of it. */
const REFUSED_CALL = /WebGL.*INVALID_/;

/** Runs in the game's context. */
const openViews = 'ViewMgr.openViews.map(view => view.viewInfo?.url).join()';

/** Taps that follow each other much sooner are a double tap. In game time. */
const BETWEEN_TAPS_MS = 333;

/** A place on the page, in its own pixels. */
interface Spot {
  x: number;
  y: number;
}

async function openPage(
  { browser, drawsEveryFrame }: PlayerOptions,
  viewport: Size,
): Promise<[Page, () => Promise<void>]> {
  if (browser) {
    const page = await openOther(browser, viewport);
    return [page, () => page.close()];
  }
  const chromium = await openBrowser(drawsEveryFrame);
  return [await chromium.newPage({ viewport, deviceScaleFactor: 2 }), () => chromium.close()];
}

/** SLOW=16 makes pages as slow as on a busy machine, which shows what a test takes for granted. */
async function slowDown(page: Page, rate: number): Promise<void> {
  if (!rate) return;
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

/**
 * Drives the built game in a real browser: finds nodes by name or text, waits for them, and taps them. Build the game
 * first.
 */
export class Player {
  /** The page's errors. */
  readonly errors: string[] = [];
  /** Ends when another tap no longer makes a double tap. */
  private rested: Promise<unknown> = Promise.resolve();

  private constructor(
    readonly page: Page,
    readonly server: Server,
    private readonly leave: () => Promise<void>,
  ) {
    page.on('pageerror', error => this.errors.push(String(error.stack ?? error)));
    page.on('console', message => {
      if (message.type() === 'error' || REFUSED_CALL.test(message.text())) this.errors.push(message.text());
    });
  }

  static async join(options: PlayerOptions = {}): Promise<Player> {
    const { width = 375, height = 667, query = 'openId=smoke', host } = options;
    const front = host && (await frontOf(host));
    const server = options.server ?? (await startServer({ front, hasNotices: true }));
    const [page, close] = await openPage(options, { width, height });
    const player = new Player(page, server, async () => {
      await close();
      if (!options.server) await server.stop();
    });
    if (!options.drawsEveryFrame) await drawOnDemand(page, options.checksEveryFrame);
    await options.prepare?.(page);
    await slowDown(page, Number(process.env.SLOW));
    await page.goto(`${server.url}/?${query}`);
    return player;
  }

  /** Presses start, and waits for the main screen. */
  async enterGame(): Promise<void> {
    await this.tap('btn_sure');
    await this.seeMainScreen();
  }

  /** Waits until the main screen is there, and takes taps: the guide's progress has come. */
  async seeMainScreen(): Promise<void> {
    await this.see('主城');
    await this.miss('lbl_progress');
    await this.miss('blocker');
  }

  close(): Promise<void> {
    return this.leave();
  }

  /** The context in which the game's code runs: the page, or a host's worker. */
  get game(): Pick<Page, 'evaluate'> {
    return (this.page.workers()[0] as Pick<Page, 'evaluate'> | undefined) ?? this.page;
  }

  /** Waits until a node with that name or text is visible, and returns its position. */
  async see(what: string): Promise<Spot> {
    const spot = await this.watch(what, true);
    const canvas = spot && (await this.page.locator('canvas').boundingBox());
    if (canvas) return { x: canvas.x + spot.x, y: canvas.y + spot.y };
    throw await this.fault(`"${what}" did not appear`);
  }

  async sees(what: string): Promise<boolean> {
    return Boolean(await this.game.evaluate(findOnStage, what));
  }

  /** Waits until it has gone. */
  async miss(what: string): Promise<void> {
    if (await this.watch(what, false)) throw await this.fault(`"${what}" did not go`);
  }

  /** Also says where the player is instead. */
  private async fault(message: string): Promise<Error> {
    const views = await this.game.evaluate<string>(openViews).catch(() => 'no game');
    return new Error([`${message}; open: ${views || 'no view'}`, ...this.errors].join('\n'));
  }

  /** Looks for it within the game: on a busy machine, a toast may be gone before the next call from here. */
  private async watch(what: string, isWanted: boolean): Promise<Spot | null> {
    for (const end = performance.now() + WAIT_LIMIT_MS; performance.now() < end; await this.page.waitForTimeout(50)) {
      const wait = `(${watchStage})(${findOnStage}, ${JSON.stringify(what)}, ${isWanted}, ${end - performance.now()})`;
      // Evaluation fails while the page navigates.
      const spot = await this.game.evaluate<Spot | null | undefined>(wait).catch(() => undefined);
      if (spot !== undefined) return spot;
    }
    throw await this.fault(`the game did not start to show "${what}"`);
  }

  /** Waits for game time: where the page stood still, nothing has moved on. */
  async rest(ms: number): Promise<void> {
    await this.game.evaluate(restInGame, ms);
  }

  /** Taps something as soon as it can be seen. */
  async tap(what: string): Promise<void> {
    await this.rested;
    const { x, y } = await this.see(what);
    await this.tapAt(x, y);
  }

  async tapAt(x: number, y: number): Promise<void> {
    await this.rested;
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    // The tap may load the page anew.
    this.rested = this.rest(BETWEEN_TAPS_MS).catch(() => {});
    await this.page.waitForTimeout(40);
    await this.page.mouse.up();
  }

  async photograph(path: string): Promise<void> {
    await mkdir(dirname(path), { recursive: true });
    await drawFrame(this.game);
    await this.page.screenshot({ path });
  }
}

/**
 * Runs in the game's context: the canvas position of the topmost visible node with that name or text. Undefined without a
 * stage.
 */
function findOnStage(what: string): Spot | null | undefined {
  interface Seen {
    name: string;
    text?: unknown;
    visible: boolean;
    alpha: number;
    active: boolean;
    width: number;
    height: number;
    children: readonly Seen[];
    toStage(x: number, y: number): Spot;
  }
  const stage = (globalThis as unknown as { _R?: { app?: { root?: Seen & { clientScale: number } } } })._R?.app?.root;
  if (!stage) return undefined;
  const find = (node: Seen): Spot | null => {
    if (!node.visible || !node.active || node.alpha < 0.1) return null;
    for (const child of [...node.children].reverse()) {
      const spot = find(child);
      if (spot) return spot;
    }
    if (node.name !== what && node.text !== what) return null;
    const { x, y } = node.toStage(node.width / 2, node.height / 2);
    return x >= 0 && y >= 0 && x <= stage.width && y <= stage.height ? { x, y } : null;
  };
  const spot = find(stage);
  return spot && { x: spot.x * stage.clientScale, y: spot.y * stage.clientScale };
}

/** Runs in the game's context, until the node is there or gone, and returns its place. Undefined before the game starts. */
async function watchStage(
  find: typeof findOnStage,
  what: string,
  isWanted: boolean,
  ms: number,
): Promise<Spot | null | undefined> {
  const { _R } = globalThis as unknown as { _R?: { app?: { stage: { isNoticed(): boolean } } } };
  for (const end = performance.now() + ms; ; await new Promise(next => setTimeout(next, 50))) {
    const spot = find(what);
    // The player has not noticed yet what the screen shows now.
    if (spot && isWanted && _R?.app?.stage.isNoticed() === false) continue;
    if (spot === undefined || Boolean(spot) === isWanted || performance.now() > end) return spot;
  }
}

/** Runs in the game's context. */
function restInGame(ms: number): Promise<void> {
  /** The game makes up no more time than this after a late frame. */
  const longest = 250;
  let left = ms;
  let last = performance.now();
  return new Promise(done => {
    const next = (now: number) => {
      left -= Math.min(Math.max(0, now - last), longest);
      last = now;
      if (left > 0) requestAnimationFrame(next);
      else done();
    };
    requestAnimationFrame(next);
  });
}
