import { drawing } from '../draw';
import { emptyDrawing } from '../draw/empty';
import { clock } from '../time';
import type { Node } from '../tree/Node';

interface Subject {
  readonly what: unknown;
  readonly needsPause: boolean;
  readonly lookMs: number;
  seenAt: number;
}

const known = new WeakMap<Node, Subject>();
const undrawn = new Set<Subject>();

const hasScreen = (): boolean => drawing() !== emptyDrawing;

/** The time of presses, in milliseconds. On a screen it goes on while the game is busy. */
export const pressTime = (): number => (hasScreen() ? performance.now() : clock.now);

/**
 * What a tap on a node concerns, where the same node comes to stand for something else: the price on a button, the person
 * in a seat, the window on top of the stage. Presses don't count for a change that the player can't have noticed.
 */
export const subjects = {
  /** A player who taps along with what unfolds must have seen the subject for `lookMs`. */
  set(node: Node, what: unknown, needsPause = false, lookMs = 0): void {
    if (known.get(node)?.what === what) return;
    const subject = { what, needsPause, lookMs, seenAt: Number.POSITIVE_INFINITY };
    known.set(node, subject);
    undrawn.add(subject);
    // Without a screen, nothing tells when it is drawn.
    if (!hasScreen()) subjects.drawn();
  },

  /** Whether a player who taps on and on in one place must pause before a tap on the node counts. */
  needsPause(node: Node): boolean {
    return known.get(node)?.needsPause || (node.parent !== null && subjects.needsPause(node.parent));
  },

  /** Until when a tap on the node or its children doesn't count if the player taps along with what unfolds. */
  lookUntil(node: Node): number {
    const above = node.parent ? subjects.lookUntil(node.parent) : Number.NEGATIVE_INFINITY;
    const subject = known.get(node);
    return subject ? Math.max(above, subject.seenAt + subject.lookMs) : above;
  },

  /** Since when the player has seen the latest change of a node or its parents. Infinite until that is drawn. */
  seenAt(node: Node): number {
    const above = node.parent ? subjects.seenAt(node.parent) : Number.NEGATIVE_INFINITY;
    return Math.max(above, known.get(node)?.seenAt ?? above);
  },

  /** Call it after each drawing. */
  drawn(): void {
    for (const subject of undrawn) subject.seenAt = pressTime();
    undrawn.clear();
  },
};

/** The items of lists' cells. */
export const rows = new WeakMap<Node, unknown>();
