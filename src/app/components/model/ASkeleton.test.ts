import { beforeEach, expect, test, vi } from 'vitest';
import { clock, files, pictures, Stage } from '#engine';
import { ASkeleton } from './ASkeleton';

const FILE = { bones: [], slots: [], clips: [{ name: '1', length: 100 }] };
/** Pending loads by address. */
const asked = new Map<string, () => void>();
vi.spyOn(files, 'json').mockReturnValue(null);
vi.spyOn(files, 'loadJson').mockImplementation((address, owner, done) => {
  asked.set(address, () => done.call(owner, FILE as never));
});
vi.spyOn(pictures, 'load').mockImplementation((address, owner, done) => {
  asked.set(address, () => done.call(owner, null));
});
const arrive = (...addresses: string[]) => {
  for (const address of addresses) asked.get(address)!();
  clock.tick(20);
};
beforeEach(() => asked.clear());

test('a load is done when skeleton and further pictures are there; only the last one answers', () => {
  const made = new Stage().addChild(new ASkeleton());
  const heard: string[] = [];
  made.setExRes(['card.png']);
  made.load('a.sk', () => heard.push('a'));
  made.load('b.sk', () => heard.push('b'));
  arrive('a.sk', 'b.sk');
  expect(heard).toEqual([]);
  arrive('card.png');
  expect(heard).toEqual(['b']);
});

test('it tells of its end and of each stop', () => {
  const made = new Stage().addChild(new ASkeleton());
  const heard: string[] = [];
  made.setPlayEnd(() => heard.push('end'));
  made.setPlayStop(() => heard.push('stop'));
  made.load('a.sk');
  made.play('1');
  arrive('a.sk');
  clock.tick(200);
  made.play('1', true);
  made.stop();
  expect(heard).toEqual(['end', 'stop', 'stop']);
});
