import { beforeEach, expect, test } from 'vitest';
import { List, Node, Panel, Stage, Touch } from '#engine';

let stage: Stage;
let touch: Touch;
let taps: string[];

beforeEach(() => {
  stage = new Stage();
  touch = new Touch(stage);
  taps = [];
});

function button(name: string, parent: Node, x: number, y: number, width: number, height: number): Node {
  const made = parent.addChild(new Node().moveTo(x, y).resize(width, height));
  return made.on('click', taps, () => taps.push(name));
}
function ground(parent: Node): Node {
  const made = parent.addChild(new Node().resize(700, 700));
  made.mouseEnabled = true;
  return made;
}
function rows(makeRow = () => new Node()): List {
  const list = stage.addChild(new List()).resize(600, 400) as List;
  list.cell = () => {
    const cell = makeRow().resize(600, 200);
    button('help', cell, 100, 100, 40, 40);
    return cell;
  };
  list.array = [1, 2];
  return list;
}
const panel = (height: number) => stage.addChild(new Panel()).resize(300, height);
const off = (node: Node) => Object.assign(node, { mouseEnabled: false });
const help = (parent: Node = stage) => button('help', parent, 100, 100, 40, 40);

/** The button "help" reaches from 100 to 140. */
test.each<[string, () => unknown, [x: number, y: number], string[]]>([
  ['a press beside a small button', () => help(), [90, 130], ['help']],
  ['the same on a background that only blocks', () => help(ground(stage)), [145, 145], ['help']],
  ['one further away', () => help(), [75, 120], []],
  ['beside a large one', () => button('large', stage, 100, 100, 80, 80), [95, 120], []],
  ['above a wide and low one', () => button('wide', stage, 100, 100, 300, 40), [350, 90], ['wide']],
  ['at its end', () => button('wide', stage, 100, 100, 300, 40), [85, 110], ['wide']],
  ['between two', () => [help(), button('next', stage, 154, 100, 40, 40)], [146, 120], ['help']],
  ['nearer to a large one', () => [help(), button('large', stage, 160, 100, 80, 80)], [152, 120], []],
  [
    'in a list, nearer to one that floats above it',
    () => [help(panel(300)), button('floating', stage, 155, 100, 40, 40)],
    [150, 120],
    ['floating'],
  ],
  ['nearer to one that is switched off', () => [help(), off(button('off', stage, 160, 100, 40, 40))], [152, 120], []],
  [
    'on something with an action of its own',
    () => help(button('window', stage, 0, 0, 400, 400)),
    [90, 120],
    ['window'],
  ],
  ['on a button that is switched off', () => [help(), off(button('off', stage, 50, 100, 45, 40))], [92, 120], []],
  ['where a window covers the button', () => [help(), ground(stage)], [90, 120], []],
  ['below a list that shows the button', () => help(panel(145)), [120, 150], ['help']],
  ['below a list that shows half of it', () => help(panel(120)), [120, 144], []],
  [
    'at the edge of a window over a large one',
    () => [button('mask', stage, 0, 0, 750, 999), ground(stage)],
    [695, 99],
    [],
  ],
  ['on a row that does nothing', () => rows(), [90, 120], ['help']],
  ['on a row with an action of its own', () => rows(() => button('row', stage, 0, 0, 0, 0)), [90, 120], ['row']],
  ['on a row that does something', () => rows().on('tap', taps, () => taps.push('row')), [90, 120], ['row']],
])('%s', (_, build, [x, y], expected) => {
  build();
  touch.down(x, y);
  touch.move(x + 1, y);
  touch.up(x, y);
  expect(taps).toEqual(expected);
});

test.each<[string, () => unknown, from: number, to: number, string[]]>([
  ['slips off it', () => {}, 139, 145, ['help']],
  ['leaves it', () => {}, 90, 60, []],
  ['slips onto another one', () => button('next', stage, 150, 100, 40, 40), 142, 151, ['help']],
  ['finds it covered', () => ground(stage), 90, 90, []],
  ['finds it switched off', () => off(stage.childAt(0)!), 90, 90, []],
])('a press on a small button or beside it, by a finger that then %s', (_, change, from, to, expected) => {
  help();
  touch.down(from, 120);
  change();
  touch.up(to, 120);
  expect(taps).toEqual(expected);
});

test('a panel scrolls from beside a button that floats above it, whose press ends', () => {
  const panel = stage.addChild(new Panel()).resize(300, 300) as Panel;
  panel.addChild(new Node().resize(300, 900));
  help().on('out', taps, () => taps.push('out'));
  touch.down(90, 120);
  touch.move(90, 60);
  touch.up(90, 60);
  expect([panel.scrollBar.value, taps]).toEqual([40, ['out']]);
});
