import { _R } from '#core/observer/_R';
import { call, Handler, type List, later, type Method, type Node, timers } from '#engine';

/** Shortcuts to the engine. The game has them as `ATools`. */
export const _ATools = {
  /** A callback that runs once, unless asked otherwise. */
  handler: (caller: unknown, method: Method, args: readonly unknown[] = [], once = true): Handler =>
    new Handler(caller, method, args, once),
  /** A callback that may run again and again. */
  handler2: (caller: unknown, method: Method, args: readonly unknown[] = []): Handler =>
    new Handler(caller, method, args, false),

  /** Runs a method at the end of this step, or of a later one. */
  callLater(caller: object, method: Method, steps = 2, args: readonly unknown[] = []): void {
    if (steps > 1) later.call(caller, () => _ATools.callLater(caller, method, steps - 1, args));
    else later.call(caller, method, args);
  },

  /** Runs a method again and again, and for the first time at once. */
  loop(ms: number, caller: object, method: Method, args: readonly unknown[] = [], runNow = true): void {
    timers.loop(ms, caller, method, args);
    if (runNow) call(method, caller, args);
  },

  /** Shows other items in a list, if there is one, without moving it. */
  setListData: (list: List | null | undefined, items: unknown[]): void => list?.update(items),

  setScreenSize(node: Node): void {
    const { width, height } = _R.app.stage;
    node.resize(width, height);
  },

  setAnchorCenter: (node: Node): void => node.anchor(0.5, 0.5),
  setAnchorHead: (node: Node): void => node.anchor(0.5, 0),
  setAnchorFoot: (node: Node): void => node.anchor(0.5, 1),
  setAnchorZero: (node: Node): void => node.anchor(0, 0),

  getZero: () => ({ x: 0, y: 0, z: 0 }),
  getTimer: (): number => Date.now(),

  /** Makes all named nodes below a node its fields. Of several with one name the last holds. */
  setVar2Name(node: Node, root = node): void {
    for (const child of node.children) {
      if (child.name) Object.assign(root, { [child.name]: child });
      _ATools.setVar2Name(child, root);
    }
  },

  /** Puts a node into the place of another, in front of its siblings. */
  repNode(old: Node, node: Node): void {
    old.parent?.addChild(node.resize(old.width, old.height).moveTo(old.x, old.y));
    old.removeSelf();
  },
};
