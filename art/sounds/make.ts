import { defaultsByFile, mergeDefaults } from '#formats/folder';
import type { Drawing } from '../make';
import type { Sounds } from './compose';
import { finish } from './hall';
import { Loop } from './Loop';
import { encode, encodeLoop } from './mp3';

const FILES = import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true });

/** All sounds by name. A name that two files use is an error. */
export const SOUNDS = mergeDefaults<Sounds[string]>('the sound', FILES);

/** The file of a sound. */
export async function recordSound(name: string): Promise<Uint8Array[]> {
  const sound = SOUNDS[name]();
  return [await (sound instanceof Loop ? encodeLoop : encode)(finish(sound))];
}

/** The music and effects of this folder's default exports. */
export const soundDrawings = (): Drawing[] =>
  defaultsByFile<Sounds>(FILES).flatMap(([file, sounds]) =>
    Object.keys(sounds).map(name => ({
      files: [{ address: `res/assets/sounds/${name}.mp3` }],
      job: 'recordSound',
      args: [name],
      sources: [`sounds/${file}`, 'sounds/hall.ts', 'sounds/mp3.ts'],
    })),
  );
