import { beforeEach, expect, test, vi } from 'vitest';
import type { NotificationName } from '#core/notifications';
import { classes, files, Stage } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { R } from '../R';
import { AComponent } from './AComponent';
import { ItemBox } from './ItemBox';

const A = EEvent.Bag_UpdateProp;
const B = EEvent.Bag_SubProp;
const C = EEvent.Bag_UpdateEquip;
const SCENE = { type: 'Part', props: { width: 80, height: 40 } };

class Part extends AComponent {
  readonly calls: string[] = [];
  override getObservers(): NotificationName[] {
    return [A, B];
  }
  override handleMessage(name: string): void {
    this.calls.push(name);
  }
  protected override onCreate(): void {
    this.calls.push('created');
    R.notifyView(A);
  }
  override toDestroy(): void {
    this.calls.push(`end of ${this.name}`);
  }
}

let stage: Stage;
beforeEach(() => {
  stage = new Stage();
});

test.each([
  ['built, then shown', true],
  ['shown, then built', false],
])('a component is set up once, when it is %s', (_, isBuiltFirst) => {
  const part = new Part();
  part.anchor2X = 0.5;
  part.addObserver(C);
  R.notifyView(C);
  if (isBuiltFirst) part.createView(SCENE);
  stage.addChild(part);
  if (!isBuiltFirst) part.createView(SCENE);
  part.doCreate();
  part.anchor2Y = 0.25;
  stage.removeChild(part);
  stage.addChild(part);
  expect([part.calls, part.pivotX, part.pivotY]).toEqual([[C, 'created', A], 40, 10]);
});

test('set-up has run when `addChild` returns, children first', () => {
  const order: string[] = [];
  class Inner extends AComponent {
    protected override onCreate(): void {
      order.push('inner');
    }
  }
  class Outer extends AComponent {
    declare inner: Inner;
    protected override onCreate(): void {
      order.push(`outer with ${this.inner.name}`);
    }
  }
  classes.add('Inner', Inner, 'inner.scene');
  classes.add('Outer', Outer, 'outer.scene');
  const children = [{ type: 'Inner', name: 'inner' }];
  files.addScenes({ 'inner.scene': { type: 'Inner' }, 'outer.scene': { type: 'Outer', children } });
  stage.addChild(new Outer());
  expect(order).toEqual(['inner', 'outer with inner']);
});

test('a destroyed component stops observing, and other observers stay', () => {
  const one = new Part();
  const other = new Part();
  for (const part of [one, other]) stage.addChild(part).createView(SCENE);
  one.addObserver(B);
  R.notifyView(B);
  one.destroyAll();
  R.notifyView(B);
  expect(one.calls.filter(word => word === B).length).toBe(2);
  expect(other.calls.filter(word => word === B).length).toBe(2);

  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  one.destroyAll();
  expect(error).toHaveBeenCalledWith('此对象重复释放了', one);
  error.mockRestore();
});

test('children are destroyed before their parent', () => {
  const outer = new Part();
  const inner = new Part();
  outer.name = 'outer';
  inner.name = 'inner';
  outer.addChild(inner);
  stage.addChild(outer);
  const order: string[] = [];
  for (const part of [outer, inner]) part.toDestroy = () => order.push(part.name);
  outer.destroyAll();
  expect([order, inner.$isClosed]).toEqual([['inner', 'outer'], true]);
});

test('a cell shows the item set before it was on the stage, and every later one', () => {
  class Cell extends ItemBox<number> {
    readonly shown: unknown[] = [];
    protected override dataChanged(): void {
      this.shown.push(this.itemData);
    }
  }
  const filled = new Cell();
  const empty = new Cell();
  filled.updateCell(7);
  empty.updateCell(0);
  for (const cell of [filled, empty]) {
    cell.createView(SCENE);
    stage.addChild(cell).updateCell(0);
  }
  expect([filled.shown, empty.shown]).toEqual([[7, 0], [0]]);
});
