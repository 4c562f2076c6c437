import { randomUUID } from 'node:crypto';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';
import type { SceneNode } from '#formats/scene';
import type { Ground } from '../../screens/kit/node';
import type { Sample } from '../../screens/kit/sample';

/** One description of `screens/`, evaluated. */
export interface Screen {
  /** Its path without the extension: `app/a__client/ServerList`. */
  file: string;
  /** Where the client finds its scene. */
  address: string;
  scene: SceneNode;
  /** Of a component: on what it will be shown. */
  ground?: Ground;
  sample?: Sample;
}

export const isSample = ({ file }: Screen): boolean => file.startsWith('samples/');

export type Descriptions = typeof import('./descriptions');

/** Evaluates the descriptions of all screens and messages as they are now: `npm start` reads them again and again. */
export async function readDescriptions(): Promise<Descriptions> {
  const bundle = await rolldown({
    input: 'build/screens/descriptions.ts',
    platform: 'node',
    plugins: [importGlobPlugin()],
  });
  const { output } = await bundle.generate({ format: 'cjs', sourcemap: 'inline', codeSplitting: false });
  await bundle.close();
  return run(output[0].code);
}

/** Runs the bundle from a file, so that a stack trace names the line of the description. */
function run(code: string): Descriptions {
  mkdirSync('.cache', { recursive: true });
  const path = resolve('.cache', `descriptions-${randomUUID()}.cjs`);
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
