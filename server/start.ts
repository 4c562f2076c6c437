import { parseArgs } from 'node:util';
import { UserError } from '#formats/UserError';
import { LiveBuild } from '../build/LiveBuild';
import { watchSources } from '../build/watch';
import { HOSTS } from './hosts';
import { ignoreClosedOutput, ServerProcess } from './ServerProcess';

const OPTIONS = {
  port: { type: 'string' },
  address: { type: 'string' },
  host: { type: 'string', default: 'page' },
  new: { type: 'boolean' },
  test: { type: 'boolean' },
  at: { type: 'string' },
  inspect: { type: 'boolean' },
} as const;

const MAX_PORT = 65535;

const CLIENT = /^(src|screens)\//;
const SERVER = /^(server|src\/(enums|formats))\//;
const TABLES = /^server\/tables\//;

/**
 * Builds the game and serves it: `npm start -- --port 9000 --address 0.0.0.0`
 *
 * `--host=native` and `--host=minigame` put it into small stand-ins of those hosts.
 * With `--new` everybody begins as a new player, and nothing is kept. With `--test` the server obeys tests and
 * commands in the chat. `--at "sat 20:00"` moves the server's clock forward. `--inspect` opens the server's debugger.
 *
 * A change in the client or the tables reloads the page; a change in the server restarts it with its state.
 */
export default async function start(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: OPTIONS });
  const host = HOSTS.find(name => name === values.host);
  if (!host) throw new UserError(`--host is one of ${HOSTS.join(', ')}; the network address is --address`);
  const { port = '0' } = values;
  if (!/^\d+$/.test(port) || Number(port) > MAX_PORT) throw new UserError(`--port takes a number up to ${MAX_PORT}`);
  endWithNpm();
  ignoreClosedOutput();
  const build = new LiveBuild(host === 'minigame' ? 'dist/live/minigame' : undefined);
  const server = new ServerProcess({ site: build.site, packages: build.packages, host, values }, name =>
    build.art.draw(name),
  );
  await server.takeState();
  console.log('Building the game. The first time, its art is drawn while you play.');
  const started = server.restart(build.update());
  // What is saved during the first build is built next.
  watchSources(['src', 'screens', 'server', 'art', 'page', 'build'], async paths => {
    await started;
    await showChanges(paths, build, server);
  });
  await started;
  console.log(`Quillmoor is ready: ${server.url}`);
  await build.art.drawAhead();
}

/** Builds what the changed files touch, restarts a changed server, and reloads the open pages. */
async function showChanges(paths: readonly string[], build: LiveBuild, server: ServerProcess): Promise<void> {
  const begun = performance.now();
  const touches = (sources: RegExp) => paths.some(path => sources.test(path));
  const steps = [touches(CLIENT) && build.update(paths), touches(SERVER) && server.restart()];
  const [built, restarted] = await Promise.allSettled(steps);
  if (built.status === 'rejected') throw built.reason;
  // Also when the changed server fails: the former one serves the new client.
  if (touches(CLIENT) || touches(TABLES)) server.reloadPages();
  if (restarted.status === 'rejected') throw restarted.reason;
  const shown = paths.filter(path => CLIENT.test(path) || SERVER.test(path));
  const others = paths.filter(path => !shown.includes(path));
  if (shown.length) console.log(`${list(shown)}: ready after ${((performance.now() - begun) / 1000).toFixed(1)} s`);
  if (others.length) console.log(`${list(others)}: start again to see this change`);
}

/** Version control may change hundreds of files at once. */
const list = ([first, ...more]: readonly string[]): string =>
  more.length ? `${first} and ${more.length} more` : first;

/** A signal to npm may end only the shell through which npm has started this process, which then has another parent. */
function endWithNpm(): void {
  const { ppid } = process;
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || process.exit(0), 500);
}
