import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type OutputChunk, RUNTIME_MODULE_ID } from 'rolldown';

const PACKAGE = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/;
const NOTICE = /^(licen[sc]e|copying|notice)/i;

/** The bundler adds a few functions of its own. */
const BUNDLER = 'node_modules/rolldown';

/** The licences of all packages whose code is in these chunks. */
export async function licensesOf(chunks: readonly OutputChunk[]): Promise<string> {
  const folders = new Set<string>();
  for (const [id, { renderedLength }] of chunks.flatMap(({ modules }) => Object.entries(modules))) {
    const folder = id === RUNTIME_MODULE_ID ? BUNDLER : id.match(PACKAGE)?.[0];
    if (folder && renderedLength) folders.add(folder);
  }
  const texts = await Promise.all([...folders].sort().map(licenseOf));
  return `Quillmoor contains code of these packages.\n${texts.join('')}`;
}

async function licenseOf(folder: string): Promise<string> {
  const { name, version } = JSON.parse(await readFile(join(folder, 'package.json'), 'utf8'));
  const files = (await readdir(folder)).filter(file => NOTICE.test(file));
  if (!files.length) throw new Error(`the game contains code of the package ${name}, which has no licence text`);
  const texts = await Promise.all(files.sort().map(file => readFile(join(folder, file), 'utf8')));
  return [`\n\n--- ${name} ${version} ---\n`, ...texts.map(text => `${text.replaceAll('\r', '').trim()}\n`)].join('\n');
}
