import { SkinEnum } from '#enums/SkinEnum';
import { appScene, componentScene } from '#formats/scene';
import type { Screen } from '../screens/read';
import type { Problem } from './problem';
import type { Source } from './sources';

const OPENED = /\bSkinEnum\.(\w+)/g;

/** A key without a folder is that of a shared component. */
const addressOf = (key: string): string => (key.includes('/') ? appScene : componentScene)(key);

/** Every screen that code names by its key needs a description. */
export function checkOpened(screens: readonly Screen[], sources: readonly Source[]): Problem[] {
  const there = new Set(screens.map(({ address }) => address));
  return sources.flatMap(({ file, text }) =>
    [...text.matchAll(OPENED)].flatMap(([, name]) => {
      const key: string | undefined = SkinEnum[name as keyof typeof SkinEnum];
      if (key !== undefined && there.has(addressOf(key))) return [];
      return [{ file, node: `SkinEnum.${name}`, reason: 'this screen has no description' }];
    }),
  );
}

/** The number of screen keys that have a description, and of all keys. */
export function countKeys(screens: readonly Screen[]): [there: number, all: number] {
  const there = new Set(screens.map(({ address }) => address));
  const keys = Object.values(SkinEnum);
  return [keys.filter(key => there.has(addressOf(key))).length, keys.length];
}
