import { type ChildProcess, fork } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { UserError } from '#formats/UserError';
import type { DrawFile } from './files';
import type { HostName } from './hosts';
import { StateLock } from './StateLock';

/** What `npm start` is called with, as far as the server needs it. */
interface Values {
  port?: string;
  address?: string;
  new?: boolean;
  test?: boolean;
  at?: string;
  inspect?: boolean;
}

export interface ServeOptions {
  /** The built game. */
  site: string;
  packages?: string;
  host: HostName;
  values: Values;
}

/** From `npm start` to the server's process. A page that has seen another `build` reloads. */
export type ToServer =
  | { start: ServeOptions & { port: number; isAnyPort: boolean; file: string; build: number } }
  | { build: number }
  | { drawn: string };
/** Sent when its code has loaded, and when it listens; then for each file that has to be drawn. */
export type FromServer = 'loaded' | { port: number; url: string } | { draw: string };

const DEFAULT_PORT = 8080;
const STATE = '.cache/server.json';

/** The local server in a process of its own, so that it can be replaced by a changed one. */
export class ServerProcess {
  url = '';
  private port: number;
  private child: ChildProcess | null = null;
  /** Begins with the time, so that pages which an earlier `npm start` has served reload, too. */
  private build = Date.now();
  private readonly file: string;
  private lock?: StateLock;

  constructor(
    private readonly options: ServeOptions,
    private readonly draw: DrawFile,
  ) {
    const { values } = options;
    this.port = Number(values.port ?? DEFAULT_PORT);
    // The system tidies up what the server saves after this process has ended.
    this.file = values.new ? join(tmpdir(), `quillmoor-${randomUUID()}.json`) : STATE;
    if (values.new) process.once('exit', () => rmSync(this.file, { force: true }));
  }

  /** Throws if another server uses the saved state. */
  async takeState(): Promise<void> {
    this.lock = await StateLock.take(this.file);
  }

  /**
   * Starts the server from its present sources. The former one serves until they have loaded, and leaves its state to
   * the new one. Throws if they fail, after the process has printed the reason. `built` is awaited, too: the first server
   * loads while the game is built.
   */
  async restart(built?: Promise<void>): Promise<void> {
    const { values } = this.options;
    // The debugger's port is free only after the former one has ended.
    if (values.inspect) await this.stop();
    const next = fork('build/run.mjs', ['server/serve.ts'], { execArgv: values.inspect ? ['--inspect'] : [] });
    next.on('message', async (message: FromServer) => {
      if (message === 'loaded' || !('draw' in message)) return;
      await this.draw(message.draw);
      send(next, { drawn: message.draw });
    });
    const answer = answersOf(next);
    const loading = answer().then(message => {
      if (!message) throw new UserError('the server does not load');
    });
    await Promise.all([loading, built]);
    await this.stop();
    this.child = next;
    const isFirst = !this.url;
    const options = { ...this.options, values: { ...values, at: isFirst ? values.at : undefined } };
    const { port, file, build } = this;
    send(next, { start: { ...options, port, file, build, isAnyPort: isFirst && !values.port } });
    const listening = (await answer()) as Extract<FromServer, { url: string }> | null;
    if (!listening) throw new UserError('the server does not start');
    next.once('exit', (code, signal) => {
      if (code || signal) console.error('The server has ended. It starts again after the next change in it.');
    });
    this.port = listening.port;
    this.url = listening.url;
    this.lock?.write(this.url);
  }

  reloadPages(): void {
    this.build++;
    if (this.child?.connected) send(this.child, { build: this.build });
  }

  /** The process saves its state, and ends. */
  private async stop(): Promise<void> {
    const { child } = this;
    if (!child?.connected) return;
    child.disconnect();
    await once(child, 'exit');
  }
}

// Without a callback it would throw when that process has just ended.
const send = (child: ChildProcess, message: ToServer) => child.send(message, () => {});

/** Returns a function for the next message of a process: null once it has ended. */
function answersOf(child: ChildProcess): () => Promise<FromServer | null> {
  const end = once(child, 'exit').then(() => null);
  return () => Promise.race([once(child, 'message').then(([message]) => message), end]);
}

/** Otherwise the next output would end the process once its terminal, or the program that reads it, has closed. */
export function ignoreClosedOutput(): void {
  for (const output of [process.stdout, process.stderr]) output.on('error', () => {});
}
