import { Server, type ServerOptions } from '../../server/Server';

/** The builds that these tests play: the site for pages and shells, and the mini-game packages. */
export const SITE = '.cache/e2e/site';
export const PACKAGES = '.cache/e2e/packages';

/** Starts a server with the built site. It has no notices, because their board would open over everything. */
export async function startServer(options: ServerOptions = {}): Promise<Server> {
  const server = await Server.start({ root: SITE, ...options });
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  return server;
}
