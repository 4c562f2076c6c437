import { once } from 'node:events';
import type { ServerResponse } from 'node:http';
import { networkInterfaces } from 'node:os';
import { UserError } from '#formats/UserError';
import { frontOf, reloadable } from './hosts';
import { Server, type ServerOptions } from './Server';
import { type FromServer, ignoreClosedOutput, type ToServer } from './ServerProcess';

/** Milliseconds after which a page looks for a server that has restarted. */
const RETRY_MS = 100;

/** The process behind `npm start` that serves the game (`ServerProcess`). */
export default async function serve(): Promise<void> {
  ignoreClosedOutput();
  // Without a callback it would throw when `npm start` has just ended.
  const send = (message: FromServer) => process.send!(message, () => {});
  let server: Server | undefined;
  process.once('disconnect', async () => {
    await server?.stop();
    process.exit(0);
  });
  // The build has failed while this code was loading.
  if (!process.connected) return;
  send('loaded');
  const [{ start }] = (await once(process, 'message')) as [Extract<ToServer, { start: unknown }>];
  const { site, packages, host, values, port, isAnyPort, file } = start;
  // Ctrl+C may come between a change and its saving. With `--new`, `npm start` has removed the file by then.
  if (!values.new) process.once('exit', () => server?.state.save());
  const makeFront = async (build: number) => reloadable(await frontOf(host, site, packages), build);
  const front = await makeFront(start.build);
  const pages = new PageReload(start.build);
  /** Has an event by the name of each file that may be there now. */
  const drawn = new EventTarget();
  const options: ServerOptions = {
    root: site,
    draw: async name => {
      send({ draw: name });
      await once(drawn, name);
    },
    file,
    front,
    host: values.address,
    isNew: values.new,
    isTest: values.test,
    hasChatter: true,
    port,
    onPage: page => pages.add(page),
  };
  server = await listen(options, isAnyPort);
  process.on('message', async (message: Exclude<ToServer, { start: unknown }>) => {
    if ('drawn' in message) drawn.dispatchEvent(new Event(message.drawn));
    else {
      Object.assign(front, await makeFront(message.build));
      pages.show(message.build);
    }
  });
  if (values.at && !server.game.moveClock(values.at))
    throw new UserError('--at takes a coming time, such as "20:00", "sat 20:00", "+3h" or "2030-05-01 20:00"');
  if (server.game.leadMs) console.log(`The server's clock says ${new Date(server.game.nowMs).toString()}`);
  send({ port: server.port, url: urlsOf(server, values.address) });
}

/** The open pages, which reload when they hear of another build than their own. */
class PageReload {
  private readonly pages = new Set<ServerResponse>();

  constructor(private build: number) {}

  add(page: ServerResponse): void {
    this.pages.add(page);
    page.once('close', () => this.pages.delete(page));
    this.send(page);
  }

  show(build: number): void {
    this.build = build;
    for (const page of this.pages) this.send(page);
  }

  private send(page: ServerResponse): void {
    page.write(`retry: ${RETRY_MS}\ndata: ${this.build}\n\n`);
  }
}

/** With `isAnyPort`, falls back to a free port when the wanted one is in use or reserved. */
const listen = (options: ServerOptions, isAnyPort: boolean): Promise<Server> =>
  Server.start(options).catch(reason => {
    if (!isAnyPort) throw new UserError(reason.message);
    return Server.start({ ...options, port: 0 });
  });

/** What to open in a browser. `0.0.0.0` stands for all of the machine's addresses, and can't be opened elsewhere. */
function urlsOf({ url, port }: Server, address?: string): string {
  if (address !== '0.0.0.0') return url;
  const own = Object.values(networkInterfaces()).flatMap(each => each ?? []);
  const reachable = own.filter(({ family }) => family === 'IPv4');
  return reachable.map(each => `http://${each.address}:${port}`).join(' or ');
}
