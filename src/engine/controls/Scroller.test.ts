import { beforeEach, expect, test, vi } from 'vitest';
import { clock, List, Node, Panel, Row, STEP, Stage, subjects, TAP_SLACK, Touch, tweens } from '#engine';

let stage: Stage;
let touch: Touch;
beforeEach(() => {
  stage = new Stage();
  touch = new Touch(stage);
});

const steps = (count: number) => {
  for (let i = 0; i < count; i++) clock.tick(STEP);
};

/** Drags in ten steps; the finger rests before it lifts, unless it throws. */
function drag(from: [number, number], dx: number, dy: number, throws = false): void {
  const [x, y] = from;
  touch.down(x, y);
  for (let i = 1; i <= 10; i++) {
    steps(1);
    touch.move(x + (dx * i) / 10, y + (dy * i) / 10);
  }
  if (!throws) steps(12);
  touch.up(x + dx, y + dy);
}

/** A panel 300 x 200 over a box 900 x 1000. */
function panelOf(box = new Node().resize(900, 1000)): Panel {
  const panel = stage.addChild(new Panel());
  panel.resize(300, 200);
  panel.addChild(box);
  return panel;
}
const place = ({ content }: Panel) => [-content.x || 0, -content.y || 0];

test.each<[string, Panel['direction'], (panel: Panel) => void, [number, number], [number, number], number]>([
  ['down, with the finger', 'vertical', () => {}, [5, -150], [0, 130], 0],
  ['a tap that trembles does not scroll', 'vertical', () => {}, [5, -16], [0, 0], 1],
  ['a short way scrolls, from where the finger stops tapping', 'vertical', () => {}, [0, -24], [0, 4], 0],
  ['across the direction nothing moves', 'vertical', () => {}, [-150, 5], [0, 0], 1],
  ['sideways', 'horizontal', () => {}, [-150, 5], [130, 0], 0],
  ['both ways at once', 'both', () => {}, [-150, -75], [130, 65], 0],
  ['not when touch is off', 'vertical', panel => (panel.scrollBar.touch = false), [0, -150], [0, 0], 1],
  ['not while it is pinned', 'vertical', panel => (panel.isPinned = true), [0, -150], [0, 0], 1],
  [
    'not after the drag was stopped',
    'vertical',
    panel => panel.on('down', panel, panel.stopDrag),
    [0, -150],
    [0, 0],
    1,
  ],
])('a finger drags a panel: %s', (_, direction, prepare, [dx, dy], to, expected) => {
  const panel = panelOf();
  panel.direction = direction;
  prepare(panel);
  let clicks = 0;
  panel.on('click', panel, () => clicks++);
  drag([150, 190], dx, dy);
  expect(place(panel)).toEqual(to);
  expect(clicks).toBe(expected);
});

test('on a page that has shrunk, the content stays under the finger', () => {
  const page = stage.addChild(new Node());
  page.setScale(0.8);
  const panel = page.addChild(panelOf());
  drag([120, 150], 0, -100);
  expect(place(panel)).toEqual([0, (100 - TAP_SLACK) / 0.8]);
});

test('the scroll event is sent before the content moves, with the difference', () => {
  const panel = panelOf();
  const scrolls: unknown[] = [];
  panel.on('scroll', panel, (value: number, difference: number) => scrolls.push([value, difference, place(panel)[1]]));
  const bar = panel.scrollBar;
  bar.value = 100;
  bar.value = 100;
  bar.value = 5000;
  tweens.to(bar, { value: 700 }, STEP);
  steps(1);
  expect(scrolls).toEqual([
    [100, 0, 0],
    [800, 700, 100],
    [700, -100, 800],
  ]);
  expect([bar.atEnd, bar.max]).toEqual([false, 800]);
});

