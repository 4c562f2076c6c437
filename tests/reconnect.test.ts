import { afterEach, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import type { ACheckBox } from '#app/components/base/ACheckBox';
import { BattleSetData } from '#app/data/BattleSetData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { RoleData } from '#app/data/RoleData';
import { ServerMgr } from '#app/manager/ServerMgr';
import { HangUpModel } from '#app/model/HangUpModel';
import { ShopModel } from '#app/model/ShopModel';
import { TowerModel } from '#app/model/TowerModel';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import { LoadCtrl } from '#client/LoadCtrl';
import { ReportType, SDKUtils } from '#client/native/SDKUtils';
import { C, rowsOf } from '#core/config/C';
import { CSocket } from '#core/net/CSocket';
import { R } from '#core/R';
import { refresh } from '#core/view/refresh';
import { ViewMgr } from '#core/view/ViewMgr';
import { type List, stage } from '#engine';
import { transports } from '#engine/net/transports';
import { ChatType } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { PropType } from '#enums/ItemEnums';
import { MainBtnType } from '#enums/MainEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { stageId } from '#formats/stage';
import { command } from '../server/game/commands';
import { formationOf } from '../server/game/features/formation';
import { headsOf } from '../server/game/features/heads';
import { setLevel } from '../server/game/features/purse';
import { ownGuild } from '../server/game/guild/guilds';
import { expel } from '../server/game/guild/membership';
import type { Player } from '../server/game/Player';
import { roleOf } from '../server/game/role';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { artifactId, equipId, inscriptionId } from '../server/tables/gearIds';
import { diamonds, give, gold, hero, prop } from '../server/tables/give';
import { GuildMail } from '../server/tables/guild';
import { compare, linesOf } from './lostAnswers/appearance';
import { prepare } from './lostAnswers/prepare';
import { CONNECTION_ENDED } from './quiet/errors';
import { TestSocket } from './quiet/TestSocket';
import { skip } from './quiet/time';
import * as game from './quietGame';

game.useGame();

test('the top bar shows what changed while the connection was down, and only a login is reported as one', async () => {
  const report = vi.spyOn(SDKUtils, 'sendReportInfo');
  const logins = () => report.mock.calls.filter(([type]) => type === ReportType.Login).length;
  const player = game.me();
  player.connection!.drop();
  setLevel(player, 104);
  roleOf(player).nick = '归来的人';
  await game.until(() => RoleData.level === 104);
  await game.closeViews();
  expect([game.sees('归来的人'), game.sees('104'), logins()]).toEqual([true, true, 0]);
  await game.enterAs(player.record.openId);
  expect(logins()).toBe(1);
});

test("a reconnect keeps to the path in the server's address, by which operators know the player", async () => {
  const { port, faults } = game.server;
  const server = { ...LoadCtrl.serverData!.server, host: `127.0.0.1:${port}/secret` };
  faults.inject('user.login', { reply: { server } });
  await game.enterAs();
  faults.clear('user.login');
  const [first] = TestSocket.all;
  await game.reconnect();
  const [second] = TestSocket.all;
  expect(second).not.toBe(first);
  expect([first.url, second.url]).toEqual(Array(2).fill(`ws://127.0.0.1:${port}/secret:${port}`));
});

/** Some of everything that the main menu's pages list, count or mark. */
async function changeMuch(player: Player): Promise<void> {
  const [spirit] = [...tables.WarSpiritEquipCfg].find(([, { quality }]) => quality === 3)!;
  await game.giveGoods(
    // With all stars, or they would be listed out of sight.
    hero(3070115, 2),
    give(Kind.Skin, 1, 3),
    give(Kind.Equip, 2, equipId(1, 1)),
    give(Kind.Shenqi, 2, artifactId(1, 1)),
    give(Kind.Ming, 2, inscriptionId(1, 3, 1)),
    give(Kind.WarSpirit, 1, Number(spirit)),
    prop([...tables.PropCfg.values()].find(({ type }) => type === PropType.HeroPiece)!.id, 60),
    give(Kind.Vip, 1000),
  );
  await game.setGoods(gold(5), diamonds(7));
  for (const line of ['@activity', '@mail 2', '@guildRisk 2']) command(player, line);
  roleOf(player).showHead = headsOf(player).at(-1)!;
}

/** The city's scenery, what only a login shows or forgets, and the marks of props, which go out once seen. */
const RIGHT = /pack\/a__scene\/|builds\/smith|img_ad_|chat_friend|^img_bg\/img_red|^render\/img_red/;
/** Until the stages of the campaign have turned. */
const ARRIVING_MS = 4000;

test.each<[page: keyof typeof MainBtnType, tab: keyof typeof EFuncType]>([
  ['City', 'MainCity'],
  ['Hero', 'Hero'],
  ['Hero', 'HeroTuJian'],
  ['Hero', 'HeroSkin'],
  ['Hero', 'ShengWu'],
  ['Battle', 'ThresHold'],
  ['Bag', 'BagHeroPiece'],
  ['Bag', 'BagProp'],
  ['Bag', 'BagEquip'],
  ['Bag', 'BagShenqi'],
  ['Bag', 'BagMing'],
  ['Bag', 'BagWarSpirit'],
  ['Faction', 'Guild'],
])('what changed while the connection was down shows as after a login: %s %s', async (page, tab) => {
  const look = async () => {
    R.notifyView(EEvent.MeunSelect, { btnType: MainBtnType[page], funType: EFuncType[tab] });
    await game.pass(ARRIVING_MS);
    await game.closeViews();
    return linesOf(R.app.menuLayer).filter(line => !RIGHT.test(line));
  };
  await look();
  game.me().connection!.drop();
  await changeMuch(game.me());
  await game.reconnect();
  const shown = await look();
  await game.enterAs();
  expect(compare(shown, await look())).toEqual([]);
});

test.each([
  ['mentions', 'check_at', ProtoDef.onChatUpRemind, () => R.notifyView(EEvent.RoleBaseView, { index: 1 })],
  ['automatic resolving', 'check_auto', ProtoDef.onHeroAutoResolve, () => game.openFunction(EFuncType.FZ_FenJie)],
  [
    'muted recruitment',
    'check',
    ProtoDef.onChatSetRed,
    async () => {
      R.notifyView(EEvent.chat_OpenChatView);
      await game.tap('btn_gear');
    },
  ],
])('the box for %s is ticked only while the server knows it', async (_, name, id, open) => {
  await open();
  await game.see(name);
  const [box] = game.findAll(name) as ACheckBox[];
  game.refuseNext(id);
  await game.tap(name);
  await game.pass(1000);
  expect(box.check).toBe(false);
  game.me().connection!.drop();
  await game.tap(name);
  await game.reconnect();
  expect(box.check).toBe(false);
  // The player looks at something else before the answer comes.
  game.delay(id, 3000);
  await game.tap(name);
  refresh(ViewMgr.view!);
  await game.pass(4000);
  expect(box.check).toBe(true);
  // The client gives a request up after 10 s.
  game.delay(id, 12_000);
  await game.tap(name);
  await game.pass(13_000);
  expect(box.check).toBe(false);
});

test('a screen whose first answer was lost fills after the reconnect', async () => {
  await game.loseAnswer(ProtoDef.TowerDataReq, async () => {
    await game.openFunction(EFuncType.Tower);
    await game.tap('contentImg1');
  });
  expect(game.texts('TowerMainView')).toContain('通关第190层');
});

test('a page opened later by its tab requests its data again, too', async () => {
  await game.openFunction(EFuncType.Guild);
  await game.loseAnswer(ProtoDef.GFactoinLogReq, () => game.tap('guildTab_1'));
  expect(game.sees(/加入了公会/)).toBe(true);
});

/** The shown texts without times, which go on. */
const shown = () =>
  game
    .texts()
    .join('|')
    .replace(/\d+:\d+(:\d+)?/g, '');

test.each<[screen: string, open: () => unknown, choose: () => Promise<unknown>]>([
  ['MatrixLog', () => R.notifyView(EEvent.MatrixLog), () => game.tap('普通召唤')],
  ['TotemMainView', () => R.notifyView(EEvent.TotemMain), () => game.tap(game.findAll('render', 'list_totem')[1])],
  [
    'GuildSkillBaseView',
    () => game.openFunction(EFuncType.GuildSkill),
    () => game.tap(game.findAll('GuildSkillIcon')[1]),
  ],
  ['FirstChargeView', () => R.notifyView(EEvent.FirstChargeView), () => game.tap('btn_tier1')],
  ['FundView', () => R.notifyView(EEvent.FundViewOpen), () => game.tap(game.findAll('render', 'list_tab')[1])],
])('%s stays on the page that the player has chosen', async (screen, open, choose) => {
  open();
  await game.see(screen);
  await game.pass(1000);
  const first = shown();
  await choose();
  const chosen = shown();
  await game.reconnect();
  expect([shown(), chosen !== first]).toEqual([chosen, true]);
});

test('after a lost answer the window of the request closes, and so does the list that opened it', async () => {
  const heroInfo = getHeroByTeam(0, true)[0];
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, arrHeroInfo: [heroInfo] });
  await game.see('HeroMainView');
  R.notifyView(EEvent.Equip_MingSelect, { heroInfo, mingType: 1 });
  await game.tap('render', 'MingSelect');
  await game.loseAnswer(ProtoDef.onEpigraphWearReq_1320001, () => game.tap('镶嵌', 'MingInfo'));
  expect([game.topView(), ViewMgr.panels.length]).toEqual(['HeroMainView', 0]);
});

