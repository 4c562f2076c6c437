import { readFile } from 'node:fs/promises';
import { vi } from 'vitest';
import { WebSocket } from 'ws';
import '#client/main';
import '#core/main';
import '#app/main';
import { ClientMain } from '#client/ClientMain';
import { GameConst } from '#client/GameConst';
import { LoadCtrl } from '#client/LoadCtrl';
import { ALocalData } from '#client/tools/ALocalData';
import { clock, toUtf8 } from '#engine';
import { screen } from '#engine/host/screen';
import { pngHead } from '#engine/load/fixture';
import { carriers, type Link } from '#engine/net/carriers';
import { until } from '#engine/three/fixture';
import { makeSkeletons } from '../art/skeletons/make';
import { Server } from '../server/Server';
import { findModel } from './battlefield';

// The whole game in Node.js. It plays against the local server, and the test moves its clock.

vi.mock('#engine/host/page', () => ({ openPage: async () => {} }));

const TABLES: Record<string, string> = {
  'version.json': '{}',
  'fileconfig.json': '{"atlases":{},"scales":{}}',
};
const skeletons = new Map(makeSkeletons().map(({ address, bytes }) => [address, bytes]));

async function findScene(address: string): Promise<Uint8Array | null> {
  return /\.(json|scene|prefab)$/.test(address) ? readFile(`dist/scenes/${address}`).catch(() => null) : null;
}

/** Every picture is there, and 40 x 40; figures lend each other their movements. */
async function findArt(address: string): Promise<Uint8Array | ArrayBuffer | null> {
  if (/\.(png|jpg)$/.test(address)) return pngHead(40, 40);
  return skeletons.get(address) ?? findModel(address);
}

/** Starts the game and enters it. Without art it has its screens and nothing to show on them. */
export async function startGame({ hasArt = true } = {}): Promise<Server> {
  const server = await Server.start({ isTest: true });
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  const { exchange } = carriers;
  carriers.exchange = (request, outcome) => {
    const { url } = request;
    if (url.startsWith(server.url)) return exchange(request, outcome);
    const find = async () => TABLES[url] ?? (await findScene(url)) ?? (hasArt ? await findArt(url) : null);
    find().then(file => {
      if (file === null) outcome.fail('missing');
      else outcome.end(new Uint8Array(typeof file === 'string' ? toUtf8(file) : file).buffer);
    });
    return () => {};
  };
  carriers.link = url => new WebSocket(url) as unknown as Link;
  screen.open = async () => {};
  GameConst.platformHost = GameConst.DotReportHost = server.url;
  ALocalData.setOpenId('ann');
  new ClientMain();
  await until(() => LoadCtrl.serverData !== null);
  await enterGame();
  return server;
}

/** From the start button to the main screen. */
export async function enterGame(): Promise<void> {
  LoadCtrl.view!.onLogin();
  await until(() => LoadCtrl.view === null);
}

/** Lets time pass, and the server answer. */
export async function pass(ms: number): Promise<void> {
  for (let passed = 0; passed < ms; passed += 100) {
    clock.tick(100);
    await new Promise(next => setTimeout(next));
  }
}
