import type { Server } from './Server';

type Control = (server: Server, query: Record<string, string>) => void;

/** The HTTP actions by which a test in another process controls the server. Only with `--test`. */
const CONTROLS = new Map<string, Control>([
  // `on` is an action of the platform, a message of the game, or "connect"; `fault` is JSON.
  [
    'test.play',
    ({ faults, game }, { on, fault }) => (isAction(on) ? faults : game.faults).inject(on, JSON.parse(fault)),
  ],
  [
    'test.stop',
    ({ faults, game }, { on }) => {
      faults.clear(on);
      game.faults.clear(on);
    },
  ],
  ['test.time', ({ game }, { to }) => game.moveClock(to)],
  ['test.drop', ({ game }) => game.drop()],
  ['test.ban', ({ game }, { open_id, until, remark }) => game.ban(open_id, Number(until), remark)],
]);

const isAction = (name: string): boolean => name.includes('.');

export function control(server: Server, query: Record<string, string>): object {
  const run = CONTROLS.get(query.action);
  run?.(server, query);
  return { code: run ? 200 : 404 };
}
