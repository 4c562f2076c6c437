import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { clock, List, Node, type Pointer, Script, Stage, subjects, Touch } from '#engine';
import { setDrawing } from '../draw';
import { emptyDrawing } from '../draw/empty';

let stage: Stage;
let touch: Touch;
let log: string[];

beforeEach(() => {
  stage = new Stage();
  touch = new Touch(stage);
  log = [];
});

const EVENTS = ['down', 'move', 'up', 'out', 'click'] as const;

/** A node that records its events. */
function node(name: string, parent: Node, x: number, y: number, width: number, height: number): Node {
  const made = parent.addChild(new Node().moveTo(x, y).resize(width, height));
  made.name = name;
  return made;
}
function listen<T extends Node>(to: T, ...events: Pointer['type'][]): T {
  for (const event of events.length ? events : EVENTS) to.on(event, log, () => log.push(`${to.name} ${event}`));
  return to;
}
const tap = (x: number, y: number, afterMs = 500) => {
  clock.tick(afterMs);
  touch.down(x, y);
  touch.up(x, y);
};

test('"up" is sent before "click", both bubble to the stage, and the global hook gets the click last', () => {
  listen(stage);
  const button = listen(node('button', stage, 100, 100, 200, 100));
  const icon = node('icon', button, 10, 10, 50, 50);
  icon.mouseEnabled = true;
  button.on('click', test, (pointer: Pointer) => {
    log.push(`${pointer.target.name} in ${pointer.currentTarget.name} at ${pointer.x},${pointer.y}`);
    pointer.stopPropagation();
  });
  touch.onClick = listener => log.push(`hook ${listener.name}`);
  tap(120, 120);
  expect(log).toEqual([
    'button down',
    'stage down',
    'button up',
    'stage up',
    'button click',
    'icon in button at 120,120',
    'hook button',
  ]);
});

/** Two boxes side by side in a panel, all listening; a press from one place to another. */
test.each<[string, [number, number], [number, number], string[]]>([
  ['the same node', [10, 10], [30, 30], ['a click', 'box click']],
  ['two children of one parent', [10, 10], [110, 10], ['box click']],
  ['a node and a place outside', [10, 10], [400, 400], []],
])('a click goes to the nearest node that holds down and up: %s', (_, from, to, clicked) => {
  const box = listen(node('box', stage, 0, 0, 300, 100), 'click');
  listen(node('a', box, 0, 0, 100, 100), 'click');
  listen(node('b', box, 100, 0, 100, 100), 'click');
  touch.down(...from);
  touch.up(...to);
  expect(log).toEqual(clicked);
});

test.each<[string, (front: Node, back: Node) => void, string]>([
  ['a plain picture lets the tap pass', () => {}, 'back'],
  ['a picture switched on takes it', front => (front.mouseEnabled = true), 'front'],
  ['a listening one takes it', front => front.on('up', front, () => {}), 'front'],
  ['so does one with a script that listens', front => front.addScript(Presser), 'front'],
  ['a hidden one does not', front => (front.on('up', front, () => {}).visible = false), 'back'],
  ['nor one that has not popped in yet', front => (front.on('up', front, () => {}).zoom = 0), 'back'],
  ['nor an inactive one', front => (front.on('up', front, () => {}).active = false), 'back'],
  [
    'a branch switched off is out',
    front => (listen(node('in', front, 0, 0, 99, 99)).parent!.mouseEnabled = false),
    'back',
  ],
  [
    'the empty area of a box that lets through',
    front => Object.assign(front, { mouseEnabled: true, mouseThrough: true }),
    'back',
  ],
  [
    'outside its hit area',
    front => Object.assign(front, { mouseEnabled: true, hitArea: { x: 60, y: 0, width: 9, height: 99 } }),
    'back',
  ],
  [
    'outside the clip of its parent',
    front => {
      listen(node('in', front, 0, 0, 99, 99));
      front.clipRect = { x: 60, y: 0, width: 9, height: 99 };
    },
    'back',
  ],
  [
    'turned and mirrored, it is hit where it is drawn',
    front => {
      front.mouseEnabled = true;
      front.moveTo(100, 100).setScale(-1, 1);
      front.rotation = 90;
    },
    'front',
  ],
])('who is hit: %s', (_, change, expected) => {
  const back = listen(node('back', stage, 0, 0, 750, 1334), 'down');
  const front = node('front', stage, 0, 0, 100, 100);
  change(front, back);
  let hit = '';
  stage.on('down', stage, (pointer: Pointer) => {
    hit = pointer.target.name;
  });
  touch.down(50, 50);
  expect(hit).toBe(expected);
});

