import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { NAMED_BY_CONTENT } from '#formats/atlas';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
};

/** Formats that are compressed already. */
const PACKED = /\.(jpg|png|mp3|ogg)$/;
const pack = promisify(gzip);
/** Cache of gzipped files, by ETag. */
const packed = new Map<string, Buffer>();

/** Draws the file of that name in the served folder. Afterwards it is still missing if there is none, or after a fault. */
export type DrawFile = (name: string) => Promise<void>;

/** Serves a file from `root`. A path that leads outside it gets 404. */
export async function serveFile(root: string, path: string, response: ServerResponse, draw?: DrawFile): Promise<void> {
  const wanted = decode(path);
  const file = wanted === null ? '' : join(resolve(root), wanted);
  const read = () => readFile(file).catch(() => null);
  const isInside = file.startsWith(resolve(root) + sep);
  const data = isInside ? ((await read()) ?? (await draw?.(wanted!).then(read))) : null;
  if (!data) {
    response.writeHead(404).end();
    return;
  }
  await sendFile(file, data, response);
}

/** Sends a file with an ETag, and gzipped if the client accepts that. */
export async function sendFile(name: string, data: string | Uint8Array, response: ServerResponse): Promise<void> {
  const { headers } = response.req;
  const etag = `"${createHash('sha1').update(data).digest('base64url')}"`;
  response.setHeader('Cache-Control', NAMED_BY_CONTENT.test(name) ? 'max-age=31536000, immutable' : 'no-cache');
  response.setHeader('ETag', etag);
  if (headers['if-none-match'] === etag) {
    response.writeHead(304).end();
    return;
  }
  response.setHeader('Content-Type', TYPES[extname(name)] ?? 'application/octet-stream');
  if (PACKED.test(name) || !headers['accept-encoding']?.includes('gzip')) {
    response.end(data);
    return;
  }
  const small = packed.get(etag) ?? (await pack(data, { level: 1 }));
  packed.set(etag, small);
  response.writeHead(200, { 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' }).end(small);
}

function decode(path: string): string | null {
  try {
    return decodeURIComponent(path);
  } catch {
    return null;
  }
}
