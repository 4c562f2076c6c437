import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { hit, listens } from './hit';
import { pressTime, rows, subjects } from './subjects';

/** A press is quick if it begins sooner than this after the one before. Three taps a second are not. */
const QUICK_MS = 300;
/** In the place of the last tap, only this is a pause to read: players who wait for something tap on at a steady rate. */
const PAUSE_MS = 500;
/** Presses are slow if none begins sooner than this after the one before. Three taps a second are not. */
const SLOW_MS = 340;
/** Players who have pressed slowly for so long have read by then what was there when they began. */
const READ_MS = 1000;
/** What is new takes a quick press only so long after the last tap. */
const NEW_MS = 480;
/** The same for a reward, and for the next row of a list: players work through up to five a second. */
const NEXT_MS = 180;
/** Taps as near as this, in stage units, are meant for the same button. */
const SAME_BUTTON = 40;
/** Farther from the last tap than this, the thumb has left its place. */
const SAME_PLACE = 80;
/** A thumb has moved once so many presses in a row lie farther than this from the last tap. Fewer may be scatter. */
const MOVED = [
  { presses: 3, distance: SAME_PLACE },
  { presses: 8, distance: SAME_BUTTON },
];

interface Press extends Point {
  time: number;
  /** The nearest node that listens for taps, or else the one that is hit. */
  button?: Node;
  /** The item of the list's cell that is hit. */
  row?: unknown;
}

const NONE: Press = { x: Number.NEGATIVE_INFINITY, y: 0, time: Number.NEGATIVE_INFINITY };

/** Ignores presses on what the player can't have read yet. The rule is in docs/engine.md. */
export class TapRule {
  /** All presses since the player last paused, also ignored ones. */
  #series = [NONE];
  /** When the first of them began. */
  #start = 0;
  /** Players know what they had seen by then: when the series began, or at its last tap. */
  #knownAt = 0;
  /** When the player last paused for long enough to read a price. */
  #pausedAt = 0;
  /** No press since then was sooner than `SLOW_MS` after the one before. */
  #slowSince = 0;
  /** The last press that became a tap. */
  #lastTap = NONE;

  constructor(private readonly stage: Stage) {}

  /** Whether a press counts. `path` leads from the node that was hit up to the stage. */
  begin(path: readonly Node[], { x, y }: Point, time: number): boolean {
    const [node] = path;
    const row = path.map(each => rows.get(each)).find(item => item !== undefined);
    const press = { x, y, time, button: buttonOf(node), row };
    const pause = time - this.#series.at(-1)!.time;
    const hasPaused = pause >= (this.#isNearTap(press, SAME_PLACE) ? PAUSE_MS : QUICK_MS);
    if (pause < SLOW_MS) this.#slowSince = time;
    if (hasPaused) this.#pausedAt = time;
    else if (time - this.#slowSince >= READ_MS) this.#pausedAt = Math.max(this.#pausedAt, time - READ_MS);
    if (pause >= QUICK_MS) {
      this.#series = [];
      this.#start = this.#knownAt = time;
    }
    this.#series.push(press);
    if (!this.stage.isNoticed(node, time)) return false;
    if (!hasPaused && time < subjects.lookUntil(node)) return false;

    const needsPause = subjects.needsPause(node);
    // What needs a pause must have been there since the last one.
    const isKnown = this.stage.isNoticed(node, needsPause ? this.#pausedAt : this.#knownAt);
    if (isKnown && !this.#isReplaced(press, needsPause ? this.#pausedAt : this.#start)) return true;
    if (needsPause && !this.#hasMoved()) return false;
    return time >= this.#knownAt + (this.stage.isReward ? NEXT_MS : NEW_MS);
  }

  /** Call it when a press that counts ends as a tap. Returns false if the node came up under the finger. */
  end(node: Node): boolean {
    const press = this.#series.at(-1)!;
    const wasThere = this.stage.isNoticed(node, press.time);
    // What a long press opens comes up at its end.
    if (pressTime() >= press.time + QUICK_MS) press.time = pressTime();
    // Tapping a reward away must not delay the next claim.
    if (!this.stage.isReward || this.#lastTap.time < this.#start) this.#knownAt = press.time;
    this.#lastTap = press;
    return wasThere;
  }

  /** Whether another button, or another row of a list, has taken the place of the one that was tapped last since then. */
  #isReplaced(press: Press, since: number): boolean {
    const tap = this.#lastTap;
    if (tap.time < since || !this.#isNearTap(press, SAME_BUTTON)) return false;
    if (press.button === tap.button) return press.row !== tap.row && press.time < tap.time + NEXT_MS;
    // If the tapped button is still there, this one is its neighbour.
    return buttonOf(hit(this.stage, tap) ?? this.stage) !== tap.button;
  }

  #hasMoved(): boolean {
    return MOVED.some(({ presses, distance }) => {
      const latest = this.#series.slice(-presses);
      return latest.length === presses && !latest.some(press => this.#isNearTap(press, distance));
    });
  }

  #isNearTap({ x, y }: Point, distance: number): boolean {
    return Math.hypot(x - this.#lastTap.x, y - this.#lastTap.y) <= distance;
  }
}

function buttonOf(target: Node): Node {
  for (let node = target; node.parent; node = node.parent) if (listens(node, 'click')) return node;
  return target;
}
