import { createServer, type Server as HttpServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { control } from './control';
import { type DrawFile, sendFile, serveFile } from './files';
import { Game } from './game/Game';
import type { Front } from './hosts';
import { type Fault, InjectedFaults } from './InjectedFaults';
import { isForeign } from './isForeign';
import { ACTIONS } from './platform';
import { State } from './State';

export interface ServerOptions {
  port?: number;
  /** The network address to listen on. By default only this machine can connect, and no page of another site. */
  host?: string;
  /** The folder of the page and its resources. */
  root?: string;
  /** Draws a file that is missing there, if it can. */
  draw?: DrawFile;
  /** A stand-in host to run the game in. Without one the plain page is served. */
  front?: Front;
  /** The state file. Without one nothing is saved. */
  file?: string;
  /** New roles are beginners, led by the guide, instead of the sample player. */
  isNew?: boolean;
  /** Turns on the test actions over HTTP and the console commands. */
  isTest?: boolean;
  /** Computer players chat unasked. */
  hasChatter?: boolean;
  /** Receives the event stream of each open page that asks for one, to tell it of new builds. */
  onPage?: (stream: ServerResponse) => void;
}

/** A progress or payment report from the client, unparsed. */
export interface Report {
  path: string;
  query: Record<string, string>;
  body: string;
}

const MAX_BODY_BYTES = 64 * 1024;
const MAX_REPORTS = 200;

const ANY_ORIGIN = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*',
  'Access-Control-Allow-Methods': 'GET, POST',
};

/** The local server: the page's files, the platform, the game server and the report host on one port. */
export class Server {
  readonly state: State;
  readonly game: Game;
  readonly faults = new InjectedFaults();
  /** The latest reports, the oldest first. */
  readonly reports: Report[] = [];
  private readonly http: HttpServer;

  private constructor(private readonly options: ServerOptions) {
    this.state = new State(options.file, options.isNew);
    this.game = new Game(this.state, options);
    this.http = createServer((request, response) => {
      this.answer(request, response).catch(reason => {
        console.error(reason);
        response.destroy();
      });
    });
    // A client that uses a kept connection just as the server ends it would fail.
    this.http.keepAliveTimeout = 0;
    this.http.on('upgrade', (request, socket, head) => {
      if (this.admits(request)) this.game.upgrade(request, socket, head);
      // Nothing listens to the socket's errors, so an answer to a page that has left would end the process.
      else socket.destroy();
    });
  }

  static async start(options: ServerOptions = {}): Promise<Server> {
    const server = new Server(options);
    const { port = 0, host = '127.0.0.1' } = options;
    await new Promise<void>((ready, fail) => {
      server.http.once('error', fail);
      server.http.listen(port, host, ready);
    }).catch(reason => {
      // Its clock would go on, and save an old state over that of the server that starts in its place.
      server.game.stop();
      throw reason;
    });
    return server;
  }

  get port(): number {
    return (this.http.address() as AddressInfo).port;
  }
  get url(): string {
    const { host = '127.0.0.1' } = this.options;
    return `http://${host.includes(':') ? `[${host}]` : host}:${this.port}`;
  }

  stop(): Promise<void> {
    this.game.stop();
    this.state.save();
    this.http.closeAllConnections();
    return new Promise(done => this.http.close(() => done()));
  }

  private admits(request: IncomingMessage): boolean {
    return this.options.host !== undefined || !isForeign(request);
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!this.admits(request)) {
      response.writeHead(403).end('Only for pages at localhost. Start with --address 127.0.0.1 to admit others.');
      return;
    }
    const url = new URL(`http://local${request.url}`);
    const query = Object.fromEntries(url.searchParams);
    const body = await readBody(request);
    if (body === null) {
      response.writeHead(413, ANY_ORIGIN).end();
      return;
    }
    // Builds with archives of their own ask for them by path.
    if (url.pathname.endsWith('/h5Download2.php')) query.action = 'game.h5Download';
    if (request.method === 'OPTIONS') response.writeHead(204, ANY_ORIGIN).end();
    else if (query.action) await this.act(query, request, response);
    else if (isReport(url.pathname)) {
      this.reports.push({ path: url.pathname, query, body });
      if (this.reports.length > MAX_REPORTS) this.reports.shift();
      response.writeHead(200, ANY_ORIGIN).end('ok');
    } else if (url.pathname === '/reload' && this.options.onPage) {
      response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store' });
      this.options.onPage(response);
    } else if (url.pathname === '/' && !this.options.isTest && !url.searchParams.has('gm')) {
      // Console commands are off, so hide the console's button too.
      url.searchParams.set('gm', '0');
      response.writeHead(302, { Location: url.search }).end();
    } else await this.serve(url.pathname, response);
  }

  private async serve(path: string, response: ServerResponse): Promise<void> {
    const { root, draw, front } = this.options;
    const name = path === '/' ? 'index.html' : path.slice(1);
    if (front?.policy) response.setHeader('Content-Security-Policy', front.policy);
    if (front && Object.hasOwn(front.files, name)) await sendFile(name, front.files[name], response);
    else if (root) await serveFile(root, name, response, draw);
    else response.writeHead(404).end();
  }

  private async act(query: Record<string, string>, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { action } = query;
    const fault = this.faults.take(action);
    if (fault.delay) await wait(fault.delay);
    if (fault.drop) {
      response.destroy();
      return;
    }
    const answer = applyFault(this.run(query, request), fault);
    const type = typeof answer === 'string' ? 'application/json; charset=utf-8' : 'application/zip';
    response.writeHead(200, { ...ANY_ORIGIN, 'Content-Type': type, 'Cache-Control': 'no-store' }).end(answer);
  }

  private run(query: Record<string, string>, request: IncomingMessage): object | Uint8Array {
    if (this.options.isTest && query.action.startsWith('test.')) return control(this, query);
    const handler = Object.hasOwn(ACTIONS, query.action) ? ACTIONS[query.action] : null;
    if (!handler) return { code: 404, error: 404, msg: `unknown action: ${query.action}` };
    const { state, game, port } = this;
    return handler({ query, state, game, host: request.headers.host!, port, now: game.now });
  }
}

function applyFault(reply: object | Uint8Array, { reply: other, garble }: Fault): string | Uint8Array {
  const answer = reply instanceof Uint8Array ? reply : JSON.stringify({ ...reply, ...other });
  return garble ? answer.slice(0, answer.length / 2) : answer;
}

const isReport = (path: string): boolean => path === '/Qorv/taskMonitoring' || path === '/velto/eventReport';

/** Null for a body above the limit. The excess is read and discarded, so that the client gets its answer. */
async function readBody(request: IncomingMessage): Promise<string | null> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size <= MAX_BODY_BYTES) chunks.push(chunk);
  }
  return size > MAX_BODY_BYTES ? null : Buffer.concat(chunks).toString();
}
