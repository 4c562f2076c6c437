import { Loop } from './Loop';
import { RATE, type Samples } from './Track';

/** Delays of the reverb's comb filters in seconds, as for the walls of a wooden hall. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437, 0.0531, 0.0613];
/** Those of the other ear. */
const OTHER_WALLS = [0.0313, 0.0353, 0.0401, 0.0461, 0.0511, 0.0637];

/** The factor of a filter with one pole at a frequency in hertz. */
const pole = (hertz: number): number => 1 - Math.exp((-2 * Math.PI * hertz) / RATE);

const ABSORBED = pole(2300);

/** Parallel comb filters with a low-pass in the feedback, whose gain is `length`. */
function echoes(dry: Samples, length: number, walls = WALLS): Samples {
  const wet = new Float32Array(dry.length);
  for (const wall of walls) {
    const line = new Float32Array(Math.round(wall * RATE));
    let dull = 0;
    let at = 0;
    for (let i = 0; i < dry.length; i++) {
      const echo = line[at];
      dull += (echo - dull) * ABSORBED;
      line[at] = dry[i] + dull * length;
      if (++at === line.length) at = 0;
      wet[i] += echo / walls.length;
    }
  }
  return wet;
}

/** Adds reverb to an effect. `share` is the wet part, and `tail` the seconds that are added for it to fade out. */
export function hall(close: Samples, share: number, length: number, tail: number): Samples {
  const dry = new Float32Array(close.length + Math.round(tail * RATE));
  dry.set(close);
  const wet = echoes(dry, length);
  const fade = Math.min(dry.length, tail * RATE);
  return dry.map((value, i) => {
    const end = Math.min(1, (dry.length - i) / fade);
    return (value * (1 - share * 0.4) + wet[i] * share * 2) * end;
  });
}

/** Seconds after which an echo can no longer be heard. */
const ECHO_SECONDS = 2;
const MUDDY = pole(250);

/** Music in a hall: each ear hears echoes of its own. Those of the loop's end sound at its beginning. */
function concertHall({ left, right }: Loop): Samples[] {
  const before = Math.min(left.length, ECHO_SECONDS * RATE);
  const heard = new Float32Array(before + left.length);
  let low = 0;
  for (let i = 0; i < heard.length; i++) {
    const from = (i + left.length - before) % left.length;
    const value = (left[from] + right[from]) / 2;
    low += (value - low) * MUDDY;
    heard[i] = value - low;
  }
  return [
    mix(left, echoes(heard, 0.78).subarray(before)),
    mix(right, echoes(heard, 0.78, OTHER_WALLS).subarray(before)),
  ];
}

function mix(close: Samples, far: Samples): Samples {
  const both = new Float32Array(close.length);
  for (let i = 0; i < both.length; i++) both[i] = close[i] * 0.9 + far[i] * 0.6;
  return both;
}

const PEAK = 0.85;

/** Normalizes the loudness. Soft clipping keeps the samples below `PEAK`. */
function amplify(samples: Samples, gain: number): Samples {
  return samples.map(value => Math.tanh((value * gain) / PEAK) * PEAK);
}

const WEAK = pole(156);

/** The squares of the samples after a high-pass filter: phone speakers hardly play low frequencies. */
function powerOf(samples: Samples): Samples {
  let low = 0;
  return samples.map(value => {
    low += (value - low) * WEAK;
    return (value - low) ** 2;
  });
}

/** Target RMS of an effect's loudest 0.2 seconds. Full scale is 1. */
const EFFECT_LOUDNESS = 0.2;

function levelEffect(samples: Samples): Samples {
  const window = RATE / 5;
  const power = powerOf(samples);
  let sum = 0;
  let most = 0;
  for (let i = 0; i < power.length; i++) {
    sum += power[i] - (power[i - window] ?? 0);
    most = Math.max(most, sum);
  }
  return amplify(samples, EFFECT_LOUDNESS / Math.sqrt(most / window));
}

/** Target RMS of a whole piece of music. */
const MUSIC_LOUDNESS = 0.105;

function levelMusic(channels: Samples[]): Samples[] {
  const powers = channels.map(samples => powerOf(samples).reduce((sum, value) => sum + value, 0) / samples.length);
  const gain = MUSIC_LOUDNESS / Math.sqrt((powers[0] + powers[1]) / 2);
  return channels.map(samples => amplify(samples, gain));
}

/** All effects are equally loud, and so is all music; the volumes of the sound table balance them. */
export const finish = (sound: Samples | Loop): Samples[] =>
  sound instanceof Loop ? levelMusic(concertHall(sound)) : [levelEffect(hall(sound, 0.2, 0.6, 0.25))];
