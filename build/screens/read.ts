import { randomUUID } from 'node:crypto';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';
import { appScene, componentScene, prefabScene, type SceneNode } from '#formats/scene';
import type { Part } from '../../screens/kit/node';
import type { Sample } from '../../screens/kit/sample';
import { pathsBelow } from '../output';
import { bundleOf } from './owners';

/** One description of `screens/`, evaluated. */
export interface Screen {
  /** Its path without the extension: `app/a__client/ServerList`. */
  file: string;
  /** Where the client finds its scene. */
  address: string;
  scene: SceneNode;
  sample?: Sample;
}

interface Module {
  default?: Part;
  sample?: Sample;
}

const FOLDERS: Record<string, (key: string) => string> = {
  app: appScene,
  components: componentScene,
  prefabs: prefabScene,
  // For the gallery only; not part of the game.
  samples: key => `samples/${key}`,
};

export const isSample = ({ file }: Screen): boolean => file.startsWith('samples/');

/**
 * Evaluates all descriptions. They are bundled into one module first: loading nine hundred small files one
 * by one takes ten times as long.
 */
export async function readScreens(root = 'screens', cache = '.cache'): Promise<Screen[]> {
  const files = await listScreens(root);
  const bundle = await rolldown({
    input: 'screens',
    platform: 'node',
    plugins: [
      importGlobPlugin(),
      { name: 'screens', resolveId: id => (id === 'screens' ? id : null), load: id => entry(id, root, files) },
    ],
  });
  const { output } = await bundle.generate({ format: 'cjs', sourcemap: 'inline', codeSplitting: false });
  await bundle.close();

  const { screens, ...kit } = run(output[0].code, cache);
  return files.map((file, i) => screen(file, screens[i], kit));
}

/** The kit comes from the same bundle, so that a running `npm start` sees its changes. */
type Kit = typeof import('../../screens/kit/finish');

/** Runs the bundle from a file, so that a stack trace names the line of the description. */
function run(code: string, cache: string): Kit & { screens: Module[] } {
  mkdirSync(cache, { recursive: true });
  const path = resolve(cache, `screens-${randomUUID()}.cjs`);
  process.setSourceMapsEnabled(true);
  const require = createRequire(path);
  // Without a pause, so that no signal ends the process before the file is gone.
  try {
    writeFileSync(path, code);
    return require(path);
  } finally {
    // Each save makes another.
    delete require.cache[path];
    rmSync(path, { force: true });
  }
}

async function listScreens(root: string): Promise<string[]> {
  const files: string[] = [];
  for (const folder in FOLDERS) {
    const found = await pathsBelow(join(root, folder)).catch(() => []);
    for (const file of found) if (file.endsWith('.ts')) files.push(`${folder}/${file.slice(0, -3)}`);
  }
  return files.sort();
}

function entry(id: string, root: string, files: string[]): string | null {
  if (id !== 'screens') return null;
  const imports = files.map((file, i) => `import * as s${i} from ${JSON.stringify(resolve(root, `${file}.ts`))};`);
  imports.push(`export * from ${JSON.stringify(resolve('screens/kit/finish.ts'))};`);
  return `${imports.join('\n')}\nexport const screens = [${files.map((_, i) => `s${i}`)}];`;
}

function screen(file: string, { default: part, sample }: Module, { finish, GAME, LAUNCHER }: Kit): Screen {
  if (!part) throw new Error(`screens/${file}.ts has no default export`);
  const scene = finish(part, bundleOf(part.type) === 'launcher' ? LAUNCHER : GAME);
  const [folder] = file.split('/', 1);
  return { file, address: FOLDERS[folder](file.slice(folder.length + 1)), scene, sample };
}
