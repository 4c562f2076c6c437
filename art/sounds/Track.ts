/** Sample rate in hertz. Allows frequencies up to 16 kHz. */
export const RATE = 32000;

export type Samples = Float32Array;
/** Synthesizes one tone. */
export type Instrument = (hertz: number, seconds: number) => Samples;

const STEPS: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };
/** Frequency in hertz of a note such as "F#4". A4 is 440 Hz. */
export function pitch(name: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name)!;
  const semitones = STEPS[letter] + { '': 0, '#': 1, b: -1 }[sign]! + (Number(octave) - 4) * 12;
  return 440 * 2 ** (semitones / 12);
}

interface Note {
  /** From the beginning of the melody. */
  second: number;
  hertz: number;
  /** Until the next note. */
  seconds: number;
}

/**
 * The notes of a melody: "D5 1, - .5, F#5+A5 2" is a tone of one beat, a rest of half a beat and a chord of two beats.
 * A beat lasts `beat` seconds.
 */
export function notesOf(melody: string, beat: number): Note[] {
  let second = 0;
  return melody.split(',').flatMap(step => {
    const [names, beats] = step.trim().split(' ');
    const at = { second, seconds: Number(beats) * beat };
    second += at.seconds;
    return names === '-' ? [] : names.split('+').map(name => ({ ...at, hertz: pitch(name) }));
  });
}

/** Mono sample buffer into which the tones of an effect are mixed. */
export class Track {
  readonly samples: Samples;

  constructor(readonly seconds: number) {
    this.samples = new Float32Array(Math.round(seconds * RATE));
  }

  /** Mixes in a tone. Samples beyond the end of the track are dropped. */
  add(second: number, tone: Samples, loudness = 1): this {
    const from = Math.round(second * RATE);
    const length = Math.min(tone.length, this.samples.length - from);
    for (let i = 0; i < length; i++) this.samples[from + i] += tone[i] * loudness;
    return this;
  }

  /** Plays a melody. `loud` is the gain, and `ring` is a tone's length relative to its beats. */
  play(melody: string, instrument: Instrument, beat: number, { loud = 1, ring = 1.6 } = {}): this {
    for (const { second, hertz, seconds } of notesOf(melody, beat))
      this.add(second, instrument(hertz, seconds * ring), loud);
    return this;
  }
}
