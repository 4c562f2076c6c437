import type { Server } from '../server/Server';

let skippedMs = 0;
const realNow = Date.now.bind(Date);

/**
 * Lets time pass at once for the server and for a client in the same process: both clocks are offsets from
 * `Date.now`, which this moves for the rest of the test file. No message is sent. To jump as an operator does, use `server.game.moveClock`.
 */
export function skipTime(server: Server, ms: number): void {
  skippedMs += ms;
  Date.now = () => realNow() + skippedMs;
  server.game.tick();
}
