import { expect, test } from 'vitest';
import { clock, Node, Stage, Touch } from '#engine';
import { Carousel } from './Carousel';

/** The first of three platforms stands in front; the finger presses the one at the left. */
test.each([
  ['a tap that trembles chooses the platform', 15, [1]],
  ['a short drag turns back', 40, []],
  ['a longer one moves on by a platform', 150, [1]],
])('%s', (_, distance, expected) => {
  const stage = new Stage();
  const touch = new Touch(stage);
  const ring = stage.addChild(new Node().resize(450, 200).moveTo(150, 500));
  for (let i = 0; i < 3; i++) ring.addChild(new Node().resize(100, 100)).anchor(0.5, 0.5);
  const chosen: number[] = [];
  const carousel = new Carousel(ring, stage, { canChoose: () => true, onChosen: index => chosen.push(index) });
  carousel.jumpTo(0);
  const { x: at } = carousel.items[1];
  const { x, y } = carousel.items[1].toStage(50, 50);
  touch.down(x, y);
  touch.move(x + 5, y);
  // It follows the finger at once.
  expect(carousel.items[1].x).not.toBe(at);
  touch.move(x + distance, y);
  touch.up(x + distance, y);
  clock.tick(1000);
  expect(chosen).toEqual(expected);
});