describe('a purchase whose answer is lost', () => {
  const bought = () => game.sent(ProtoDef.onQuickItemBuy).length;
  const openPurchase = async () => {
    R.notifyView(EEvent.ItemBuyTips, { itemId: rowsOf(C.PropCfg).find(({ buyPrice }) => buyPrice.num)!.id });
    await game.see('ItemBuyTips');
  };
  /** Of every request but the heartbeats, which have their own. */
  const answerAfter = (ms: number, heartbeatMs = ms) => {
    game.delay('all', ms);
    game.delay(ProtoDef.onHeartbeat, heartbeatMs);
  };

  beforeEach(() => game.giveGoods(diamonds(1e6)));
  afterEach(() => answerAfter(0));

  test("can't be repeated before its window has closed", async () => {
    await openPurchase();
    game.server.game.faults.inject(ProtoDef[ProtoDef.onQuickItemBuy], { lose: true, times: 1 });
    await game.tap('购买', 'ItemBuyTips');
    answerAfter(400);
    await game.until(() => game.toasts.some(toast => toast.includes('连接已恢复')), 30_000);
    await game.tap('购买', 'ItemBuyTips');
    await game.miss('ItemBuyTips');
    game.takeErrors(CONNECTION_ENDED);
    expect(bought()).toBe(1);
  });

  test('closes its window also when the connection breaks again before the client has caught up', async () => {
    await openPurchase();
    game.server.game.faults.inject(ProtoDef[ProtoDef.onQuickItemBuy], { lose: true, times: 1 });
    await game.tap('购买', 'ItemBuyTips');
    answerAfter(400);
    await game.until(() => game.toasts.some(toast => toast.includes('连接已恢复')), 30_000);
    game.server.game.drop();
    await game.pass(100);
    expect(game.sees('ItemBuyTips')).toBe(true);
    await game.miss('ItemBuyTips', undefined, 30_000);
    game.takeErrors(CONNECTION_ENDED);
    expect(bought()).toBe(1);
  });

  test('leaves the window of the next one open', async () => {
    await openPurchase();
    answerAfter(Infinity);
    await game.tap('购买', 'ItemBuyTips');
    ViewMgr.close();
    await openPurchase();
    await game.until(() => !CSocket.ins.isConnected(), 20_000);
    answerAfter(0);
    await game.until(() => CSocket.ins.isConnected() && game.me().connection, 30_000);
    await game.pass(1000);
    game.takeErrors(CONNECTION_ENDED);
    await game.tap('购买', 'ItemBuyTips');
    await game.miss('ItemBuyTips');
    expect(bought()).toBe(2);
  });

  test('leaves the window beneath it open', async () => {
    await openPurchase();
    await openPurchase();
    await game.until(() => game.findAll('ItemBuyTips').length === 2);
    await game.loseAnswer(ProtoDef.onQuickItemBuy, () => game.tap('购买', ViewMgr.view!));
    expect([game.findAll('ItemBuyTips').length, bought()]).toEqual([1, 1]);
  });

  test('closes its window when the answer comes late', async () => {
    await openPurchase();
    game.delay(ProtoDef.onQuickItemBuy, 12_000);
    await game.tap('购买', 'ItemBuyTips');
    await game.miss('ItemBuyTips');
    await game.see('AwardTips');
    expect(bought()).toBe(1);
  });
});

