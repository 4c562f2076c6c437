import { spawnSync } from 'node:child_process';
import { readFile } from 'node:fs/promises';
import { LAUNCH_PACK, SCENE_PACK, type ScenePack } from '#formats/scene';
import { checkScreens } from './check';
import { countKeys } from './check/opened';
import { type Files, writeFiles } from './output';
import type { Resource } from './publish';
import { featureModules } from './screens/features';
import { bundleOf } from './screens/owners';
import { type Descriptions, isSample, readDescriptions, type Screen } from './screens/read';
import { registrations } from './screens/register';
import { settings } from './screens/settings';
import { nodeTypes } from './screens/types';

/** npm run screens: builds all screens and checks them. */
export default async function main(): Promise<void> {
  const start = performance.now();
  const screens = await buildAndCheck().catch(nameFault);
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  const [there, all] = countKeys(screens);
  console.log(`${screens.length} screens in ${seconds} s; ${there} of ${all} screen keys have one`);
}

async function buildAndCheck(): Promise<Screen[]> {
  const made = await makeScreens();
  await writeScenes(made);
  await checkScreens(made);
  return made.screens;
}

/** All this runs code that is not compiled yet. Where it breaks, the compiler names most faults better than the stack. */
function nameFault(reason: Error): never {
  const isFinding = reason.name === 'UserError';
  if (!isFinding && spawnSync(process.execPath, ['node_modules/typescript/bin/tsc'], { stdio: 'inherit' }).status)
    process.exit(1);
  throw reason;
}

export interface MadeScreens {
  screens: Screen[];
  /** The engine's node classes. */
  kinds: ReadonlySet<string>;
  resources: Resource[];
  /** The generated modules that run. The others hold only types. */
  code: Files;
}

const GENERATED = 'src/generated';

/** Generates every screen's scene, node types and class registrations. */
export async function makeScreens(read?: Descriptions): Promise<MadeScreens> {
  const [{ screens: all, messages }, kinds] = await Promise.all([read ?? readDescriptions(), engineKinds()]);
  const screens = all.filter(screen => !isSample(screen));
  const { launcher, core, views } = registrations(all, kinds);
  const code = {
    'launcher.ts': launcher,
    'core.ts': core,
    'features.ts': await featureModules(),
    'views.ts': views,
    'messages.ts': messages,
  };
  const types = { 'nodes.ts': nodeTypes(screens, kinds), 'settings.ts': settings(screens, kinds) };
  await writeFiles(GENERATED, { ...code, ...types });
  return { screens, kinds, resources: sceneFiles(screens), code };
}

const SCENES = 'dist/scenes';

export async function writeScenes({ resources }: MadeScreens): Promise<void> {
  await writeFiles(SCENES, Object.fromEntries(resources.map(({ address, bytes }) => [address, bytes])));
}

/** Every scene at its own address, and the two packs from which the client reads most of them. */
function sceneFiles(screens: readonly Screen[]): Resource[] {
  const packs: Record<string, ScenePack> = { [LAUNCH_PACK]: {}, [SCENE_PACK]: {} };
  for (const { scene, address } of screens) {
    packs[bundleOf(scene.type) === 'launcher' ? LAUNCH_PACK : SCENE_PACK][address] = scene;
  }
  const files = [...screens.map(({ address, scene }) => [address, scene] as const), ...Object.entries(packs)];
  return files.map(([address, content]) => ({ address, bytes: JSON.stringify(content) }));
}

async function engineKinds(): Promise<Set<string>> {
  const index = await readFile('src/engine/index.ts', 'utf8');
  return new Set(index.match(/\b[A-Z]\w+/g));
}
