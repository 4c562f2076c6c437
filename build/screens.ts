import { readFile } from 'node:fs/promises';
import { LAUNCH_PACK, SCENE_PACK, type ScenePack } from '#formats/scene';
import { type Files, writeFiles } from './output';
import { bundleOf } from './screens/owners';
import { readScreens, type Screen } from './screens/read';
import { registrations } from './screens/register';
import { nodeTypes } from './screens/types';

/** Builds all screens: their scene files, the types of their nodes, and the classes that they name. */
export default async function buildScreens(): Promise<void> {
  const start = performance.now();
  const screens = await readScreens();
  const kinds = await engineKinds();
  const { launcher, core, views } = registrations(screens, kinds);
  await writeFiles('src/generated', {
    'nodes.ts': nodeTypes(screens, kinds),
    'launcher.ts': launcher,
    'core.ts': core,
    'views.ts': views,
  });
  const written = await writeFiles('dist', sceneFiles(screens));
  const ms = Math.round(performance.now() - start);
  console.log(`${screens.length} screens in ${ms} ms, ${written} files written`);
}

/** Every scene at its own address, and the two packs from which the client reads most of them. */
export function sceneFiles(screens: readonly Screen[]): Files {
  const launch: ScenePack = {};
  const game: ScenePack = {};
  const files: Files = {};
  for (const { scene, address } of screens) {
    files[address] = JSON.stringify(scene);
    (bundleOf(scene.type) === 'launcher' ? launch : game)[address] = scene;
  }
  files[LAUNCH_PACK] = JSON.stringify(launch);
  files[SCENE_PACK] = JSON.stringify(game);
  return files;
}

/** The names that the platform layer offers. */
async function engineKinds(): Promise<Set<string>> {
  const index = await readFile('src/engine/index.ts', 'utf8');
  return new Set(index.match(/\b[A-Z]\w+/g));
}
