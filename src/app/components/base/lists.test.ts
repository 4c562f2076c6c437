import { beforeEach, expect, test } from 'vitest';
import { ItemBox } from '#core/component/ItemBox';
import { clock, Image, Node } from '#engine';
import { stage, tap, tapAt } from '../../../../tests/stage';
import { ABtnList } from '../extend/ABtnList';
import { BaseList } from './BaseList';
import { BasePanel } from './BasePanel';
import { CenterLayout } from './CenterLayout';
import { HorizontalBox } from './HorizontalBox';

beforeEach(() => {
  for (const child of [...stage.children]) if (!child.name) child.destroy();
});

class Cell extends ItemBox<string> {
  shown = '';
  constructor() {
    super();
    this.resize(100, 50);
    this.doCreate();
  }
  protected override dataChanged(): void {
    this.shown = `${this.itemData}${this.index}`;
  }
}

function listOf(count: number, width: number, height: number, direction: 'vertical' | 'horizontal' = 'vertical') {
  const list = new BaseList();
  Object.assign(list, { direction, cell: Cell });
  list.resize(width, height);
  stage.addChild(list).array = Array.from({ length: count }, () => 'item');
  clock.tick(20);
  return list;
}

test('a list fills its cells, and scrolls by touch only when its items fill it', () => {
  const few = listOf(4, 100, 250);
  const many = listOf(5, 100, 250);
  expect([few.scrollBar.touch, many.scrollBar.touch, many.getCell<Cell>(3)?.shown]).toEqual([false, true, 'item3']);
  many.selectedIndex = 3;
  expect(many.cells.map(cell => (cell as Cell).selected)).toEqual([false, false, false, true, false]);
  many.isMove = false;
  many.redraw();
  clock.tick(20);
  expect(many.scrollBar.touch).toBe(false);
});

test.each([
  ['ends the list', [1, 2], [0]],
  ['takes that place', [2, 1], []],
])('a tap is heard unless it meets another player: one who %s', (_, players, expected) => {
  const list = listOf(0, 100, 200);
  const tapped: number[] = [];
  list.on('tap', tapped, (index: number) => tapped.push(index));
  list.array = [{ rid: 1 }];
  clock.tick(1000);
  list.update(players.map(rid => ({ rid })));
  clock.tick(100);
  tapAt(50, 25);
  expect(tapped).toEqual(expected);
});

test('a list opens at its first wanted item, and afterwards stays where the player has scrolled', () => {
  const list = listOf(20, 100, 200);
  list.update(Array.from({ length: 20 }, (_, i) => i));
  const startAt = (wanted: number, content?: string) => {
    list.startAt((item: number) => item >= wanted, content);
    return list.scrollBar.value;
  };
  expect([startAt(12), startAt(15)]).toEqual([600, 600]);
  list.scrollBar.value = 10;
  list.resize(100, 150);
  expect([startAt(12), startAt(4, 'next chapter')]).toEqual([10, 200]);
  expect([startAt(2, 'in view'), startAt(4, 'again'), startAt(99, 'nothing to claim')]).toEqual([0, 200, 0]);

  expect(startAt(19, 'last item')).toBe(850);
  list.resize(100, 50);
  expect(list.scrollBar.value).toBe(950);

  list.array = [...list.array];
  list.scrollBar.value = 30;
  expect([startAt(12), startAt(15)]).toEqual([30, 30]);
});

test.each([
  ['a row', () => listOf(3, 500, 50, 'horizontal'), ['94,0', '200,0', '306,0']],
  ['a column', () => listOf(2, 120, 300), ['10,97', '10,153']],
  ['a grid', () => listOf(4, 350, 130), ['19,12', '125,12', '231,12', '125,68']],
  ['a grid without room to spare', () => listOf(4, 350, 100), ['0,0', '100,0', '200,0', '0,50']],
])('a short list is centred: %s', (_, make, places) => {
  const list = make();
  list.addScript(CenterLayout);
  clock.tick(20);
  const at = () => list.cells.map(({ x, y }) => `${x},${y}`);
  expect(at()).toEqual(places);
  list.array = [...list.array];
  clock.tick(20);
  expect(at()).toEqual(places);
});

test('a panel scrolls over the size of its first child or a given size, and reports the scroll position', () => {
  const panel = stage.addChild(new BasePanel());
  panel.direction = 'horizontal';
  panel.resize(500, 100);
  panel.addChild(new Node().resize(1200, 100));
  expect(panel.scrollBar.max).toBe(700);
  panel.contentWidth = 800;
  const changes: number[][] = [];
  panel.changeHandler = (value, change) => changes.push([value, change, Math.abs(panel.content.x)]);
  for (const value of [100, 250, 900]) panel.scrollBar.value = value;
  expect(changes).toEqual([
    [100, 0, 0],
    [250, 150, 100],
    [300, 50, 250],
  ]);
});

test('a row of nodes aligns to its side, and scrolls when it is too long', () => {
  const box = new HorizontalBox();
  const items = Array.from({ length: 7 }, () => new Image().resize(100, 80));
  for (const item of items.slice(0, 3)) box.addItem(item);
  box.space = 10;
  box.setSize(500, 80);
  stage.addChild(box);
  const row = items[0].parent!;
  expect([box.itemCount, row.width, row.x, box.x]).toEqual([3, 330, 85, 125]);
  box.align = HorizontalBox.RIGHT;
  expect([row.x, box.x]).toEqual([170, 250]);
  for (const item of items) box.addItem(item);
  expect([row.width, row.x, box.m_Panel.scrollBar.max]).toEqual([770, 0, 270]);
  box.removeAllItems();
  expect([box.itemCount, items[6].destroyed]).toEqual([0, false]);
});

test('a column of buttons fits its entries and reports the selected one', () => {
  const chosen: number[] = [];
  const entries = ['a', 'b', 'c'].map((text, i) => ({ text, type: 10 + i }));
  const list = stage.addChild(new ABtnList({ list: entries, handler: type => chosen.push(type) }));
  clock.tick(20);
  expect(list.height).toBe(163);
  for (let i = 0; i < 2; i++) tap(list.m_pList.getCell(1)!);
  list.updateList({ list: entries.slice(0, 1) });
  clock.tick(20);
  tap(list.m_pList.getCell(0)!);
  expect([chosen, list.height]).toEqual([[11, 11], 69]);
});