test('what was spent is gone from a page that the player has left for another tab meanwhile', async () => {
  await prepare();
  R.notifyView(EEvent.Equip_ComposeMain);
  await game.tap('铭文合成');
  await game.tap('一键放入', 'MingCompose');
  const chosen = () => game.texts('box_slots').filter(text => text.startsWith('Lv.')).length;
  const before = chosen();
  await game.loseAnswer(ProtoDef.MingCompose, async () => {
    await game.tap('合成', 'MingCompose');
    while (game.sees('InfoDialog')) await game.tap('确定');
    await game.until(() => game.sent(ProtoDef.MingCompose).length);
    await game.tap('铁匠铺');
  });
  await game.tap('铭文合成');
  expect([before, chosen()]).toEqual([5, 0]);
});

test('a choice that was not sent yet stays when the connection drops', async () => {
  R.notifyView(EEvent.MingComposeView);
  await game.tap('一键放入');
  const shown = game.texts('MingCompose');
  await game.reconnect();
  expect(game.texts('MingCompose')).toEqual(shown);
  expect(game.texts('box_slots').filter(text => text.startsWith('Lv.'))).toHaveLength(5);
});

test.each([
  [
    'a page whose request brings its items',
    'list',
    () => game.openFunction(EFuncType.Guild).then(() => game.tap('guildTab_1')),
  ],
  ['a tower', 'm_pList', () => game.openFunction(EFuncType.EternityTower)],
])('%s stays where the player has scrolled it', async (_, name, open) => {
  await open();
  await game.pass(1000);
  const [list] = game.findAll(name, ViewMgr.view!) as List[];
  list.scrollBar.value = 100;
  await game.reconnect();
  expect(list.scrollBar.value).toBe(100);
});

