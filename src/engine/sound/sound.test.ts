import { beforeEach, expect, test, vi } from 'vitest';
import { clock, STEP, sound } from '#engine';
import { log } from '../base/log';
import { transports } from '../net/transports';
import { speaker } from './speaker';
import { tones } from './tones';

/** A fake audio source: it ends when it is stopped, or when the test says so. */
class Source {
  constructor(readonly context: Context) {}
  loop = false;
  onended: (() => void) | null = null;
  connect = () => {};
  start = () => playing.push(this);
  stop = () => this.end();
  end(): void {
    playing.splice(playing.indexOf(this), 1);
    this.onended?.();
  }
}
const playing: Source[] = [];

class Context extends EventTarget {
  state = 'suspended';
  currentTime = 0;
  pressed = false;
  close = vi.fn();
  createGain = () => ({ connect: () => {}, gain: { value: 1, setTargetAtTime: () => {} } });
  createBufferSource = () => new Source(this);
  decodeAudioData = async () => ({ length: 1000, numberOfChannels: 2 });
  async resume(): Promise<void> {
    if (this.pressed) this.turn('running');
  }
  async suspend(): Promise<void> {
    this.turn('suspended');
  }
  turn(state: string): void {
    this.state = state;
    this.dispatchEvent(new Event('statechange'));
  }
}
const context = new Context();

const settle = async () => {
  await new Promise(next => setTimeout(next));
  clock.tick(STEP);
};

beforeEach(() => {
  speaker.make = () => context as unknown as AudioContext;
  transports.request = ({ url }, outcome) => {
    const answer = () => (url.startsWith('none') ? outcome.fail('404') : outcome.end(new ArrayBuffer(8)));
    queueMicrotask(answer);
    return () => {};
  };
});

test('a browser that blocks sound returns no channel until the first press', async () => {
  const ended = vi.fn();
  const opened = vi.fn();
  sound.whenOpen(null as never, opened);
  expect(sound.playMusic('city.mp3', ended)).toBeNull();
  expect(ended).not.toHaveBeenCalled();
  clock.tick(STEP);
  expect([ended.mock.calls.length, opened.mock.calls.length]).toEqual([1, 0]);

  context.pressed = true;
  speaker.open();
  expect(opened).toHaveBeenCalledOnce();
  expect(sound.playMusic('city.mp3')).not.toBeNull();
  await settle();
  expect(playing.map(source => source.loop)).toEqual([true]);
});

test.each<[string, string, () => void]>([
  ['it is over', 'a.mp3', () => playing.at(-1)!.end()],
  ['it is stopped by its file, twice', 'a.mp3', () => [sound.stop('a.mp3'), sound.stop('a.mp3')]],
  ['effects are stopped', 'a.mp3', () => sound.stopEffects()],
  ['its file is missing', 'none.mp3', () => clock.tick(2000)],
])('an effect tells its end once, after %s', async (_, file, end) => {
  vi.spyOn(log, 'error').mockImplementation(() => {});
  const ended = vi.fn();
  sound.play(file, ended);
  await settle();
  expect(ended).not.toHaveBeenCalled();
  end();
  expect(ended).not.toHaveBeenCalled();
  for (let i = 0; i < 8; i++) {
    clock.tick(300);
    await settle();
  }
  expect(ended).toHaveBeenCalledOnce();
});

test('new music replaces the old one, also while either is loading', async () => {
  sound.stop('city.mp3');
  const ended = vi.fn();
  sound.playMusic('city.mp3', ended);
  sound.playMusic('battle.mp3', ended);
  await settle();
  expect([playing.length, ended.mock.calls.length]).toEqual([1, 1]);
});

test('a hidden page is silent: music pauses, effects are dropped', async () => {
  speaker.resting = true;
  expect(context.state).toBe('suspended');
  const ended = vi.fn();
  expect(sound.play('hit.mp3', ended)).toBeNull();
  expect(sound.playMusic('city.mp3')).not.toBeNull();
  expect(context.state).toBe('suspended');
  await settle();
  expect(ended).toHaveBeenCalledOnce();
  speaker.resting = false;
  expect(context.state).toBe('running');
});

test('an effect that loads seconds late is not played', async () => {
  const before = playing.length;
  const ended = vi.fn();
  transports.request = (_, outcome) => {
    setTimeout(() => outcome.end(new ArrayBuffer(8)), 5);
    return () => {};
  };
  sound.play('slow.mp3', ended);
  clock.tick(2500);
  await new Promise(next => setTimeout(next, 20));
  await settle();
  expect([playing.length, ended.mock.calls.length]).toEqual([before, 1]);
});

test('music goes on when it is asked for again, and only the playing piece stays decoded', async () => {
  const pieces = ['city.mp3', 'battle.mp3', 'guild.mp3'];
  const city = sound.playMusic('city.mp3');
  await settle();
  const source = playing.at(-1);
  expect(sound.playMusic('city.mp3')).toBe(city);
  await settle();
  expect(playing.at(-1)).toBe(source);
  for (const next of ['battle.mp3', 'guild.mp3', 'battle.mp3']) {
    sound.playMusic(next);
    await settle();
    await settle();
    expect(pieces.filter(piece => tones.get(piece))).toEqual([next]);
  }
});

test.each([
  ['moves on', 1],
  ['stands still, which only a new context ends', 0],
])('after a call the music is heard again, and no effect from before, also if the clock %s', async (_, seconds) => {
  const old = speaker.context as unknown as Context;
  const latest = seconds ? old : new Context();
  speaker.make = () => latest as unknown as AudioContext;
  const music = sound.playMusic('city.mp3')!;
  await settle();
  old.turn('interrupted');
  expect([sound.play('hit.mp3'), old.state]).toEqual([null, 'interrupted']);
  vi.useFakeTimers();
  speaker.open();
  const effect = sound.play('hit.mp3')!;
  old.currentTime += seconds;
  vi.advanceTimersByTime(1000);
  vi.useRealTimers();
  const heard = playing.filter(source => source.context === latest);
  expect([heard.map(source => source.loop), music.isOver, effect.isOver]).toEqual([[true], false, !seconds]);
  expect(old.close).toHaveBeenCalledTimes(seconds ? 0 : 1);
  // A new context runs after the next press only, and then plays what was asked for before.
  expect(sound.playMusic('battle.mp3')).not.toBeNull();
  sound.stop('battle.mp3');
});
