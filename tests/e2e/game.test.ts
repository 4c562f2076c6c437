import { type ExpectStatic, it, type TestContext } from 'vitest';
import type { GameFault } from '../../server/game/faults';
import { endSession, Offline } from '../../server/game/session';
import type { Server } from '../../server/Server';
import { Player } from '../Player';
import { startServer } from '../startServer';

// The way into the game and out of it, walked by tapping, in a real browser with the shipped code.

const START = 'btn_sure';

async function serve({ onTestFinished }: TestContext): Promise<Server> {
  const server = await startServer();
  onTestFinished(() => server.stop());
  return server;
}

/** Opens the page, up to the start button. */
async function visit({ onTestFinished }: TestContext, server: Server, account = 'ann') {
  const player = await Player.join({ server, query: `openId=${account}` });
  onTestFinished(() => player.close());
  await player.see(START);
  /** Logs out through the host. */
  const leave = () => player.page.evaluate('SDKUtils.doLogoutGame()');
  /** What the page threw; broken connections are only logged. */
  const faults = () => player.errors.filter(text => text.includes('Error:'));
  return { player, leave, faults };
}

const present = ({ game }: Server) => game.everybody().find(({ connection }) => connection?.isOpen);

it.concurrent('enters the game, and leads through its pages', async context => {
  const server = await serve(context);
  const { player, faults } = await visit(context, server);
  await player.enterGame();
  for (const page of ['英雄', '战役', '背包', '公会', '主城']) await player.tap(page);
  context.expect(faults()).toEqual([]);
});

it.concurrent('two fingers beside the game do not zoom it, and one moves a long text in its field', async context => {
  const { expect, onTestFinished } = context;
  const player = await Player.join({ server: await serve(context), width: 1200, query: `openId=${'long'.repeat(20)}` });
  onTestFinished(() => player.close());
  const session = await player.page.context().newCDPSession(player.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y: number, ...places: number[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((x, id) => ({ x, y, id })) });

  await touch('touchStart', 300, 140, 160);
  for (let way = 20; way <= 100; way += 20) await touch('touchMove', 300, 140 - way, 160 + way);
  await touch('touchEnd', 300);
  expect(await player.page.evaluate(() => visualViewport!.scale)).toBe(1);

  await player.tap('edit_account');
  const field = player.page.locator('input');
  const { x, y } = (await field.boundingBox())!;
  const scrolled = () => field.evaluate(input => input.scrollLeft);
  const end = await scrolled();
  await touch('touchStart', y + 10, x + 10);
  for (let way = 20; way <= 100; way += 20) await touch('touchMove', y + 10, x + 10 + way);
  await touch('touchEnd', y + 10);
  await expect.poll(scrolled).toBeLessThan(end);
});

// --- Broken connections ----------------------------------------------------------------------

type Breach = (server: Server) => void;
const fault =
  (on: string, what: GameFault): Breach =>
  ({ game }) =>
    game.faults.inject(on, { times: 1, ...what });

/** The moments at which the connection breaks: during the login, or on the main screen. */
const MOMENTS: { when: string; before?: Breach; inside?: Breach; end: 'game' | 'list' }[] = [
  { when: 'before it opens', before: fault('connect', { drop: true }), end: 'game' },
  { when: 'with the login on its way', before: fault('onLogin', { drop: true }), end: 'game' },
  { when: 'with the login done, its answer lost', before: fault('onLogin', { lose: true }), end: 'game' },
  { when: 'with the first requests of the main screen', before: fault('onLoadRedDotReq', { drop: true }), end: 'game' },
  { when: 'whenever it opens', before: fault('connect', { times: Infinity, drop: true }), end: 'list' },
  { when: 'in the middle of play', inside: ({ game }) => game.drop(), end: 'game' },
  {
    when: 'in play, and twice more on the way back',
    inside(server) {
      fault('connect', { drop: true })(server);
      fault('onTryLine', { drop: true })(server);
      server.game.drop();
    },
    end: 'game',
  },
  {
    when: 'in play, and the server has forgotten the session',
    inside(server) {
      present(server)!.record.path = undefined;
      server.game.drop();
    },
    end: 'list',
  },
  {
    when: 'because of a login elsewhere',
    inside: server => endSession(present(server)!, Offline.LoggedInElsewhere),
    end: 'list',
  },
  {
    when: 'in play, and for good',
    inside(server) {
      fault('connect', { times: Infinity, drop: true })(server);
      server.game.drop();
    },
    end: 'list',
  },
];

it.concurrent('returns to the game or to the start screen after a connection lost at any moment', async context => {
  const server = await serve(context);
  const { player, leave, faults } = await visit(context, server);
  for (const { when, before, inside, end } of MOMENTS) {
    before?.(server);
    if (before) await player.tap(START);
    else await player.enterGame();
    inside?.(server);
    if (end === 'list') {
      await player.tap('确定');
      server.game.faults.clear();
    } else {
      await player.seeMainScreen();
      await isPresent(context.expect, server, when);
      await leave();
    }
    await player.see(START);
  }
  context.expect(faults()).toEqual([]);
});

const isPresent = (expect: ExpectStatic, server: Server, when: string) =>
  expect.poll(() => present(server), { message: `the connection broke ${when}` }).toBeTruthy();

// --- Another player --------------------------------------------------------------------------

/** Every text that can be read on the screen. */
function readTexts(): string[] {
  interface Seen {
    visible: boolean;
    active: boolean;
    text?: unknown;
    children: readonly Seen[];
  }
  const read = ({ visible, active, text, children }: Seen): string[] =>
    visible && active ? [String(text ?? ''), ...children.flatMap(read)] : [];
  return read((globalThis as unknown as { R: { app: { root: Seen } } }).R.app.root).filter(Boolean);
}

it.concurrent('a second login on one page shows the same as a fresh page', async context => {
  const server = await serve(context);
  const read = async ({ player }: Awaited<ReturnType<typeof visit>>) => {
    await player.enterGame();
    // These buttons come last, with the server's answers.
    await Promise.all([player.see('基金'), player.see('在线奖励')]);
    await player.rest(1000);
    const texts = await player.page.evaluate(readTexts);
    // Countdowns run on between the two visits.
    return texts.map(text => text.replace(/\d+(:\d\d)+/, 'clock'));
  };
  const own = await visit(context, server, 'bob');
  const bob = await read(own);
  await own.player.close();

  const shared = await visit(context, server, 'ann');
  const { player, leave, faults } = shared;
  Object.assign(server.state.accounts.get('ann')!.roles[12], { nick: '安妮', level: 120 });
  const ann = await read(shared);
  for (const page of ['英雄', '背包', '主城']) await player.tap(page);
  await leave();
  await player.tap('edit_account');
  await player.page.keyboard.press('Control+A');
  await player.page.keyboard.type('bob');
  await player.page.keyboard.press('Enter');
  context.expect(await read(shared)).toEqual(bob);
  context.expect(present(server)?.record.openId).toBe('bob');
  context.expect(ann).not.toEqual(bob);
  context.expect(faults()).toEqual([]);
});
