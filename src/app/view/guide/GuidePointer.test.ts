import { expect, test } from 'vitest';
import { clock, Node, Panel, type Skeleton } from '#engine';
import { stage, touch } from '../../../../tests/stage';
import { GuideFinger } from './GuideFinger';
import { GuidePointer } from './GuidePointer';

/** A panel with a button in it, and a finger that slips upward on the button. */
const panel = stage.addChild(new Panel());
panel.resize(300, 400);
const button = panel.addChild(new Node().resize(200, 100).moveTo(50, 200));
panel.addChild(new Node().resize(300, 2000));
const LOOK = { isDark: true, hasFinger: true };

function slip(): number {
  touch.down(150, 290);
  touch.move(150, 270);
  touch.move(150, 240);
  clock.tick(300);
  touch.up(150, 240);
  const moved = panel.scrollBar.value;
  panel.scrollBar.value = 0;
  return moved;
}

test('only a forced guide holds the list around its target, and gives it back', () => {
  const pointer = stage.addChild(new GuidePointer(new GuideFinger()));
  const moves = [true, false].map(isForced => {
    pointer.point({ target: { node: button, scale: 1 }, isForced, ...LOOK });
    const moved = slip();
    pointer.rest();
    return [moved > 0, slip() > 0];
  });
  expect(moves).toEqual([
    [false, true],
    [true, true],
  ]);
});

test('a swipe is shown from its start each time, and not from where the last one was hidden', () => {
  const finger = stage.addChild(new GuideFinger());
  finger.point({ x: 0, y: 0 }, true);
  const hand = finger.childAt(0) as Skeleton;
  const played = [hand.isPlaying];
  finger.rest();
  expect([...played, hand.isPlaying]).toEqual([true, false]);
});
