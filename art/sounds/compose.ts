import { RATE, type Samples, Track } from './Track';

/** Sound effects or pieces of music, by file name. The name of a piece begins with `music_`. */
export type Sounds = Record<string, () => Samples>;

/** Renders a new track, and fades out its end. */
export const make = (seconds: number, write: (track: Track) => void): Samples => {
  const track = new Track(seconds);
  write(track);
  return fadeOut(track.samples);
};

/** Tones that are cut off at the end of the track would click. */
function fadeOut(samples: Samples): Samples {
  const length = Math.min(0.15 * RATE, samples.length / 4);
  return samples.map((value, i) => value * Math.min(1, (samples.length - i) / length));
}

export const repeat = (bars: readonly string[]): string => bars.join(', ');

/** Seconds at the end of a music track for the last tones to fade out before it loops. */
export const BREATH = 1.2;

/** One bar of a broken chord in eighth notes, three beats long. */
export const arpeggio = ([low, middle, high]: readonly string[]): string =>
  [low, middle, high, middle, high, middle].map(name => `${name} .5`).join(', ');

/** Plays a drum pattern of half beats: x is a hit, o a hit at half the gain, . a rest. A beat lasts `seconds`. */
export function beat(track: Track, pattern: string, bars: number, seconds: number, sound: Samples, loud: number): void {
  const steps = pattern.length;
  for (let i = 0; i < bars * steps; i++) {
    const letter = pattern[i % steps];
    if (letter !== '.') track.add((i * seconds) / 2, sound, letter === 'x' ? loud : loud * 0.5);
  }
}
