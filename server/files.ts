import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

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

/** Their names tell their content, so that browsers never have to ask for them again. */
const NAMED_BY_CONTENT = /\.[\da-f]{8}\.\w+$/;
/** What is packed already gains nothing. */
const PACKED = /\.(jpg|png|mp3|ogg)$/;
const pack = promisify(gzip);
/** Packed files, by the mark of what they hold. */
const packed = new Map<string, Buffer>();

/** Hands out a file from below a folder, and nothing from beside it. */
export async function serveFile(root: string, path: string, response: ServerResponse): Promise<void> {
  const wanted = decode(path);
  const file =
    wanted === null ? '' : join(resolve(root), normalize(wanted.endsWith('/') ? `${wanted}index.html` : wanted));
  const data = file.startsWith(resolve(root) + sep) ? await readFile(file).catch(() => null) : null;
  if (!data) {
    response.writeHead(404).end();
    return;
  }
  await sendFile(file, data, response);
}

/** Sends a file as phones need it: packed, and only when they do not have it yet. */
export async function sendFile(name: string, data: string | Uint8Array, response: ServerResponse): Promise<void> {
  const { headers } = response.req;
  const mark = `"${createHash('sha1').update(data).digest('base64url')}"`;
  response.setHeader('Cache-Control', NAMED_BY_CONTENT.test(name) ? 'max-age=31536000, immutable' : 'no-cache');
  response.setHeader('ETag', mark);
  if (headers['if-none-match'] === mark) {
    response.writeHead(304).end();
    return;
  }
  response.setHeader('Content-Type', TYPES[extname(name)] ?? 'application/octet-stream');
  if (PACKED.test(name) || !headers['accept-encoding']?.includes('gzip')) {
    response.end(data);
    return;
  }
  const small = packed.get(mark) ?? (await pack(data));
  packed.set(mark, small);
  response.writeHead(200, { 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' }).end(small);
}

function decode(path: string): string | null {
  try {
    return decodeURIComponent(path);
  } catch {
    return null;
  }
}
