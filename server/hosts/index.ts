import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pageScript } from '../../build/code/pageScript';
import type { Files } from '../../build/output';

/** The hosts in which the game can run locally, each with a small stand-in for the real one. */
export const HOSTS = ['page', 'native', 'minigame'] as const;
export type HostName = (typeof HOSTS)[number];

/** Files that the server serves in place of the site's own, and their content security policy. */
export interface Front {
  files: Files;
  policy?: string;
}

/** The nav holds the host's own buttons, which lie over the game at its upper right. */
const SCREEN = `:root { --width: min(100vw, 100vh * 750 / 1334); }
canvas { position: fixed; inset: 0; margin: auto; width: var(--width); height: 100vh; touch-action: none; }
nav { position: fixed; top: 24px; right: calc(50vw - var(--width) / 2 + 7px); width: 87px; border-radius: 16px;
  font: 20px/32px sans-serif; text-align: center; color: #fff; background: #0006; }
@media (max-aspect-ratio: 1/2) { nav { top: 48px; } }
output { position: fixed; inset: 45% 0 auto; text-align: center; font: 18px sans-serif; color: #fff; }
input, textarea { position: fixed; left: 0; right: 0; bottom: 0; padding: 12px; font: 18px sans-serif; }`;

const pageWith = (style: string, body: string): string => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<title>Quillmoor</title>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<link rel="icon" href="data:,">
<style>
html, body { height: 100%; margin: 0; overflow: hidden; background: #0a0d1c; }
${style}
</style>
<body>${body}<script src="host.js"></script></body>
</html>
`;

const FRONTS: Record<HostName, (site: string, packages: string) => Promise<Front>> = {
  async page(site) {
    const page = await readFile(join(site, 'index.html'), 'utf8');
    const index = page.replace('<script ', '<script src="host.js"></script>\n$&');
    return { files: { 'host.js': await script('page'), 'index.html': index } };
  },
  async native() {
    return { files: { 'host.js': await script('native'), 'index.html': pageWith('', '') } };
  },
  async minigame(_, packages) {
    const files: Files = {
      'host.js': await script('miniGamePage'),
      'package/host.js': await script('miniGameWorker'),
      'index.html': pageWith(SCREEN, '<canvas></canvas><nav>••• ◎</nav><output hidden></output>'),
    };
    const inside = await readdir(packages, { recursive: true, withFileTypes: true });
    for (const file of inside.filter(each => each.isFile())) {
      const path = join(file.parentPath, file.name);
      const name = path.slice(packages.length + 1).replaceAll('\\', '/');
      const content = await readFile(path);
      files[`package/${name}`] = name.endsWith('.js') ? wrap(name, String(content)) : content;
    }
    return { files, policy: "script-src 'self'" };
  },
};

/** Hosts wrap each packaged script in their own global `define`, and run it by its name. */
const wrap = (name: string, code: string): string => `define(${JSON.stringify(name)},function(){${code}\n});`;

/** The same, with a script that reloads the page when the server has another build. */
export async function reloadable(front: Front, build: number): Promise<Front> {
  const index = String(front.files['index.html']);
  const page = index.replace('<script src="host.js">', `<script src="reload.js" data-build="${build}"></script>\n$&`);
  return { ...front, files: { ...front.files, 'reload.js': await script('reload'), 'index.html': page } };
}

/** Wraps a built game in one of the hosts. */
export const frontOf = (host: HostName, site = 'dist/page', packages = 'dist/minigame'): Promise<Front> =>
  FRONTS[host](site, packages);

/** The hosts' scripts, bundled at the first use. */
const scripts = new Map<string, Promise<string>>();

function script(name: string): Promise<string> {
  const known = scripts.get(name) ?? pageScript(`server/hosts/${name}.ts`);
  scripts.set(name, known);
  return known;
}
