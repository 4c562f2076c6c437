import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { type Axis, DragPriority, drags } from './drags';
import { Gesture } from './Gesture';
import { hit, hookOf, listens } from './hit';
import { Pointer, type PointerEvent } from './Pointer';
import { stageListeners } from './stageListeners';
import { pressTime } from './subjects';

/** The second tap of a double tap begins sooner than this after the first one. Three taps a second are slower. */
const DOUBLE_TAP_MS = 310;

const STAGE_HOOKS = { down: 'onStageDown', move: 'onStageMove', up: 'onStageUp' } as const;

/**
 * Turns one finger, or the mouse, into events of the tree. The host feeds it between two steps, in stage coordinates.
 */
export class Touch {
  /** Where the pointer was last, on the stage. */
  x = 0;
  y = 0;
  /** Gets each click once, after all handlers, with the nearest node that listens for clicks, else the stage. */
  onClick: ((listener: Node, pointer: Pointer) => void) | null = null;

  #gesture: Gesture | null = null;
  /** What lies under the pointer, from the node that is hit up to the stage. */
  #over: readonly Node[] = [];
  /** Since the player last paused: the latest tap that counted, or else the first press. */
  #latest: Gesture | null = null;
  /** When the latest press began, also one that did not count. */
  #pressedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly stage: Stage) {}

  /** Whether the finger drags something or holds a button that repeats. */
  get isBusy(): boolean {
    return this.#gesture?.isBusy ?? false;
  }

  /** `at` is when the finger touched, if the host tells: a busy game hears of it late. */
  down(x: number, y: number, at = pressTime()): void {
    // Another finger has come, or the browser has lost the end of a press.
    if (this.#gesture) this.leave();
    if (at >= this.#pressedAt + DOUBLE_TAP_MS) this.#latest = null;
    this.#pressedAt = at;
    const press = new Gesture(this.#meet(x, y), { x, y }, at);
    this.#gesture = press;
    press.isMeant = this.#isMeant(press);
    if (press.isMeant) this.#dispatch('down', press.path);
    else if (!this.#latest) this.#latest = press;
  }

  /** A press is meant for what the player had noticed when it began, or when the one before it in a double tap began. */
  #isMeant(press: Gesture): boolean {
    const { stage } = this;
    const [node] = press.path;
    const before = this.#latest;
    if (!before || press.since >= before.since + stage.seriesMs) return stage.isNoticed(node, press.since);
    return stage.isNoticed(node, before.since) && !press.hitsReplacementOf(before);
  }

  move(x: number, y: number): void {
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
    if (!press.isMeant) return;
    const shared = path.slice(path.findIndex(node => press.path.includes(node)));
    const isClick = !press.scrolled && this.stage.isNoticed(shared[0], press.since);
    // What a long press has brought comes as late as that.
    if (pressTime() >= press.since + DOUBLE_TAP_MS) this.#pressedAt = press.since = pressTime();
    // Whoever taps one reward after the other away is ready for more.
    if (!press.scrolled && (this.stage.seriesMs || !this.#latest)) this.#latest = press;
    this.#dispatch('up', path);
    if (isClick && shared[0].isLive) this.#click(shared);
  }

  /** The pointer left the stage, or the browser cancelled it. */
  leave(): void {
    this.#gesture?.end();
    this.#gesture = null;
    const left = this.#over.length ? this.#over : [this.stage];
    this.#over = [];
    this.#dispatch('out', left);
  }

  /** A turn of the mouse wheel moves what lies under the mouse, also what can only move sideways. */
  wheel(dx: number, dy: number): void {
    if (this.#gesture) return;
    const under = this.#meet(this.x, this.y).flatMap(node => drags.get(node) ?? []);
    const turn = (axis: Axis, distance: number): boolean => {
      const drag = distance ? under.find(each => each.wish(axis) === DragPriority.Move) : undefined;
      drag?.push(axis, distance);
      return drag !== undefined;
    };
    if (!turn('y', dy)) turn('x', dx || dy);
  }

  /** Moves the pointer and sends `out` to the nodes that it left. A dragged node keeps the pointer captured. */
  #meet(x: number, y: number): readonly Node[] {
    this.x = x;
    this.y = y;
    const path: Node[] = [];
    const dragged = this.#gesture?.dragged;
    const target = dragged?.isLive ? dragged : (hit(this.stage, { x, y }) ?? this.stage);
    for (let node: Node | null = target; node; node = node.parent) path.push(node);
    const left = this.#over.filter(node => !path.includes(node));
    this.#over = path;
    if (left.length) this.#dispatch('out', left);
    return path;
  }

  #click(path: readonly Node[]): void {
    const listener = path.find(node => listens(node, 'click')) ?? this.stage;
    const pointer = this.#dispatch('click', path);
    this.onClick?.(listener, pointer);
  }

  /** Bubbles an event along a path, skipping nodes that a handler removed from the stage. */
  #dispatch(type: PointerEvent, path: readonly Node[]): Pointer {
    const pointer = new Pointer(type, path[0], this.x, this.y);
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
