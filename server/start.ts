import { parseArgs } from 'node:util';
import build from '../build/build';
import { frontOf, HOSTS } from './hosts';
import { Server, type ServerOptions } from './Server';

const OPTIONS = {
  port: { type: 'string' },
  address: { type: 'string' },
  host: { type: 'string', default: 'page' },
  new: { type: 'boolean' },
  test: { type: 'boolean' },
  at: { type: 'string' },
} as const;

/**
 * Builds the game and serves it: `npm start -- --port 9000 --address 0.0.0.0`
 *
 * `--host=native` and `--host=minigame` put it into small stand-ins of those hosts.
 * With `--new` everybody begins as a new player, and nothing is kept. With `--test` the server obeys tests and
 * commands in the chat. `--at "sat 20:00"` moves the server's clock forward.
 */
export default async function start(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: OPTIONS });
  const host = HOSTS.find(name => name === values.host);
  if (!host) throw new Error(`--host is one of ${HOSTS.join(', ')}; the network address is --address`);
  console.log('Building the game. The first time it draws all art, which can take a minute.');
  await build([]);
  const front = await frontOf(host);
  const file = values.new ? undefined : '.cache/server.json';
  const options = {
    root: 'dist/page',
    file,
    front,
    host: values.address,
    isNew: values.new,
    isTest: values.test,
    hasChatter: true,
  };
  const server = await listen({ ...options, port: Number(values.port ?? 8080) }, !values.port);
  if (values.at && !server.game.moveClock(values.at)) {
    await server.stop();
    throw new Error('--at takes a coming time, such as "20:00", "sat 20:00", "+3h" or "2030-05-01 20:00"');
  }
  if (server.state.clock.offsetMs) console.log(`The server's clock says ${new Date(server.game.nowMs).toString()}`);
  console.log(`Quillmoor is ready: ${server.url}`);
}

/** With `anyPort`, falls back to a free port when the wanted one is in use. */
async function listen(options: ServerOptions, anyPort: boolean): Promise<Server> {
  try {
    return await Server.start(options);
  } catch (reason) {
    if (!anyPort || (reason as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw reason;
    return Server.start({ ...options, port: 0 });
  }
}
