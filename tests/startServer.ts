import { Server, type ServerOptions } from '../server/Server';

/** Far from any daily or weekly event: one that begins during a test opens a window, or counts as a leak. */
const TIME = 'wed 10:00';

/** Starts a server for the game in a browser. Without `hasNotices` no notice board opens over the start screen. */
export async function startServer({
  hasNotices = false,
  ...options
}: ServerOptions & { hasNotices?: boolean } = {}): Promise<Server> {
  const server = await Server.start({ root: 'dist/page', ...options });
  server.game.moveClock(TIME);
  if (!hasNotices) server.faults.inject('game.getNotice', { reply: { code: 404 } });
  return server;
}
