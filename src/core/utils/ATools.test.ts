import { expect, test } from 'vitest';
import { clock, Node, Stage } from '#engine';
import { _R } from '../observer/_R';
import { ATools } from './ATools';

const FRAME = 1000 / 60;

test('a deferred call runs at the end of the step that was asked for', () => {
  const ran: string[] = [];
  const run = (name: string) => void ran.push(name);
  const seen = [1, 2, 3].map(steps => {
    ATools.callLater({}, run, steps, [`after ${steps}`]);
    return steps;
  });
  for (const steps of seen) {
    clock.tick(FRAME);
    expect(ran).toHaveLength(steps);
  }
});

test('a loop begins at once, unless asked otherwise', () => {
  let runs = 0;
  const owner = new Node();
  const run = () => runs++;
  ATools.loop(1000, owner, run);
  expect(runs).toBe(1);
  clock.tick(1000);
  ATools.loop(1000, owner, run, [], false);
  expect(runs).toBe(2);
  owner.destroy();
});

test('a node takes the place of another, and its parts become its fields', () => {
  const stage = new Stage();
  _R.startup(stage);
  const [old, label] = [new Node().resize(30, 20).moveTo(5, 6), Object.assign(new Node(), { name: 'lbl_name' })];
  const node = new Node();
  node.addChild(new Node()).addChild(label);
  stage.addChild(old);
  ATools.repNode(old, node);
  ATools.setVar2Name(node);
  ATools.setAnchorFoot(node);
  expect([stage.children.includes(old), node.parent, node.x, node.pivotX, node.pivotY]).toEqual([
    false,
    stage,
    5,
    15,
    20,
  ]);
  expect((node as Node & { lbl_name?: Node }).lbl_name).toBe(label);
  ATools.setScreenSize(node);
  expect([node.width, node.height]).toEqual([stage.width, stage.height]);
});
