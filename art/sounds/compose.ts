import type { Loop } from './Loop';
import { RATE, type Samples, Track } from './Track';

/** Effects and pieces of music, by file name. */
export type Sounds = Record<string, () => Samples | Loop>;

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

/** Melodies, or bars of one, one after the other. */
export const join = (...parts: readonly string[]): string => parts.join(', ');

/** A chord of three tones, from the lowest. */
export type Chord = readonly [low: string, middle: string, high: string];

/** One bar of each chord. Each step is a tone of it, 0 to 2, or "-", with its beats: "0 .5, 1 .5, 2 1". */
export const broken = (chords: readonly Chord[], steps: string): string =>
  join(...chords.map(chord => steps.replace(/\b[012](?=[ +])/g, tone => chord[Number(tone)])));

/** The chords held for these beats: all their tones, or those named. */
export const held = (chords: readonly Chord[], beats: number, tones: readonly number[] = [0, 1, 2]): string =>
  join(...chords.map(chord => `${tones.map(tone => chord[tone]).join('+')} ${beats}`));
