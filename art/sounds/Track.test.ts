import { expect, test } from 'vitest';
import { lute } from './instruments';
import { pitch, RATE, Track } from './Track';

test.each([
  ['A4', 440],
  ['C4', 261.63],
  ['F#5', 739.99],
  ['Bb3', 233.08],
])('%s has %d Hz', (name, hertz) => {
  expect(pitch(name)).toBeCloseTo(hertz, 1);
});

test.each(['D3', 'B3', 'F#4'])('the synthesized tone of %s is in tune', name => {
  const wanted = pitch(name);
  const string = lute(wanted, 1).subarray(RATE / 10, RATE / 2);
  // Measures eight periods at once, for a resolution finer than one sample.
  const near = Math.round((RATE / wanted) * 8);
  // Autocorrelation: highest at the period of the tone.
  const likeness = (period: number) => {
    let sum = 0;
    for (let i = 0; i < string.length - near - 20; i++) sum += string[i] * string[i + period];
    return sum;
  };
  const periods = Array.from({ length: 41 }, (_, i) => near - 20 + i);
  const best = periods.reduce((a, b) => (likeness(b) > likeness(a) ? b : a));
  const cents = 1200 * Math.log2((RATE * 8) / best / wanted);
  expect(Math.abs(cents)).toBeLessThan(12);
});

test('a melody lays each tone on its beat', () => {
  const ticks = new Track(2).play('A4 1, - .5, A4+C5 .5', () => Float32Array.of(1), 0.5, {}).samples;
  const heard = [...ticks.entries()].filter(([, value]) => value);
  expect(heard).toEqual([
    [0, 1],
    [0.75 * RATE, 2],
  ]);
});