test('a flicked panel keeps scrolling, stops by itself, and stops under a finger without a click', () => {
  const panel = panelOf(new Node().resize(300, 20_000));
  let clicks = 0;
  panel.on('click', panel, () => clicks++);
  drag([150, 190], 0, -180, true);
  const thrown = place(panel)[1];
  steps(10);
  const rolling = place(panel)[1];
  expect(rolling).toBeGreaterThan(thrown + 50);
  touch.down(150, 100);
  steps(10);
  touch.up(150, 100);
  expect([place(panel)[1], clicks]).toEqual([rolling, 0]);

  drag([150, 190], 0, -180, true);
  steps(300);
  const rest = place(panel)[1];
  steps(10);
  expect(place(panel)[1]).toBe(rest);
  touch.down(150, 100);
  touch.up(150, 100);
  expect(clicks).toBe(1);
});

test('whoever stops a flicked panel soon taps what has come there', () => {
  const panel = panelOf(new Node().resize(300, 20_000));
  let clicks = 0;
  panel.on('click', panel, () => clicks++);
  drag([150, 190], 0, -180, true);
  subjects.set(panel, 'a price', 'decision');
  for (let i = 0; i < 2; i++) {
    steps(21);
    touch.down(150, 190);
    touch.up(150, 190);
  }
  expect(clicks).toBe(1);
});

test.each([3, 10])('after a flick of %i steps, content goes on as fast as the finger', count => {
  const { scrollBar } = panelOf();
  touch.down(150, 190);
  for (let i = 1; i <= count; i++) {
    steps(1);
    touch.move(150, 190 - 15 * i);
  }
  touch.up(150, 190 - 15 * count);
  const { value } = scrollBar;
  steps(1);
  expect(Math.round(scrollBar.value - value)).toBe(15);
});

test('content that code moves under a finger is not thrown', () => {
  const panel = panelOf();
  touch.down(150, 190);
  touch.move(150, 150);
  steps(1);
  panel.scrollBar.value = 400;
  touch.move(150, 150);
  touch.up(150, 150);
  steps(60);
  expect(place(panel)[1]).toBe(400);
});

test.each([
  [100, 1000],
  [30, 1000],
  [0, 1000],
  [100, 150],
])('pulled beyond an end it yields up to %i pixels and springs back (content %i high)', (elastic, height) => {
  const panel = panelOf(new Node().resize(300, height));
  panel.scrollBar.elastic = elastic;
  for (const pull of [1, -1]) {
    panel.scrollBar.value = pull < 0 ? 1e9 : 0;
    const end = place(panel)[1];
    const seen: number[] = [];
    panel.on('scroll', seen, (value: number) => seen.push((end - value) * pull));
    drag([150, 100], 0, 3000 * pull, true);
    steps(120);
    expect(place(panel)[1]).toBe(end);
    expect(Math.max(0, ...seen)).toBeLessThanOrEqual(elastic);
    expect(Math.max(0, ...seen)).toBeGreaterThanOrEqual(elastic * 0.9);
    // It springs back without overshooting.
    expect(Math.min(0, ...seen)).toBeCloseTo(0);
    panel.offAll('scroll');
  }
});

test('the content size is the one set in code, or that of the first child', () => {
  const row = new Row();
  const panel = panelOf(row);
  panel.direction = 'horizontal';
  row.centerX = 0;
  row.addChild(new Node().resize(200, 50));
  expect([panel.contentWidth, panel.scrollBar.max, row.x]).toEqual([200, 0, 50]);
  row.addChild(new Node().resize(300, 50));
  expect([panel.contentWidth, panel.scrollBar.max, row.x]).toEqual([500, 200, 0]);
  panel.scrollBar.value = 200;
  panel.contentWidth = 400;
  expect([panel.scrollBar.max, place(panel)[0]]).toEqual([100, 100]);
  panel.contentWidth = 0;
  panel.width = 600;
  expect([panel.scrollBar.max, place(panel)[0], row.x]).toEqual([0, 0, 50]);
});

test("the scroll bar's thumb shows the visible part", () => {
  const panel = panelOf(new Node().resize(300, 800));
  const thumb = new Node().resize(10, 0);
  panel.scrollBar.thumb = thumb;
  panel.scrollBar.value = 600;
  expect(thumb).toMatchObject({ x: 290, y: 150, height: 50, visible: true });
  panel.contentHeight = 100;
  expect(thumb.visible).toBe(false);
});

