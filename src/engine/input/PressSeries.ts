import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { hit, listens } from './hit';
import { subjects } from './subjects';

/** Presses that begin this soon after each other are a series, such as a double tap. */
const QUICK_MS = 200;
/** Once no press has counted for this time, the next one does, however quick it is. */
const DEAF_MS = 800;

interface Target {
  /** The node that is hit. */
  node: Node;
  /** The nearest node that listens for taps, or else the one that is hit. */
  button: Node;
  /** See `subjects`. */
  subject: unknown;
}

/**
 * Quick taps are meant for what was there when they began. What the place of the first one shows tells whether they
 * still count: there, only for the same button, about the same thing; elsewhere, until a window has opened or closed.
 */
export class PressSeries {
  #latestAt = -Infinity;
  #countedAt = -Infinity;
  #isFirst = false;
  #place: Point = { x: 0, y: 0 };
  #firstPlace = this.#place;
  /** What the first press met. Null if the player still saw an older picture. */
  #target: Target | null = null;

  constructor(private readonly stage: Stage) {}

  /** Call it when a press begins. */
  add(place: Point, at: number): void {
    this.#isFirst = at - this.#latestAt >= QUICK_MS || at - this.#countedAt >= DEAF_MS;
    this.#latestAt = at;
    this.#place = place;
    if (this.#isFirst) {
      this.#firstPlace = place;
      this.#target = this.stage.isAwaiting ? null : this.#find(place);
    }
    if (this.isMeant) this.#countedAt = at;
  }

  /** Whether the latest press is meant for what the stage shows now. */
  get isMeant(): boolean {
    if (this.#isFirst) return true;
    const before = this.#target;
    if (!before) return false;
    const now = this.#find(this.#firstPlace);
    const isSame = now.button === before.button;
    if (this.#find(this.#place).button === now.button) return isSame && now.subject === before.subject;
    // A button may be hidden or refuse taps once it has been used. The next one was there all the same.
    return isSame || (before.node.isLive && now.node.contains(before.node));
  }

  #find(place: Point): Target {
    const path: Node[] = [];
    for (let node = hit(this.stage, place); node?.parent; node = node.parent) path.push(node);
    const [node = this.stage] = path;
    const changing = path.find(each => subjects.has(each));
    return {
      node,
      button: path.find(each => listens(each, 'click')) ?? node,
      subject: changing && subjects.get(changing),
    };
  }
}
