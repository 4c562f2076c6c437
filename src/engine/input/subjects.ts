import { drawing } from '../draw';
import { emptyDrawing } from '../draw/empty';
import { clock } from '../time';
import type { Node } from '../tree/Node';

interface Subject {
  readonly what: unknown;
  readonly pays: boolean;
  readonly mustRead: boolean;
  /** Infinite until it is drawn. */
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
  /**
   * `pays` if a tap pays, or answers a question. That must be read, as must the result of a draw, which takes a tap that
   * only closes it.
   */
  set(node: Node, what: unknown, pays = false, mustRead = pays): void {
    const current = known.get(node);
    if (current?.what === what && current?.mustRead === mustRead) return;
    const subject = { what, pays, mustRead, seenAt: Number.POSITIVE_INFINITY };
    known.set(node, subject);
    undrawn.add(subject);
    // Without a screen, nothing tells when it is drawn.
    if (!hasScreen()) subjects.drawn();
  },

  /** Those of a node and its parents that must be read. */
  toRead(node: Node): Subject[] {
    const above = node.parent ? subjects.toRead(node.parent) : [];
    const own = known.get(node);
    return own?.mustRead ? [own, ...above] : above;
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
