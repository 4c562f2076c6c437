import { RATE, type Samples } from './Track';

/** Delays of the reverb's comb filters in seconds, as for the walls of a wooden hall. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437, 0.0531, 0.0613];

/**
 * Adds reverb: parallel comb filters with a low-pass in the feedback. `share` is the wet part, `length` the
 * feedback gain, and `tail` the seconds that are added for the reverb to fade out.
 */
export function hall(close: Samples, share: number, length: number, tail = 0): Samples {
  const dry = new Float32Array(close.length + Math.round(tail * RATE));
  dry.set(close);
  const wet = new Float32Array(dry.length);
  for (const wall of WALLS) {
    const delay = Math.round(wall * RATE);
    const line = new Float32Array(delay);
    let dull = 0;
    for (let i = 0; i < dry.length; i++) {
      const echo = line[i % delay];
      dull += (echo - dull) * 0.45;
      line[i % delay] = dry[i] + dull * length;
      wet[i] += echo / WALLS.length;
    }
  }
  const fade = Math.max(1, Math.min(dry.length, (tail || 0.05) * RATE));
  return dry.map((value, i) => {
    const end = Math.min(1, (dry.length - i) / fade);
    return (value * (1 - share * 0.4) + wet[i] * share * 2) * end;
  });
}

/** Target RMS of the loudest 0.2 seconds. Full scale is 1. */
const LOUDNESS = 0.2;
const PEAK = 0.95;

/** Normalizes the loudness. Soft clipping keeps the samples below `PEAK`. */
export function level(samples: Samples): Samples {
  const louder = LOUDNESS / loudnessOf(samples) / PEAK;
  return samples.map(value => Math.tanh(value * louder) * PEAK);
}

/** RMS of the loudest 0.2 seconds, after a high-pass filter: phone speakers hardly play low frequencies. */
function loudnessOf(samples: Samples): number {
  const window = RATE / 5;
  const heard = new Float32Array(samples.length);
  let low = 0;
  let sum = 0;
  let most = 0;
  for (let i = 0; i < samples.length; i++) {
    low += (samples[i] - low) * 0.04;
    heard[i] = (samples[i] - low) ** 2;
    sum += heard[i] - (heard[i - window] ?? 0);
    most = Math.max(most, sum);
  }
  return Math.sqrt(most / window);
}