test('an open shop shows the purchase whose answer was lost', async () => {
  await game.giveGoods(gold(1e9), diamonds(1e6));
  await game.openFunction(EFuncType.VipShop);
  const stock = () => game.texts('list_goods').filter(text => text.includes('限购'));
  const before = stock();
  await game.loseAnswer(ProtoDef.onShopBuyGoodsReq, async () => {
    await game.tap('btn_price', 'list_goods');
    await game.tap('购买', 'ShopBuyTips');
    await game.tap('确定');
  });
  expect(stock()).not.toEqual(before);
  expect(game.findAll('ShopMainView')).toHaveLength(1);
});

test.each([
  ['a fight', ProtoDef.onHangUpFight, () => HangUpModel.doHangUpFight()],
  ['idle earnings', ProtoDef.onHangUpGiveCoin, () => HangUpModel.doHangUpGiveCoin()],
  ['a stage’s reward', ProtoDef.ThresholdRewRecResp, () => HangUpModel.ThresholdRewRecReq(stageId(1, 1))],
])('the player is told when the result of %s was lost', async (_, id, ask) => {
  await game.loseAnswer(id, async () => ask());
  expect(game.toasts).toContainEqual(expect.stringContaining('刚才的操作可能已经生效'));
});

test('whose connection breaks as the game begins, while it asks for the market level, is told of no action', async () => {
  game.delay(ProtoDef.onShopMarketLvReq, Number.POSITIVE_INFINITY);
  await game.enterAs();
  await game.reconnect();
  await game.pass(3000);
  expect(game.toasts).toEqual([]);
});

