import { EEvent } from '#enums/event/EEvent';
import { PROTO_HEAD } from '#formats/frame';
import { setLevel } from '../server/game/features/purse';
import { HOSTS, type HostName } from '../server/hosts';
import buildForTests from './buildForTests';
import { WAIT_LIMIT_MS } from './openBrowser';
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

/** The screens that the run visits, in order. */
const STATIONS: [station: string, walk: Walk][] = [
  ['start screen', player => player.see('btn_sure')],
  [
    'notice board',
    async player => {
      await player.see('公告');
      await player.tapAt(5, 5);
      await player.miss('公告');
    },
  ],
  [
    'server list',
    async player => {
      await player.tap('img_server');
      await player.see('lbl_state');
      await player.tapAt(5, 5);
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

/**
 * npm run smoke: plays the built game in a real browser, in every host and once with protocol buffers. Fails on any
 * error that the game logs.
 */
export default async function smoke(): Promise<void> {
  await buildForTests();
  for (const host of HOSTS) await play(host);
  await play('native', true);
}

async function play(host: HostName, isProto = false): Promise<void> {
  const name = isProto ? 'protobuf' : host;
  const heads = new Set<unknown>();
  const player = await Player.join({
    // Costs half a core, and the hosts draw alike.
    checksEveryFrame: host === 'page',
    host,
    query: isProto ? 'openId=smoke&proto' : undefined,
    prepare: async page =>
      page.on('websocket', link => link.on('framereceived', ({ payload }) => heads.add(payload[0]))),
  });
  try {
    let last = performance.now();
    for (const [station, walk] of STATIONS) {
      await walk(player);
      const now = performance.now();
      console.log(`${name.padEnd(10)}${station.padEnd(16)}${String(Math.round(now - last)).padStart(7)} ms`);
      await player.photograph(`${PICTURES}/${name}/${station.replaceAll(' ', '-')}.png`);
      last = performance.now();
    }
    if (isProto && !heads.has(PROTO_HEAD)) throw new Error('the game did not speak protocol buffers');
    if (player.errors.length) throw new Error(`the game complained:\n${player.errors.join('\n')}`);
  } finally {
    await player.close();
  }
}
