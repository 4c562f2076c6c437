import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { defaultsByFile, mergeDefaults } from '#formats/folder';
import { cached } from '../bake/cache';
import type { Made } from '../make';
import type { Sounds } from './compose';
import { concertHall, hall, levelEffect, levelMusic } from './hall';
import { Loop } from './Loop';
import { encode, encodeLoop } from './mp3';
import type { Samples } from './Track';

const FILES = import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true });

/** All sounds by name. A name that two files use is an error. */
export const SOUNDS = mergeDefaults<Sounds[string]>('the sound', FILES);

/** The cache key of a file's sounds: its source, and that of all it imports from this folder. */
function sourceOf(file: string, seen = new Set<string>()): string {
  if (seen.has(file)) return '';
  seen.add(file);
  const text = readFileSync(join(import.meta.dirname, file), 'utf8');
  return text + [...text.matchAll(/from '(\.\/\w+)'/g)].map(([, path]) => sourceOf(`${path}.ts`, seen)).join('');
}

/** All effects are equally loud, and so is all music; the volumes of the sound table balance them. */
export const finish = (sound: Samples | Loop): Samples[] =>
  sound instanceof Loop ? levelMusic(concertHall(sound)) : [levelEffect(hall(sound, 0.2, 0.6, 0.25))];

/** The file of a sound. */
export async function recordSound(name: string): Promise<Uint8Array> {
  const sound = SOUNDS[name]();
  return (sound instanceof Loop ? encodeLoop : encode)(finish(sound));
}

/** The music and effects of this folder's default exports. Sounds of unchanged files come from the cache. */
export function makeSounds(record = recordSound): Promise<Made[]> {
  const made = defaultsByFile<Sounds>(FILES).flatMap(([file, sounds]) => {
    const source = sourceOf('./make.ts') + sourceOf(file);
    return Object.keys(sounds).map(async name => ({
      address: `res/assets/sounds/${name}.mp3`,
      bytes: await cached(`${name} ${source}`, () => record(name)),
    }));
  });
  return Promise.all(made);
}
