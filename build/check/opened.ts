import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { SkinEnum } from '#enums/SkinEnum';
import { appScene, componentScene } from '#formats/scene';
import type { Screen } from '../screens/read';
import type { Problem } from './problem';

const OPENED = /\bSkinEnum\.(\w+)/g;

/** A key without a folder is that of a shared component. */
const addressOf = (key: string): string => (key.includes('/') ? appScene : componentScene)(key);

/** Every screen that code names by its key needs a description. */
export async function checkOpened(screens: readonly Screen[], src = 'src'): Promise<Problem[]> {
  const there = new Set(screens.map(({ address }) => address));
  const problems: Problem[] = [];
  const files = (await readdir(src, { recursive: true })).filter(file => file.endsWith('.ts')).sort();
  const texts = await Promise.all(files.map(file => readFile(join(src, file), 'utf8')));
  for (const [i, text] of texts.entries()) {
    for (const [, name] of text.matchAll(OPENED)) {
      const key: string | undefined = SkinEnum[name as keyof typeof SkinEnum];
      if (key !== undefined && there.has(addressOf(key))) continue;
      problems.push({ file: join(src, files[i]), node: `SkinEnum.${name}`, reason: 'this screen has no description' });
    }
  }
  return problems;
}

/** The number of screen keys that have a description, and of all keys. */
export function countKeys(screens: readonly Screen[]): [there: number, all: number] {
  const there = new Set(screens.map(({ address }) => address));
  const keys = Object.values(SkinEnum);
  return [keys.filter(key => there.has(addressOf(key))).length, keys.length];
}
