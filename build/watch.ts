import { readdirSync, statSync, watch } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { printError } from './load.mjs';

/** Editors and version control write several files, or one in several steps. */
const SETTLE_MS = 30;
const isSource = (path: string): boolean => /\.(ts|js)$/.test(path) && !/\.test\.ts$|^src\/generated/.test(path);

/** Calls back with the source files that have changed below the folders: never twice at a time. */
export function watchSources(folders: readonly string[], onChange: (paths: string[]) => Promise<void>): void {
  const changed = new Set<string>();
  let isBusy = false;
  const handle = async () => {
    isBusy = true;
    while (changed.size) {
      await wait(SETTLE_MS);
      const paths = [...changed];
      changed.clear();
      await onChange(paths).catch(printError);
    }
    isBusy = false;
  };
  const onFile = (name: string) => {
    const path = name.replaceAll('\\', '/');
    if (!isSource(path)) return;
    changed.add(path);
    if (!isBusy) handle();
  };
  for (const folder of folders) attempt(() => watchFolder(folder, onFile));
}

/** Somebody may be playing, so what can't be watched is only printed. Linux limits the number of watched folders. */
function attempt(look: () => void): void {
  try {
    look();
  } catch (reason) {
    const { code, message } = reason as NodeJS.ErrnoException;
    // Version control may delete a folder that it has just made.
    if (code !== 'ENOENT') console.error(`Some changes will not show: ${message}`);
  }
}

/**
 * On Linux, Node's own recursive watch follows the files, and loses those that an editor replaces as it saves. So there
 * each folder is watched by itself. On Windows, deleting a folder that is watched by itself is an error.
 */
const isRecursive = process.platform !== 'linux';

function watchFolder(folder: string, onFile: (path: string) => void): void {
  const watcher = watch(folder, { recursive: isRecursive }, (event, name) => {
    const path = `${folder}/${name}`;
    onFile(path);
    if (event !== 'rename') return;
    attempt(() => {
      if (!statSync(path, { throwIfNoEntry: false })?.isDirectory()) return;
      if (!isRecursive) watchFolder(path, onFile);
      for (const file of readdirSync(path, { recursive: true })) onFile(`${path}/${file}`);
    });
  });
  watcher.on('error', reason => console.error(reason.message));
  if (isRecursive) return;
  for (const entry of readdirSync(folder, { withFileTypes: true }))
    if (entry.isDirectory()) watchFolder(`${folder}/${entry.name}`, onFile);
}