test('a refusal repeats the requests of the open window, but not those of entering the game', async () => {
  const counts = () => ([ProtoDef.onShopDataReq, ProtoDef.onChatGroupLog] as const).map(id => game.sent(id).length);
  const countsAfterRefusal = async () => {
    game.refuseNext(ProtoDef.onShopFreeUpShopReq);
    ShopModel.ShopFreeUpShopReq(1);
    await game.pass(500);
    return counts();
  };
  await game.pass(2000);
  const [, chat] = counts();
  expect(await countsAfterRefusal()).toEqual([0, chat]);
  await game.openFunction(EFuncType.VipShop);
  const [shop] = counts();
  expect(await countsAfterRefusal()).toEqual([shop + 1, chat]);
});

test('at midnight the open window asks for its data at once, the main screen at a random time', async () => {
  const { midnightSpreadMs } = ServerMgr;
  onTestFinished(() => void Object.assign(ServerMgr, { midnightSpreadMs }));
  ServerMgr.midnightSpreadMs = 10_000;
  await game.openFunction(EFuncType.VipShop);
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.7);
  await game.setTime('00:00');
  random.mockRestore();
  await game.pass(4000);
  expect([game.sent(ProtoDef.onShopDataReq).length, game.sent(ProtoDef.VipData).length]).toEqual([2, 0]);
  await game.pass(6000);
  expect(game.sent(ProtoDef.VipData)).toHaveLength(1);
});

test('a shop that is closed before its goods come again stays closed', async () => {
  await game.openFunction(EFuncType.VipShop);
  ShopModel.ShopDataReq();
  ViewMgr.close();
  await game.pass(1000);
  expect([game.sent(ProtoDef.onShopDataReq).length, game.sees('ShopMainView')]).toEqual([2, false]);
});

test('a dead connection that the device does not notice is replaced', async () => {
  const open = () => game.openFunction(EFuncType.Tower).then(() => game.tap('contentImg1'));
  game.delay('all', Infinity);
  game.delay(ProtoDef.onHeartbeat, Infinity);
  await open();
  await game.until(() => !CSocket.ins.isConnected(), 20_000);
  game.delay('all', 0);
  game.delay(ProtoDef.onHeartbeat, 0);
  await game.see('通关第190层');
  game.takeErrors(CONNECTION_ENDED);
});

test('a phone that loses its network while it sleeps goes on playing when it wakes', async () => {
  const turn = (isHidden: boolean) => {
    stage.isHidden = isHidden;
    stage.emit(isHidden ? 'hidden' : 'shown');
  };
  const { socket } = transports;
  transports.socket = () => TestSocket.connect('ws://127.0.0.1:1');
  turn(true);
  game.me().connection!.drop();
  await game.pass(60_000);
  transports.socket = socket;
  turn(false);
  await game.until(() => game.me().connection?.isOpen);
  game.takeErrors(CONNECTION_ENDED);
  expect([game.topView(), LoadCtrl.view]).toEqual([undefined, null]);
});

