import { beforeEach, expect, test } from 'vitest';
import { classes, clock, Image, List, Node, STEP, Stage, Touch } from '#engine';
import { pngHead } from '../load/fixture';
import { type TransportCallbacks, transports } from '../net/transports';

let stage: Stage;
beforeEach(() => {
  stage = new Stage();
  Cell.made = 0;
});

class Cell extends Node {
  static made = 0;
  item: unknown;
  fills = 0;
  constructor() {
    super();
    Cell.made++;
    this.resize(100, 50);
  }
}

const items = (count: number, word = 'item') => Array.from({ length: count }, (_, i) => `${word} ${i}`);

/** A list 300 wide and 200 high of cells 100 x 50 that show their items. */
function listOf(count: number, columns = 1): List {
  const list = new List();
  list.resize(300, 200);
  list.columns = columns;
  list.cell = Cell;
  list.renderHandler = (cell, index) => {
    (cell as Cell).item = list.getItem(index);
    (cell as Cell).fills++;
  };
  list.array = items(count);
  return stage.addChild(list);
}
const shown = (list: List) => list.cells.map(cell => (cell as Cell).item);
const step = () => clock.tick(STEP + 0.001);

test('ten thousand rows create no more cells than twenty, and scrollTo shows the last one filled', () => {
  const few = listOf(20);
  for (let i = 0; i < 20; i++) few.scrollTo(i);
  const made = Cell.made;
  const list = listOf(10_000);
  list.scrollTo(9999);
  expect((list.getCell(9999) as Cell).item).toBe('item 9999');
  for (let i = 0; i < 300; i++) list.scrollBar.value = i * 37;
  expect([made, Cell.made]).toEqual([5, 10]);
  expect(list.getCell(9999)).toBeUndefined();
});

test('scrollIntoView moves the list only when the item is not whole in view', () => {
  const list = listOf(20);
  const positions = [3, 4, 2, 1, 0, 19].map(index => {
    list.scrollIntoView(index);
    return list.scrollBar.value;
  });
  expect(positions).toEqual([0, 50, 50, 50, 0, 800]);
});

test('at any scroll position the cells are in row order, at their places, and fill the viewport', () => {
  const list = listOf(57, 3);
  list.gapY = -10;
  for (const value of [0, 35, 36, 41, 400, 380, 20, 1e9, 3]) {
    list.scrollBar.value = value;
    const cells = list.cells as Cell[];
    const first = list.array.indexOf(cells[0].item);
    expect(list.content.children).toEqual(cells);
    expect(shown(list)).toEqual(list.array.slice(first, first + cells.length));
    for (const [i, cell] of cells.entries()) {
      expect([cell.x, cell.y]).toEqual([((first + i) % 3) * 100, Math.floor((first + i) / 3) * 40]);
    }
    const top = list.scrollBar.value;
    expect(cells[0].y).toBeLessThanOrEqual(top);
    expect(cells.at(-1)!.y + 50).toBeGreaterThanOrEqual(Math.min(top + 200, list.content.height));
  }
});

test('a horizontal list fills columns first, and creates only the visible cells', () => {
  const list = listOf(20);
  list.direction = 'horizontal';
  list.columns = 0;
  list.gapX = 5;
  const seen: number[] = [];
  list.renderHandler = () => seen.push(list.columns, list.rows);
  expect([list.columns, list.rows, list.content.width]).toEqual([2, 4, 5 * 105 - 5]);
  expect(list.getCell(5)).toMatchObject({ x: 105, y: 50 });
  expect(new Set(seen)).toEqual(new Set([2, 4]));
});

test('a list without a size takes the size of its cells, also when they change', () => {
  const box = stage.addChild(new Node().resize(500, 300));
  const list = new List();
  box.addChild(list);
  list.direction = 'horizontal';
  list.centerX = 0;
  list.cell = Cell;
  list.gapX = 10;
  list.array = items(3);
  expect([list.width, list.height, list.x]).toEqual([320, 50, 90]);
  list.deleteItem(0);
  expect([list.width, list.x]).toEqual([210, 145]);
});

test.each<[string, (list: List) => void, number, unknown[]]>([
  ['a new array starts at the top', list => (list.array = items(9, 'new')), 0, ['new 0', 'new 1']],
  ['an update stays', list => list.update(items(9, 'new')), 100, ['new 2', 'new 3']],
  ['an update with fewer moves as far as it must', list => list.update(items(5, 'new')), 50, ['new 0', 'new 1']],
  ['an item is replaced', list => list.setItem(3, 'x'), 100, ['item 2', 'x']],
  ['none is added by replacing', list => list.setItem(10, 'x'), 100, ['item 2', 'item 3']],
  ['inserted', list => list.insertItem(3, 'x'), 100, ['item 2', 'x']],
  ['deleted', list => list.deleteItem(3), 100, ['item 2', 'item 4']],
  [
    'changed from outside',
    list => {
      list.array[3] = 'x';
      list.redraw();
    },
    100,
    ['item 2', 'x'],
  ],
])('items: %s', (_, change, value, first) => {
  const list = listOf(10);
  list.scrollBar.value = 100;
  step();
  change(list);
  expect(list.scrollBar.value).toBe(value);
  expect(shown(list).slice(0, 2)).toEqual(first);
});

