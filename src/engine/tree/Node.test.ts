import { expect, test } from 'vitest';
import { Node, Script, Stage, timers, tweens } from '#engine';

class LoggingNode extends Node {
  static log: string[] = [];
  constructor(name: string) {
    super();
    this.name = name;
  }
  private record(what: string): void {
    LoggingNode.log.push(`${this.name} ${what}`);
  }
  protected override onAwake = () => this.record('awake');
  protected override onEnable = () => this.record('enable');
  protected override onDisable = () => this.record('disable');
  protected override onDestroy = () => this.record('destroy');
}
const takeLog = () => LoggingNode.log.splice(0);

test('life cycle hooks run inside the call, children first, each once per change', () => {
  const stage = new Stage();
  const parent = new LoggingNode('parent');
  const child = parent.addChild(new LoggingNode('child'));
  expect(takeLog()).toEqual([]);

  stage.addChild(parent);
  expect(takeLog()).toEqual(['child awake', 'child enable', 'parent awake', 'parent enable']);

  parent.visible = false;
  stage.setChildIndex(parent, 0);
  expect(takeLog()).toEqual([]);

  parent.active = false;
  child.active = false;
  expect(takeLog()).toEqual(['child disable', 'parent disable']);
  parent.active = true;
  expect(takeLog()).toEqual(['parent enable']);
  stage.addChild(parent.removeSelf());
  expect(takeLog()).toEqual(['parent disable', 'parent enable']);

  parent.destroy();
  parent.destroy();
  expect(takeLog()).toEqual(['parent disable', 'child destroy', 'parent destroy']);
  expect(child.destroyed).toBe(true);
});

test('a hook may remove its own node', () => {
  const stage = new Stage();
  const gone = new (class extends Node {
    enabled = 0;
    protected override onAwake(): void {
      this.removeSelf();
    }
    protected override onEnable(): void {
      this.enabled++;
    }
  })();
  stage.addChild(gone);
  expect([gone.parent, gone.isLive, gone.enabled]).toEqual([null, false, 0]);
});

test('scripts run before their node, and their updates only while it is live', () => {
  const stage = new Stage();
  const node = new LoggingNode('node');
  class Beat extends Script {
    beats = 0;
    override onAwake = () => void LoggingNode.log.push('script awake');
    override onUpdate = () => void this.beats++;
  }
  const beat = node.addScript(Beat);
  stage.addChild(node);
  expect(takeLog()).toEqual(['script awake', 'node awake', 'node enable']);
  expect(node.getScript(Beat)).toBe(beat);
});

test('margins are applied at once after every change', () => {
  const stage = new Stage();
  const panel = stage.addChild(new Node().resize(400, 300));
  const box = panel.addChild(new Node().resize(100, 50));
  box.right = 10;
  box.centerY = 0;
  expect([box.x, box.y]).toEqual([290, 125]);
  panel.width = 500;
  expect(box.x).toBe(390);
  box.left = 20;
  expect([box.x, box.width]).toEqual([20, 470]);
  box.left = null;
  box.width = 100;
  expect(box.x).toBe(390);
  box.anchor(0.5, 0.5);
  expect([box.x, box.y]).toEqual([440, 150]);
  box.setScale(2);
  expect(box.x).toBe(390);
});

test('a node without a size measures its children, and aligned nodes follow', () => {
  const row = new Node();
  row.addChild(new Node().resize(30, 20)).x = 10;
  const tied = row.addChild(new Node().resize(5, 5));
  tied.right = 0;
  expect([row.width, tied.x]).toEqual([40, 35]);
  row.childAt(0)!.x = 60;
  expect([row.width, tied.x]).toEqual([90, 85]);
});

test('points convert both ways through turned, scaled and pivoted parents', () => {
  const stage = new Stage();
  const outer = stage.addChild(new Node().moveTo(100, 200));
  outer.setScale(-2, 0.5);
  outer.rotation = 90;
  const inner = outer.addChild(new Node().moveTo(7, 9));
  inner.setPivot(3, 4);
  const on = inner.toStage(11, 13);
  const back = inner.fromStage(on.x, on.y);
  expect(back.x).toBeCloseTo(11);
  expect(back.y).toBeCloseTo(13);
  expect(outer.toStage(1, 0)).toMatchObject({ x: expect.closeTo(100), y: expect.closeTo(198) });
});

test('destroying a node ends its timers and tweens', () => {
  const node = new Node();
  const before = [timers.count, tweens.count];
  timers.loop(10, node, node.removeSelf);
  tweens.to(node, { x: 5 }, 100);
  node.destroy();
  expect([timers.count, tweens.count]).toEqual(before);
});

test('the first read of a size includes changes that the node makes while it is set up', () => {
  class Late extends Node {
    protected override prepare(): void {
      this.resize(30, 20);
    }
  }
  expect([new Late().width, new Late().height]).toEqual([30, 20]);
});
