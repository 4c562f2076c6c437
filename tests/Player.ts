import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { Server } from '../server/Server';
import { openBrowser } from './openBrowser';

export interface PlayerOptions {
  width?: number;
  height?: number;
  /** What stands behind the page's address: "openId=ann". */
  query?: string;
  /** A server that runs already; else the player brings one. */
  server?: Server;
}

/** A place on the page, in its own pixels. */
interface Spot {
  x: number;
  y: number;
}

/**
 * Somebody who plays the built game in a real browser: finds things by what they are called or what they
 * say, waits for them, and taps them. Build the game first.
 */
export class Player {
  /** What the page complained about. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    readonly server: Server,
    private readonly leave: () => Promise<void>,
  ) {
    page.on('pageerror', error => this.errors.push(String(error.stack ?? error)));
    page.on('console', message => message.type() === 'error' && this.errors.push(message.text()));
  }

  static async join(options: PlayerOptions = {}): Promise<Player> {
    const { width = 375, height = 667, query = 'openId=smoke' } = options;
    const server = options.server ?? (await Server.start({ root: 'dist/page' }));
    const browser: Browser = await openBrowser();
    const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
    const player = new Player(page, server, async () => {
      await browser.close();
      if (!options.server) await server.stop();
    });
    await page.goto(`${server.url}/?${query}`);
    return player;
  }

  close(): Promise<void> {
    return this.leave();
  }

  /** Waits until something of that name or text can be seen, and says where. */
  async see(what: string, ms = 20_000): Promise<Spot> {
    const found = await this.page.waitForFunction(findOnStage, what, { timeout: ms, polling: 50 }).catch(() => null);
    if (!found) throw new Error(`"${what}" did not appear${this.errors.length ? `\n${this.errors.join('\n')}` : ''}`);
    return (await found.jsonValue()) as Spot;
  }

  async sees(what: string): Promise<boolean> {
    return (await this.page.evaluate(findOnStage, what)) !== null;
  }

  /** Waits until it has gone. */
  async miss(what: string, ms = 20_000): Promise<void> {
    await this.page.waitForFunction(`!(${findOnStage})(${JSON.stringify(what)})`, null, { timeout: ms, polling: 50 });
  }

  /** Taps something as soon as it can be seen. */
  async tap(what: string, ms?: number): Promise<void> {
    const { x, y } = await this.see(what, ms);
    await this.tapAt(x, y);
  }

  async tapAt(x: number, y: number): Promise<void> {
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.waitForTimeout(40);
    await this.page.mouse.up();
  }

  async photograph(path: string): Promise<void> {
    await mkdir(dirname(path), { recursive: true });
    await this.page.screenshot({ path });
  }
}

/** Runs in the page: the middle of the topmost node of that name, or with that text, that is really shown. */
function findOnStage(what: string): Spot | null {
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
  const canvas = document.querySelector('canvas');
  if (!stage || !canvas) return null;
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
  if (!spot) return null;
  const { left, top } = canvas.getBoundingClientRect();
  return { x: left + spot.x * stage.clientScale, y: top + spot.y * stage.clientScale };
}
