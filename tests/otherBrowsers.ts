import { type ChildProcess, spawn } from 'node:child_process';
import { EventEmitter, once } from 'node:events';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { type IncomingMessage, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { json } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { WebSocket } from 'ws';
import { WAIT_LIMIT_MS } from './openBrowser';

// Playwright steers only its own builds of Firefox and WebKit. These are the installed ones, by the W3C's WebDriver.

export const OTHER_BROWSERS = ['firefox', 'webkit'] as const;
export type OtherBrowser = (typeof OTHER_BROWSERS)[number];

interface Driver {
  open(url: string): Promise<unknown>;
  /** Runs an expression for the promise of a text, which is always kept. */
  run(expression: string): Promise<string>;
  /** Input sources with their actions, as the W3C describes them. */
  act(actions: readonly object[]): Promise<unknown>;
  /** A PNG in base64. */
  photograph(): Promise<string>;
  close(): Promise<unknown>;
}

/** Of a window, in its own pixels. */
export interface Size {
  width: number;
  height: number;
}

const DRIVERS: Record<OtherBrowser, (size: Size, screen: NodeJS.ProcessEnv) => Promise<Driver>> = {
  firefox: openFirefox,
  webkit: openWebKit,
};

/** A page of the size, with the part of Playwright's interface that `Player` uses. */
export async function openOther(name: OtherBrowser, size: Size): Promise<Page> {
  // Without a screen Firefox has no WebGL, and WebKit doesn't start.
  const [screen, display] = await start('Xvfb', ['-displayfd', '1', '-screen', '0', '1200x1200x24'], /(\d+)\n/);
  const driver = await DRIVERS[name](size, { DISPLAY: `:${display}` });
  const preparations = [`(${recordErrors})()`];
  const evaluate = async (code: unknown, value?: unknown): Promise<unknown> => {
    const expression =
      typeof code === 'function' ? `(${code})(${JSON.stringify(value)})` : `(0, eval)(${JSON.stringify(code)})`;
    const answer = `value => ({ value }), reason => ({ reason: String(reason) })`;
    const reply = await driver.run(`(async () => ${expression})().then(${answer}).then(JSON.stringify)`);
    const { value: result, reason } = JSON.parse(reply);
    if (reason) throw new Error(reason);
    return result;
  };
  const pointer = (...actions: object[]) => driver.act([{ type: 'pointer', id: 'mouse', actions }]);
  const page = {
    evaluate,
    // They run as soon as the page has loaded, which is before the game has.
    addInitScript: async (code: unknown, value?: unknown) => preparations.push(`(${code})(${JSON.stringify(value)})`),
    async goto(url: string) {
      await driver.open(url);
      for (const code of preparations) await evaluate(code);
    },
    mouse: {
      move: (x: number, y: number) =>
        pointer({ type: 'pointerMove', x: Math.round(x), y: Math.round(y), duration: 0, origin: 'viewport' }),
      down: () => pointer({ type: 'pointerDown', button: 0 }),
      up: () => pointer({ type: 'pointerUp', button: 0 }),
    },
    keyboard: {
      type: (text: string) =>
        driver.act([
          {
            type: 'key',
            id: 'keys',
            actions: [...text].flatMap(value => ['keyDown', 'keyUp'].map(type => ({ type, value }))),
          },
        ]),
    },
    locator: (selector: string) => ({
      boundingBox: () => evaluate(`document.querySelector('${selector}')?.getBoundingClientRect().toJSON()`),
    }),
    screenshot: async ({ path }: { path: string }) => writeFile(path, await driver.photograph(), 'base64'),
    waitForTimeout: wait,
    workers: () => [],
    on: () => {},
    async close() {
      await driver.close();
      screen.kill();
    },
  };
  return page as unknown as Page;
}

/** Runs in the page. */
function recordErrors(): void {
  const errors: string[] = [];
  Object.assign(globalThis, { pageErrors: errors });
  addEventListener('error', ({ message }) => errors.push(message));
  addEventListener('unhandledrejection', ({ reason }) => errors.push(String(reason)));
  const log = console.error;
  console.error = (...parts) => {
    errors.push(parts.join(' '));
    log(...parts);
  };
}

/** Starts a program, and returns what the pattern finds first in its output. */
async function start(
  command: string,
  args: string[],
  output: RegExp,
  env?: NodeJS.ProcessEnv,
): Promise<[ChildProcess, string]> {
  const program = spawn(command, args, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] });
  process.once('exit', () => program.kill());
  let text = '';
  const found = new Promise<string>((resolve, reject) => {
    for (const stream of [program.stdout, program.stderr]) {
      stream.on('data', data => {
        text += data;
        const match = text.match(output);
        if (match) resolve(match[1]);
      });
    }
    program.once('error', () => reject(new Error(`${command} is not installed`)));
    program.once('exit', () => reject(new Error(`${command} has ended: ${text}`)));
  });
  return [program, await found];
}

