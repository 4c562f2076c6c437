import { parseArgs } from 'node:util';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { PROTO_HEAD } from '#formats/frame';
import { UserError } from '#formats/UserError';
import { setLevel } from '../server/game/features/purse';
import { HOSTS, type HostName } from '../server/hosts';
import buildForTests from './buildForTests';
import { WAIT_LIMIT_MS } from './openBrowser';
import { OTHER_BROWSERS, type OtherBrowser } from './otherBrowsers';
import { Player } from './Player';

const PICTURES = 'dist/smoke';

type Walk = (player: Player) => Promise<unknown>;

/** A push notification opens its screen, or the game shows why it can't. */
const jump =
  (jumpId: EEvent, seen: string): Walk =>
  async player => {
    await Promise.all([player.see(seen), player.game.evaluate(`SDKUtils.sdkPushNotifion({ jumpId: ${jumpId} })`)]);
  };

/** One screen of each subsystem, by the jump that opens it. */
const SUBSYSTEMS: Record<string, EEvent> = {
  summon: EEvent.MatrixView,
  smithy: EEvent.Equip_ComposeMain,
  tower: EEvent.TowerMain,
  totems: EEvent.TotemMain,
  'war spirits': EEvent.WarSpiritPray,
  replays: EEvent.VideoStudioMain,
  arena: EEvent.jjc_arena_main,
  guild: EEvent.GuildHallPanelOpen,
  trials: EEvent.SuperMain,
  mines: EEvent.Mine_MineEnterOpen,
  activities: EEvent.ChargeView,
  shop: EEvent.ShopMain,
  tasks: EEvent.DailyTasksMain,
  chat: EEvent.chat_OpenChatView,
};
const SHOWN_MS = 600;

/** Jumps from the main screen, and waits until a view is open. */
const visit =
  (jumpId: EEvent): Walk =>
  async ({ game, page }) => {
    await game.evaluate(`ViewMgr.close(true); SDKUtils.sdkPushNotifion({ jumpId: ${jumpId} })`);
    for (let tries = 0; !(await game.evaluate('Boolean(ViewMgr.view)')); tries++) {
      if (tries * 100 > WAIT_LIMIT_MS) throw new Error(`jump ${jumpId} opened no view`);
      await page.waitForTimeout(100);
    }
    await page.waitForTimeout(SHOWN_MS);
  };

/** In the corner of the game, which some windows don't fill. */
async function tapBeside(player: Player): Promise<void> {
  const { x, y } = (await player.page.locator('canvas').boundingBox())!;
  await player.tapAt(x + 5, y + 5);
}

/** The screens that the run visits, in order. */
const STATIONS: [station: string, walk: Walk][] = [
  ['start screen', player => player.see('btn_sure')],
  [
    'notice board',
    async player => {
      await player.see('公告');
      await tapBeside(player);
      await player.miss('公告');
    },
  ],
  [
    'server list',
    async player => {
      await player.tap('img_server');
      await player.see('lbl_state');
      await tapBeside(player);
    },
  ],
  ['main screen', player => player.enterGame()],
  ['own page', jump(EEvent.RoleBaseView, 'lbl_id')],
  ['heads', jump(EEvent.RoleModifyHeadView, 'list_hero')],
  ...Object.entries(SUBSYSTEMS).map(([name, jumpId]): [string, Walk] => [name, visit(jumpId)]),
  [
    'refusal',
    async player => {
      await player.game.evaluate('ViewMgr.close(true)');
      // Every function is open to the sample player.
      setLevel(player.server.game.everybody().find(({ connection }) => connection)!, 30);
      await player.rest(500);
      await jump(EEvent.Mine_MineEnterOpen, '角色达到42级后开启')(player);
    },
  ],
];

/** Waits for something, and taps what may come before it. */
async function seeBehind(player: Player, what: string, ...before: string[]): Promise<void> {
  for (const end = performance.now() + WAIT_LIMIT_MS; !(await player.sees(what)); await player.rest(SHOWN_MS)) {
    for (const each of before) if (await player.sees(each)) await player.tap(each);
    if (performance.now() > end) throw new Error(`"${what}" did not appear`);
  }
}

