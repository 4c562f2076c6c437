import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Mp3Encoder } from '@breezystack/lamejs';
import { defaultsByFile, mergeDefaults } from '#formats/folder';
import { cached } from '../bake/cache';
import type { Made } from '../make';
import type { Sounds } from './compose';
import { hall, level } from './hall';
import { RATE, type Samples } from './Track';

const KILOBITS = 48;

function encode(samples: Samples): Uint8Array {
  const encoder = new Mp3Encoder(1, RATE, KILOBITS);
  const whole = Int16Array.from(samples, value => Math.round(value * 32767));
  // The encoder answers in signed bytes, whatever its types say.
  const bytes = (part: Uint8Array) => Buffer.from(part.buffer, part.byteOffset, part.length);
  return Buffer.concat([bytes(encoder.encodeBuffer(whole)), bytes(encoder.flush())]);
}

const FILES = import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true });

/** The cache key of a file's sounds: its source, and that of all it imports from this folder. */
function sourceOf(file: string, seen = new Set<string>()): string {
  if (seen.has(file)) return '';
  seen.add(file);
  const text = readFileSync(join(import.meta.dirname, file), 'utf8');
  return text + [...text.matchAll(/from '(\.\/\w+)'/g)].map(([, path]) => sourceOf(`${path}.ts`, seen)).join('');
}

const finish = (name: string, samples: Samples): Samples =>
  name.startsWith('music_') ? level(hall(samples, 0.3, 0.78), 0.62) : level(hall(samples, 0.2, 0.6, 0.25), 0.7);

/** The music and effects of this folder's default exports. Only the sounds of a changed file are played again. */
export function makeSounds(): Promise<Made[]> {
  // Throws for a name that two files use.
  mergeDefaults('the sound', FILES);
  const made = defaultsByFile<Sounds>(FILES).flatMap(([file, sounds]) => {
    const source = sourceOf('./make.ts') + sourceOf(file);
    return Object.entries(sounds).map(async ([name, write]) => ({
      address: `res/assets/sounds/${name}.mp3`,
      bytes: await cached(`${name} ${source}`, async () => encode(finish(name, write()))),
    }));
  });
  return Promise.all(made);
}
