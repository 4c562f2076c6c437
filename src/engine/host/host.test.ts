import { afterEach, expect, test, vi } from 'vitest';
import { clock, Node, stage, subjects, touch } from '#engine';
import { speaker } from '../sound/speaker';
import { handleContextLoss } from './contextLoss';
import { FrameTimer } from './FrameTimer';
import { fitStage } from './fit';
import { followPointer } from './followPointer';
import { runFrameLoop } from './frameLoop';

test.each([
  ['tall', 375, 812, [750, 1624], [0, 0, 375, 812]],
  ['low', 768, 1024, [750, 1170], [56, 0, 656, 1024]],
  ['wide', 1920, 1080, [750, 1334], [656, 0, 607, 1080]],
] as const)('a %s window of %i x %i', (_, width, height, stage, place) => {
  const fitted = fitStage({ width, height });
  const round = (...numbers: number[]) => numbers.map(Math.round);
  expect(round(fitted.stage.width, fitted.stage.height)).toEqual(stage);
  expect(round(fitted.place.x, fitted.place.y, fitted.place.width, fitted.place.height)).toEqual(place);
  expect(fitted.scale).toBeCloseTo(fitted.place.width / fitted.stage.width);
});

const steps = (run: () => void): number => {
  const before = clock.steps;
  run();
  return clock.steps - before;
};

test('a trembling screen gets one step for each drawing, and loses no time', () => {
  const timer = new FrameTimer(0);
  const hertz = 59.94;
  const counts = Array.from({ length: 60 * hertz }, (_, i) => {
    const tremble = 0.2 * Math.sin(i * 7);
    return steps(() => timer.draw(((i + 1) * 1000) / hertz + tremble));
  });
  expect(counts.filter(count => count !== 1).length).toBeLessThan(6);
  const sum = counts.reduce((all, count) => all + count);
  expect(Math.abs(sum - 3600)).toBeLessThan(2);
});

test.each([30, 60, 90, 120, 144])('ten seconds at %i Hz are 600 steps', hertz => {
  const timer = new FrameTimer(0);
  const count = steps(() => {
    for (let i = 1; i <= 10 * hertz; i++) timer.draw((i * 1000) / hertz);
  });
  expect(Math.abs(count - 600)).toBeLessThanOrEqual(1);
});

test('a hidden page catches up by a minute at most; a frozen one slows down', () => {
  const timer = new FrameTimer(0);
  expect(steps(() => timer.sleep(1000))).toBeCloseTo(60, -1);
  expect(steps(() => timer.sleep(600_000))).toBeCloseTo(3600, -1);
  expect(steps(() => timer.draw(605_000))).toBeLessThanOrEqual(16);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a game that is not drawn keeps running without sound, and notifies the stage', () => {
  vi.useFakeTimers();
  vi.stubGlobal('requestAnimationFrame', () => {});
  let isHidden = false;
  const events: unknown[] = [];
  for (const event of ['hidden', 'shown'] as const)
    stage.on(event, events, () => events.push([event, speaker.resting]));
  const runFrame = runFrameLoop(() => isHidden);
  const turn = (hidden: boolean) => {
    isHidden = hidden;
    runFrame();
  };
  turn(true);
  expect(steps(() => vi.advanceTimersByTime(30_000))).toBeCloseTo(1800, -1);
  turn(false);
  expect(steps(() => vi.advanceTimersByTime(5000))).toBe(0);
  expect(events).toEqual([
    ['hidden', true],
    ['shown', false],
  ]);
});