class Presser extends Script {
  override onDown(): void {}
}

test('a large decoration above a button does not take its taps', () => {
  const button = listen(node('button', stage, 300, 300, 100, 50), 'click');
  const ring = node('ring', stage, 350, 325, 7500, 13340);
  ring.anchor(0.5, 0.5);
  tap(310, 310);
  expect(log).toEqual(['button click']);
  expect(button.parent).toBe(stage);
});

test.each([
  [19, ['left down', 'left up', 'left click']],
  [21, ['left down', 'left out', 'right up']],
])('a finger that presses a button at its edge, and lifts %i units further on', (distance, expected) => {
  listen(node('left', stage, 0, 0, 100, 100));
  listen(node('right', stage, 100, 0, 100, 100), 'up', 'click');
  touch.down(95, 50);
  touch.move(95 + distance, 50);
  touch.up(95 + distance, 50);
  expect(log.filter(entry => !entry.endsWith('move'))).toEqual(expected);
});

test('a node gets one "leave" event, when the pointer is over neither it nor its children', () => {
  listen(stage, 'out');
  const button = listen(node('button', stage, 0, 0, 100, 100), 'out');
  listen(node('icon', button, 0, 0, 50, 50), 'out');
  touch.down(10, 10);
  touch.move(80, 10);
  expect(log.splice(0)).toEqual(['icon out']);
  touch.move(200, 10);
  touch.move(300, 10);
  expect(log.splice(0)).toEqual(['button out']);
  touch.leave();
  expect(log).toEqual(['stage out']);
});

test('scripts get the pointer events of their node and, with `listensToStage`, of the stage', () => {
  class Ear extends Script {
    override listensToStage = true;
    override onDown = () => void log.push('own down');
    override onClick = () => void log.push('own click');
    override onStageDown = () => void log.push('stage down');
    override onStageUp = () => void log.push('stage up');
  }
  const button = node('button', stage, 0, 0, 100, 100);
  button.addScript(Ear);
  tap(50, 50);
  expect(log.splice(0)).toEqual(['own down', 'stage down', 'stage up', 'own click']);
  tap(200, 200);
  expect(log.splice(0)).toEqual(['stage down', 'stage up']);
  button.active = false;
  tap(50, 50);
  expect(log).toEqual([]);
});

test('a handler may destroy any node, and a destroyed node gets no more events', () => {
  const view = listen(node('view', stage, 0, 0, 500, 500), 'up', 'click');
  const close = listen(node('close', view, 0, 0, 100, 100), 'up', 'click');
  listen(stage, 'up', 'click');
  close.on('up', view, view.destroy);
  tap(50, 50);
  expect(log).toEqual(['close up', 'stage up']);
  tap(50, 50);
  expect(log.slice(2)).toEqual(['stage up', 'stage click']);
});

/** A screen with two buttons. The left one runs `onFirst` once. */
function screen(onFirst: () => void): Node {
  const left = listen(node('left', stage, 0, 0, 100, 100), 'click');
  listen(node('right', stage, 600, 0, 100, 100), 'click');
  left.once('click', test, onFirst);
  return left;
}
const openWindow = () => {
  const window = node('window', stage, 0, 0, 750, 1334);
  subjects.set(stage, listen(window, 'down', 'up', 'click'), 'plain');
};

