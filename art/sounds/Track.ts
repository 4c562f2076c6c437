/** Sample rate in hertz. Allows frequencies up to 12 kHz, enough for the bells. */
export const RATE = 24000;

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

/** Mono sample buffer into which tones are mixed. */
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

  /**
   * Plays a melody: "D5 1, - .5, F#5+A5 2" is a tone of one beat, a rest of half a beat and a chord of two beats.
   * `beat` and `from` are in seconds, `loud` is the gain, and `ring` is a tone's length relative to its beats.
   */
  play(melody: string, instrument: Instrument, beat: number, options: { from?: number; loud?: number; ring?: number }) {
    const { from = 0, loud = 1, ring = 1.6 } = options;
    let second = from;
    for (const step of melody.split(',')) {
      const [names, beats] = step.trim().split(' ');
      const length = Number(beats) * beat;
      if (names !== '-') {
        for (const name of names.split('+')) this.add(second, instrument(pitch(name), length * ring), loud);
      }
      second += length;
    }
    return this;
  }
}
