import { RATE, type Samples } from './Track';

/** Echoes of a wooden hall: walls at different distances, each answer duller than the last. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437, 0.0531, 0.0613];

/** The hall answers for `tail` seconds after the last tone, and falls silent. */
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

/** As loud as asked at the loudest place, with soft corners instead of clipped ones. */
export function level(samples: Samples, loudness: number): Samples {
  const peak = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 1e-6);
  return samples.map(value => Math.tanh((value / peak) * 1.3) * (loudness / Math.tanh(1.3)));
}
