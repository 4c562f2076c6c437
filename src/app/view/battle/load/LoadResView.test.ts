import { afterEach, expect, test, vi } from 'vitest';
import { clock, files } from '#engine';
import '../../../../../tests/stage';
import { LoadResView } from './LoadResView';

const clips = ['1', '2', '3'].map(name => ({ name, length: 500 }));
vi.spyOn(files, 'json').mockReturnValue({ bones: [], slots: [], clips } as never);

const told: string[] = [];
const tell = (what: string) => () => void told.push(what);
afterEach(() => {
  LoadResView.clear();
  told.length = 0;
});

const text = () => LoadResView.loadView!.find('text') as unknown as { text: string };

test('the loading curtain closes, waits, and opens for the battle', () => {
  LoadResView.showLoad(tell('closed'));
  LoadResView.showLoad(tell('too late'));
  expect(told).toEqual([]);
  clock.tick(3000);
  LoadResView.updateProgress(150);
  expect([text().text, told]).toEqual(['加载进度100%', ['closed']]);
  LoadResView.hideLoad(tell('open'));
  expect(told).toEqual(['closed']);
  clock.tick(3000);
  expect([told, LoadResView.loadView!.isShow]).toEqual([['closed', 'open'], false]);
  LoadResView.showLoad(tell('closed again'));
  clock.tick(3000);
  expect([told.at(-1), text().text]).toEqual(['closed again', '加载进度1%']);
});

test('a battle requested while the curtain opens starts after that', () => {
  LoadResView.showLoad();
  clock.tick(3000);
  LoadResView.hideLoad(tell('open'));
  clock.tick(100);
  LoadResView.showLoad(tell('closed again'));
  expect(told).toEqual([]);
  clock.tick(6000);
  expect([told, LoadResView.loadView!.isShow]).toEqual([['open', 'closed again'], true]);
});

test('a battle that loads before the curtain has closed waits for it', () => {
  LoadResView.showLoad(tell('closed'));
  LoadResView.hideLoad(tell('open'));
  clock.tick(6000);
  expect(told).toEqual(['closed', 'open']);
});
