import { Server, type ServerOptions } from '../../server/Server';

/** Starts a server with the built site. It has no notices, because their board would open over everything. */
export async function startServer(options: ServerOptions = {}): Promise<Server> {
  const server = await Server.start({ root: 'dist/page', ...options });
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  return server;
}