test.each([
  [30, 30],
  [60, 60],
  [90, 60],
  [120, 60],
  [144, 60],
])('at %i Hz the game is drawn %i times a second, and after each resize and move, not each tap', (hertz, times) => {
  vi.useFakeTimers({ now: 0 });
  let draw: FrameRequestCallback = () => {};
  vi.stubGlobal('requestAnimationFrame', (next: FrameRequestCallback) => {
    draw = next;
  });
  const render = vi.spyOn(stage, 'render').mockReturnValue();
  runFrameLoop(() => false);
  for (let i = 1; i <= hertz; i++) draw((i * 1000) / hertz);
  const tap = () => {
    touch.down(5, 5);
    touch.up(5, 5);
  };
  const counts = [() => {}, () => stage.emit('resize'), () => touch.move(5, 5), tap].map((change, i) => {
    change();
    draw(1001 + i);
    return render.mock.calls.length;
  });
  const [count] = counts;
  expect([10 * Math.round(count / 10), counts.map(each => each - count)]).toEqual([times, [0, 1, 2, 2]]);
  render.mockRestore();
});

test('a graphics context lost while hidden has its time once the game is shown again', () => {
  vi.useFakeTimers();
  vi.stubGlobal('requestAnimationFrame', () => {});
  const canvas = new EventTarget();
  const startAnew = vi.fn();
  handleContextLoss(canvas, startAnew);
  const turned = runFrameLoop(() => isHidden);
  let isHidden = true;
  turned();
  canvas.dispatchEvent(new Event('webglcontextlost'));
  vi.advanceTimersByTime(8000);
  isHidden = false;
  turned();
  clock.tick(4900);
  expect(startAnew).not.toHaveBeenCalled();
  clock.tick(200);
  expect(startAnew).toHaveBeenCalledOnce();
  canvas.dispatchEvent(new Event('webglcontextrestored'));
  clock.tick(60_000);
  expect(startAnew).toHaveBeenCalledOnce();
});

/** Fingers on a canvas, or a mouse. The event tells when it touched, not when the game heard of it. */
function makeCanvas(pointerType = 'touch') {
  vi.stubGlobal('addEventListener', () => {});
  const captured = new Set<number>();
  const canvas = Object.assign(new EventTarget(), {
    setPointerCapture: (id: number) => captured.add(id),
    hasPointerCapture: (id: number) => captured.has(id),
    releasePointerCapture: (id: number) => captured.delete(id),
  });
  followPointer(canvas as unknown as HTMLCanvasElement);
  return (type: string, offsetX: number, pointerId = 1, timeStamp = clock.now, button = 0) => {
    if (offsetX < 0 && !captured.has(pointerId)) return;
    const event = Object.assign(new Event(type), {
      isPrimary: pointerId === 1,
      pointerId,
      pointerType,
      button,
      offsetX,
      offsetY: 5,
    });
    canvas.dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: timeStamp }));
    if (type === 'pointerup') captured.delete(pointerId);
  };
}

test('a press while an older picture is shown does not reach the new screen', () => {
  const send = makeCanvas();
  const clicked = vi.fn();
  stage.on('click', clicked, clicked);
  const press = () => {
    for (const event of ['pointerdown', 'pointerup']) send(event, 5);
    return clicked.mock.calls.length;
  };
  stage.await(() => false, 400);
  expect(press()).toBe(0);
  clock.tick(500);
  expect(press()).toBe(1);
  stage.off('click', clicked, clicked);
});

test('a press of the left mouse button ends when the right one, pressed meanwhile, is the last to be released', () => {
  const send = makeCanvas('mouse');
  const clicked = vi.fn();
  stage.on('click', clicked, clicked);
  clock.tick(500);
  const LEFT = 0;
  const RIGHT = 2;
  for (const button of [RIGHT, LEFT]) {
    send('pointerdown', 5, 1, clock.now, button);
    send('pointerup', 5, 1, clock.now, RIGHT);
  }
  expect(clicked).toHaveBeenCalledTimes(1);
  stage.off('click', clicked, clicked);
});

