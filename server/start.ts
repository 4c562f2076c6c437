import { parseArgs } from 'node:util';
import { buildGame } from '../build/build';
import { Server, type ServerOptions } from './Server';

/** Builds the game and serves it: `npm start -- --port 9000 --host 0.0.0.0` */
export default async function start(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: { port: { type: 'string' }, host: { type: 'string' } } });
  await buildGame();
  const options = { root: 'dist/page', file: '.cache/server.json', host: values.host };
  const server = await listen({ ...options, port: Number(values.port ?? 8080) }, !values.port);
  console.log(`Quillmoor is ready: ${server.url}`);
}

/** Another program may have the usual port: then any other will do. */
async function listen(options: ServerOptions, anyPort: boolean): Promise<Server> {
  try {
    return await Server.start(options);
  } catch (reason) {
    if (!anyPort || (reason as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw reason;
    return Server.start({ ...options, port: 0 });
  }
}
