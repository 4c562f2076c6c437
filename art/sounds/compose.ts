import { type Samples, Track } from './Track';

/** Sound effects or pieces of music, by file name. The name of a piece begins with `music_`. */
export type Sounds = Record<string, () => Samples>;

/** Writes on a new track of that length. */
export const make = (seconds: number, write: (track: Track) => void): Samples => {
  const track = new Track(seconds);
  write(track);
  return track.samples;
};

export const repeat = (bars: readonly string[]): string => bars.join(', ');

/** Seconds in which a piece dies away before it begins again. */
export const BREATH = 1.2;

/** Broken chords in quavers, three beats a bar. */
export const arpeggio = ([low, middle, high]: readonly string[]): string =>
  [low, middle, high, middle, high, middle].map(name => `${name} .5`).join(', ');

/** A drum's part: each letter is half a beat; x is a beat, o a soft one. */
export function beat(track: Track, pattern: string, bars: number, seconds: number, sound: Samples, loud: number): void {
  const steps = pattern.length;
  for (let i = 0; i < bars * steps; i++) {
    const letter = pattern[i % steps];
    if (letter !== '.') track.add((i * seconds) / 2, sound, letter === 'x' ? loud : loud * 0.5);
  }
}
