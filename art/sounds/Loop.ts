import { rng } from '../draw/random';
import { type Instrument, notesOf, RATE, type Samples } from './Track';

interface Part {
  /** Seconds from the beginning of the loop. */
  from?: number;
  /** Gain. */
  loud?: number;
  /** A tone's length relative to its beats. */
  ring?: number;
  /** From -1, on the left, to 1. */
  pan?: number;
}

/** Players are never exactly on the beat, nor equally loud. */
const LATE_SECONDS = 0.008;
const SOFTER = 0.2;

/** Stereo music without a beginning or an end: tones that sound beyond the end go on at the beginning. */
export class Loop {
  readonly left: Samples;
  readonly right: Samples;
  readonly #tones = new Map<Instrument, Map<string, Samples>>();

  /** Whole hundredths of a second are whole samples at every usual rate, so browsers need not interpolate. */
  constructor(seconds: number) {
    const length = Math.round(seconds * 100) * (RATE / 100);
    this.left = new Float32Array(length);
    this.right = new Float32Array(length);
  }

  add(second: number, tone: Samples, loud = 1, pan = 0): this {
    const { left, right } = this;
    const toLeft = loud * Math.cos(((pan + 1) * Math.PI) / 4);
    const toRight = loud * Math.sin(((pan + 1) * Math.PI) / 4);
    let at = Math.round(second * RATE) % left.length;
    for (const value of tone) {
      left[at] += value * toLeft;
      right[at] += value * toRight;
      if (++at === left.length) at = 0;
    }
    return this;
  }

  /** Plays a melody, as `notesOf` reads it. */
  play(melody: string, instrument: Instrument, beat: number, part: Part = {}): this {
    const { from = 0, loud = 1, ring = 1.6, pan = 0 } = part;
    const random = rng(melody.length);
    for (const { second, hertz, seconds } of notesOf(melody, beat)) {
      const tone = this.#toneOf(instrument, hertz, seconds * ring);
      this.add(from + second + random() * LATE_SECONDS, tone, loud * (1 - random() * SOFTER), pan);
    }
    return this;
  }

  /** Loops repeat most tones. */
  #toneOf(instrument: Instrument, hertz: number, seconds: number): Samples {
    const tones = this.#tones.get(instrument) ?? new Map<string, Samples>();
    this.#tones.set(instrument, tones);
    const key = `${hertz} ${seconds.toFixed(3)}`;
    const tone = tones.get(key) ?? instrument(hertz, seconds);
    tones.set(key, tone);
    return tone;
  }

  /** Plays a drum pattern of half beats: x is a hit, o a hit at half the gain, . a rest. */
  beat(pattern: string, bars: number, beat: number, drum: Samples, { from = 0, loud = 1, pan = 0 }: Part = {}): this {
    for (let i = 0; i < bars * pattern.length; i++) {
      const letter = pattern[i % pattern.length];
      if (letter !== '.') this.add(from + (i * beat) / 2, drum, letter === 'x' ? loud : loud / 2, pan);
    }
    return this;
  }
}
