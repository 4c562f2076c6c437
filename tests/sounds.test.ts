import { expect, test } from 'vitest';
import { SoundIds } from '#enums/sound';
import { finish } from '../art/sounds/hall';
import { Loop } from '../art/sounds/Loop';
import { SOUNDS } from '../art/sounds/make';
import { RATE } from '../art/sounds/Track';
import { tables } from '../server/tables';

const idsOf = (names: object): number[] => Object.values(names).filter(id => typeof id === 'number');

test('every sound that code or a table names exists, and no unused one is made', () => {
  const named = [
    ...idsOf(SoundIds),
    ...[...tables.SkilleffectCfg.values(), ...tables.SkilleventCfg.values()].map(row => row.music),
    ...[...tables.GuideStepCfg.values()].map(row => row.sound),
    ...[...tables.ModeCfg.values()].flatMap(row => [row.voice, row.voice1, row.voice2]),
  ].filter(id => id);
  expect([...new Set(named)].filter(id => !tables.SoundCfg.has(Number(id)))).toEqual([]);
  const files = [...tables.SoundCfg.values()].map(row => row.res);
  expect(new Set(files)).toEqual(new Set(Object.keys(SOUNDS)));
});

const all = Object.entries(SOUNDS).map(([name, write]) => ({ name, sound: write() }));
const rms = (part: Float32Array) => Math.sqrt(part.reduce((sum, value) => sum + value * value, 0) / part.length);

test.each(all.filter(({ sound }) => !(sound instanceof Loop)))(
  '$name answers at once, ends without a click and swings about its middle',
  ({ sound }) => {
    const [samples] = finish(sound);
    const peak = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    const begin = samples.findIndex(value => Math.abs(value) > peak / 10) / RATE;
    const end = samples.subarray(-RATE / 200).reduce((most, value) => Math.max(most, Math.abs(value)), 0);
    const middle = samples.reduce((sum, value) => sum + value, 0) / samples.length;
    expect(begin).toBeLessThan(0.15);
    expect(end).toBeLessThan(0.01);
    expect(Math.abs(middle)).toBeLessThan(0.01);
  },
);

test.each(all.filter(({ sound }) => sound instanceof Loop))('$name goes on without a gap or a click', ({ sound }) => {
  for (const samples of finish(sound)) {
    const second = [...samples.subarray(-RATE / 2), ...samples.subarray(0, RATE / 2)];
    const windows = Array.from({ length: 10 }, (_, i) =>
      rms(Float32Array.from(second.slice(i * 3200, i * 3200 + 3200))),
    );
    expect(Math.min(...windows)).toBeGreaterThan(rms(samples) / 4);
    const steps = samples.map((value, i) => Math.abs(value - samples.at(i - 1)!));
    expect(steps[0]).toBeLessThanOrEqual(steps.subarray(1).reduce((a, b) => Math.max(a, b)));
  }
});
