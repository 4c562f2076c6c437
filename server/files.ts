import { readFile } from 'node:fs/promises';
import type { ServerResponse } from 'node:http';
import { extname, join, normalize, resolve, sep } from 'node:path';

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
  sendFile(file, data, response);
}

export function sendFile(name: string, data: string | Uint8Array, response: ServerResponse): void {
  const type = TYPES[extname(name)] ?? 'application/octet-stream';
  response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache' }).end(data);
}

function decode(path: string): string | null {
  try {
    return decodeURIComponent(path);
  } catch {
    return null;
  }
}
