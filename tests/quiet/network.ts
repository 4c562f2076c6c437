import { readFileSync } from 'node:fs';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { toUtf8 } from '#engine';
import { pngHead } from '#engine/load/fixture';
import { transports } from '#engine/net/transports';
import { SCHEMA_ADDRESS, writeSchema } from '#formats/schema';
import { makeSkeletons } from '../../art/skeletons/make';
import { callServer, calls } from './calls';
import { readModel } from './models';
import { TestSocket } from './TestSocket';

/** Text files by their addresses. A test may take one away. */
export const TEXT_FILES: Record<string, string | undefined> = {
  [SCHEMA_ADDRESS]: writeSchema(),
  'version.json': '{}',
  'fileconfig.json': '{"atlases":{},"scales":{}}',
};
const EMPTY_ATLAS = '{"scale":1,"frames":{}}';
const skeletons = new Map(makeSkeletons().map(({ address, bytes }) => [address, bytes]));

function findScene(address: string): Uint8Array | null {
  try {
    return /\.(json|scene|prefab)$/.test(address) ? readFileSync(`dist/scenes/${address}`) : null;
  } catch {
    return null;
  }
}

/** Every picture exists and measures 40 x 40; all heroes share one model. */
function findArt(address: string): Uint8Array | ArrayBuffer | null {
  if (/\.(png|jpg)$/.test(address)) return pngHead(40, 40);
  if (address.endsWith('.atlas')) return toUtf8(EMPTY_ATLAS);
  return skeletons.get(address) ?? readModel(address);
}

/** Connects the client to the local server. Resources come from memory and disk. */
export function useNetwork(serverUrl: string, hasArt: boolean): void {
  transports.socket = TestSocket.connect;
  transports.request = (request, outcome) => {
    const { url } = request;
    if (url.startsWith(serverUrl)) return callServer(request, outcome);
    const file = TEXT_FILES[url] ?? findScene(url) ?? (hasArt ? findArt(url) : null);
    if (file === null) outcome.fail('missing');
    else outcome.end(new Uint8Array(typeof file === 'string' ? toUtf8(file) : file).buffer);
    return () => {};
  };
}

/** Waits until the server has answered everything, also what its answers caused. No game time passes. */
export async function settle(): Promise<void> {
  let sent: number;
  do {
    sent = TestSocket.sent.length;
    await Promise.all([...calls, ...[...TestSocket.all].map(wire => wire.flush())]);
    await nextTurn();
  } while (
    calls.size ||
    TestSocket.sent.length > sent ||
    [...TestSocket.all].some(wire => wire.readyState !== wire.OPEN)
  );
}
