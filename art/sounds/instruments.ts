/** Synthesized instruments, drums and noise effects. */
import { rng } from '../draw/random';
import { type Instrument, RATE, type Samples } from './Track';

type Wave = (second: number, index: number) => number;
function tone(seconds: number, wave: Wave): Samples {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (let i = 0; i < samples.length; i++) samples[i] = wave(i / RATE, i);
  return samples;
}
const sine = (turns: number): number => Math.sin(turns * 2 * Math.PI);

/** Linear envelope with attack `rise` and release `fall` in seconds. Avoids clicks at both ends. */
const swell = (second: number, seconds: number, rise: number, fall: number): number =>
  Math.min(1, second / rise, Math.max(0, (seconds - second) / fall));

/** Plucked string: a loop of noise that a low-pass filter damps in each round. */
export const lute: Instrument = (hertz, seconds) => {
  const random = rng(Math.round(hertz));
  // Mixing in `share` of the next sample is the low-pass filter. It also shortens the loop by that fraction of a
  // sample, which tunes the string between whole samples.
  const period = RATE / hertz;
  const share = Math.max(0.25, Math.min(0.75, 1 - (period % 1)));
  const string = Float32Array.from({ length: Math.round(period + share) }, () => random() * 2 - 1);
  // Smooths the noise for a softer attack.
  for (let pass = 0; pass < 2; pass++) {
    for (let i = 0; i < string.length; i++) string[i] = (string[i] + string[(i + 1) % string.length]) / 2;
  }
  // Removes the DC offset, which the loop would not damp.
  const middle = string.reduce((sum, value) => sum + value, 0) / string.length;
  for (let i = 0; i < string.length; i++) string[i] -= middle;
  return tone(seconds, (second, i) => {
    const at = i % string.length;
    const value = string[at];
    string[at] = (value * (1 - share) + string[(at + 1) % string.length] * share) * 0.997;
    return value * 1.5 * swell(second, seconds, 0.002, 0.06);
  });
};

/** Sine with two inharmonic partials that decay faster, like a struck steel bar. */
export const celesta: Instrument = (hertz, seconds) =>
  tone(seconds, t => {
    const body = sine(hertz * t) * Math.exp(-t * 3.2);
    const bright = sine(hertz * 3.01 * t) * 0.28 * Math.exp(-t * 8) + sine(hertz * 6.2 * t) * 0.1 * Math.exp(-t * 16);
    return (body + bright) * 0.6 * swell(t, seconds, 0.002, 0.08);
  });

/** Sine with two harmonics, vibrato and breath noise. */
export const flute: Instrument = (hertz, seconds) => {
  const random = rng(7);
  return tone(seconds, t => {
    const bend = 0.0022 * sine(5.2 * t) * Math.min(1, t * 3);
    const turns = hertz * t + (hertz * bend) / 6;
    const breath = (random() - 0.5) * 0.05;
    return (
      (sine(turns) + sine(turns * 2) * 0.22 + sine(turns * 3) * 0.06 + breath) * 0.42 * swell(t, seconds, 0.07, 0.14)
    );
  });
};

/** String section: three detuned voices with a slow attack. */
export const strings: Instrument = (hertz, seconds) =>
  tone(seconds, t => {
    let sum = 0;
    for (const apart of [0.997, 1, 1.0035]) {
      for (let k = 1; k <= 5; k++) sum += sine(hertz * apart * k * t) / (k * k);
    }
    return sum * 0.13 * swell(t, seconds, 0.22, 0.35);
  });

/** Brass tone: higher harmonics have a slower attack. */
export const horn: Instrument = (hertz, seconds) =>
  tone(seconds, t => {
    const open = swell(t, seconds, 0.06, 0.16);
    let sum = 0;
    for (let k = 1; k <= 7; k++) sum += (sine(hertz * k * t + 0.004 * sine(5 * t)) * open ** (k * 0.45)) / k ** 1.25;
    return sum * 0.3 * open;
  });

export const bass: Instrument = (hertz, seconds) =>
  tone(
    seconds,
    t => (sine(hertz * t) + sine(hertz * 2 * t) * 0.3) * Math.exp(-t * 2.4) * swell(t, seconds, 0.006, 0.08),
  );

/** Decaying sine with a short burst of noise at the attack. */
export const drum: Instrument = (hertz, seconds) => {
  const random = rng(3);
  return tone(seconds, t => {
    const skin = sine(hertz * t + hertz * 0.05 * (1 - Math.exp(-t * 30))) * Math.exp(-t * 9);
    return (skin + (random() - 0.5) * 0.5 * Math.exp(-t * 60)) * swell(t, seconds, 0.001, seconds / 2);
  });
};

/** Short burst of high-passed noise. */
export const shaker = (seconds = 0.09): Samples => {
  const random = rng(11);
  let last = 0;
  return tone(seconds, t => {
    const noise = random() - 0.5;
    const high = noise - last;
    last = noise;
    return high * 0.5 * Math.exp(-t * 50);
  });
};

/** Noise through a band-pass filter that sweeps between two frequencies in hertz. */
export const whoosh = (from: number, to: number, seconds: number): Samples => {
  const random = rng(5);
  let low = 0;
  let band = 0;
  return tone(seconds, t => {
    const hertz = from * (to / from) ** (t / seconds);
    const speed = 2 * Math.sin((Math.PI * hertz) / RATE);
    low += speed * band;
    band += speed * (random() - 0.5 - low - 0.5 * band);
    return band * 1.4 * Math.sin((Math.PI * t) / seconds) ** 2;
  });
};