const LEFT = 50;
const RIGHT = 650;

test.each<[string, () => void, [x: number, afterMs: number][], string[]]>([
  [
    'do not count for the window that the first one opened',
    openWindow,
    [
      [LEFT, 100],
      [LEFT, 100],
      [RIGHT, 100],
    ],
    ['left click'],
  ],
  [
    'count there after a short rest',
    openWindow,
    [
      [LEFT, 100],
      [LEFT, 333],
    ],
    ['left click', 'window down', 'window up', 'window click'],
  ],
  [
    'are not those of three taps in a second',
    openWindow,
    [[LEFT, 333]],
    ['left click', 'window down', 'window up', 'window click'],
  ],
  [
    'get through at last',
    openWindow,
    Array.from({ length: 5 }, () => [LEFT, 100]),
    ['left click', 'window down', 'window up', 'window click'],
  ],
  [
    'go on counting after one got through',
    openWindow,
    Array.from({ length: 6 }, () => [LEFT, 100]),
    ['left click', 'window down', 'window up', 'window click', 'window down', 'window up', 'window click'],
  ],
  [
    'all count for the same button, and for others that were there',
    () => {},
    [
      [LEFT, 100],
      [RIGHT, 100],
      [LEFT, 100],
    ],
    ['left click', 'left click', 'right click', 'left click'],
  ],
])('quick taps %s', (_, onFirst, taps, expected) => {
  screen(onFirst);
  tap(LEFT, 50);
  for (const [x, afterMs] of taps) tap(x, 50, afterMs);
  expect(log).toEqual(expected);
});

test('taps on an older picture count as part of a series', () => {
  screen(() => {
    openWindow();
    stage.await(() => false, 400);
  });
  for (const afterMs of [500, 230, 230]) tap(LEFT, 50, afterMs);
  expect(log).toEqual(['left click']);
});

test('a window that a long press opens takes no tap right after it', () => {
  screen(openWindow);
  touch.down(LEFT, 50);
  clock.tick(500);
  touch.up(LEFT, 50);
  tap(LEFT, 50, 250);
  expect(log).toEqual(['left click']);
});

test('a window that comes up right before a double tap takes none of its taps', () => {
  openWindow();
  for (const afterMs of [100, 200]) tap(LEFT, 50, afterMs);
  expect(log).toEqual([]);
  tap(LEFT, 50, 333);
  expect(log.at(-1)).toBe('window click');
});

test('of two neighbours, both count that are tapped near their common edge', () => {
  listen(node('1', stage, 0, 0, 100, 100), 'click');
  listen(node('4', stage, 0, 100, 100, 100), 'click');
  tap(50, 95);
  tap(50, 105, 100);
  expect(log).toEqual(['1 click', '4 click']);
});

/** Draws only when told, and counts the time of presses from 0. Returns what sets that time. */
function useScreen(render = emptyDrawing.render): (time: number) => void {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  setDrawing({ ...emptyDrawing, render });
  onTestFinished(() => {
    setDrawing(emptyDrawing);
    now.mockRestore();
  });
  return time => void now.mockReturnValue(time);
}
const tapAt = (time: number, x = LEFT) => {
  touch.down(x, 50, time);
  touch.up(x, 50);
  return log.splice(0);
};

test('a window takes presses that begin after it could be noticed, however late and badly it is drawn', () => {
  const setTime = useScreen(() => {
    throw new Error('a bad picture');
  });
  setTime(1000);
  openWindow();
  expect(tapAt(1400)).toEqual([]);
  setTime(1500);
  expect(() => stage.render()).toThrow('a bad picture');
  expect([1400, 1600, 2000].map(time => tapAt(time).includes('window click'))).toEqual([false, false, true]);
});

