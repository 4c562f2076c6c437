import { execFile } from 'node:child_process';
import { parseArgs } from 'node:util';
import { LiveBuild } from '../build/LiveBuild';
import { watchSources } from '../build/watch';
import { HOSTS } from './hosts';
import { ServerProcess } from './ServerProcess';
import { isRunning } from './StateLock';

const OPTIONS = {
  port: { type: 'string' },
  address: { type: 'string' },
  host: { type: 'string', default: 'page' },
  new: { type: 'boolean' },
  test: { type: 'boolean' },
  at: { type: 'string' },
  inspect: { type: 'boolean' },
} as const;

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
  if (!host) throw new Error(`--host is one of ${HOSTS.join(', ')}; the network address is --address`);
  endWithNpm();
  console.log('Building the game. The first time it draws all art, which can take a minute.');
  const build = new LiveBuild(host === 'minigame' ? 'dist/live/minigame' : undefined);
  const server = new ServerProcess({ site: build.site, packages: build.packages, host, values });
  await server.takeState();
  const started = server.restart(build.start());
  // What is saved during the first build is built next.
  watchSources(['src', 'screens', 'server', 'art', 'page', 'build'], async paths => {
    await started;
    const begun = performance.now();
    const touches = (sources: RegExp) => paths.some(path => sources.test(path));
    const steps = [touches(CLIENT) && build.update(paths), touches(SERVER) && server.restart()];
    const [built, restarted] = await Promise.allSettled(steps);
    if (built.status === 'rejected') throw built.reason;
    // Also when the changed server fails: the former one serves the new client.
    if (touches(CLIENT) || touches(TABLES)) server.reloadPages();
    if (restarted.status === 'rejected') throw restarted.reason;
    const needsStart = paths.filter(path => !CLIENT.test(path) && !SERVER.test(path));
    if (needsStart.length) console.log(`${needsStart[0]} has changed: start again to see it`);
    else console.log(`${paths.join(', ')}: ready after ${((performance.now() - begun) / 1000).toFixed(1)} s`);
  });
  await started;
  console.log(`Quillmoor is ready: ${server.url}`);
  checkScreens();
}

/** A signal to npm reaches only the shell between it and this process. */
function endWithNpm(): void {
  const shell = process.ppid;
  if (process.env.npm_lifecycle_event) setInterval(() => isRunning(shell) || process.exit(0), 500);
}

/** In a process of its own: it takes some seconds, for which the first change would have to wait. */
function checkScreens(): void {
  execFile(process.execPath, ['build/run.mjs', 'build/screens.ts'], (failure, output, faults) => {
    if (failure) console.error(output + faults);
  });
}
