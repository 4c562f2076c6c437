import type { Point } from '../base/geometry';
import { log } from '../base/log';
import type { Node } from '../tree/Node';
import type { Stage } from '../tree/Stage';
import { listens } from './hit';
import { hitOrNear } from './near';
import { pressTime, rows, type SubjectKind, subjects } from './subjects';

/** How long ago something was when a press begins, in milliseconds. */
interface Ago {
  /** The latest tap, other than one on a reward. */
  tap: number;
  /** The press before, which may have been ignored. */
  press: number;
  /** The latest press after a pause. */
  pause: number;
  /** The moment at which what is pressed has come up. */
  seen: number;
}

/** So long after a press, players who press again have paused. Three taps a second leave it. */
export const PAUSE_MS = 300;

const PLAIN = [{ press: PAUSE_MS }, { tap: 480, pause: 480 }, { seen: 1000 }];

/** What is new since the last tap takes a press if one of its lines holds: each of its times has passed. */
const READ: Record<SubjectKind, readonly Partial<Ago>[]> = {
  reward: [{ tap: 240 }],
  row: [{ tap: 240 }],
  plain: PLAIN,
  known: PLAIN,
  result: [{ press: 500 }, { seen: 1000 }],
  glance: [{ press: 340 }],
  decision: [{ press: 1000 }, { press: 480, seen: 480 }, { press: 340, seen: 1000 }],
};
/** Elsewhere than near the last tap, these take a press as a window does. */
const READ_IN_PLACE: readonly SubjectKind[] = ['glance', 'decision'];
/** A press this near to the last tap, in stage units, is made in its place. */
const SAME_PLACE = 80;

interface News {
  what: unknown;
  kind: SubjectKind;
  seenAt: number;
}

interface Press extends Point {
  time: number;
}

const NONE: Press = { x: Number.NEGATIVE_INFINITY, y: 0, time: Number.NEGATIVE_INFINITY };

interface Target {
  /** The nearest one, below the stage. */
  button?: Node;
  /** The item of the list's cell. */
  row?: unknown;
}

/** Ignores presses on what the player can't have read yet. docs/engine.md has an overview. */
export class TapRule {
  /** The latest one, which may have been ignored. */
  #press: Press = NONE;
  /** When the latest one after a pause began. */
  #pausedAt = NONE.time;
  #tap: Press & Target = NONE;

  constructor(private readonly stage: Stage) {}

  /** Whether a press on the node counts. */
  begin(node: Node, { x, y }: Point, time: number): boolean {
    const before = this.#press;
    const press = { x, y, time };
    const ago = { tap: time - this.#tap.time, press: time - before.time, pause: time - this.#pausedAt };
    const hasPaused = ago.press >= PAUSE_MS;
    this.#press = press;
    if (hasPaused) this.#pausedAt = time;
    if (!this.#isNoticed(node, time)) return false;

    // A single quick press elsewhere may come from the other thumb.
    const isInPlace = this.#isNearTap(press) || (!hasPaused && this.#isNearTap(before));
    const isRead = ({ kind, seenAt }: News): boolean => {
      const lines = READ[READ_IN_PLACE.includes(kind) && !isInPlace ? 'plain' : kind];
      return lines.some(line => havePassed(line, { ...ago, seen: time - seenAt }));
    };
    const unread = this.#findNews(node).filter(news => !isRead(news));
    if (unread.length) logIgnored(unread, time);
    else this.#remember(press, targetOf(node));
    return !unread.length;
  }

  /** Call it when a press that counts ends as a tap. Returns false if the node came up under the finger. */
  end(node: Node): boolean {
    const { time } = this.#press;
    const now = pressTime();
    // What a long press opens comes up at its end.
    if (now >= time + PAUSE_MS) {
      this.#press = { ...this.#press, time: now };
      this.#pausedAt = now;
    }
    return this.#isNoticed(node, time);
  }

  /** Call it when a press that counts ends as a scroll: whoever taps there next has chosen what the scroll has brought. */
  endScroll(): void {
    this.#tap = { ...this.#tap, x: NONE.x };
  }

  #isNoticed(node: Node, time: number): boolean {
    const isNoticed = this.stage.isNoticed(node, time);
    if (!isNoticed) logIgnored(subjects.newSince(time, node), time);
    return isNoticed;
  }

  #remember(press: Press, target: Target): void {
    const { x, y } = press;
    // Players who tap a reward away, or beside all buttons, go on with what they have tapped before.
    const isAside = subjects.isReward(this.stage) || !target.button;
    this.#tap = isAside ? { ...this.#tap, x, y } : { ...press, ...target };
  }

  /** What a press on the node concerns that was not there at the last tap. */
  #findNews(node: Node): News[] {
    const { time, button, row } = this.#tap;
    const pressed = targetOf(node);
    const isNear = this.#isNearTap(this.#press);
    const isThere = isNear && isSame(pressed, targetOf(hitOrNear(this.stage, this.#tap)));
    const isReplaced = isThere && pressed.button !== button;
    const news: News[] = subjects
      .newSince(isReplaced ? NONE.time : time, node)
      // Players who close a window aim already at what lies below.
      .filter(({ kind }) => isNear || kind !== 'known')
      .map(subject => ({ ...subject, seenAt: Math.max(subject.seenAt, time) }));
    return isThere && pressed.row !== row ? [...news, { what: pressed.row, kind: 'row', seenAt: time }] : news;
  }

  #isNearTap({ x, y }: Point): boolean {
    return Math.hypot(x - this.#tap.x, y - this.#tap.y) <= SAME_PLACE;
  }
}

/** Tells in debug builds why a button does nothing. */
function logIgnored(news: readonly News[], time: number): void {
  const age = (seenAt: number): string => `${Math.max(0, Math.round(time - seenAt))} ms`;
  log.debug('a press is ignored, for this is new:', ...news.flatMap(each => [each.what, each.kind, age(each.seenAt)]));
}

const isSame = (a: Target, b: Target): boolean => a.button === b.button && a.row === b.row;

const havePassed = (line: Partial<Ago>, ago: Ago): boolean =>
  Object.entries(line).every(([what, ms]) => ago[what as keyof Ago] >= ms);

/** Buttons that repeat while held act on the press itself, and have to hear when the finger leaves them. */
const isButton = (node: Node): boolean =>
  listens(node, 'click') || (node.hasListener('down') && node.hasListener('out'));

function targetOf(node: Node): Target {
  let button: Node | undefined;
  let row: unknown;
  for (let each = node; each.parent; each = each.parent) {
    if (!button && isButton(each)) button = each;
    row ??= rows.get(each);
  }
  return { button, row };
}
