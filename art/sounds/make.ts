import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Mp3Encoder } from '@breezystack/lamejs';
import { cached } from '../bake/cache';
import type { Made } from '../make';
import { EFFECTS } from './effects';
import { hall, level } from './hall';
import { MUSIC } from './music';
import { RATE, type Samples } from './Track';

const KILOBITS = 48;

function encode(samples: Samples): Uint8Array {
  const encoder = new Mp3Encoder(1, RATE, KILOBITS);
  const whole = Int16Array.from(samples, value => Math.round(value * 32767));
  // The encoder answers in signed bytes, whatever its types say.
  const bytes = (part: Uint8Array) => Buffer.from(part.buffer, part.byteOffset, part.length);
  return Buffer.concat([bytes(encoder.encodeBuffer(whole)), bytes(encoder.flush())]);
}

/** Sounds have no drawing text: their own source stands for them. */
async function source(): Promise<string> {
  const files = (await readdir(import.meta.dirname)).sort();
  return (await Promise.all(files.map(file => readFile(join(import.meta.dirname, file), 'utf8')))).join('');
}

/** Music and effects, written and played by rule. */
export async function makeSounds(): Promise<Made[]> {
  const files = await cached(await source(), async () => {
    const made: Record<string, Uint8Array> = {};
    for (const [name, write] of Object.entries(EFFECTS)) made[name] = encode(level(hall(write(), 0.2, 0.6, 0.25), 0.7));
    for (const [name, write] of Object.entries(MUSIC)) made[name] = encode(level(hall(write(), 0.3, 0.78), 0.62));
    return made;
  });
  return Object.entries(files).map(([name, bytes]) => ({ address: `res/assets/sounds/${name}.mp3`, bytes }));
}
