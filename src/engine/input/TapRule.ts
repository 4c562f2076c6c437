import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { hit, listens } from './hit';
import { pressTime, rows, subjects } from './subjects';

/** After such a pause, a press counts for what is new. Three taps a second leave it. */
const PAUSE_MS = 300;
/** Without a pause, it counts so long after the last tap. For so long, players must look at a price. */
const NEW_MS = 480;
/** A reward, and the next row of a list, take a press sooner: players work through up to five a second. */
const NEXT_MS = 180;
/** Players who tap on there have read a price after this time, if they press no more than `READING_PRESSES` in it. */
const READ_MS = 1000;
const READING_PRESSES = 3;
/** A press this near to the last tap, in stage units, is made in its place. */
const SAME_PLACE = 80;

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
  /** The latest ones, also those that were ignored. */
  #presses: readonly Press[] = Array(READING_PRESSES + 1).fill(NONE);
  /** The latest one that became a tap. */
  #tap = NONE;
  /** When the latest one after a pause began. */
  #pausedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly stage: Stage) {}

  /** Whether a press counts. `path` leads from the node that was hit up to the stage. */
  begin(path: readonly Node[], { x, y }: Point, time: number): boolean {
    const [node] = path;
    const row = path.map(each => rows.get(each)).find(item => item !== undefined);
    const press = { x, y, time, button: buttonOf(node), row };
    const before = this.#presses.at(-1)!;
    this.#presses = [...this.#presses.slice(1), press];
    const hasPaused = time >= before.time + PAUSE_MS;
    if (hasPaused) this.#pausedAt = time;
    if (!this.stage.isNoticed(node, time)) return false;

    // A single quick press elsewhere may come from the other thumb.
    const isInPlace = this.#isNearTap(press) || (!hasPaused && this.#isNearTap(before));
    if (isInPlace && time < before.time + READ_MS && !this.#isRead(node, press, before)) return false;
    if (hasPaused) return true;

    const { time: tappedAt, button, row: tappedRow } = this.#tap;
    const knownAt = Math.max(tappedAt, this.#pausedAt);
    const isKnown = this.stage.isNoticed(node, knownAt) && !(knownAt === tappedAt && this.#isReplaced(press));
    if (!isKnown) return time >= knownAt + (this.stage.isReward ? NEXT_MS : NEW_MS);
    return press.button !== button || row === tappedRow || time >= tappedAt + NEXT_MS;
  }

  /** Call it when a press that counts ends as a tap. Returns false if the node came up under the finger. */
  end(node: Node): boolean {
    const press = this.#presses.at(-1)!;
    const { x, y, time } = press;
    // Players who tap a reward away go on with what has brought it.
    this.#tap = this.stage.isReward ? { ...this.#tap, x, y } : press;
    // What a long press opens comes up at its end.
    const now = pressTime();
    if (now >= time + PAUSE_MS) {
      this.#presses = [...this.#presses.slice(0, -1), { ...press, time: now }];
      this.#pausedAt = now;
    }
    return this.stage.isNoticed(node, time);
  }

  /** Whether the player has read what a press in the place of the last tap concerns, if that must be read. */
  #isRead(node: Node, press: Press, before: Press): boolean {
    const mustRead = subjects.toRead(node);
    if (mustRead.length && this.#isReplaced(press)) {
      // A price that is long known is new in this place.
      for (const subject of mustRead) if (subject.seenAt < this.#tap.time) subject.seenAt = press.time;
      this.#tap = { ...this.#tap, button: press.button };
    }
    const unread = mustRead.filter(({ seenAt }) => seenAt >= this.#tap.time);
    const seenAt = subjects.seenAt(node);
    if (!unread.length || press.time >= Math.max(seenAt, before.time) + NEW_MS) return true;
    const isHasty = press.time <= this.#presses[0].time + READ_MS;
    return press.time >= seenAt + READ_MS && !(isHasty && unread.some(({ pays }) => pays));
  }

  /** Whether another button has taken the place of the one that was tapped last. */
  #isReplaced({ button }: Press): boolean {
    return button !== this.#tap.button && buttonOf(hit(this.stage, this.#tap) ?? this.stage) === button;
  }

  #isNearTap({ x, y }: Point): boolean {
    return Math.hypot(x - this.#tap.x, y - this.#tap.y) <= SAME_PLACE;
  }
}

function buttonOf(target: Node): Node {
  for (let node = target; node.parent; node = node.parent) if (listens(node, 'click')) return node;
  return target;
}
