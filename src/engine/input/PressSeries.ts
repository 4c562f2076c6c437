import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { hit, listens } from './hit';
import { subjects } from './subjects';

/** Presses that begin this soon after each other are a series, such as a double tap. */
const QUICK_MS = 200;
/** However quick the presses are, a new series begins after this time. */
const SERIES_MS = 800;

interface Target {
  listener: Node | undefined;
  subject: unknown;
}

/**
 * Quick taps are meant for what was there when they began. So they count only while the place of the first one still
 * shows the same target: not once it has opened or closed a window, or removed a row of a list.
 */
export class PressSeries {
  #beganAt = -Infinity;
  #latestAt = -Infinity;
  #isFirst = false;
  #place: Point = { x: 0, y: 0 };
  /** Null if the player still saw an older picture. */
  #target: Target | null = null;

  constructor(private readonly stage: Stage) {}

  /** Call it when a press begins. */
  add(place: Point, at: number): void {
    this.#isFirst = at - this.#latestAt >= QUICK_MS || at - this.#beganAt >= SERIES_MS;
    this.#latestAt = at;
    if (!this.#isFirst) return;
    this.#beganAt = at;
    this.#place = place;
    this.#target = this.stage.isAwaiting ? null : this.#find();
  }

  /** Whether the latest press is meant for what the stage shows now. */
  get isMeant(): boolean {
    if (this.#isFirst) return true;
    const before = this.#target;
    if (!before) return false;
    const { listener, subject } = this.#find();
    return listener === before.listener && subject === before.subject;
  }

  #find(): Target {
    const path: Node[] = [];
    for (let node = hit(this.stage, this.#place); node; node = node.parent) path.push(node);
    const changing = path.find(node => subjects.has(node));
    return { listener: path.find(node => listens(node, 'click')), subject: changing && subjects.get(changing) };
  }
}
