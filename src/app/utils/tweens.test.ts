import { expect, test } from 'vitest';
import { AEase } from '#core/utils/AEase';
import { ATween } from '#core/utils/ATween';
import { ATweenAction } from '#core/utils/ATweenAction';
import { clock, Node, tweens } from '#engine';
import { ShockUtils } from './ShockUtils';

test('a tween chain runs step by step, including sets and calls', () => {
  const box = new Node();
  const times: number[] = [];
  const from = clock.now;
  const note = () => times.push(Math.round(clock.now - from));
  const chain = ATween.get(box).set({ visible: false }).to({ x: 300 }, 300).call(null, note);
  chain.wait(200).set({ visible: true }).call(null, note).to({ x: 0 }, 300).call(null, note);
  expect(box.visible).toBe(false);
  clock.tick(400);
  expect([box.x, box.visible]).toEqual([300, false]);
  clock.tick(250);
  expect([box.x, box.visible]).toEqual([expect.closeTo(150), true]);
  clock.tick(250);
  expect([box.x, times]).toEqual([0, [300, 500, 800]]);
});

test('a step of a chain makes one call, the last one that it was given', () => {
  const calls: string[] = [];
  const note = (name: string) => calls.push(name);
  const chain = ATween.get(new Node()).call(null, note, ['before any step']);
  chain.wait(100).call(null, note, ['replaced']).call(null, note, ['first']).wait(100).call(null, note, ['second']);
  clock.tick(500);
  expect(calls).toEqual(['first', 'second']);
});

test("a frame action repeats at its speed, from the object's position", () => {
  const icon = new Node().moveTo(10, 100);
  let passes = 0;
  const count = () => passes++;
  const action = ATweenAction.get(icon).next(80).offsetToY(20).scaleTo(50).call(null, count);
  action.next(80).orderTo(10, 100).speed(2).play(2);
  clock.tick(50);
  expect([icon.scaleX, icon.y]).toEqual([0.5, expect.closeTo(85)]);
  clock.tick(500);
  expect([passes, icon.x, icon.y]).toEqual([2, 10, 100]);
  action.play(0);
  clock.tick(900);
  expect(passes).toBeGreaterThan(10);
  action.clear();
  const before = passes;
  clock.tick(500);
  expect(passes).toBe(before);
});

test('an endless action without duration ends at once', () => {
  const icon = new Node();
  ATweenAction.get(icon).next(0).rotateTo(20).play(0);
  expect([icon.rotation, tweens.has(icon)]).toEqual([20, false]);
});

test('a shake returns to the start position, runs once at a time, and ends with its target', () => {
  const box = new Node().moveTo(100, 50);
  let ends = 0;
  const seen = new Set<number>();
  ShockUtils.registerShock(box, ShockUtils.shock1_1, 3, () => ends++);
  ShockUtils.registerShock(box, ShockUtils.shock3_1, 1, () => ends++);
  for (let frame = 0; frame < 18; frame++) {
    clock.tick(1000 / 60);
    seen.add(box.x);
  }
  expect([...seen, ends]).toEqual([112, 94, 106, 0]);
  clock.tick(1000 / 60);
  expect([box.x, box.y, ends]).toEqual([100, 50, 1]);

  ShockUtils.registerShock(box, ShockUtils.shock1_1, 1, () => ends++);
  clock.tick(50);
  box.destroy();
  clock.tick(1000);
  expect([box.x, ends]).toEqual([104, 1]);
});

test('the ease overshoots its end by 1/27', () => {
  expect([AEase.backOut(0, 5, 27, 300), AEase.backOut(200, 5, 27, 300), AEase.backOut(300, 5, 27, 300)]).toEqual(
    [5, 33, 32].map(value => expect.closeTo(value)),
  );
});