/** A button whose taps bring a reward. A tap closes that. */
function openClaims(needsPause = false): void {
  const claim = listen(node('claim', stage, 0, 0, 300, 100), 'click');
  const reward = listen(node('reward', stage, 0, 0, 750, 1334), 'click');
  const show = (isReward: boolean) => {
    reward.visible = isReward;
    const kind = needsPause ? 'decision' : 'plain';
    subjects.set(stage, isReward, isReward ? 'reward' : kind);
  };
  claim.on('click', claim, show, [true]);
  reward.on('click', reward, show, [false]);
  show(false);
}

test('a reward can be tapped away at once, but not what it covers', () => {
  openClaims();
  for (const afterMs of [500, 100, 150, 300]) tap(50, 50, afterMs);
  expect(log.splice(0)).toEqual(['claim click', 'reward click', 'claim click']);
  // Who has read it and closes it with a double tap is not in a hurry.
  for (const afterMs of [1000, 250, 333]) tap(50, 50, afterMs);
  expect(log).toEqual(['reward click', 'claim click']);
});

test('a thumb that taps a reward away in another place, and on there, must pause like any other', () => {
  openClaims(true);
  tap(50, 50);
  for (let i = 0; i < 12; i++) tap(150, 50, 250);
  expect(log).toEqual(['claim click', 'reward click']);
});

test.each([350, 400, 450, 600])(
  'whoever taps on every %i ms can read the price of a button that takes the place of another one',
  ms => {
    const free = listen(node('free', stage, 0, 0, 100, 100), 'click');
    const paid = listen(node('paid', stage, 0, 0, 100, 100), 'click');
    paid.visible = false;
    tap(50, 50, 5000);
    // A late answer.
    clock.tick(ms - 10);
    subjects.set(paid, 'a price', 'decision');
    paid.visible = true;
    free.visible = false;
    let passed = 10;
    for (tap(50, 50, 10); log.length < 2 && passed < 5000; passed += ms) tap(50, 50, ms);
    expect(log).toEqual(['free click', 'paid click']);
    expect(passed).toBeGreaterThan(500);
    expect(passed).toBeLessThan(1500);
  },
);

test.each([
  ['who has waited for it', 230, ['paid click']],
  ['who taps on blindly', 210, []],
])('a price that comes up after a long draw, and the tap of a player %s', (_, afterMs, expected) => {
  const paid = listen(node('paid', stage, 0, 0, 100, 100), 'click');
  clock.tick(5000);
  subjects.set(paid, 'a price', 'decision');
  tap(50, 50, afterMs);
  expect(log).toEqual(expected);
});

test('what a closed cover has uncovered is new only near the tap that closed it', () => {
  subjects.set(stage, 'window', 'plain');
  listen(node('box', stage, 0, 0, 700, 700), 'click');
  const cover = listen(node('cover', stage, 0, 0, 700, 700), 'click');
  tap(50, 50, 5000);
  cover.visible = false;
  tap(50, 50, 100);
  tap(400, 400, 100);
  expect(log).toEqual(['cover click', 'box click']);
});

test('quick taps do not count for what a closing window uncovers', () => {
  openWindow();
  const button = listen(node('close', stage, 0, 0, 100, 100), 'click');
  button.on('click', button, button.destroy);
  tap(50, 50);
  tap(50, 50, 100);
  expect(log).toEqual(['close click']);
});

/** A window above two buttons. Returns what closes it. */
function coverButtons(): () => void {
  screen(() => {});
  subjects.set(stage, 'window', 'plain');
  const window = listen(node('window', stage, 0, 0, 750, 1334), 'click');
  return () => {
    window.visible = false;
    subjects.set(stage, 'screen', 'known');
  };
}

test.each<[string, x: number, afterMs: number, string[]]>([
  ['a press elsewhere', RIGHT, 200, ['right click']],
  ['no double tap', LEFT, 200, []],
  ['no finger that comes along', RIGHT, 100, []],
])('what a tap has uncovered by closing a window takes %s', (_, x, afterMs, expected) => {
  stage.once('click', test, coverButtons());
  tap(LEFT, 50, 5000);
  tap(x, 50, afterMs);
  expect(log).toEqual(['window click', ...expected]);
});

