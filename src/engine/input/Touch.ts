import { layouts } from '../time';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { type Axis, DragPriority, drags } from './drags';
import { Gesture } from './Gesture';
import { hit, hookOf, listens } from './hit';
import { hitOrNear } from './near';
import { Pointer, type PointerEvent } from './Pointer';
import { stageListeners } from './stageListeners';
import { pressTime } from './subjects';
import { PAUSE_MS, TapRule } from './TapRule';

const STAGE_HOOKS = { down: 'onStageDown', move: 'onStageMove', up: 'onStageUp' } as const;

/** For buttons whose action takes time: whether it is under way. Meanwhile taps on them do nothing. */
export const pending = new WeakMap<Node, () => boolean>();

/**
 * Turns one finger, or the mouse, into events of the tree. The host feeds it between two steps, in stage coordinates.
 */
export class Touch {
  /** Where the pointer was last, on the stage. */
  x = 0;
  y = 0;
  /**
   * Counts moves and wheel turns: what they drag is drawn even between two steps. What a press or a release changes is
   * drawn after the next step. Earlier, a window could be gone before the one that takes its place has opened.
   */
  moves = 0;
  /** Gets each click once, after all handlers, with the nearest node that listens for clicks, else the stage. */
  onClick: ((listener: Node, pointer: Pointer) => void) | null = null;

  #gesture: Gesture | null = null;
  /** What lies under the pointer, from the node that is hit up to the stage. */
  #over: readonly Node[] = [];
  readonly #rule: TapRule;

  constructor(private readonly stage: Stage) {
    this.#rule = new TapRule(stage);
  }

  /** Whether the finger drags something or holds a button that repeats. */
  get isBusy(): boolean {
    return this.#gesture?.isBusy ?? false;
  }

  /** Whether the finger had just pressed something by then, and may be about to lift. */
  mayTapAt(time: number): boolean {
    const press = this.#gesture;
    return press !== null && !press.hasMoved && time < press.time + PAUSE_MS;
  }

  /** `at` is when the finger touched, if the host tells: a busy game hears of it late. */
  down(x: number, y: number, at = pressTime()): void {
    // Another finger has come, or the browser has lost the end of a press.
    if (this.#gesture) this.leave();
    const place = { x, y };
    const path = this.#meet(x, y, place);
    const under = pathFrom(hit(this.stage, place) ?? this.stage);
    const press = new Gesture(path, under, place, this.#rule.begin(path[0], place, at), at);
    this.#gesture = press;
    if (press.counts) this.#dispatch('down', path);
  }

  move(x: number, y: number): void {
    this.moves++;
    this.#gesture?.move({ x, y });
    this.#dispatch('move', this.#meet(x, y));
  }

  up(x: number, y: number): void {
    const press = this.#gesture;
    if (!press) return;
    const path = this.#meet(x, y);
    this.#gesture = null;
    this.#over = [];
    press.end();
    if (!press.counts) return;
    const shared = path.slice(path.findIndex(node => press.path.includes(node)));
    if (press.scrolled) this.#rule.endScroll();
    const isClick = !press.scrolled && this.#rule.end(shared[0]);
    this.#dispatch('up', path, press);
    if (isClick && shared[0].isLive && !shared.some(node => pending.get(node)?.())) this.#click(shared, press);
  }

  /** The pointer left the stage, or the browser cancelled it. */
  leave(): void {
    const press = this.#gesture;
    press?.end();
    this.#gesture = null;
    const left = this.#over.length ? this.#over : [this.stage];
    this.#over = [];
    this.#dispatch('out', left, press);
  }

  /** A turn of the mouse wheel moves what lies under the mouse, also what can only move sideways. */
  wheel(dx: number, dy: number): void {
    if (this.#gesture) return;
    this.moves++;
    const under = this.#meet(this.x, this.y).flatMap(node => drags.get(node) ?? []);
    const turn = (axis: Axis, distance: number): boolean => {
      const drag = distance ? under.find(each => each.wish(axis) === DragPriority.Move) : undefined;
      drag?.push(axis, distance);
      return drag !== undefined;
    };
    if (!turn('y', dy)) turn('x', dx || dy);
  }

  /**
   * Moves the pointer and sends `out` to the nodes that it left. A dragged node keeps the pointer, and so does what a finger
   * has pressed that only trembles.
   */
  #meet(x: number, y: number, pressedAt = this.#gesture?.pressedAt({ x, y })): readonly Node[] {
    this.x = x;
    this.y = y;
    // An answer that came since the last step has changed lists, whose cells would still offer what it has settled.
    layouts.step();
    const dragged = this.#gesture?.dragged;
    const found = pressedAt ? hitOrNear(this.stage, pressedAt) : hit(this.stage, { x, y });
    const path = pathFrom(dragged?.isLive ? dragged : (found ?? this.stage));
    const left = this.#over.filter(node => !path.includes(node));
    this.#over = path;
    if (left.length) this.#dispatch('out', left);
    return path;
  }

  #click(path: readonly Node[], press: Gesture): void {
    const listener = path.find(node => listens(node, 'click')) ?? this.stage;
    const pointer = this.#dispatch('click', path, press);
    this.onClick?.(listener, pointer);
  }

  /** Bubbles an event along a path, skipping nodes that a handler removed from the stage. */
  #dispatch(type: PointerEvent, path: readonly Node[], press = this.#gesture): Pointer {
    const pointer = new Pointer(type, path[0], this.x, this.y, press?.hasMoved, press?.start);
    for (const node of path) {
      if (!node.isLive) continue;
      pointer.currentTarget = node;
      for (const script of [...node.scripts]) if (!script.destroyed) hookOf(script, type)?.call(script, pointer);
      node.emit(type, pointer);
      if (pointer.stopped) return pointer;
    }
    if (type in STAGE_HOOKS) this.#notifyStageHooks(pointer, STAGE_HOOKS[type as keyof typeof STAGE_HOOKS]);
    return pointer;
  }

  /** Passes an event that reached the stage to the scripts that listen there. */
  #notifyStageHooks(pointer: Pointer, hook: (typeof STAGE_HOOKS)[keyof typeof STAGE_HOOKS]): void {
    for (const script of [...stageListeners]) {
      const hears = script.listensToStage && stageListeners.has(script) && this.stage.contains(script.owner as Node);
      if (hears) script[hook]?.(pointer);
    }
  }
}

/** A node and its parents, up to the stage. */
function pathFrom(node: Node): readonly Node[] {
  const path = [node];
  for (let { parent } = node; parent; { parent } = parent) path.push(parent);
  return path;
}
