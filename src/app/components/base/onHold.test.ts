import { expect, test, vi } from 'vitest';
import { clock, Node, Stage, Touch } from '#engine';
import { onHold } from './onHold';

test.each<[string, (touch: Touch) => void, number]>([
  ['rests', () => {}, 1],
  ['trembles', touch => touch.move(60, 50), 1],
  ['moves on within the node', touch => touch.move(61, 50), 0],
  ['lifts', touch => touch.up(50, 50), 0],
])('a finger that %s holds a node, or not', (_, act, times) => {
  const stage = new Stage();
  const touch = new Touch(stage);
  const held = vi.fn();
  onHold(stage.addChild(new Node()).resize(121, 121), held);
  touch.down(50, 50);
  act(touch);
  clock.tick(750);
  expect(held).toHaveBeenCalledTimes(times);
});
