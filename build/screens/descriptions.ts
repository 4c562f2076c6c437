import { appScene, componentScene, prefabScene } from '#formats/scene';
import { finish, GAME, LAUNCHER } from '../../screens/kit/finish';
import type { Part } from '../../screens/kit/node';
import type { Sample } from '../../screens/kit/sample';
import { messageDefaults } from './messages';
import { bundleOf } from './owners';
import type { Screen } from './read';

// `readDescriptions` loads this module anew for each build, with all that it imports.

interface Module {
  default?: Part;
  sample?: Sample;
}

const FILES = import.meta.glob<Module>('../../screens/{app,components,prefabs,samples}/**/*.ts', { eager: true });

const FOLDERS: Record<string, (key: string) => string> = {
  app: appScene,
  components: componentScene,
  prefabs: prefabScene,
  // For the gallery only; not part of the game.
  samples: key => `samples/${key}`,
};

export const screens: Screen[] = Object.keys(FILES)
  .sort()
  .map(path => {
    const { default: part, sample } = FILES[path];
    const file = path.replace('../../screens/', '').replace('.ts', '');
    if (!part) throw new Error(`screens/${file}.ts has no default export`);
    const [folder] = file.split('/', 1);
    const address = FOLDERS[folder](file.slice(folder.length + 1));
    const scene = finish(part, bundleOf(part.type) === 'launcher' ? LAUNCHER : GAME);
    return { file, address, scene, ground: part.ground, sample };
  });

/** The text of `src/generated/messages.ts`. */
export const messages: string = messageDefaults();
