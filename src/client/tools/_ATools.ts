import { _R } from '#core/observer/_R';
import { Handler, type List, later, type Method, type Node, timers } from '#engine';

/** Engine shortcuts for the launcher's views. */
export const _ATools = {
  handler: (caller: object, method: Method, args: unknown[] = [], once = true): Handler =>
    new Handler(caller, method, args, once),
  /** May run any number of times. */
  handler2: (caller: object, method: Method, args: unknown[] = []): Handler => new Handler(caller, method, args, false),

  /** Runs the method at the end of the given frame, the present one being the first. */
  callLater(caller: object, method: Method, frames = 2, args: unknown[] = []): void {
    // A new closure each time: deferred calls with the same owner and method would replace each other.
    if (frames > 1) later.call(caller, () => _ATools.callLater(caller, method, frames - 1, args));
    else later.call(caller, method, args);
  },

  loop(ms: number, caller: object, method: Method, args: unknown[] = [], runNow = true): void {
    timers.loop(ms, caller, method, args);
    if (runNow) method.apply(caller, args as never[]);
  },

  /** Keeps the scroll position when the items are set again. */
  setListData(list: List, items: unknown[]): void {
    if (list.array.length) list.update(items);
    else list.array = items;
  },

  setScreenSize(node: Node): void {
    const { width, height } = _R.app.stage;
    node.resize(width, height);
  },

  setAnchorCenter: (node: Node): void => node.anchor(0.5, 0.5),
  setAnchorHead: (node: Node): void => node.anchor(0.5, 0),
  setAnchorFoot: (node: Node): void => node.anchor(0.5, 1),
  setAnchorZero: (node: Node): void => node.anchor(0, 0),

  getZero: (): { x: number; y: number; z: number } => ({ x: 0, y: 0, z: 0 }),
  getTimer: (): number => Date.now(),

  /** Makes every named descendant a property of the node. Of equal names the last wins. */
  setVar2Name(node: Node): void {
    const take = (below: Node): void => {
      for (const child of below.children) {
        if (child.name) (node as unknown as Record<string, Node>)[child.name] = child;
        take(child);
      }
    };
    take(node);
  },

  /** Replaces a node, keeping its position, size and parent. */
  repNode<T extends Node>(old: Node, by: T): T {
    by.moveTo(old.x, old.y).resize(old.width, old.height);
    old.parent?.addChild(by);
    old.removeSelf();
    return by;
  },
};
