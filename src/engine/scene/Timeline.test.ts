import { expect, test } from 'vitest';
import type { SceneNode } from '#formats/scene';
import { clock } from '../time';
import { Node } from '../tree/Node';
import { Stage } from '../tree/Stage';
import { buildNode } from './build';
import { classes } from './classes';
import type { Timeline } from './Timeline';
import { type Keys, valueAt } from './timelineKeys';

const PANEL: SceneNode = {
  type: 'Node',
  timelines: {
    ani1: {
      length: 200,
      tracks: [
        {
          node: 'box',
          property: 'x',
          keys: [
            [0, 0],
            [100, 50],
            [200, 90],
          ],
        },
        { node: '', property: 'alpha', keys: [[100, 0.5]] },
      ],
    },
  },
  children: [{ type: 'Node', name: 'box' }],
};

function build() {
  classes.add('Node', Node);
  const root = new Node() as Node & { ani1: Timeline; box: Node };
  new Stage().addChild(root).addChild(buildNode(PANEL, root));
  const ends: number[] = [];
  root.ani1.on('end', null, () => ends.push(Math.round(clock.now)));
  return { ...root, root, ends, from: Math.round(clock.now) };
}

test('a timeline stops at its last keyframes and ends once; a loop reports each pass', () => {
  const { root, ani1, box, ends, from } = build();
  ani1.play();
  clock.tick(50);
  expect([box.x, root.childAt(0)!.alpha]).toEqual([expect.closeTo(25), 0.5]);
  clock.tick(500);
  expect([box.x, ends, ani1.playing]).toEqual([90, [from + 200], false]);

  ani1.play(0, true);
  clock.tick(250);
  expect([box.x, ends.length]).toEqual([expect.closeTo(25), 2]);
  ani1.stop();
  ani1.stop();
  clock.tick(100);
  expect([box.x, ends.length]).toEqual([expect.closeTo(25), 3]);
});

test('it pauses while its node is off the stage, and ends with it', () => {
  const { root, ani1, box, ends } = build();
  ani1.play();
  root.active = false;
  clock.tick(500);
  expect([box.x, ends]).toEqual([0, []]);
  root.active = true;
  clock.tick(100);
  expect(box.x).toBeCloseTo(50);
  root.destroy();
  clock.tick(500);
  expect([ends, ani1.playing]).toEqual([[], false]);
});

test.each<[string, Keys, number, unknown]>([
  ['before the first key', [[100, 7]], 0, 7],
  [
    'an easing leads to its key',
    [
      [0, 0],
      [100, 1, 'quad.out'],
    ],
    50,
    0.75,
  ],
  [
    'colours mix channel by channel',
    [
      [0, '#ff0000'],
      [100, '#0000ff'],
    ],
    50,
    '#800080',
  ],
  [
    'texts hold until the next',
    [
      [0, 'a.png'],
      [100, 'b.png'],
    ],
    99,
    'a.png',
  ],
])('%s', (_, keys, ms, value) => {
  expect(valueAt(keys, ms)).toEqual(value);
});
