import '#generated/views';
import { afterEach, expect, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { clock, files, resources, stage } from '#engine';
import { campOf, fight } from '../../../../../tests/sampleFights';
import '../../../../../tests/stage';
import { BattleCurtain } from './BattleCurtain';
import { LoadResView } from './LoadResView';

const clips = ['1', '2', '3'].map(name => ({ name, length: 500 }));
vi.spyOn(files, 'json').mockReturnValue({ bones: [], slots: [], clips } as never);

const calls: string[] = [];
const record = (what: string) => () => void calls.push(what);
afterEach(() => {
  LoadResView.clear();
  calls.length = 0;
});

const text = () => LoadResView.loadView!.find('text') as unknown as { text: string };

test('the loading curtain closes, waits, and opens for the battle', () => {
  LoadResView.showLoad(record('closed'));
  LoadResView.showLoad(record('too late'));
  expect(calls).toEqual([]);
  clock.tick(3000);
  LoadResView.updateProgress(150);
  expect([text().text, calls]).toEqual(['加载进度100%', ['closed']]);
  LoadResView.hideLoad(record('open'));
  expect(calls).toEqual(['closed']);
  clock.tick(3000);
  expect([calls, LoadResView.loadView!.isShow]).toEqual([['closed', 'open'], false]);
  LoadResView.showLoad(record('closed again'));
  clock.tick(3000);
  expect([calls.at(-1), text().text]).toEqual(['closed again', '加载进度1%']);
});

test('the closing curtain hides the screen behind from its first frame, also for the next battle', () => {
  const isHidden = () => {
    const [cover] = LoadResView.loadView!.children;
    return cover.visible && cover.alpha === 1 && cover.width === stage.width && cover.height === stage.height;
  };
  for (let battle = 1; battle <= 2; battle++) {
    LoadResView.showLoad();
    expect(isHidden()).toBe(true);
    clock.tick(3000);
    LoadResView.hideLoad();
    expect(isHidden()).toBe(false);
    clock.tick(3000);
  }
});

test('a battle requested while the curtain opens starts after that', () => {
  LoadResView.showLoad();
  clock.tick(3000);
  LoadResView.hideLoad(record('open'));
  clock.tick(100);
  LoadResView.showLoad(record('closed again'));
  expect(calls).toEqual([]);
  clock.tick(6000);
  expect([calls, LoadResView.loadView!.isShow]).toEqual([['open', 'closed again'], true]);
});

test('a battle that loads before the curtain has closed waits for it', () => {
  LoadResView.showLoad(record('closed'));
  LoadResView.hideLoad(record('open'));
  clock.tick(6000);
  expect(calls).toEqual(['closed', 'open']);
});

test('the curtain shows who will fight by the time it has closed', () => {
  const loading = vi.spyOn(resources, 'waiting', 'get').mockReturnValue([]);
  const foes = { seats: campOf(2).seats.slice(0, 2) };
  BattleData.createBattle(fight(1, {}, campOf(1), foes));
  LoadResView.showLoad();
  const preview = () => LoadResView.loadView!.children.find(node => node instanceof BattleCurtain);
  clock.tick(600);
  loading.mockRestore();
  const { row_my, row_be, alpha } = preview()!;
  const count = (row: typeof row_my) => row.children.filter(({ visible }) => visible).length;
  expect([count(row_my), count(row_be), alpha]).toEqual([6, 2, 1]);
  LoadResView.hideLoad();
  clock.tick(3000);
  expect(preview()).toBeUndefined();
});