/** What players do most, with what differs between browsers: 3D, sound, typing, long animations. */
const PLAY: typeof STATIONS = [
  ...STATIONS.slice(0, 4),
  [
    'fight',
    async player => {
      await player.tap('战役');
      for (const [button, next] of [
        ['btn_fight', '敌方阵容'],
        ['btn_fight', '英雄出战'],
        ['btnFight', '回合1'],
      ]) {
        await player.tap(button);
        await player.see(next);
        await player.rest(SHOWN_MS);
      }
      await player.miss('LoadResView');
      await player.rest(SHOWN_MS);
    },
  ],
  ['end of the fight', player => player.see('btn_info')],
  [
    'summon',
    async player => {
      await visit(EEvent.MatrixView)(player);
      await player.tap('btn_once');
      // A rare hero is shown first.
      await seeBehind(player, 'btn_sure', 'point_burst');
    },
  ],
  [
    'chat',
    async player => {
      const channel = `{ type: ${ChatType.World} }`;
      await player.game.evaluate(`ViewMgr.close(true); R.notifyView('${EEvent.chat_OpenChatView}', ${channel})`);
      await player.tap('input');
      await player.page.keyboard.type('你好 abc');
      await player.tap('btn_send');
      await player.see('你好 abc');
    },
  ],
  [
    'shop',
    async player => {
      await visit(EEvent.ShopMain)(player);
      await player.tap('img_cost');
      // Some goods ask for their number, and what costs diamonds is confirmed.
      await seeBehind(player, 'img_light', '购买', '_confirm');
    },
  ],
];

/**
 * npm run smoke: plays the built game in a real browser, in every host and once with protocol buffers. Fails on any
 * error that the game logs. `--browser=firefox` or `webkit` plays the most important things there.
 */
export default async function smoke(args: string[]): Promise<void> {
  const { values } = parseArgs({ args, options: { browser: { type: 'string' } } });
  const browser = OTHER_BROWSERS.find(name => name === values.browser);
  if (values.browser && !browser) throw new UserError(`--browser is one of ${OTHER_BROWSERS.join(', ')}`);
  await buildForTests();
  if (browser) {
    await playIn(browser);
    return;
  }
  for (const host of HOSTS) await play(host);
  await play('native', true);
}

async function play(host: HostName, isProto = false): Promise<void> {
  const name = isProto ? 'protobuf' : host;
  const heads = new Set<unknown>();
  const player = await Player.join({
    // Drawing costs most, and the hosts draw alike.
    checksEveryFrame: host === 'page',
    host,
    query: isProto ? 'openId=smoke&proto' : undefined,
    prepare: async page =>
      page.on('websocket', link => link.on('framereceived', ({ payload }) => heads.add(payload[0]))),
  });
  try {
    await walkThrough(player, name, STATIONS, station => host === 'page' || station === 'main screen');
    if (isProto && !heads.has(PROTO_HEAD)) throw new Error('the game did not speak protocol buffers');
    if (player.errors.length) throw new Error(`the game complained:\n${player.errors.join('\n')}`);
  } finally {
    await player.close();
  }
}

async function playIn(browser: OtherBrowser): Promise<void> {
  const player = await Player.join({ browser });
  try {
    await walkThrough(player, browser, PLAY);
    const errors = await player.page.evaluate<string[]>('pageErrors');
    if (errors.length) throw new Error(`the game complained:\n${errors.join('\n')}`);
  } finally {
    await player.close();
  }
}

async function walkThrough(
  player: Player,
  name: string,
  stations: typeof STATIONS,
  isPhotographed = (_station: string) => true,
): Promise<void> {
  let last = performance.now();
  for (const [station, walk] of stations) {
    try {
      await walk(player);
    } catch (reason) {
      await player.photograph(`${PICTURES}/${name}/fault.png`);
      throw reason;
    }
    const now = performance.now();
    console.log(`${name.padEnd(10)}${station.padEnd(16)}${String(Math.round(now - last)).padStart(7)} ms`);
    if (isPhotographed(station)) await player.photograph(`${PICTURES}/${name}/${station.replaceAll(' ', '-')}.png`);
    last = performance.now();
  }
}
