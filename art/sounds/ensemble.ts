/** Synthesized instruments for music. They are made of more overtones than those of the effects. */
import { rng } from '../draw/random';
import { type Instrument, RATE, type Samples } from './Track';

/** The strength of an overtone by its number, 1 for the lowest, and its frequency in hertz. */
type Timbre = (number: number, hertz: number) => number;

const CYCLE = 2048;
const SINE = Float32Array.from({ length: CYCLE }, (_, i) => Math.sin((i / CYCLE) * 2 * Math.PI));
const HIGHEST_HERTZ = 14_000;
const MOST_OVERTONES = 48;

/** One cycle of a wave with an RMS of 1. The last sample repeats the first, for interpolation. */
function cycleOf(hertz: number, timbre: Timbre): Samples {
  const cycle = new Float32Array(CYCLE + 1);
  const count = Math.min(MOST_OVERTONES, Math.floor(HIGHEST_HERTZ / hertz));
  let power = 0;
  for (let k = 1; k <= count; k++) {
    const strength = timbre(k, k * hertz);
    power += strength ** 2 / 2;
    // Spread phases keep the peaks low.
    const phase = Math.round((k * k * CYCLE) / 7);
    for (let i = 0; i <= CYCLE; i++) cycle[i] += SINE[(i * k + phase) % CYCLE] * strength;
  }
  const gain = 1 / Math.sqrt(power);
  return cycle.map(value => value * gain);
}

interface Section {
  /** Soft and loud timbre: a tone opens from the one to the other, and closes again. */
  soft: Timbre;
  bright: Timbre;
  /** Detuning of each player, as a share of the frequency. */
  players: readonly number[];
  /** Attack and release in seconds. */
  rise: number;
  fall: number;
  /** As a share of the frequency. */
  vibrato: number;
  /** Gain of the noise of breath or bow. */
  noise?: number;
  seed?: number;
}

/** Instruments that hold their tones: strings, winds, voices. */
function section({ soft, bright, players, rise, fall, vibrato, noise = 0, seed = 1 }: Section): Instrument {
  return (hertz, seconds) => {
    const random = rng(seed + Math.round(hertz));
    const [dark, light] = [soft, bright].map(timbre => cycleOf(hertz, timbre));
    const samples = new Float32Array(Math.round(seconds * RATE));
    const gain = 0.25 / Math.sqrt(players.length);
    for (const detuning of players) {
      const step = (hertz * (1 + detuning) * CYCLE) / RATE;
      const trembling = (4.8 + random()) / RATE;
      let at = random() * CYCLE;
      let turn = random();
      let last = 0;
      for (let i = 0; i < samples.length; i++) {
        const second = i / RATE;
        const open = Math.min(1, second / rise, (seconds - second) / fall);
        turn += trembling;
        if (turn >= 1) turn--;
        at += step * (1 + vibrato * Math.min(1, second * 2) * SINE[Math.floor(turn * CYCLE)]);
        if (at >= CYCLE) at -= CYCLE;
        const from = Math.floor(at);
        const share = at - from;
        const low = dark[from] + (dark[from + 1] - dark[from]) * share;
        const high = light[from] + (light[from + 1] - light[from]) * share;
        let value = low + (high - low) * open;
        if (noise) {
          const hiss = random() - 0.5;
          value += (hiss - last) * noise;
          last = hiss;
        }
        samples[i] += value * gain * open * open * (3 - 2 * open);
      }
    }
    return samples;
  };
}

/** Overtones that fall by `slope`, and faster above a frequency. */
const falling =
  (slope: number, above: number): Timbre =>
  (number, hertz) =>
    number ** -slope / (1 + (hertz / above) ** 2);

/** Overtones around the resonances of a body or a mouth, in hertz. */
const resonant =
  (slope: number, resonances: readonly number[]): Timbre =>
  (number, hertz) =>
    number ** -slope * (0.08 + resonances.reduce((sum, at) => sum + Math.exp(-(((hertz - at) / (at * 0.22)) ** 2)), 0));

const BOWS = { soft: falling(1.4, 2500), bright: falling(1, 5000), rise: 0.22, fall: 0.4, vibrato: 0.003 };
/** Two desks of players, for the left and the right. */
export const violins = section({ ...BOWS, players: [-0.0026, 0.0004, 0.0031], seed: 3 });
export const violas = section({ ...BOWS, players: [-0.0034, -0.0007, 0.0022], seed: 5 });

export const flute = section({
  soft: falling(2.6, 4000),
  bright: falling(1.9, 6000),
  players: [0],
  rise: 0.06,
  fall: 0.13,
  vibrato: 0.004,
  noise: 0.09,
});

/** Odd overtones are the strongest. */
const reed: Timbre = (number, hertz) => (number % 2 ? 1 : 0.18) * falling(1.1, 3000)(number, hertz);
export const clarinet = section({
  soft: falling(2.4, 2000),
  bright: reed,
  players: [0],
  rise: 0.05,
  fall: 0.11,
  vibrato: 0.0015,
  noise: 0.03,
});

const BRASS = { soft: falling(2, 1200), players: [-0.0012, 0.0013], rise: 0.07, fall: 0.16, vibrato: 0.0012 };
export const horns = section({ ...BRASS, bright: falling(0.9, 2200) });
export const trombones = section({ ...BRASS, bright: falling(0.55, 3200), rise: 0.05, seed: 9 });

const MOUTHS = { players: [-0.005, -0.0015, 0.002, 0.0045], rise: 0.3, fall: 0.45, vibrato: 0.006, noise: 0.03 };
export const choir = section({
  ...MOUTHS,
  soft: resonant(0.8, [420, 800]),
  bright: resonant(0.6, [650, 1100, 2800]),
});

// --- Drums ---------------------------------------------------------------------------------------

const struck = (seconds: number, wave: (second: number) => number): Samples =>
  Float32Array.from({ length: Math.round(seconds * RATE) }, (_, i) => {
    const second = i / RATE;
    return wave(second) * Math.min(1, second * 1500, (seconds - second) * 12);
  });
const sine = (turns: number): number => Math.sin(turns * 2 * Math.PI);

/** A big skin whose tone sinks after the stroke. */
export function bigDrum(hertz: number, seconds: number): Samples {
  const random = rng(13);
  let dull = 0;
  return struck(seconds, t => {
    dull += (random() - 0.5 - dull) * 0.25;
    const turns = hertz * (t + 0.03 * (1 - Math.exp(-t * 25)));
    const skin = sine(turns) * Math.exp(-t * 6) + sine(turns * 1.59) * 0.35 * Math.exp(-t * 11);
    return skin + dull * 2.2 * Math.exp(-t * 45);
  });
}

/** A noise that consists of high frequencies only: cymbals, brushes, jingles. */
export function hiss(seconds: number, fade: number, rise = 0): Samples {
  const random = rng(17);
  let last = 0;
  let before = 0;
  return struck(seconds, t => {
    const noise = random() - 0.5;
    const high = noise - 2 * last + before;
    before = last;
    last = noise;
    return high * 0.35 * Math.min(1, rise ? (t / rise) ** 2 : 1) * Math.exp(-Math.max(0, t - rise) * fade);
  });
}