/** A vertical list whose rows hold a horizontal one, with more or fewer icons than fit. */
test.each<[string, number, [number, number], [number, number]]>([
  ['down moves the outer', 20, [-20, -100], [80, 0]],
  ['sideways moves the inner', 20, [-100, -60], [0, 80]],
  ['the first direction holds, whatever follows', 20, [-100, -20], [0, 80]],
  ['an inner one without room leaves the finger alone', 2, [-10, -100], [80, 0]],
])('a horizontal list in a vertical one: %s', (_, icons, [dx, dy], [down, across]) => {
  const outer = stage.addChild(new List());
  outer.resize(300, 400);
  outer.cell = class extends Node {
    inner = this.addChild(new List());
    constructor() {
      super();
      this.resize(300, 100);
      this.inner.direction = 'horizontal';
      this.inner.resize(300, 100);
      this.inner.cell = () => new Node().resize(100, 100);
      this.inner.array = Array(icons).fill(0);
    }
  };
  outer.array = Array(50).fill(0);
  steps(1);
  const inner = outer.cells[1].childAt(0) as List;
  const taps: string[] = [];
  for (const list of [outer, inner]) list.on('tap', taps, () => taps.push('tap'));
  drag([150, 150], dx, dy);
  expect([outer.scrollBar.value, inner.scrollBar.value, taps]).toEqual([down, across, []]);
  touch.down(150, 150);
  touch.up(150, 150);
  expect(taps).toHaveLength(down && !across ? 1 : 2);
});

test('scrolling captures the pointer: a button under the finger is released', () => {
  const panel = panelOf();
  const key = panel.content.childAt(0)!;
  const events: string[] = [];
  for (const event of ['down', 'move', 'out', 'up'] as const) {
    key.on(event, events, () => events.push(`key ${event}`));
    stage.on(event, events, () => events.push(`stage ${event}`));
  }
  touch.down(100, 150);
  touch.move(100, 145);
  touch.move(100, 100);
  touch.up(100, 100);
  expect(events).toEqual([
    ...['key down', 'stage down', 'key move', 'stage move'],
    ...['key out', 'stage move', 'stage up'],
  ]);
});

test('the mouse wheel scrolls the panel under the pointer', () => {
  const panel = panelOf();
  touch.move(100, 100);
  touch.wheel(0, 120);
  touch.wheel(50, 0);
  expect(place(panel)).toEqual([0, 120]);
  panel.direction = 'horizontal';
  touch.wheel(0, 120);
  expect(place(panel)).toEqual([120, 0]);
});

test('a list scrolls smoothly to an item, unless a finger stops it', () => {
  const list = stage.addChild(new List());
  list.resize(300, 200);
  list.cell = () => new Node().resize(300, 50);
  list.array = Array(100).fill(0);
  list.tweenTo(20, 300);
  steps(9);
  expect(list.scrollBar.value).toBeGreaterThan(500);
  expect(list.scrollBar.value).toBeLessThan(1000);
  steps(10);
  expect(list.scrollBar.value).toBe(1000);
  list.tweenTo(0, 300);
  steps(5);
  touch.down(10, 10);
  const held = list.scrollBar.value;
  steps(20);
  expect(list.scrollBar.value).toBe(held);
});

test('a list that is already at its target reacts to taps at once', () => {
  const tapped = vi.fn();
  const list = stage.addChild(new List());
  list.resize(300, 200);
  list.cell = () => new Node().resize(300, 50);
  list.array = [1, 2];
  list.on('tap', list, tapped);
  list.tweenTo(0, 300);
  steps(1);
  touch.down(10, 10);
  touch.up(10, 10);
  expect(tapped).toHaveBeenCalledTimes(1);
});

test('a destroyed panel stops its timers', () => {
  const before = [tweens.count, clock.steps];
  const panel = panelOf();
  drag([150, 190], 0, -180, true);
  panel.destroy();
  const still = place(panel);
  steps(5);
  expect([place(panel), tweens.count]).toEqual([still, before[0]]);
});
