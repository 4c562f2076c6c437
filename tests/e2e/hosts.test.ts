import { afterAll, beforeAll, it, type TestContext } from 'vitest';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { totalPaid } from '../../server/game/sales';
import { frontOf, HOSTS, type HostName } from '../../server/hosts';
import type { Server } from '../../server/Server';
import { goodsAt } from '../../server/tables/payments';
import { Player } from '../Player';
import { startServer } from '../startServer';

// The shipped builds in the stand-ins of their hosts, played in a real browser.

const START = 'btn_sure';
const DIAMOND = 7;

const servers = {} as Record<HostName, Server>;
beforeAll(async () => {
  for (const host of HOSTS) {
    servers[host] = await startServer({ front: await frontOf(host) });
  }
});
afterAll(() => Promise.all(Object.values(servers).map(server => server.stop())));

let accounts = 0;
/** A second attempt needs accounts of its own. */
const newAccount = () => `player${++accounts}`;

const visit = async ({ onTestFinished }: TestContext, host: HostName, query: string): Promise<Player> => {
  const player = await Player.join({ server: servers[host], query });
  onTestFinished(() => player.close());
  await player.see(START);
  return player;
};
/** Somebody who plays now. */
const playerOf = (host: HostName, account: string) =>
  servers[host].game.everybody().find(({ connection, record }) => connection?.isOpen && record.openId === account);

/** Some settings of each build. */
const BUILDS: Record<string, object> = {
  index_native: { VERSION: '20191129', platform: 'temp', os: '' },
  index_native_mv: { VERSION: '20200714', platform: 'mvapk' },
  index_native_mvios: { VERSION: '20200609', platform: 'moravel' },
  index_native_mvtarnios: { VERSION: '20200709', platform: 'mvios', logoImg: 'mv_tarnios_logo' },
  indexapk_mv_hf_velp: { VERSION: '20200720', configFile: 'moravel' },
  indexapk_mv_zf_orlu: { VERSION: '20200714', configFile: 'mv-apk', _isPay: true },
};

it.concurrent.for(Object.entries(BUILDS))(
  'the build %s starts in a native shell, with its own settings',
  async ([build, settings], context) => {
    const os = build.includes('ios') ? 'ios' : 'android';
    const player = await visit(context, 'native', `openId=ann&build=${build}&os=${os}`);
    const names = Object.keys(settings);
    const found = await player.game.evaluate(keys => {
      const { GameConst } = globalThis as unknown as { GameConst: Record<string, unknown> };
      return Object.fromEntries(keys.map(key => [key, GameConst[key]]));
    }, names);
    context.expect([found, player.errors]).toEqual([settings, []]);
  },
);

it('the native shell runs no build from a foreign address', async ({ expect, onTestFinished }) => {
  const foreign = 'https://foreign.example/';
  const player = await Player.join({
    server: servers.native,
    query: `build=${foreign}evil`,
    prepare: page =>
      page.route(`${foreign}**`, route =>
        route.fulfill({ headers: { 'Access-Control-Allow-Origin': '*' }, body: 'globalThis.isTaken = true' }),
      ),
  });
  onTestFinished(() => player.close());
  expect(await player.page.evaluate('globalThis.isTaken')).toBeUndefined();
});

/** Each kind of offer: goods, function, row. */
const OFFERS = [
  [1, EFuncType.Charge, 1],
  [goodsAt(18), EFuncType.MoonCard, 1],
  [goodsAt(98), EFuncType.GoldMoon, 1],
  [goodsAt(88), EFuncType.GroupGift, 1],
  [68, EFuncType.Fund, 1],
  [goodsAt(98), EFuncType.TriggerGift, 300],
  [goodsAt(30), EFuncType.PrivilegeMall, 1002],
];

it.concurrent.for(HOSTS)(
  'every kind of offer is bought through the %s host, and a cancelled payment buys nothing',
  async (host, context) => {
    const { expect } = context;
    const account = newAccount();
    const player = await visit(context, host, `openId=${account}`);
    await player.enterGame();
    const buyer = playerOf(host, account)!;
    const owned = () => (buyer.record.kept.purse as Record<number, number>)[DIAMOND];
    const order = async (offer: number[], answer: string) => {
      await player.game.evaluate(`PayUtils.callRecharge(${offer})`);
      // By its role: the last dialog may still be there, hidden.
      await player.page.getByRole('button', { name: answer }).click();
    };
    await order(OFFERS[0], '取消');
    for (const offer of OFFERS) {
      const before = owned();
      await order(offer, '确定');
      await expect.poll(owned).toBeGreaterThan(before);
    }
    expect(totalPaid(buyer)).toBe(6 + 18 + 98 + 88 + 68 + 98 + 30);
  },
);

it('a native shell that changes the account during loading logs in only the new account', async context => {
  const [first, second] = [newAccount(), newAccount()];
  const player = await visit(context, 'native', `openId=${first}`);
  servers.native.game.faults.inject('onLogin', { delay: 1500, times: 1 });
  await Promise.all([player.see('lbl_progress'), player.tap(START)]);
  await player.page.waitForFunction('globalThis.Main && R.router.m_pObserverMap.has("sdkToLogout")');
  await player.game.evaluate(`NativeHelper.doLoginOptions({ uid: '${second}', token: '' })`);
  await player.see(START);
  await player.enterGame();
  context.expect([playerOf('native', first), playerOf('native', second)?.record.openId]).toEqual([undefined, second]);
});

it('a mini-game host without an account keeps the one that the game has made, and sends a chat line once', async context => {
  const player = await visit(context, 'minigame', 'openId=');
  const account = () => player.game.evaluate<string>('ALocalData.getOpenId()');
  const made = await account();
  await player.enterGame();
  await player.game.evaluate(`R.notifyView('${EEvent.chat_OpenChatView}', { type: ${ChatType.World} })`);
  await player.tap('input');
  const field = player.page.locator('input');
  await field.fill('你好');
  await field.press('Enter');
  await player.see('你好');
  const texts = await player.game.evaluate('ViewMgr.view.input.text');
  // Accounts are made of the clock's seconds.
  await player.page.waitForTimeout(1000);
  await player.page.reload();
  await player.see(START);
  context.expect([texts, await account(), player.errors]).toEqual(['', made, []]);
});
