import { expect, test } from 'vitest';
import { Column, clock, Node, Row, STEP, Stage, tweens } from '#engine';

/** A row of three boxes 10, 20 and 30 wide and high. */
function rowOf(): { row: Row; boxes: Node[]; places: () => number[] } {
  const row = new Stage().addChild(new Row());
  row.gap = 5;
  const boxes = [10, 20, 30].map(size => row.addChild(new Node().resize(size, size)));
  return { row, boxes, places: () => [...boxes.map(box => box.x), row.width, row.height] };
}

test.each<[string, (boxes: Node[], row: Row) => void, number[]]>([
  ['as they come', () => {}, [0, 15, 40, 70, 30]],
  ['overlapping', (_, row) => (row.gap = -5), [0, 5, 20, 50, 30]],
  ['a hidden child gives up its place', ([, middle]) => (middle.visible = false), [0, 15, 15, 45, 30]],
  ['an inactive one too', ([first]) => (first.active = false), [0, 0, 25, 55, 30]],
  ['one that grew pushes the next', ([first]) => (first.width = 50), [0, 55, 80, 110, 30]],
  ['scale counts', ([first]) => first.setScale(2), [0, 25, 50, 80, 30]],
  ['a mirrored one with a pivot stands in its place', ([, middle]) => mirror(middle), [0, 30, 40, 70, 30]],
  ['one that got a pivot stays where it was', ([first]) => first.anchor(0.5, 0), [5, 15, 40, 70, 30]],
  ['removed', ([, , last]) => last.removeSelf(), [0, 15, 40, 35, 20]],
  ['in another order', ([first], row) => row.setChildIndex(first, 2), [60, 0, 25, 70, 30]],
])('a row stacks its children: %s', (_, change, expected) => {
  const { row, boxes, places } = rowOf();
  change(boxes, row);
  expect(places()).toEqual(expected);
});

function mirror(node: Node): void {
  node.anchor(0.25, 0);
  node.setScale(-1, 1);
}

test.each([
  ['start', null, [0, 0, 0]],
  ['center', null, [10, 5, 0]],
  ['end', null, [20, 10, 0]],
  ['center', 100, [45, 40, 35]],
] as const)('children stand at the %s of the box (%s high)', (align, height, expected) => {
  const { row, boxes } = rowOf();
  row.align = align;
  if (height) row.height = height;
  expect(boxes.map(box => box.y)).toEqual(expected);
  expect(row.height).toBe(height ?? 30);
});

test('a column reports its size, and nodes aligned to it follow at once', () => {
  const frame = new Stage().addChild(new Node());
  const column = frame.addChild(new Column());
  const line = frame.addChild(new Node().resize(10, 1));
  line.bottom = 0;
  const sizes: number[] = [];
  column.on('resize', sizes, () => sizes.push(column.height));
  const text = column.addChild(new Node().resize(100, 40));
  column.addChild(new Node().resize(100, 60));
  text.height = 50;
  expect(sizes).toEqual([40, 100, 110]);
  expect([frame.height, line.y]).toEqual([110, 109]);
});

test('a moved or pressed child does not disturb the others', () => {
  const { boxes, places } = rowOf();
  const [first] = boxes;
  tweens.to(first, { x: -200 }, STEP * 2);
  first.zoom = 0.9;
  clock.tick(STEP);
  expect(places().slice(0, 3)).toEqual([-100, 15, 40]);
});