test('a phone that loses its connection as it falls asleep connects once when it wakes', async () => {
  const connect = vi.spyOn(CSocket.ins, 'connect');
  game.server.game.drop();
  await game.until(() => !CSocket.ins.isConnected());
  connect.mockClear();
  // The clock catches up before anything can arrive.
  skip(60_000);
  await game.until(() => CSocket.ins.isConnected());
  expect(connect).toHaveBeenCalledTimes(1);
  game.takeErrors(CONNECTION_ENDED);
});

test('a connection that has died in the sleep is replaced ten seconds after the phone wakes', async () => {
  game.delay('all', Infinity);
  game.delay(ProtoDef.onHeartbeat, Infinity);
  skip(60_000);
  stage.emit('shown');
  await game.pass(9500);
  expect(CSocket.ins.isConnected()).toBe(true);
  await game.until(() => !CSocket.ins.isConnected(), 1000);
  game.delay('all', 0);
  game.delay(ProtoDef.onHeartbeat, 0);
  await game.until(() => CSocket.ins.isConnected());
  game.takeErrors(CONNECTION_ENDED);
});

test('a gift that a window claims when it opens is claimed once', async () => {
  R.notifyView(EEvent.FunTipsView);
  await game.see('FunTipsView');
  await game.reconnect();
  expect(game.sent(ProtoDef.onPromptAwardReq)).toHaveLength(1);
});

test('a chat line sent during the lost connection is shown once', async () => {
  const { client } = await game.joinAs('bob');
  R.notifyView(EEvent.chat_OpenChatView);
  await game.pass(1000);
  game.me().connection!.drop();
  await client.ask(ProtoDef.onChatGroup, { type: ChatType.World, chatData: '有人在吗', monitor: 0 });
  await game.pass(3000);
  game.takeErrors(CONNECTION_ENDED);
  expect(game.findAll(/有人在吗/)).toHaveLength(1);
});

test('an unsaved line-up is kept', async () => {
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_DEF });
  await game.pass(1000);
  await game.tap('hero1');
  const heroes = () => (ViewMgr.view as BattleSetView).tempBattleSet;
  const chosen = [...heroes()];
  await game.reconnect();
  expect([chosen[0], heroes()]).toEqual([0, chosen]);
});

test.each([FormationType.ARENA_DEF, FormationType.TOWER_ATK])(
  'the line-up %i, whose saving was not confirmed, is known as the server has it',
  async formationType => {
    // The second time, the client knows it, and doesn't ask.
    for (let i = 0; i < 2; i++) {
      await game.closeViews();
      R.notifyView(EEvent.Battle_BattleSetView, { formationType });
      await game.pass(1000);
    }
    await game.tap('hero1');
    await game.loseAnswer(ProtoDef.onFormationSave, () => game.tap('btnFight', 'BattleSetView'));
    const { heroIds } = formationOf(game.me(), formationType);
    expect([heroIds[0], BattleSetData.getBattleTeamData(formationType).team]).toEqual([0, heroIds]);
  },
);

test('nothing is asked of a former guild, and no refusal shown of what has ended under an open window', async () => {
  await game.openFunction(EFuncType.Guild);
  R.notifyView(EEvent.chat_OpenChatView);
  await game.see('ChatView');
  await game.closeViews();
  expel(game.me(), ownGuild(game.me()), GuildMail.Expelled);
  await game.openFunction(EFuncType.Tower);
  const asked = () =>
    ([ProtoDef.FactionHallReq, ProtoDef.FactionMemberListReq] as const).map(id => game.sent(id).length);
  const before = asked();
  game.toasts.length = 0;
  await game.reconnect();
  expect([asked(), game.toasts]).toEqual([before, []]);

  game.server.game.faults.inject(ProtoDef[ProtoDef.TowerDataReq], { refuse: Refusal.NotOpen });
  await game.reconnect();
  expect(game.toasts).toEqual([]);
  TowerModel.sendMsg(ProtoDef.TowerDataReq, game.sent(ProtoDef.TowerDataReq).at(-1)!);
  await game.pass(300);
  expect(game.toasts).toHaveLength(1);
});
