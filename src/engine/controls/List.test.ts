import { beforeEach, expect, test, vi } from 'vitest';
import { clock, Handler, List, Node, Panel, STEP, Stage, Touch } from '#engine';

const STEP_MS = STEP + 0.001;
let stage: Stage;
let touch: Touch;
beforeEach(() => {
  stage = new Stage();
  touch = new Touch(stage);
  Cell.made = 0;
});

class Cell extends Node {
  static made = 0;
  item: unknown;
  constructor() {
    super();
    Cell.made++;
    this.resize(100, 50);
  }
}

/** A list 300 wide and 200 high of cells 100 x 50 that show their items. */
function listOf(count: number, parent: Node = stage): List {
  const list = new List().resize(300, 200) as List;
  list.columns = 1;
  list.cell = Cell;
  list.renderHandler = (cell, index) => ((cell as Cell).item = list.getItem(index));
  list.array = Array.from({ length: count }, (_, i) => `item ${i}`);
  parent.addChild(list);
  clock.tick(STEP_MS);
  return list;
}
const shown = (list: List) => list.cells.map(cell => (cell as Cell).item);

/** Drags by (dx, dy) in so many steps, then lifts the finger. */
function drag(x: number, y: number, dx: number, dy: number, steps = 10, rest = true): void {
  touch.down(x, y);
  for (let i = 1; i <= steps; i++) {
    clock.tick(STEP_MS);
    touch.move(x + (dx * i) / steps, y + (dy * i) / steps);
  }
  if (rest) clock.tick(200);
  touch.up(x + dx, y + dy);
}

test('ten thousand rows make no more cells than twenty, and scrollTo has the last one filled', () => {
  listOf(20).scrollTo(19);
  const few = Cell.made;
  Cell.made = 0;
  const list = listOf(10_000);
  list.scrollTo(9999);
  expect((list.getCell(9999) as Cell).item).toBe('item 9999');
  for (let i = 0; i < 300; i++) list.scrollBar.value = i * 37;
  expect(Cell.made).toBe(few);
  expect(few).toBeLessThan(8);
  expect(list.getCell(9999)).toBeUndefined();
});

test('wherever a list stands, its cells are in row order, at their places, and cover the window', () => {
  const list = listOf(57);
  list.columns = 3;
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