test('a mouse drags on outside the canvas at each press, until it is released or another window takes that', () => {
  const send = makeCanvas('mouse');
  const held = stage.addChild(new Node().resize(100, 100));
  held.on('down', held, () => {});
  clock.tick(500);
  for (const end of ['pointerup', 'lostpointercapture']) {
    send('pointerdown', 5);
    send('pointermove', -50);
    expect(touch.isBusy).toBe(true);
    send(end, -50);
    expect(touch.isBusy).toBe(false);
  }
  held.destroy();
});

test.each<[string, (button: Node) => void, clicks: number]>([
  ['a resting finger leaves the taps to the next one', () => {}, 1],
  ['a finger that drags keeps the others out', button => button.on('down', button, () => {}), 0],
  ['so does one on a button that repeats', button => button.on('out', button, () => {}), 0],
])('%s', (what, prepare, clicks) => {
  const send = makeCanvas();
  const held = stage.addChild(new Node().resize(100, 100));
  const button = stage.addChild(new Node().resize(100, 100).moveTo(300, 0));
  const clicked = vi.fn();
  button.on('click', clicked, clicked);
  prepare(held);
  clock.tick(500);
  send('pointerdown', 5);
  if (what.includes('drags')) send('pointermove', 50);
  clock.tick(500);
  send('pointerdown', 350, 2);
  send('pointermove', 6);
  send('pointerup', 350, 2);
  send('pointerup', 6);
  expect(clicked).toHaveBeenCalledTimes(clicks);
  held.destroy();
  button.destroy();
});

test.each<[string, ms: number, lift: number | null, clicks: string[], repeats?: boolean, lateMs?: number]>([
  ['both tap', 60, 6, ['left', 'right']],
  ['both tap, also on buttons that repeat', 60, 6, ['left', 'right'], true],
  ['both tap, also where a busy game hears of them late', 60, 6, ['left', 'right'], false, 1000],
  ['one that rests there has not tapped', 500, 6, ['right']],
  ['nor has one that stays there, perfectly still', 60, null, ['right']],
  ['nor has one that moves on, as in a pinch', 60, 60, ['right']],
])('when a thumb presses before the other one lifts, %s', (_, ms, lift, expected, repeats, lateMs = 0) => {
  const canvas = makeCanvas();
  const send = (type: string, x: number, finger = 1) => canvas(type, x, finger, clock.now - lateMs);
  const clicks: string[] = [];
  const buttons = [0, 300].map(x => stage.addChild(new Node().resize(100, 100).moveTo(x, 0)));
  for (const [i, button] of buttons.entries()) {
    button.on('click', clicks, () => clicks.push(['left', 'right'][i]));
    if (repeats) button.on('out', button, () => {});
  }
  clock.tick(500 + lateMs);
  send('pointerdown', 5);
  clock.tick(ms);
  send('pointerdown', 350, 2);
  if (lift) for (const event of ['pointermove', 'pointerup']) send(event, lift);
  send('pointerup', 350, 2);
  clock.tick(300);
  expect(clicks).toEqual(expected);
  for (const button of buttons) button.destroy();
});

test.each([
  ['a double tap that the game hears late does not count for the window', 100, 0, 0],
  ['three taps in a second count, though the game hears them late', 333, 0, 1],
  ['they also count if the events have a clock of their own', 333, 6e5, 1],
])('%s', (_, afterMs, offset, clicks) => {
  const send = makeCanvas();
  const clicked = vi.fn();
  let window: Node;
  const button = stage.addChild(new Node().resize(100, 100));
  button.on('click', button, () => {
    window = stage.addChild(new Node().resize(100, 100));
    window.on('click', clicked, clicked);
    subjects.set(stage, window, 'plain');
  });
  clock.tick(500);
  const start = clock.now - offset;
  for (const event of ['pointerdown', 'pointerup']) send(event, 5, 1, start);
  // The window has blocked the page for much longer than a double tap takes.
  clock.tick(1500);
  for (const event of ['pointerdown', 'pointerup']) send(event, 5, 1, start + afterMs);
  expect(clicked).toHaveBeenCalledTimes(clicks);
  button.destroy();
  window!.destroy();
});