test('several changes in a step update the list once, and one changed item updates one cell', () => {
  const list = listOf(10);
  const fills = () => list.content.children.map(cell => (cell as Cell).fills);
  list.array = items(8);
  list.selectedIndex = 1;
  expect(fills()).toEqual([]);
  step();
  expect(fills()).toEqual([1, 1, 1, 1, 1]);
  list.setItem(1, 'x');
  list.selectedIndex = 0;
  step();
  expect(fills()).toEqual([2, 2, 1, 1, 1]);
});

test('a tap on a cut-off cell brings it into view in a bar, and leaves a grid alone', () => {
  const touch = new Touch(stage);
  const positions = [1, 3].map(columns => {
    const list = listOf(30, columns);
    list.selectEnable = true;
    list.scrollBar.value = 25;
    clock.tick(333);
    touch.down(50, 190);
    touch.up(50, 190);
    list.visible = false;
    return [list.selectedIndex, list.scrollBar.value];
  });
  expect(positions).toEqual([
    [4, 50],
    [12, 25],
  ]);
});

test('setting the same selected index reports nothing, tapping that cell does', () => {
  const touch = new Touch(stage);
  const list = listOf(10);
  step();
  const events: string[] = [];
  const tap = (row: number) => {
    touch.down(50, row * 50 + 10);
    touch.up(50, row * 50 + 10);
    return events.splice(0);
  };
  list.selectHandler = index => events.push(`select ${index}`);
  list.on('tap', list, (index: number) => events.push(`tap ${index}`));
  expect(tap(1)).toEqual(['tap 1']);

  list.selectEnable = true;
  list.selectedIndex = 1;
  list.selectedIndex = 1;
  expect(events.splice(0)).toEqual(['select 1']);
  expect(tap(1)).toEqual(['tap 1']);
  expect(tap(2)).toEqual(['select 2', 'tap 2']);
  list.selectQuietly(1);
  expect([list.selectedItem, ...events]).toEqual(['item 1']);

  // The handler rejects a tab by selecting the previous one.
  list.selectHandler = index => {
    if (index === 3) list.selectedIndex = 0;
  };
  tap(3);
  expect(list.selectedIndex).toBe(0);
  list.array = [];
  expect(list.selectedIndex).toBe(-1);
});

test('cells can be classes, class keys, scenes with named nodes, or made by a function', () => {
  classes.add('test/Cell', Cell);
  const scene = { type: 'test/Cell', props: { height: 30 }, children: [{ type: 'test/Cell', name: 'icon' }] };
  const list = listOf(3);
  for (const kind of [Cell, 'test/Cell', () => new Cell()]) {
    list.cell = kind;
    expect(list.getCell(2)).toBeInstanceOf(Cell);
  }
  list.cell = scene;
  expect(list.getCell(2)).toMatchObject({ height: 30, icon: expect.any(Cell), item: 'item 2' });
});

test('a handler may change or destroy the list that calls it', () => {
  const list = listOf(10);
  list.renderHandler = (cell, index) => {
    (cell as Cell).item = list.getItem(index);
    if (list.array.length === 10) list.update(items(2, 'other'));
  };
  step();
  expect(shown(list)).toEqual(['other 0', 'other 1']);
  list.renderHandler = () => list.destroy();
  step();
  expect([list.destroyed, list.content.numChildren]).toEqual([true, 0]);
});

test('nested lists are drawn in the same step', () => {
  const outer = listOf(2);
  outer.cell = class extends Cell {
    inner = this.addChild(listOf(0));
  };
  outer.renderHandler = cell => ((cell as unknown as { inner: List }).inner.array = items(2));
  step();
  const inner = (outer.content.childAt(1) as unknown as { inner: List }).inner;
  expect(inner.content.children.map(cell => (cell as Cell).item)).toEqual(['item 0', 'item 1']);
});

test('a fast-scrolling list never shows the picture of an earlier row', async () => {
  const asked: [row: number, TransportCallbacks][] = [];
  transports.request = ({ url }, outcome) => {
    asked.push([Number.parseInt(url, 10), outcome]);
    return () => {};
  };
  class Portrait extends Cell {
    image = this.addChild(new Image());
  }
  const list = listOf(100);
  list.cell = Portrait;
  list.renderHandler = (cell, index) => {
    (cell as Portrait).image.src = `${index}.png`;
  };
  let arrived = 0;
  for (let turn = 0; turn < 40; turn++) {
    list.scrollTo((turn * 7) % 60);
    // Replies arrive late, and in reverse order.
    if (turn % 2) {
      const [row, outcome] = asked.pop()!;
      // Each picture is as wide as the number of its row.
      outcome.end(pngHead(row, 1));
    }
    await new Promise(next => setTimeout(next));
    step();
    for (const { image } of list.cells as Portrait[]) {
      if (!image.isLoaded) continue;
      arrived++;
      expect(`${image.width}.png`).toBe(image.src);
    }
  }
  expect(arrived).toBeGreaterThan(5);
});
