import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { beforeEach, expect, it, vi } from 'vitest';
import { LAUNCH_PACK } from '#formats/scene';
import { writeFiles } from '../build/output';
import { Server } from '../server/Server';
import { callServer, calls } from './quiet/calls';

const PUBLISHED = {
  'version.json': JSON.stringify({ [LAUNCH_PACK]: 'launch.1.json' }),
  'fileconfig.json': JSON.stringify({ atlases: {}, scales: {} }),
  'launch.1.json': '{}',
};

beforeEach(() => {
  vi.resetModules();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/** Starts the launcher on a site, and returns whether it reached its first screen or reported an error. */
async function launch(files: Record<string, string>): Promise<string> {
  const folder = await mkdtemp(join(tmpdir(), 'site-'));
  await writeFiles(folder, files);
  const server = await Server.start({ root: folder });
  const { addresses, clock } = await import('#engine');
  const { transports } = await import('#engine/net/transports');
  const { _GameMain } = await import('#client/_GameMain');
  const { ClientMain } = await import('#client/ClientMain');
  const { GameConst } = await import('#client/GameConst');
  const { ResMgr } = await import('#client/ResMgr');
  let end = '';
  _GameMain.startup = () => {
    end = 'started';
  };
  ResMgr.showFault = () => {
    end = 'fault';
  };
  addresses.base = `${server.url}/`;
  transports.request = callServer;
  GameConst.DotReportHost = server.url;
  new ClientMain();
  for (let i = 0; i < 1000 && !end; i++) {
    clock.tick(20);
    await Promise.all(calls);
    await nextTurn();
  }
  await server.stop();
  await rm(folder, { recursive: true });
  return end;
}

it('reaches the start screen when everything is there', async () => {
  expect(await launch(PUBLISHED)).toBe('started');
});

it.each(Object.keys(PUBLISHED))('reports to the page when %s is missing or cut', async name => {
  const { [name as keyof typeof PUBLISHED]: _, ...rest } = PUBLISHED;
  expect(await launch(rest)).toBe('fault');
  vi.resetModules();
  expect(await launch({ ...rest, [name]: '{"a":' })).toBe('fault');
});
