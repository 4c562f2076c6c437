import { setImmediate as nextTurn } from 'node:timers/promises';
import { afterAll, beforeAll, beforeEach } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { ServerMgr } from '#app/manager/ServerMgr';
import { ClientMain } from '#client/ClientMain';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { SDKUtils } from '#client/native/SDKUtils';
import { ALocalData } from '#client/tools/ALocalData';
import { screen } from '#engine/host/screen';
import { chance } from '../../server/game/fight/chance';
import type { Player } from '../../server/game/Player';
import { Server } from '../../server/Server';
import { CONNECTION_ENDED, recordErrors, takeErrors } from './errors';
import { useNetwork } from './network';
import { TestSocket } from './TestSocket';
import { unpackTablesOnce } from './tables';
import { freezeTime, pass, until } from './time';

export interface GameOptions {
  /** Accounts start at level 1 with the guide, as with `npm start -- --new`. Otherwise they are the sample player. */
  isNew?: boolean;
  /** Without art the game has its screens and nothing to show on them. */
  hasArt?: boolean;
  /** The first account. */
  account?: string;
  /** All tests of the file go on with the first account, without a new login. */
  isShared?: boolean;
}

const LOADING_LIMIT_MS = 60_000;
/** The main screen needs this long to slide in and to ask for its data. */
const ARRIVAL_MS = 1500;

/** The local server, once the game has started. */
export let server: Server;

/** The toasts shown so far, oldest first. */
export const toasts: string[] = [];

/** The server's record of the player at the screen. */
export const me = (): Player => server.game.find(Number(RoleData.rid))!;

/** Call it once at the top of a test file: every test then starts on the main screen, with an account of its own. */
export function useGame(options: GameOptions = {}): void {
  let accounts = 0;
  beforeAll(async () => void (await startGame(options)));
  beforeEach(async () => {
    server.game.faults.clear();
    TestSocket.delays.clear();
    TestSocket.isDeaf = false;
    if (accounts++ && !options.isShared) await enterAs(`player${accounts}`);
    TestSocket.sent.length = toasts.length = 0;
  });
  afterAll(stopGame);
}

/** Starts server and client, and enters the game. A test file can do that only once. */
export async function startGame({ isNew = false, hasArt = true, account = 'ann' }: GameOptions = {}): Promise<Server> {
  freezeTime();
  recordErrors();
  recordToasts();
  unpackTablesOnce();
  Math.random = chance(1);
  server = await Server.start({ isTest: true, isNew });
  // The notice board would open over everything.
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  useNetwork(server.url, hasArt);
  screen.open = async () => {};
  // Tests look at the new day soon after midnight.
  ServerMgr.midnightSpreadMs = 0;
  Object.assign(globalThis, { platform: { pay: () => {} } });
  GameConst.platformHost = GameConst.DotReportHost = server.url;
  ALocalData.setOpenId(account);
  new ClientMain();
  await until(() => LoadCtrl.serverData, LOADING_LIMIT_MS);
  await enterGame();
  return server;
}

/** Call it after the last test of a file that has started the game. */
export async function stopGame(): Promise<void> {
  await server.stop();
  // The client logs the end of its connection. That must not appear in the next test file.
  while (TestSocket.all.size) await nextTurn();
}

function recordToasts(): void {
  const { message } = MsgTips;
  MsgTips.message = (kind, data) => {
    toasts.push(String(data.lbl1_msg));
    message(kind, data);
  };
}

/** From the start button to the main screen. */
export async function enterGame(): Promise<void> {
  LoadCtrl.view?.onLogin();
  await until(() => !LoadCtrl.view, LOADING_LIMIT_MS);
  await pass(ARRIVAL_MS);
}

/** Back to the start screen. */
export async function logOut(): Promise<void> {
  SDKUtils.doLogoutGame();
  await until(() => LoadCtrl.view && LoadCtrl.serverData, LOADING_LIMIT_MS);
  takeErrors(CONNECTION_ENDED);
}

/** Logs out and enters with an account, which is created if it is unknown. Without a name: the same account again. */
export async function enterAs(account = ALocalData.getOpenId()): Promise<void> {
  if (!LoadCtrl.view) await logOut();
  ALocalData.setOpenId(account);
  LoadCtrl.isChangeUser = true;
  await enterGame();
}
