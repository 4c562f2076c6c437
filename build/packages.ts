import type { ArtFile } from '../art/make';
import { configurations } from '../page/files';
import { configFile } from '../page/loaders';
import { FIRST_FILES, PARTS, type Program } from './code/bundle';
import { pageScript } from './code/pageScript';
import { type Files, writeFiles } from './output';
import { type Listed, publish, type Resource, removeEarlier, tablesOf } from './publish';

/** Size limit of a mini-game package, in bytes. */
const MAX_BYTES = 4 * 2 ** 20;
/** The first screen's pictures are part of the main package. */
export const isPackaged = ({ address }: ArtFile): boolean => address.startsWith('a_launch/');

/** Sub-packages are folders of the main package. */
const FURTHER = { core: 'core/core.js', views: 'views/views.js' };

/**
 * Writes the build for mini-game hosts, which run only packaged code: the launcher in the main package, core and views
 * in one sub-package each. All other resources come from the resource server.
 */
export async function publishPackages(
  folder: string,
  { scripts, licenses }: Program,
  resources: readonly Listed[],
): Promise<void> {
  const first = [...FIRST_FILES, PARTS.adapter];
  // Loaded before the host logs in, whose options win.
  const config = configFile('wx');
  const { versions, pictures } = tablesOf(resources);
  const files: Files = {
    'index.js': await pageScript('page/miniGame.ts', {
      minify: true,
      constants: { FIRST: [...first, config], FURTHER },
    }),
    [config]: configurations()[config],
    'version.json': versions.bytes,
    'licenses.txt': licenses,
  };
  for (const file of first) files[file] = scripts[file];
  for (const [part, file] of Object.entries(FURTHER)) files[file] = scripts[PARTS[part as keyof typeof FURTHER]];
  // Also `npm start` has drawn these.
  const packaged = [pictures, ...resources.filter(isPackaged)] as Resource[];
  checkSizes({ ...files, ...Object.fromEntries(packaged.map(({ address, bytes }) => [address, bytes])) });
  publish(folder, packaged);
  await writeFiles(folder, files);
  await removeEarlier(folder, packaged);
}

export function checkSizes(files: Files): void {
  const sizes = new Map<string, number>();
  for (const [path, content] of Object.entries(files)) {
    const name = Object.keys(FURTHER).find(further => path.startsWith(`${further}/`)) ?? 'first';
    sizes.set(name, (sizes.get(name) ?? 0) + Buffer.byteLength(content));
  }
  for (const [name, size] of sizes)
    if (size >= MAX_BYTES)
      throw new Error(`the mini-game's package "${name}" has ${size} bytes, and may have ${MAX_BYTES}`);
}
