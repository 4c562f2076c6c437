import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import type { MaintainTips } from '#client/loading/view/MaintainTips';
import type { NoticeItem } from '#client/loading/view/NoticeItem';
import type { NoticeList } from '#client/loading/view/NoticeList';
import type { ServerList } from '#client/loading/view/ServerList';
import type { ServerRightItem } from '#client/loading/view/ServerRightItem';
import type { TipsView } from '#client/loading/view/TipsView';
import type { Node } from '#engine';
import { LAUNCH_PACK } from '#formats/scene';
import { writeFiles } from '../build/output';
import { makeScreens } from '../build/screens';
import type { Fault } from '../server/InjectedFaults';
import { Server } from '../server/Server';
import { callServer, calls } from './quiet/calls';

// The way from the start screen to the loading of the game, walked by tapping, against the local server.

let folder: string;
let server: Server;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'launcher-'));
  const { resources } = await makeScreens();
  await writeFiles(folder, Object.fromEntries(resources.map(({ address, bytes }) => [address, bytes])));
});
afterAll(() => rm(folder, { recursive: true }));

beforeEach(async () => {
  server = await Server.start({ root: folder });
  // The notice board would open over everything.
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  // These tests cause logged errors on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => server.stop());

/** Opens the page anew, with nothing remembered, up to the start screen. */
async function openPage(settings: object = {}) {
  vi.resetModules();
  const { addresses, clock, files, touch } = await import('#engine');
  const { transports } = await import('#engine/net/transports');
  await import('../src/generated/launcher');
  const { _R } = await import('#core/observer/_R');
  const { GameConst } = await import('#client/GameConst');
  const { LoadCtrl } = await import('#client/LoadCtrl');
  const { ResMgr } = await import('#client/ResMgr');
  const { SDKUtils } = await import('#client/native/SDKUtils');
  const { ALocalData } = await import('#client/tools/ALocalData');
  const { _GameMain } = await import('#client/_GameMain');

  /** Each time that the player went in: the account, and the server. */
  const entries: string[] = [];
  const enter = () => entries.push(`${GameConst.openId}@${GameConst.serverId}`);
  const sendReportInfo = ({ reportType }: { reportType: number }) => reportType === 1 && enter();
  Object.assign(globalThis, { platform: { sendReportInfo } });
  ResMgr.preloads.length = 0;
  ResMgr.loadScript = () => {};
  ALocalData.m_sOpenId = 'ann';

  const until = async (condition: () => unknown) => {
    for (let i = 0; i < 300 && !condition(); i++) {
      clock.tick(20);
      await Promise.all(calls);
      await nextTurn();
    }
    expect(condition(), condition.toString()).toBeTruthy();
  };
  /** Long enough for any answer that is still on its way. */
  const pass = async () => {
    let left = 30;
    await until(() => left-- <= 0);
  };
  const tapAt = (x: number, y: number) => {
    touch.down(x, y);
    touch.up(x, y);
  };
  const tap = (node: Node) => {
    clock.tick(333);
    const { x, y } = node.toStage(node.width / 2, node.height / 2);
    tapAt(x, y);
  };
  /** A tap beside a window closes it. */
  const tapBeside = () => {
    clock.tick(333);
    tapAt(10, 10);
  };
  /** The window on top, if it is of that class. */
  const shown = <Name extends keyof Windows>(name: Name): Windows[Name] | null => {
    const top = _R.app.topLayer.children.filter(child => child.visible).at(-1)!;
    return top.constructor.name === name ? (top as unknown as Windows[Name]) : null;
  };

  addresses.base = `${server.url}/`;
  transports.request = callServer;
  Object.assign(GameConst, { platformHost: server.url, DotReportHost: server.url, isShowAccount: true, ...settings });
  let hasScenes = false;
  files.loadScenes(LAUNCH_PACK, {}, () => {
    hasScenes = true;
  });
  await until(() => hasScenes);
  _GameMain.startup();
  const view = LoadCtrl.view!;
  const logOut = () => {
    LoadCtrl.showServer();
    GameConst.openId = null;
    LoadCtrl.isChangeUser = true;
    LoadCtrl.loginPlatform();
  };
  return {
    view,
    entries,
    pass,
    until,
    tap,
    tapBeside,
    shown,
    logOut,
    GameConst,
    LoadCtrl,
    ResMgr,
    SDKUtils,
    ALocalData,
  };
}

interface Windows {
  TipsView: TipsView;
  MaintainTips: MaintainTips;
  NoticeList: NoticeList;
  ServerList: ServerList;
}

/** The start screen after the login. */
async function openServerFace(settings: object = {}) {
  const page = await openPage(settings);
  await page.until(() => page.view.node_server.visible);
  return page;
}

const CLOSED = { id: 12, name: 'S12', host: '', port: 1, status: 2, is_update: 1, is_update_msg: 'closed' };

it('enters the last server with one tap', async () => {
  const { view, entries, tap } = await openServerFace();
  expect(view.lbl_server.text).toBe('S12 石楠谷');
  tap(view.btn_sure);
  expect(entries).toEqual(['ann@12']);
  expect(view.node_loading.visible).toBe(true);
  expect(view.lbl_progress.text).toBe('15%');
});

it.each<[string, Fault]>([
  ['fails', { drop: true }],
  ['can not be read', { garble: true }],
  ['is refused', { reply: { error: 500, msg: 'banned' } }],
])('offers to try again when the platform login %s', async (_, fault) => {
  server.faults.inject('user.login', { ...fault, times: 1 });
  const { view, shown, tap, until } = await openPage();
  await until(() => shown('TipsView'));
  tap(shown('TipsView')!.btn_sure);
  await until(() => view.node_server.visible);
});

it('shows a refusal of any length above its button, and the button on the stage', async () => {
  server.faults.inject('user.login', { reply: { error: 500, msg: '维护'.repeat(1000) } });
  const { pass, shown, until } = await openPage();
  await until(() => shown('TipsView'));
  await pass();
  const { lbl_tips, btn_sure, height } = shown('TipsView')!;
  expect(lbl_tips.toStage(0, lbl_tips.height).y).toBeLessThan(btn_sure.toStage().y);
  expect(btn_sure.toStage(0, btn_sure.height).y).toBeLessThan(height);
});

it('logs in again after the player gave a name, and does not go in by itself', async () => {
  server.faults.inject('user.login', { times: 1, reply: { error: 30002, msg: 'name?' } });
  const { view, entries, pass, shown, tap, until, SDKUtils } = await openPage();
  await until(() => shown('TipsView'));
  tap(shown('TipsView')!.btn_sure);
  SDKUtils.realNameSuc();
  await until(() => view.node_server.visible);
  tap(shown('TipsView')!.btn_sure);
  await pass();
  expect(entries).toEqual([]);
});

it("asks the host again when the player has closed the host's login", async () => {
  const { view, tap, until, SDKUtils } = await openPage({ platformHost: '' });
  await until(() => view.lbl_wait.text === '点击屏幕登录');
  Object.assign(globalThis, {
    platform: { login: () => SDKUtils.doLoginOptions({ uid: 'ann', token: '', platformHost: server.url }) },
  });
  tap(view.img_bg);
  await until(() => view.node_server.visible);
});

it('does not ask the host again once the player has logged in after a while', async () => {
  const { view, tap, until, SDKUtils } = await openPage({ platformHost: '' });
  await until(() => view.lbl_wait.text === '点击屏幕登录');
  const login = vi.fn();
  Object.assign(globalThis, { platform: { login } });
  SDKUtils.doLoginOptions({ uid: 'ann', token: '', platformHost: server.url });
  tap(view.img_bg);
  await until(() => view.node_server.visible);
  tap(view.img_bg);
  expect([login.mock.calls.length, view.lbl_wait.visible]).toEqual([0, false]);
});

it('allows another account name after the first one is refused', async () => {
  server.faults.inject('user.login', { times: 1, reply: { error: 500, msg: 'banned' } });
  const { view, entries, shown, tap, tapBeside, until } = await openPage();
  await until(() => shown('TipsView'));
  tapBeside();
  view.edit_account.text = 'eve';
  tap(view.btn_sure);
  await until(() => entries.length);
  expect(entries).toEqual(['eve@12']);
});

it('lets the player switch to another account after a refused login', async () => {
  const { view, entries, pass, shown, tap, tapBeside, until } = await openServerFace();
  server.faults.inject('user.login', { times: 1, reply: { error: 500, msg: 'banned' } });
  view.edit_account.text = 'bob';
  tap(view.btn_sure);
  await until(() => shown('TipsView'));
  tapBeside();
  view.edit_account.text = 'eve';
  tap(view.img_server);
  await until(() => shown('ServerList')?.list_left.array.length);
  await pass();
  expect(entries).toEqual([]);
  tapBeside();
  tap(view.btn_sure);
  expect(entries).toEqual(['eve@12']);
});

it('enters once, as the account typed last, however often start is pressed', async () => {
  const { view, entries, pass, tap, until } = await openServerFace();
  view.edit_account.text = 'bob';
  tap(view.btn_sure);
  tap(view.btn_sure);
  await until(() => entries.length);
  await pass();
  expect(entries).toEqual(['bob@12']);
});

it('enters once when start is pressed before the login after a logout is through', async () => {
  const { view, entries, logOut, pass, tap } = await openServerFace();
  logOut();
  tap(view.btn_sure);
  await pass();
  expect(entries).toEqual(['ann@12']);
});

it('enters automatically once for a new account, not again after the game refused it', async () => {
  server.faults.inject('user.login', { reply: { chose_last_login_time: 0 } });
  const { entries, logOut, pass, until } = await openPage({ isAutoLogin: true });
  await until(() => entries.length);
  logOut();
  await pass();
  expect(entries).toHaveLength(1);
});

it('refuses a closed server, and enters after it has opened', async () => {
  server.faults.inject('user.login', { reply: { server: CLOSED } });
  const { view, entries, shown, tap, tapBeside, until } = await openPage();
  await until(() => shown('MaintainTips'));
  tapBeside();
  tap(view.btn_sure);
  await until(() => shown('MaintainTips'));
  tapBeside();
  server.faults.clear('user.login');
  tap(view.btn_sure);
  await until(() => entries.length);
  expect(entries).toEqual(['ann@12']);
});

it('a press on start that failed at a closed server is not repeated, but the account is kept', async () => {
  const { view, entries, LoadCtrl, pass, shown, tap, tapBeside, until } = await openServerFace();
  server.faults.inject('user.login', { reply: { server: CLOSED }, times: 1 });
  view.edit_account.text = 'bob';
  tap(view.btn_sure);
  await until(() => shown('MaintainTips'));
  expect(LoadCtrl.isChangeUser).toBe(false);
  tapBeside();
  LoadCtrl.sendLogin();
  await pass();
  expect(entries).toEqual([]);
  tap(view.btn_sure);
  expect(entries).toEqual(['bob@12']);
});

it('lets a white-listed account into a closed server', async () => {
  server.faults.inject('user.login', { reply: { in_white: true, server: CLOSED } });
  const { view, entries, tap } = await openServerFace();
  tap(view.btn_sure);
  expect(entries).toEqual(['ann@12']);
});

it('reports the steps that a new player reaches on a server', async () => {
  const { view, entries, shown, tap, until } = await openServerFace();
  tap(view.img_server);
  const list = shown('ServerList')!;
  await until(() => list.list_left.array.length);
  tap(list.list_left.getCell(1)!);
  tap(list.panel_right.content.childAt(1)!);
  expect(entries).toEqual(['ann@44']);
  await until(() => server.reports.length > 2);
  expect(server.reports.map(report => report.query.tid)).toEqual(['10000', '11000', '12000']);
});

it('squeezes a long server name that would cover the state', async () => {
  const names = ['S1 永夜星河与风之彼岸', 'S2 石楠谷'];
  // The longest state: "未生效".
  const servers = names.map((name, i) => ({ ...CLOSED, status: 0, id: i + 1, name }));
  server.faults.inject('server.lists', { reply: { data: servers } });
  const { view, shown, tap, until } = await openServerFace();
  tap(view.img_server);
  const { panel_right } = shown('ServerList')!;
  await until(() => panel_right.content.numChildren === servers.length);
  const [short, long] = panel_right.content.children as ServerRightItem[];
  expect([short.lbl_server.textWidth, long.width]).toEqual([108, 380]);
  expect(long.lbl_server.x + long.lbl_server.textWidth).toBeLessThan(long.lbl_state.x);
});

it('refuses a full server, and fetches a list that failed again', async () => {
  server.faults.inject('server.lists', { times: 1, drop: true });
  const { view, entries, shown, tap, until } = await openServerFace();
  tap(view.img_server);
  await until(() => shown('TipsView'));
  tap(shown('TipsView')!.btn_sure);
  const list = shown('ServerList')!;
  await until(() => list.list_left.array.length > 1);
  list.list_left.scrollTo(3);
  tap(list.list_left.getCell(3)!);
  tap(list.panel_right.content.childAt(2)!);
  expect(shown('TipsView')!.lbl_tips.text).toMatch('爆满');
  expect(entries).toEqual([]);
});

it('stays on the chosen tab while it asks again whether a closed server has opened', async () => {
  server.faults.inject('server.lists', { reply: { data: [CLOSED, { ...CLOSED, id: 13, nick: '渡鸦' }] } });
  const { view, pass, shown, tap, tapBeside, until } = await openServerFace();
  tap(view.img_server);
  const list = shown('ServerList')!;
  await until(() => list.list_left.array.length);
  tap(list.list_left.getCell(1)!);
  tapBeside();
  tap(view.img_server);
  await pass();
  expect(list.panel_right.content.numChildren).toBe(2);
});

it('opens the notice board by itself once, with the first notice unfolded', async () => {
  server.faults.clear();
  const { LoadCtrl, pass, shown, tap, tapBeside, until } = await openPage();
  await until(() => shown('NoticeList'));
  const board = shown('NoticeList')!;
  await until(() => board.quesBox.content.numChildren);
  const [news, guide] = board.quesBox.content.children as NoticeItem[];
  expect([news.check, guide.check]).toEqual([2, 1]);
  tap(guide.descLb);
  expect([news.check, guide.check]).toEqual([1, 2]);
  expect(guide.y).toBe(news.height + 10);
  // As with a picture that comes late.
  guide.contentLb.content += '<br><br><br>';
  expect(guide.height).toBeGreaterThan(guide.contentLb.height + 63);
  expect(board.quesBox.contentHeight).toBe(guide.y + guide.height + 10);
  tapBeside();
  LoadCtrl.showServer();
  await pass();
  expect(shown('NoticeList')).toBe(null);
});

it.each<[string, string, Fault]>([
  ['the notices come late', 'game.getNotice', { delay: 300 }],
  ['the closed server list fails late', 'server.lists', { delay: 300, drop: true }],
])('opens nothing over the loading bar when %s', async (_, action, fault) => {
  server.faults.inject(action, fault);
  const { view, pass, shown, tap, tapBeside } = await openServerFace();
  tap(view.img_server);
  tapBeside();
  tap(view.btn_sure);
  await pass();
  expect([view.node_loading.visible, shown('NoticeList'), shown('TipsView')]).toEqual([true, null, null]);
});

it('keeps the current server when the list lacks the one that the device remembers', async () => {
  const { entries, ALocalData, LoadCtrl, until } = await openServerFace();
  ALocalData.setServerId(99);
  LoadCtrl.doSelectServer();
  await until(() => entries.length);
  expect(entries).toEqual(['ann@12']);
});

it("when the game's code does not load, the page starts anew, as soon as it can be reached", async () => {
  const { view, ResMgr, shown, tap, until } = await openServerFace();
  const reload = vi.fn();
  const location = { href: `${server.url}/away`, reload };
  vi.stubGlobal('location', location);
  ResMgr.loadScript = (_, done) => done(false);
  tap(view.btn_sure);
  for (const page of ['away', '?action=game.getNotice']) {
    expect(reload).not.toBeCalled();
    await until(() => shown('TipsView'));
    location.href = `${server.url}/${page}`;
    tap(shown('TipsView')!.btn_sure);
  }
  await until(() => reload.mock.calls.length);
  vi.unstubAllGlobals();
});

it('one tap repeats everything that failed to load', async () => {
  const { LoadCtrl, shown, tap } = await openServerFace();
  const repeated: string[] = [];
  const fail = (what: string) => LoadCtrl.showFault({}, () => repeated.push(what));
  fail('scenes');
  fail('code');
  tap(shown('TipsView')!.btn_sure);
  expect(repeated).toEqual(['scenes', 'code']);
  fail('scenes');
  tap(shown('TipsView')!.btn_sure);
  expect(repeated).toEqual(['scenes', 'code', 'scenes']);
});
