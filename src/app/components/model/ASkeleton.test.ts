import { beforeEach, expect, test, vi } from 'vitest';
import { clock, files, Stage } from '#engine';
import { ASkeleton } from './ASkeleton';

const FILE = { bones: [], slots: [], clips: [{ name: '1', length: 100 }] };
/** Pending loads by address. */
const asked = new Map<string, () => void>();
vi.spyOn(files, 'json').mockReturnValue(null);
vi.spyOn(files, 'loadJson').mockImplementation((address, owner, done) => {
  asked.set(address, () => done.call(owner, FILE as never));
});
const arrive = (...addresses: string[]) => {
  for (const address of addresses) asked.get(address)!();
  clock.tick(20);
};
beforeEach(() => asked.clear());

test('only the last of several loads calls back', () => {
  const made = new Stage().addChild(new ASkeleton());
  const calls: string[] = [];
  made.load('a.sk', () => calls.push('a'));
  made.load('b.sk', () => calls.push('b'));
  arrive('a.sk', 'b.sk');
  expect(calls).toEqual(['b']);
});

test('the end callback runs when a clip ends, and not when it is stopped', () => {
  const made = new Stage().addChild(new ASkeleton());
  const calls: string[] = [];
  made.setPlayEnd(() => calls.push('end'));
  made.load('a.sk');
  made.play('1');
  arrive('a.sk');
  clock.tick(200);
  made.play('1', true);
  made.stop();
  expect(calls).toEqual(['end']);
});