test('on a slow screen, it takes presses elsewhere once it could be noticed', () => {
  const setTime = useScreen();
  stage.once('click', test, coverButtons());
  stage.render();
  expect(tapAt(1000)).toEqual(['window click']);
  expect(tapAt(1190, RIGHT)).toEqual([]);
  setTime(1200);
  stage.render();
  expect(tapAt(1360, RIGHT)).toEqual(['right click']);
});

test('what a window uncovers that closes by itself takes no press that was meant for the window', () => {
  const close = coverButtons();
  tap(LEFT, 50, 5000);
  clock.tick(300);
  close();
  tap(RIGHT, 50, 50);
  expect(log).toEqual(['window click']);
});

test('however many quick taps there were, none counts for the window that the latest one opened', () => {
  const button = listen(node('button', stage, 0, 0, 100, 100), 'click');
  const many = 8;
  button.on('click', button, () => log.length === many && openWindow());
  tap(50, 50);
  for (let i = 1; i < many + 3; i++) tap(50, 50, 100);
  expect(log).toEqual(Array.from({ length: many }, () => 'button click'));
});

test('quick taps use one row after the other, though each fills the list anew and switches its button off', () => {
  const list = stage.addChild(new List()).resize(100, 300);
  const used: number[] = [];
  const fill = () => list.update([0, 1, 2, 3].map(id => ({ id, isUsed: used.includes(id) })));
  list.cell = () => {
    const cell = new Node().resize(100, 50);
    return cell.addChild(new Node().resize(50, 50)).parent!;
  };
  list.renderHandler = (cell, index) => {
    const button = cell.childAt(0)!;
    button.mouseEnabled = !list.getItem<{ isUsed: boolean }>(index)!.isUsed;
    button.offAll(used).on('click', used, () => {
      used.push(index);
      fill();
    });
  };
  fill();
  for (const row of [0, 1, 2, 3]) tap(25, 50 * row + 25, 150);
  expect(used).toEqual([0, 1, 2, 3]);
});

test('a window opened by a button that acts before the click takes no quick tap either', () => {
  const button = node('button', stage, 0, 0, 100, 100);
  button.once('up', button, () => {
    const window = node('window', stage, 0, 0, 750, 1334);
    window.mouseEnabled = true;
    listen(node('pay', window, 600, 0, 100, 100), 'click');
    subjects.set(stage, window, 'plain');
  });
  tap(50, 50);
  tap(650, 50, 100);
  expect(log).toEqual([]);
});

test("the second tap of a double tap on a list's row does not count for the row that moves up", () => {
  const list = stage.addChild(new List()).resize(100, 300);
  list.cell = () => new Node().resize(100, 50);
  list.array = ['a', 'b', 'c'];
  list.on('tap', list, (index: number) => {
    log.push(String(list.getItem(index)));
    list.deleteItem(index);
  });
  for (const afterMs of [500, 100, 333]) tap(50, 25, afterMs);
  expect(log).toEqual(['a', 'b']);
});

test('a quick press on a new window scrolls', () => {
  screen(() => {
    const list = stage.addChild(new List()).resize(100, 300);
    list.cell = () => new Node().resize(100, 50);
    list.array = Array.from({ length: 30 }, (_, i) => i);
    list.on('scroll', list, () => log.push('scroll'));
  });
  tap(50, 50);
  clock.tick(100);
  touch.down(50, 50);
  touch.move(50, 20);
  touch.move(50, 10);
  touch.up(50, 10);
  expect(log.slice(0, 2)).toEqual(['left click', 'scroll']);
});

test('a press that another finger ended does not make a known button new', () => {
  screen(openWindow);
  tap(LEFT, 50);
  clock.tick(1000);
  touch.down(RIGHT, 50);
  tap(LEFT, 50, 100);
  expect(log.filter(entry => entry === 'window click')).toHaveLength(1);
});