async function openFirefox(viewport: Size, screen: NodeJS.ProcessEnv): Promise<Driver> {
  const profile = await mkdtemp(join(tmpdir(), 'firefox-'));
  const args = ['--no-remote', '--profile', profile, '--remote-debugging-port', '0'];
  const [program, address] = await start('firefox-esr', args, /listening on (ws:\S+)/, screen);
  const socket = new WebSocket(`${address}/session`);
  await once(socket, 'open');
  const answers = new EventEmitter();
  socket.on('message', data => {
    const answer = JSON.parse(String(data));
    answers.emit(String(answer.id), answer);
  });
  let last = 0;
  const ask = async (method: string, params: object) => {
    const id = ++last;
    socket.send(JSON.stringify({ id, method, params }));
    const [answer] = await once(answers, String(id), { signal: AbortSignal.timeout(2 * WAIT_LIMIT_MS) });
    if (answer.type === 'error') throw new Error(`${method}: ${answer.message}`);
    return answer.result;
  };
  await ask('session.new', { capabilities: {} });
  const [{ context }] = (await ask('browsingContext.getTree', {})).contexts;
  await ask('browsingContext.setViewport', { context, viewport, devicePixelRatio: 2 });
  return {
    open: url => ask('browsingContext.navigate', { context, url, wait: 'complete' }),
    async run(expression) {
      const answer = await ask('script.evaluate', { expression, target: { context }, awaitPromise: true });
      return answer.result.value;
    },
    act: actions => ask('input.performActions', { context, actions }),
    photograph: async () => (await ask('browsingContext.captureScreenshot', { context })).data,
    async close() {
      socket.close();
      program.kill();
      await once(program, 'exit');
      await rm(profile, { recursive: true, force: true });
    },
  };
}

async function openWebKit({ width, height }: Size, screen: NodeJS.ProcessEnv): Promise<Driver> {
  const port = 20_000 + (process.pid % 10_000);
  const program = spawn('WebKitWebDriver', [`--port=${port}`], { env: { ...process.env, ...screen }, stdio: 'ignore' });
  process.once('exit', () => program.kill());
  const ask = async <T>(method: string, path: string, body?: object): Promise<T> => {
    // It closes idle connections without notice, so each call gets its own.
    const call = request({ port, path, method, agent: false });
    call.end(body && JSON.stringify(body));
    const [reply] = (await once(call, 'response')) as [IncomingMessage];
    const { value } = (await json(reply)) as { value: T };
    if (reply.statusCode !== 200) throw new Error(`${path}: ${JSON.stringify(value)}`);
    return value;
  };
  const isReady = () => ask('GET', '/status').then(Boolean, () => false);
  while (!(await isReady())) {
    if (program.exitCode !== null || !program.pid) throw new Error('WebKitWebDriver does not start');
    await wait(100);
  }
  const { sessionId } = await ask<{ sessionId: string }>('POST', '/session', { capabilities: {} });
  const post = <T>(path: string, body: object) => ask<T>('POST', `/session/${sessionId}/${path}`, body);
  const run = (expression: string) =>
    post<string>('execute/async', { script: `${expression}.then(arguments[0])`, args: [] });
  await post('timeouts', { script: 2 * WAIT_LIMIT_MS, pageLoad: WAIT_LIMIT_MS });
  // The window has bars of its own.
  await post('window/rect', { width, height });
  const [across, down] = JSON.parse(await run('Promise.resolve(JSON.stringify([innerWidth, innerHeight]))'));
  await post('window/rect', { width: 2 * width - across, height: 2 * height - down });
  return {
    open: url => post('url', { url }),
    run,
    act: actions => post('actions', { actions }),
    photograph: () => ask('GET', `/session/${sessionId}/screenshot`),
    async close() {
      await ask('DELETE', `/session/${sessionId}`);
      program.kill();
    },
  };
}
